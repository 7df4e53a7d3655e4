/*
 * Checks both paths of Android's `share`: a picture goes to the mocked `react-native-share` sheet,
 * a text alone to the system's. Both answer 'sharedAction'.
 */
import { Share as SystemShare } from 'react-native';

import type { Share } from './types';

const mockOpen = jest.fn();
jest.mock('react-native-share', () => ({ __esModule: true, default: { open: mockOpen } }));

const { share } = jest.requireActual<{ share: Share }>('./index.android');

test('Android shares a picture too, and takes every share for done', async () => {
  // So it answers whatever the member did.
  mockOpen.mockResolvedValue({ success: false, dismissedAction: true });
  const shareText = jest
    .spyOn(SystemShare, 'share')
    .mockResolvedValue({ action: SystemShare.sharedAction });

  expect(await share.share({ message: 'Look', fileUrl: 'file:///a.png' })).toEqual({
    action: 'sharedAction',
  });
  expect(await share.share({ message: 'Read' })).toEqual({ action: 'sharedAction' });
  expect(mockOpen.mock.calls).toEqual([
    [expect.objectContaining({ message: 'Look', url: 'file:///a.png' })],
  ]);
  // The picture's call must not show up here. `toEqual` overlooks the `title: undefined` that
  // `share` passes along.
  expect(shareText.mock.calls).toEqual([[{ message: 'Read' }]]);
});
