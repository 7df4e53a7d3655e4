/*
 * Checks the phone's marketing module against a mocked SDK. The tests share the module's state, so
 * their order matters: the address set in the first, while there is no key, is the one that the
 * second expects to be handed over at the start.
 */
import { marketing } from './index';

/**
 * Jest lifts `jest.mock` above the imports, and its factory may refer to outer variables only if
 * their names begin with `mock`.
 */
const mockIterable = {
  initialize: jest.fn(async () => true),
  setEmail: jest.fn(),
  getEmail: jest.fn(async () => 'from the platform'),
  updateSubscriptions: jest.fn(),
};
jest.mock('@iterable/react-native-sdk', () => ({
  Iterable: mockIterable,
  IterableConfig: class {},
}));

test('without a key nothing starts, which the log says once', async () => {
  const info = jest.spyOn(console, 'info').mockImplementation();
  await marketing.initialise('');
  marketing.setEmail('ada@example.org');
  marketing.subscribe(7);
  expect(await marketing.getEmail()).toBe('ada@example.org');
  expect(mockIterable.initialize).not.toHaveBeenCalled();
  expect(mockIterable.setEmail).not.toHaveBeenCalled();
  // Three calls find no SDK here: the start without a key, `setEmail` and `subscribe`.
  expect(info).toHaveBeenCalledTimes(1);
});

test('with a key the calls reach the platform after its start, also who was signed in before it', async () => {
  const started = marketing.initialise('key');
  // The SDK is still starting, so this call and the next wait on its promise, behind the address
  // that `initialise` has already queued.
  marketing.setEmail(null);
  marketing.unsubscribe(7);
  await started;
  expect(await marketing.getEmail()).toBe('from the platform');
  expect(mockIterable.setEmail.mock.calls).toEqual([['ada@example.org'], [null]]);
  expect(mockIterable.initialize).toHaveBeenCalledWith('key', {
    autoPushRegistration: true,
    allowedProtocols: ['qby'],
  });
  expect(mockIterable.updateSubscriptions).toHaveBeenCalledWith(null, null, [7], null, -1, -1);
});
