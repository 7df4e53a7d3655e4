/*
 * Serves content entries in two shapes. The first service finds an entry by type and id, or by uid
 * alone, and returns it bare or fails with 404. The second wraps what it finds as JSON text inside
 * Items, and for an unknown type or reference gives an empty list instead of an error.
 */
import { ServiceError } from '../http.mjs';

export const content = {
  name: 'content',
  routes: [
    [
      'GET ',
      ({ content: { entries }, query: { type, id } }) => {
        const entry = entries[type]?.[id];
        // One that was taken back is answered with nothing.
        if (entry === undefined) throw new ServiceError(404, `No entry ${type} ${id}`);
        return entry;
      },
    ],
    [
      'GET uid',
      ({ content: { entries }, query: { uid } }) => {
        // Entries are grouped by type and then by id, so both levels are flattened before the
        // search. Some may be null, which the optional chaining passes over.
        const entry = Object.values(entries)
          .flatMap(Object.values)
          .find((candidate) => candidate?.uid === uid);
        if (!entry) throw new ServiceError(404, `No entry with uid ${uid}`);
        return entry;
      },
    ],
  ],
};

export const storedContent = {
  name: 'stored content',
  routes: [
    [
      'GET mobile_app_campaign_landing_page',
      ({ content: { landingPages }, headers: { uid } }) => ({
        Items: [{ payload: { S: JSON.stringify({ entry: landingPages[uid] }) } }],
      }),
    ],
    [
      'GET :type',
      ({
        content: { storedEntries },
        params: { type },
        headers: { content_reference: reference },
      }) => {
        const entry = storedEntries[type]?.[reference];
        return { Items: entry ? [{ payload: { S: JSON.stringify({ entry }) } }] : [] };
      },
    ],
  ],
};
