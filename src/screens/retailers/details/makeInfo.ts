import type { FrameProps, RetailerInfo } from './types';

/** What both frames of the page show in their information block. */
export const makeInfo = ({
  dataAvailable,
  name,
  logoSource,
  donation,
  shopButtonText,
  onShopPress,
  favouriteButtonText,
  favouriteButtonIcon,
  onPressFavourite,
  campaignIsValid,
  campaignData,
  onCampaignImageClick,
}: FrameProps): RetailerInfo => ({
  isLoading: !dataAvailable,
  logoSource,
  title: name,
  subtitle: donation,
  shopButtonText,
  shopButtonOnPress: onShopPress,
  favouriteButtonText,
  favouriteButtonIcon,
  favouriteButtonOnPress: onPressFavourite,
  campaignIsValid,
  campaignData,
  onCampaignImageClick,
});
