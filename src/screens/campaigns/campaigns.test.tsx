/*
 * Drives the campaign pages, the messages and the pages of blocks with a fake service for the
 * network and fake timers for the clock. Most cases open the app on its home route, dispatch a
 * loader or navigate, and then look at the screen, the route names, the requests sent and the
 * calls to tellMember. The ports and the screen tree are provided once for all cases, so they
 * share one tellMember mock. The last group draws its screen alone, without a store or navigator.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { Text } from '@/components/texts/Text';
import { AppConfig } from '@/core/config/AppConfig';
import { fakeService, OFFLINE, signInMember, type SentRequest } from '@/core/http/testing';
import { navigationRef } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { provideScreenTree } from '@/core/navigation/tree';
import { navigateToScreen, showPageOnItsWay, tellUnopenedPage } from '@/core/ports';
import { setupStore } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { marketing } from '@/platform/marketing';

import { storage } from '@/platform/storage';

import { CampaignLandingPage } from './CampaignLandingPage';
import { loadCampaign, loadModularCampaign } from './loadCampaign';
import { SinglePageMessage } from './message/SinglePageMessage';
import { ModularCampaignLandingPage } from './ModularCampaignLandingPage';
import { ModularTemplateScreen } from './ModularTemplateScreen';

const Stack = createStackNavigator();
/**
 * The order matters: the navigator gets no initialRouteName and so starts on the first screen.
 * HomeTab has to stay in front for the cases that expect to end at home.
 */
const SCREENS = {
  [ROUTES.HomeTab]: () => <Text>Home</Text>,
  [ROUTES.GuidedFavouritesStack]: () => <Text>Choose favourites</Text>,
  [ROUTES.CampaignLandingStack]: CampaignLandingPage,
  [ROUTES.ModularCampaignLandingStack]: ModularCampaignLandingPage,
  [ROUTES.SinglePageMessageStack]: SinglePageMessage,
};
provideScreenTree(() => SCREENS as object);

navigateToScreen.provide((navigation, route) => () => navigation.navigate(route));

const tellMember = jest.fn();
tellUnopenedPage.provide(tellMember);
showPageOnItsWay.provide(() => {});
// One mock serves all the cases, and several of them check the exact number of calls. Clearing
// drops the recorded calls but keeps the mock that the port already holds.
beforeEach(() => tellMember.mockClear());

jest.useFakeTimers();
/**
 * The async form also lets promise callbacks run between the timers, so a chain of requests and
 * the redraws that follow can finish within this second.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

/**
 * The first store is made only to read the default state, which is then overlaid with a member and
 * a cause. The amount is null and the cause's name holds a tag and an ampersand, so that the
 * message texts have awkward values to cope with. The store is returned for the cases to dispatch
 * to.
 */
async function openApp() {
  const { appState } = setupStore().getState();
  const amountRaised = { amount: null as never, currency: 'GBP' };
  const user = { ...appState.user, id: 42, firstName: 'Sam', amountRaised };
  const cause = { ...appState.cause, name: 'Cats <img src="x"> & dogs' };
  const store = setupStore({ appState: { ...appState, user, cause } });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          {Object.entries(SCREENS).map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component as never} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
  return store;
}

/**
 * Analytics events are read from the recorded requests, so a case sees what was really sent.
 * Filtering keeps their order.
 */
const eventsOf = (sent: SentRequest[], category: string) =>
  sent
    .filter(({ url }) => url === AppConfig.analyticEventUrl)
    .map(({ body }) => body as { category: string; event: string; eventData: object })
    .filter((event) => event.category === category);

/**
 * The names run from the bottom of the stack to the top, so the last one is the page in sight.
 */
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

