/*
 * Draws the text blocks of a content page and the line that parts them. The three text blocks take
 * alignment and colour from the content through `textStyle`, which has a default for a value that
 * is missing or unknown, and `column` limits their width on a tablet. The line takes its colour
 * from the content in the same way.
 */
import { StyleSheet, View, type TextStyle } from 'react-native';

import { Text } from '@/components/texts/Text';
import { contentColour } from '@/core/content/colours';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { BlockProps, ModularPlatform } from './blocks';

export type TextEntry = { text?: string; alignment?: string | null; colour?: string | null };

const ALIGNMENTS = ['left', 'center', 'right', 'justify'] as const;

/**
 * "RIGHT" becomes "right", while "middle", null or nothing gives "left".
 */
const textStyle = ({ alignment, colour }: TextEntry): TextStyle => ({
  textAlign: ALIGNMENTS.find((known) => known === alignment?.toLowerCase()) ?? 'left',
  color: contentColour(colour) ?? colors.ink500,
});

/**
 * On a phone this is `false`, which React Native skips in a list of styles.
 */
const column = ({ isTablet }: ModularPlatform) => isTablet && styles.tabletColumn;

/**
 * The bar has no width of its own: it stretches to the container, which is as wide as the words.
 * With the border below, it makes two stripes.
 */
export const Title = ({ data, platform }: BlockProps<TextEntry>) => (
  <View testID="modularTitleContainer" style={[styles.title, column(platform)]}>
    <Text
      testID="modularTitle"
      role="heading"
      style={[globalStyles.largeMediumFont, textStyle(data)]}
    >
      {data.text}
    </Text>
    <View style={styles.bar} />
  </View>
);

export const Subtitle = ({ data, platform }: BlockProps<TextEntry>) => (
  <Text
    testID="modularSubtitle"
    style={[globalStyles.baseRegularFont, textStyle(data), column(platform)]}
  >
    {data.text}
  </Text>
);

export const BodyText = ({ data, platform }: BlockProps<TextEntry>) => (
  <Text
    testID="modularBodyText"
    style={[globalStyles.tinyLightFont, textStyle(data), column(platform)]}
  >
    {data.text}
  </Text>
);

/**
 * The full width has to be given, as a block aligns its content to the start and an empty view
 * would shrink to nothing.
 */
export const HorizontalLine = ({ data }: BlockProps<{ colour?: string | null }>) => (
  <View
    testID="modularHorizontalLine"
    style={[styles.line, { backgroundColor: contentColour(data.colour) ?? colors.ink100 }]}
  />
);

const styles = StyleSheet.create({
  tabletColumn: { maxWidth: 640 },
  title: {
    paddingBottom: spacing[4],
    borderBottomWidth: 4,
    borderBottomColor: colors.primary,
  },
  bar: { height: 4, marginTop: spacing[8], backgroundColor: colors.primary },
  line: { width: '100%', height: 1 },
});
