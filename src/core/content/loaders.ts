/** Loads the content that screens outside the home tab show. */
import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { ApiClient } from '../api/ApiClient';
import { httpClient } from '../http/httpClient';
import { isWithinDateRange } from '../helpers/dates';
import { numberFormat } from '../helpers/numberFormat';
import { makeOfferMessage, offerRate } from '../helpers/rates';
import { makeRetailerDeeplinkUrl } from '../links/retailerVisitUrl';
import type { NavigationObject } from '../navigation/navigationRef';
import { checkConnection, displayFatalError } from '../appState/network';
import type { AppDispatch, AppThunk } from '../store';
import { ACTIONS } from '../store/actions';
import type { OnboardingSlide } from '../store/slices/onboardingContent';
import type {
  CampaignContent,
  ContentAsset,
  FeaturedCause,
  ModularTemplateEntry,
  Offer,
  OfferSection,
  OffersPromotionalCard,
  Retailer,
} from '../types';
import { ContentCacheClient, type FeaturedCauseRecord } from './ContentCacheClient';
import { makeImagePath } from './pictures';

/**
 * retailerHash ties an offer to the retailer that supplies its name, logo and rates; an entry is
 * not shown without that retailer.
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
   * This flag wins over both the override text and endDate: the offer then has a null end date.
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
 * Sits one level down in its block, under a campaignCards field that itself has a field of the
 * same name.
 */
type OfferEntries = { sectionTitle: string; campaignCards: OfferEntry[] };

type PromotionalItem = Omit<OffersPromotionalCard, 'cardUid'> & {
  _metadata?: { uid?: string } | null;
};

/**
 * Values of the entry go before those of the retailer. The checks on the rate text, expiry text
 * and deep link treat '' like a missing value, so an emptied field falls back as well. The
 * description loses its tags: '<p>Save <b>5%</b></p>' becomes 'Save 5%'.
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
 * Keeps the blocks that hold offer cards, then the cards whose date range passes, then the
 * sections that still have a card. A section whose offers have all run out thus disappears
 * together with its title.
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
 * A predicate with a side effect: each entry it rejects is reported, so it should run once per
 * entry and load.
 */
function isRetailerHash({ retailerHash: hash, description }: OfferEntry) {
  // Exactly 40 hexadecimal digits in lower case pass; a capital letter or a space is enough to
  // fail.
  const isValid = /^[0-9a-f]{40}$/.test(hash);
  if (!isValid) {
    Analytics.monitoring(Level.Error, {
      message: 'ContentCache trending invalid offer',
      hash,
      description,
    });
  }
  return isValid;
}

/** One request for the retailers of all sections. */
async function loadOffers(
  blocks: ModularTemplateEntry['modularBlocks'],
  registeredCharity: boolean,
): Promise<OfferSection[]> {
  const sections = findCurrentOffers(blocks);
  const hashes = sections
    .flatMap(({ entries }) => entries.filter(isRetailerHash))
    .map(({ retailerHash }) => retailerHash);
  // With no valid hash the request is left out, and the sections below come back with empty offer
  // lists.
  const answer =
    hashes.length > 0 ? await ApiClient.getRetailerBulkData(hashes, registeredCharity) : [];
  // Looked up by hash, so the order of the answer does not matter and the offers keep the order of
  // the content.
  const retailers = new Map(answer.map(({ hash, retailer }) => [hash, retailer]));

  return sections.map(({ sectionTitle, entries }) => ({
    sectionTitle,
    offers: entries.flatMap((entry) => {
      // An offer whose retailer is not in the answer is dropped here, which also covers hashes
      // that were never sent. Of three entries, one with a bad hash and one with an unknown
      // retailer, a single offer remains. The section stays even if none do.
      const retailer = retailers.get(entry.retailerHash);
      return retailer ? mapOfferContent(entry, retailer) : [];
    }),
  }));
}

