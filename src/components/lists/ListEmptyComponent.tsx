/*
 * Centres a glyph with a message below it in the room that the parent gives.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import type { GlyphName } from '../pictures/glyphMaps';
import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';

type ListEmptyComponentProps = {
  /**
   * Must be a glyph of the one icon set that is passed to `Icon` below.
   */
  iconName: GlyphName<'zuny-icons'>;
  text: string;
  iconColor?: string;
  iconSize?: number;
  /**
   * Comes after the built-in style, so it can replace the `flex: 1` or the centring.
   */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** What a list shows when it has nothing to show. */
export function ListEmptyComponent({
  iconName,
  text,
  iconColor = colors.ink300,
  iconSize = 48,
  containerStyle,
  textStyle,
}: ListEmptyComponentProps) {
  return (
    <View testID="ListEmptyContainer" style={[styles.container, containerStyle]}>
      <Icon iconSet="zuny-icons" name={iconName} size={iconSize} color={iconColor} />
      <Text
        style={[globalStyles.tinyLightFont, globalStyles.colorInk400, styles.message, textStyle]}
      >
        {text}
      </Text>
    </View>
  );
}

/**
 * Centring from top to bottom shows only where the parent has height to spare, so a list's content
 * container has to grow for it.
 */
const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { marginTop: spacing[8], textAlign: 'center' },
});
