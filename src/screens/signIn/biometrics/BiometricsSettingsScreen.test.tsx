/*
 * Checks that the biometrics switch shows as on only when the member has a key of their own on the
 * device, not merely when the stored wish says so. Sensor, prompt and key creation are spies,
 * while the wish and the owner of the key go through the app's own storage. The last test lets
 * answers for two members overlap across a logout.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ApiClient } from '@/core/api/ApiClient';
import { AppConfig } from '@/core/config/AppConfig';
import * as features from '@/core/flags/features';
import { requestHandler } from '@/core/http/requestHandlerInstance';
import { getKeyOwner, setKeyOwner } from '@/core/session/biometricKey';
import { settled } from '@/core/session/testing';
import { biometrics } from '@/platform/biometrics';
import { storage } from '@/platform/storage';

import { BiometricsSettingsScreen } from './BiometricsSettingsScreen';
import { showSignUp } from '../signUp/testing';

beforeEach(() => {
  jest.spyOn(features, 'useToggle').mockReturnValue([true, false, async () => {}]);
  // The service accepts the key unless a test says otherwise.
  jest.spyOn(ApiClient, 'addBiometricPublicKey').mockResolvedValue({ details: { success: true } });
});
afterEach(() => jest.restoreAllMocks());

const isWanted = () => storage.getItem(AppConfig.biometricPermissionCheckFlag);

// Both rows start the same way and differ only in the outcome of the prompt. Giving up stores
// 'false', so the wish is written in either case.
test.each([
  ['passes the prompt', true, 'Face ID is enabled', 'true'],
  ['gives up', false, 'Face ID is disabled', 'false'],
])('Face ID is on only with a key: the member %s', async (_, success, status, flag) => {
  jest.spyOn(biometrics, 'sensorType').mockResolvedValue('FaceID');
  jest.spyOn(biometrics, 'prompt').mockResolvedValue({ success });
  jest.spyOn(biometrics, 'createKeyPair').mockResolvedValue('KEY');
  await showSignUp(<BiometricsSettingsScreen />);
  expect(screen.getByText('Face ID is disabled')).toBeTruthy();

  fireEvent(screen.getByTestId('BiometricsSwitch'), 'valueChange', true);
  // The switch moves before the prompt is answered and is disabled meanwhile; only once it is
  // enabled again does its value tell the outcome.
  expect(screen.getByTestId('BiometricsSwitch').props.value).toBe(true);
  await waitFor(() => expect(screen.getByTestId('BiometricsSwitch').props.disabled).toBe(false));
  expect(screen.getByTestId('BiometricsSwitch').props.value).toBe(success);
  expect(screen.getByText(status)).toBeTruthy();
  expect(await isWanted()).toBe(flag);
});

test('the key of another member is replaced, and their own is kept', async () => {
  jest.spyOn(biometrics, 'sensorType').mockResolvedValue('TouchID');
  jest.spyOn(biometrics, 'keyPairExists').mockResolvedValue(true);
  const create = jest.spyOn(biometrics, 'createKeyPair').mockResolvedValue('KEY');
  // A key exists and the wish is on, but the key belongs to member 7, so the screen has to start
  // as disabled.
  await setKeyOwner('7');
  await storage.setItem(AppConfig.biometricPermissionCheckFlag, 'true');

  const { store } = await showSignUp(<BiometricsSettingsScreen />);
  const memberId = String(store.getState().appState.user.id);
  expect(screen.getByText('Touch ID is disabled')).toBeTruthy();
  fireEvent(screen.getByTestId('BiometricsSwitch'), 'valueChange', true);
  expect(await screen.findByText('Touch ID is enabled')).toBeTruthy();
  expect(await getKeyOwner()).toBe(memberId);
  screen.unmount();

  // On the second visit the stored owner matches, so the key is kept and the count of created keys
  // stays at one.
  await showSignUp(<BiometricsSettingsScreen />);
  expect(screen.getByText('Touch ID is enabled')).toBeTruthy();
  expect(create).toHaveBeenCalledTimes(1);
});

test.each(['before', 'after'])(
  'a late answer for a former member, %s the next one has a key, leaves them their wish',
  async (moment) => {
    jest.spyOn(biometrics, 'sensorType').mockResolvedValue('FaceID');
    jest.spyOn(biometrics, 'createKeyPair').mockResolvedValue('KEY');
    const prompt = jest.spyOn(biometrics, 'prompt').mockResolvedValue({ success: true });
    const switchOn = async () => {
      await showSignUp(<BiometricsSettingsScreen />);
      fireEvent(screen.getByTestId('BiometricsSwitch'), 'valueChange', true);
      await act(settled);
    };
    // Holds back the service's answer to the first member's key. Only one call is held, so the
    // next member's key is accepted at once.
    let answerFormer = (_: object) => {};
    jest
      .mocked(ApiClient.addBiometricPublicKey)
      .mockReturnValueOnce(new Promise((resolve) => (answerFormer = resolve as never)));
    await switchOn();
    await requestHandler.logout();
    screen.unmount();

    // Holds the second member's prompt open, so that both flows are pending and the test decides
    // which ends first.
    let pass = (_: { success: boolean }) => {};
    prompt.mockReturnValueOnce(new Promise((resolve) => (pass = resolve)));
    await switchOn();
    const steps = [
      () => answerFormer({ details: { success: true } }),
      () => pass({ success: true }),
    ];
    // In the 'before' case the former member's answer arrives while the next one is still at the
    // prompt; reversed, it arrives when their key is already there. Each step settles before the
    // next, so the order is real.
    for (const step of moment === 'before' ? steps : steps.reverse()) {
      step();
      await act(settled);
    }
    expect(screen.getByText('Face ID is enabled')).toBeTruthy();
    // The wish is stored under one key for the whole device, so a late answer could overwrite it;
    // it has to stay that of the present member.
    expect(await isWanted()).toBe('true');
  },
);
