/*
 * Posts an egg hunt entry on the member's behalf, always flagged as such, and gives the answer's
 * details, where success may be absent.
 */
import { AppConfig } from '../config/AppConfig';
import { asMember, readDetails, reporting } from './requests';

const { v3Urls } = AppConfig;

export const sendEggHuntEntry = reporting(
  async (eventName: string, daynumber: number | string, clickPlatform: string) =>
    readDetails<{ success?: boolean }>(
      await asMember.post(v3Urls.campaignIterableUrl, {
        data: { eventName, dataFields: { egg_hunt_entry: true, daynumber, clickPlatform } },
      }),
    ),
);
