/*
 * Fetches a member's payment cards, the stores and their offers from a partner service, and
 * removes cards. Control starts with `getInstoreAuth`, which asks for the partner's token as the
 * signed-in member; the caller keeps that token and passes it to each later call. Those calls
 * bypass the member's request handler and send the token as a bearer header through one shared
 * helper.
 */
import { AppConfig } from '../config/AppConfig';
import { httpClient } from '../http/httpClient';
import { pathSegment } from '../http/paths';
import { requestHandler } from '../http/requestHandlerInstance';
import type { Id } from './requests';

export type CardItem = {
  id: Id;
  /** Masked but for its end. */
  card_number: string;
  expiry_month: string | number;
  expiry_year: string | number;
  active: boolean;
  scheme: string;
};

export type RetailerItem = { id: Id; title: string; images?: { logo?: string | null } | null };

export type MemberOfferItem = {
  trading_name_id: Id;
  highest_rebate_rate?: { value: number } | null;
};

type MemberOffers = { _embedded?: { items?: MemberOfferItem[] } | null };

const { instoreAuthUrl, instoreUrls, apiTimeoutMs } = AppConfig;

/**
 * `Answer` is only the caller's claim about the body: nothing is checked here, and a failure goes
 * to the caller as it is.
 */
async function call<Answer>(method: 'get' | 'delete', url: string, token: string) {
  const headers = {
    'Content-Type': 'application/json',
    'X-App-Version': '1.0.1',
    Authorization: `Bearer ${token}`,
  };
  const { data } = await httpClient.request<Answer>({
    method,
    url,
    headers,
    timeout: apiTimeoutMs,
  });
  return data;
}

/**
 * The partner service that links payment cards with stores. It knows the member by a token of its
 * own, which the fundraising service hands out.
 */
export const InstoreApiClient = {
  async getInstoreAuth() {
    const { body } = await requestHandler.post({ url: instoreAuthUrl, requiresAuth: true });
    return (body as { userToken: { token: string } }).userToken;
  },
  getCards: (token: string) => call<CardItem[]>('get', instoreUrls.card, token),
  getRetailers: (token: string) => call<RetailerItem[]>('get', instoreUrls.retailer, token),
  // A missing or null `_embedded`, or one without `items`, gives an empty list.
  getRetailersOffers: async (token: string) =>
    (await call<MemberOffers>('get', instoreUrls.offers, token))._embedded?.items ?? [],
  // Gives nothing back; the caller's list of cards is left as it was.
  async deleteCard(cardId: Id, token: string) {
    await call('delete', `${instoreUrls.card}/${pathSegment(cardId)}`, token);
  },
};
