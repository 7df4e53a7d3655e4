/*
 * Gives the In-store tab a stack of its own with a single screen, whose header shows the title, an
 * icon and the account. The page is reached through `InStorePage`, so the token is fetched before
 * the content is mounted.
 */
import { createStackNavigator } from '@react-navigation/stack';

import { navigationOptionsWithTitleIconAndAccount } from '@/components/headers/headerOptions';
import { ROUTES } from '@/core/navigation/routes';
import { RouterStrings } from '@/strings';
import { screenCardStyle } from '@/theme/navigationStyles';

import { InStorePage } from './InStorePage';

const Stack = createStackNavigator();

/** The In-store tab. */
export const InstoreStackScreen = () => (
  <Stack.Navigator screenOptions={{ cardStyle: screenCardStyle }}>
    <Stack.Screen
      name={ROUTES.InstoreMainPage}
      component={InStorePage}
      options={({ navigation }) =>
        navigationOptionsWithTitleIconAndAccount(navigation, RouterStrings.inStoreDonations)
      }
    />
  </Stack.Navigator>
);
