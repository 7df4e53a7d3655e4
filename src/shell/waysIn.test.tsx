/**
 * Launches, links, push messages, sign-ins and log-outs in any order, while answers are late, fail or
 * get lost. A seed draws each run: `SEED=17 npx jest waysIn` tells that one alone.
 */
import './wiring';

import { fireEvent, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Analytics } from '@/core/analytics/Analytics';
import { loginEnd, setInitialNavigationState } from '@/core/appState/actions';
import { AppConfig } from '@/core/config/AppConfig';
import { getTokens } from '@/core/http/installStore';
import { NativeBridge } from '@/core/native/NativeBridge';
import { logout } from '@/core/session/end';
import { storeInstall } from '@/core/session/testing';
import { store } from '@/core/store';
import { createAccountIsBusy } from '@/core/store/slices/createAccountViewState';
import { appState } from '@/platform/appState';
import { connectivity } from '@/platform/connectivity';
import { dynamicLinks } from '@/platform/dynamicLinks';
import { links } from '@/platform/links';
import { marketing } from '@/platform/marketing';
import { nativeModules } from '@/platform/nativeModules';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';
import { webCookies } from '@/platform/webCookies';
import { createAccount, login } from '@/screens/signIn';

import { App } from './App';
import { ErrorScreen } from './states/ErrorScreen';
import { OfflineScreen } from './states/OfflineScreen';
import * as dialog from './SwitchMemberDialog';
import { diceOf, followNavigator, idOf, startService, wait } from './testing';

/** Those that once went wrong in a way of their own. */
const RARE_SEEDS = [5244, 12760, 26448];
/**
 * Without SEED there are 1003 runs: 1 to 1000 and the three rare ones.
 */
const SEEDS = process.env.SEED
  ? [Number(process.env.SEED)]
  : [...Array.from({ length: 1000 }, (_, index) => index + 1), ...RARE_SEEDS];

// The build for development watches over the store, which would take most of the time.
jest.mock('@reduxjs/toolkit', () =>
  jest.requireActual(
    '../../node_modules/@reduxjs/toolkit/dist/cjs/redux-toolkit.production.min.cjs',
  ),
);
// setTimeout and Date stay faked, so minutes pass in no time. These three stay real because pass
// needs them to let promises finish between two timers.
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
jest.spyOn(console, 'debug').mockImplementation(() => {});
// It would go on posting for ever.
jest.spyOn(Analytics, 'initializeEventQueue').mockImplementation(() => {});
jest.spyOn(push, 'getAuthorisationStatus').mockResolvedValue('authorised');
jest.spyOn(push, 'getToken').mockResolvedValue('TOKEN');
const setUserId = jest.spyOn(Analytics, 'setUserId');
/**
 * The spies on listeners let the real call through. They are kept for mock.lastCall, which holds
 * the listener that the app registered last and that a run calls to play an event.
 */
const onUrl = jest.spyOn(links, 'onUrl');
const onPush = jest.spyOn(nativeModules.PushNotificationEventBridgeManager, 'addListener');
const onAppState = jest.spyOn(appState, 'onChange');

const { dispatch } = store;
const state = () => store.getState().appState;
/**
 * Gives 0 while nobody is authenticated, even if the store still holds a user, so it can be
 * compared with idOf.
 */
const memberOnView = () => (state().initialNavigationState.isAuthenticated ? state().user.id! : 0);
const isSigningIn = () => state().isLoading || store.getState().createAccountViewState.isBusy;

/** Lets time pass, timer by timer, each with all that follows from it. */
async function pass(ms: number) {
  let isOver = false;
  wait(ms).then(() => (isOver = true));
  while (!isOver) {
    await new Promise(setImmediate);
    jest.advanceTimersToNextTimer();
    await new Promise(setImmediate);
  }
}

const isBroken = (page: string) => page === 'appIsOffline' || page === 'fatalError';
const isUsable = (page: string) => page !== 'Loading' && !isBroken(page);
/** The shop or cause that a page, a link or a push message is about. */
const subjectOf = (text: string) => /(shop|cause)-\d/.exec(text)?.[0] ?? '';
/** An invitation whose cause cannot be loaded says so on the welcome screen. */
const isAbout = (subject: string, page: string) =>
  page.endsWith('errorMessage') ? subject.startsWith('cause') : subjectOf(page) === subject;
