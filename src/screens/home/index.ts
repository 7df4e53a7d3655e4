export { AppSetupModal } from './appSetup/AppSetupModal';
export { HomeScreen } from './HomeScreen';
