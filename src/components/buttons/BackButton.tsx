/*
 * Renders an arrow, with the word for going back beside it on request, inside the shared
 * Pressable. With onPress it is a button that fades to half opacity while pressed; without it
 * Pressable falls back to a plain view and drops the role and name. The component does not
 * navigate by itself: the caller's handler does what has to be done.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { NavigationStrings } from '@/strings/navigation';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';
import { Pressable } from './Pressable';

type BackButtonProps = {
  /** Without it an enclosing pressable, such as a header's own back button, takes the press. */
  onPress?: () => void;
  /** Of the area that is pressed. */
  style?: StyleProp<ViewStyle>;
  showLabel?: boolean;
  /**
   * Tints the arrow and the word alike, so the two stay matched on any background.
   */
  color?: string;
  accessibilityLabel?: string;
  testID?: string;
};

/** The back mark of headers and pages. */
export function BackButton({
  onPress,
  style,
  showLabel = false,
  color = colors.ink500,
  accessibilityLabel,
  testID,
}: BackButtonProps) {
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={NavigationStrings.back}
      hitSlop={12}
      onPress={onPress}
      activeOpacity={0.5}
      style={style}
    >
      <View style={styles.row} aria-label={accessibilityLabel}>
        <Icon name="arrow-left" iconSet="zuny-icons" size={height[16]} color={color} />
        {showLabel && (
          <Text style={[globalStyles.tinyRegularFont, styles.label, { color }]}>
            {NavigationStrings.back}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { marginLeft: spacing[8] },
});
