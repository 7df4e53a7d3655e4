export { showNotificationPermissionForAndroid } from './pushPermission';
export { PushNotificationScreen } from './PushNotificationScreen';
export { Sidebar } from './Sidebar';
