import { isAndroid, isIOS, isPhone } from '../config/device';
import { navigate } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';
import type { ExperimentsState } from '../store/slices/experiments';

/** Opens the tray that explains the reminder and switches it on; on iPhones an experiment has its own. */
export function openReminderSettings({ 'mobile-improve-dr-tray': variant }: ExperimentsState) {
  const isImproved = variant?.variantName === 'Treatment' && isIOS() && isPhone();
  const tray = isImproved
    ? ROUTES.DonationReminderExperimentTrayStack
    : ROUTES.DonationReminderModalTrayStack;
  navigate(tray, { isAndroidDR: isAndroid() });
}
