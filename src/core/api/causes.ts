/** Causes, the search for them and their supporters. */
import { AppConfig } from '../config/AppConfig';
import { httpClient } from '../http/httpClient';
import { pathSegment } from '../http/paths';
import { sharing } from '../http/sharing';
import {
  asMember,
  cleanWords,
  type Id,
  publicly,
  readDetail,
  readSearchPage,
  reporting,
  type SearchPage,
  withoutMember,
} from './requests';

const { v3Urls, supporterListUrls } = AppConfig;

/** An amount as the services send it with a member or a cause: pounds, as a number or as text. */
export type Money = { amount: number | string; currency: string };

export type Charity = Record<string, string | number | null>;

/** The supported cause, and a cause looked up by its hash. */
export type Cause = {
  /** -1 before the member is loaded. */
  id: number;
  hash: string;
  name: string;
  info: string;
  uri: string;
  url: string;
  logo: string;
  logoHttps: string;
  status: number;
  isPublic: boolean;
  numberOfSupporters: number;
  amountRaised: Money;
  isRegisteredCharity: boolean;
  /** Set by the app at sign-in: the member administers at least one cause. */
  isCauseAdmin: boolean;
  partnerUri?: string | null;
  /** In pounds. */
  donationTotal?: number;
  locations?: { search?: { formattedLocation?: string } | null } | null;
  website?: string | null;
  charity?: Charity | null;
};

/** The cause that a member supports. Some accounts have none, and some causes lack the flag. */
export const readSupportedCause = (cause: Partial<Cause> | null | undefined) =>
  ({ ...cause, isRegisteredCharity: cause?.isRegisteredCharity ?? false }) as Cause;

export type CauseHit = {
  id: number;
  hash: string;
  name: string;
  formattedLocation?: string;
  [field: string]: unknown;
};

/** One row of a cause's supporter list; `id` is its place in the page, counted from 1. */
export type SupporterListEntry = {
  id: number;
  name: string;
  avatar: string | null;
  amountRaised: number;
  position: number;
};

type Supporter = {
  user: Pick<SupporterListEntry, 'name' | 'avatar'>;
  leaderboard: Pick<SupporterListEntry, 'amountRaised' | 'position'>;
};

/** Any part of it may be missing when the member has no place on the list. */
type OwnPlace = {
  supporter?: { user: Supporter['user']; leaderboard?: Supporter['leaderboard'] | null } | null;
} | null;

/** `filters` are further query fields: they narrow the search, or replace the two given here. */
export const getCauseSearch = reporting(
  async (
    query: string,
    perPage: number,
    page: number,
    filters?: Record<string, string | number>,
  ): Promise<SearchPage<CauseHit>> => {
    const found = readSearchPage<CauseHit & { formattedlocation?: string }>(
      await publicly.get(`${v3Urls.causeSearchQuery}?q=${encodeURIComponent(query)}`, {
        perPage,
        page,
        ...filters,
      }),
    );
    return {
      ...found,
      results: found.results.map((hit) => ({ ...hit, formattedLocation: hit.formattedlocation })),
    };
  },
);

export const getCauseByHash = reporting(
  async (hash: string) =>
    readDetail<Cause>(await publicly.get(v3Urls.causeHash + pathSegment(hash)), 'cause'),
  (causeHash) => ({ causeHash }),
);

export const getCauseById = reporting(
  async (id: Id) =>
    readDetail<Cause>(await withoutMember.get(`${v3Urls.causeHash}id:${pathSegment(id)}`), 'cause'),
  (id) => ({ id }),
);

export const getCauseBulk = reporting(async (ids: Id[]) =>
  readDetail<Cause[]>((await httpClient.post(v3Urls.causeBulk, ids)).data, 'causes'),
);

/** Gives the member's new cause. */
export const changeCause = reporting(async (causeId: Id) =>
  readSupportedCause(
    readDetail<Cause>(await asMember.post(v3Urls.cause, { data: { causeId } }), 'cause'),
  ),
);

const leaderboardUrl = (causeId: Id) =>
  supporterListUrls.leaderboard.replace(':causeId', () => pathSegment(causeId));

export const getLeaderboard = reporting(
  async (causeId: Id, exclusiveFromPosition: number, limit: number) => {
    const answer = await asMember.get(leaderboardUrl(causeId), {
      clientOptions: { params: { exclusiveFromPosition, limit } },
    });
    const { supporterList } = cleanWords(answer as { supporterList: Supporter[] });
    return supporterList.map(({ user, leaderboard }, index): SupporterListEntry => ({
      id: index + 1,
      name: user.name,
      avatar: user.avatar,
      amountRaised: leaderboard.amountRaised,
      position: leaderboard.position,
    }));
  },
);

/** The member's own row. */
export const getLeaderboardMe = reporting(async (causeId: Id) =>
  cleanWords((await asMember.get(`${leaderboardUrl(causeId)}/me`)) as OwnPlace),
);

/** The slugs of the edition's partner causes. */
export const getPartnerships = sharing(
  reporting(async () =>
    readDetail<string[]>(
      (await httpClient.get(v3Urls.whitelabelPartnerships)).data,
      'partnerSlugs',
    ),
  ),
);
