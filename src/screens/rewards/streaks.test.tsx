/*
 * Drives the streak screens through a real navigator and store, with a fake service behind the
 * requests and a fake clock that starts on a Wednesday. Each test begins with yesterday's visit in
 * storage, so counting today gives a streak of two. The tests then vary what the service answers,
 * when it answers, what storage allows and what day it is. The clock is shared by the tests, so
 * one that moves it to another day has to put it back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { setDRStatus, setPushPermission } from '@/core/appState/actions';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { fakeService, OFFLINE, signInMember } from '@/core/http/testing';
import { navigationRef } from '@/core/navigation/navigationRef';
import { reminderChoices } from '@/core/rewards/streaks';
import { setupStore } from '@/core/store';
import { appState } from '@/platform/appState';
import { marketing } from '@/platform/marketing';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { HeaderStreak } from './HeaderStreak';
import { MoreAboutInfoScreen } from './MoreAboutInfoScreen';
import { StreaksScreen } from './StreaksScreen';

/** A Wednesday. */
const NOW = new Date(2024, 4, 1, 9, 30);
/**
 * Months count from zero, so this is the last day of April, one day before NOW. Local time is used
 * for both, which keeps them on neighbouring days in whatever zone the tests run.
 */
const YESTERDAY = { date: new Date(2024, 3, 30, 9).toISOString(), visited: true };
const STAMP_TEXT = /^Today we’ve added a stamp/;
const REMINDERS = '@isIterablePushNotificationEnabled';

jest.useFakeTimers({ now: NOW });
/**
 * Advances timers and lets promises resolve in between, inside act so that React has applied the
 * updates. The fake clock moves on by a second with each call.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

const task = (dailyTask: string, contentReference = 'wednesday') => ({
  dailyTask,
  contentReference,
  description: 'Do this today',
  callToAction: { appLink: 'qby://offers', link: { title: 'Do it' } },
});
/**
 * The entry without a retailer stands for one that could not be resolved; the panel has to show
 * the other all the same.
 */
const SHOPS = {
  details: {
    retailers: [
      {
        hash: 'a',
        retailer: { hash: 'a', name: 'Oak Ladder', headlineRates: { percentage: '3%' } },
      },
      { hash: 'b', retailer: null },
    ],
  },
};

type World = { stamps?: unknown; task?: object; shops?: object | typeof OFFLINE };

/**
 * Reads the world when a request arrives, not when the service is set up, so a test can change a
 * field and the next request gets the new answer. By default stamps succeed, the shops are there
 * and the daily task is offline.
 */
const serve = (world: World) =>
  fakeService(({ url }) => {
    if (url.includes('addStamp')) return world.stamps ?? {};
    if (url.includes('mobile_app_daily_task')) return world.task ?? OFFLINE;
    if (url.includes('retailer/bulk')) return world.shops ?? SHOPS;
    return {};
  });

const Stack = createStackNavigator();
const Home = () => <HeaderStreak onPress={() => navigationRef.navigate('Streaks')} />;

/**
 * Each call makes a new store, so what a later show still knows comes from storage or from module
 * state, not from Redux. The first store serves only to read the default state that the permission
 * is added to.
 */
function show(Screen = StreaksScreen, initial = 'Streaks') {
  const { appState } = setupStore().getState();
  const store = setupStore({
    appState: { ...appState, pushNotificationPermission: 'AUTHORISED' },
  });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator initialRouteName={initial} screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="Streaks" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return store;
}

const countOf = (sent: { url: string }[], part: string) =>
  sent.filter(({ url }) => url.includes(part)).length;

// Restoring has to precede the spies. Removing the reminder record brings back the default, and
// rewriting the streak discards the days that an earlier test has counted.
beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(Analytics, 'experimentAction').mockResolvedValue();
  jest.spyOn(Analytics, 'monitoring').mockResolvedValue();
  jest.spyOn(marketing, 'updateUser').mockImplementation(() => {});
  await signInMember();
  await storage.removeItem(REMINDERS);
  await storage.setItem('@streak', JSON.stringify([YESTERDAY]));
});

