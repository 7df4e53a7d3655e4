export { InstoreStackScreen } from './InstoreStackScreen';
