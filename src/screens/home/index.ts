export { HomeStackScreen } from './HomeStackScreen';
