/*
 * Tests the egg hunt through the whole retailer page, with a real store and navigator and a mocked
 * ApiClient. openPage fills the store with an experiment variant and campaign days, renders the
 * page and lets loading finish. The tests then press the egg and check the screen, the calls to
 * the service and the stored record. Time is faked, so nothing moves on until pass advances the
 * clock. The first tests cover when the egg shows, the later group what a press does.
 */
import { runInThisContext } from 'node:vm';

import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { format } from 'date-fns/format';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { ApiClient } from '@/core/api/ApiClient';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { fakeService, signInMember } from '@/core/http/testing';
import type { CampaignDayEntry } from '@/core/store/slices/campaignSupport';
import { navigationRef } from '@/core/navigation/navigationRef';
import { navigateToScreen } from '@/core/ports';
import { hasEntered } from '@/core/rewards/eggHunt';
import { setupStore } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import type { Retailer } from '@/core/api/retailers';
import { links } from '@/platform/links';
import { storage } from '@/platform/storage';

import { FavouriteSnackBar } from '../favourites/FavouriteSnackBar';
import { RetailerDetails } from '../RetailerDetails';

// Fixed at midday on the date of TODAY, without a zone, so it is read as local time.
jest.useFakeTimers({ now: new Date('2026-04-03T12:00:00') });

/**
 * The storage key of the record of an entry. Tests write it directly to set up an earlier entry.
 */
const KEPT = '@hideCampaignImage';
const TODAY = '2026-04-03T09:00:00';
const YESTERDAY = '2026-04-02T09:00:00';

/**
 * Only the fields these tests rely on. The day number 3 comes back in the call expected of
 * sendEggHuntEntry.
 */
const day = (retailer_hash: string, campaign_date: string): Partial<CampaignDayEntry> => ({
  retailer_hash,
  campaign_date,
  day_number: 3,
  modal_prize_heading: '<p>You found it</p>',
});

/**
 * The async form also lets promises settle between timers, and act applies the state updates that
 * follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Gives null when there is no egg, but throws when there are several, so a test with two pages has
 * to use getAllByTestId first.
 */
const egg = () => screen.queryByTestId('CampaignImageButton');

const Stack = createStackNavigator();

type PageOptions = { variantName?: string; pages?: number };

/**
 * The page is for retailer 'a', so a day for 'b' stands for another retailer's. With more than one
 * page, the copies share one screen and one store.
 */
async function openPage(
  days: Partial<CampaignDayEntry>[],
  { variantName = 'treatment', pages = 1 }: PageOptions = {},
) {
  fakeService(() => ({}));
  const store = setupStore();
  store.dispatch({
    type: ACTIONS.AppendExperimentData,
    payload: { name: 'feature.retailer.app.campaign', experiment: { variantName } },
  });
  // Set before rendering, so the page finds the campaign in the store on its first render.
  store.dispatch({
    type: ACTIONS.SetCampaignSupportData,
    payload: { event_name: 'Egg hunt', app_modal_cta_text: 'To the shop', daily_params: days },
  });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="RetailerScreen">
            {({ navigation }) =>
              Array.from({ length: pages }, (_, index) => (
                <RetailerDetails
                  key={index}
                  navigation={navigation}
                  route={{ name: 'RetailerScreen', params: { hash: 'a' } }}
                />
              ))
            }
          </Stack.Screen>
          <Stack.Screen name="RetailerModal">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <FavouriteSnackBar />
    </Provider>,
  );
  // Loading the retailer and checking for an entry are asynchronous; without this wait the egg
  // would not be there to press.
  await pass(1000);
}

beforeEach(async () => {
  // Storage outlives a single test, so an entry made in one would hide the egg in the next.
  await storage.removeItem(KEPT);
  jest.spyOn(ApiClient, 'getRetailerByHash').mockResolvedValue({
    name: 'Shop a',
    description: '',
    headlineRates: { percentage: '5%' },
  } as Retailer);
});

/** Of the store's own member. */
const hasEnteredToday = () => hasEntered(-1, { campaign_date: TODAY });

/**
 * The stored shape, with the day it belongs to: a record for YESTERDAY does not hide the egg of
 * TODAY.
 */