/** A card without one of its pictures shows on no device. */
function findPromotionalCards(blocks: ModularTemplateEntry['modularBlocks']) {
  // Only the first block with a carousel counts, and of that block only the first carousel.
  // Without either, the result is an empty list.
  const block = blocks.find((candidate) => 'promotionalCarousel' in candidate);
  const [carousel] = (block?.promotionalCarousel.promotionalCarousel ?? []) as {
    carousel: PromotionalItem[];
  }[];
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
 * Ends normally on failure too: the error is reported, not thrown, so callers waiting for the
 * promise learn only that loading is over.
 */
async function fillOffers(dispatch: AppDispatch, registeredCharity: boolean) {
  // Cards and sections are replaced together, so the tab does not mix those of two loads.
  const show = (cards: OffersPromotionalCard[], sections: OfferSection[]) => {
    dispatch({ type: ACTIONS.SetOffersPromotionalCards, payload: cards });
    dispatch({ type: ACTIONS.SetOffersContent, payload: sections });
  };
  dispatch({ type: ACTIONS.SetOffersLoading, payload: true });
  try {
    const { modularBlocks } = await ContentCacheClient.getContentByTypeAndId<ModularTemplateEntry>(
      'mobile_app_modular_template',
      'mobile_app_trending_offers',
    );
    // The retailers are awaited before anything is shown. If that request fails, the promotional
    // cards are left out as well, although they need no retailer.
    const sections = await loadOffers(modularBlocks, registeredCharity);
    show(findPromotionalCards(modularBlocks), sections);
  } catch (error) {
    // Clears what an earlier load had put in the store, so old offers do not remain after a
    // failure.
    show([], []);
    Analytics.monitoring(Level.Error, {
      message: 'ContentCache trending offers - caught exception',
      error,
    });
  }
  // Reached after success and failure alike, because the catch above does not rethrow.
  dispatch({ type: ACTIONS.SetOffersLoading, payload: false });
}

/**
 * Shared by all callers in the app, and set only while a load is running. The flag is kept with
 * the promise because the rates differ by it.
 */
let offersOnTheirWay: { registeredCharity: boolean; end: Promise<void> } | undefined;

/**
 * The offers of the Offers tab. A registered charity gets rates of its own. A link into the tab and
 * the tab itself ask at the same time: one load serves both.
 */
export const getOffersData =
  (registeredCharity: boolean): AppThunk<Promise<void>> =>
  (dispatch) => {
    // A caller with the same flag joins the running load. One with the other flag starts its own,
    // which then takes the place of the first in this variable.
    if (offersOnTheirWay?.registeredCharity === registeredCharity) return offersOnTheirWay.end;
    const load = { registeredCharity, end: fillOffers(dispatch, registeredCharity) };
    offersOnTheirWay = load;
    return load.end.finally(() => {
      // Only the load still recorded may clear the variable. If a load for false ends after one
      // for true has begun, the newer record must stay, or the next caller for true would start a
      // third load.
      if (offersOnTheirWay === load) offersOnTheirWay = undefined;
    });
  };

/**
 * loading and content are action types, and failure is the message passed on with an error.
 */
type ContentLoad<Content> = {
  loading: string;
  content: string;
  failure: string;
  load: () => Promise<Content>;
};

/** Without a connection, or without the content, the whole app says so. */
const loadContent =
  <Content>({ loading, content, failure, load }: ContentLoad<Content>) =>
  (route: string, navigation?: NavigationObject): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Without a connection nothing is requested and the loading flag is not touched; the thunk
    // just ends.
    if (!(await dispatch(checkConnection(route, navigation)))) return;
    dispatch({ type: loading, payload: true });
    try {
      dispatch({ type: content, payload: await load() });
      dispatch({ type: loading, payload: false });
    } catch (error) {
      // The error stops here, so the returned promise still resolves. The loadContent of
      // loadContent.ts differs: it reports the error and throws it again.
      dispatch(displayFatalError(failure, error));
    }
  };

/**
 * Joins the texts and pictures of the content entry with live figures of the cause. A cause
 * without a total counts as 0, and a missing location stays undefined.
 */
async function loadFeaturedCause(entry: FeaturedCauseRecord): Promise<FeaturedCause> {
  const cause = await ApiClient.getCauseByHash(entry.causeHash);
  return {
    name: entry.name,
    causeHash: entry.causeHash,
    location: cause.locations?.search?.formattedLocation,
    amount: cause.donationTotal ?? 0,
    supporters: numberFormat(cause.numberOfSupporters),
    logo: makeImagePath(entry.logo),
    image: makeImagePath(entry.image),
  };
}

