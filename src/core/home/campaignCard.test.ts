/*
 * Checks which campaign card a member gets and what it carries, given the member's data and the
 * last dismissal. A fake service answers with whatever card id the request names, so the uid that
 * comes back shows which card was chosen. Storage keeps a dismissal from one test to the next
 * unless it is emptied.
 */
import { getPictureSize } from '@/platform/picture';
import { storage } from '@/platform/storage';

import type { UDO } from '../api/account';
import { fakeService } from '../http/testing';
import { expectCampaignCard, expireCampaignCard, findCampaignCard } from './campaignCard';

jest.mock('@/platform/picture', () => ({ getPictureSize: jest.fn() }));

const DEFAULT = 'default-safari-extensions-ios';
const URL = 'https://pictures.example/card.png';
const NAMED = { ad_inventory_ios_app_campaign_card: 'c7' };

/** Answers with the card that is asked for. */
const serveCards = (heading?: string) =>
  fakeService(({ url }) => {
    const uid = /type=mobile_app_campaign_card&id=(.+)/.exec(url)?.[1];
    return { uid, heading, image: { phone: { url: URL } } };
  });

beforeEach(() => storage.removeItem('@qbyCampaignCardLastDismissed'));

test.each<[string, UDO, string | null, string | undefined]>([
  ['before the member has data', {}, null, DEFAULT],
  ['when the general card was dismissed', {}, DEFAULT, undefined],
  ['without a card in the member data', { personalisation: true }, null, undefined],
  ['for the other platform', { ad_inventory_android_app_campaign_card: 'c7' }, null, undefined],
  ['named by the member data', NAMED, 'c6', 'c7'],
  ['dismissed last', NAMED, 'c7', undefined],
])('the card %s', async (_, udo, dismissed, found) => {
  serveCards('News');
  // The dismissal goes through the real function, so the test also shows that the search reads the
  // record which that function writes.
  if (dismissed) await expireCampaignCard(dismissed);
  expect((await findCampaignCard(udo))?.entry.uid).toBe(found);
});

test('a card that was asked for ahead is there, with the size of its picture', async () => {
  const size = { width: 300, height: 200 };
  jest.mocked(getPictureSize).mockResolvedValue(size);
  const sent = serveCards();
  await expectCampaignCard(NAMED);
  expect(await findCampaignCard(NAMED)).toMatchObject({ id: 'c7', picture: { uri: URL, size } });
  // One request serves both calls: the search takes the answer that the earlier call brought.
  expect(sent).toHaveLength(1);
});

test.each([
  ['does without a picture that cannot be had', 'News', { id: 'c7', picture: undefined }],
  ['with nothing else to show is none', undefined, null],
])('a card %s', async (_, heading, found) => {
  // A picture that cannot be measured leads to a warning, which would clutter the test's output.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.mocked(getPictureSize).mockRejectedValue(new Error('No answer'));
  serveCards(heading);
  const card = await findCampaignCard(NAMED);
  // A missing card stays null here, while a card without a picture keeps its id.
  expect(card && { id: card.id, picture: card.picture }).toEqual(found);
});
