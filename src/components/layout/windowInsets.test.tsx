/*
 * Checks that the room for the system's buttons is kept once: as padding or as an inset for the
 * screen, not both.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveSystemButtons, useWindowInsets } from './windowInsets';

const Bottoms = () => (
  <Text>{`${useSafeAreaInsets().bottom} in a screen, ${useWindowInsets().bottom} in a dialog`}</Text>
);

// Buttons 48 high become padding, so the screen inside sees 0; a swipe bar of 34 adds no padding
// and stays an inset. A dialog is told the full height either way.
test.each([
  ['three buttons', 48, 48, '0 in a screen, 48 in a dialog'],
  ['a bar to swipe on', 34, 0, '34 in a screen, 34 in a dialog'],
])('keeps free what %s need', (_, bottom, paddingBottom, told) => {
  const insets = { top: 24, bottom, left: 0, right: 0 };
  const frame = { x: 0, y: 0, width: 360, height: 640 };
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame }}>
      <AboveSystemButtons>
        <Bottoms />
      </AboveSystemButtons>
    </SafeAreaProvider>,
  );
  expect(screen.getByText(told)).toBeOnTheScreen();
  expect(screen.root).toHaveStyle({ paddingBottom });
});
