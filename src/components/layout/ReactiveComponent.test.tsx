/*
 * Checks which element is shown at a given window width, at the edges of the classes and where
 * optional elements are missing.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import * as windowFacts from '@/platform/windowFacts';

import { ReactiveComponent } from './ReactiveComponent';

/**
 * Only the two required elements: at 1100 the choice falls back to 768, and at 600 to 375.
 */
const needed = { breakpoint375: <Text>375</Text>, breakpoint768: <Text>768</Text> };
const all = {
  ...needed,
  breakpoint480: <Text>480</Text>,
  breakpoint1024: <Text>1024</Text>,
  breakpoint1366: <Text>1366</Text>,
};

test.each([
  [1100, needed, '768'],
  [600, needed, '375'],
  [479, all, '375'],
  [480, all, '480'],
  [767, all, '480'],
  [1365, all, '1024'],
  [1400, all, '1366'],
])('a window %d wide shows the right element', (width, elements, expected) => {
  jest.spyOn(windowFacts, 'useWindow').mockReturnValue({ width, height: 800 });
  render(<ReactiveComponent {...elements} />);
  expect(screen.getByText(expected)).toBeOnTheScreen();
});