const kept = (campaignDate: string, value: boolean) => JSON.stringify({ campaignDate, value });

// The third row has two days for 'a'. The first one found is YESTERDAY, so no egg shows although
// the second is today. In the last row '{' is not valid JSON: the check fails, and a failed check
// shows no egg.
test.each([
  ['on the day of the retailer', [day('a', TODAY)], null, true],
  ['on the day of another one', [day('b', TODAY)], null, false],
  ['on a later day of the retailer', [day('a', YESTERDAY), day('a', TODAY)], null, false],
  ['for a member of yesterday', [day('a', TODAY)], kept(YESTERDAY, true), true],
  ['for a member of today', [day('a', TODAY)], kept(TODAY, true), false],
  ['after a record that cannot be read', [day('a', TODAY)], '{', false],
])('the egg shows %s: %#', async (_, days, record, isShown) => {
  // Must come before openPage, which already reads the record.
  if (record) await storage.setItem(KEPT, record);
  await openPage(days);
  expect(egg() !== null).toBe(isShown);
});

/** The process outside of the test's sandbox: only its time zone counts. */
const { env } = runInThisContext('process') as NodeJS.Process;

// A date without a time has to be read as local midnight. Read as UTC, 2026-04-03 would begin at
// 17:00 on 2 April in Los Angeles, and the egg would be missing on its day.
test.each(['America/Los_Angeles', 'Asia/Tokyo'])('a plain date is that day in %s', async (zone) => {
  const ownTimeZone = env.TZ;
  env.TZ = zone;
  try {
    // Worked out after the zone is set, so it is the date in that zone.
    const today = format(new Date(), 'yyyy-MM-dd');
    await openPage([day('a', today)]);
    expect(egg()).toBeVisible();
  } finally {
    env.TZ = ownTimeZone;
  }
});

// The day matches here, so only the variant can keep the egg away.
test('no egg shows outside the experiment', async () => {
  await openPage([day('a', TODAY)], { variantName: 'control' });
  expect(egg()).toBeNull();
});

