/*
 * Renders the root component with the catalogue switched on and checks that the list of components
 * appears while the faked service receives no request.
 */
import { render, screen } from '@testing-library/react-native';

import { httpClient } from '@/core/http/httpClient';
import { fakeService } from '@/core/http/testing';

import { Main } from './Main';

jest.mock('@/catalogue/storyFiles', () => jest.requireActual('@/catalogue/testing'));
// Spreads the real configuration, so this one switch differs.
jest.mock('@/core/config/AppConfig', () => {
  const { AppConfig } = jest.requireActual('@/core/config/AppConfig');
  return { AppConfig: { ...AppConfig, catalogueEnabled: true } };
});

test('a run of the catalogue lists the components and asks no service for anything', async () => {
  const sent = fakeService(() => ({}));
  render(<Main />);
  // The catalogue is imported lazily, hence the long wait, kept below the limit of the whole test.
  expect(
    await screen.findByLabelText('Find a component', {}, { timeout: 20_000 }),
  ).toBeOnTheScreen();

  // As a component may do.
  await httpClient.get('https://service.test');
  expect(sent).toEqual([]);
}, 30_000);
