export { InStorePage } from './InStorePage';
export { PaymentCard } from './PaymentCard';
export { PaymentCardCarousel } from './PaymentCardCarousel';
