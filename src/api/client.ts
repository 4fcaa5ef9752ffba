import axios, { AxiosHeaders, type InternalAxiosRequestConfig, type Method } from 'axios';

import { apiEndpoints, baseURL } from '../config/endpoints';
import { log } from '../platform/log';
import { startTimeout } from '../platform/timeout';
import { closeSession, endOfSession, type SessionEnd } from '../services/endOfSession';
import { SESSION_ENDED } from '../services/failures';
import { shownOf } from '../services/records';
import {
  getAuthToken,
  getCSRFToken,
  getEmail,
  getRefreshToken,
  updateTokensInAyncStorage,
} from '../services/session';
import { REQUEST_TIMEOUT, withTimeout } from '../services/withTimeout';
import type { ApiEnvelope } from '../types/api';
import type { AuthTokens } from '../types/records';

/** What the clients tell the app. The root hands it in, so that nothing here knows the store. */
type Listener = {
  onNewToken: (token: string) => void;
  /** The server no longer accepts the session. */
  onSessionRefused: () => void;
};
let listener: Listener = { onNewToken: () => {}, onSessionRefused: () => {} };
export const listenToClients = (next: Listener) => void (listener = next);

/** So long a file may stand still on its way, in milliseconds. The last of it is confirmed late. */
const STANDSTILL = 60_000;

/** Sends a file, which may take as long as it likes while it moves. It ends with the session, too. */
export async function withStallTimeout<Answer>(
  send: (signal: AbortSignal, onMove: () => void) => Promise<Answer>,
) {
  const end = new AbortController();
  const stop = () => end.abort();
  const signal = endOfSession();
  signal.addEventListener('abort', stop);
  let stopTimeout = startTimeout(STANDSTILL, stop);
  const onMove = () => {
    stopTimeout();
    stopTimeout = startTimeout(STANDSTILL, stop);
  };
  try {
    return await send(end.signal, onMove);
  } catch (failure) {
    const isStuck = end.signal.aborted && !signal.aborted;
    throw isStuck ? new Error('The file got stuck on its way.') : failure;
  } finally {
    stopTimeout();
    signal.removeEventListener('abort', stop);
  }
}

const bearer = (token: string) => `Bearer ${token}`;

/** Goes on with the new token, or knows why there is none. */
type GoOn = (token: string, failure?: unknown) => void;

/** Null stands for nothing: an empty place in a list is left out, and a field is as good as missing. */
function withoutNulls(answer: unknown): unknown {
  if (answer === null) return undefined;
  if (typeof answer !== 'object') return answer;
  if (Array.isArray(answer)) {
    return shownOf(answer, answer.filter((one) => one !== null).map(withoutNulls));
  }
  return Object.fromEntries(Object.entries(answer).map(([name, one]) => [name, withoutNulls(one)]));
}

/** What holds for every request. */
export const ANSWER_IN_TIME = {
  timeout: REQUEST_TIMEOUT,
  // A page that somebody on the way sends instead of an answer is a failure, even with a 200.
  responseType: 'json',
  transitional: { silentJSONParsing: false },
  transformResponse: [axios.defaults.transformResponse ?? [], withoutNulls].flat(),
} as const;

