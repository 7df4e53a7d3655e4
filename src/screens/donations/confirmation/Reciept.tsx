/*
 * Draws a receipt: the amount with its state and logo, a dashed tear line between two notches,
 * rows of details, and a band for the id. It keeps no state; what is drawn follows from the props.
 * A detail row is left out when its text is missing or empty, while the band is left out just when
 * the id is undefined. The state decides both the pill's colours and whether the amount is struck
 * through.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import Svg, { Line, Path } from 'react-native-svg';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { Icon } from '@/components/pictures/Icon';
import { Image, type ImageSource } from '@/components/pictures/Image';
import { InfoPill } from '@/components/texts/InfoPill';
import { LINE_SLOP, Text } from '@/components/texts/Text';
import { DonationConfirmationStrings as strings } from '@/strings/donations';
import { borderRadius, borderWidth, colors, height, spacing, textColors } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type RecieptProps = {
  /**
   * Shown as it comes, so it must already be formatted. It stays on one line, and its letters
   * shrink when it is too long.
   */
  amount: string;
  donationText: string;
  /** The service's word for it. */
  donationState?: string;
  /**
   * Not enough by itself: the pill also needs a donationState that isn't empty.
   */
  showDonationStatePill?: boolean;
  showRetailerImage?: boolean;
  /**
   * Needs showRetailerImage as well; null and undefined both leave the logo and its frame out.
   */
  retailerImage?: ImageSource | null;
  /**
   * Changes the frame around the logo, not the image, which stays 56 by 56.
   */
  imageContainer?: StyleProp<ViewStyle>;
  /**
   * Cut off after one line, on the right of its label or below it.
   */
  retailerName?: string;
  purchaseDate?: string;
  /**
   * This text is also part of the button's spoken label, after the description of the row.
   */
  amountSpent?: string;
  /**
   * Affects the icon alone; the amount is drawn as a button with or without it.
   */
  showInfoIcon?: boolean;
  /**
   * Runs on a press anywhere on the amount and its icon, not just on the icon.
   */
  onInfoIconPress?: () => void;
  /** Adds a band with the id at the foot. */
  transactionId?: string;
  recieptContainer?: StyleProp<ViewStyle>;
};

/** Each with words that can be read on it. */
const PILLS: Record<string, { backgroundColor: string; textStyle: TextStyle } | undefined> = {
  Pending: { backgroundColor: colors.semanticWarning, textStyle: { color: colors.overlaySolid } },
  Declined: { backgroundColor: textColors.error, textStyle: globalStyles.colorWhite },
};
/**
 * Taken through ?? for a state that PILLS has no entry for. The keys are matched exactly, so
 * "pending" in small letters would get these colours and not those of "Pending".
 */
const USUAL_PILL = { backgroundColor: textColors.success, textStyle: globalStyles.colorWhite };

/** Half a circle bitten out of the card's edge. */
const Notch = ({ side }: { side: 'left' | 'right' }) => (
  <Svg width={16} height={32} viewBox="0 0 16 32" style={notchPlaces[side]}>
    <Path
      d={side === 'left' ? 'M0 .5a15.5 15.5 0 0 1 0 31' : 'M16 .5a15.5 15.5 0 0 0 0 31'}
      fill={colors.white}
      stroke={colors.ink100}
    />
  </Svg>
);

/**
 * The order matters, as later children are painted over earlier ones: the patches come last to
 * cover the card's border where the notches open. The dashes take 80% of the width, so in a strip
 * of 300 they span 240 and leave 30 on each side, clear of the notches' 16.
 */
const TearLine = () => (
  <View style={styles.tear}>
    <Svg width="80%" height={2}>
      <Line x1="0" y1="1" x2="100%" y2="1" stroke={colors.ink100} strokeDasharray="6 6" />
    </Svg>
    <Notch side="left" />
    <Notch side="right" />
    {/* The card's own border must not close the notches. */}
    <View style={[styles.patch, styles.leftPatch]} />
    <View style={[styles.patch, styles.rightPatch]} />
  </View>
);

/** A name that has less room beside its label goes below it. */
const SHORT_NAME = 120;

