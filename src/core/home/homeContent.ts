/** Loads the home tab's sections and keeps of them what this member sees today, on this device. */
import { endOfDay } from 'date-fns/endOfDay';
import { parseISO } from 'date-fns/parseISO';

import { crashReporter } from '@/platform/crashReporter';
import { windowFacts } from '@/platform/windowFacts';

import { reportFailure } from '../analytics/reportFailure';
import { AppConfig } from '../config/AppConfig';
import { isWithinDateRange } from '../helpers/dates';
import { newestOnly } from '../helpers/newestOnly';
import { favouritesHeader } from '../helpers/storedTexts';
import { sharing } from '../http/sharing';
import { makePlaceholderRetailerList } from '../store/slices/retailerCategories';
import type { AppThunk } from '../store';
import { ACTIONS } from '../store/actions';
import { BIG_DONATIONS_SLIDE_TYPE } from '../store/slices/retailerDetails';
import type { CategoryCard, HomepageSection } from '../store/slices/homepageContent';
import {
  type ContentAsset,
  ContentCacheClient,
  type ModularBlock,
} from '../api/ContentCacheClient';
import { contentColour } from '../content/colours';
import { makeImagePath } from '../content/pictures';

/** The member's own segment, and whether the member wants it to count. */
export type HomePersonalisation = { isOn: boolean; id: string };

/**
 * A promotional card as the service delivers it. `supporterOnly` and `adminOnly` are used up by
 * `isForRole` and don't reach the drawn card.
 */
type PromotionalCardEntry = {
  headerText?: string;
  subhead?: string;
  /** Colours come without their "#". */
  textColour?: string;
  textAlignment?: string;
  backgroundColour?: string;
  backgroundImage?: ContentAsset | null;
  backgroundImageTabletPortrait?: ContentAsset | null;
  backgroundImageTabletLandscape?: ContentAsset | null;
  buttonAlignment?: string;
  showButton?: boolean;
  solidButton?: boolean;
  buttonText?: string;
  buttonColour?: string;
  buttonTextColour?: string;
  destination?: string;
  destinationRetailer?: string;
  destinationUrl?: string;
  supporterOnly?: boolean;
  adminOnly?: boolean;
};

/**
 * What the card is drawn from. Colours have their "#" here, so "0c4758" has become "#0c4758", and
 * a missing picture is null rather than undefined.
 */
export type PromotionalCardDetails = {
  key: number;
  title?: string;
  subTitle?: string;
  textColor?: string;
  textAlignment: string;
  backgroundColour?: string;
  backgroundImage: string | null;
  backgroundImageTabletPortrait: string | null;
  backgroundImageTabletLandscape: string | null;
  buttonAlignment: string;
  showButton?: boolean;
  solidButton?: boolean;
  buttonText?: string;
  buttonColour?: string;
  buttonTextColour?: string;
  /** A page of the web site. */
  destinationUrl?: string;
  /** A place in the app or a web page; wins over the other two. */
  destination?: string;
  retailerHash?: string;
};

type RetailerCategoryEntry = {
  heading: string;
  description?: string;
  retailers: { hash: string }[];
  accent?: boolean;
  showBackground?: boolean;
  categoryLogo?: { image?: { url?: string } | null } | null;
  /**
   * Set by `markFirstRetailer` on a copy of the entry, before the section is mapped.
   */
  isFirstRetailer?: boolean;
};

type BannerCampaign = {
  campaignReference?: string;
  campaignId?: string;
  /**
   * Compared in lower case: "App" and "BOTH" count for the app, "web" does not.
   */
  campaignType: string;
  startDate: string;
  endDate: string;
  _metadata?: { uid?: string } | null;
  mobileAppData: {
    phone?: ContentAsset | null;
    tabletPortrait?: ContentAsset | null;
    tabletLandscape?: ContentAsset | null;
    destinationUrl?: string;
  };
};

type TenancyBannerEntry = { campaigns: BannerCampaign[] };

export type TenancyBannerCampaign = {
  /**
   * The section's number, so all campaigns of one banner share it. Use `campaignUid` to tell them
   * apart.
   */
  key: number;
  campaignReference?: string;
  backgroundImage: string | null;
  backgroundImageTabletPortrait: string | null;
  backgroundImageTabletLandscape: string | null;
  destinationUrl?: string;
  campaignUid: string;
  campaignId?: string;
};

