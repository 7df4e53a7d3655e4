/*
 * Draws a bar with a one-line title in the middle and optional actions on the left. `Header` picks
 * its actions out of the children by component type, and an empty view of equal weight on the
 * right balances them. Actions and title share `fixedSize`, so neither grows with the font
 * setting.
 */
import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { borderRadius, colors, fontSize, height, lineHeight, spacing } from '@/theme';
import { fontFamilyStyles, globalStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import type { GlyphName } from '../pictures/glyphMaps';
import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';

type HeaderActionProps = {
  icon: GlyphName<'zuny-icons'>;
  onPress?: () => void;
  /**
   * Drawn beside the icon, and read out as the action's name when there is no
   * `accessibilityLabel`.
   */
  iconLabel?: string;
  /** What a screen reader calls an action without a label. */
  accessibilityLabel?: string;
};

/** The bar has a fixed height, so its texts keep their size whatever the phone's font setting. */
const fixedSize = { allowFontScaling: false, overrideFontScaling: 1 };

/**
 * An action with neither label shows the bare icon and has no name for a screen reader, so an icon
 * on its own needs `accessibilityLabel`.
 */
function HeaderAction({ icon, onPress, iconLabel, accessibilityLabel }: HeaderActionProps) {
  return (
    <Pressable
      role="button"
      aria-label={accessibilityLabel ?? iconLabel}
      onPress={onPress}
      hitSlop={14}
      activeOpacity={0.5}
      style={styles.action}
    >
      <Icon name={icon} iconSet="zuny-icons" size={height[16]} color={colors.ink500} />
      {iconLabel && (
        <Text
          {...fixedSize}
          style={[globalStyles.tinyRegularFont, globalStyles.colorInk500, styles.actionLabel]}
        >
          {iconLabel}
        </Text>
      )}
    </Pressable>
  );
}

type HeaderProps = {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** `Header.HeaderAction` elements; anything else is left out. */
  children?: ReactNode;
};

/** The title bar of a tray or sheet. */
export function Header({ title, titleStyle, children }: HeaderProps) {
  // Compares the type itself, so an action inside a fragment or a wrapping component is dropped
  // too. `toArray` also leaves out null and booleans, which lets callers write `condition &&
  // <Header.HeaderAction />`, and gives each child a key.
  const actions = Children.toArray(children).filter(
    (child) => isValidElement(child) && child.type === HeaderAction,
  );
  // Both side views hang on this one flag. They have the same flex of 0.1 and the same outer
  // padding; drawing only one would push the title off centre. Without actions the title has the
  // whole width.
  const hasActions = actions.length > 0;
  return (
    <View style={styles.bar}>
      {hasActions && <View style={styles.left}>{actions}</View>}
      <Text
        {...fixedSize}
        numberOfLines={1}
        ellipsizeMode="tail"
        style={[fontFamilyStyles.fontRegular, styles.title, titleStyle]}
      >
        {title}
      </Text>
      {/* Mirrors the actions, so that the title stays in the middle. */}
      {hasActions && <View style={styles.right} />}
    </View>
  );
}

// Has to be the same function that the filter in `Header` compares with; a wrapped version put
// here would never be drawn.
Header.HeaderAction = HeaderAction;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing[24],
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius[8],
    borderTopRightRadius: borderRadius[8],
  },
  left: { flex: 0.1, flexDirection: 'row', paddingLeft: spacing[16] },
  right: { flex: 0.1, paddingRight: spacing[16] },
  title: {
    flex: 1,
    textAlign: 'center',
    textAlignVertical: 'center',
    fontSize: fontSize.zunyTiny,
    lineHeight: lineHeight.zunyTiny,
    color: colors.ink500,
  },
  action: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  actionLabel: { paddingLeft: spacing[8] },
});
