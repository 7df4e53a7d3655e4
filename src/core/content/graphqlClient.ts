/** Imported with the first query only: the library is large, and the first screen needs none of it. */
import {
  ApolloClient,
  ApolloLink,
  CombinedGraphQLErrors,
  gql,
  HttpLink,
  InMemoryCache,
} from '@apollo/client';
import { ErrorLink } from '@apollo/client/link/error';

import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { LONGEST_WAIT_MS } from '../http/httpClient';
import { AppConfig } from '../config/AppConfig';

/**
 * Derived from the library's own error class, so the fields read below follow its type.
 */
type QueryError = CombinedGraphQLErrors['errors'][number];

/**
 * Locations and path are optional in a GraphQL error and are printed as empty when absent. Two
 * places come out as '[ line: 1, column: 2 ], [ line: 3, column: 4 ]'.
 */
function describeQueryError({ message, locations, path }: QueryError) {
  const places = (locations ?? []).map(
    ({ line, column }) => `[ line: ${line}, column: ${column} ]`,
  );
  return (
    `[GraphQL error]: Message: ${message}, Location: ${places.join(', ')}, ` +
    `Path: ${(path ?? []).join(',')}`
  );
}

const reportErrors = () =>
  new ErrorLink(({ error }) => {
    // Whatever is not an error list from the service counts as a network error, including a
    // request aborted by the time limit.
    if (!CombinedGraphQLErrors.is(error)) {
      Analytics.monitoring(Level.Error, { message: '[Network error]', error });
      return;
    }
    // One answer can carry several errors, and each gets a report of its own.
    for (const queryError of error.errors) {
      Analytics.monitoring(Level.Error, { message: describeQueryError(queryError) });
    }
  });

/** Phones lack `AbortSignal.timeout`. */
const fetchInTime: typeof fetch = async (address, options) => {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), LONGEST_WAIT_MS);
  try {
    // The signal comes after the spread, so it replaces any signal in the options. The await keeps
    // the timer running until the fetch settles; a bare return would clear it at once.
    return await fetch(address, { ...options, signal: controller.signal });
  } finally {
    clearTimeout(timer);
  }
};

let client: ApolloClient | undefined;

/** The one GraphQL client of the content service. Its cache lives as long as the app runs. */
export function initializeGraphqlClient() {
  // The settings count at the first call only, since later calls return the client already made.
  // The error link stands before the HTTP link so that it sees the outcome of each request.
  const { apiBase, apiKey, environment, accessToken } = AppConfig.contentStackV2Config;
  client ??= new ApolloClient({
    link: ApolloLink.from([
      reportErrors(),
      new HttpLink({
        uri: `${apiBase}/stacks/${apiKey}?environment=${environment}`,
        headers: { access_token: accessToken },
        fetch: fetchInTime,
      }),
    ]),
    cache: new InMemoryCache(),
    devtools: { enabled: false },
  });
  return client;
}

export async function runQuery<Data>(query: string, variables?: Record<string, unknown>) {
  // gql throws on a malformed query, which rejects this promise before anything is sent.
  const { data } = await initializeGraphqlClient().query<Data>({ query: gql(query), variables });
  return data as Data;
}
