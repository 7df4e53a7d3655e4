import {
  authorisation,
  clientHeaders,
  readFingerprint,
  readTokens,
  SESSION_PATHS,
  type SessionTokens,
} from './tokens';

/** The service refused a request. Callers read its answer in either place. */
export class RequestError extends Error {
  name = 'RequestError';
  response: { status: number; data: unknown; request: { responseURL?: string } };

  constructor(
    message: string,
    cause: unknown,
    public body: unknown,
    public status: number,
  ) {
    super(message, { cause });
    const answer = (cause as { response?: { request?: { responseURL?: string } } } | undefined)
      ?.response;
    this.response = { status, data: body, request: { responseURL: answer?.request?.responseURL } };
  }
}

/** A request got no answer. */
export class SystemError extends Error {
  name = 'SystemError';

  constructor(message: string, cause?: unknown) {
    super(message, { cause });
  }
}

/** The member has to sign in again, which is no fault of the request that finds out. */
export class SessionOverError extends SystemError {
  name = 'SessionOverError';
  status = 401;
}

export const Errors = { RequestError, SystemError };

export const LogLevels = { ERROR: 'error' } as const;

type Headers = Record<string, string>;

/** Whatever else the HTTP client understands, such as a token that can cancel the request. */
type ClientOptions = { params?: object; headers?: Headers; [option: string]: unknown };

export type Answer = { headers: unknown; body: unknown; config: unknown };

export type TransportRequest = {
  url: string;
  authorisationHeaders?: Headers;
  data?: unknown;
  clientOptions?: ClientOptions;
};

type Method = 'get' | 'post' | 'put' | 'delete';

export type Transport = Record<Method, (request: TransportRequest) => Promise<Answer>>;

/** Getters give an empty text for what is not there. Setters give back their failure. */
export type TokenStorage = {
  getInstallationId(): Promise<string>;
  getAccessToken(): Promise<string>;
  setAccessToken(value: string): Promise<Error | undefined>;
  deleteAccessToken(): Promise<Error | undefined>;
  getRefreshToken(): Promise<string>;
  setRefreshToken(value: string): Promise<Error | undefined>;
  deleteRefreshToken(): Promise<Error | undefined>;
  /** In one write, so that the two always belong together. A token that is not given stays. */
  setTokens(tokens: Partial<SessionTokens>): Promise<Error | undefined>;
  /** Empties both, and gives the refresh token that was there. */
  takeTokens(): Promise<string>;
  /** The refresh tokens of sessions that the service may not know to be over. */
  getEndedTokens(): Promise<string[]>;
  changeEndedTokens(change: (tokens: string[]) => string[]): Promise<void>;
};

export type RequestHandlerOptions = {
  transportLayer: Transport;
  storageLayer: TokenStorage;
  /** Gives a new id for each request. */
  randomizer: () => string;
  /** Without a "/" at its end. */
  baseDomain: string;
  analyticsDefaultOptions: { client: string; version: string; subClient: string };
  /** What the handler writes to a log. This one reports to its callers alone. */
  level: (typeof LogLevels)[keyof typeof LogLevels];
  clientSessionId: string;
};

export type HandlerRequest = {
  url: string;
  /** Sends the request as the signed-in member. */
  requiresAuth?: boolean;
  data?: unknown;
  clientOptions?: ClientOptions;
  [option: string]: unknown;
};

const SESSION_TIMEOUT_MS = 15000;

const isRefused = (error: unknown) => error instanceof RequestError && error.status === 401;

/** The service itself takes the refresh token no more. Its outages, and pages of a proxy, tell nothing. */
const isSessionOver = (error: unknown) =>
  error instanceof RequestError &&
  [400, 401, 403].includes(error.status) &&
  typeof (error.body as { error?: unknown } | null)?.error === 'object';

/** Sends requests, and keeps the member signed in while it does. */
export class RequestHandler {
  private renewal?: Promise<string>;
  /** Counts sign-ins and sign-outs. */
  session = 0;

  /** Called for every request that finds the member's session over. */
  onSessionOver = () => {};

  constructor(private options: RequestHandlerOptions) {}

  get clientSessionId() {
    return this.options.clientSessionId;
  }

  get = (request: HandlerRequest) => this.send('get', request);
  post = (request: HandlerRequest) => this.send('post', request);
  put = (request: HandlerRequest) => this.send('put', request);
  delete = (request: HandlerRequest) => this.send('delete', request);

  /** Stores the tokens that a sign-in's answer carries. */
  async login({ body }: Pick<Answer, 'body'>) {
    const tokens = readTokens(body);
    this.session++;
    await this.storeTokens(tokens);
    this.finishLogout();
  }

  /** The device forgets the member at once, whether or not the service can be told. */
  async logout() {
    this.session++;
    this.revoke(await this.options.storageLayer.takeTokens());
  }

  /** For what must not go on in the next session. Gives what tells whether the present one is over. */
  watchSession() {
    const { session } = this;
    return () => session !== this.session;
  }

