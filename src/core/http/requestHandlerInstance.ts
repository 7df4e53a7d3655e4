/*
 * Builds the one request handler of the app by joining it to the shared HTTP client and to the
 * install record. A request passes from the handler through the transport, which merges headers,
 * sends, and turns the outcome into either an answer or one of the handler's two error kinds.
 * Tokens take the other path, through the storage layer into the install store. The session id is
 * set while the module loads, before the handler is created with it.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import { random } from '@/platform/random';

import { AppConfig } from '../config/AppConfig';
import { generateGuid, getSessionId, setSessionId } from '../helpers/ids';
import { httpClient, type HttpError, type HttpResponse } from './httpClient';
import {
  changeEndedTokens,
  deleteToken,
  getEndedTokens,
  getInstallationId,
  getTokens,
  setToken,
  setTokens,
  takeTokens,
  TokenKeys,
} from './installStore';
import {
  Errors,
  LogLevels,
  RequestHandler,
  type Answer,
  type TokenStorage,
  type Transport,
  type TransportRequest,
} from './RequestHandler';

type Options = NonNullable<TransportRequest['clientOptions']>;

/** Sends the handler's requests with the shared HTTP client. */
class HttpTransportLayer implements Transport {
  options: Options = { followRedirects: false };

  /**
   * The status is left out: the client rejects whatever is not from 200 to 299, so only successes
   * get here.
   */
  responseCaster = ({ headers, data, config }: HttpResponse): Answer => ({
    headers,
    body: data,
    config,
  });

  /** A header of the caller's wins over one of the handler's. */
  glueHeaders = (
    requestOptions: Options,
    authorisationHeaders: Options['headers'],
    clientOptions: Options,
  ) => ({
    ...this.options,
    ...clientOptions,
    ...requestOptions,
    headers: { ...authorisationHeaders, ...requestOptions.headers },
  });

  get = (request: TransportRequest) => this.send('get', request);
  post = (request: TransportRequest) => this.send('post', request);
  put = (request: TransportRequest) => this.send('put', request);
  patch = (request: TransportRequest) => this.send('patch', request);
  delete = (request: TransportRequest) => this.send('delete', request);

  private async send(
    method: string,
    { url, authorisationHeaders, data, clientOptions = {} }: TransportRequest,
  ) {
    const options = this.glueHeaders(clientOptions, authorisationHeaders, clientOptions);
    try {
      // The await has to stay inside the try, or a rejection would pass the catch untranslated.
      // Method, address and data come after the options, so no option can replace them.
      return this.responseCaster(await httpClient.request({ ...options, method, url, data }));
    } catch (error) {
      const failure = error as HttpError;
      const { message, response } = failure;
      // Without a response there was no answer at all: offline, timed out or cancelled. A 404, in
      // contrast, goes on to the next line with its body and status.
      if (!response) throw new Errors.SystemError(message, failure);
      throw new Errors.RequestError(message, failure, response.data, response.status);
    }
  }
}

/** Keeps the handler's tokens in the install record. */
class StorageLayer implements TokenStorage {
  /**
   * Here and in the token getters, a missing record, an unreadable one and a null all become an
   * empty text, so the handler has one case for "none".
   */
  getInstallationId = async () => (await getInstallationId()) ?? '';

  getAccessToken = async () => (await getTokens())?.accessToken ?? '';
  setAccessToken = (value: string) => setToken(TokenKeys.AccessToken, value);
  deleteAccessToken = () => deleteToken(TokenKeys.AccessToken);

  getRefreshToken = async () => (await getTokens())?.refreshToken ?? '';
  setRefreshToken = (value: string) => setToken(TokenKeys.RefreshToken, value);
  deleteRefreshToken = () => deleteToken(TokenKeys.RefreshToken);

  /**
   * Writes a pair in one turn of the store's queue, where the two single setters would take two
   * and leave a moment with tokens that don't belong together.
   */
  setTokens = setTokens;
  takeTokens = takeTokens;

  getEndedTokens = getEndedTokens;
  changeEndedTokens = changeEndedTokens;

  /** The web site's own: the app has neither, but a handler may ask. */
  getCheckSupporter = async () => '';
  setCheckSupporter = async (_isSupporter: unknown, _expiry: unknown) => {};
  deleteCheckSupporter = async () => {};

  getPHPSESSID = async () => '';
  setPHPSESSID = async () => {};
  deletePHPSESSID = async () => {};
}

// Must come before the handler is created, which reads the session id once, as an argument.
setSessionId(generateGuid());

/** Sends every request that is made on the member's behalf. */
export const requestHandler = new RequestHandler({
  transportLayer: new HttpTransportLayer(),
  storageLayer: new StorageLayer(),
  randomizer: random.uuidV4,
  baseDomain: AppConfig.baseEndpointV3.slice(0, -1),
  analyticsDefaultOptions: {
    client: AppConfig.IS_PRODUCTION ? 'mobile-app' : 'mobile-app-test',
    version: AppConfig.AppVersion,
    subClient: deviceInfo.getModel(),
  },
  level: LogLevels.ERROR,
  clientSessionId: getSessionId(),
});
