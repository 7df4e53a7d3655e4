/** For tests: a service with several members, and the root navigator without its screens. */
import { createHash } from 'node:crypto';

import { OFFLINE, type SentRequest } from '@/core/http/testing';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { fakeMemberService, refusal } from '@/core/session/testing';
import { store } from '@/core/store';

import { SCREEN_TREE } from './navigators/screenTree';

/** Chance that gives the same answer whenever it is asked the same. */
export const diceOf = (seed: number) => {
  // The seed and the question are hashed together, and the first four bytes make a number below 2
  // ** 32, so the result is a whole number from 0 to limit - 1. Nothing is remembered between
  // calls: a fresh draw needs a fresh question text, and rewording a question changes what
  // existing seeds do.
  const below = (limit: number, question: string) => {
    const hash = createHash('md5').update(`${seed} ${question}`).digest().readUInt32BE();
    return Math.floor((hash / 2 ** 32) * limit);
  };
  // Repeating an option gives it more weight: true, true, false yields true about two times in
  // three.
  const pick = <Option>(question: string, ...options: Option[]) =>
    options[below(options.length, question)];
  return { below, pick };
};
type Dice = ReturnType<typeof diceOf>;

export const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * The position decides the id: 'sam' is 1, 'nia' 2 and 'newcomer' 3. So idOf('nia-4') is 2, while
 * the owner 'new' matches no full name and gives 0.
 */
const MEMBERS = ['sam', 'nia', 'newcomer'];
/** 0 for nobody. A member's tokens begin with their name. */
export const idOf = (text?: string | null) =>
  MEMBERS.findIndex((name) => text?.startsWith(name)) + 1;

/**
 * Addresses and fingerprints are the names of their members. Until `isCalm`, answers are late, fail or
 * get lost.
 */
export function startService(dice: Dice, tell: (text: string) => void) {
  // The caller flips these flags on the returned object. A request reads them once, as it sets
  // out, so one already under way keeps the fate it has drawn.
  const network = { isCalm: false, isOffline: false };
  const tokens = new Set<string>();
  let sessions = 0;

  const account = (name: string) => ({
    user: { id: idOf(name), emailAddress: name, firstName: name, lastName: '' },
    cause: { id: 7, hash: 'c'.repeat(40), name: 'The Otter Trust', isRegisteredCharity: true },
  });
  // The counter only grows, so a second sign-in of 'sam' gets another token than the first. One
  // string serves as access and refresh token, so deleting it ends both.
  const signIn = (name: string) => {
    const token = `${name}-${++sessions}`;
    tokens.add(token);
    return { details: { ...account(name), tokens: { accessToken: token, refreshToken: token } } };
  };
  // Without the header the text is 'undefined', of which 'ed' remains; no session has that token,
  // so the request is refused.
  const tokenOf = ({ headers }: SentRequest) => String(headers.Authorization).slice(7);
  // The token is looked up when the answer is made, after the delay, so a session that ended in
  // the meantime is refused.
  const asMember = (answer: (name: string) => object) => (request: SentRequest) => {
    const token = tokenOf(request);
    return tokens.has(token) ? answer(token.split('-')[0]) : refusal(401, 'The session is over');
  };
  const fields = ({ body }: SentRequest) => body as Record<string, string>;
  const cause = (hash: string) => () => ({ details: { cause: { hash, name: 'Otters' } } });

  const answers: Record<string, (request: SentRequest) => object> = {
    login: (request) => signIn(fields(request).email),
    user: () => signIn('newcomer'),
    'auth/exchange': (request) => signIn(fields(request).fingerprint),
    'auth/refresh': asMember(signIn),
    'auth/ruok': asMember(() => ({})),
    'auth/logout': (request) => ({ wasOpen: tokens.delete(tokenOf(request)) }),
    'user/me': asMember((name) => ({ details: account(name) })),
    'user/me/udo': asMember(() => ({ details: { UDO: {} } })),
    'user/me/favourites/retailers': asMember(() => ({ details: { retailers: [] } })),
    'cause/id:cause-1': cause('cause-1'),
    'cause/id:cause-2': cause('cause-2'),
    'feature-toggles': () => ({ details: { flags: { 'send-data-to-iterable': true } } }),
  };

  const timesAsked: Record<string, number> = {};
  const overTheNetwork = (path: string) => async (request: SentRequest) => {
    timesAsked[path] = (timesAsked[path] ?? 0) + 1;
    // The count makes each request a question of its own, 'login 1' and then 'login 2', so a retry
    // can fare differently from the first attempt.
    const question = `${path} ${timesAsked[path]}`;
    if (network.isOffline) return OFFLINE;
    // Before the calm, two in three requests are quick. Of the rest half are late, a quarter fail
    // and a quarter get lost, which makes one in twelve of all for each of the last two.
    const isQuick = network.isCalm || dice.pick(question, true, true, false);
    const fate = isQuick ? 'quick' : dice.pick(`${question}?`, 'late', 'late', 'failing', 'lost');
    await wait(dice.below(isQuick ? 300 : 9000, `${question} ms`));
    if (!isQuick) tell(`      (${path}: ${fate})`);
    if (fate === 'failing') return refusal(500, 'Broken');
    // A lost request has still done its work: a login opens a session that the app never hears of.
    // A failing one has returned above and changes nothing.
    const answer = answers[path](request);
    if (fate !== 'lost') return answer;
    await wait(request.timeout!);
    return OFFLINE;
  };

  fakeMemberService({
    answers: Object.fromEntries(Object.keys(answers).map((path) => [path, overTheNetwork(path)])),
  });
  return { network, tokens, signIn };
}

