export { AppSetupModal } from './AppSetupModal';
export { HomeScreen } from './HomeScreen';