test('the first visit of a day adds to the streak and gives one stamp', async () => {
  const sent = serve({});
  show(StreaksScreen, 'Home');
  await settle();
  fireEvent.press(screen.getByRole('button', { name: 'Streaks: today is not counted yet' }));
  await settle();
  expect(screen.getByText('2 day streak!')).toBeOnTheScreen();
  expect(screen.getByText(STAMP_TEXT)).toBeOnTheScreen();
  expect(screen.getAllByTestId('successIcon')).toHaveLength(2);
  expect(sent.find(({ url }) => url.includes('addStamp'))?.body).toEqual({
    bonus: 'mobile-streaks-experiment',
  });
  expect(marketing.updateUser).toHaveBeenCalledWith({
    last_streak_number: 2,
    last_streak_visit_date: expect.stringMatching(/^2024-05-01T.*Z$/),
  });

  // The day is already recorded at the second visit, so the streak stays at two and no further
  // stamp is requested.
  fireEvent.press(screen.getByText('Back'));
  await settle();
  fireEvent.press(screen.getByRole('button', { name: '2 day streak' }));
  await settle();
  expect(screen.getByText('2 day streak!')).toBeOnTheScreen();
  expect(countOf(sent, 'addStamp')).toBe(1);
});

test('without the stamp the day counts, and nobody is told of a stamp all day', async () => {
  const sent = serve({ stamps: OFFLINE });
  show();
  await settle();
  expect(screen.getByText('2 day streak!')).toBeOnTheScreen();
  expect(screen.queryByText(STAMP_TEXT)).toBeNull();
  // The stamp request and the reading of the record are awaited together, so a failed stamp skips
  // the step that tells marketing.
  expect(marketing.updateUser).not.toHaveBeenCalled();

  // A failed stamp is not asked for again on the same day: the visit is recorded, so this one is
  // not the first, and the failed request has left the map of stamps on their way.
  screen.unmount();
  show();
  await settle();
  expect(screen.getByText('2 day streak!')).toBeOnTheScreen();
  expect(screen.queryByText(STAMP_TEXT)).toBeNull();
  expect(countOf(sent, 'addStamp')).toBe(1);
});

test('the streak waits for no stamp, which is told of once it has come', async () => {
  let answerLate = (_: unknown) => {};
  // The promise runs its callback at once, so answerLate is the real resolver before the screen is
  // shown. Until it is called, the request stays open.
  serve({ stamps: new Promise((resolve) => (answerLate = resolve)) });
  show();
  await settle();
  expect(screen.getByText('2 day streak!')).toBeOnTheScreen();
  screen.unmount();
  // The new screen did not send the request itself. It finds the pending stamp in the map kept by
  // the module, waits for it and then reads the record again.
  show();
  await settle();
  expect(screen.getByText('2 day streak!')).toBeOnTheScreen();
  expect(screen.queryByText(STAMP_TEXT)).toBeNull();
  answerLate({});
  await settle();
  expect(screen.getByText(STAMP_TEXT)).toBeOnTheScreen();
});

test('a stamp that comes once the member has signed out is told to nobody', async () => {
  let answerLate = (_: unknown) => {};
  serve({ stamps: new Promise((resolve) => (answerLate = resolve)) });
  show();
  await settle();
  // The session is watched from before the request, so after this logout the late answer is still
  // noted but no longer told to marketing.
  await requestHandler.logout();
  answerLate({});
  await settle();
  expect(marketing.updateUser).not.toHaveBeenCalled();
});

test('an app that was left open overnight counts the new day, and has its task', async () => {
  const world: World = { task: task('unknown') };
  const sent = serve(world);
  // Collects the listeners so that the test can play a return to the app. Removal has to work too,
  // or screens that have lost focus would go on reacting.
  const listeners = new Set<Parameters<typeof appState.onChange>[0]>();
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
  // Returns the promise of the timers, so that act waits for the work the listeners have started.
  const comeBack = () =>
    act(() => {
      listeners.forEach((listener) => listener('active'));
      return jest.advanceTimersByTimeAsync(1000);
    });
  show(StreaksScreen, 'Home');
  await settle();
  act(() => navigationRef.navigate('Streaks'));
  await settle();
  // Coming back on the same day must ask for neither a second stamp nor a second task.
  await comeBack();
  expect(countOf(sent, 'addStamp')).toBe(1);
  expect(countOf(sent, 'mobile_app_daily_task')).toBe(1);

  jest.setSystemTime(new Date(2024, 4, 2, 8));
  // serve holds this same object, so the next request for the task gets Thursday's.
  world.task = { ...task('unknown', 'thursday'), description: 'Do that today' };
  await comeBack();
  // Tuesday from storage, Wednesday and now Thursday make three.
  expect(screen.getByText('3 day streak!')).toBeOnTheScreen();
  expect(countOf(sent, 'addStamp')).toBe(2);
  expect(screen.getByText('Do that today')).toBeOnTheScreen();

  act(() => navigationRef.goBack());
  await settle();
  expect(screen.getByRole('button', { name: '3 day streak' })).toBeOnTheScreen();
  // On Friday only the header is in view. It reads the record without counting the day, so it says
  // that today is still open.
  jest.setSystemTime(new Date(2024, 4, 3, 8));
  await comeBack();
  expect(screen.getByRole('button', { name: /today is not counted/ })).toBeOnTheScreen();
  // The setup before each test does not touch the clock, and the tests below rely on Wednesday.
  jest.setSystemTime(NOW);
});

