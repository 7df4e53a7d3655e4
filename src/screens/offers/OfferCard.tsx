/*
 * Draws one offer as a card: picture and logo on top, then pill, title and description, then the
 * voucher and the terms link where they are given. The card's own state is whether the code has
 * just been copied; what a press leads to comes in through callbacks. The inner button and the
 * area around it share one set of press handlers, so either scales the whole card and calls
 * onItemPress. Copying the code redraws the card but not the memoized picture part.
 */
import { memo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { DismissibleSnackbar } from '@/components/messages/DismissibleSnackbar';
import { InfoPill } from '@/components/texts/InfoPill';
import { Link } from '@/components/buttons/Link';
import { LogoImage } from '@/components/pictures/LogoImage';
import { OfferDetails } from '@/components/cards/OfferDetails';
import { Text } from '@/components/texts/Text';
import { useScaleAnimation } from '@/components/buttons/useScaleAnimation';
import { Picture } from '@/platform/picture';
import { CachedImage } from '@/screens/content';
import { OffersScreenStrings } from '@/strings/offers';
import { SnackbarStrings } from '@/strings/shared';
import { borderRadius, colors, spacing } from '@/theme';
import { lightShadow } from '@/theme/shadows';
import { globalStyles } from '@/theme/textStyles';

import { pickFallbackPicture } from './fallbackPictures';

type OfferCardProps = {
  /**
   * Without it the logo area stays, with a null source and the test id "EmptyOfferLogo".
   */
  logoUrl?: string;
  /** What the logo says. */
  retailerName?: string;
  /**
   * Decides three things together: which picture is drawn, how large the logo is and where it
   * stands.
   */
  backgroundUrl?: string;
  offerTitle?: string;
  offerDescription?: string;
  /**
   * Without a code there is no voucher part, and offerExpiry is not shown either.
   */
  offerCode?: string;
  offerExpiry?: string | null;
  pillText?: string;
  /**
   * Without it both press areas are disabled, so the card doesn't scale under a finger; the
   * voucher and the terms link still work.
   */
  onItemPress?: () => void;
  /** Shows the link to the offer's terms. */
  onLinkPress?: () => void;
  accessibilityLabel?: string;
  /**
   * The outer view adds a suffix: "OfferCard-2" gives "OfferCard-2Container".
   */
  testID?: string;
  /**
   * Wanted width, raised to CARD_WIDTH if smaller and then cut to the window less two page
   * margins. With margins of 16, a window of 360 leaves 328, so a card of 343 is drawn at 328.
   */
  width?: number;
};

/**
 * Both the default and the least width; only a lack of room makes a card narrower.
 */
const CARD_WIDTH = 343;
/**
 * Shared by the area and the picture in it, so that the picture fills the area exactly.
 */
const PICTURE_HEIGHT = 208;

/**
 * The logo stands in a corner of the offer's own picture, and large on a fallback picture. That one
 * is chosen with every drawing: it must not change because a voucher code has been copied.
 */
const CardPicture = memo(function CardPicture({
  logoUrl,
  retailerName,
  backgroundUrl,
}: Pick<OfferCardProps, 'logoUrl' | 'retailerName' | 'backgroundUrl'>) {
  // Goes with the choice of cornerLogo or largeLogo below. With a top of 24, the large logo of 160
  // leaves 24 under it in the height of 208, which centres it; a change to one of these numbers
  // needs the others changed too.
  const logoSize = backgroundUrl ? 80 : 160;
  return (
    <View style={styles.pictureArea}>
      {backgroundUrl ? (
        <CachedImage source={{ uri: backgroundUrl }} style={styles.picture} />
      ) : (
        <Picture source={pickFallbackPicture()} accessible={false} style={styles.picture} />
      )}
      <View
        testID={logoUrl ? 'OfferLogo' : 'EmptyOfferLogo'}
        role={retailerName ? 'img' : undefined}
        aria-label={retailerName}
        style={[styles.logo, backgroundUrl ? styles.cornerLogo : styles.largeLogo]}
      >
        <LogoImage
          type="brand"
          width={logoSize}
          height={logoSize}
          source={logoUrl ? { uri: logoUrl } : null}
          containerBackgroundColor={colors.white}
        />
      </View>
    </View>
  );
});

/** An offer of a retailer: its picture, what it gives, and its voucher and terms if it has any. */
export function OfferCard({
  logoUrl,
  retailerName,
  backgroundUrl,
  offerTitle,
  offerDescription,
  offerCode,
  offerExpiry,
  pillText,
  onItemPress,
  onLinkPress,
  accessibilityLabel,
  testID = 'OfferCard',
  width = CARD_WIDTH,
}: OfferCardProps) {
  const { width: windowWidth, pageMargin } = useLayout();
  // A small phone has less room than a card would like.
  const room = windowWidth - 2 * pageMargin;
  const { scale, scaleDown, scaleUp } = useScaleAnimation();
  // Lives in the card, so each card of a list shows its own message. A second copy while the
  // message is open changes nothing.
  const [isCodeCopied, setIsCodeCopied] = useState(false);

  // Spread into both Pressables below, so that they can't differ in what they do or in when they
  // are disabled.
  const press = {
    disabled: !onItemPress,
    onPress: onItemPress,
    onPressIn: scaleDown,
    onPressOut: scaleUp,
  };
  // The scale sits on the outermost view, so voucher and links shrink and grow with the rest. The
  // voucher and the terms link are siblings of the inner button, not children, which keeps them
  // out of its label.
  return (
    <Animated.View
      testID={`${testID}Container`}
      style={[
        styles.card,
        { width: Math.min(Math.max(width, CARD_WIDTH), room), transform: [{ scale }] },
      ]}
    >
      {/* The card takes presses anywhere; for screen readers the offer is a button beside its links. */}
      <Pressable testID={testID} accessible={false} tabIndex={-1} {...press} style={styles.fill}>
        <Pressable role="button" aria-label={accessibilityLabel} {...press}>
          <CardPicture
            logoUrl={logoUrl}
            retailerName={retailerName}
            backgroundUrl={backgroundUrl}
          />
          <View style={styles.texts}>
            {pillText ? <InfoPill text={pillText} textStyle={globalStyles.colorWhite} /> : null}
            <Text style={styles.title}>{offerTitle}</Text>
            <Text style={styles.description}>{offerDescription}</Text>
          </View>
        </Pressable>
        {offerCode ? (
          <OfferDetails
            code={offerCode}
            expiry={offerExpiry}
            onCopyPress={() => setIsCodeCopied(true)}
            containerStyle={styles.voucher}
          />
        ) : null}
        {onLinkPress && (
          <Link
            testID="TermsLink"
            text={OffersScreenStrings.viewTerms}
            iconName="arrow-right"
            onPress={onLinkPress}
            containerStyle={styles.terms}
          />
        )}
      </Pressable>
      {isCodeCopied && (
        <DismissibleSnackbar
          text={SnackbarStrings.textCopied}
          onDismiss={() => setIsCodeCopied(false)}
        />
      )}
    </Animated.View>
  );
}

/**
 * The card doesn't clip what it holds, so pictureArea and picture round their own top corners; all
 * three must use the same radius. The two flexGrow values let a card fill a taller cell, and that
 * spare height is what the terms link's auto margin takes up.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    backgroundColor: colors.white,
    borderRadius: borderRadius[8],
    ...lightShadow,
  },
  fill: { flexGrow: 1, paddingBottom: spacing[8] },
  pictureArea: {
    height: PICTURE_HEIGHT,
    backgroundColor: colors.monoCanvas,
    borderTopLeftRadius: borderRadius[8],
    borderTopRightRadius: borderRadius[8],
  },
  picture: {
    width: '100%',
    height: PICTURE_HEIGHT,
    borderTopLeftRadius: borderRadius[8],
    borderTopRightRadius: borderRadius[8],
  },
  logo: { position: 'absolute' },
  cornerLogo: { top: spacing[16], left: spacing[16] },
  largeLogo: { top: spacing[24], alignSelf: 'center' },
  texts: { paddingTop: spacing[24], paddingHorizontal: spacing[16], gap: spacing[8] },
  title: { ...globalStyles.tinyRegularFont, ...globalStyles.colorInk500 },
  description: { ...globalStyles.miniLightFont, ...globalStyles.colorInk400 },
  voucher: { marginTop: spacing[16], marginHorizontal: spacing[16] },
  // At the card's foot, whatever the cards beside it need.
  terms: {
    alignSelf: 'flex-start',
    marginTop: 'auto',
    paddingTop: spacing[16],
    marginHorizontal: spacing[16],
  },
});
