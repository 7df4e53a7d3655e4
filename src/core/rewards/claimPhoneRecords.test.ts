/*
 * Checks that the streak, reminder choice, egg hunt entry and hidden referral are kept per member,
 * and that values stored once for the whole phone go to one member only. The tests write through
 * the records' own functions and read the four back as one object, to compare with NOTHING or ALL.
 */
import { storage } from '@/platform/storage';

import { claimPhoneRecords } from './claimPhoneRecords';
import { hasEntered, noteEntry } from './eggHunt';
import { hiddenReferrals, hideReferral } from './referral';
import { addDailyStreak, getStreakData, reminderChoices } from './streaks';

const SAM = 42;
const NIA = 43;
const DAY = { campaign_date: '2026-04-03' };
const VISIT = { date: '2026-04-02T09:00:00.000Z', visited: true };

const signIn = (memberId: number) => storage.setItem('@qbyMemberId', String(memberId));

/**
 * In the order of a log-out: the claim starts first, so it asks for the member id before the
 * removal does. The other way round it would find null and claim nothing.
 */
async function signOut() {
  const claimed = claimPhoneRecords();
  await storage.removeItem('@qbyMemberId');
  await claimed;
}

const changeAll = (memberId: number) =>
  Promise.all([
    addDailyStreak(memberId),
    reminderChoices.change(memberId, () => false),
    noteEntry(memberId, DAY),
    hideReferral(memberId),
  ]);

/**
 * Here `streak` is the number of visits kept, not the run of days.
 */
const readAll = async (memberId: number) => ({
  wantsReminders: (await reminderChoices.read(memberId)) ?? true,
  streak: (await getStreakData(memberId))?.length ?? 0,
  hasEntered: await hasEntered(memberId, DAY),
  isReferralHidden: (await hiddenReferrals.read(memberId)) ?? false,
});
const NOTHING = { wantsReminders: true, streak: 0, hasEntered: false, isReferralHidden: false };
const ALL = { wantsReminders: false, streak: 1, hasEntered: true, isReferralHidden: true };

beforeEach(async () => {
  for (const key of await storage.getAllKeys()) await storage.removeItem(key);
});

test('members of one phone have records of their own', async () => {
  await changeAll(SAM);
  expect(await readAll(NIA)).toEqual(NOTHING);
  await changeAll(NIA);
  expect(await readAll(NIA)).toEqual(ALL);
  expect(await readAll(SAM)).toEqual(ALL);
});

describe('what was kept for the whole phone', () => {
  beforeEach(async () => {
    await storage.setItem('@streak', JSON.stringify([VISIT]));
    const entry = { campaignDate: DAY.campaign_date, value: true };
    await storage.setItem('@hideCampaignImage', JSON.stringify(entry));
    await storage.setItem('@hideReferralDialog', 'true');
    await storage.setItem('@isIterablePushNotificationEnabled', 'false');
  });

  test('belongs to the first member since, and to nobody after them', async () => {
    await signIn(SAM);
    expect(await readAll(SAM)).toEqual(ALL);
    // VISIT is not of today, so a second visit is added and Sam's count below is 2.
    expect(await addDailyStreak(SAM)).toBe(true);
    await signOut();
    await signIn(NIA);
    expect(await readAll(NIA)).toEqual(NOTHING);
    expect(await readAll(SAM)).toEqual({ ...ALL, streak: 2 });
  });

  test('is theirs also if they never looked at it, and waits while nobody is signed in', async () => {
    // With no member id the claim returns early, and the values are still there for Sam.
    await signOut();
    await signIn(SAM);
    // Sam has read nothing by now; this claim alone makes the values theirs.
    await signOut();
    await signIn(NIA);
    expect(await addDailyStreak(NIA)).toBe(true);
    expect(await readAll(NIA)).toEqual({ ...NOTHING, streak: 1 });
    expect(await readAll(SAM)).toEqual(ALL);
  });
});
