import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ApiClient } from '@/core/api/ApiClient';
import { AppConfig } from '@/core/config/AppConfig';
import * as features from '@/core/flags/features';
import { biometrics } from '@/platform/biometrics';
import { storage } from '@/platform/storage';

import { BiometricsSettingsScreen } from './BiometricsSettingsScreen';
import { showSignUp } from '../signUp/testing';

afterEach(() => jest.restoreAllMocks());

const isWanted = () => storage.getItem(AppConfig.biometricPermissionCheckFlag);

test.each([
  ['passes the prompt', true, 'Face ID is enabled', 'true'],
  ['gives up', false, 'Face ID is disabled', 'false'],
])('Face ID is on only with a key: the member %s', async (_, success, status, flag) => {
  jest.spyOn(features, 'useToggle').mockReturnValue([true, false, async () => {}]);
  jest.spyOn(biometrics, 'sensorType').mockResolvedValue('FaceID');
  jest.spyOn(biometrics, 'prompt').mockResolvedValue({ success });
  jest.spyOn(biometrics, 'createKeyPair').mockResolvedValue('KEY');
  jest.spyOn(ApiClient, 'addBiometricPublicKey').mockResolvedValue({ details: { success: true } });
  await showSignUp(<BiometricsSettingsScreen />);
  expect(screen.getByText('Face ID is disabled')).toBeTruthy();

  fireEvent(screen.getByTestId('BiometricsSwitch'), 'valueChange', true);
  expect(screen.getByTestId('BiometricsSwitch').props.value).toBe(true);
  await waitFor(() => expect(screen.getByTestId('BiometricsSwitch').props.disabled).toBe(false));
  expect(screen.getByTestId('BiometricsSwitch').props.value).toBe(success);
  expect(screen.getByText(status)).toBeTruthy();
  expect(await isWanted()).toBe(flag);
});
