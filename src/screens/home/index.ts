export { AppSetupTrayModalStackScreen } from './AppSetupTrayModalStackScreen';
export { HomeStackScreen } from './HomeStackScreen';
