/** How the operations of `ApiClient` reach the services, and what they share. */
import { AppConfig } from '../config/AppConfig';
import { sanitiseString } from '../helpers/text';
import { httpClient } from '../http/httpClient';
import { RequestError, SystemError } from '../http/RequestHandler';
import { requestHandler } from '../http/requestHandlerInstance';
import { submitApiError } from './submitApiError';

export type Id = number | string;

type Parameters = Record<string, unknown>;
type HandlerOptions = {
  data?: unknown;
  clientOptions?: { params?: Parameters; headers?: Record<string, string> };
};

const makeHeaders = () => ({
  'X-Authorization': AppConfig.apiV3AuthorisationKey,
  'Content-Type': 'application/json',
  'Cache-Control': 'no-cache',
});

/** Requests that anybody may make. */
export const publicly = {
  get: async (url: string, params?: Parameters): Promise<unknown> =>
    (await httpClient.get(url, { headers: makeHeaders(), params })).data,
  post: async (url: string, data: unknown): Promise<unknown> =>
    (await httpClient.post(url, data, { headers: makeHeaders() })).data,
};

const through =
  (method: 'get' | 'post' | 'put' | 'delete', requiresAuth: boolean) =>
  async (url: string, options?: HandlerOptions): Promise<unknown> =>
    (await requestHandler[method]({ url, requiresAuth, ...options })).body;

/** Requests of the signed-in member. */
export const asMember = {
  get: through('get', true),
  post: through('post', true),
  put: through('put', true),
  delete: through('delete', true),
};

/** Requests that carry keys of their own in place of the member's. */
export const withoutMember = { get: through('get', false), post: through('post', false) };

/** The marketing proxy and the cause statistics ask for this token in place of the member's. */
export const proxyToken = () => ({
  clientOptions: { headers: { Authorization: `Bearer ${AppConfig.iterableAuthToken}` } },
});

/** Fields of plain words. The service writes their signs as for a web page: "&amp;", "&pound;". */
const PLAIN_WORDS = [
  'name',
  'firstName',
  'lastName',
  'userName',
  'retailerName',
  'causeName',
  'formattedLocation',
  'formattedlocation',
  'rate',
  'percentage',
  'monetary',
];

/** The answer with its names and rates as people read them. Descriptions and terms are HTML, and stay so. */
export function cleanWords<Value>(value: Value, field = ''): Value {
  if (typeof value === 'string') {
    return (PLAIN_WORDS.includes(field) ? sanitiseString(value) : value) as Value;
  }
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map((item) => cleanWords(item)) as Value;
  const fields = Object.entries(value).map(([name, content]) => [name, cleanWords(content, name)]);
  return Object.fromEntries(fields);
}

/** The named results that an answer of the service carries. */
export function readDetails<Details>(body: unknown): Details {
  const details = (body as { details?: Details } | null)?.details;
  if (!details) throw new Error('The answer has no details');
  return cleanWords(details);
}

/** One result of the answer; an answer without it counts as a failure. */
export function readDetail<Value>(body: unknown, name: string): Value {
  const value = readDetails<Record<string, Value | undefined>>(body)[name];
  if (value === undefined) throw new Error(`The answer has no ${name}`);
  return value;
}

export type SearchPage<Hit> = {
  details: { page: number; size: number; from: number; count: number };
  results: Hit[];
};

export function readSearchPage<Hit>(body: unknown): SearchPage<Hit> {
  const { page, size, from, count, results } = readDetail<
    SearchPage<Hit>['details'] & { results: Hit[] }
  >(body, 'result');
  return { details: { page, size, from, count }, results };
}

/** What the service says about a refused request; empty when no answer came. */
export type ServiceError = {
  code?: number;
  status?: string;
  message?: string;
  details?: { message?: string; xRequestId?: string };
};

/** The service is down or out of reach: nothing is wrong with what was sent. */
export const isOutage = (failure: unknown) =>
  failure instanceof SystemError || (failure instanceof RequestError && failure.status >= 500);

/** Some services put it into an envelope, others give it alone. */
export function readServiceError(failure: unknown): ServiceError {
  const { body } = failure as { body?: (ServiceError & { error?: ServiceError }) | string | null };
  return typeof body === 'object' ? (body?.error ?? body ?? {}) : {};
}

/**
 * The operation, with each failure reported once before its caller gets it. `concerning` names what
 * the report should say the request was about.
 */
export const reporting =
  <Args extends unknown[], Result>(
    operation: (...args: Args) => Promise<Result>,
    concerning?: (...args: Args) => Record<string, unknown>,
  ) =>
  async (...args: Args): Promise<Result> => {
    try {
      return await operation(...args);
    } catch (failure) {
      submitApiError(failure, concerning?.(...args));
      throw failure;
    }
  };
