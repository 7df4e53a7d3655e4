/** Hands the lower rooms what they need of this one. Imported once, before anything is drawn. */
import { provideBuiltRoutes } from '@/core/navigation/builtRoutes';
import { navigateToScreen as navigateToScreenPort } from '@/core/ports';

import { hasScreen } from './navigators/built';
import { navigateToScreen } from './navigateToScreen';

provideBuiltRoutes(hasScreen);
navigateToScreenPort.provide(navigateToScreen);
