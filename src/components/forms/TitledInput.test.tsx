/*
 * Covers `TitledInput` and the `Input` inside it: where the error stands, clearing, locking,
 * following the caller's value, and font scaling. Events mostly go through `fireEvent`, but
 * handlers are called straight from the props where the field is locked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput } from 'react-native';

import { colors } from '@/theme';

import { Input } from './Input';
import { TitledInput } from './TitledInput';

test('what is wrong stands between the title and the field, which looks errored', () => {
  render(<TitledInput titleText="Email address" errorMessage="Email address is required" />);
  const texts = screen.getByTestId('TitledInputContainer');
  // The texts are joined in the order they are drawn, so this string also proves that the message
  // comes after the title.
  expect(texts).toHaveTextContent('Email addressEmail address is required');
  expect(screen.getByTestId('InputContainer')).toHaveStyle({ borderColor: colors.semanticError });
});

test('the clear glyph empties the field, reports it and gives the focus back', () => {
  const order: string[] = [];
  const inputRef = createRef<TextInput>();
  render(
    <TitledInput
      titleText="Email address"
      value="some@one.example"
      clearable
      inputRef={inputRef}
      onChangeText={(text) => order.push(`text "${text}"`)}
      onClearField={() => order.push('cleared')}
    />,
  );
  // There is text to clear, but the glyph waits for the focus as well.
  expect(screen.queryByLabelText('Clear')).toBeNull();

  fireEvent(screen.getByTestId('Input'), 'focus');
  // The ref is filled only by rendering, so the spy can't be set any earlier. It records the call
  // instead of moving the focus.
  jest.spyOn(inputRef.current!, 'focus').mockImplementation(() => order.push('focus'));
  fireEvent.press(screen.getByLabelText('Clear'));
  // The caller hears of the empty text first, then of the clearing, and the focus returns last.
  expect(order).toEqual(['text ""', 'cleared', 'focus']);
  expect(screen.getByTestId('Input')).toHaveProp('value', '');
  expect(screen.queryByLabelText('Clear')).toBeNull();
});

test('a field that cannot be edited calls nothing back', () => {
  const callback = jest.fn();
  render(
    <Input value="Fixed" editable={false} onChangeText={callback} onFocus={callback} clearable />,
  );
  const field = screen.getByTestId('Input');
  // `fireEvent` doesn't deliver such events to a `TextInput` that isn't editable, which would make
  // this test pass without reaching the handlers. Calling them directly proves that they hold back
  // by themselves.
  act(() => {
    field.props.onFocus();
    field.props.onChangeText('Changed');
  });
  expect(callback).not.toHaveBeenCalled();
  expect(field).toHaveProp('value', 'Fixed');
});

test('a field that was locked before the focus left it no longer looks focused', () => {
  const onBlur = jest.fn();
  const field = (editable: boolean) => (
    <Input value="Text" clearable editable={editable} onBlur={onBlur} />
  );
  const { rerender } = render(field(true));
  fireEvent(screen.getByTestId('Input'), 'focus');
  expect(screen.getByRole('button')).toBeOnTheScreen();

  // The blur arrives while the field is locked. It must still end the focused state, although the
  // caller isn't told, or the clear button would be back after unlocking.
  rerender(field(false));
  act(() => screen.getByTestId('Input').props.onBlur());
  rerender(field(true));
  expect(screen.queryByRole('button')).toBeNull();
  expect(onBlur).not.toHaveBeenCalled();
});

test('the field follows what is typed until the caller gives another value', () => {
  const { rerender } = render(<Input value="a" />);
  fireEvent.changeText(screen.getByTestId('Input'), 'ab');
  expect(screen.getByTestId('Input')).toHaveProp('value', 'ab');
  // The new value differs from both the first one and the typed text, so it has to replace what
  // was typed.
  rerender(<Input value="c" />);
  expect(screen.getByTestId('Input')).toHaveProp('value', 'c');
});

// A scale below 1 is countered: 28 × 0.5 draws the text at 14 again. Above 1 the font size stays
// 14 and the text may grow; the box is still 48 high at 1.2 but 58 at 2.
test.each([
  { scale: 0.5, fontSize: 28, height: 48 },
  { scale: 1.2, fontSize: 14, height: 48 },
  { scale: 2, fontSize: 14, height: 58 },
])('at the font scale $scale the box is $height high', ({ scale, fontSize, height }) => {
  render(<Input overrideFontScaling={scale} />);
  expect(screen.getByTestId('Input')).toHaveStyle({ fontSize, height });
  expect(screen.getByTestId('InputContainer')).toHaveStyle({ height });
});
