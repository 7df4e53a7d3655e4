/*
 * Draws a coloured strip with an icon and heading in one row and a link beneath. It keeps no state
 * and hands linkOnPress straight to the link, so the strip itself doesn't react to a press.
 */
import { StyleSheet, View } from 'react-native';

import { Link } from '@/components/buttons/Link';
import type { GlyphName } from '@/components/pictures/glyphMaps';
import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type DonationFooterProps = {
  icon: GlyphName<'zuny-icons'>;
  heading: string;
  /**
   * Set by DonationList to the page's margin, so that the strip lines up with the list above it.
   */
  paddingHorizontal?: number;
  linkText: string;
  linkOnPress: () => void;
};

/** A strip below a list, with a link to more help. */
export const DonationFooter = ({
  icon,
  heading,
  paddingHorizontal = spacing[16],
  linkText,
  linkOnPress,
}: DonationFooterProps) => (
  <View testID="DonationFooterContainer" style={[styles.strip, { paddingHorizontal }]}>
    <View style={styles.row}>
      <Icon iconSet="zuny-icons" name={icon} size={height[24]} color={colors.white} />
      <Text style={styles.heading}>{heading}</Text>
    </View>
    <Link
      text={linkText}
      iconName="arrow-right"
      textStyle={globalStyles.colorWhite}
      onPress={linkOnPress}
    />
  </View>
);

/**
 * flex-start keeps the link as wide as its words instead of stretching it across the strip.
 * flexShrink makes a long heading wrap beside the icon, where it would otherwise run off the edge.
 */
const styles = StyleSheet.create({
  strip: {
    paddingVertical: spacing[16],
    alignItems: 'flex-start',
    backgroundColor: colors.semanticInformation,
  },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: spacing[8] },
  heading: {
    ...globalStyles.miniLightFont,
    ...globalStyles.colorWhite,
    flexShrink: 1,
    marginLeft: spacing[8],
  },
});
