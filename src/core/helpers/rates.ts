import { donationRate, donationRateNotAvailable, offerRate, type Rate } from './storedTexts';

/** Display texts of a retailer's best rates; a rate counts as present when its field exists. */
export type HeadlineRates = { monetary?: string | null; percentage?: string | null };

/** A retailer that gives nothing at the moment may come without any. */
type Rates = HeadlineRates | null | undefined;

/** The percentage wins over the monetary rate. */
export const bestRate = (rates: Rates) => rates?.percentage ?? rates?.monetary;

const rateMessage = (rates: Rates, wording: (rate: Rate) => string) => {
  const rate = bestRate(rates);
  return rate == null ? donationRateNotAvailable : wording(rate);
};

export const makeDonationMessage = (rates: Rates) => rateMessage(rates, donationRate);
export const makeOfferMessage = (rates: Rates) => rateMessage(rates, offerRate);
export const donationRateAvailable = (rates: Rates) => bestRate(rates) != null;
