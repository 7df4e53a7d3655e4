/** Records that several rooms of the app share, as the services give them or as the store keeps them. */

/** An amount as the services send it with a member or a cause: pounds, as a number or as text. */
export type Money = { amount: number | string; currency: string };

/** A cause that the member administers. */
export type AdministeredCause = { id: number; hash: string; name: string; uri: string };

/**
 * The member. After an Apple sign-in that still lacks details only the names and the address are
 * known, so everything else is optional.
 */
export type User = {
  /** -1 before the member is loaded. */
  id?: number;
  hash?: string;
  firstName: string;
  lastName: string;
  emailAddress: string;
  amountRaised?: Money;
  avatar?: string | null;
  /** The causes the member administers: both lists come from the service. */
  adminCauses?: AdministeredCause[];
  isCauseAdmin?: AdministeredCause[];
  /** The member's invitation code. */
  uniqueCode?: string;
  registrationDate?: string;
  mobile?: string | null;
};

export type Charity = Record<string, string | number | null>;

/** The supported cause, and a cause looked up by its hash. */
export type Cause = {
  /** -1 before the member is loaded. */
  id: number;
  hash: string;
  name: string;
  info: string;
  uri: string;
  url: string;
  logo: string;
  logoHttps: string;
  status: number;
  isPublic: boolean;
  numberOfSupporters: number;
  amountRaised: Money;
  isRegisteredCharity: boolean;
  /** Set by the app at sign-in: the member administers at least one cause. */
  isCauseAdmin: boolean;
  partnerUri?: string | null;
  /** In pounds. */
  donationTotal?: number;
  locations?: { search?: { formattedLocation?: string } | null } | null;
  website?: string | null;
  charity?: Charity | null;
};

/** Personalisation and experiment values of the member, read by key. */
export type UDO = Record<string, unknown>;

export type UserData = { user: User; cause: Cause; udo?: UDO };

/** The answer of every sign-in operation and of the start-up member fetch. */
export type UserSession = { userDataResponse: UserData; nextScreen?: string };

/** Display texts of a retailer's best rates; a rate counts as present when its field exists. */
export type HeadlineRates = { monetary?: string | null; percentage?: string | null };

export type RetailerRate = { rate: string; description: string };

export type RetailerAppSettings = {
  internalBrowserTabletIos?: boolean;
  internalBrowserTabletAndroid?: boolean;
  internalBrowserPhoneIos?: boolean;
  internalBrowserPhoneAndroid?: boolean;
};

export type Retailer = {
  id: number;
  /** 40 hexadecimal digits. */
  hash: string;
  name: string;
  /** The retailer's path segment on the web site. */
  uri: string;
  logoUri: string;
  headlineRates: HeadlineRates;
  rates?: RetailerRate[];
  description?: string;
  conditions?: string;
  appSettings?: RetailerAppSettings | null;
};

/** What the retailer page shows. */
export type RetailerDetailsRecord = {
  hash: string;
  name: string;
  uri: string;
  logoUri: string;
  donation: string;
  donationsAvailable: boolean;
  rates: RetailerRate[];
  description: string;
  terms: string;
  useInAppBrowser: boolean;
};

/** Stands alone in a retailer list that is still loading. */
export type RetailerPlaceholder = {
  key: 0;
  name: null;
  imageUrl: null;
  donation: null;
  hash: 0;
  isPlaceholder: true;
};

/** One retailer in a carousel, list or grid; `key` counts from 1. */
export type RetailerListItem =
  | {
      key: number;
      name: string;
      imageUrl: string;
      donation: string;
      hash: string;
      isPlaceholder?: false;
    }
  | RetailerPlaceholder;

export type RetailerSubCategory = { name: string; categoryPath: string };

/** One node of the browse tree; `key` is its position among its siblings. */
export type RetailerCategory = {
  key: number;
  isLoading: boolean;
  heading: string;
  description: string;
  categoryPath: string;
  retailers: RetailerListItem[];
  subCategories?: RetailerSubCategory[] | null;
  /** Root nodes only: the child nodes, once the member has opened the category. */
  categories?: RetailerCategory[] | null;
  subCategoriesNeedLoading?: boolean;
};

/** A favourite retailer as the store keeps it. */
export type Favourite = {
  id: number;
  hash: string;
  name: string;
  imageUrl: string;
  donation: string;
  donationsAvailable: boolean;
};

/** One donation. Amounts are in pence and may carry a fraction of a penny. */
export type Transaction = {
  id: number | string;
  transactionType: string;
  visit?: { retailerName: string; retailerLogo: string } | null;
  status: string;
  donationAmount: number;
  transactionValue?: number | null;
  donationDate: string;
  transactionDate?: string | null;
  causeName?: string;
  comments?: string | null;
};