/**
 * 'push retailer shop-3' gives ['retailer', 'shop-3']; a link gives two nulls, which is also how a
 * launch without a push message looks.
 */
const readPush = (text: string) => /^push (\w+) (.+)/.exec(text)?.slice(1) ?? [null, null];

/**
 * One drawn run from launch to final check. Steps call begin to say what is expected next, the
 * navigator reports pages to see, and both write to the story. Faults are found in see while the
 * run goes on and in check at its end.
 */
class Run {
  story: string[] = [];
  faults: string[] = [];
  page = '';
  /** The shop or cause of the newest link or push message. */
  newest = '';
  /** The usable page that has opened since anything last began. */
  opened = '';
  /** Whom the push service and the web sites take the phone's owner for. */
  others = { push: 0, web: 0 };
  dice: ReturnType<typeof diceOf>;
  service: ReturnType<typeof startService>;

  constructor(public seed: number) {
    this.dice = diceOf(seed);
    this.service = startService(this.dice, (text) => this.tell(text));
  }

  /**
   * The clock is the faked one, set to 0 by play, so the story counts seconds from the start of
   * the run: 2500 ms reads 2.50.
   */
  tell(text: string) {
    this.story.push(`${(Date.now() / 1000).toFixed(2).padStart(8)}  ${text}`);
  }

  /**
   * Faults are gathered, not thrown, so the run finishes and its story shows what followed.
   */
  blame(fault: string) {
    this.faults.push(fault);
    this.tell(`FAULT: ${fault}`);
  }

  /**
   * Left out, the second argument keeps the present subject, as for a refresh; a log-out passes an
   * empty one. Clearing `opened` allows the next page to replace what is on view.
   */
  begin(text: string, newest = this.newest) {
    this.tell(text);
    this.newest = newest;
    this.opened = '';
  }

  /** Somebody has signed in, whom no invitation is for. */
  welcome() {
    // A new member may be taken to another page, so the one on view no longer counts as arrived. A
    // shop stays wanted.
    this.opened = '';
    if (this.newest.startsWith('cause')) this.newest = '';
  }

  see(page: string) {
    this.tell(`  → ${page}`);
    const { newest, opened } = this;
    if (page.includes(' ') && !isAbout(newest, page)) this.blame(`${page} has been overtaken`);
    // With a subject, the run has arrived once the page about it is open; without one, home or
    // login will do. With newest 'shop-2' and 'HomeTab' open, the shop may still replace it, but
    // after that any further page is a fault until something new begins.
    const hasArrived = newest ? isAbout(newest, opened) : /HomeTab|Login/.test(opened);
    if (opened && (hasArrived || !isUsable(page))) this.blame(`${page} replaces ${opened}`);
    this.page = page;
    this.opened = isUsable(page) ? page : '';
    // The web sites learn of a member only if they know nobody. A previous member whose cookies
    // were not cleared therefore stays, and check can notice it.
    if (this.opened) this.others.web ||= memberOnView();
  }

  async play() {
    jest.setSystemTime(0);
    this.preparePhone();
    await this.chooseOwner();
    // Listening starts before the launch, so that the first pages are judged too. The owner has to
    // be in storage by then, as the app may read it while starting.
    const stopFollowing = followNavigator((page) => this.see(page));
    const app = this.launch();
    const steps = 1 + this.dice.below(6, 'steps');
    for (let step = 1; step <= steps; step++) await this.takeStep(step);
    await this.settle();
    await this.check();
    app.componentWillUnmount();
    stopFollowing();
  }

  /**
   * The mocks are set anew for each run because they close over its dice, service and record of
   * others.
   */
  preparePhone() {
    const { dice, others, service } = this;
    const isConnected = async () => ({ isConnected: !service.network.isOffline });
    jest.spyOn(connectivity, 'fetch').mockImplementation(isConnected);
    jest.spyOn(webCookies, 'clear').mockImplementation(async () => void (others.web = 0));
    jest.spyOn(NativeBridge, 'registerUserIdForNeolane').mockImplementation((id) => {
      // Registering the same member again is no sign-in and must not excuse a change of page. An
      // id that is not a number, or is 0, welcomes nobody.
      if (Number(id) && Number(id) !== others.push) this.welcome();
      others.push = Number(id);
    });
    jest.spyOn(dialog, 'askToSwitchMember').mockImplementation(async (_, { firstName }) => {
      // The dialog stays open for two seconds, so other answers and steps can come in between. The
      // question names only the member, so the same one gets the same reply throughout a run.
      await wait(2000);
      const isAllowed = dice.pick(`switch to ${firstName}`, true, false);
      this.tell(`"${isAllowed ? 'Switch' : "Don't switch"}" to ${firstName}`);
      return isAllowed;
    });
  }

