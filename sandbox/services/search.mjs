/*
 * Searches retailers and causes by name and answers one page at a time. Both routes filter the
 * world's list, reshape the matches for the result, and leave the cutting to the same function.
 */
import { details, withHeader } from '../http.mjs';
import { KEYS } from '../settings.mjs';

/**
 * Pages count from 1: page 2 with 10 each starts at index 10. "size" is the number of results on
 * this page, "count" that of all matches; a page past the end is empty.
 */
const page = (all, { page: number = '1', perPage = '10' }) => {
  const size = Number(perPage);
  const from = (Number(number) - 1) * size;
  const results = all.slice(from, from + size);
  return details({
    result: { page: Number(number), size: results.length, from, count: all.length, results },
  });
};

/**
 * Every word must occur somewhere in the name, in any order and case. A text without words matches
 * everything.
 */
const matches = (text) => {
  const words = text.toLowerCase().split(/\s+/).filter(Boolean);
  return ({ name }) => words.every((word) => name.toLowerCase().includes(word));
};

export const search = {
  name: 'search',
  routes: withHeader('X-Authorization', KEYS.API_V3_AUTHORISATION_KEY, [
    [
      'GET retailers/search/',
      ({ world, query }) =>
        page(
          world.retailers.filter(matches(query.q ?? '')).map((retailer) => ({
            ...retailer,
            logoUrl: retailer.logoUri,
            rate: retailer.headlineRates?.percentage ?? retailer.headlineRates?.monetary,
          })),
          query,
        ),
    ],
    [
      'GET causes/search/',
      ({ world, query }) => {
        // Is false unless the filter is for partners, and then all causes are offered.
        const partners = query.filterType === 'partnerUri' && (query.filter ?? '').split(',');
        const offered = partners
          ? world.causes.filter(({ partnerUri }) => partners.includes(partnerUri))
          : world.causes;
        return page(
          offered.filter(matches(query.q ?? '')).map(({ locations, ...cause }) => ({
            ...cause,
            formattedlocation: locations?.search.formattedLocation,
          })),
          query,
        );
      },
    ],
  ]),
};
