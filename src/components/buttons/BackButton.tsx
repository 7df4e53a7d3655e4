import { StyleSheet, View } from 'react-native';

import { NavigationStrings } from '@/strings/navigation';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';

type BackButtonProps = {
  showLabel?: boolean;
  color?: string;
  accessibilityLabel?: string;
};

/** The mark inside a header's back button, which takes the press itself. */
export function BackButton({
  showLabel = false,
  color = colors.ink500,
  accessibilityLabel,
}: BackButtonProps) {
  return (
    <View style={styles.row} aria-label={accessibilityLabel}>
      <Icon name="arrow-left" iconSet="zuny-icons" size={height[16]} color={color} />
      {showLabel && (
        <Text style={[globalStyles.tinyRegularFont, styles.label, { color }]}>
          {NavigationStrings.back}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { marginLeft: spacing[8] },
});
