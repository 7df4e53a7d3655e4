/*
 * Lays out an icon, a text, an optional subtitle, up to two actions in a row and a close button.
 * It holds no state and does not hide itself: each press goes straight to the caller's handler.
 * Measures that differ between phone and tablet come from two tables of the same shape, one of
 * which is picked per render. The caller's styles come last in their lists, so they win over both
 * the table and the shared styles.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { NavigationStrings } from '@/strings/navigation';
import { borderRadius, borderWidth, colors, height, spacing, width } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import type { GlyphName } from '../pictures/glyphMaps';
import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';
import { touchTarget } from '../buttons/touchTarget';

type MessageBarProps = {
  text: string;
  subTitle?: string;
  iconName: GlyphName<'zuny-icons'>;
  /**
   * Falls back to white, so a caller with a white card has to name a colour, as both snackbars do.
   */
  iconColor?: string;
  isTablet?: boolean;
  /**
   * An action is drawn only with its text and its handler. `Snackbar` relies on this: it passes
   * the undo text each time and leaves out the handler when there is nothing to undo.
   */
  firstActionText?: string;
  firstActionOnPress?: () => void;
  secondActionText?: string;
  secondActionOnPress?: () => void;
  closeIconPress?: () => void;
  accessibilityLabel?: string;
  /**
   * Overrides padding, border and shadow alike. `DismissibleSnackbar` takes away the border and
   * shadow this way, since the card around the bar has its own.
   */
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  subtextStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  closeIconStyle?: StyleProp<TextStyle>;
};

/**
 * Goes both to the icon and to `touchTarget`, so the area for the finger is worked out from the
 * size that is drawn.
 */
const CLOSE_SIZE = 12;

/**
 * The text alone would be a low target, so `hitSlop` lets presses count a little outside it
 * without moving its neighbours.
 */
function Action({
  text,
  onPress,
  style,
}: {
  text: string;
  onPress: () => void;
  style: TextStyle[];
}) {
  return (
    <Pressable role="button" onPress={onPress} hitSlop={spacing[12]} activeOpacity={0.5}>
      <Text style={style}>{text}</Text>
    </Pressable>
  );
}

/** The card of a short message, with up to two actions and a way to close it. */
export function MessageBar({
  text,
  subTitle,
  iconName,
  iconColor = colors.white,
  isTablet = false,
  firstActionText,
  firstActionOnPress,
  secondActionText,
  secondActionOnPress,
  closeIconPress,
  accessibilityLabel,
  containerStyle,
  textStyle,
  subtextStyle,
  iconStyle,
  closeIconStyle,
}: MessageBarProps) {
  // The caller decides, not the window: without `isTablet` the phone's measures hold on a large
  // screen too.
  const size = isTablet ? tabletSize : phoneSize;
  return (
    <View
      aria-label={accessibilityLabel}
      style={[styles.bar, { paddingVertical: size.padding }, containerStyle]}
    >
      <View style={styles.message}>
        <Icon
          iconSet="zuny-icons"
          name={iconName}
          size={size.icon}
          color={iconColor}
          style={[styles.icon, iconStyle]}
        />
        <View style={styles.texts}>
          <Text style={[globalStyles.miniSemiBoldFont, globalStyles.colorInk500, textStyle]}>
            {text}
          </Text>
          {subTitle ? (
            <Text style={[size.subTitle, styles.subTitle, subtextStyle]}>{subTitle}</Text>
          ) : null}
          <View style={styles.actions}>
            {firstActionText && firstActionOnPress ? (
              <Action text={firstActionText} onPress={firstActionOnPress} style={size.action} />
            ) : null}
            {secondActionText && secondActionOnPress ? (
              <>
                <View style={[styles.dot, size.dot]} />
                <Action text={secondActionText} onPress={secondActionOnPress} style={size.action} />
              </>
            ) : null}
          </View>
        </View>
      </View>
      <View style={styles.closeHolder}>
        <Pressable
          role="button"
          aria-label={NavigationStrings.close}
          onPress={closeIconPress}
          activeOpacity={0.5}
          style={touchTarget(CLOSE_SIZE)}
        >
          <Icon
            iconSet="zuny-icons"
            name="close"
            size={CLOSE_SIZE}
            color={colors.ink500}
            style={[styles.closeIcon, closeIconStyle]}
          />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * Has to stand above the two tables, which read it while the module loads. The component reads the
 * tables only when it renders, so they can stand below it.
 */
const actionColor = { color: colors.semanticInformation };

/**
 * The row centres its children with their margins included. The actions have a top margin, so the
 * dot needs one as well, or it would sit above the middle of the words.
 */
const phoneSize = {
  padding: spacing[12],
  icon: 18,
  subTitle: globalStyles.superMiniLightFont,
  action: [globalStyles.superMiniSemiBoldFont, actionColor, { marginTop: spacing[8] }],
  dot: { height: height[2], width: width[2], marginTop: spacing[12] },
};

/**
 * Keep the same keys as in `phoneSize`: the component reads either table through one variable.
 */
const tabletSize = {
  padding: spacing[16],
  icon: height[24],
  subTitle: globalStyles.miniLightFont,
  action: [globalStyles.miniSemiBoldFont, actionColor, { marginTop: spacing[12] }],
  dot: { height: spacing[4], width: spacing[4], marginTop: spacing[16] },
};

/**
 * Sets no background. It comes from `containerStyle`, as in `Snackbar`, or from a card behind the
 * bar.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    paddingHorizontal: spacing[16],
    maxWidth: 400,
    borderWidth: borderWidth[1],
    borderColor: colors.ink100,
    borderRadius: borderRadius[4],
    shadowColor: colors.overlaySolid,
    shadowOpacity: 0.25,
    shadowRadius: spacing[16],
    shadowOffset: { width: 0, height: spacing[2] },
    elevation: 2,
  },
  message: { flex: 1, flexDirection: 'row', alignItems: 'flex-start' },
  icon: { alignSelf: 'flex-start', marginRight: spacing[12] },
  texts: { flex: 1, alignSelf: 'center' },
  subTitle: { color: colors.ink400, marginTop: spacing[4] },
  actions: { flexDirection: 'row', alignItems: 'center' },
  dot: { backgroundColor: colors.ink300, borderRadius: spacing[2], marginHorizontal: spacing[4] },
  closeHolder: { marginLeft: spacing[16] },
  closeIcon: { marginTop: spacing[4] },
});
