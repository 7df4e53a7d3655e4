/** What the phone knows of the prize that greets invited members: each of them gets it once. */
import { AppConfig } from '../config/AppConfig';
import { memberRecords, type MemberId } from '../helpers/memberRecords';

type PrizeNote = {
  /** How many stamps there were when those of the prize were asked for: later ones show that they came. */
  stampsBefore?: number;
  /** The member has read of the prize and gone on. */
  isShown?: boolean;
};

const notes = memberRecords<PrizeNote>(AppConfig.referredScreenShown);

export const readPrizeNote = async (memberId: MemberId): Promise<PrizeNote> =>
  (await notes.read(memberId)) ?? {};

export const notePrize = (memberId: MemberId, note: PrizeNote) =>
  notes.change(memberId, (earlier) => ({ ...earlier, ...note }));
