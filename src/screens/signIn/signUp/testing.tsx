/** For tests: a sign-up screen on a real store, with a service that makes accounts. */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Provider } from 'react-redux';

import { fakeService, OFFLINE, type SentRequest } from '@/core/http/testing';
import { AppConfig } from '@/core/config/AppConfig';
import { setupStore } from '@/core/store';
import { setCurrentlySelectedCauseDetails } from '@/core/store/slices/createAccountViewState';
import { setTermsContent } from '@/core/session/terms';
import type { MemberTerms } from '@/core/api/signIn';
import { storage } from '@/platform/storage';

const Stack = createStackNavigator();

const { baseEndpointV3: API, analyticEventUrl } = AppConfig;

export const CAUSE = { hash: 'c'.repeat(40), name: 'Marsh Lane Food Bank' };

/**
 * The user terms and the privacy text end up in the policies of a request; the marketing text has
 * fields of its own.
 */
const TERMS: MemberTerms = {
  userTerms: { uid: 'terms', _version: 3, statement: 'I accept the <a href="/terms/">terms</a>.' },
  marketingPreferences: { uid: 'marketing', _version: 2, agreement: 'Write to me.' },
  privacy: { uid: 'privacy', _version: 1 },
};

/**
 * Passed as terms to showSignUp, this is laid over the usual texts and makes the form ask with two
 * radio buttons instead of checkboxes.
 */
export const RADIO_GROUP = {
  marketingPreferencesRadioGroup: {
    uid: 'choice',
    _version: 1,
    heading: 'May we write to you?',
    agreetext: 'Yes, please',
    disagreetext: 'No, thanks',
  },
};

/**
 * Answers both a sign-up and a login. Its address is the one that the tests type and its cause is
 * CAUSE; moveToChosenCause compares both with the remembered tries.
 */
export const ACCOUNT = {
  details: {
    user: { id: 7, emailAddress: 'jo@quillbury.test' },
    cause: { ...CAUSE, isRegisteredCharity: true },
    tokens: { accessToken: 'ACCESS', refreshToken: 'REFRESH' },
  },
};

/**
 * The code in the body, 409, is what createUser reads to tell a duplicate from other refusals.
 */
export const REFUSED = {
  status: 409,
  data: { error: { code: 409, message: 'This address has an account already' } },
};

export type SignUpService = {
  /** The answer to the request for an account. */
  account?: object | typeof OFFLINE;
  /** Without them the service fails to give any. */
  terms?: object | null;
  /** Of further requests, by path. */
  answers?: Record<string, object>;
};

/**
 * The hash differs from that of CAUSE, which is what makes a move necessary; the id is what the
 * move is asked for with.
 */
export const OTHER_CAUSE = { id: 12, hash: 'e'.repeat(40), name: 'Owls Hill School' };

/** What the service answers when an account moves to the other cause. */
export const MOVES_ACCOUNT = {
  [`cause/${OTHER_CAUSE.hash}`]: { details: { cause: OTHER_CAUSE } },
  'user/me/cause': { details: { cause: OTHER_CAUSE } },
};

/** The screen lies above the welcome screen. Whoever logs in is the member of `ACCOUNT`. */
export async function showSignUp(screen: ReactElement, service: SignUpService = {}) {
  // Stored before the screen is rendered, with no tokens in it, so the visitor starts signed out.
  const installInfo = { installId: 'f'.repeat(32), tokens: {}, version: '1' };
  await storage.setItem(AppConfig.installStorageKey, JSON.stringify(installInfo));
  const sent = fakeService(({ url }) => {
    // The whole address is compared, so "user/me/cause" is not mistaken for a sign-up and goes on
    // to the answers by path.
    if (url === `${API}user`) return service.account ?? ACCOUNT;
    if (url === `${API}login`) return ACCOUNT;
    // Drops the base address and the query, which leaves keys such as "user/me/cause".
    const path = url.replace(API, '').split('?')[0];
    // Requests that a test does not care about get this neutral answer. It names no cause, so a
    // move without answers of its own fails.
    return service.answers?.[path] ?? { details: { flags: {}, UDO: {}, retailers: [] } };
  });

  const store = setupStore();
  // The default stands in for undefined only: leaving terms out gives the usual texts, while null
  // leaves the store without any.
  const { terms = {} } = service;
  if (terms) store.dispatch(setTermsContent({ ...TERMS, ...terms }));
  store.dispatch(setCurrentlySelectedCauseDetails(CAUSE.hash, CAUSE.name));
  const navigation = createNavigationContainerRef();
  render(
    <Provider store={store}>
      <NavigationContainer
        ref={navigation}
        initialState={{ routes: [{ name: 'Onboarding' }, { name: 'SignUp' }] }}
      >
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Onboarding">{() => null}</Stack.Screen>
          <Stack.Screen name="SignUp">{() => screen}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The toggles arrive.
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));

  // Reads the store at each call, so waitFor sees the flags change.
  const flags = () => store.getState().appState.initialNavigationState;
  return {
    store,
    navigation,
    flags,
    causeOfMember: () => store.getState().appState.cause.name,
    /** Ends when the new member is asked about notifications: the first thing in the app. */
    entered: () => waitFor(() => expect(flags().pushNotificationPermission).toBe(true)),
    // The bodies stay in the order of sending, so index 0 is the first try.
    accountRequests: () =>
      sent.filter(({ url }) => url === `${API}user`).map(({ body }) => body as object),
    events: () => sent.filter(({ url }) => url.startsWith(analyticEventUrl)).map(readEvent),
  };
}

function readEvent({ body }: SentRequest) {
  const { category, event, eventData } = body as {
    category: string;
    event: string;
    eventData: { source?: string; message?: string };
  };
  // The source wins over the message: category "signUp", event "createUserAccount" and source
  // "Email" give "signUp/createUserAccount Email". With neither, join leaves a space at the end,
  // which trim removes.
  return [`${category}/${event}`, eventData.source ?? eventData.message].join(' ').trim();
}
