/*
 * Shows the slides of a tenancy carousel at once and fills in logos and missing titles when their
 * retailers arrive. The hashes of the slides go out in one request, and listSlides joins the
 * answer back to the slides. The state of that request is kept in one value, retailers: undefined
 * while loading, a list afterwards, empty after a failure. Logos, fallback titles and the moment
 * of the display report all depend on it. A press goes through follow, which reports it and opens
 * the destination.
 */
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { useNewDay } from '@/components/loading/useNewDay';
import { EMPTY_LINE } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Category, Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import type { TenancyCarouselContent, TenancySlide } from '@/core/home/homeContent';
import { makeOfferMessage } from '@/core/helpers/rates';
import { processDestinationUrl } from '@/core/links/destination';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { BIG_DONATIONS_SLIDE_TYPE } from '@/core/store/slices/retailerDetails';
import type { BulkRetailer, Retailer } from '@/core/api/retailers';
import { BigDonationScreenStrings } from '@/strings/bigDonations';
import { colors, spacing } from '@/theme';

import { TenancyCard } from './TenancyCard';

type TenancyCarouselProps = { content: TenancyCarouselContent; isRegisteredCharity: boolean };

/**
 * A slide joined with what its card and its events need. A null retailerData can mean not loaded
 * yet, not found, or no retailer at all.
 */
type ListedSlide = TenancySlide & {
  index: number;
  parentCarouselName?: string;
  retailerData: Retailer | null;
};

/**
 * Stands for a request that ended without retailers, which must differ from undefined, the sign
 * that it is still running.
 */
const NONE: BulkRetailer[] = [];

const isBigDonations = ({ slideType }: TenancySlide) => slideType === BIG_DONATIONS_SLIDE_TYPE;

/** One request for all the retailers that the slides name, and none when they name none. */
async function findRetailers({ content, isRegisteredCharity }: TenancyCarouselProps) {
  // Big donations slides are skipped even if they name a retailer, as their form shows neither
  // logo nor offer. Repeated hashes are sent as they are.
  const hashes = (content.slides ?? []).flatMap((slide) =>
    slide.retailerHash && !isBigDonations(slide) ? slide.retailerHash : [],
  );
  try {
    return hashes.length > 0
      ? await ApiClient.getRetailerBulkData(hashes, isRegisteredCharity)
      : [];
  } catch (error) {
    // Reported here and thrown on, so that the loader learns of the failure instead of taking it
    // for an empty answer.
    reportFailure('Error fetching bulk retailer data for tenancy carousel', error);
    throw error;
  }
}

/**
 * Keeps the order and number of the slides: one whose retailer is not in the list stays, with null
 * as its data.
 */
const listSlides = (
  { title, slides }: TenancyCarouselContent,
  retailers: BulkRetailer[] = [],
): ListedSlide[] =>
  slides.map((slide, index) => ({
    ...slide,
    index,
    parentCarouselName: title,
    retailerData: retailers.find(({ hash }) => hash === slide.retailerHash)?.retailer ?? null,
  }));

function reportDisplay(title: string | undefined, slides: ListedSlide[]) {
  Analytics.homepage('displayTenancyCarousel', { tenancyCarouselTitle: title });
  Analytics.submitBulk(
    Category.Homepage,
    'displayTenancyCarouselItem',
    Level.Info,
    slides.map((slide) => ({
      collectionId: slide.index,
      itemName: slide.title,
      retailerName: slide.retailerData?.name,
    })),
  );
}

/**
 * Big donations come first and leave without an event, whatever their call to action says. For the
 * others an empty app link falls back to the web address, and with neither the press ends before
 * anything is reported.
 */
function follow(slide: ListedSlide) {
  if (isBigDonations(slide)) return navigate(ROUTES.BigDonationsStack);
  const destination = slide.callToAction?.appLink || slide.callToAction?.link?.href;
  if (!destination) return;
  Analytics.homepage('tappedPromoCarousel', {
    cardName: slide.title,
    contentStackId: slide.uid,
    href: destination,
  });
  Analytics.homepage('tappedTenancyCarouselItem', {
    tenancyCarouselTitle: slide.parentCarouselName,
    retailerName: slide.retailerData?.name,
    itemName: slide.title,
    collectionId: slide.index,
  });
  processDestinationUrl(destination);
}

/**
 * A title of spaces only counts as missing. Then come the big donations header, the retailer's
 * offer, and last an empty line, which holds the place of the title until the retailer is known.
 */
function titleOf(slide: ListedSlide) {
  const { slideTitle, retailerData } = slide;
  if (slideTitle?.trim()) return slideTitle;
  if (isBigDonations(slide)) return BigDonationScreenStrings.header;
  return retailerData ? makeOfferMessage(retailerData.headlineRates) : EMPTY_LINE;
}

/**
 * Promotions of retailers side by side. They show at once: the retailers only add their logos, and the
 * titles that the slides do not have themselves.
 */
export function TenancyCarousel({ content, isRegisteredCharity }: TenancyCarouselProps) {
  const { width, isWide, pageMargin } = useLayout();
  const found = useLoaded(findRetailers, { content, isRegisteredCharity });
  useNewDay(found.renew);
  // While loading this is undefined, and after a failure NONE, so a failed request still settles
  // the carousel and its display gets reported.
  const retailers = ifLoaded(found) ?? (found.isLoading ? undefined : NONE);
  const isSettled = retailers !== undefined;

  // Reads the content and retailers of the latest render, so they need not be dependencies of the
  // effect below, where each change would send the report again.
  const report = useEffectEvent(() => {
    if (content.slides?.length) reportDisplay(content.title, listSlides(content, retailers));
  });
  // Waits for the end of the request because the events carry the retailers' names.
  useEffect(() => {
    if (isSettled) report();
  }, [isSettled]);

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!content.slides?.length) return null;

  const slides = listSlides(content, retailers);
  // Null without a hash, undefined while loading, and '' once settled without a logo: the three
  // cases that TenancyCard tells apart.
  const logoOf = ({ retailerHash, retailerData }: ListedSlide) =>
    retailerHash ? (retailerData?.logoUri ?? (retailers ? '' : undefined)) : null;
  const isAlone = !isWide && slides.length === 1;
  // A single slide on a phone fills the room between the margins. Several are at most 304 wide,
  // and less on a narrow window, so that part of the next one can be seen.
  const phoneWidth = isAlone ? width - 2 * pageMargin : Math.min(width - spacing[64], 304);
  const cards = slides.map((slide) => (
    <TenancyCard
      key={slide.index}
      title={titleOf(slide)}
      subtitle={slide.slideDescription}
      retailerLogo={logoOf(slide)}
      backgroundImage={slide.image?.file?.url}
      onPress={() => follow(slide)}
      slideType={slide.slideType}
      isTablet={isWide}
      width={phoneWidth}
      testId={isAlone ? 'tenancyCard' : undefined}
    />
  ));

  const room = [isWide ? styles.tablet : styles.phone, { paddingHorizontal: pageMargin }];
  if (isAlone) return <View style={[styles.background, room]}>{cards}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.background}
      contentContainerStyle={room}
    >
      {cards}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  background: { backgroundColor: colors.canvas },
  phone: { paddingVertical: spacing[16], gap: spacing[8] },
  tablet: { paddingVertical: spacing[24], gap: spacing[16] },
});
