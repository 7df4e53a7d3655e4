/*
 * Gives the setup modal a stack of its own, whose header shows the progress in its title and a
 * button that closes the tray.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { AccountHeaderCloseButton } from '@/components/headers/AccountHeaderCloseButton';
import { Analytics } from '@/core/analytics/Analytics';
import { Event } from '@/core/analytics/tables';
import { ROUTES } from '@/core/navigation/routes';
import { AppSetupModalScreen } from '@/strings';
import { accountTrayHeaderOptions, screenCardStyle } from '@/theme/navigationStyles';

import { AppSetupModal } from './AppSetupModal';
import { useAppSetupProgressBarSteps } from './useAppSetupProgressBarSteps';

const Stack = createStackNavigator();

/** The tray that the setup bar opens. */
export function AppSetupTrayModalStackScreen() {
  // Read here and not just in the modal, so that new counts draw the navigator again and renew the
  // title.
  const { completedSteps, totalSteps } = useAppSetupProgressBarSteps();
  return (
    <Stack.Navigator
      screenOptions={{ presentation: 'modal', headerMode: 'screen', cardStyle: screenCardStyle }}
    >
      <Stack.Screen
        name={ROUTES.HomeAppSetupModal}
        component={AppSetupModal}
        options={({ navigation }) => ({
          ...accountTrayHeaderOptions(),
          title: AppSetupModalScreen.title(completedSteps, totalSteps),
          headerLeft: () => (
            <AccountHeaderCloseButton
              onPress={() => {
                // Just this button reports; leaving by a gesture or the system's back button does
                // not pass here.
                Analytics.experimentAction(Event.AppSetupModalDismissed);
                // The stack has one screen, so going back is passed on to the navigator around it.
                navigation.goBack();
              }}
            />
          ),
        })}
      />
    </Stack.Navigator>
  );
}
