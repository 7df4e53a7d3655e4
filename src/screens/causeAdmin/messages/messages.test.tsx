/*
 * Shows real message cards in a navigator and checks which are chosen and what is reported about
 * them. `show` prepares the member's address, the fake service and the link handler before
 * rendering, then returns `told`, which reads back the reports sent for one kind of event. Two
 * routes are enough to take the cards off view and bring them back.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AppConfig } from '@/core/config/AppConfig';
import * as destination from '@/core/links/destination';
import { navigationRef } from '@/core/navigation/navigationRef';
import { fakeMemberService, settled } from '@/core/session/testing';
import { marketing } from '@/platform/marketing';

import { IterableNotification } from './IterableNotification';
import { useIterableEmbeddedMessaging } from './useIterableEmbeddedMessaging';

// Hoisted by Jest above the imports, so the code under test reads the same member's address that
// `show` sets.
jest.mock('@/platform/marketing', () => jest.requireActual('@/platform/marketing/index.web'));

const open = (data: string) => ({ type: 'openUrl', data });
/**
 * The title repeats the id unless `elements` overrides it, so a card can be found on screen by its
 * id.
 */
const message = (priorityOrder: number, messageId: string, elements = {}) => ({
  metadata: { messageId, placementId: 7, priorityOrder },
  elements: { title: messageId, ...elements },
});
/**
 * Out of order on purpose. 'empty' has the lowest number and would come first, but has no elements
 * and is dropped. 'first' and 'second' share priority 1 and keep their order in the list, since
 * sorting is stable. With a limit of 2, 'late' and 'third' are cut off.
 */
const MESSAGES = [
  message(3, 'third'),
  message(1, 'first', {
    defaultAction: open('qby://home'),
    buttons: [
      { id: 'b1', title: 'Read', action: open('https://a.example/') },
      { id: 'b2', title: 'Invite', action: open('qby://cause-referral-qr') },
      { id: 'b3', title: 'Nothing', action: { type: '', data: '' } },
      { id: 'b4', title: 'Null', action: null },
    ],
  }),
  message(2, 'late'),
  { metadata: { messageId: 'empty', placementId: 7, priorityOrder: 0 } },
  message(1, 'second', { defaultAction: open('') }),
];

function Messages({ placementId }: { placementId: number }) {
  const { messages } = useIterableEmbeddedMessaging({ placementId, campaignLimit: 2 });
  return messages?.map((item) => (
    <IterableNotification key={item.metadata.messageId} message={item} />
  ));
}

const Stack = createStackNavigator();

async function show(placementId: number) {
  marketing.setEmail('ann@b.co');
  // Has to be in place before the render, when the card picks up its default handler.
  const follow = jest.spyOn(destination, 'processDestinationUrl').mockResolvedValue(true);
  const address = `${AppConfig.iterableHost}/embedded-messaging/`;
  const service = fakeMemberService({
    answers: {
      [`${address}messages`]: { placements: [{ placementId: 7, embeddedMessages: MESSAGES }] },
    },
  });
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Cause">{() => <Messages placementId={placementId} />}</Stack.Screen>
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(settled);
  const told = (event: string) =>
    service.sent.filter(({ url }) => url === `${address}events/${event}`).map(({ body }) => body);
  return { service, told, follow };
}

test('the most urgent messages are shown, and each press is told and followed', async () => {
  const { service, told, follow } = await show(7);
  expect(screen.getAllByText(/first|second|third|late/).map(({ children }) => children[0])).toEqual(
    ['first', 'second'],
  );
  // Messages that were dropped or cut off are not reported as received.
  expect(told('received')).toEqual([
    { email: 'ann@b.co', messageId: 'first' },
    { email: 'ann@b.co', messageId: 'second' },
  ]);

  ['Invite', 'Nothing', 'Null', 'first', 'second'].forEach((text) =>
    fireEvent.press(screen.getByText(text)),
  );
  await act(settled);
  // 'Nothing' and 'Null' lead nowhere and leave no trace. 'second' has an `openUrl` action with an
  // empty address, so the word 'openUrl' itself is passed on.
  expect(follow.mock.calls.flat()).toEqual(['qby://cause-referral-qr', 'qby://home', 'openUrl']);
  expect(told('click')).toEqual([
    { email: 'ann@b.co', messageId: 'first', buttonId: 'b2' },
    { email: 'ann@b.co', messageId: 'first', buttonId: '' },
    { email: 'ann@b.co', messageId: 'second', buttonId: '' },
  ]);
  // One impression for each of the two cards, then the presses. 'Invite' is the second button,
  // hence `tappedCta2`.
  expect(service.events('messaging').flat()).toEqual([
    'displayed',
    'displayed',
    'tappedCta2',
    'tappedCard',
    'tappedCard',
  ]);
});

test('each display is told once, when it ends', async () => {
  const { told } = await show(7);
  act(() => navigationRef.navigate('Other' as never));
  await act(settled);
  // Leaving the route ends the sessions of both cards. Coming back starts two more, which the
  // unmount ends, so four are expected in total.
  expect(told('session')).toHaveLength(2);
  act(() => navigationRef.goBack());
  await act(settled);
  screen.unmount();
  await settled();
  const ids = told('session').map((record) => (record as { session: { id: string } }).session.id);
  // Four different ids show that no session was sent twice and that a return does not reuse an
  // earlier id.
  expect(new Set(ids).size).toBe(4);
  expect(ids).toHaveLength(4);
});

test('a place without a list has no messages', async () => {
  // The service only has a list for place 7.
  const { told } = await show(8);
  expect(screen.queryByText('first')).toBeNull();
  expect(told('received')).toEqual([]);
});
