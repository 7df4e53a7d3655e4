/*
 * Shows a text beside a location icon, or nothing at all without a text.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/pictures/Icon';
import { Text } from '@/components/texts/Text';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

type LocationProps = { text?: string | null; containerStyle?: StyleProp<ViewStyle> };

/** Where a cause is at home. */
export function Location({ text, containerStyle }: LocationProps) {
  // Catches undefined, null and an empty string, so callers can pass an optional location
  // unchecked and no icon is left standing alone.
  if (!text) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      <Icon iconSet="zuny-icons" name="location" size={height[16]} color={colors.ink500} />
      <Text style={[globalStyles.miniLightFont, globalStyles.colorInk500, styles.text]}>
        {text}
      </Text>
    </View>
  );
}

/**
 * The text takes the width that the icon leaves, so a long one wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[4] },
  text: { flex: 1 },
});
