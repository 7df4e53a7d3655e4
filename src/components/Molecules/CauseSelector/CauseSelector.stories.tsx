/*
 * Catalogue entry for the picker that switches between causes. The story keeps the active cause in
 * local state, so a choice made in the picker flows through `onSelectCause` into that state and
 * back down as `activeCause`.
 */
import { useState } from 'react';

import { array, controls, fn, object, text } from '@/catalogue/controls';
import { FullArea, type Presentation, type Story } from '@/catalogue/framework';
import { CauseSelector } from '@/screens/account/settings/CauseSelector';
import { colors } from '@/theme';

export default {
  title: 'Molecules/CauseSelector',
  component: CauseSelector,
  argTypes: controls(
    array('causes', 'Array of cause options to display in the picker', { required: true }),
    fn('onSelectCause', 'Function to be called when a cause is selected'),
    object('activeCause', 'Currently selected cause object', { required: true }),
    text('pickerLabel', 'Label for the picker'),
  ),
} satisfies Presentation<typeof CauseSelector>;

export const Basic: Story<typeof CauseSelector> = ({ causes, pickerLabel, testID, ...args }) => {
  // Seeded from args on mount only; after that the picker's own choices drive it.
  const [activeCause, setActiveCause] = useState(args.activeCause);
  return (
    <FullArea
      style={{ backgroundColor: colors.ink500, alignItems: 'center', justifyContent: 'center' }}
    >
      <CauseSelector
        causes={causes}
        activeCause={activeCause}
        onSelectCause={(id) => {
          // Accepts an id only if it matches the `value` of a listed cause. Picking 3 finds 'QBY
          // Cause of the Year' and stores { id: 3 }, whereas an id of 9 would leave the selection
          // as it was.
          if (causes.some(({ value }) => value === id)) setActiveCause({ id });
        }}
        pickerLabel={pickerLabel}
        testID={testID}
      />
    </FullArea>
  );
};
Basic.args = {
  causes: [
    { label: 'RSPCA', value: 1 },
    { label: 'NSPCC', value: 2 },
    { label: 'QBY Cause of the Year', value: 3 },
    { label: 'Cancer Research', value: 4 },
  ],
  activeCause: { id: 1 },
  pickerLabel: 'View other causes you manage',
  testID: 'causeSelector',
};
