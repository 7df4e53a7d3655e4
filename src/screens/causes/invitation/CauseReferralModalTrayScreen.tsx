import { createStackNavigator } from '@react-navigation/stack';

import { ROUTES } from '@/core/navigation/routes';

import { ReferralScreen } from './ReferralScreen';

const Stack = createStackNavigator();

/** The tray from which a member invites others to support the cause. */
export const CauseReferralModalTrayScreen = () => (
  <Stack.Navigator screenOptions={{ presentation: 'modal', headerShown: false }}>
    <Stack.Screen name={ROUTES.CauseReferralScreen} component={ReferralScreen} />
  </Stack.Navigator>
);