export type TenancySlide = {
  /**
   * Missing on the big donations slide, which is made here and not by the service.
   */
  uid?: string;
  title?: string;
  /** `BIG_DONATIONS_SLIDE_TYPE` marks the slide that leads to the big donations. */
  slideType?: string;
  slideTitle?: string | null;
  /** HTML. */
  slideDescription?: string;
  image?: { file?: { url?: string | null } | null } | null;
  retailerHash?: string | null;
  callToAction?: { appLink?: string | null; link?: { href?: string | null } | null } | null;
};

/**
 * The bounds are dates with or without a time, read by `slideBound`. `product` lists platform
 * names such as "ios", and a slide shows only where it names the current one.
 */
type DatedSlide = TenancySlide & {
  startDate: string | null;
  endDate: string | null;
  product: string[];
};

/** A "tenancyCarousel" section's content. */
export type TenancyCarouselContent = { title?: string; slides: TenancySlide[] };

/**
 * One block may hold several carousels, each for one or more segments. Where two name the same
 * segment, the first wins.
 */
type TenancyCarouselEntry = { title?: string; audienceSegment: string[]; slides: DatedSlide[] };

/**
 * Relies on a block having its kind as its first key.
 */
const kindOf = (block: ModularBlock) => Object.keys(block)[0];

/**
 * The kind is there twice, as in `{ favourites: { favourites: [...] } }`. Gives undefined when the
 * inner list is missing.
 */
const entriesOf = <Entry>(block: ModularBlock) => {
  const kind = kindOf(block);
  return block[kind]?.[kind] as Entry[] | undefined;
};

const makeBlock = (kind: string, entry: unknown): ModularBlock => ({ [kind]: { [kind]: [entry] } });

/**
 * Builds a new block instead of writing into the old one, because the answer of `fetchHomepage` is
 * shared with later loads. Just the first entry is changed and kept, so use it for kinds that have
 * one.
 */
const changeEntry = <Entry>(block: ModularBlock, change: (entry: Entry) => Entry) =>
  makeBlock(kindOf(block), change(entriesOf<Entry>(block)![0]));

/** A bound that is no date fails the whole home: nobody could say whether its slide is due. */
function slideBound(bound: string | null, isEnd: boolean) {
  // Time 0 lies in 1970. An open start is therefore long past, but a slide with an open end counts
  // as over.
  if (bound === null) return 0;
  const date = parseISO(bound);
  // "2024-05-15" has ten characters and no time. As an end it is moved to the last millisecond of
  // that local day; as a start it stays at midnight.
  const isWholeDay = bound.length <= 10;
  const time = (isEnd && isWholeDay ? endOfDay(date) : date).getTime();
  if (Number.isNaN(time)) throw new Error(`A slide is dated "${bound}"`);
  return time;
}

/**
 * Both bounds are read before the platform is looked at, so a wrong date fails the home even on a
 * slide for the other platform. The bounds themselves still belong to the time shown.
 */
function isCurrentSlide({ startDate, endDate, product }: DatedSlide) {
  const start = slideBound(startDate, false);
  const end = slideBound(endDate, true);
  const now = Date.now();
  return product.includes(windowFacts.platformName) && start <= now && now <= end;
}

const makeBigDonationsSlide = (): TenancySlide => ({
  slideType: BIG_DONATIONS_SLIDE_TYPE,
  image: {
    file: { url: makeImagePath({ uid: 'bltdac70ebcf69efaba', filename: 'big_donations.png' }) },
  },
});

const DEFAULT_SEGMENT = 'default';

