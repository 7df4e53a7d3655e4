import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { NavigationStrings } from '@/strings/navigation';
import { borderWidth, colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';
import { Pressable } from './Pressable';

type CloseButtonProps = {
  /** Without it an enclosing pressable, such as a header's back button, takes the press. */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the row inside the container. */
  touchableStyle?: StyleProp<ViewStyle>;
  size?: number;
  showLabel?: boolean;
  color?: string;
  /** Draws the cross of the illustration set, which keeps its own colour. */
  svg?: boolean;
  showBackground?: boolean;
  backgroundColor?: string;
};

/** The close mark of headers and sheets. */
export function CloseButton({
  onPress,
  containerStyle,
  touchableStyle,
  size = height[16],
  showLabel = true,
  color = colors.ink500,
  svg = false,
  showBackground = false,
  backgroundColor = colors.white,
}: CloseButtonProps) {
  return (
    <Pressable
      testID="CloseButton"
      role="button"
      aria-label={NavigationStrings.close}
      hitSlop={14}
      onPress={onPress}
      activeOpacity={0.5}
      style={[styles.container, containerStyle]}
    >
      <View style={[styles.row, touchableStyle]}>
        <View
          style={[
            styles.glyph,
            showBackground ? [styles.disc, { backgroundColor }] : { width: size, height: size },
          ]}
        >
          <Icon
            name={svg ? 'Close' : 'close'}
            svg={svg}
            iconSet="zuny-icons"
            size={size}
            color={color}
            // A phone would cut a glyph down to the box around it.
            style={{ minWidth: size, minHeight: size }}
          />
        </View>
        {showLabel && (
          <Text style={[globalStyles.tinyRegularFont, styles.label, { color }]}>
            {NavigationStrings.close}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { marginVertical: spacing[24] },
  row: { flexDirection: 'row', marginLeft: spacing[16] },
  glyph: { alignItems: 'center', justifyContent: 'center', alignSelf: 'center' },
  disc: {
    borderRadius: 100,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    padding: spacing[8],
    opacity: 0.8,
  },
  label: { marginLeft: spacing[8] },
});