/** A donation in its display form: texts instead of amounts and dates. */
export type MappedTransaction = Omit<Transaction, 'donationAmount' | 'transactionValue'> & {
  retailerName: string;
  /** A picture address as a source record, or a bundled picture. */
  retailerLogo: { uri: string } | number | string;
  createdDate: string;
  donationAmount: string;
  transactionValue: string;
  donationAmountNotFormatted: number;
  transactionStatus: string;
};

export type TransactionStats = { totalAmount: number; totalTransactions: number };

/** `lastPage` is null until a page has been answered. */
export type Paging = { perPage: number; currentPage: number; lastPage?: number | null };

export type TransactionPage = {
  transactions: Transaction[];
  stats: TransactionStats;
  filters?: unknown;
  paging: Paging;
};

/** Both null after a new install, texts while a member is signed in, empty texts once cleared. */
export type Tokens = { accessToken: string | null; refreshToken: string | null };

export type InstallInfo = { installId: string; tokens: Tokens; version: string };

/** The variant a member is in; kept under the experiment's name. */
export type Experiment = {
  experimentName: string;
  experimentId: number;
  segmentId: number;
  variantName: string;
  variantId: number;
  variantData?: Record<string, unknown> | null;
};

export type FeatureToggleMap = Record<string, boolean>;

/** The public details of a cause. */
export type CauseInfo = {
  hash: string;
  logo: string;
  name: string;
  /** May hold HTML. */
  info: string;
  /** In pounds. */
  amountRaised: number;
  supporters: number;
  location?: string;
  website?: string | null;
  charity?: Charity | null;
};

/** One policy of the member terms. Which texts it carries depends on the policy. */
export type TermsPolicy = {
  uid: string;
  _version: number;
  statement?: string;
  agreement?: string;
  [field: string]: unknown;
};

/** The member terms of the edition: named policies. */
export type MemberTerms = Record<string, TermsPolicy>;

/** Stands in the terms in place of a checkbox, when the marketing question is a choice of two. */
export type MarketingRadioGroup = { heading: string; agreetext: string; disagreetext: string };

export type PolicyReference = { policy_id: string; policy_version: number };

/** A picture or file of the content service. */
export type ContentAsset = { uid: string; filename: string };

/** One section of the home tab; what `content` holds depends on `type`. */
export type HomepageSection = { type: string; key: number; content: unknown };

/** A "retailerCategory" section's content: its retailers arrive after the section. */
export type CategoryCard = {
  key: number;
  isLoading: boolean;
  heading: string;
  description?: string;
  hashList: string[];
  accent?: boolean;
  showBackground?: boolean;
  categoryLogo?: string;
  retailers: RetailerListItem[];
  isFirstRetailer: boolean;
};

export type Offer = {
  id: string;
  title: string;
  description: string;
  voucherCode?: string;
  pillText?: string;
  endDate: string | null;
  logoUrl: string;
  backgroundUrl?: string;
  retailerDeepLink: string;
  termsAndConditions?: string;
  retailerName: string;
};

export type OfferSection = { sectionTitle: string; offers: Offer[] };

/** A card of the Offers tab's promotional carousel, as the content service sends it. */
export type OffersPromotionalCard = {
  cardUid: string;
  headerText?: string;
  subhead?: string;
  textColour?: string;
  textAlignment?: string;
  backgroundColour?: string;
  backgroundImage?: { url?: string } | null;
  backgroundImageTabletPortrait?: { url?: string } | null;
  backgroundImageTabletLandscape?: { url?: string } | null;
  showButton?: boolean;
  solidButton?: boolean;
  buttonText?: string;
  buttonColour?: string;
  buttonTextColour?: string;
  destination?: string;
  destinationUrl?: string;
  cardTitle?: string;
};

export type FeaturedCause = {
  name: string;
  causeHash: string;
  location?: string;
  /** In pounds. */
  amount: number;
  /** With thousands commas. */
  supporters: string;
  logo: string | null;
  image: string | null;
};

export type CampaignContent = {
  contentReference: string;
  contentId: string;
  ctaButtonTitle?: string;
  heading?: string;
  subheading?: string;
  description?: string;
  destination?: string;
  image: string | null;
};

/** `{[kind]: {[kind]: entries}}`: the first key names the block's kind. */
export type ModularBlock = Record<string, Record<string, unknown>>;

/** The picture's record, or its address. */
export type PagePicture = ContentAsset | { url?: string } | string | null;

export type ModularPageSettings = {
  backgroundColour?: string;
  backgroundImagePhone?: PagePicture;
  backgroundImageTablet?: PagePicture;
  closeIconColour?: string;
  campaignTag?: string;
};

/** An entry of the content type "mobile_app_modular_template". */
export type ModularTemplateEntry = {
  contentReference?: string;
  page?: ModularPageSettings;
  modularBlocks: ModularBlock[];
};

export type StampCard = { id: number | string; stampsRemaining: number; [field: string]: unknown };

export type StampCardProgramme = {
  programme: { maxStampCards: number; endDate: string };
  currentStampCard?: StampCard | Record<string, never> | null;
  completedStampCards: StampCard[];
  redeemedStampCards: StampCard[];
};
