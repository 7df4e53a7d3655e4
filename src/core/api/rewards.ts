/** Stamp cards and the bonus of referred members. */
import { AppConfig } from '../config/AppConfig';
import { pathSegment } from '../http/paths';
import { asMember, type Id, readDetails, reporting } from './requests';

const { v3Urls, tallyoApiBase } = AppConfig;

export type StampCard = { id: number | string; stampsRemaining: number; [field: string]: unknown };

export type StampCardProgramme = {
  /** Without a limit `maxStampCards` is null. */
  programme: { maxStampCards: number | null; endDate: string };
  currentStampCard?: StampCard | Record<string, never> | null;
  completedStampCards?: StampCard[];
  redeemedStampCards?: StampCard[];
};

/** `raisedSoFar` is in pence. */
export type ReferralRecord = { raisedSoFar?: number; referralExpiryDate?: string };

const DEFAULT_BONUS = 'mobile-bring-people-back-experiment';

const programmeUrl = (programmeId: Id) =>
  `${tallyoApiBase}/1.0/programmes/${pathSegment(programmeId)}`;

/** `options` go into the request as they are, such as a token that can cancel it. */
export const getCardsForProgramme = reporting(
  async (programmeId: Id, options?: Record<string, unknown>) =>
    (await asMember.get(`${programmeUrl(programmeId)}/cards`, options)) as StampCardProgramme,
);

export const redeemStampCard = reporting((programmeId: Id, cardId: Id) =>
  asMember.post(`${programmeUrl(programmeId)}/cards/${pathSegment(cardId)}/redeem`, {
    data: { type: 'competitionPrize' },
  }),
);

export const addStampCard = reporting((programmeId: Id, bonus: string = DEFAULT_BONUS) =>
  asMember.post(`${programmeUrl(programmeId)}/addStamp`, { data: { bonus } }),
);

export const addBulkStamps = reporting(
  (programmeId: Id, count: number, bonus: string = DEFAULT_BONUS) =>
    asMember.post(`${programmeUrl(programmeId)}/bulkAddStamps`, {
      data: Array.from({ length: count }, () => ({ bonus })),
    }),
);

/** Fails with code 404 when the member has not been referred. */
export const getReferralDetails = reporting(async () =>
  readDetails<ReferralRecord>(await asMember.get(v3Urls.userReferrals)),
);
