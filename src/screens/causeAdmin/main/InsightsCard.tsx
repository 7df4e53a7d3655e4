/*
 * Draws a bordered card with an icon and a title, a row for each figure, and an underlined link
 * across the foot. It formats nothing and keeps no state: the caller supplies finished strings in
 * the order in which they are to appear. Each row is a single accessible element, so a screen
 * reader speaks the label and its value together.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { SVG } from '@/components/illustrations';
import { Text } from '@/components/texts/Text';
import { borderRadius, borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type InsightsCardProps = {
  title: string;
  /**
   * The titles serve as React keys and must therefore differ within one card. An empty array
   * leaves the padded area between header and footer without rows.
   */
  summaryData: { title: string; value: string }[];
  footerLabel: string;
  /**
   * Optional, but the footer is drawn as a link with or without it, and then a tap does nothing.
   */
  onFooterTap?: () => void;
};

/** Figures of one month, and the way to further ones. */
export const InsightsCard = ({
  title,
  summaryData,
  footerLabel,
  onFooterTap,
}: InsightsCardProps) => (
  <View style={styles.card}>
    <View style={styles.header}>
      <View>
        <SVG type="Countdown" />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
    <View style={styles.rows}>
      {summaryData.map((row) => (
        <View key={row.title} accessible style={styles.row}>
          <Text style={styles.label}>{row.title}</Text>
          <Text style={styles.value}>{row.value}</Text>
        </View>
      ))}
    </View>
    <Pressable role="link" onPress={onFooterTap} activeOpacity={0.6} style={styles.footer}>
      <Text style={styles.footerLabel}>{footerLabel}</Text>
    </Pressable>
  </View>
);

/**
 * The hidden overflow clips the footer's background to the rounded corners. The automatic left
 * margin pushes a value to the right edge, also when a long label makes it wrap to a line of its
 * own.
 */
const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink50,
    borderRadius: borderRadius[8],
    overflow: 'hidden',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[12],
    padding: spacing[16],
    borderBottomWidth: borderWidth[1],
    borderBottomColor: colors.ink50,
  },
  title: { flexShrink: 1, ...globalStyles.tinyMediumFont, ...globalStyles.colorInk500 },
  rows: { gap: spacing[16], padding: spacing[16] },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing[16] },
  label: { flexShrink: 1, ...globalStyles.miniRegularFont, ...globalStyles.colorInk500 },
  value: {
    ...globalStyles.miniHeavyFont,
    ...globalStyles.colorSemanticInformation,
    marginLeft: 'auto',
  },
  footer: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing[12],
    backgroundColor: colors.monoCanvas,
  },
  footerLabel: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk500,
    textDecorationLine: 'underline',
    textAlign: 'center',
  },
});