  async chooseOwner() {
    const { dice, others, service } = this;
    const owner = dice.pick('owner', 'new', 'visitor', 'signed out', 'sam', 'sam', 'sam, expired');
    this.tell(`the phone: ${owner}`);
    const token = idOf(owner) ? service.signIn('sam').details.tokens.accessToken : '';
    // A new phone gets no stored install at all, while a visitor gets one without a token.
    if (owner !== 'new') await storeInstall(owner === 'visitor' ? null : token);
    if (!token) return;
    // This is reached with a token only, so it concerns 'sam, expired': the phone keeps its token,
    // but the service no longer knows it.
    if (owner !== 'sam') service.tokens.clear();
    await storage.setItem(AppConfig.memberIdStorageKey, '1');
    marketing.setEmail('sam');
    Object.assign(others, { push: 1, web: 1 });
  }

  /**
   * The step number goes into the shop's name, so a page for shop-2 that opens after shop-3 was
   * asked for is recognised as overtaken. Step 0 is the launch.
   */
  drawArrival(step: number) {
    const { pick } = this.dice;
    const shop = `shop-${step}`;
    const cause = pick(`cause ${step}`, 'cause-1', 'cause-2');
    const member = pick(`member ${step}`, 'sam', 'nia');
    return pick(
      `arrival ${step}`,
      `qby://retailer/${shop}`,
      `push retailer ${shop}`,
      'qby://home',
      `qby://signupoptions/${cause},5`,
      `qby://retailer/${shop}?fp=${member}`,
      `qby://apple?fp=${member}&screen=RetailerScreen&param=${shop}`,
    );
  }

  launch() {
    const opening = this.dice.pick('launch', 'nothing', this.drawArrival(0));
    // The expectation is set before the app mounts, since pages may open from then on.
    this.begin(`launch with ${opening}`, subjectOf(opening));
    const [action, url] = readPush(opening);
    const link = opening.startsWith('qby') ? opening : null;
    const givePush = jest.spyOn(NativeBridge, 'getPushNotificationPayload');
    givePush.mockImplementation((receive) => receive(action, url));
    jest.spyOn(links, 'getInitialURL').mockResolvedValue(link);
    jest.spyOn(dynamicLinks, 'getInitialLink').mockImplementation(async () => {
      await wait(this.dice.below(1500, 'reading'));
      this.tell('      (the launch has been read)');
      return null;
    });
    // The app is made and mounted by hand: its lifecycle runs, but nothing is rendered, and
    // followNavigator stands in for the screens.
    const app = new App({});
    app.componentDidMount();
    return app;
  }

  async takeStep(step: number) {
    const { below, pick } = this.dice;
    // Half of the pauses stay below half a second, so steps often overlap with requests; a quarter
    // can last up to 70 seconds, long enough for slow ones to finish.
    await pass(below(pick(`pause ${step}`, 500, 500, 5000, 70_000), `pause ${step} ms`));
    const { network } = this.service;
    const kind = pick(`step ${step}`, 'arrival', 'arrival', 'tap', 'tap', 'signal');
    if (kind === 'arrival') this.arrive(this.drawArrival(step));
    if (kind === 'tap') this.tap(step);
    if (kind === 'signal') {
      network.isOffline = !network.isOffline;
      this.tell(network.isOffline ? 'offline' : 'online');
    }
  }

  arrive(arrival: string) {
    this.begin(arrival, subjectOf(arrival));
    const [action, url] = readPush(arrival);
    // The listener is called directly, after begin, so a page that it opens at once is already
    // judged by the new subject.
    if (action) onPush.mock.lastCall![1]({ action, url });
    else onUrl.mock.lastCall![0]({ url: arrival });
  }

  /** Uses the page on view for what it is there for. */
  tap(step: number) {
    if (isBroken(this.page)) this.refresh();
    else if (this.page === 'Loading' || isSigningIn()) return;
    else if (!memberOnView()) this.signIn(step);
    else {
      this.begin('"Log out"', '');
      dispatch(logout());
    }
  }

