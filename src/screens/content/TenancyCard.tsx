/*
 * Draws one slide in one of three forms: a picture alone for big donations, two halves side by
 * side on a tablet, or a picture above the texts on a phone. TenancyCard chooses the form and the
 * size, then hands the remaining props and that size to the chosen component. All three take the
 * same props and use what they need. The pressable around them carries the press, the scale
 * animation and, where the form shows no text, the name.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Breakpoint } from '@/components/layout/Breakpoint';
import { curveLineImages } from '@/components/cards/curveLineImages';
import { Html } from '@/components/texts/Html';
import { LogoImage } from '@/components/pictures/LogoImage';
import { Text } from '@/components/texts/Text';
import { useScaleAnimation } from '@/components/buttons/useScaleAnimation';
import { BIG_DONATIONS_SLIDE_TYPE } from '@/core/store/slices/retailerDetails';
import { Picture } from '@/platform/picture';
import { borderRadius, colors, spacing } from '@/theme';
import { LOGO_IMAGE_PADDING } from '@/theme/logoPadding';
import { lightShadow } from '@/theme/shadows';
import { globalStyles } from '@/theme/textStyles';

import { CachedImage } from './CachedImage';

type TenancyCardProps = {
  backgroundImage?: string | null;
  title: string;
  /** HTML. */
  subtitle?: string;
  /** Null for a slide without a retailer, empty when theirs has none, and missing until it is known. */
  retailerLogo?: string | null;
  onPress: () => void;
  /** Of the phone's forms. */
  width?: number;
  isTablet?: boolean;
  testId?: string;
  slideType?: string;
};

/** Of a card on a phone, which is as wide as high where the window is not too narrow. */
const PHONE_SIDE = 304;
/**
 * Of the least height of 304 this leaves 144 for the logo, title and subtitle; longer texts make
 * the card higher.
 */
const PHONE_PICTURE_HEIGHT = 160;
const TABLET_WIDTH = 640;
const TABLET_HEIGHT = 240;
const TABLET_LOGO_SIZE = 80;

/**
 * Every form gets these props, so that TenancyCard can swap one for another without knowing which
 * it draws.
 */
type ContentProps = Pick<
  TenancyCardProps,
  'backgroundImage' | 'title' | 'subtitle' | 'retailerLogo'
> & { width: number; minHeight: number };

/**
 * Tells three cases apart: null draws nothing, undefined keeps a white square of the same size so
 * that nothing moves when the logo arrives, and '' passes a null source to LogoImage. Testing for
 * falsy values alone would merge them.
 */
function Logo({ address, size }: { address?: string | null; size: number }) {
  if (address === null) return null;
  if (address === undefined) return <View style={[styles.logo, { width: size, height: size }]} />;
  return (
    <LogoImage
      type="brand"
      width={size}
      height={size}
      source={address ? { uri: address } : null}
      containerBackgroundColor={colors.white}
    />
  );
}

/**
 * Without HTML nothing is drawn. The null onLinkPress is passed on purpose to Html, as the whole
 * card is already one thing to press.
 */
const Subtitle = ({ html }: { html?: string }) =>
  html ? (
    <Html html={html} fontStyle={styles.subtitle} tagsStyles={subtitleTags} onLinkPress={null} />
  ) : null;

/**
 * The box around the logo is left out for null, because it stands in the flow and its bottom
 * margin would push the title down. An undefined logo keeps the box.
 */
const TabletContent = ({ backgroundImage, title, subtitle, retailerLogo }: ContentProps) => (
  <View style={styles.halves}>
    <View style={styles.tabletDetails}>
      {retailerLogo !== null && (
        <View style={styles.tabletLogo}>
          <Logo address={retailerLogo} size={TABLET_LOGO_SIZE} />
        </View>
      )}
      <Text style={styles.tabletTitle}>{title}</Text>
      <Subtitle html={subtitle} />
    </View>
    <View style={styles.tabletPicture}>
      <CachedImage source={{ uri: backgroundImage }} style={StyleSheet.absoluteFill} />
      <Picture
        source={curveLineImages[Breakpoint.Breakpoint375]}
        resizeMode="contain"
        accessible={false}
        style={styles.curve}
      />
    </View>
  </View>
);

/**
 * The least height serves as a fixed one here, since there is no text that could make the card
 * grow. The title is not drawn.
 */
