/** The offers and promotional cards of the Offers tab. */
import { Analytics } from '../analytics/Analytics';
import { reportFailure } from '../analytics/reportFailure';
import { Level } from '../analytics/tables';
import { ApiClient } from '../api/ApiClient';
import { ContentCacheClient, type ModularTemplateEntry } from '../api/ContentCacheClient';
import type { Retailer } from '../api/retailers';
import { isWithinDateRange } from '../helpers/dates';
import { newestOnly } from '../helpers/newestOnly';
import { makeOfferMessage } from '../helpers/rates';
import { offerRate } from '../helpers/storedTexts';
import { makeRetailerDeeplinkUrl } from '../links/retailerVisitUrl';
import type { AppDispatch, AppThunk } from '../store';
import { ACTIONS } from '../store/actions';
import type { Offer, OfferSection, OffersPromotionalCard } from '../store/slices/offersContent';

/**
 * The answer is cast to this shape and not checked against it, apart from the form of the hash.
 */
type OfferEntry = {
  uid: string;
  retailerHash: string;
  rateTextOverride?: string | null;
  /** HTML. */
  description?: string | null;
  voucherCode?: string | null;
  lozengeText?: string;
  /**
   * Wins over both the override text and the end date.
   */
  hideExpiryDate?: boolean;
  expiryDateTextOverride?: string | null;
  startDate: string;
  endDate: string;
  image?: { file?: { url?: string } | null } | null;
  retailerDeepLink?: string | null;
  termsAndConditions?: string;
};

/**
 * What lies under the two nested campaignCards of a block.
 */
type OfferEntries = { sectionTitle: string; campaignCards: OfferEntry[] };

type PromotionalItem = Omit<OffersPromotionalCard, 'cardUid'> & {
  _metadata?: { uid?: string } | null;
};

/**
 * Merges an entry with its retailer. The rate, expiry and link overrides count only when they are
 * not empty: '' falls back to the retailer's rates, the end date and the link made from the
 * retailer's uri. Tags are cut from the description, so '<p>10% <b>off</b></p>' becomes '10% off',
 * and null becomes an empty text.
 */
export const mapOfferContent = (entry: OfferEntry, retailer: Retailer): Offer => ({
  id: entry.uid,
  title: entry.rateTextOverride
    ? offerRate(entry.rateTextOverride)
    : makeOfferMessage(retailer.headlineRates),
  description: (entry.description ?? '').replace(/<[^>]*>/g, ''),
  voucherCode: entry.voucherCode ?? undefined,
  pillText: entry.lozengeText,
  endDate: entry.hideExpiryDate ? null : entry.expiryDateTextOverride || entry.endDate,
  logoUrl: retailer.logoUri,
  backgroundUrl: entry.image?.file?.url,
  retailerDeepLink: entry.retailerDeepLink || makeRetailerDeeplinkUrl(retailer.uri),
  termsAndConditions: entry.termsAndConditions,
  retailerName: retailer.name,
});

/**
 * Sections are dropped here, by date alone and before any retailer is known. A section whose
 * current offers later turn out to have no retailer therefore stays, with an empty list.
 */
const findCurrentOffers = (blocks: ModularTemplateEntry['modularBlocks']) =>
  blocks
    .filter((block) => 'campaignCards' in block)
    .map((block) => block.campaignCards.campaignCards as OfferEntries)
    .map(({ sectionTitle, campaignCards }) => ({
      sectionTitle,
      entries: campaignCards.filter(({ startDate, endDate }) =>
        isWithinDateRange(startDate, endDate),
      ),
    }))
    .filter(({ entries }) => entries.length > 0);

/**
 * Accepts exactly 40 lowercase hexadecimal digits. Each call with another hash sends a report, so
 * run it once for each entry.
 */
function isRetailerHash({ retailerHash: hash, description }: OfferEntry) {
  const isValid = /^[0-9a-f]{40}$/.test(hash);
  if (!isValid) {
    const message = 'ContentCache trending invalid offer';
    Analytics.monitoring(Level.Error, { message, hash, description });
  }
  return isValid;
}

/** One request for the retailers of all sections. */
async function loadOffers(
  blocks: ModularTemplateEntry['modularBlocks'],
  registeredCharity: boolean,
): Promise<OfferSection[]> {
  const sections = findCurrentOffers(blocks);
  // Duplicates stay in: two offers of one shop put its hash in the list twice. An entry with a
  // malformed hash is only kept out of the request here; it leaves the section below, when no
  // retailer is found for it.
  const hashes = sections
    .flatMap(({ entries }) => entries.filter(isRetailerHash))
    .map(({ retailerHash }) => retailerHash);
  // Without a hash there is nothing to ask, so the request is skipped and every section comes out
  // empty.
  const answer =
    hashes.length > 0 ? await ApiClient.getRetailerBulkData(hashes, registeredCharity) : [];
  const retailers = new Map(answer.map(({ hash, retailer }) => [hash, retailer]));

  return sections.map(({ sectionTitle, entries }) => ({
    sectionTitle,
    offers: entries.flatMap((entry) => {
      // Undefined when the answer lacks the hash, and null when it names the hash without a
      // retailer. Either way the empty array makes flatMap drop the offer.
      const retailer = retailers.get(entry.retailerHash);
      return retailer ? mapOfferContent(entry, retailer) : [];
    }),
  }));
}

