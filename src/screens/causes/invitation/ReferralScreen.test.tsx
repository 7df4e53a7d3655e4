/*
 * Opens the invitation screen with texts queued for it, presses its controls and checks what
 * reaches the clipboard, the share sheet and the browser. Opening links and sharing are made to
 * fail, so the same presses also show that failures are reported and leave the screen usable.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { AppConfig } from '@/core/config/AppConfig';
import * as graphql from '@/core/api/queryContent';
import { clipboard } from '@/platform/clipboard';
import { links } from '@/platform/links';
import { share } from '@/platform/share';

import { showAsMember } from '../testing';
import { ReferralScreen } from './ReferralScreen';

/**
 * Jest moves mock factories above the imports and lets them refer to outer variables whose names
 * begin with "mock". This one is read when useNavigation is called, by which time it has its
 * value.
 */
const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ goBack: mockGoBack }),
}));
// A plain string serves as a host component, so nothing native has to draw the code.
jest.mock('@/platform/qrCode', () => ({ QRCode: 'QRCode' }));

/**
 * Ends at "utm_content=" because that value tells the ways of sharing apart. The tests append
 * "copy-link" or "share-tray".
 */
const LINK =
  `${AppConfig.accountUrls.supportCause}?char=15&invite=ABC&referral-campaign=s2s` +
  '&utm_source=quillbury-app&utm_medium=referral&utm_content=';

const queryContent = jest.spyOn(graphql, 'queryContent');
const openURL = jest.spyOn(links, 'openURL').mockRejectedValue(new Error('refused'));
const setText = jest.spyOn(clipboard, 'setText').mockImplementation(() => {});
const openShareSheet = jest.spyOn(share, 'share').mockRejectedValue(new Error('no sheet'));

/**
 * Queues one answer per call, in order. Called without items it gives an empty list, which the
 * screen treats as texts that could not be had.
 */
const withContent = (...items: object[]) =>
  queryContent.mockResolvedValueOnce({ all_referral_section: { items } });

test('copies and shares the link, opens the terms and closes', async () => {
  withContent({
    heading: 'Bring a friend',
    email_text: 'Join me:',
    terms_conditions: { href: 'https://site.example/terms/' },
  });
  const { events } = showAsMember(<ReferralScreen />);
  expect(await screen.findByText('Bring a friend')).toBeTruthy();

  fireEvent.press(screen.getByTestId('ReferralModal-CopyButton'));
  expect(setText).toHaveBeenCalledWith(`${LINK}copy-link`);
  expect(screen.getByText('Cause link copied to clipboard')).toBeTruthy();

  fireEvent.press(screen.getByText('Share your cause link'));
  expect(openShareSheet).toHaveBeenCalledWith({ message: `Join me: ${LINK}share-tray` });
  fireEvent.press(screen.getByText('Terms and conditions'));
  expect(openURL).toHaveBeenCalledWith('https://site.example/terms/');
  fireEvent.press(screen.getByLabelText('Back'));
  expect(mockGoBack).toHaveBeenCalled();

  // Waits because the failures arrive through rejected promises, after the presses have returned.
  // The monitoring events are compared afterwards.
  await waitFor(() =>
    expect(events('referral')).toEqual([
      'causeReferralDisplayed',
      'causeReferralCopyTapped',
      'causeReferralShareTapped',
      'causeReferralLinkTapped',
      'causeReferralDismissed',
    ]),
  );
  expect(events('monitoring')).toEqual([
    `monitoringEvent: Failed to share link: ${LINK}share-tray`,
    'monitoringEvent: Failed to open the invitation terms',
  ]);
});

// An item without fields. The message is then the bare link, with no leading space where the text
// would have been.
test('shares the link alone and offers no terms where the editors wrote none', async () => {
  withContent({});
  showAsMember(<ReferralScreen />);
  fireEvent.press(await screen.findByText('Share your cause link'));
  expect(openShareSheet).toHaveBeenLastCalledWith({ message: `${LINK}share-tray` });
  expect(screen.queryByText('Terms and conditions')).toBeNull();
});

// The first load takes the empty answer and offers Refresh, and pressing that takes the second.
test('texts that cannot be had are asked for again, and the way back stays', async () => {
  withContent();
  withContent({ paragraph: 'Together we raise more' });
  showAsMember(<ReferralScreen />);
  fireEvent.press(await screen.findByText('Refresh'));
  expect(await screen.findByText('Together we raise more')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Back'));
  expect(mockGoBack).toHaveBeenCalled();
});
