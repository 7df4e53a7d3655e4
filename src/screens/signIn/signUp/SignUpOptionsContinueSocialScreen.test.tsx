import { screen } from '@testing-library/react-native';

import { SignUpOptionsContinueSocialScreen } from './SignUpOptionsContinueSocialScreen';
import { showSignUp } from './testing';

const page = <SignUpOptionsContinueSocialScreen route={{}} />;

test('nobody accepts terms that are not there', async () => {
  await showSignUp(page, { terms: null });
  expect(await screen.findByText('Refresh')).toBeTruthy();
  expect(screen.queryByText('Get started')).toBeNull();

  screen.unmount();
  await showSignUp(page);
  expect(screen.getByText('Get started')).toBeTruthy();
});
