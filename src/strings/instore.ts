/*
 * Wording for in-store cards: the store and card-deletion screen, its questions, and the payment
 * card list. Text that depends on a card or a rate comes from small functions that drop the value
 * in unchanged.
 */
import type { Value } from './phrases';

export const InstoreScreenStrings = {
  retailerTab: 'Available stores',
  faqTab: 'FAQs',
  // The percent sign is added here, so pass the bare figure: 5 gives "up to 5% donation".
  donationsInfo: (percentage: Value) => `up to ${percentage}% donation`,
  modalTitle: 'Delete this card',
  // Expects only the last four digits; nothing here shortens a full card number.
  modalDescription: (last4digits: Value) =>
    `Are you sure you would like to delete the card ending in ${last4digits} from the app?`,
  modalSubmitBtn: 'Delete card',
  modalCancelBtn: 'Cancel',
  modalClose: 'Close',
  pendingText1: 'This card is in a',
  pendingBold: 'Pending',
  pendingText2: 'state: it takes around 24 hours for this card to become active.',
};

export const InstoreFAQStrings = {
  questions: [
    'What types of card are supported? ',
    'How are my details kept secure?',
    'Can I shop on brand apps?',
    'Why are the donations rates different?',
    'Still have questions?',
  ],
  answer: 'Description Description Description',
};

export const PaymentCardStrings = {
  cardNumberMask: '**** **** ****',
  // The date must arrive already laid out: "04/27" gives "EXP 04/27".
  expirationLabel: (expiry: Value) => `EXP ${expiry}`,
  pendingStatus: 'Pending',
  deleteLabel: 'Delete',
  addCardLinkLabel: 'Add a new card',
  noCardsTitle: 'No cards added yet',
  noCardsDescription: 'Add your credit or debit card to \n raise donations in-store',
  addCardButtonLabel: 'Add card',
  accessibility: {
    information: 'Information',
  },
};
