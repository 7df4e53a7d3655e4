/** What the phone knows of the prize that greets invited members: each of them gets it once. */
import { storage } from '@/platform/storage';

import type { User } from '../api/account';
import { AppConfig } from '../config/AppConfig';
import { oneByOne } from '../helpers/oneByOne';

type MemberId = User['id'];

type PrizeNote = {
  /** How many stamps there were when those of the prize were asked for: later ones show that they came. */
  stampsBefore?: number;
  /** The member has read of the prize and gone on. */
  isShown?: boolean;
};

const readNotes = async (): Promise<Record<string, PrizeNote>> =>
  JSON.parse((await storage.getItem(AppConfig.referredScreenShown)) ?? '{}');

export const readPrizeNote = async (memberId: MemberId): Promise<PrizeNote> =>
  (await readNotes())[String(memberId)] ?? {};

const inTurn = oneByOne();

export const notePrize = (memberId: MemberId, note: PrizeNote) =>
  inTurn(async () => {
    const notes = await readNotes();
    const ofMember = { ...notes[String(memberId)], ...note };
    await storage.setItem(
      AppConfig.referredScreenShown,
      JSON.stringify({ ...notes, [String(memberId)]: ofMember }),
    );
  });
