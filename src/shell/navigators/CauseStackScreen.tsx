/*
 * Draws a stack with the cause's main page as its one screen, fetching the component when it is
 * first shown.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { navigationOptionsWithTitleIconAndAccount } from '@/components/headers/headerOptions';
import { ROUTES } from '@/core/navigation/routes';
import { RouterStrings } from '@/strings';
import { screenCardStyle } from '@/theme/navigationStyles';

import { SCREENS } from './screens';

const Stack = createStackNavigator();

/** The Cause tab. */
export function CauseStackScreen() {
  // The options are a function because the header needs this screen's own `navigation` object,
  // which exists once the navigator draws it.
  return (
    <Stack.Navigator screenOptions={{ cardStyle: screenCardStyle }}>
      <Stack.Screen
        name={ROUTES.CauseMainPage}
        getComponent={SCREENS[ROUTES.CauseMainPage]!}
        options={({ navigation }) =>
          navigationOptionsWithTitleIconAndAccount(navigation, RouterStrings.tabCause, true)
        }
      />
    </Stack.Navigator>
  );
}