/** A card without one of its pictures shows on no device. */
function findPromotionalCards(blocks: ModularTemplateEntry['modularBlocks']) {
  // Only the first carousel block counts, and of that block only the first carousel. Without a
  // block the list is empty, carousel is undefined and the result is an empty array.
  const block = blocks.find((candidate) => 'promotionalCarousel' in candidate);
  const [carousel] = (block?.promotionalCarousel.promotionalCarousel ?? []) as {
    carousel: PromotionalItem[];
  }[];
  // An empty address counts as a missing picture, as in { url: '' }.
  return (carousel?.carousel ?? [])
    .filter(
      (item) =>
        item.backgroundImage?.url &&
        item.backgroundImageTabletLandscape?.url &&
        item.backgroundImageTabletPortrait?.url,
    )
    .map((item): OffersPromotionalCard => ({
      ...item,
      cardUid: item._metadata?.uid ?? 'MISSING UID',
    }));
}

/**
 * Reports a failure and passes it on, because the callers differ: fillOffers turns it into FAILED,
 * while refreshOffers lets it reject. The mapping is inside the try as well, so content of an
 * unexpected shape that makes it throw ends the same way.
 */
async function fetchOffers(registeredCharity: boolean) {
  try {
    const { modularBlocks } = await ContentCacheClient.getContentByTypeAndId<ModularTemplateEntry>(
      'mobile_app_modular_template',
      'mobile_app_trending_offers',
    );
    // Cards and sections stand or fall together: when the retailers cannot be had, the cards are
    // not shown either.
    const sections = await loadOffers(modularBlocks, registeredCharity);
    return { cards: findPromotionalCards(modularBlocks), sections };
  } catch (error) {
    reportFailure('ContentCache trending offers - caught exception', error);
    throw error;
  }
}

/**
 * Null sections mean that the load failed; an empty array means that there are no offers.
 */
type Outcome = { cards: OffersPromotionalCard[]; sections: OfferSection[] | null };

const FAILED: Outcome = { cards: [], sections: null };

/**
 * The loading flag goes last, so that whoever sees it cleared finds the new cards and sections in
 * place.
 */
const showOffers =
  ({ cards, sections }: Outcome): AppThunk =>
  (dispatch) => {
    dispatch({ type: ACTIONS.SetOffersPromotionalCards, payload: cards });
    dispatch({ type: ACTIONS.SetOffersContent, payload: sections });
    dispatch({ type: ACTIONS.SetOffersLoading, payload: false });
  };

/** The member's cause may change while the rates for the former one are on their way. */
const begin = newestOnly();

/**
 * Never rejects for a failed fetch, which is shown as FAILED. The turn is taken before the fetch,
 * so a load begun later overtakes this one. An overtaken load dispatches nothing more and leaves
 * the loading flag to the newer one.
 */
async function fillOffers(dispatch: AppDispatch, registeredCharity: boolean) {
  const isOvertaken = begin();
  dispatch({ type: ACTIONS.SetOffersLoading, payload: true });
  const offers = await fetchOffers(registeredCharity).catch(() => FAILED);
  if (!isOvertaken()) dispatch(showOffers(offers));
}

/**
 * The latest load begun by getOffersData, with the cause it asks for; undefined once that load has
 * ended.
 */
let offersOnTheirWay: { registeredCharity: boolean; end: Promise<void> } | undefined;

/**
 * The offers of the Offers tab. A registered charity gets rates of its own. A link into the tab and
 * the tab itself ask at the same time: one load serves both.
 */
export const getOffersData =
  (registeredCharity: boolean): AppThunk<Promise<void>> =>
  (dispatch) => {
    // Only a load for the same cause can be shared. For the other cause a second load starts and
    // overtakes the first.
    if (offersOnTheirWay?.registeredCharity === registeredCharity) return offersOnTheirWay.end;
    const load = { registeredCharity, end: fillOffers(dispatch, registeredCharity) };
    offersOnTheirWay = load;
    return load.end.finally(() => {
      // A load for the other cause may have taken this place meanwhile. Without the comparison,
      // the older load would wipe the record of the newer one when it ends.
      if (offersOnTheirWay === load) offersOnTheirWay = undefined;
    });
  };

/** Leaves the offers of the last load on view until the new ones are there, and when that fails. */
export const refreshOffers =
  (registeredCharity: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // There are none on view yet.
    if (offersOnTheirWay) return dispatch(getOffersData(registeredCharity));
    // The loading flag is not raised, which keeps the old offers on view. A failed fetch throws on
    // the next line, before anything is dispatched.
    const isOvertaken = begin();
    const offers = await fetchOffers(registeredCharity);
    if (!isOvertaken()) dispatch(showOffers(offers));
  };
