export { NonSupporterChangeScreen } from './change/NonSupporterChangeScreen';
export { CauseReferralModalTrayScreen } from './invitation/CauseReferralModalTrayScreen';
export { Spinner } from './pieces/Spinner';
export { searchForCause } from './searchForCause';
export { TopSupportersTabView } from './supporters/TopSupportersTabView';
export { CauseDetails } from './tab/CauseDetails';
