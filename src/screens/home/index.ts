export { AppSetupModal } from './appSetup/AppSetupModal';
export { AppSetupProgressBar } from './appSetup/AppSetupProgressBar';
export { HomeScreen } from './HomeScreen';