test('a record out of reach is no streak of nothing, and can be asked for again', async () => {
  serve({});
  const locked = jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('locked'));
  show();
  await settle();
  // Without a record the hook falls back to a streak of 1, which the screen must not present as
  // fact.
  expect(screen.queryByText(/day streak!/)).toBeNull();

  locked.mockRestore();
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('2 day streak!')).toBeOnTheScreen();
  // Only a first visit earns a stamp, so this also shows that the failed attempt had not counted
  // the day.
  expect(screen.getByText(STAMP_TEXT)).toBeOnTheScreen();
});

// Each row pairs a kind of task with the action that marks it as done in the store.
test.each([
  ['donation_reminder', setDRStatus(true)],
  ['push_notification', setPushPermission(PushPermissionStatuses.PROVISIONAL)],
])('the task %s gives way to the retailers of the day once it is done', async (kind, done) => {
  const permission = jest.spyOn(push, 'getAuthorisationStatus').mockResolvedValue('denied');
  const sent = serve({ task: task(kind) });
  const store = show();
  await settle();
  expect(screen.getByText('Do this today')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Do it' })).toBeOnTheScreen();

  // The device changes its answer before the store does, so both agree whichever of them is asked.
  permission.mockResolvedValue('provisional');
  act(() => void store.dispatch(done));
  await settle();
  expect(screen.queryByText('Do this today')).toBeNull();
  expect(screen.getByText('Oak Ladder')).toBeOnTheScreen();
  // The task gives way on the strength of the state alone, without being fetched again.
  expect(countOf(sent, 'mobile_app_daily_task')).toBe(1);
  expect(Analytics.experimentAction).toHaveBeenCalledWith('streaksDailyTaskRetailerDisplayed');
});

test('a task without a picture, a button or a known kind shows what it has', async () => {
  serve({ task: { contentReference: 'wednesday', description: 'Wave to a neighbour' } });
  show();
  await settle();
  expect(screen.getByText('Wave to a neighbour')).toBeOnTheScreen();
});

test('with neither task nor retailers the panel can be asked again', async () => {
  // No task is given either, and serve answers that as offline.
  const world: World = { shops: OFFLINE };
  serve(world);
  show();
  await settle();
  expect(screen.getByText('2 day streak!')).toBeOnTheScreen();
  world.shops = SHOPS;
  fireEvent.press(screen.getByText('Refresh'));
  await settle();
  expect(screen.getByText('Oak Ladder')).toBeOnTheScreen();
});

test('the switch for reminders says what is stored', async () => {
  const unsubscribe = jest.spyOn(marketing, 'unsubscribe').mockImplementation(() => {});
  show(MoreAboutInfoScreen);
  await settle();
  const reminders = screen.getByRole('switch', { name: 'Get streak notifications' });
  // Nothing is stored at this point, so this is the default.
  expect(reminders).toBeChecked();

  // Fails a single write: the switch moves at once, then returns to what is stored. The
  // unsubscription comes after the write, so it must not have happened.
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('full'));
  fireEvent(reminders, 'valueChange', false);
  expect(reminders).not.toBeChecked();
  await settle();
  expect(reminders).toBeChecked();
  expect(Analytics.monitoring).toHaveBeenCalledTimes(1);
  expect(unsubscribe).not.toHaveBeenCalled();

  fireEvent(reminders, 'valueChange', false);
  await settle();
  expect(reminders).not.toBeChecked();
  // The store made by show has no signed-in user, and -1 is the id the choice was kept under.
  expect(await reminderChoices.read(-1)).toBe(false);
  expect(Analytics.experimentAction).toHaveBeenLastCalledWith('streaksReminderPushOff');
});