function createClient(refreshAddress: string, { refreshesWithoutToken = false } = {}) {
  const headers = { 'X-Requested-With': 'XMLHttpRequest' };
  const client = axios.create({ baseURL, headers, ...ANSWER_IN_TIME });
  let refreshing: { session: AbortSignal; waiting: GoOn[] } | undefined;

  const setDefault = (header: string, value: string) => {
    client.defaults.headers.common[header] = value;
  };
  getAuthToken().then((token) => token && setDefault('Authorization', bearer(token)));
  getCSRFToken().then((token) => token && setDefault('X-CSRF-Token', token));

  client.interceptors.request.use(async (request) => {
    request.signal ??= endOfSession();
    const token = await getAuthToken();
    if (token) request.headers.set('Authorization', bearer(token));
    return request;
  });

  /** Sends a refused request once more, past the hooks: a second refusal is final. */
  const replay = (request: InternalAxiosRequestConfig, token: string) =>
    axios.request({
      ...request,
      headers: new AxiosHeaders(request.headers).set('Authorization', bearer(token)),
    });

  client.interceptors.response.use(undefined, async (failure) => {
    const request: InternalAxiosRequestConfig | undefined = failure.config;
    if (failure.response?.status !== 401 || !request) throw failure;

    const [token, refreshToken] = await Promise.all([getAuthToken(), getRefreshToken()]);
    if (!findRefresh()) {
      const isOutdated = token && request.headers.get('Authorization') !== bearer(token);
      if (isOutdated) return replay(request, token);
      if (!refreshToken && !refreshesWithoutToken) throw failure;
    }

    return new Promise((resolve, reject) =>
      refreshFor((next) => {
        if (next) replay(request, next).then(resolve, reject);
        else reject(failure);
      }, refreshToken),
    );
  });

  /** Nobody waits for the refresh of a session that has ended. */
  const findRefresh = () => (refreshing?.session === endOfSession() ? refreshing : undefined);

  /** One refresh serves all who ask for it meanwhile. */
  async function refreshFor(goOn: GoOn, refreshToken: string) {
    const running = findRefresh();
    if (running) return void running.waiting.push(goOn);
    const own = (refreshing = { session: endOfSession(), waiting: [] as GoOn[] });
    // New tokens that come too late for these requests are kept all the same, for those that follow.
    let failure: unknown;
    const token = await withTimeout(REQUEST_TIMEOUT, renew(refreshToken)).catch((reason) => {
      failure = reason;
      return '';
    });
    if (refreshing === own) refreshing = undefined;
    if (token) {
      setDefault('Authorization', bearer(token));
      listener.onNewToken(token);
    }
    for (const next of [...own.waiting, goOn]) next(token, failure);
  }

  /** The access token to go on with; empty when there is none. */
  async function renew(refreshToken: string) {
    const outcome = await refresh(refreshAddress, refreshToken);
    // Meanwhile the session may have ended, or somebody else may have renewed it: another window.
    if ((await getRefreshToken()) !== refreshToken) return getAuthToken();
    if (outcome === 'refused') {
      listener.onSessionRefused();
      throw SESSION_ENDED;
    }
    if (outcome === 'unanswered') return '';
    const { accessToken, refreshToken: next } = outcome;
    // Without a new one the old one stays good.
    const isStored = await updateTokensInAyncStorage(
      accessToken,
      next || refreshToken,
      refreshToken,
    );
    return isStored ? accessToken : '';
  }

  return { client, setDefault, refreshFor };
}

/**
 * The server's own answers about a session. All others are trouble on the way, such as a rate limit:
 * the session may be as good as ever.
 */
const VERDICTS = [200, 400, 401, 403];

async function refresh(
  address: string,
  refreshToken: string,
): Promise<AuthTokens | 'refused' | 'unanswered'> {
  const query = new URLSearchParams({ email: await getEmail(), refreshToken });
  try {
    const reply = await fetch(`${address}?${query}`, { method: 'POST' });
    const body: ApiEnvelope<{ response?: AuthTokens }> | null = await reply
      .json()
      .catch(() => null);
    const tokens = body?.data?.response;
    if (tokens?.accessToken) return tokens;
    // A gateway's page is no JSON.
    return body && VERDICTS.includes(reply.status) ? 'refused' : 'unanswered';
  } catch (failure) {
    log('No answer to the token refresh:', failure);
    return 'unanswered';
  }
}

const shared = createClient(apiEndpoints.refreshToken);
const custom = createClient(`${baseURL}/auth/refresh-token`, { refreshesWithoutToken: true });

/** The client of all requests but those that go without a session. */
export const api = shared.client;
export const customApi = custom.client;

export const setToken = (token: string) => shared.setDefault('Authorization', bearer(token));

/** For a token that is no longer taken elsewhere. The listener is told of the new one. */
export async function renewToken() {
  const refreshToken = await getRefreshToken();
  await new Promise<void>((resolve, reject) =>
    shared.refreshFor((token, failure) => (token ? resolve() : reject(failure)), refreshToken),
  );
}

/** After the end of a session no request carries its token any more. */
export function forgetSession(how?: SessionEnd) {
  closeSession(how);
  setToken('');
  custom.setDefault('Authorization', bearer(''));
}

/** Kept because the backend takes it: nothing is sent this way. */
export const customApiRequest = <Data = unknown>(
  method: Method,
  url: string,
  params: object = {},
  headers: Record<string, string> = {},
  data?: unknown,
) => customApi.request<ApiEnvelope<Data>>({ method, url, params, headers, data });