/** The causes that the sign-up suggests. */
export const getFeaturedCausesData = loadContent({
  loading: ACTIONS.FeaturedCausesLoading,
  content: ACTIONS.SetFeaturedCausesContent,
  failure: 'ContentCache featured causes - caught exception',
  // The causes are requested side by side, and Promise.all keeps them in the order of the entries.
  // It rejects as soon as one request fails, so a single missing cause makes the whole list fail.
  load: async () =>
    Promise.all((await ContentCacheClient.getFeaturedCauses()).map(loadFeaturedCause)),
});

type OnboardingEntry = { image?: ContentAsset | null; heading: string; content: string };

export const getOnboardingData = loadContent({
  loading: ACTIONS.OnboardingStackLoading,
  content: ACTIONS.SetOnboardingContent,
  failure: 'ContentCache onboarding - caught exception',
  // The position in the list becomes the key, so the slides are numbered 0, 1, 2 in the order of
  // the content, and reordering them changes their keys.
  load: async () =>
    (await ContentCacheClient.getOnboardingData<OnboardingEntry>()).map(
      ({ image, heading, content }, key): OnboardingSlide => ({
        key,
        image: makeImagePath(image),
        heading,
        content,
      }),
    ),
});

/**
 * Dispatches the same actions as the export of this name in donationConfirmation.ts, but a failure
 * here leads to the fatal error display instead of reaching the caller. Check which one a screen
 * imports before changing either.
 */
export const getDonationConfirmationCopy = loadContent({
  loading: ACTIONS.DonationConfirmationStackLoading,
  content: ACTIONS.SetDonationConfirmationStackContent,
  failure: 'ContentCache donation conf - caught exception',
  load: () => ContentCacheClient.getDonationConfirmationCopy(),
});

/**
 * Every field is optional, as an entry may be only partly filled in.
 */
export type CampaignEntry = {
  uid?: string;
  content_reference?: string;
  cta_button_title?: string;
  heading?: string;
  subheading?: string;
  description?: string;
  destination?: string;
  image?: ContentAsset | null;
};

/**
 * campaigns.ts exports a mapper with the same fields and fallbacks, so a change to one does not
 * reach users of the other.
 */
export const mapCampaignContent = (entry?: CampaignEntry | null): CampaignContent | null =>
  entry
    ? {
        contentReference: entry.content_reference ?? '',
        contentId: entry.uid ?? '',
        ctaButtonTitle: entry.cta_button_title,
        heading: entry.heading,
        subheading: entry.subheading,
        description: entry.description,
        destination: entry.destination,
        image: makeImagePath(entry.image),
      }
    : null;

/**
 * The texts are required and copied unchecked, while the three pictures may be missing or null and
 * then become ''.
 */
type ReferralEntry = {
  header: string;
  sub_header: string;
  step_one_image?: ContentAsset | null;
  step_two_image?: ContentAsset | null;
  step_three_image?: ContentAsset | null;
  step_one_caption: string;
  step_two_caption: string;
  step_three_caption: string;
  share_button: string;
  initial_share_message: string;
  thanks_share_message: string;
  reminder_share_message: string;
  terms_link: string;
};

/** What the invitation of friends says. */
export const mapReferralContent = (entry: ReferralEntry) => ({
  header: entry.header,
  subHeader: entry.sub_header,
  stepOneImage: makeImagePath(entry.step_one_image) ?? '',
  stepTwoImage: makeImagePath(entry.step_two_image) ?? '',
  stepThreeImage: makeImagePath(entry.step_three_image) ?? '',
  stepOneCaption: entry.step_one_caption,
  stepTwoCaption: entry.step_two_caption,
  stepThreeCaption: entry.step_three_caption,
  shareBtnText: entry.share_button,
  shareMessage: entry.initial_share_message,
  thanksShareMessage: entry.thanks_share_message,
  reminderShareMessage: entry.reminder_share_message,
  termsLink: entry.terms_link,
});

/** The animation's own data, or null when it cannot be had. */
export async function getLottieAnimation(url: string): Promise<object | null> {
  try {
    // The await has to stay inside the try, or a failed request would reject to the caller instead
    // of being reported and answered with null.
    return (await httpClient.get<object>(url)).data;
  } catch (err) {
    Analytics.monitoring(Level.Error, { message: 'Lottie Animation - failed to load', err });
    return null;
  }
}
