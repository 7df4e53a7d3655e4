export { CauseSelector } from './settings/CauseSelector';
export { CauseSettings } from './settings/CauseSettings';
export { PushNotificationScreen } from './PushNotificationScreen';
export { showNotificationPermissionForAndroid } from './pushPermission';
export { Sidebar } from './Sidebar';
export { useAccountUrls } from './settings/useAccountUrls';
export { useCauseChoice } from './settings/useCauseChoice';