const BigDonationsContent = ({ backgroundImage, width, minHeight }: ContentProps) => (
  <CachedImage
    source={{ uri: backgroundImage }}
    style={[styles.rounded, { width, height: minHeight }]}
  />
);

/**
 * The box around the logo can stay even when the logo is null: it is positioned absolutely and
 * takes no room from the texts.
 */
const PhoneContent = ({ backgroundImage, title, subtitle, retailerLogo, width }: ContentProps) => (
  <>
    <CachedImage
      source={{ uri: backgroundImage }}
      style={[styles.roundedTop, { width, height: PHONE_PICTURE_HEIGHT }]}
    />
    <View style={styles.phoneDetails}>
      <View style={styles.phoneLogo}>
        <Logo address={retailerLogo} size={56} />
      </View>
      <Text style={styles.phoneTitle}>{title}</Text>
      <Subtitle html={subtitle} />
    </View>
  </>
);

/** One slide of a tenancy carousel. */
export function TenancyCard({
  onPress,
  width = PHONE_SIDE,
  isTablet = false,
  testId,
  slideType = 'tenancy',
  ...content
}: TenancyCardProps) {
  const { scale, scaleDown, scaleUp } = useScaleAnimation();
  // The type is looked at before the device, so a big donations slide keeps its picture-only form
  // on a tablet too.
  const isBigDonations = slideType === BIG_DONATIONS_SLIDE_TYPE;
  const Content = isBigDonations ? BigDonationsContent : isTablet ? TabletContent : PhoneContent;
  // That form has no half for texts, so on a tablet it is 320 wide instead of 640, at the same
  // height of 240.
  const tabletWidth = isBigDonations ? TABLET_WIDTH / 2 : TABLET_WIDTH;
  // The width prop counts only on a phone; a tablet ignores it. A narrower phone card, say 296
  // wide, still has the least height of 304.
  const size = isTablet
    ? { width: tabletWidth, minHeight: TABLET_HEIGHT }
    : { width, minHeight: PHONE_SIDE };
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Pressable
        testID={testId}
        role="button"
        // Its picture says it all, to those who see it.
        aria-label={isBigDonations ? content.title : undefined}
        onPress={() => onPress()}
        onPressIn={scaleDown}
        onPressOut={scaleUp}
        style={[styles.card, size]}
      >
        <Content {...content} {...size} />
      </Pressable>
    </Animated.View>
  );
}

/**
 * Applies to the paragraphs inside the subtitle's HTML; the zero margin keeps them from adding
 * space of their own.
 */
const subtitleTags = { p: { ...globalStyles.colorInk400, margin: 0 } };

/**
 * The pictures round their own corners with the same radius as the card: all four for big
 * donations, the upper two on a phone and the right two on a tablet. Change these together with
 * the radius of the card.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderRadius: borderRadius[8],
    ...lightShadow,
    elevation: 8,
  },
  subtitle: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk400 },
  logo: { borderRadius: borderRadius[4], backgroundColor: colors.white },
  rounded: { borderRadius: borderRadius[8] },
  roundedTop: {
    borderTopLeftRadius: borderRadius[8],
    borderTopRightRadius: borderRadius[8],
  },
  halves: { flexGrow: 1, flexDirection: 'row' },
  tabletDetails: { width: '50%', padding: spacing[24] },
  // In line with the text, whatever its box keeps free around it.
  tabletLogo: {
    alignItems: 'flex-start',
    marginLeft: -LOGO_IMAGE_PADDING[TABLET_LOGO_SIZE],
    marginBottom: spacing[16],
  },
  tabletTitle: { ...globalStyles.tinySemiBoldFont, ...globalStyles.colorInk500 },
  tabletPicture: {
    width: '50%',
    overflow: 'hidden',
    borderTopRightRadius: borderRadius[8],
    borderBottomRightRadius: borderRadius[8],
  },
  curve: {
    ...StyleSheet.absoluteFill,
    transform: [{ translateX: -150 }, { rotate: '90deg' }],
  },
  phoneDetails: {
    paddingTop: spacing[40],
    paddingHorizontal: spacing[12],
    paddingBottom: spacing[24],
  },
  phoneLogo: { position: 'absolute', top: -spacing[32], left: spacing[12] },
  phoneTitle: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500 },
});
