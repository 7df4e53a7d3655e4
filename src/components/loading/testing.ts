import { act } from '@testing-library/react-native';

import { appState } from '@/platform/appState';

/** For tests with a pretended clock, before they draw: gives what brings the member back a day later. */
export function watchReturns() {
  const onChange = jest.spyOn(appState, 'onChange');
  return () => {
    jest.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
    act(() => onChange.mock.calls.forEach(([tell]) => tell('active')));
  };
}
