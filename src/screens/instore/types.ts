/** A payment card that the member has linked. */
export type PaymentCardDetails = {
  /** "VISA", or another. */
  cardSchemeType: string;
  last4digits: string;
  color: string;
  /** Month and year, with "/" between them. */
  expiryDate: string;
  /** Not active yet. */
  pending: boolean;
  cardId: string | number;
};

/** A store that gives a donation for what is paid there with a linked card. */
export type InstoreRetailer = {
  id: string | number;
  /** The highest rate. */
  percentage: number;
  /** An address, or empty. */
  logo: string;
  name: string;
};
