export { deleteDeviceKeys, getSensorAndIsEnabled } from './deviceKeys';
export { logout } from './logout';
