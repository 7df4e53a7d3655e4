/*
 * Tests the controls with which a member chooses: radio list, checkbox, bottom sheet and list
 * picker. Each test presses what a member would press, then checks both what is drawn and what the
 * caller is told.
 */
import '../testing';

import { fireEvent, render, screen } from '@testing-library/react-native';

import { BottomSheet } from '../overlays/BottomSheet';
import { Checkbox } from './Checkbox';
import { Html } from '../texts/Html';
import { ListPicker } from './ListPicker';
import { RadioButton } from './RadioButton';

// No test moves the clock forward, so the checks hold for what happens before a timer fires.
jest.useFakeTimers();

const options = [
  { text: 'Yes', value: true },
  { text: 'No', value: false },
];

test('a radio list follows the press and the choice imposed on it', () => {
  const onPress = jest.fn();
  const { rerender } = render(<RadioButton data={options} onPress={onPress} />);
  // Without a `selectedItem` the list starts with nothing chosen.
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();

  fireEvent.press(screen.getByText('No'));
  expect(onPress).toHaveBeenCalledWith(options[1]);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('No');

  // The caller imposes `Yes` and then withdraws `selectedItem`. The list must keep the imposed
  // choice, neither returning to the pressed `No` nor clearing itself.
  rerender(<RadioButton data={options} onPress={onPress} selectedItem={options[0]} />);
  rerender(<RadioButton data={options} onPress={onPress} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Yes');
});

test('a checkbox is named by its label and ticked by a press on either', () => {
  const onValueChange = jest.fn();
  const label = <Html html="I agree to the <b>terms</b>" />;
  const { rerender } = render(
    <Checkbox value={false} onValueChange={onValueChange} label={label} />,
  );
  const box = () => screen.getByRole('checkbox', { name: 'I agree to the terms' });
  fireEvent.press(screen.getByTestId('checkboxLabel'));
  expect(box()).toBeChecked();
  fireEvent.press(box());
  // The `value` prop stays false all along, so the second call can only be false if the checkbox
  // keeps a tick of its own: label press to true, box press back to false.
  expect(onValueChange.mock.calls).toEqual([[true], [false]]);

  rerender(<Checkbox value={false} onValueChange={onValueChange} label={label} disabled />);
  fireEvent.press(screen.getByTestId('checkboxLabel'));
  expect(box()).not.toBeChecked();
});

test('a sheet on its way out takes no second press', () => {
  const onBackdropPress = jest.fn();
  const sheet = (visible: boolean) => (
    <BottomSheet accessibilityLabel="Sheet" visible={visible} onBackdropPress={onBackdropPress} />
  );
  const { rerender } = render(sheet(true));
  rerender(sheet(false));
  // The backdrop has to be still in the tree after `visible` turns false, as `getByTestId` throws
  // otherwise. It is there but must ignore the press.
  fireEvent.press(screen.getByTestId('bottomSheetBackdrop'));
  expect(onBackdropPress).not.toHaveBeenCalled();
});

test('a choice in the sheet is reported and closes it', () => {
  const calls: unknown[] = [];
  render(
    <ListPicker
      data={[
        { label: 'One', value: 1 },
        { label: 'Two', value: 2 },
      ]}
      selectedValue={1}
      isVisible
      onSelectedValue={(value) => calls.push(value)}
      toggleVisibility={(visible) => calls.push(visible)}
      pickerLabel="  "
    />,
  );
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('One');
  fireEvent.press(screen.getByText('Two'));
  // The value comes first and the request to close second, so the caller has the choice before it
  // hides the sheet.
  expect(calls).toEqual([2, false]);
});
