/*
 * Draws one option of a radio list as a pressable row: a ring, a dot inside it while the option is
 * checked, and the option's text. It holds no state, so a press changes nothing here until the
 * caller passes a new `isChecked`. In the row, the ring and the text, the caller's style comes
 * after the built-in one and wins where both set the same property.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { spacing } from '@/theme';

import { Pressable } from '../buttons/Pressable';
import { Text } from '../texts/Text';

export type RadioButtonData<Value = unknown> = { text: string; value: Value };

/** The callers' styles draw the ring and the dot. */
export type RadioButtonStyles = {
  /** Of each option's row. */
  radioButtonStyle?: StyleProp<ViewStyle>;
  /** Of the ring. */
  radioButtonIconStyle?: StyleProp<ViewStyle>;
  /** Of the dot inside the chosen option's ring. */
  radioButtonInnerIconStyle?: StyleProp<ViewStyle>;
  radioButtonTextStyle?: StyleProp<TextStyle>;
};

type RadioButtonItemProps<Value> = RadioButtonStyles & {
  isChecked: boolean;
  disabled: boolean;
  listItem: RadioButtonData<Value>;
  /**
   * Gets the same object that was passed as `listItem`, not a copy or its bare `value`, so the
   * caller can find the option by identity.
   */
  onRadioButtonPress: (listItem: RadioButtonData<Value>) => void;
};

/** One option of a `RadioButton` list. */
export const RadioButtonItem = <Value,>({
  isChecked,
  disabled,
  listItem,
  onRadioButtonPress,
  radioButtonStyle,
  radioButtonIconStyle,
  radioButtonInnerIconStyle,
  radioButtonTextStyle,
}: RadioButtonItemProps<Value>) => (
  <Pressable
    role="radio"
    aria-checked={isChecked}
    disabled={disabled}
    hitSlop={{ top: 0, bottom: 8 }}
    onPress={() => onRadioButtonPress(listItem)}
  >
    <View style={[styles.row, radioButtonStyle]}>
      <View style={[styles.ring, radioButtonIconStyle]}>
        {isChecked && <View style={radioButtonInnerIconStyle} />}
      </View>
      <Text style={[styles.text, radioButtonTextStyle]}>{listItem.text}</Text>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: spacing[12] },
  ring: { alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
});
