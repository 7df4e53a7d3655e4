export { OffersCategory } from './OffersCategory';
export { OffersScreen } from './OffersScreen';
export { OfferTerms } from './OfferTerms';
