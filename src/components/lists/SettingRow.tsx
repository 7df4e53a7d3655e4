/*
 * Lays out a pressable row with a leading icon, one or two lines of text, and marks at the end,
 * closed by a thin divider. The texts take up the free width, which pushes the warning and the
 * arrow to the far side. The whole row is one button, and the divider lies inside it.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { MiscStrings } from '@/strings/shared';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import { Divider } from './Divider';
import type { GlyphName } from '../pictures/glyphMaps';
import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';

type SettingRowProps = {
  onPress?: () => void;
  /** The leading glyph; with `icon`, the test identifier of that element's holder. */
  iconName?: GlyphName<'zuny-icons'>;
  /**
   * Wins over the glyph of `iconName`. It has to bring its own size and colour, as `iconSize` is
   * not handed to it.
   */
  icon?: ReactElement;
  firstLineText?: string;
  /**
   * An empty text draws no second line. The cast to Boolean keeps the empty string itself out of
   * the `View`, where React Native accepts no bare text.
   */
  secondLineText?: string;
  showWarning?: boolean;
  /** The row leads out of the app. */
  isLink?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * The margin below the content, inside the row, so it adds to the area that can be pressed.
   */
  spaceToDivider?: number;
  /**
   * A glyph narrower than `height[24]` is centred in a slot of that width. A wider one widens the
   * slot and moves the texts of its row.
   */
  iconSize?: number;
  testID?: string;
};

/** One row of a settings or account list. */
export function SettingRow({
  onPress,
  iconName,
  icon,
  firstLineText,
  secondLineText,
  showWarning = false,
  isLink = false,
  containerStyle,
  spaceToDivider = spacing[16],
  iconSize = height[24],
  testID = 'SettingsItem',
}: SettingRowProps) {
  return (
    <Pressable
      role="button"
      testID={testID}
      hitSlop={{ top: 8 }}
      onPress={onPress}
      activeOpacity={0.5}
      style={[styles.stretched, containerStyle]}
    >
      <View style={[styles.content, { marginBottom: spaceToDivider }]}>
        <View testID={icon && iconName} style={styles.icon}>
          {icon ??
            (iconName && (
              <Icon name={iconName} iconSet="zuny-icons" size={iconSize} color={colors.ink500} />
            ))}
        </View>
        <View style={styles.texts}>
          <Text style={[globalStyles.miniRegularFont, globalStyles.colorInk500]}>
            {firstLineText}
          </Text>
          {Boolean(secondLineText) && (
            <Text style={[globalStyles.superMiniRegularFont, globalStyles.colorInk400]}>
              {secondLineText}
            </Text>
          )}
        </View>
        <View style={styles.marks}>
          {showWarning && (
            <View role="img" aria-label={MiscStrings.accessibility.warning}>
              <Icon name="alert" size={20} color={colors.semanticError} />
            </View>
          )}
          <Icon
            name={isLink ? 'arrow-right' : 'chevron-right'}
            iconSet="zuny-icons"
            size={14}
            color={colors.ink500}
            style={[isLink && styles.upwards, showWarning && styles.besideWarning]}
          />
        </View>
      </View>
      <Divider type="solid" lineStyle={styles.thinLine} />
    </Pressable>
  );
}

/**
 * `upwards` turns the right arrow to point up and to the right. `thinLine` takes back the
 * divider's own `flexGrow: 1`, which in this column would stretch its height instead of its width.
 */
const styles = StyleSheet.create({
  stretched: { alignSelf: 'stretch' },
  content: { flexDirection: 'row', alignItems: 'center', flexGrow: 1, flexShrink: 1 },
  // The texts of a list stand in line, whatever the sizes of its icons.
  icon: { minWidth: height[24], alignItems: 'center' },
  texts: { flexGrow: 1, flexShrink: 1, marginHorizontal: spacing[12] },
  marks: { flexDirection: 'row', alignItems: 'center' },
  upwards: { transform: [{ rotate: '-45deg' }] },
  besideWarning: { marginLeft: spacing[8] },
  thinLine: { flexGrow: 0 },
});
