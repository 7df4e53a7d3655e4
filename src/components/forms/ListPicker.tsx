/*
 * Draws an opener and a sheet of options, and keeps no state of its own: the caller holds both the
 * selected value and whether the sheet is open. The opener and the backdrop ask for a change
 * through toggleVisibility, and a chosen row reports its value and then asks to close. Nothing
 * changes on the screen until the caller hands the new props back.
 */
import { ScrollView, StyleSheet, Text as PlainText, View } from 'react-native';

import { borderRadius, colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { Pressable } from '../buttons/Pressable';
import { BottomSheet } from '../overlays/BottomSheet';
import { Icon } from '../pictures/Icon';
import { Text } from '../texts/Text';
import { useWindowInsets } from '../layout/windowInsets';

/**
 * The value is also the React key of its row, so it must be unique in the list, even as text: 1
 * and '1' would collide.
 */
type Option<Value> = { label: string; value: Value };

type OptionsProps<Value> = {
  data: readonly Option<Value>[];
  /**
   * Compared strictly, so '1' does not select the option 1. Without a match no row is marked.
   */
  selectedValue?: Value;
  onChoose: (value: Value) => void;
};

type ListPickerProps<Value> = Omit<OptionsProps<Value>, 'onChoose'> & {
  onSelectedValue: (value: Value) => void;
  isVisible?: boolean;
  /**
   * Gets the state that is wanted, true from the opener and false from the backdrop or a choice,
   * so the caller stores it and need not flip its own.
   */
  toggleVisibility: (visible: boolean) => void;
  /** Opens the sheet; without words a chevron does. */
  pickerLabel?: string;
  testID?: string;
};

/**
 * Lets the member choose one value of a short list in a sheet. It is a list on iPhones too: a wheel
 * chooses each row that it passes, and a screen reader turns it by one.
 */
export function ListPicker<Value extends string | number>({
  data,
  selectedValue,
  onSelectedValue,
  isVisible = false,
  toggleVisibility,
  pickerLabel,
  testID = '',
}: ListPickerProps<Value>) {
  // The value goes out before the request to close, so the caller has it by then. Choosing the
  // selected row again also reports it and closes the sheet.
  const choose = (value: Value) => {
    onSelectedValue(value);
    toggleVisibility(false);
  };
  const isSelected = ({ value }: Option<Value>) => value === selectedValue;
  // A label of nothing but spaces counts as none and gives the chevron.
  const hasLabel = typeof pickerLabel === 'string' && pickerLabel.trim() !== '';
  // Names both the sheet and the opener. Without a label the selected option lends its own, so a
  // chevron is read as the current choice; with nothing selected there is no name.
  const name = hasLabel ? pickerLabel : data.find(isSelected)?.label;

  return (
    <View testID={testID}>
      <BottomSheet
        testID="ListPickerModal"
        accessibilityLabel={name}
        visible={isVisible}
        onBackdropPress={() => toggleVisibility(false)}
      >
        <OptionList data={data} selectedValue={selectedValue} onChoose={choose} />
      </BottomSheet>
      <Pressable
        testID="arrowDropDownBtn"
        role="button"
        aria-label={name}
        aria-expanded={isVisible}
        hitSlop={14}
        onPress={() => toggleVisibility(true)}
        style={styles.opener}
      >
        {hasLabel ? (
          <PlainText style={[globalStyles.preminiRegularFont, styles.openerLabel]}>
            {pickerLabel}
          </PlainText>
        ) : (
          <Icon name="chevron-down" iconSet="zuny-icons" size={height[16]} color={colors.ink500} />
        )}
      </Pressable>
    </View>
  );
}

/**
 * Before the bottom inset is added; longer lists scroll inside it.
 */
const LIST_MAX_HEIGHT = 204;

function OptionList<Value extends string | number>({
  data,
  selectedValue,
  onChoose,
}: OptionsProps<Value>) {
  // The inset is added to the height and again as padding after the last row. With an inset of 34
  // the list may grow to 238, and its last row can still be scrolled clear of the bottom edge.
  const insets = useWindowInsets();
  return (
    <View role="radiogroup" style={[styles.list, { maxHeight: LIST_MAX_HEIGHT + insets.bottom }]}>
      <ScrollView style={styles.scroll} contentContainerStyle={{ paddingBottom: insets.bottom }}>
        {data.map(({ label, value }) => {
          const isSelected = value === selectedValue;
          return (
            <Pressable
              key={value}
              role="radio"
              aria-checked={isSelected}
              hitSlop={{ top: 8, bottom: 8 }}
              onPress={() => onChoose(value)}
              style={[styles.option, isSelected && styles.optionSelected]}
            >
              <Text
                numberOfLines={1}
                ellipsizeMode="tail"
                style={[globalStyles.baseMediumFont, globalStyles.colorInk500]}
              >
                {label}
              </Text>
            </Pressable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  opener: { alignItems: 'center', justifyContent: 'center', marginTop: spacing[2] },
  openerLabel: { color: colors.ink100, textDecorationLine: 'underline' },
  list: {
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: spacing[16],
    backgroundColor: colors.white,
    borderTopLeftRadius: borderRadius[16],
    borderTopRightRadius: borderRadius[16],
  },
  scroll: {
    width: '100%',
    padding: spacing[16],
    borderTopLeftRadius: borderRadius[16],
    borderTopRightRadius: borderRadius[16],
  },
  option: { alignItems: 'center', justifyContent: 'center', marginBottom: spacing[16] },
  optionSelected: {
    padding: spacing[8],
    borderRadius: borderRadius[8],
    backgroundColor: colors.monoCanvas,
  },
});
