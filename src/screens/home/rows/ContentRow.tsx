/*
 * Draws one section of the home content. ContentRow looks up the section's type in ROWS and hands
 * the content to the component it finds, inside an ErrorHandler. The rows turn that content into
 * props for shared cards, and read from the store or the layout what the content does not hold:
 * the member's banner, the kind of cause, how the device is held. A press is reported to Analytics
 * before it navigates or follows a link.
 */
import { memo, useCallback, type ComponentType, type ReactNode } from 'react';
import { View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { ErrorHandler } from '@/components/loading/ErrorHandler';
import { Analytics } from '@/core/analytics/Analytics';
import type { PromotionalCardDetails, TenancyBannerCampaign } from '@/core/home/homeContent';
import { processDestinationUrl } from '@/core/links/destination';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { CategoryCard } from '@/core/store/slices/homepageContent';
import type { Favourite } from '@/core/store/slices/userFavourites';
import { PromotionalCard, TenancyBanner, TenancyCarousel } from '@/screens/content';
import { useStarPress } from '@/screens/retailers';
import { HomescreenStrings } from '@/strings/home';
import { spacing } from '@/theme';

import { HomeBrowseCategory } from './HomeBrowseCategory';
import { HomeFavourites } from './HomeFavourites';
import { findBanner, HomeItemType } from './homeRows';
import { RetailerScreenCategory } from './RetailerScreenCategory';

type SpaceWrapperProps = { hasExtraPadding?: boolean; children: ReactNode };

/** The room above a card. */
function SpaceWrapper({ hasExtraPadding = false, children }: SpaceWrapperProps) {
  const { byWidth } = useLayout();
  const paddingTop =
    byWidth(spacing[16], spacing[24], spacing[24]) + (hasExtraPadding ? spacing[8] : 0);
  return <View style={{ paddingTop }}>{children}</View>;
}

const useIsRegisteredCharity = () =>
  useAppSelector((state) => state.appState.cause.isRegisteredCharity);

/** The picture for how the device is held. Only a tablet has pictures of its own. */
function useTabletPicture<Card extends Pick<TenancyBannerCampaign, PictureName>>(card: Card) {
  const { isLandscape, isTabletDevice } = useLayout();
  const isPortrait = !isLandscape;
  const picture = isPortrait
    ? card.backgroundImageTabletPortrait
    : card.backgroundImageTabletLandscape;
  // On a phone the picture is null, and on a tablet it may be missing from the card. Callers fall
  // back to backgroundImage with ?? in both cases. isPortrait tells how the device is held,
  // whether or not there is a picture.
  return { isPortrait, picture: isTabletDevice ? picture : null };
}

/**
 * The fields that useTabletPicture reads. Its type parameter asks for no more than these, so
 * promotional cards and tenancy campaigns both fit.
 */
type PictureName = 'backgroundImageTabletPortrait' | 'backgroundImageTabletLandscape';

/**
 * The image flags follow the picture that was found, not the device. A tablet in landscape whose
 * card has no landscape picture shows backgroundImage, with isTabletImage false and
 * isPortraitImage true, just as a phone does.
 */
function PromotionalCardRow({ content: card }: { content: PromotionalCardDetails }) {
  const { isPortrait, picture } = useTabletPicture(card);
  const { title, destination, retailerHash, destinationUrl } = card;

  const open = () => {
    // A card that leads nowhere ignores the press and reports no tap.
    if (!destination && !retailerHash && !destinationUrl) return;
    Analytics.homepage('tappedPromoCard', { cardName: title });
    // The destination comes first, then the retailer, then the URL. A card with a retailerHash and
    // a destinationUrl but no destination opens the retailer screen. An empty string counts as
    // absent.
    if (!destination && retailerHash) {
      navigate(ROUTES.RetailerScreen, { hash: retailerHash, name: title });
    } else {
      processDestinationUrl(destination || destinationUrl);
    }
  };

  return (
    <SpaceWrapper>
      <PromotionalCard
        accessibilityLabel={HomescreenStrings.accessibility.promotionalCarousel}
        title={title}
        subTitle={card.subTitle}
        textColor={card.textColor}
        textAlignment={card.textAlignment}
        backgroundColour={card.backgroundColour}
        backgroundImage={picture ?? card.backgroundImage}
        showButton={card.showButton}
        solidButton={card.solidButton}
        buttonText={card.buttonText}
        buttonColour={card.buttonColour}
        buttonTextColour={card.buttonTextColour}
        onPress={open}
        isTabletImage={Boolean(picture)}
        isPortraitImage={!picture || isPortrait}
      />
    </SpaceWrapper>
  );
}

/**
 * Chooses the campaign that the member data name, with the same findBanner that decides in
 * homeRows whether the section gets a row. The hooks for drawing live in Banner, because they need
 * a campaign and could not follow an early return here.
 */
function TenancyBannerRow({ content }: { content: TenancyBannerCampaign[] }) {
  const bannerUid = useAppSelector((state) => state.appState.udo.ad_inventory_app_banner);
  const campaign = findBanner(content, bannerUid);
  return campaign ? <Banner campaign={campaign} /> : null;
}

function Banner({ campaign }: { campaign: TenancyBannerCampaign }) {
  const window = useLayout();
  const { isPortrait, picture } = useTabletPicture(campaign);
  const { campaignReference, campaignUid, campaignId, destinationUrl } = campaign;
  // The banner and the tap event get the same identifiers, so that both speak of one campaign.
  const bannerMetrics = { campaignReference, campaignUid, campaignId };
  return (
    <SpaceWrapper>
      <TenancyBanner
        accessibilityLabel={HomescreenStrings.accessibility.tenancyBanner}
        backgroundImage={picture ?? campaign.backgroundImage}
        platform={window}
        isTabletImage={window.isTabletDevice}
        isPortraitImage={!window.isTabletDevice || isPortrait}
        bannerMetrics={bannerMetrics}
        onPress={() => {
          Analytics.homepage('tappedTenancyBanner', bannerMetrics);
          processDestinationUrl(destinationUrl);
        }}
      />
    </SpaceWrapper>
  );
}

/**
 * Stands outside the component, so its identity never changes and it gives the memoised
 * RetailerScreenCategory no reason to draw again. The order of the parameters must match
 * onPressCard.
 */
function openRetailer(
  retailerName: string,
  retailerHash: string,
  cardPosition: number,
  groupName: string,
) {
  Analytics.homepage('tappedRetailer', {
    groupName,
    retailerName,
    retailerHash,
    cardPosition,
  });
  navigate(ROUTES.RetailerScreen, { hash: retailerHash, name: retailerName });
}

/**
 * RetailerScreenCategory is memoised, so the handlers made here go through useCallback. A plain
 * inline function would be new on each draw and undo that.
 */
function CategoryRow({ content: category }: { content: CategoryCard }) {
  const dispatch = useAppDispatch();
  const registeredCharity = useIsRegisteredCharity();

  const openCategory = useCallback(() => {
    Analytics.homepage('tappedSeeMore', { category: category.heading });
    navigate(ROUTES.HomeSubCategory, { category });
  }, [category]);

  const pressStar = useStarPress();
  // Fits pressStar to the signature of onFavouritePress: the list of favourites is dropped and the
  // hash is wrapped in an object.
  const changeFavourite = useCallback(
    (_: Favourite[], hash: string) => pressStar({ hash }),
    [pressStar],
  );

  return (
    <SpaceWrapper hasExtraPadding={category.isFirstRetailer}>
      <RetailerScreenCategory
        category={category}
        dispatch={dispatch}
        registeredCharity={registeredCharity}
        onPressSeeMore={openCategory}
        onPressCard={openRetailer}
        onFavouritePress={changeFavourite}
      />
    </SpaceWrapper>
  );
}

/**
 * Taken from the component's own props, so the two cannot drift apart.
 */
type CarouselContent = Parameters<typeof TenancyCarousel>[0]['content'];

const TenancyCarouselRow = ({ content }: { content: CarouselContent }) => (
  <TenancyCarousel content={content} isRegisteredCharity={useIsRegisteredCharity()} />
);

const BrowseRow = ({ content }: { content: { buttonText?: string } }) => (
  <HomeBrowseCategory buttonText={content.buttonText} />
);

const FavouritesRow = ({ content }: { content: { heading: string } }) => (
  <HomeFavourites heading={content.heading} />
);

/**
 * Keys are the type names that the content gives its sections. Each component expects content of
 * another shape, and `never` lets them share one table. Partial makes a lookup possibly undefined,
 * which forces the check in ContentRow.
 */
const ROWS: Partial<Record<string, ComponentType<{ content: never }>>> = {
  [HomeItemType.card]: PromotionalCardRow,
  [HomeItemType.tenancy]: TenancyBannerRow,
  [HomeItemType.category]: CategoryRow,
  [HomeItemType.tenancyCarousel]: TenancyCarouselRow,
  [HomeItemType.browse]: BrowseRow,
  [HomeItemType.favourites]: FavouritesRow,
};

/** A section of the content. It is drawn again only when its own content changes. */
export const ContentRow = memo(function ContentRow({
  type,
  content,
}: {
  type: string;
  /**
   * Not checked at run time: the type alone decides which shape the row takes it to have. memo
   * compares it by reference, so a new object with equal values draws the row again.
   */
  content: unknown;
}) {
  const Row = ROWS[type];
  // A type without an entry in ROWS, homeHeader for one, draws nothing instead of failing.
  if (!Row) return null;
  return (
    <ErrorHandler>
      <Row content={content as never} />
    </ErrorHandler>
  );
});