/** Leaves of a block's carousels the one for the member, with the slides that are due. */
const mapTenancyCarousel =
  ({ isOn, id }: HomePersonalisation, bigDonations: boolean) =>
  (block: ModularBlock): ModularBlock => {
    if (kindOf(block) !== 'tenancyCarousel') return block;
    const carousels = entriesOf<TenancyCarouselEntry>(block)!;
    // Finds the first carousel that names the segment, or undefined.
    const findFor = (segment: string) =>
      carousels.find(({ audienceSegment }) => audienceSegment.includes(segment));
    const withCurrentSlides = (carousel: TenancyCarouselEntry) => ({
      ...carousel,
      slides: carousel.slides.filter(isCurrentSlide),
    });

    const own = isOn === true ? findFor(id) : undefined;
    // A default carousel has to exist when the member's own is not found. Without one, reading its
    // slides throws and the whole home fails.
    let chosen = withCurrentSlides(own ?? findFor(DEFAULT_SEGMENT)!);
    // For example, a "sports" carousel whose slides all ended yesterday gives way to the default
    // one. If the default was chosen already, this finds the same empty list again.
    if (chosen.slides.length === 0) chosen = withCurrentSlides(findFor(DEFAULT_SEGMENT)!);
    // Added after the fallback. Put in earlier, it would make an outdated carousel look filled and
    // keep the default one from being used.
    const slides = bigDonations ? [makeBigDonationsSlide(), ...chosen.slides] : chosen.slides;
    // The block now holds a single carousel, which is what `mapSection` relies on when it takes
    // the first entry.
    return makeBlock('tenancyCarousel', { ...chosen, slides });
  };

const isForApp = ({ campaignType, startDate, endDate }: BannerCampaign) =>
  ['app', 'both'].includes(campaignType.toLowerCase()) && isWithinDateRange(startDate, endDate);

/**
 * A banner whose campaigns are all filtered out stays as a section with an empty list.
 */
const keepCurrentCampaigns = (block: ModularBlock) =>
  kindOf(block) === 'dashboardTenancyBanner'
    ? changeEntry<TenancyBannerEntry>(block, (entry) => ({
        ...entry,
        campaigns: entry.campaigns.filter(isForApp),
      }))
    : block;

function isForRole(block: ModularBlock, isCauseAdmin: boolean) {
  if (kindOf(block) !== 'promotionalCard') return true;
  const [{ supporterOnly, adminOnly }] = entriesOf<PromotionalCardEntry>(block)!;
  // A card without marks is for both roles. An administrator misses those for supporters, anyone
  // else those for administrators, and a card with both marks is shown to nobody.
  return !(isCauseAdmin ? supporterOnly : adminOnly);
}

/**
 * Compares the blocks by identity, so a later category with the same content is not marked as
 * well. Without any retailer category the blocks pass through unchanged.
 */
function markFirstRetailer(blocks: ModularBlock[]) {
  const first = blocks.find((block) => kindOf(block) === 'retailerCategory');
  return blocks.map((block) =>
    block === first
      ? changeEntry<RetailerCategoryEntry>(block, (entry) => ({ ...entry, isFirstRetailer: true }))
      : block,
  );
}

/**
 * The defaults for the alignments replace null and undefined, but not an empty text.
 */
const getPromotionalCardDetails = (
  entry: PromotionalCardEntry,
  key: number,
): PromotionalCardDetails => ({
  key,
  title: entry.headerText,
  subTitle: entry.subhead,
  textColor: contentColour(entry.textColour),
  textAlignment: entry.textAlignment ?? 'Left',
  backgroundColour: contentColour(entry.backgroundColour),
  backgroundImage: makeImagePath(entry.backgroundImage),
  backgroundImageTabletPortrait: makeImagePath(entry.backgroundImageTabletPortrait),
  backgroundImageTabletLandscape: makeImagePath(entry.backgroundImageTabletLandscape),
  buttonAlignment: entry.buttonAlignment ?? 'Right',
  showButton: entry.showButton,
  solidButton: entry.solidButton,
  buttonText: entry.buttonText,
  buttonColour: contentColour(entry.buttonColour),
  buttonTextColour: contentColour(entry.buttonTextColour),
  destinationUrl: entry.destinationUrl,
  destination: entry.destination,
  retailerHash: entry.destinationRetailer,
});

/**
 * At this point only the hashes of the retailers are known. The card starts out loading, with
 * placeholders in the place of the retailers.
 */
const mapRetailerCategory = (entry: RetailerCategoryEntry, key: number): CategoryCard => ({
  key,
  isLoading: true,
  heading: entry.heading,
  description: entry.description,
  hashList: entry.retailers.map(({ hash }) => hash),
  accent: entry.accent,
  showBackground: entry.showBackground,
  categoryLogo: entry.categoryLogo?.image?.url,
  retailers: makePlaceholderRetailerList(),
  isFirstRetailer: entry.isFirstRetailer === true,
});

/**
 * One banner section gives a list of campaigns, not a single record.
 */
