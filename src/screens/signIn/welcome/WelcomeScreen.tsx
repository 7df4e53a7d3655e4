import { WhitelabelSwitcher } from '@/components/WhitelabelSwitcher';

import { MainWelcomeScreen } from './MainWelcomeScreen';
import { PartnerWelcomeScreen } from './PartnerWelcomeScreen';

export const WelcomeScreen = () => (
  <WhitelabelSwitcher
    quillburyComponent={<MainWelcomeScreen />}
    defaultComponent={<PartnerWelcomeScreen />}
  />
);
