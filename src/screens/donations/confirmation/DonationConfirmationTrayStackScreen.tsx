/*
 * Stacks the confirmation page and its notification page, with the navigator's own header hidden
 * and one card style for both. The confirmation page is listed first, so it shows when no other
 * screen is asked for.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { ROUTES } from '@/core/navigation/routes';
import { screenCardStyle } from '@/theme/navigationStyles';

import {
  DonationConfirmationNotification,
  type NotificationParams,
} from './DonationConfirmationNotification';
import { DonationConfirmationPage } from './DonationConfirmationPage';

/**
 * Both entries admit undefined, so either screen can be opened without params.
 */
const Stack = createStackNavigator<{
  [ROUTES.DonationConfirmationPage]: { transactionId?: string } | undefined;
  [ROUTES.DonationConfirmationNotificationPage]: NotificationParams | undefined;
}>();

/** The tray that a link to a donation opens. */
export const DonationConfirmationTrayStackScreen = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: screenCardStyle }}>
    <Stack.Screen name={ROUTES.DonationConfirmationPage} component={DonationConfirmationPage} />
    <Stack.Screen
      name={ROUTES.DonationConfirmationNotificationPage}
      component={DonationConfirmationNotification}
    />
  </Stack.Navigator>
);
