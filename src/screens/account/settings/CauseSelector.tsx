import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { ListPicker } from '@/components/forms/ListPicker';
import { Text } from '@/components/texts/Text';
import { globalStyles } from '@/theme/textStyles';
import { spacing } from '@/theme';

type CauseSelectorProps = {
  causes: { label: string; value: number }[];
  activeCause: { id: number } | null;
  onSelectCause: (causeId: number) => void;
  /** Each time the list opens or closes. */
  onSelectorTap?: () => void;
  /** Opens the list from a line of its own, on a dark ground. Without it a chevron does. */
  pickerLabel?: string;
  testID?: string;
};

/** The cause that an administrator of several ones looks after just now, and the choice of another. */
export function CauseSelector({
  causes,
  activeCause,
  onSelectCause,
  onSelectorTap,
  pickerLabel,
  testID,
}: CauseSelectorProps) {
  const [isListShown, setIsListShown] = useState(false);
  const hasPickerLabel = Boolean(pickerLabel?.trim());

  const toggleList = () => {
    onSelectorTap?.();
    setIsListShown(!isListShown);
  };

  return (
    <View testID={testID} style={[styles.selector, !hasPickerLabel && styles.row]}>
      <Pressable
        testID="causeSelectorTouchable"
        // For screen readers the picker's own button opens the list.
        accessible={false}
        tabIndex={-1}
        style={styles.name}
        onPress={toggleList}
      >
        <Text
          testID="causeSelectorLabel"
          numberOfLines={1}
          ellipsizeMode="tail"
          style={[
            globalStyles.tinySemiBoldFont,
            hasPickerLabel ? globalStyles.colorWhite : globalStyles.colorInk500,
          ]}
        >
          {causes.find(({ value }) => value === activeCause?.id)?.label}
        </Text>
      </Pressable>
      <ListPicker
        testID="causeSelectorListPicker"
        data={causes}
        selectedValue={activeCause?.id}
        onSelectedValue={onSelectCause}
        isVisible={isListShown}
        toggleVisibility={toggleList}
        pickerLabel={pickerLabel}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  selector: { alignItems: 'flex-start', maxWidth: '95%' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing[8] },
  name: { flexShrink: 1, maxWidth: '100%' },
});
