import { storage } from '@/platform/storage';

import { oneByOne } from './oneByOne';

export type MemberId = number | string | undefined;

/**
 * What a phone keeps for each member who uses it: nobody goes on with what somebody else has begun.
 * Earlier versions kept one record for the whole phone, which `isOfPhone` knows by its form. It is
 * taken for the record of whoever asks, and `claim` makes it theirs for good.
 */
export function memberRecords<Kept>(
  key: string,
  isOfPhone: (stored: unknown) => boolean = () => false,
) {
  const inTurn = oneByOne();

  const parse = (text: string | null, memberId: MemberId): Record<string, Kept | undefined> => {
    const stored = JSON.parse(text ?? '{}');
    return isOfPhone(stored) ? { [String(memberId)]: stored } : stored;
  };

  /** One that is broken counts as none. One that can't be fetched stays: months may be in it. */
  async function readAll(memberId: MemberId) {
    const text = await storage.getItem(key);
    try {
      return parse(text, memberId);
    } catch {
      return {};
    }
  }

  /** Gives the new record, or undefined to leave things as they are. Tells whether there is a new one. */
  const change = (memberId: MemberId, makeRecord: (kept?: Kept) => Kept | undefined) =>
    inTurn(async () => {
      const records = await readAll(memberId);
      const record = makeRecord(records[String(memberId)]);
      if (record === undefined) return false;
      await storage.setItem(key, JSON.stringify({ ...records, [String(memberId)]: record }));
      return true;
    });

  return {
    read: async (memberId: MemberId) =>
      parse(await storage.getItem(key), memberId)[String(memberId)],
    change,
    claim: (memberId: MemberId) => change(memberId, (kept) => kept),
  };
}