const mapTenancyBanner = (
  { campaigns }: TenancyBannerEntry,
  key: number,
): TenancyBannerCampaign[] =>
  campaigns.map(({ campaignReference, campaignId, mobileAppData, _metadata }) => ({
    key,
    campaignReference,
    backgroundImage: makeImagePath(mobileAppData.phone),
    backgroundImageTabletPortrait: makeImagePath(mobileAppData.tabletPortrait),
    backgroundImageTabletLandscape: makeImagePath(mobileAppData.tabletLandscape),
    destinationUrl: mobileAppData.destinationUrl,
    campaignUid: _metadata?.uid ?? 'MISSING UID',
    campaignId,
  }));

/** The favourites themselves come from the store. */
const mapFavouriteCategory = (_entry: unknown, key: number) => ({
  key,
  heading: favouritesHeader,
});

/** Section types that are drawn from a record of their own; the others show the entry as it came. */
const MAPPERS: Record<string, (entry: never, key: number) => unknown> = {
  promotionalCard: getPromotionalCardDetails,
  retailerCategory: mapRetailerCategory,
  dashboardTenancyBanner: mapTenancyBanner,
  favourites: mapFavouriteCategory,
};

function mapSection(block: ModularBlock, key: number): HomepageSection {
  const type = kindOf(block);
  // Further entries of a block are not looked at. A block without entries gives undefined, which a
  // type without a mapper passes on as its content.
  const entry = entriesOf<never>(block)?.[0];
  const map = MAPPERS[type];
  return { type, key, content: map ? map(entry as never, key) : entry };
}

/** As the service delivers it: what of it the member sees may be worked out again at any time. */
export const fetchHomepage = sharing(() =>
  Promise.all([
    ContentCacheClient.getContentByTypeAndId('home_header', `${AppConfig.appName}_home_header`),
    ContentCacheClient.getContentByTypeAndId<{ modularBlocks: ModularBlock[] }>(
      'mobile_app_modular_home',
      'homepage',
    ),
  ]),
);

/** Fails as a whole, after it has reported why: half a home is never shown. */
export async function getHomepageContentV2(
  personalisation: HomePersonalisation,
  isCauseAdmin: boolean,
  bigDonations: boolean,
): Promise<HomepageSection[]> {
  try {
    const [header, { modularBlocks }] = await fetchHomepage();
    // The header is turned into a block and put first, so it becomes section 0. The numbers come
    // last, from `map`, and so have no gaps where blocks were left out.
    const blocks = [makeBlock('homeHeader', header), ...modularBlocks]
      .filter((block) => kindOf(block) !== 'personasCarousel')
      .map(mapTenancyCarousel(personalisation, bigDonations))
      .map(keepCurrentCampaigns)
      .filter((block) => isForRole(block, isCauseAdmin));
    return markFirstRetailer(blocks).map(mapSection);
  } catch (error) {
    crashReporter.recordError(error);
    reportFailure('ContentCache homepage - caught exception', error);
    // Passed on so that the caller decides what a failed home looks like; `getHomepageContent`
    // either empties it or keeps the old one.
    throw error;
  }
}

const isLoadingHomepage = (flag: boolean) => ({
  type: ACTIONS.ContentStackLoading,
  payload: flag,
});

/**
 * One for the whole module, so that loads started from different places count against each other.
 */
const begin = newestOnly();

/**
 * Loads may overlap, with different personalisation. Only the newest one ends the loading and fills
 * the store. One that fails empties it, unless what is there is to stay.
 */
export const getHomepageContent =
  (
    isCauseAdmin: boolean,
    personalisation: HomePersonalisation,
    bigDonations: boolean,
    keepsOld = false,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // Taken before anything is awaited, so the order of the calls decides which load is the
    // newest, not the order of the answers.
    const isOvertaken = begin();
    dispatch(isLoadingHomepage(true));
    // Undefined means "leave the store alone", while an empty list is written and so clears the
    // sections.
    const sections = await getHomepageContentV2(personalisation, isCauseAdmin, bigDonations).catch(
      () => (keepsOld ? undefined : []),
    );
    // Leaves the loading flag alone too: it belongs to the newer load, which may still be under
    // way.
    if (isOvertaken()) return;
    // The sections go in before the loading ends, so that there is no moment when the store says
    // it is done but still holds the old ones.
    if (sections) dispatch({ type: ACTIONS.SetHomepageContent, payload: sections });
    dispatch(isLoadingHomepage(false));
  };