describe('a campaign', () => {
  // The service wraps an entry as JSON text inside the first item. stored({}) is therefore a good
  // answer that holds no entry, which differs from a failed request.
  const stored = (payload: object) => ({ Items: [{ payload: { S: JSON.stringify(payload) } }] });
  // The picture lacks its file.
  const entry = { uid: 'c1', heading: 'Spring offer', subheading: null, image: { uid: 'a1' } };
  const offer = stored({ entry });

  test('opens with its texts, and reports that it was seen', async () => {
    // The id of a campaign travels in the uid header, which tells its request from the others.
    // Those get an empty object.
    const sent = fakeService(({ headers }) => (headers.uid === 'c1' ? offer : {}));
    const store = await openApp();
    await act(() => store.dispatch(loadCampaign('c1')));
    expect(screen.getByText('Spring offer')).toBeOnTheScreen();
    // Lists must agree in length here, so this also shows that the impression is sent once.
    expect(eventsOf(sent, 'campaign')).toMatchObject([
      { event: 'campaignImpression', eventData: { contentReference: '', contentId: 'c1' } },
    ]);
  });

  // Each row gives the answer, the reports expected and whether a retry is offered. An answer
  // without an entry is final: no report and no retry. A failed request brings two reports, one
  // about the request and one with the message that loadCampaign passes on, and a retry makes
  // sense.
  test.each([
    ['that does not exist', stored({}), [], false],
    [
      'that cannot be had',
      OFFLINE,
      ['getContentStackContent threw an error', 'Error fetching campaign content'],
      true,
    ],
  ])('%s leads home and says so', async (_, answer, messages, canRetry) => {
    const sent = fakeService(({ headers }) => (headers.uid ? answer : {}));
    const store = await openApp();
    await act(() => store.dispatch(loadCampaign('c1')));
    await settle();
    expect(routes()).toEqual(['HomeTab']);
    // Each inner list holds the arguments of one call, so the member is told exactly once.
    expect(tellMember.mock.calls).toEqual([[canRetry]]);
    expect(store.getState().campaignContent.content).toBeNull();
    expect(eventsOf(sent, 'monitoring').map(({ eventData }) => eventData)).toMatchObject(
      messages.map((message) => ({ message })),
    );
  });

  // A 404 and an empty answer both mean that there is no such campaign, so trying again is not
  // offered. A 500 says nothing about the campaign, and there it is.
  test.each([
    ['an unknown id', { status: 404, data: {} }, false],
    ['nothing in the answer', null, false],
    ['no answer', { status: 500, data: {} }, true],
  ])('of blocks with %s leads home and says so', async (_, answer, canRetry) => {
    fakeService(({ url }) => (url.includes('type=') ? answer : {}));
    const store = await openApp();
    await act(() => store.dispatch(loadModularCampaign('m1')));
    expect(routes()).toEqual(['HomeTab']);
    expect(tellMember.mock.calls).toEqual([[canRetry]]);
  });

  test('loses only what an editor got wrong', async () => {
    // Swallows a single console.error; a second one would still be printed.
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    const description = 'This week only';
    // The heading is an object where a text belongs, while the description is sound. The page has
    // to survive the first and still show the second.
    const odd = stored({ entry: { ...entry, heading: { en: 'Offer' }, description } });
    fakeService(({ headers }) => (headers.uid ? odd : {}));
    const store = await openApp();
    await act(() => store.dispatch(loadCampaign('c1')));
    expect(screen.getByText(description)).toBeOnTheScreen();
    // There are no words for one.
    expect(screen.queryByTestId('campaignLandingButton')).toBeNull();
  });

  test('without an id asks for nothing, and leads home', async () => {
    // Any request would be answered with a good offer, so ending at home can only be due to the
    // missing id.
    const sent = fakeService(() => offer);
    const store = await openApp();
    await act(() => store.dispatch(loadCampaign('')));
    expect(routes()).toEqual(['HomeTab']);
    // Looks for the key and not its value, so a request with an empty uid would be noticed as
    // well.
    expect(sent.some(({ headers }) => 'uid' in headers)).toBe(false);
    expect(eventsOf(sent, 'monitoring')).toMatchObject([
      { eventData: { message: 'Missing campaign ID' } },
    ]);
  });

  test.each([
    ['comes', offer],
    ['fails', OFFLINE],
  ])('that %s late leaves the member where they are by then', async (_, answer) => {
    // Taking the resolver out of the promise lets the case decide when the answer arrives.
    let answerLate = () => {};
    const late = new Promise((resolve) => {
      answerLate = () => resolve(answer);
    });
    fakeService(({ headers }) => (headers.uid ? late : {}));
    const store = await openApp();
    // Not awaited, because the member has to move on while the request is still open. The promise
    // then gives false, for the page was not opened, and even a failure stays silent.
    const isOpened = store.dispatch(loadCampaign('c1'));
    act(() => navigationRef.navigate('GuidedFavouritesStack'));
    answerLate();
    await act(async () => expect(await isOpened).toBe(false));
    expect(routes()).toEqual(['HomeTab', 'GuidedFavouritesStack']);
    expect(tellMember).not.toHaveBeenCalled();
  });

  test('of blocks that opens from another one shows its own animation', async () => {
    // The service sends back the id from the address as the reference and as the uid of the
    // picture. Both campaigns use the same file name, so only the folder tells them apart:
    // m1/wave.json and m2/wave.json.
    const sent = fakeService(({ url }) => {
      const id = /template&id=(.+)/.exec(url)?.[1];
      if (!id) return {};
      const animation = { image: { uid: id, filename: 'wave.json' } };
      return { contentReference: id, modularBlocks: [{ animation: { animation: [animation] } }] };
    });
    const store = await openApp();
    await act(() => store.dispatch(loadModularCampaign('m1')));
    await settle();
    // This leads to the route that is already open. The page starts afresh because its key is the
    // content reference, which goes from m1 to m2.
    await act(() => store.dispatch(loadModularCampaign('m2')));
    await settle();
    expect(sent.map(({ url }) => url).filter((url) => url.includes('wave.json'))).toEqual([
      `${AppConfig.contentCacheImageBase}m1/wave.json`,
      `${AppConfig.contentCacheImageBase}m2/wave.json`,
    ]);
  });

  test('of blocks opens over a late one of the other kind, which then stays away', async () => {
    let answerLate = () => {};
    const late = new Promise((resolve) => {
      answerLate = () => resolve(offer);
    });
    const title = { title: { title: [{ text: 'Gifts' }] } };
    const page = { campaignTag: 'winter', backgroundImagePhone: 'u1', backgroundImageTablet: 'u2' };
    // The checks go from the campaign entry, known by its header, to the picture of the page and
    // then to the blocks. Just the phone picture u1 gets an answer.
    const sent = fakeService(({ url, headers }) => {
      if (headers.uid) return late;
      if (url.includes('uid?uid=u1')) return { uid: 'u1', filename: 'snow at night.png' };
      return url.includes('type=') ? { page, contentReference: 'r1', modularBlocks: [title] } : {};
    });
    const store = await openApp();
    // Left pending on purpose: the campaign of blocks opens first, and the older request is
    // answered afterwards.
    const first = store.dispatch(loadCampaign('c1'));
    await act(() => store.dispatch(loadModularCampaign('m1')));
    answerLate();
    await act(async () => void (await first));
    expect(screen.getByText('Gifts')).toBeOnTheScreen();
    expect(routes()).toEqual(['HomeTab', 'ModularCampaignLandingStack']);
    // The address joins the uid and the encoded file name, so "snow at night.png" under u1 becomes
    // u1/snow%20at%20night.png.
    expect(screen.getByTestId('modularCampaignBackgroundImage')).toHaveProp('source', [
      { uri: `${AppConfig.contentCacheImageBase}u1/snow%20at%20night.png` },
    ]);
    // One event only: the campaign that came too late reports no impression.
    expect(eventsOf(sent, 'campaign')).toMatchObject([
      { eventData: { campaignTag: 'winter', contentReference: 'r1' } },
    ]);
  });
});