describe('a press on the egg', () => {
  const send = jest.spyOn(ApiClient, 'sendEggHuntEntry');
  // Clears the recorded calls but not the answer, so each test sets its own.
  beforeEach(() => send.mockClear());

  test('enters the member, who then sees the prize but no egg for the rest of the day', async () => {
    send.mockResolvedValue({ success: true });
    await openPage([day('a', TODAY)]);
    // Two presses before any time passes: the second must not send another entry while the first
    // is under way.
    fireEvent.press(egg()!);
    fireEvent.press(egg()!);
    await pass(1000);
    // The event name comes from the campaign and the 3 from the day.
    expect(send.mock.calls).toEqual([['Egg hunt', 3, 'app']]);
    expect(screen.getByText('You found it')).toBeVisible();
    expect(await hasEnteredToday()).toBe(true);

    fireEvent.press(screen.getByTestId('CloseButton'));
    await pass(1000);
    expect(screen.queryByText('You found it')).toBeNull();
    expect(egg()).toBeNull();
  });

  test('tells a member who has gone on to the shop once they come back', async () => {
    send.mockResolvedValue({ success: true });
    await openPage([day('a', TODAY)]);
    fireEvent.press(egg()!);
    // Another screen covers the page before the answer is handled, so the prize has to wait until
    // the member goes back.
    act(() => navigationRef.navigate('RetailerModal'));
    await pass(1000);
    expect(screen.queryByText('You found it')).toBeNull();
    act(() => navigationRef.goBack());
    await pass(1000);
    expect(screen.getByText('You found it')).toBeVisible();
  });

  test('counts once, however many pages of the retailer are open', async () => {
    // An answer that takes 500 ms keeps the first entry under way when the other page's egg is
    // pressed. The 1000 ms that pass afterwards cover it.
    send.mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, 500));
      return { success: true };
    });
    await openPage([day('a', TODAY)], { pages: 2 });
    const [one, other] = screen.getAllByTestId('CampaignImageButton');
    fireEvent.press(one);
    fireEvent.press(other);
    await pass(1000);
    expect(send).toHaveBeenCalledTimes(1);
    expect(screen.getAllByText('You found it')).toHaveLength(1);
    // Both pages lose the egg, not just the one that was pressed.
    expect(egg()).toBeNull();
  });

  test.each([
    ['works', true],
    ['fails', false],
  ])('that %s once the member has signed out is nothing to the next one', async (_, works) => {
    // Replaced once the request is made, so the test itself chooses when the answer arrives: after
    // the logout.
    let end = () => {};
    send.mockImplementation(
      () =>
        new Promise((resolve, reject) => {
          end = () => (works ? resolve({ success: true }) : reject(new Error('away')));
        }),
    );
    await openPage([day('a', TODAY)]);
    fireEvent.press(egg()!);
    await signInMember();
    await requestHandler.logout();
    end();
    await pass(1000);
    // Neither the prize nor the failure message may reach whoever uses the app next.
    expect(screen.queryByText(/couldn't be sent|You found it/)).toBeNull();
    expect(egg()).toBeVisible();
    // Checked for the member who pressed: a successful entry is still recorded, even though the
    // screen shows nothing of it.
    expect(await hasEnteredToday()).toBe(works);
  });

  test('takes away the message about an earlier one that failed', async () => {
    // Only the first answer fails, so the second press succeeds and has to remove the message.
    send.mockRejectedValueOnce(new Error('away')).mockResolvedValue({ success: true });
    await openPage([day('a', TODAY)]);
    fireEvent.press(egg()!);
    await pass(100);
    expect(screen.getByText(/couldn't be sent/)).toBeVisible();
    fireEvent.press(egg()!);
    await pass(100);
    expect(screen.queryByText(/couldn't be sent/)).toBeNull();
  });

  test.each([
    ['a web page', 'https://site.example/terms', true],
    ['a screen of the app', 'qby://home', false],
  ])('leads to a dialog, which a link to %s closes', async (_, href, isWebPage) => {
    send.mockResolvedValue({ success: true });
    const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
    const showScreen = jest.fn();
    // Stands in for the app's navigation and keeps just the route, so the test can tell which
    // screen a link asked for.
    navigateToScreen.provide((__, route) => () => showScreen(route));
    await openPage([{ ...day('a', TODAY), modal_prize_content: `<a href="${href}">More</a>` }]);
    fireEvent.press(egg()!);
    await pass(1000);
    fireEvent.press(screen.getByText('More'));
    await pass(1000);
    expect(screen.queryByText('You found it')).toBeNull();
    // Exactly one of the two ways is taken: a web address goes to openURL unchanged, and the app's
    // own link becomes the HomeTab route.
    expect(openURL.mock.calls).toEqual(isWebPage ? [[href]] : []);
    expect(showScreen.mock.calls).toEqual(isWebPage ? [] : [['HomeTab']]);
    openURL.mockRestore();
  });

  test('counts when the phone cannot remember it', async () => {
    send.mockResolvedValue({ success: true });
    await openPage([day('a', TODAY)]);
    // Set after the page has opened and for one call only, so it hits the write that follows the
    // press.
    jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('full'));
    fireEvent.press(egg()!);
    await pass(1000);
    expect(screen.getByText('You found it')).toBeVisible();
  });

  // The number is how many messages and how many monitoring reports are expected: a refusal gives
  // none of either, an error one of each. In both cases the egg stays and no entry is recorded.
  test.each([
    ['refuses', () => Promise.resolve({ success: false }), 0],
    ['fails', () => Promise.reject(new Error('away')), 1],
  ])('can be repeated when the service %s', async (_, answer, reports) => {
    const monitoring = jest.spyOn(Analytics, 'monitoring').mockClear();
    send.mockImplementation(answer);
    await openPage([day('a', TODAY)]);
    fireEvent.press(egg()!);
    await pass(1000);
    expect(egg()).toBeVisible();
    expect(screen.queryByText('You found it')).toBeNull();
    expect(screen.queryAllByText("Your entry couldn't be sent. Try again.")).toHaveLength(reports);
    expect(await hasEnteredToday()).toBe(false);
    expect(monitoring).toHaveBeenCalledTimes(reports);
  });
});
