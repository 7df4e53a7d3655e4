/*
 * Provides a pressable card for one figure and the skeleton that stands in its place during
 * loading. Both start from the same card style and accept the same cardStyle, so a caller who
 * passes equal widths to both gets an unchanged layout when the data arrives. The figure comes as
 * text, and the card formats it only when it is money.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { LoadingText } from '@/components/loading/LoadingText';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { currencyFormat } from '@/core/helpers/money';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type CardProps = {
  /**
   * Without a label the pressable card is named by the texts inside it, while the skeleton stops
   * being an accessible element.
   */
  accessibilityLabel?: string;
  /**
   * Both cards fall back to the same id, so a test that looks for the default finds the skeleton
   * as well as the loaded card.
   */
  testID?: string;
  /** Its width. */
  cardStyle?: StyleProp<ViewStyle>;
};

type PerformanceCardProps = CardProps & {
  /**
   * Shown exactly as given unless isCurrency is set, so a count needs its formatting beforehand.
   * Money must arrive as a bare number in text, such as "1250.5", since currencyFormat does the
   * rest.
   */
  amount: string;
  /** The amount is in pounds, and shown as money. */
  isCurrency?: boolean;
  description: string;
  onPress?: () => void;
};

/** The card has a fixed height, so its texts keep their size whatever the phone's font setting. */
const fixedSize = { allowFontScaling: false, overrideFontScaling: 1, numberOfLines: 1 };

/** A figure that leads to its details. */
export const PerformanceCard = ({
  amount,
  isCurrency = false,
  description,
  accessibilityLabel,
  testID = 'PerformanceCard',
  cardStyle,
  onPress,
}: PerformanceCardProps) => (
  <Pressable
    testID={testID}
    role="button"
    aria-label={accessibilityLabel}
    onPress={onPress}
    style={({ pressed }) => [styles.card, styles.figure, cardStyle, pressed && styles.pressed]}
  >
    <View style={styles.texts}>
      <Text {...fixedSize} style={[globalStyles.baseSemiBoldFont, globalStyles.colorInk500]}>
        {isCurrency ? currencyFormat(amount) : amount}
      </Text>
      <Text {...fixedSize} style={[globalStyles.preminiRegularFont, globalStyles.colorInk400]}>
        {description}
      </Text>
    </View>
    <Icon iconSet="zuny-icons" name="chevron-right" size={14} color={colors.ink500} />
  </Pressable>
);

/**
 * Unlike the real card it is a plain View and cannot be pressed. Its two grey shapes sit where the
 * texts and the chevron will be, the latter 14 wide like the icon.
 */
export const LoadingPerformanceCard = ({
  accessibilityLabel,
  testID = 'PerformanceCard',
  cardStyle,
}: CardProps) => (
  <View
    // Several of them speak through what surrounds them.
    accessible={accessibilityLabel !== undefined}
    aria-label={accessibilityLabel}
    testID={testID}
    style={[styles.card, cardStyle]}
  >
    <LoadingText type="header" containerStyle={styles.skeletonTexts} />
    <View style={styles.skeletonChevron} />
  </View>
);

/**
 * The width is only a default, as cardStyle follows it in both cards. The pressed style comes last
 * of all, so its background wins over the white one and over any that cardStyle sets.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    // The skeleton's too: nothing moves when the figures arrive.
    height: 74,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing[16],
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink50,
    borderRadius: borderRadius[8],
  },
  figure: { gap: spacing[8] },
  pressed: { backgroundColor: colors.monoCanvas },
  texts: { flexShrink: 1 },
  skeletonTexts: { width: '60%', gap: spacing[4] },
  skeletonChevron: {
    width: 14,
    height: 14,
    borderRadius: borderRadius[2],
    backgroundColor: colors.ink50,
  },
});
