import type { GlyphName } from '@/components/pictures/glyphMaps';
import type { ImageSource } from '@/components/pictures/Image';
import type { CampaignDayEntry } from '@/core/content/campaignSupport';
import type { Favourite, RetailerDetailsRecord } from '@/core/types';

/** The egg hunt, on the page of the day's retailer. */
export type EggProps = {
  campaignIsValid?: boolean;
  campaignData?: CampaignDayEntry;
  onCampaignImageClick?: () => void;
};

/** What the header of the phone page and the side panel of the tablet page both show. */
export type RetailerInfo = EggProps & {
  isLoading?: boolean;
  logoSource?: ImageSource;
  title?: string;
  subtitle?: string;
  shopButtonText: string;
  shopButtonOnPress?: () => void;
  favouriteButtonText: string;
  favouriteButtonIcon: GlyphName<'zuny-icons'>;
  favouriteButtonOnPress?: () => void;
};

/** What the phone and the tablet form of the page take alike. */
export type PageProps = EggProps & {
  /** False until the retailer is loaded. */
  dataAvailable: boolean;
  hash: string;
  name?: string;
  /** The text of the best rate. */
  donation?: string;
  details: Partial<RetailerDetailsRecord>;
  favourites: Favourite[];
  snackBarText: string;
  snackBarVisible: boolean;
  onShopPress: () => void;
  onPressFavourite: () => void;
};

export type FrameProps = PageProps & {
  logoSource?: ImageSource;
  shopButtonText: string;
  favouriteButtonText: string;
  favouriteButtonIcon: GlyphName<'zuny-icons'>;
};
