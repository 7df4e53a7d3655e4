/**
 * What has to stand before anything is drawn: the lower rooms get what they need of this one, and
 * the outside services whose keys are set get them.
 */
import { callRequestInterceptor } from '@/core/http/httpClient';
import { AppConfig } from '@/core/config/AppConfig';
import { configureFlagr } from '@/core/flags/flagClient';
import { DYNAMIC_LINKS_ORIGIN } from '@/core/links/deepLinks';
import { provideBuiltRoutes } from '@/core/navigation/builtRoutes';
import { logout as logoutPort, navigateToScreen as navigateToScreenPort } from '@/core/ports';
import { crashReporter } from '@/platform/crashReporter';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { facebookLogin } from '@/platform/facebookLogin';
import { productAnalytics } from '@/platform/productAnalytics';
import { logout } from '@/screens/signIn';

import { hasScreen } from './navigators/built';
import { navigateToScreen } from './navigateToScreen';

provideBuiltRoutes(hasScreen);
navigateToScreenPort.provide(navigateToScreen);
logoutPort.provide(logout);

callRequestInterceptor(AppConfig.appName);
configureFlagr({ endpoint: AppConfig.diceUrl });

crashReporter.initialise(AppConfig.crashReporterDsn, {
  environment: AppConfig.IS_PRODUCTION ? 'production' : 'staging',
  release: `${AppConfig.AppVersion}+${AppConfig.BundleVersion}`,
});
productAnalytics.initialise(AppConfig.productAnalyticsAppId);
facebookLogin.initialise(AppConfig.facebookAppId);
dynamicLinks.initialise(DYNAMIC_LINKS_ORIGIN);
