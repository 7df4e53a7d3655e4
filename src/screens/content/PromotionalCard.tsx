/*
 * Draws a tappable promotion from the settings of a content entry: an optional picture, with the
 * texts and a drawn button above it. One width and height are worked out first and shared by the
 * card and its picture, while the box of texts takes the height as its least. Whether there are
 * any words to show then decides whether the card needs its label and what CachedImage is told
 * about its part in the card. Colours pass through contentColour before they reach a style.
 */
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { contentColour } from '@/core/content/colours';
import { borderRadius, borderWidth, spacing } from '@/theme';
import { fontFamilyStyles } from '@/theme/textStyles';

import { BannerCard } from './BannerCard';
import { CachedImage } from './CachedImage';

type PromotionalCardProps = {
  title?: string;
  subTitle?: string;
  textColor?: string;
  /** "Left", "Right"; anything else centres. */
  textAlignment?: string;
  backgroundColour?: string;
  backgroundImage?: string | null;
  showButton?: boolean;
  /** A filled button rather than an outlined one. */
  solidButton?: boolean;
  buttonText?: string;
  buttonColour?: string;
  buttonTextColour?: string;
  onPress: () => void;
  isTabletImage: boolean;
  isPortraitImage: boolean;
  /** The card has the size that it has on a phone. */
  smallTabletImage?: boolean;
  /** Names a card without words. */
  accessibilityLabel: string;
};

/**
 * The height follows from it as well: 343 / 3 rounds to 114.
 */
const SMALL_CARD_WIDTH = 343;

type Alignment = { alignItems: ViewStyle['alignItems']; textAlign: TextStyle['textAlign'] };

const CENTRED: Alignment = { alignItems: 'center', textAlign: 'center' };
/**
 * Keys match by exact case, so "left" centres just as the default '' does.
 */
const ALIGNMENTS: Record<string, Alignment> = {
  Left: { alignItems: 'flex-start', textAlign: 'left' },
  Right: { alignItems: 'flex-end', textAlign: 'right' },
};

/** A promotion of the content service: a picture or colour, two lines of text and a button. */
export function PromotionalCard({
  title,
  subTitle,
  textColor,
  textAlignment = '',
  backgroundColour,
  backgroundImage,
  showButton,
  solidButton,
  buttonText,
  buttonColour,
  buttonTextColour,
  onPress,
  isTabletImage,
  smallTabletImage,
  accessibilityLabel,
}: PromotionalCardProps) {
  const window = useLayout();
  // Both flags are needed: smallTabletImage changes nothing unless isTabletImage is set too.
  const isSmall = isTabletImage && smallTabletImage;
  const width = isSmall ? SMALL_CARD_WIDTH : window.width - 2 * window.pageMargin;
  // A third of the whole window, not of the card, whose width has lost its margins. A window of
  // 375 with margins of 16 gives a card 343 wide and 125 high.
  const height = Math.round((isSmall ? SMALL_CARD_WIDTH : window.width) / 3);
  const color = contentColour(textColor);
  const borderColor = contentColour(buttonColour);
  // An entry can ask for a button without giving it a text; none is drawn then, and it does not
  // count as words either.
  const hasButton = Boolean(showButton && buttonText);
  // With words the label is left out, since it would be read in place of the texts. A card with
  // only a picture or a colour has nothing else to be named by.
  const hasWords = Boolean(title || subTitle || hasButton);
  const { alignItems, textAlign } = ALIGNMENTS[textAlignment] ?? CENTRED;

  return (
    <BannerCard
      width={width}
      height={height}
      testID="promotionalCard"
      accessibilityLabel={hasWords ? undefined : accessibilityLabel}
      backgroundColor={contentColour(backgroundColour)}
      onPress={onPress}
    >
      {backgroundImage ? (
        <CachedImage
          source={{ uri: backgroundImage }}
          isGround={hasWords}
          resizeMode="stretch"
          style={[styles.picture, { width, height }]}
        />
      ) : null}
      <View style={[styles.texts, { minHeight: height, alignItems }]}>
        {title ? <Text style={[styles.title, { color, textAlign }]}>{title}</Text> : null}
        {subTitle ? <Text style={[styles.subTitle, { color, textAlign }]}>{subTitle}</Text> : null}
        {hasButton ? (
          // Only drawn: whoever taps it taps the card, which leads to the same place.
          <View
            style={[
              styles.button,
              { borderColor },
              solidButton && { backgroundColor: borderColor },
            ]}
          >
            <Text style={[styles.label, { color: contentColour(buttonTextColour) }]}>
              {buttonText?.toUpperCase()}
            </Text>
          </View>
        ) : null}
      </View>
    </BannerCard>
  );
}

/**
 * The picture is taken out of the flow so that the texts lie over it. The texts have only a least
 * height, so long ones can outgrow the height set on the picture; its minHeight of 100% lets it
 * grow with its parent.
 */
const styles = StyleSheet.create({
  picture: { position: 'absolute', minHeight: '100%', borderRadius: borderRadius[4] },
  texts: {
    justifyContent: 'center',
    paddingHorizontal: spacing[16],
    paddingVertical: spacing[8],
  },
  title: {
    ...fontFamilyStyles.fontSemiBold,
    fontSize: 18,
    lineHeight: 24,
    paddingBottom: spacing[2],
  },
  subTitle: {
    ...fontFamilyStyles.fontRegular,
    fontSize: 12,
    lineHeight: 16,
    paddingBottom: spacing[4],
  },
  button: {
    borderWidth: borderWidth[1],
    borderRadius: borderRadius[4],
    paddingHorizontal: spacing[8],
    paddingVertical: spacing[4],
  },
  label: { ...fontFamilyStyles.fontSemiBold, fontSize: 12, lineHeight: 16 },
});
