/*
 * Checks what getCauseDetails leaves in the store when answers arrive out of order and when the
 * device is offline. The fake service names each cause after the last part of the requested
 * address, which lets the tests tell the answers apart.
 */
import NetInfo from '@react-native-community/netinfo';

import { fakeService } from '../http/testing';
import { getCauseDetails } from './causeDetails';
import { setupStore } from '../store';

/**
 * Must outlast the 20 ms delay of the slow answer, or the first test would pass before that answer
 * arrives.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 50));

/** Answers for the cause "slow" come later than all others. */
const answerCauses = () =>
  fakeService(async ({ url }) => {
    const name = url.split('/').at(-1)!;
    if (name === 'slow') await new Promise((resolve) => setTimeout(resolve, 20));
    return { details: { cause: { name, info: null, logoHttps: '', numberOfSupporters: 3 } } };
  });

test('the cause that was asked for last is the one that shows', async () => {
  answerCauses();
  const store = setupStore();
  // Not awaited, so that both requests are under way together and the older one is answered last.
  store.dispatch(getCauseDetails('slow', 'SignUpCauseInfo'));
  store.dispatch(getCauseDetails('quick', 'SignUpCauseInfo'));
  await settled();
  expect(store.getState().causeDetails).toMatchObject({
    isLoading: false,
    cause: { hash: 'quick', name: 'quick', info: '', supporters: 3 },
  });
});

test('offline it notes where the visitor was, and keeps the cause', async () => {
  const sent = answerCauses();
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce({ isConnected: false } as never);
  const store = setupStore();
  const { causeDetails } = store.getState();
  await store.dispatch(getCauseDetails('quick', 'SignUpCauseInfo', 'stay'));
  // `toBe` compares identity: the slice must not be replaced even by an equal copy.
  expect(store.getState().causeDetails).toBe(causeDetails);
  expect(store.getState().appState).toMatchObject({
    isConnected: false,
    lastRoute: 'SignUpCauseInfo',
    initialNavigationState: { appIsOffline: false },
  });
  expect(sent).toEqual([]);
});
