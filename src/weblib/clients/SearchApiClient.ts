/*
 * Asks the search service for matches of one kind and turns the reply into a small answer: the
 * results come from the JSON body, the two notes on how it searched from the response headers. The
 * request itself goes through the inherited `get`. Whatever fails, be it the connection, a refusal
 * or a body of another shape, is logged here and reaches the caller as one general error.
 */
import { logger, messageOf } from '../logger';
import { Baseclient } from './Baseclient';

export type SearchResult = { id: string | number; [field: string]: unknown };

export type SearchAnswer = {
  results: SearchResult[];
  /** How the service searched, for analytics. */
  segmentation?: string;
  searchtype?: string;
};

type Search = {
  /** Such as "retailers". */
  type: string;
  term: string;
  supportingRegisteredCharity?: boolean;
  userId?: number;
  abortSignal?: AbortSignal;
  perPage?: number;
};

export class SearchApiClient extends Baseclient {
  async getResults(search: Search): Promise<SearchAnswer> {
    const { type, term, supportingRegisteredCharity = false, userId = 0 } = search;
    const { abortSignal, perPage = 10 } = search;
    try {
      const response = await this.get({
        path: `/${type}/search`,
        searchParams: { q: term, perPage, supportingRegisteredCharity, userId },
        signal: abortSignal,
      });
      // A refusal such as a 500 arrives as an ordinary response, so it has to be made an error
      // here to end in the same `catch`.
      if (!response.ok) throw new Error('non successful response from the search api!');
      const { details } = await response.json();
      return {
        results: details.result.results,
        segmentation: response.headers.get('segmentation') ?? undefined,
        searchtype: response.headers.get('searchtype') ?? undefined,
      };
    } catch (error) {
      logger.warn(`[API] /${type}/search term: ${term} ${supportingRegisteredCharity}`);
      console.error(`Failed to get search results: ${messageOf(error)}`);
      throw new Error('Failed to communicate with the API!');
    }
  }
}
