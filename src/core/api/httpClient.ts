import axios from 'axios';

/** Left alone, Android waits for an answer for ever, and the member with it. */
export const LONGEST_WAIT_MS = 60_000;

/** The one client that every request of the app goes through, except GraphQL's. No cookies. */
export const httpClient = axios.create({ withCredentials: false, timeout: LONGEST_WAIT_MS });

let edition: string | undefined;

httpClient.interceptors.request.use((request) => {
  if (edition) request.headers.set('namespace', edition);
  return request;
});

/** From now on every request, to any host, names the edition. */
export function callRequestInterceptor(namespace: string) {
  edition = namespace;
}