  isSignedIn = async () => Boolean(await this.options.storageLayer.getRefreshToken());

  /** Rejects unless the stored sign-in is still valid. */
  async ruok() {
    await this.get({ ...this.toSession(SESSION_PATHS.check), requiresAuth: true });
  }

  /** Empty while nobody is signed in. */
  async getFingerprint() {
    if (!(await this.isSignedIn())) {
      this.onSessionOver();
      return '';
    }
    const request = { ...this.toSession(SESSION_PATHS.fingerprint), requiresAuth: true };
    return readFingerprint((await this.post(request)).body);
  }

  /** Signs in as the member whom the web site gave the fingerprint to. */
  async exchangeFingerprint(request: { fingerprint: string }) {
    await this.login(await this.openSession(request));
  }

  /** Trades the fingerprint for a session that is not the device's until `login` takes it. */
  async openSession({ fingerprint }: { fingerprint: string }) {
    const installationId = await this.options.storageLayer.getInstallationId();
    const data = { fingerprint, installationId };
    return this.post({ ...this.toSession(SESSION_PATHS.exchange), data });
  }

  /** Ends a session that was opened and not taken. */
  discard({ body }: Pick<Answer, 'body'>) {
    this.revoke(readTokens(body).refreshToken);
  }

  /** Tells the service about the log-outs that it has not heard of. */
  async finishLogout() {
    const tokens = await this.options.storageLayer.getEndedTokens();
    await Promise.all(tokens.map((token) => this.revoke(token)));
  }

  /** Nobody waits for the service to hear of it. Until it has, the token is kept apart. */
  private async revoke(refreshToken?: string) {
    if (!refreshToken) return;
    const { storageLayer } = this.options;
    const others = (tokens: string[]) => tokens.filter((token) => token !== refreshToken);
    await storageLayer.changeEndedTokens((tokens) => [...others(tokens), refreshToken]);
    try {
      await this.transmit('post', this.toSession(SESSION_PATHS.logout), refreshToken);
    } catch (error) {
      if (!isSessionOver(error)) return;
    }
    await storageLayer.changeEndedTokens(others);
  }

  private toSession = (path: string) => ({
    url: this.options.baseDomain + path,
    timeout: SESSION_TIMEOUT_MS,
  });

  private async send(method: Method, request: HandlerRequest) {
    // A caller's own authorisation takes the place of the member's.
    if (!request.requiresAuth || request.clientOptions?.headers?.Authorization) {
      return this.transmit(method, request);
    }

    const isOver = this.watchSession();
    const accessToken =
      (await this.options.storageLayer.getAccessToken()) || (await this.renewAccess(''));
    try {
      return await this.transmit(method, request, accessToken);
    } catch (error) {
      if (!isRefused(error) || isOver()) throw error;
    }
    return this.transmit(method, request, await this.renewAccess(accessToken));
  }

  private transmit(
    method: Method,
    { url, data, clientOptions, requiresAuth, ...others }: HandlerRequest,
    token?: string,
  ) {
    const { transportLayer, baseDomain, analyticsDefaultOptions, randomizer } = this.options;
    const authorisationHeaders = {
      ...(url.startsWith(`${baseDomain}/`) &&
        clientHeaders(analyticsDefaultOptions, this.clientSessionId, randomizer())),
      ...(token && authorisation(token)),
    };
    return transportLayer[method]({
      url,
      authorisationHeaders,
      data,
      clientOptions: { ...clientOptions, ...others },
    });
  }

  /** One refresh serves every request that waits for a new access token. */
  private renewAccess(refusedToken: string) {
    this.renewal ??= this.refresh(refusedToken).finally(() => {
      this.renewal = undefined;
    });
    return this.renewal;
  }

  private async refresh(refusedToken: string) {
    const isOver = this.watchSession();
    const { storageLayer } = this.options;
    const storedToken = await storageLayer.getAccessToken();
    // Renewed while the refused request was on its way.
    if (storedToken && storedToken !== refusedToken) return storedToken;

    const refreshToken = await storageLayer.getRefreshToken();
    if (!refreshToken) {
      this.onSessionOver();
      throw new SessionOverError('Nobody is signed in');
    }

    let tokens: SessionTokens;
    try {
      const request = this.toSession(SESSION_PATHS.refresh);
      tokens = readTokens((await this.transmit('post', request, refreshToken)).body);
    } catch (error) {
      if (!isSessionOver(error) || isOver()) throw error;
      await this.forgetTokens().finally(this.onSessionOver);
      throw new SessionOverError('The service has ended the session', error);
    }
    if (isOver()) {
      this.revoke(tokens.refreshToken);
      throw new SystemError('The session has ended');
    }
    await this.storeTokens(tokens);
    return tokens.accessToken;
  }

  private async storeTokens(tokens: Partial<SessionTokens>) {
    const failure = await this.options.storageLayer.setTokens(tokens);
    if (failure) throw failure;
  }

  private forgetTokens = () => this.storeTokens({ accessToken: '', refreshToken: '' });
}
