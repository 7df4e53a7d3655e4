/*
 * Checks how `Text` counters a small font scale, when it becomes pressable, and which defaults a
 * nested text goes without.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { getFontSizeScaled, Text } from './Text';

// 16 / 0.85 is about 18.8 and is rounded up to 19. Scales from 1 upwards, and 0, leave the size
// alone.
test.each([
  [16, 0.85, 19],
  [13, 0.5, 26],
  [16, 1, 16],
  [16, 1.3, 16],
  [16, 0, 16],
])('a size of %d at the font scale %d is handed over as %d', (size, scale, expected) => {
  expect(getFontSizeScaled(size, scale)).toBe(expected);
});

test('a phone set to smaller text still shows the design size, on lines as high as designed', () => {
  render(
    <Text overrideFontScaling={0.5} style={[{ fontSize: 16 }, { fontSize: 13, lineHeight: 20 }]}>
      Donations
    </Text>,
  );
  // The later style wins, so 13 / 0.5 gives 26, and the line height 20 / 0.5 gives 40.
  expect(screen.getByText('Donations')).toHaveStyle({ fontSize: 26, lineHeight: 40 });
});

test('only text with a handler can be pressed', async () => {
  const onPress = jest.fn();
  const { rerender } = render(<Text onPress={null}>More</Text>);
  // Only the wrapper around a pressable text carries this id.
  expect(screen.queryByTestId('PressableText')).toBeNull();

  rerender(<Text onPress={onPress}>More</Text>);
  await userEvent.press(screen.getByText('More'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a text has the size and spacing of the app, and within a text those of its parent', () => {
  render(
    <Text>
      You raised <Text>more</Text>
    </Text>,
  );
  expect(screen.getByText(/You raised/)).toHaveStyle({ fontSize: 14, letterSpacing: -0.5 });
  // Undefined means that nothing was set here, which lets the parent's values show through.
  const within = StyleSheet.flatten(screen.getByText('more').props.style);
  expect([within.fontSize, within.letterSpacing]).toEqual([undefined, undefined]);
});
