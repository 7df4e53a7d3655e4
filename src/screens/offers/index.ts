export { OffersStackScreen } from './OffersStackScreen';