/** What is known about one donation, as a till receipt. */
export function Reciept({
  amount,
  donationText,
  donationState,
  showDonationStatePill = false,
  showRetailerImage = false,
  retailerImage,
  imageContainer,
  retailerName,
  purchaseDate,
  amountSpent,
  showInfoIcon = false,
  onInfoIconPress,
  transactionId,
  recieptContainer,
}: RecieptProps) {
  // The room a name needs grows with the reader's letters: at a scale of 1.5 it must have 120 *
  // 1.5 = 180 beside its label, or the row wraps.
  const { fontScale } = useLayout();
  // The raw word is compared, not a translated one, so the caller must pass the state exactly as
  // the PILLS keys spell it.
  const isDeclined = donationState === 'Declined';
  // False for other states, which React Native skips in a style list. It stands after the text's
  // own style so that its colour wins; the strike goes on the amount alone.
  const greyed = isDeclined && styles.greyed;
  return (
    <View style={[styles.card, recieptContainer]}>
      <View style={styles.top}>
        <View style={styles.amounts}>
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            style={[styles.amount, greyed, isDeclined && styles.struck]}
          >
            {amount}
          </Text>
          <Text style={[styles.donationText, greyed]}>{donationText}</Text>
        </View>
        {showDonationStatePill && donationState ? (
          <InfoPill text={donationState} {...(PILLS[donationState] ?? USUAL_PILL)} />
        ) : null}
        {showRetailerImage && retailerImage ? (
          <View testID="retailer-image" style={[styles.logo, imageContainer]}>
            <Image
              source={retailerImage}
              width={56}
              height={56}
              placeHolderImageIcon="department-stores"
            />
          </View>
        ) : null}
      </View>
      <TearLine />
      <View style={styles.details}>
        {retailerName ? (
          <View style={styles.row}>
            <Text style={styles.label}>{strings.Retailer}</Text>
            <Text
              numberOfLines={1}
              style={[styles.value, styles.name, { minWidth: SHORT_NAME * fontScale }]}
            >
              {retailerName}
            </Text>
          </View>
        ) : null}
        {purchaseDate ? (
          <View style={styles.row}>
            <Text style={styles.label}>{strings.purchaseDate}</Text>
            <Text style={[styles.value, styles.atEnd]}>{purchaseDate}</Text>
          </View>
        ) : null}
        {amountSpent ? (
          <View style={styles.row}>
            <Text style={[styles.label, styles.longLabel]}>{strings.amountSpentDesc}</Text>
            <Pressable
              role="button"
              aria-label={`${strings.amountSpentDesc} ${amountSpent}`}
              hitSlop={LINE_SLOP}
              onPress={onInfoIconPress}
              activeOpacity={0.5}
              style={[styles.spent, styles.atEnd]}
            >
              <Text style={styles.value}>{amountSpent}</Text>
              {showInfoIcon && (
                <Icon
                  iconSet="zuny-icons"
                  name="semantic-info"
                  size={height[16]}
                  color={colors.semanticInformation}
                />
              )}
            </Pressable>
          </View>
        ) : null}
      </View>
      {transactionId !== undefined && (
        <View style={styles.band}>
          <Text style={styles.label}>
            {strings.transactionId}: {transactionId}
          </Text>
          <Icon iconSet="zuny-icons" name="copy" size={height[16]} color={colors.ink400} />
        </View>
      )}
    </View>
  );
}

/**
 * The top has 16 of padding above and none below, so a logo of 72 exactly fills its minHeight of
 * 88, and the card is as tall without a logo. The tear strip is 32 high and a patch 30, starting
 * at 1, so the ends of each notch still meet the border. In the rows, the automatic left margin of
 * atEnd keeps a value at the right even when it has wrapped below its label.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[8],
  },
  top: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    padding: spacing[16],
    paddingBottom: 0,
    minHeight: 88,
  },
  amounts: { flexShrink: 1 },
  amount: { ...globalStyles.zunyXlSemiBoldFont, ...globalStyles.colorInk500 },
  donationText: { ...globalStyles.miniRegularFont, ...globalStyles.colorInk400 },
  greyed: { color: colors.ink300 },
  struck: { textDecorationLine: 'line-through' },
  logo: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
  },
  // The border lies outside of what is in the card.
  tear: { height: 32, alignItems: 'center', justifyContent: 'center', marginHorizontal: -1 },
  patch: { position: 'absolute', top: 1, width: 2, height: 30, backgroundColor: colors.white },
  leftPatch: { left: -1 },
  rightPatch: { right: -1 },
  details: { padding: spacing[16], paddingTop: spacing[8], gap: spacing[12] },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing[8],
  },
  atEnd: { marginLeft: 'auto' },
  label: { ...globalStyles.preminiRegularFont, ...globalStyles.colorInk400 },
  longLabel: { flexShrink: 1 },
  value: { ...globalStyles.preminiSemiBoldFont, ...globalStyles.colorInk500 },
  name: { flex: 1, textAlign: 'right' },
  spent: { flexDirection: 'row', alignItems: 'center', gap: spacing[4] },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing[8],
    paddingVertical: spacing[12],
    borderTopWidth: borderWidth[1],
    borderTopColor: colors.ink100,
  },
});

/**
 * Absolute, so the notches take no room from the centred dashes. The keys must match the values of
 * side, by which Notch looks its place up.
 */
const notchPlaces = StyleSheet.create({
  left: { position: 'absolute', left: 0 },
  right: { position: 'absolute', right: 0 },
});
