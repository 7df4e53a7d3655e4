import { ApiClient } from '@/core/api/ApiClient';

const HITS_PER_PAGE = 10;

/** Pages count from 1. `filter` narrows the search to the causes of an edition's partners. */
export const searchForCause = (
  query: string,
  page: number,
  filter?: { filterType: string; filter: string },
) => ApiClient.getCauseSearch(query, HITS_PER_PAGE, page, filter);
