/*
 * Checks the setup count in the bar and in the modal against a store filled with chosen member
 * data. `storeOf` starts from the default state and overrides only the reminder setting and the
 * amount raised, which the steps hook then reads through the Provider.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import * as navigation from '@/core/navigation/navigationRef';
import { setupStore } from '@/core/store';

import { AppSetupModal } from './AppSetupModal';
import { AppSetupProgressBar } from './AppSetupProgressBar';
import { useAppSetupProgressBarSteps } from './useAppSetupProgressBarSteps';

type Amount = string | number | null | undefined;

const storeOf = (DREnabled: boolean, amount: Amount) => {
  const { appState } = setupStore().getState();
  // An undefined amount removes the whole `amountRaised` object, which tests the path where the
  // hook finds nothing to read.
  const user = { ...appState.user, amountRaised: amount === undefined ? undefined : { amount } };
  return setupStore({ appState: { ...appState, DREnabled, user: user as typeof appState.user } });
};

const Bar = () => (
  <AppSetupProgressBar isVisible {...useAppSetupProgressBarSteps()} onPress={() => {}} />
);

// Having an account gives the first step. A missing amount becomes NaN, which is not 0, so with
// the reminder off the count is 1 + 0 + 1, or 2/3. The text '12.50' with the reminder on makes 3
// of 3, and null then means that no bar is drawn.
test.each<[boolean, Amount, string | null]>([
  [false, 0, '1/3'],
  [false, '', '1/3'],
  [true, 0, '2/3'],
  [false, 12.5, '2/3'],
  [false, undefined, '2/3'],
  [true, '12.50', null],
])('reminder on: %s, raised: %s: the bar shows %s', (isReminderOn, amount, count) => {
  render(
    <Provider store={storeOf(isReminderOn, amount)}>
      <Bar />
    </Provider>,
  );
  const shown = screen.queryByTestId('AppSetupProgressBar-StepIndicator');
  if (count) expect(shown).toHaveTextContent(count);
  else expect(shown).toBeNull();
});

test('only the open steps of the tray lead anywhere', () => {
  const navigate = jest.spyOn(navigation, 'navigate').mockImplementation(() => {});
  const setOptions = jest.fn();
  render(
    <Provider store={storeOf(true, 0)}>
      <AppSetupModal navigation={{ setOptions }} />
    </Provider>,
  );
  expect(setOptions).toHaveBeenCalledWith({ title: 'Finish Setup 2/3' });
  expect(screen.getAllByRole('checkbox', { checked: true })).toHaveLength(2);
  // `getByRole` throws unless exactly one element matches, so this also proves that a single step
  // is still open.
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenCalledWith('BrowseMainPage');
});
