/*
 * Shows a card that leads up to the system's question about notifications. Two values from the
 * store decide whether it appears, and closing it goes through the store too, so the card needs no
 * state of its own.
 */
import { StyleSheet } from 'react-native';

import { SVG, SvgType } from '@/components/illustrations';
import { useLayout } from '@/components/layout/useLayout';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { askForNotifications } from '@/core/session/askForNotifications';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { DonationStrings } from '@/strings/donations';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { ScreenPrompt } from './ScreenPrompt';

export const setPushNotificationPanel = (payload: boolean) => ({
  type: ACTIONS.SetPushNotificationPanel,
  payload,
});

/** Offers news about donations to members whom the device has not asked yet. */
export function PushPrompt() {
  const dispatch = useAppDispatch();
  const { isWide } = useLayout();
  const isWanted = useAppSelector(
    (state) => state.donationNotificationPrimer.showNotificationPrimerPanel,
  );
  const permission = useAppSelector((state) => state.appState.pushNotificationPermission);

  // Both conditions must hold: the panel is wanted and the permission is still undetermined. This
  // return has to stay below the hooks, which must run in the same order on each render.
  if (!isWanted || permission !== PushPermissionStatuses.NOT_DETERMINED) return null;

  // Dismissing the card leaves the permission as it was.
  const close = () => dispatch(setPushNotificationPanel(false));
  return (
    <ScreenPrompt
      title={DonationStrings.notificationPrimerTitle}
      paragraph={DonationStrings.notificationPrimerParagraph}
      mediaComponent={<SVG type={SvgType.NotificationBell} />}
      isTablet={isWide}
      containerStyle={styles.card}
      titleStyle={globalStyles.colorWhite}
      paragraphStyle={globalStyles.colorWhite}
      closeIconColor={colors.white}
      closeIconSize={12}
      onPress={() => {
        close();
        // The card is already dismissed here, whatever the member answers. The text travels along
        // as the primer named in the analytics event.
        dispatch(askForNotifications('your donations primer'));
      }}
      onCloseButtonPress={close}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginTop: spacing[32], backgroundColor: colors.semanticInformation },
});
