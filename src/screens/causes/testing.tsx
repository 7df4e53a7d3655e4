/** For tests: a signed-in member's store, and the events that are sent. */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { fakeService } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import { configureFlagr } from '@/core/flags/flagClient';
import { setupStore } from '@/core/store';
import type { AppState } from '@/core/store/slices/appState';
import type { Cause } from '@/core/api/causes';

/**
 * Tell the requests for variants from the analytic events further down.
 */
const { analyticEventUrl, diceUrl } = AppConfig;

/**
 * The id ends in 5, the lowest last digit that takes part in the playback experiment on a phone.
 * The cast hides from the compiler which fields are left out, so code that reads another one finds
 * undefined.
 */
export const CAUSE = {
  id: 15,
  hash: '1'.repeat(40),
  name: 'Marsh Lane Food Bank',
  info: '<p>We hand out parcels on Tuesdays &amp; Fridays.</p>',
  logoHttps: 'https://img.example/15.png',
  website: 'www.marshlane.example',
  charity: { contactEmail: 'hello@marshlane.example', registrationNumber: '1234567' },
  numberOfSupporters: 10250,
  donationTotal: 1234.5,
  locations: { search: { formattedLocation: 'Leeds, West Yorkshire' } },
} as unknown as Cause;

const Stack = createStackNavigator();

/**
 * How the body of an event is read back; it is cast to this, not checked.
 */
type Posted = {
  category: string;
  event: string;
  eventData: { message?: string; error?: string };
};

/** `variantKey` is the member's variant of every experiment. */
export function showAsMember(
  screen: ReactElement,
  { variantKey, ...state }: Partial<AppState> & { variantKey?: string } = {},
) {
  configureFlagr({ endpoint: diceUrl, cacheTTL: 0 });
  // A request to the flag service gets the wanted variant, whichever experiment it asks about.
  // Other requests get an empty object, as do all of them when no variant is given.
  const sent = fakeService(({ url }) =>
    url.startsWith(diceUrl) && variantKey ? { variantID: 9, variantKey } : {},
  );
  // The first store serves only for its initial state, on which the member, the cause and the
  // test's own values are laid. `state` comes last, so a test that passes `user` replaces the
  // whole signed-in member.
  const { appState } = setupStore().getState();
  const store = setupStore({
    appState: {
      ...appState,
      user: { ...appState.user, id: 42, emailAddress: 'ada@quillbury.test', uniqueCode: 'ABC' },
      cause: CAUSE,
      ...state,
    },
  });
  // Lets `comeBack` navigate from outside the rendered tree.
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Page">{() => screen}</Stack.Screen>
          <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );

  return {
    store,
    sent,
    /** Looks at another screen, and comes back. */
    async comeBack() {
      // Each step has an `act` of its own, so that the effects of leaving have run before the
      // return. The page stays mounted beneath the other screen and only loses and regains the
      // focus.
      await act(async () => navigation.navigate('Elsewhere'));
      await act(async () => navigation.goBack());
    },
    /** The events of a category, in order, each with the message it may carry. */
    events: (wanted: string) =>
      sent
        .filter(({ url }) => url === analyticEventUrl)
        .map(({ body }) => body as Posted)
        .filter(({ category }) => category === wanted)
        .map(({ event, eventData: { message, error } }) =>
          [event, message ?? error].filter(Boolean).join(': '),
        ),
  };
}
