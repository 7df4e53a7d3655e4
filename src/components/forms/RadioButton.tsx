/*
 * Keeps the chosen option in its own state, so a press shows at once even if the caller does
 * nothing with it. A selectedItem with another value than before overrides that state while
 * drawing. Options are matched by value, so new objects with equal values change nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { RadioButtonItem, type RadioButtonData, type RadioButtonStyles } from './RadioButtonItem';

export type { RadioButtonData };

type RadioButtonProps<Value> = RadioButtonStyles & {
  data: readonly RadioButtonData<Value>[];
  onPress: (option: RadioButtonData<Value>) => void;
  /** Imposes a choice whenever it changes to an option. */
  selectedItem?: RadioButtonData<Value> | null;
  disabled?: boolean;
};

/** A list of options of which one is chosen. */
export function RadioButton<Value>({
  data,
  onPress,
  selectedItem,
  disabled = false,
  ...itemStyles
}: RadioButtonProps<Value>) {
  const [selected, setSelected] = useState(selectedItem);
  const [imposed, setImposed] = useState(selectedItem);
  // Comparing with the last imposed option, not with the selected one, lets a press stand: with A
  // imposed, a press on B stays B. Going from A to null keeps B too.
  if (selectedItem?.value !== imposed?.value) {
    setImposed(selectedItem);
    if (selectedItem) setSelected(selectedItem);
  }

  return (
    <View testID="radio-button" role="radiogroup">
      {data.map((option) => (
        <RadioButtonItem
          key={String(option.value)}
          {...itemStyles}
          listItem={option}
          isChecked={Boolean(selected) && selected?.value === option.value}
          disabled={disabled}
          onRadioButtonPress={(pressed) => {
            onPress(pressed);
            setSelected(pressed);
          }}
        />
      ))}
    </View>
  );
}
