export { BiometricsSettingsScreen } from './biometrics/BiometricsSettingsScreen';
export { deleteDeviceKeys, getSensorAndIsEnabled } from './biometrics/deviceKeys';
export { LoginScreen } from './login/LoginScreen';
export { SignUpAdditionalInformationScreen } from './signUp/SignUpAdditionalInformationScreen';
export { SignUpOptionsContinueSocialScreen } from './signUp/SignUpOptionsContinueSocialScreen';
export { SignUpOptionsScreen } from './signUp/SignUpOptionsScreen';
export { SignUpScreen } from './signUp/SignUpScreen';
export { useBiometrics } from './biometrics/useBiometrics';
export { WelcomeScreen } from './welcome/WelcomeScreen';
