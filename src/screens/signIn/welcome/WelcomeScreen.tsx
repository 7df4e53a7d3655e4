/*
 * Renders the welcome screen that the running edition selects: the main one for `qby`, the partner
 * one by default.
 */
import { WhitelabelSelector } from '@/core/config/edition';

import { MainWelcomeScreen } from './MainWelcomeScreen';
import { PartnerWelcomeScreen } from './PartnerWelcomeScreen';

/** Only the running edition's screen is loaded. */
const getScreen = () =>
  WhitelabelSelector.select({
    qby: () => MainWelcomeScreen,
    default: () => PartnerWelcomeScreen,
  })();

export function WelcomeScreen() {
  const Screen = getScreen();
  return <Screen />;
}
