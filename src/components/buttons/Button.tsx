import type { Ref } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { borderRadius, borderWidth, colors, fontSize, lineHeight, spacing } from '@/theme';
import { fontFamilyStyles } from '@/theme/textStyles';

import type { GlyphName, IconSet } from '../pictures/glyphMaps';
import { Icon } from '../pictures/Icon';
import { Loader } from '../loading/Loader';
import { Text } from '../texts/Text';
import { Pressable } from './Pressable';

const label = (family: TextStyle, step: 'zunyMini' | 'zunyPreMini' | 'zunyTiny'): TextStyle => ({
  ...family,
  fontSize: fontSize[step],
  lineHeight: lineHeight[step],
  alignSelf: 'center',
});

const { fontRegular, fontDefault } = fontFamilyStyles;

const hugTypes = {
  mini: { box: { borderWidth: borderWidth[1] }, label: label(fontRegular, 'zunyMini') },
  premini: { box: { borderWidth: borderWidth[1] }, label: label(fontRegular, 'zunyPreMini') },
  tiny: {
    box: { borderWidth: borderWidth[2], paddingHorizontal: spacing[24] },
    label: label(fontDefault, 'zunyTiny'),
  },
  centered: {
    box: { borderWidth: borderWidth[1], width: '100%' },
    label: label(fontDefault, 'zunyTiny'),
  },
} satisfies Record<string, { box: ViewStyle; label: TextStyle }>;

export type HugType = keyof typeof hugTypes;
export type ButtonType = 'primary' | 'secondary' | 'ghost';

/** The theme names a button's colours by type, state and element; not every name has a colour. */
const buttonColor = (type: ButtonType, pressed: boolean, element: string): string | undefined => {
  const typeName = type.charAt(0).toUpperCase() + type.slice(1);
  const key = `buttonType1${typeName}${pressed ? 'Hover' : ''}${element}`;
  return (colors as Record<string, string | undefined>)[key];
};

const buttonColors = (type: ButtonType, pressed: boolean) => ({
  label: buttonColor(type, pressed, 'Label'),
  box: {
    backgroundColor: buttonColor(type, pressed, 'Background'),
    borderColor: buttonColor(type, pressed, type === 'primary' ? 'Background' : 'Outline'),
  },
});

export type ButtonProps = {
  text?: string;
  onPress?: () => void;
  type?: ButtonType;
  hugType?: HugType;
  /** Shows a spinner in place of the content; the button takes no press meanwhile. */
  isLoading?: boolean;
  loadingSpinnerColor?: string;
  /** Neither a press nor the keyboard reaches the button, which looks as ever. */
  disabled?: boolean;
  icon?: GlyphName | '';
  iconSet?: IconSet;
  iconColor?: string;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  textColor?: string;
  /** Of the whole button, at least: large letters need more. Without it the padding decides. */
  boxHeight?: number;
  /** Of the content, inside the padding. */
  minHeight?: number;
  style?: StyleProp<ViewStyle>;
  /** Laid over the style while the button is pressed. */
  activeStyle?: StyleProp<ViewStyle>;
  /** Laid over the style while it is not pressed. */
  inactiveStyle?: StyleProp<ViewStyle>;
  /** Names a button without text. */
  accessibilityLabel?: string;
  testID?: string;
  ref?: Ref<View>;
};

/** The labelled call to action of every screen. */
export function Button({
  text,
  onPress,
  type = 'primary',
  hugType = 'mini',
  isLoading = false,
  loadingSpinnerColor,
  disabled = false,
  icon = '',
  iconSet = 'qby-icons',
  iconColor,
  iconSize = 24,
  iconStyle,
  textColor,
  boxHeight,
  minHeight = boxHeight ? 0 : spacing[32],
  style,
  activeStyle,
  inactiveStyle,
  accessibilityLabel,
  testID = 'Button',
  ref,
}: ButtonProps) {
  const look = hugTypes[hugType];
  return (
    <Pressable
      ref={ref}
      testID={testID}
      role="button"
      // Else the spinner would take the name away. Whoever speaks to the phone says what it reads.
      aria-label={text || accessibilityLabel}
      aria-busy={isLoading}
      disabled={disabled || isLoading}
      onPress={onPress}
      style={({ pressed }) => [
        styles.box,
        look.box,
        buttonColors(type, pressed).box,
        boxHeight !== undefined && [styles.sizedBox, { minHeight: boxHeight }],
        style,
        pressed ? activeStyle : inactiveStyle,
      ]}
    >
      {({ pressed }) => {
        const labelColor = buttonColors(type, pressed).label;
        return (
          <View style={[styles.content, { minHeight }]}>
            {isLoading ? (
              <Loader color={loadingSpinnerColor ?? labelColor} testID={`${testID}Spinner`} />
            ) : (
              <View style={styles.row}>
                {icon !== '' && (
                  <Icon
                    name={icon}
                    iconSet={iconSet}
                    size={iconSize}
                    color={iconColor || labelColor}
                    style={[styles.icon, iconStyle]}
                  />
                )}
                <Text style={[look.label, styles.label, { color: textColor ?? labelColor }]}>
                  {text}
                </Text>
              </View>
            )}
          </View>
        );
      }}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 0,
    borderRadius: borderRadius[4],
    padding: spacing[16],
    maxWidth: '100%',
  },
  // With the border, 8 between the words and the edge.
  sizedBox: { paddingVertical: spacing[8] - borderWidth[1] },
  content: { alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', maxWidth: '100%' },
  icon: { marginRight: spacing[8] },
  label: { flexShrink: 1, textAlign: 'center' },
});
