import axios from 'axios';

/** The one client that every request of the app goes through, except GraphQL's. No cookies. */
export const httpClient = axios.create({ withCredentials: false });

let edition: string | undefined;

httpClient.interceptors.request.use((request) => {
  if (edition) request.headers.set('namespace', edition);
  return request;
});

/** From now on every request, to any host, names the edition. */
export function callRequestInterceptor(namespace: string) {
  edition = namespace;
}
