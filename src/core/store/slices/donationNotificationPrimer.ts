/*
 * Keeps one flag that says whether the notification primer panel is to be shown. It starts as
 * true, so the panel counts as wanted until an action says otherwise.
 */
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type DonationNotificationPrimerState = { showNotificationPrimerPanel: boolean };

export const donationNotificationPrimer = sliceReducer<DonationNotificationPrimerState>(
  { showNotificationPrimerPanel: true },
  {
    [ACTIONS.SetPushNotificationPanel]: replaceField<DonationNotificationPrimerState>()(
      'showNotificationPrimerPanel',
    ),
  },
);
