import { useRef, useState, type ReactNode, type RefObject } from 'react';
import {
  StyleSheet,
  TextInput,
  View,
  type PressableProps,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { windowFacts } from '@/platform/windowFacts';
import { MiscStrings } from '@/strings/shared';
import { borderRadius, borderWidth, colors, fontSize, letterSpacing, spacing } from '@/theme';
import { fontFamilyStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import { Icon } from '../pictures/Icon';
import { getFontSizeScaled } from '../texts/Text';

export type InputProps = Pick<
  TextInputProps,
  | 'accessibilityLabel'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'blurOnSubmit'
  | 'editable'
  | 'keyboardType'
  | 'maxLength'
  | 'multiline'
  | 'onBlur'
  | 'onChangeText'
  | 'onFocus'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
  | 'secureTextEntry'
  | 'textContentType'
  | 'value'
> & {
  inputRef?: RefObject<TextInput | null>;
  isErrored?: boolean;
  /** Offers a glyph that empties the field. */
  clearable?: boolean;
  clearableAccessibilityLabel?: string;
  onClearField?: () => void;
  rightAlignComponent?: ReactNode;
  /** Of the box, before it grows with the phone's font setting. */
  inputHeight?: number;
  /** Stands in for the device's font scale. */
  overrideFontScaling?: number;
  containerStyle?: StyleProp<ViewStyle>;
  containerStyleFocused?: StyleProp<ViewStyle>;
  containerStyleErrored?: StyleProp<ViewStyle>;
  disabledContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  inputStyleFocused?: StyleProp<TextStyle>;
  inputStyleErrored?: StyleProp<TextStyle>;
};

/** Text up to this size fits the box as it is. */
const REFERENCE_SIZE = fontSize.zunyTiny;

/** The glyph goes with the field's focus: in a browser, neither a press nor Tab may take that first. */
const keepFocus = {
  onMouseDown: (event: Event) => event.preventDefault(),
  tabIndex: -1,
} as PressableProps;

/** The text field of every form. */
export function Input({
  value = '',
  onChangeText,
  onFocus,
  onBlur,
  onClearField,
  inputRef,
  editable = true,
  isErrored = false,
  clearable,
  clearableAccessibilityLabel = MiscStrings.accessibility.clear,
  rightAlignComponent,
  placeholderTextColor = colors.ink400,
  inputHeight = 48,
  overrideFontScaling,
  containerStyle,
  containerStyleFocused,
  containerStyleErrored,
  disabledContainerStyle,
  inputStyle,
  inputStyleFocused,
  inputStyleErrored,
  ...fieldProps
}: InputProps) {
  const ownRef = useRef<TextInput>(null);
  const fieldRef = inputRef ?? ownRef;
  const [isFocused, setIsFocused] = useState(false);

  // The field shows what was typed even when the caller does not feed it back.
  const [text, setText] = useState(value);
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setText(value);
  }

  const scale = overrideFontScaling ?? windowFacts.getFontScale();
  const baseSize = StyleSheet.flatten([styles.input, inputStyle]).fontSize ?? REFERENCE_SIZE;
  const height = inputHeight + Math.max(0, baseSize * scale - REFERENCE_SIZE);

  const changeText = (newText: string) => {
    if (!editable) return;
    setText(newText);
    onChangeText?.(newText);
  };

  const clear = () => {
    changeText('');
    onClearField?.();
    fieldRef.current?.focus();
  };

  const canClear = clearable === true && text !== '' && isFocused;

  return (
    <View
      testID="InputContainer"
      style={[
        styles.box,
        { height },
        containerStyle,
        isFocused && [styles.boxFocused, containerStyleFocused],
        isErrored && [styles.boxErrored, containerStyleErrored],
        !editable && [styles.boxDisabled, disabledContainerStyle],
      ]}
    >
      <TextInput
        {...fieldProps}
        ref={fieldRef}
        testID="Input"
        value={text}
        editable={editable}
        placeholderTextColor={placeholderTextColor}
        onChangeText={changeText}
        onFocus={(event) => {
          if (!editable) return;
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          // A form that is sent locks its fields, and the focus may leave only after that.
          setIsFocused(false);
          if (editable) onBlur?.(event);
        }}
        style={[
          styles.input,
          { height },
          inputStyle,
          isFocused && inputStyleFocused,
          isErrored && [styles.inputErrored, inputStyleErrored],
          { fontSize: getFontSizeScaled(baseSize, scale) },
        ]}
      />
      {(Boolean(rightAlignComponent) || canClear) && (
        <View style={styles.rightEnd}>
          {rightAlignComponent}
          {canClear && (
            <Pressable
              {...keepFocus}
              role="button"
              aria-label={clearableAccessibilityLabel}
              disabled={!editable}
              hitSlop={16}
              onPress={clear}
            >
              <Icon name="close" iconSet="zuny-icons" size={12} color={colors.ink500} />
            </Pressable>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
    borderWidth: borderWidth[1],
    borderColor: colors.ink300,
    borderRadius: borderRadius[4],
    paddingHorizontal: spacing[16],
  },
  boxFocused: { borderWidth: borderWidth[2], borderColor: colors.ink400 },
  boxErrored: { borderColor: colors.semanticError },
  boxDisabled: { backgroundColor: colors.ink100 },
  input: {
    ...fontFamilyStyles.fontRegular,
    flex: 1,
    // A browser's field has a width of its own, which grows with its text.
    minWidth: 0,
    maxWidth: '100%',
    paddingTop: 14,
    paddingBottom: 14,
    fontSize: fontSize.zunyPreMini,
    letterSpacing: letterSpacing.zunyPreMini,
    color: colors.ink500,
    textAlignVertical: 'center',
    // The box shows the focus; a browser would add a frame of its own.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  inputErrored: { color: colors.ink500 },
  rightEnd: { flexDirection: 'row', alignItems: 'center', gap: spacing[8], marginLeft: spacing[8] },
});
