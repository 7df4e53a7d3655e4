/**
 * Supplies the wording of a hidden test screen, from field labels to failure messages. The two
 * errors are standalone constants, so they can be imported without the screen's object.
 */
export const ERROR_NO_VALUE = 'Please input a value in the field below.';
export const ERROR_NOT_FOUND = 'Content reference could not be found.';

export const HiddenTestPageStrings = {
  interstitial: 'Test Interstitial',
  carousel: 'Test Carousel',
  promoCard: 'Test Promo Card',
  interstitialField: 'Interstitial',
  dateField: 'Date',
  datePlaceholder: 'dd/mm/yyyy',
  referenceField: 'Content Reference',
  referencePlaceholder: 'food_and_grocery',
  submit: 'Submit',
  loading: 'Loading...',
  cannotProcess: 'Error processing the request. Please check the content reference',
  invalidDate: 'Not valid date!',
};
