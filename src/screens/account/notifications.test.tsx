/*
 * Tests the notification settings and the question shown before the app against one store whose
 * permission status is set by hand. The platform, the push library, the native request and the
 * link to the device settings are replaced where a case needs them. The cases look at the texts on
 * screen, the status left in the store and the events the faked service received.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { setPushPermission } from '@/core/appState/actions';
import * as device from '@/core/config/device';
import { PushPermissionStatuses } from '@/core/helpers/pushPermission';
import * as native from '@/core/native/NativeBridge';
import { fakeMemberService, settled } from '@/core/session/testing';
import { setupStore } from '@/core/store';
import { links } from '@/platform/links';
import { push } from '@/platform/push';

import { PushNotificationScreen } from './PushNotificationScreen';
import { NotificationsScreen } from './settings/NotificationsScreen';

const { AUTHORISED, DENIED, NOT_DETERMINED, PROVISIONAL, UNKNOWN } = PushPermissionStatuses;

// The spies sit on shared modules, so one left in place would carry its platform or answer into
// the next case.
afterEach(() => jest.restoreAllMocks());

/**
 * The status is dispatched before the first render, so the screen starts from it. The returned
 * status is a function because the store has to be read again after the press.
 */
function open(Screen: ComponentType, status: PushPermissionStatuses) {
  const service = fakeMemberService();
  const store = setupStore();
  store.dispatch(setPushPermission(status));
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
  return { service, status: () => store.getState().appState.pushNotificationPermission, store };
}

test.each([
  [AUTHORISED, 'Notifications are enabled', 'Go to my device settings'],
  [DENIED, 'Notifications are disabled', 'Open settings to enable notifications'],
])('with %s the settings of the device are offered', async (status, heading, link) => {
  // The opening is made to fail on purpose: the press must still be counted as a link event, and
  // the failure must end as a monitoring message and not as an unhandled rejection.
  const openSettings = jest.spyOn(links, 'openSettings').mockRejectedValue(new Error('refused'));
  const { service } = open(NotificationsScreen, status);
  expect(screen.getByText(heading)).toBeOnTheScreen();
  fireEvent.press(screen.getByText(link));
  await act(settled);
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(service.events('system')).toContainEqual(['openLink']);
  expect(service.events('monitoring', 'message')).toContainEqual([
    'monitoringEvent',
    'Error opening app native settings',
  ]);
});

test.each([PROVISIONAL, UNKNOWN])('with %s there is nothing to change', async (status) => {
  open(NotificationsScreen, status);
  await act(settled);
  expect(screen.getByText('Track your donations')).toBeOnTheScreen();
  // The pattern covers both headings and the request to enable, so neither the settings link nor
  // the question may appear for these two statuses.
  expect(screen.queryByText(/Notifications are|Enable notifications/)).toBeNull();
});

// On iOS the answer of the push library decides, and a word it has not used before becomes
// UNKNOWN. On Android the native boolean decides alone: 'provisional' with true gives AUTHORISED,
// and 'authorised' with false gives DENIED.
test.each([
  ['ios', 'provisional', false, PROVISIONAL],
  ['ios', 'a new one', false, UNKNOWN],
  ['android', 'provisional', true, AUTHORISED],
  ['android', 'authorised', false, DENIED],
])('on %s "%s" with a native %s gives %s', async (platform, answer, isGranted, expected) => {
  jest.spyOn(device, 'isAndroid').mockReturnValue(platform === 'android');
  jest.spyOn(push, 'requestPermission').mockResolvedValue(answer as never);
  jest.spyOn(native, 'RequestNotificationPermission').mockResolvedValue(isGranted);
  const { status } = open(NotificationsScreen, NOT_DETERMINED);
  // Two elements carry the same text and only their order tells them apart. The second one is
  // pressed.
  const [link, button] = screen.getAllByText('Enable notifications');
  expect(link).toBeOnTheScreen();
  fireEvent.press(button);
  await act(settled);
  expect(status()).toBe(expected);
});

// The native request would refuse in both cases, yet only the first one asks. 'Not now' leaves the
// status undetermined, and its event has no message, hence the undefined.
test.each([
  ['Turn on notifications', DENIED, ['pushNotificationUserResponse', 'User denied permission']],
  ['Not now', NOT_DETERMINED, ['tappedNotNowButton', undefined]],
])('after "%s" the app follows, whatever the system says', async (text, expected, event) => {
  jest.spyOn(native, 'RequestNotificationPermission').mockResolvedValue(false);
  const { service, status, store } = open(PushNotificationScreen, NOT_DETERMINED);
  fireEvent.press(screen.getByText(text));
  await act(settled);
  expect(status()).toBe(expected);
  // Being let into the app must not depend on the permission, so the member counts as
  // authenticated after a refusal as well as after a postponed question.
  expect(store.getState().appState.initialNavigationState).toMatchObject({
    isAuthenticated: true,
    pushNotificationPermission: false,
  });
  expect(service.events('pushNotification', 'message')).toContainEqual(event);
});