type Params = { screen?: string; params?: Params };
type Route = { name: string; key?: string; params?: Params; state?: { routes: Route[] } };

const MEMBER_SCREENS = Object.keys(SCREEN_TREE).filter((name) => name !== ROUTES.RouteAuthStack);
const FIRST_PAGES: Record<string, string> = {
  [ROUTES.RouteDrawerNavigator]: ROUTES.HomeTab,
  [ROUTES.RouteAuthStack]: ROUTES.Onboarding,
};

/** The innermost page of a route, with the shop or cause that it is about. */
function pageOf({ name, params, state }: Route): string {
  // The last route of a stack is the one on top, and real state goes before params, which only say
  // where to go.
  if (state) return pageOf(state.routes.at(-1)!);
  if (params?.screen) return pageOf({ name: params.screen, params: params.params });
  // The params are searched as text, so the subject is found at any depth: { id: 'shop-2' } on a
  // route 'Shop' gives 'Shop shop-2'.
  const [subject = ''] = /(shop|cause)-\d|errorMessage/.exec(JSON.stringify(params ?? {})) ?? [];
  return `${FIRST_PAGES[name] ?? name} ${subject}`.trim();
}

/**
 * Holds what the root navigator would hold by the store's flags: what is navigated to while it holds
 * something else gets lost. `see` hears of each page that opens. Gives what ends it.
 */
export function followNavigator(see: (page: string) => void) {
  let root: { key: string; index: 0; routeNames: string[]; routes: Route[] } | undefined;
  let page = '';
  const listeners = new Set<() => void>();

  const open = (next: string) => {
    if (next !== page) see((page = next));
    listeners.forEach((listener) => listener());
  };
  const show = (routeNames: string[], route: Route = { name: routeNames[0] }) => {
    root = { key: 'root', index: 0, routeNames, routes: [route] };
    open(pageOf(route));
  };
  const draw = () => {
    const flags = store.getState().appState.initialNavigationState;
    const wholeScreen = (['appIsOffline', 'fatalError'] as const).find((flag) => flags[flag]);
    if (wholeScreen) {
      // Without a root, isReady is false, and the next draw without these flags shows the first
      // screen again, even if the same screens were there before.
      root = undefined;
      return open(wholeScreen);
    }
    const screens = flags.isAuthenticated ? MEMBER_SCREENS : [ROUTES.RouteAuthStack];
    const names = flags.appIsLoading ? [ROUTES.Loading] : screens;
    // Comparing the first name is enough to tell the sets apart. Other store changes leave the
    // open route alone, where a new show would throw it away.
    if (names[0] !== root?.routeNames[0]) show(names);
  };

  navigationRef.current = {
    isReady: () => root !== undefined,
    getRootState: () => root,
    getCurrentRoute: () => root?.routes[0],
    addListener: (_: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    dispatch: ({ payload }: { payload: Route }) => show(root!.routeNames, payload),
    resetRoot: ({ routes }: { routes: Route[] }) => {
      // The same page opens anew, with an empty form.
      page = '';
      // If none of the routes belongs to the present screens, find gives undefined and show falls
      // back to the first screen.
      show(
        root!.routeNames,
        routes.find(({ name }) => root!.routeNames.includes(name)),
      );
    },
  } as never;
  // A change is drawn soon, but not at once.
  const stopFollowing = store.subscribe(() => void Promise.resolve().then(draw));
  return () => {
    stopFollowing();
    root = undefined;
  };
}
