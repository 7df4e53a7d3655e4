/** The member as the services know them. */
import { AppConfig } from '../config/AppConfig';
import type { Money } from './causes';
import { asMember, proxyToken, readDetails, reporting } from './requests';

const { v3Urls, routingServiceUrls } = AppConfig;

/** A cause that the member administers. */
export type AdministeredCause = { id: number; hash: string; name: string; uri: string };

/**
 * The member. After an Apple sign-in that still lacks details only the names and the address are
 * known, so everything else is optional.
 */
export type User = {
  /** -1 before the member is loaded. */
  id?: number;
  hash?: string;
  firstName: string;
  lastName: string;
  emailAddress: string;
  amountRaised?: Money;
  avatar?: string | null;
  /** The causes the member administers: both lists come from the service. */
  adminCauses?: AdministeredCause[];
  isCauseAdmin?: AdministeredCause[];
  /** The member's invitation code. */
  uniqueCode?: string;
  registrationDate?: string;
  mobile?: string | null;
};

/** Personalisation and experiment values of the member, read by key. */
export type UDO = Record<string, unknown>;

export const getUDO = reporting(async () => {
  const { UDO } = readDetails<{ UDO?: UDO | null }>(await asMember.get(v3Urls.getUdo));
  return UDO ?? {};
});

export const getUserDataFromIterable = reporting(
  async (email: string) =>
    (await asMember.post(routingServiceUrls.iterableGetByEmail, {
      data: { email },
      ...proxyToken(),
    })) as { user?: { dataFields?: Record<string, unknown> } },
);