  refresh() {
    this.begin('"Refresh"');
    const screen = this.page === 'fatalError' ? <ErrorScreen /> : <OfflineScreen />;
    // Rendered with the real store, so the press does what it does in the app.
    const { queryByRole, unmount } = render(<Provider store={store}>{screen}</Provider>);
    const button = queryByRole('button');
    // The offline page is empty while a sign-in is on its way.
    if (button) fireEvent.press(button);
    unmount();
  }

  signIn(step: number) {
    const email = this.dice.pick(`who ${step}`, 'sam', 'nia', 'newcomer');
    // Told without begin: signing in does not change what was last asked for. It is welcome that
    // clears the way, once the push service hears of a new member.
    this.tell(`${email} signs ${email === 'newcomer' ? 'up' : 'in'}`);
    if (email === 'newcomer') dispatch(createAccount({ email } as never, { source: 'Email' }));
    else dispatch(login(email, 'secret12'));
  }

  /** The services answer again, and the member comes back to the app. */
  async settle() {
    await pass(this.dice.below(5000, 'settle'));
    this.tell('all is well again');
    // Requests that set out before this keep their drawn fate, up to nine seconds late or lost
    // until their timeout, hence the long pass that follows.
    Object.assign(this.service.network, { isCalm: true, isOffline: false });
    await pass(70_000);
    if (isBroken(this.page)) this.refresh();
    await pass(10_000);
    const [changeAppState] = onAppState.mock.lastCall!;
    // Going to the background first makes 'active' a real return to the app.
    changeAppState('background');
    changeAppState('active');
    await pass(2000);
  }

  async check() {
    const { page, newest, others, service } = this;
    if (!isUsable(page)) this.blame(`${page} stays`);

    const member = memberOnView();
    const token = (await getTokens())?.accessToken ?? '';
    // Each entry is brought to a member's id, with 0 for nobody, so one comparison serves them
    // all. For the web sites, knowing nobody is no fault, but knowing somebody else is.
    const known = {
      'the service': service.tokens.has(token) ? idOf(token) : 0,
      marketing: idOf(await marketing.getEmail()),
      'the push service': others.push,
      'the web sites': others.web || member,
      // Events go on naming whoever was there last.
      analytics: member && setUserId.mock.lastCall?.[0],
    };
    for (const [name, id] of Object.entries(known)) {
      if (id !== member) this.blame(`member ${member} is on view, but for ${name} it is ${id}`);
    }

    // A visitor cannot open everything yet, so it is enough that the store keeps the subject for
    // after the sign-in. It may have more behind it, as in 'cause-1,5'.
    const isWaiting = !member && state().initialDeepLinkState.param?.startsWith(newest);
    // Members are not invited, and new ones begin at home.
    const isExcused = member && (newest.startsWith('cause') || member === idOf('newcomer'));
    if (!isAbout(newest, page) && !isWaiting && !isExcused) this.blame(`${newest} is lost`);
  }
}

/** The next run finds the app as after its installation. */
async function removeApp() {
  // The order matters: the log-out gets a second to finish, then the timers left over are dropped
  // so that no late answer reaches the next run. Storage is emptied after that, and the flags that
  // a broken-off run may have left are reset last.
  await dispatch(logout());
  await pass(1000);
  jest.clearAllTimers();
  for (const key of await storage.getAllKeys()) await storage.removeItem(key);
  dispatch(loginEnd());
  dispatch(createAccountIsBusy(false));
  dispatch(setInitialNavigationState({ appIsOffline: false, fatalError: false }));
}

test('the newest way into the app wins, and everything knows the same member', async () => {
  const failed: Run[] = [];
  for (const seed of SEEDS) {
    const run = new Run(seed);
    await run.play();
    await removeApp();
    if (run.faults.length > 0) failed.push(run);
    else if (SEEDS.length === 1) console.log(run.story.join('\n'));
  }
  // The run with the shortest story is the easiest to follow. toSorted leaves `failed` itself in
  // the order of the seeds for the list below.
  const [simplest] = failed.toSorted((one, other) => one.story.length - other.story.length);
  if (!simplest) return;
  const list = failed.map(({ seed, faults }) => `SEED=${seed}: ${faults[0]}`);
  const title = `${failed.length} of ${SEEDS.length} runs went wrong:`;
  const example = `The simplest, SEED=${simplest.seed}, by the second:`;
  throw new Error([title, ...list, '', example, ...simplest.story].join('\n'));
}, 60_000);
