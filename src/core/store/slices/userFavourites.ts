import type { Retailer } from '../../api/retailers';
import { donationRateAvailable, makeDonationMessage } from '../../helpers/rates';
import { ACTIONS } from '../actions';
import { sliceReducer } from '../slice';

/** A favourite retailer as the store keeps it. */
export type Favourite = {
  id: number;
  hash: string;
  name: string;
  imageUrl: string;
  donation: string;
  donationsAvailable: boolean;
};

export const retailerIsFavourite = (favourites: Pick<Favourite, 'hash'>[], hash: string | number) =>
  favourites.some((favourite) => favourite.hash === hash);

/** One retailer has two records, of which a cause can use only one: the other is left out. */
const HIDDEN_FOR_REGISTERED_CHARITIES = '2bd8eead7930e457a9461ac4abe07eb1cb9f332d';
const HIDDEN_FOR_OTHER_CAUSES = '24b9fb6ecbe679136364c82a04bc6b066cb92e9a';

const makeFavourite = ({ id, hash, name, logoUri, headlineRates }: Retailer): Favourite => ({
  id,
  hash,
  name,
  imageUrl: logoUri,
  donation: makeDonationMessage(headlineRates),
  donationsAvailable: donationRateAvailable(headlineRates),
});

type Answer = { data: Retailer[]; supportingRegisteredCharity: boolean };

function makeFavourites({ data, supportingRegisteredCharity }: Answer) {
  const hidden =
    supportingRegisteredCharity === true
      ? HIDDEN_FOR_REGISTERED_CHARITIES
      : HIDDEN_FOR_OTHER_CAUSES;
  return data.filter(({ hash }) => hash !== hidden).map(makeFavourite);
}

const NONE: Favourite[] = [];

export const userFavourites = sliceReducer(NONE, {
  [ACTIONS.InitialiseFavourites]: (_, answer: Answer) => makeFavourites(answer),
  /** Those of the further pages, of which the member may have added some meanwhile. */
  [ACTIONS.AddFavourites]: (favourites, answer: Answer) => [
    ...favourites,
    ...makeFavourites(answer).filter(({ hash }) => !retailerIsFavourite(favourites, hash)),
  ],
  [ACTIONS.ResetFavourites]: () => NONE,
  [ACTIONS.AddFavourite]: (favourites, retailer: Retailer) => [
    ...favourites,
    makeFavourite(retailer),
  ],
  [ACTIONS.RemoveFavourite]: (favourites, hash: string) =>
    favourites.filter((favourite) => favourite.hash !== hash),
});
