import { donationRate, donationRateNotAvailable, offerRate, type Rate } from './storedTexts';

/** Display texts of a retailer's best rates; a rate counts as present when its field exists. */
export type HeadlineRates = { monetary?: string | null; percentage?: string | null };

/** The percentage wins over the monetary rate. */
const bestRate = ({ percentage, monetary }: HeadlineRates) => percentage ?? monetary;

const rateMessage = (rates: HeadlineRates, wording: (rate: Rate) => string) => {
  const rate = bestRate(rates);
  return rate == null ? donationRateNotAvailable : wording(rate);
};

export const makeDonationMessage = (rates: HeadlineRates) => rateMessage(rates, donationRate);
export const makeOfferMessage = (rates: HeadlineRates) => rateMessage(rates, offerRate);
export const donationRateAvailable = (rates: HeadlineRates) => bestRate(rates) != null;
