/*
 * Draws a centred header with a caption, an amount and a link below it. The caller supplies the
 * amount as finished text, and leaving it out puts a pulsing block in its place while caption and
 * link stay usable. One size setting governs both the block and the text.
 */
import { StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import { SVG, SvgType } from '@/components/illustrations';
import { LoadingContent } from '@/components/loading/LoadingContent';
import { Skeleton } from '@/components/loading/Skeleton';
import { Text } from '@/components/texts/Text';
import { borderRadius, colors, lineHeight, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type DonationHeaderProps = {
  /** As display text; a pulsing block stands for an amount that is on its way. */
  amountRaised: { amount?: string; placeholder: string };
  /**
   * 'large' changes the font of the amount and the height of the block that stands in for it, and
   * nothing else.
   */
  amountRaisedSize?: 'regular' | 'large';
  linkText: string;
  linkOnPress: () => void;
  paddingHorizontal?: number;
};

/** What a cause has raised, at the head of its payments. */
export function DonationHeader({
  amountRaised: { amount, placeholder },
  amountRaisedSize = 'regular',
  linkText,
  linkOnPress,
  paddingHorizontal = spacing[16],
}: DonationHeaderProps) {
  // Used in both branches below, so that the block has the line height of the matching size and
  // the header hardly moves when the amount arrives.
  const isLarge = amountRaisedSize === 'large';
  // Only `undefined` counts as on its way: '£0.00' or an empty string is drawn as text. A long
  // amount shrinks to stay on its single line instead of wrapping.
  return (
    <View testID="DonationHeaderContainer" style={[styles.header, { paddingHorizontal }]}>
      <View>
        <Text style={[globalStyles.tagMediumFont, globalStyles.colorInk500]}>{placeholder}</Text>
        <View style={styles.rays}>
          <SVG type={SvgType.Ting} svgProps={{ testID: 'SvgComponent' }} />
        </View>
      </View>
      {amount === undefined ? (
        <Skeleton>
          <LoadingContent
            visible
            containerStyle={[
              styles.skeleton,
              { height: isLarge ? lineHeight.zuny2Xl : lineHeight.zunyBase },
            ]}
          />
        </Skeleton>
      ) : (
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[
            isLarge ? globalStyles.zuny2xlLightFont : globalStyles.baseRegularFont,
            globalStyles.colorInk500,
          ]}
        >
          {amount}
        </Text>
      )}
      <Link text={linkText} iconName="arrow-right" onPress={linkOnPress} />
    </View>
  );
}

/**
 * `rays` is positioned absolutely, so the drawing takes no room and the caption stays centred. The
 * negative offsets push it past the caption's top right corner.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    gap: spacing[8],
    paddingVertical: spacing[24],
    backgroundColor: colors.canvas,
  },
  rays: { position: 'absolute', top: -12, right: -18, transform: [{ scale: 0.45 }] },
  skeleton: { width: 160, borderRadius: borderRadius[4] },
});
