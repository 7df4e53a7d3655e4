export { BiometricsSettingsScreen } from './BiometricsSettingsScreen';
export { deleteDeviceKeys, getSensorAndIsEnabled } from './deviceKeys';
export { LoginScreen } from './LoginScreen';
export { SignUpAdditionalInformationScreen } from './signUp/SignUpAdditionalInformationScreen';
export { SignUpOptionsContinueSocialScreen } from './signUp/SignUpOptionsContinueSocialScreen';
export { SignUpOptionsScreen } from './signUp/SignUpOptionsScreen';
export { SignUpScreen } from './signUp/SignUpScreen';
export { useBiometrics } from './useBiometrics';
export { WelcomeScreen } from './welcome/WelcomeScreen';