describe('a message', () => {
  type Served = { content?: object; dataFields?: object | typeof OFFLINE };
  const callToAction = { appLink: 'qby://guided-favourites', link: { title: 'Start' } };

  // Signs a member in and sets an email, since the member's data are looked up by it, then opens
  // message m1 and waits until it has settled. Without content the service has no message to give;
  // without dataFields it knows the user but no data.
  async function openMessage({ content, dataFields }: Served) {
    await signInMember();
    marketing.setEmail('sam@quillbury.test');
    const sent = fakeService(({ url }) => {
      if (url.includes('getByEmail')) {
        return dataFields === OFFLINE ? OFFLINE : { user: { dataFields } };
      }
      if (!url.includes('type=single_page_message')) return {};
      // The case's own content is spread last, so it can replace the default button and closing
      // text, even with undefined.
      return content && { content: { callToAction, dismissCtaText: 'Later', ...content } };
    });
    const store = await openApp();
    act(() => navigationRef.navigate('SinglePageMessageStack', { reference: 'm1' }));
    await settle();
    return { sent, store };
  }

  test('names the member and the cause, whose name is no markup', async () => {
    // The null amount is expected as 0, and the tag in the cause's name as plain characters,
    // although the paragraph around it is HTML.
    const htmlParagraph = '<p>Hello {{ FIRST_NAME }}, {{ AMOUNT_RAISED }} for {{ CAUSE_NAME }}</p>';
    await openMessage({ content: { title: 'Welcome', htmlParagraph } });
    expect(screen.getByText('Hello Sam, 0 GBP for Cats <img src="x"> & dogs')).toBeOnTheScreen();
  });

  test('says what the marketing platform knows of the member', async () => {
    // In a JavaScript replacement string $& stands for the matched text, so this nickname shows
    // that values are put in literally. tags.1 picks the second item, the number 7, and it is used
    // twice to show that each occurrence is filled.
    const dataFields = { nickname: '$& <b>', profile: { city: 'Leeds' }, tags: ['a', 7] };
    const title = 'Hi {{nickname}} in {{profile.city}}, {{tags.1}} {{tags.1}}';
    const { sent } = await openMessage({ content: { title }, dataFields });
    expect(screen.getByText('Hi $& <b> in Leeds, 7 7')).toBeOnTheScreen();
    expect(eventsOf(sent, 'singlePageMessage')).toMatchObject([
      { eventData: { reference: 'm1', message: 'Page loaded successfully' } },
    ]);
  });

  // The last column tells the two ways of closing apart. A failed load gives up, which also
  // dismisses the start message; a message that lacks data loads as null and merely leaves, so
  // interstitialDismissed stays false.
  test.each<[string, Served, string[], boolean]>([
    ['does not exist', {}, [], true],
    [
      'leads nowhere',
      { content: { callToAction: {} } },
      ['Error fetching Single Page Message'],
      true,
    ],
    [
      'waits for data that cannot be had',
      { content: { title: '{{nickname}}' }, dataFields: OFFLINE },
      ['An Error Occurred', 'failed to load SPM content'],
      true,
    ],
    [
      'needs more than is known',
      { content: { title: '{{ FIRST_NAME }} {{tags}} {{none}}' }, dataFields: { tags: [] } },
      ['Missing or no content from Iterable'],
      false,
    ],
    [
      'asks about somebody unknown',
      { content: { title: 'Hi {{nickname}}' } },
      ['Missing or no content from Iterable'],
      false,
    ],
  ])('that %s closes by itself', async (_, served, messages, isDismissed) => {
    const { sent, store } = await openMessage(served);
    expect(routes()).toEqual(['HomeTab']);
    expect(store.getState().appState.interstitialDismissed).toBe(isDismissed);
    const reports = eventsOf(sent, 'monitoring').map(
      ({ eventData }) => (eventData as { message: string }).message,
    );
    expect(reports).toEqual(messages);
    expect(tellMember).toHaveBeenCalledTimes(1);
  });

  test('with words of the wrong form stands in nobody’s way', async () => {
    jest.spyOn(console, 'error').mockImplementationOnce(() => {});
    // The message loads well, but its closing text is an object and cannot be drawn. The page has
    // to close and tell the member once.
    await openMessage({ content: { dismissCtaText: { en: 'Later' } } });
    expect(routes()).toEqual(['HomeTab']);
    expect(tellMember).toHaveBeenCalledTimes(1);
  });

  test('that the start has chosen fails in silence, and comes again until it is seen', async () => {
    // The service reads this object at each request, so the case can turn failure into success
    // without a new service.
    const world: { entry?: object } = {};
    fakeService(({ url }) => (url.includes('single_page_message') ? (world.entry ?? OFFLINE) : {}));
    const store = await openApp();
    const open = async () => {
      // Marks the message as chosen by the start, which is why its failure is not told to the
      // member.
      store.dispatch({ type: ACTIONS.SetOnboardingSinglePageMessageOverride, payload: 'm1' });
      const params = { reference: 'm1', onceKey: '@dayZeroShown' };
      act(() => navigationRef.navigate('SinglePageMessageStack', params));
      await settle();
      return storage.getItem('@dayZeroShown');
    };
    // Nothing is stored under the key, because that happens only when the finished message is
    // drawn. The second opening does draw it and stores 'true'.
    expect(await open()).toBeNull();
    expect(routes()).toEqual(['HomeTab']);
    expect(tellMember).not.toHaveBeenCalled();

    world.entry = { content: { title: 'Day one', callToAction: { appLink: 'qby://home' } } };
    expect(await open()).toBe('true');
  });

  test('can always be closed, and has no button without words', async () => {
    // The undefined overrides the default 'Later', and without a link the button has no title. The
    // page then falls back to 'Close' and leaves the button out.
    const content = { dismissCtaText: undefined, callToAction: { appLink: 'qby://home' } };
    await openMessage({ content });
    expect(screen.queryByTestId('MainButton')).toBeNull();
    fireEvent.press(screen.getByText('Close'));
    await settle();
    expect(routes()).toEqual(['HomeTab']);
  });

  test('gives way to the place that its button leads to', async () => {
    const { sent } = await openMessage({ content: { title: 'Welcome' } });
    fireEvent.press(screen.getByText('Start'));
    await settle();
    // The message is gone from between the two, so going back from the favourites leads home.
    expect(routes()).toEqual(['HomeTab', 'GuidedFavouritesStack']);
    // The tap comes after the impression, hence the last event.
    expect(eventsOf(sent, 'singlePageMessage').at(-1)).toMatchObject({
      event: 'singlePageMessageTapped',
      eventData: { reference: 'm1', url: 'qby://guided-favourites' },
    });
  });
});

describe('a page of blocks', () => {
  // The number counts reports of failed requests. Offline there are two, one for the first load
  // and one for the retry; a 404 brings none.
  test.each([
    ['that is missing', { status: 404, data: {} }, 0],
    ['that cannot be had', OFFLINE, 2],
  ])('%s is reported once, each failed request too', async (_, answer, failedRequests) => {
    const sent = fakeService(({ url }) => (url.includes('type=') ? answer : {}));
    const navigation = { goBack: () => {} };
    render(
      <ModularTemplateScreen navigation={navigation} route={{ params: { templateId: 't1' } }} />,
    );
    await settle();
    fireEvent.press(screen.getByText('Refresh'));
    await settle();
    const reports = eventsOf(sent, 'monitoring').map(
      ({ eventData }) => (eventData as { message?: string }).message,
    );
    // The reports of failed requests carry no message, so filtering leaves the one from the page
    // itself. With two failed requests there are three reports in all.
    expect(reports.filter(Boolean)).toEqual(['Error fetching modular template']);
    expect(reports).toHaveLength(1 + failedRequests);
  });
});
