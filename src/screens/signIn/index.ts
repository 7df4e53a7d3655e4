export { deleteDeviceKeys, getSensorAndIsEnabled } from './deviceKeys';
export { LoginScreen } from './LoginScreen';
export { logout } from './logout';
export { useBiometrics } from './useBiometrics';
export { WelcomeScreen } from './welcome/WelcomeScreen';
