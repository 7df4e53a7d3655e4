/*
 * Checks that screen events reach both the event service and product analytics, with a fake
 * service collecting the posts and a spy in place of `trackState`. The session id is fixed before
 * each test, so that it can be expected literally.
 */
import { renderHook } from '@testing-library/react-native';

import { productAnalytics } from '@/platform/productAnalytics';

import { fakeService } from '../http/testing';
import { setSessionId } from '../helpers/ids';
import { adobeTrackState, useScreenDisplayedEvent } from './tracking';

beforeEach(() => setSessionId('S'));
afterEach(() => jest.restoreAllMocks());

test('a screen reports itself once, to the event service and to product analytics', async () => {
  const trackState = jest.spyOn(productAnalytics, 'trackState').mockReturnValue();
  const sent = fakeService(() => ({}));
  const { rerender } = renderHook(() => useScreenDisplayedEvent('homepage'));
  // A second render of the same screen must not report it again.
  rerender({});
  renderHook(() => useScreenDisplayedEvent('search', 'cause'));
  // Posts leave asynchronously and one after another, so both need a moment to arrive.
  await new Promise((resolve) => setTimeout(resolve, 20));

  expect(sent.map(({ body }) => body)).toMatchObject([
    { category: 'home', event: 'displayedScreen' },
    { category: 'search', event: 'displayedScreen', eventData: { searchType: 'cause' } },
  ]);
  expect(trackState.mock.calls).toEqual([
    ['homepage', { sessionId: 'S' }],
    ['search', { sessionId: 'S' }],
  ]);
});

test('product analytics gets texts, and always the running session', () => {
  const trackState = jest.spyOn(productAnalytics, 'trackState').mockReturnValue();
  // The undefined field is left out, and the caller's `sessionId` loses to the running one.
  adobeTrackState('account side bar', { isOpen: true, category: undefined, sessionId: 'other' });
  expect(trackState).toHaveBeenCalledWith('account side bar', { isOpen: 'true', sessionId: 'S' });
});
