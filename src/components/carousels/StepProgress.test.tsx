/*
 * Checks which bars `StepProgress` marks, and that it draws none for a step out of range.
 */
import { render, screen } from '@testing-library/react-native';

import { StepProgress } from './StepProgress';

// The last column lists the expected background of each bar in order; an empty list means that
// nothing is drawn.
it.each([
  [3, 2, false, ['active', 'active', 'rest']],
  [3, 2, true, ['rest', 'active', 'rest']],
  [3, 3, false, ['active', 'active', 'active']],
  [3, 4, false, []],
  [3, 0, false, []],
])('of %s steps at step %s (current one only: %s)', (total, step, currentOnly, looks) => {
  render(
    <StepProgress
      totalSteps={total}
      activeStep={step}
      highlightCurrentStepOnly={currentOnly}
      activeItemStyle={{ backgroundColor: 'active' }}
      inactiveItemStyle={{ backgroundColor: 'rest' }}
    />,
  );
  // The `queryAll` form returns an empty array where `getAll` would throw.
  const steps = screen.queryAllByTestId(/^StepProgressStep-/);
  expect(steps).toHaveLength(looks.length);
  steps.forEach((item, index) => expect(item).toHaveStyle({ backgroundColor: looks[index] }));
});
