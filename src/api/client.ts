import axios, { AxiosHeaders, type InternalAxiosRequestConfig, type Method } from 'axios';

import { apiEndpoints, baseURL } from '../config/endpoints';
import { log } from '../platform/log';
import {
  getAuthToken,
  getCSRFToken,
  getEmail,
  getRefreshToken,
  updateTokensInAyncStorage,
} from '../services/session';
import type { ApiEnvelope, HttpFailure } from '../types/api';
import type { AuthTokens } from '../types/records';

/** What the clients tell the app. The root hands it in, so that nothing here knows the store. */
type Listener = {
  onNewToken: (token: string) => void;
  /** The server no longer accepts the session. */
  onSessionRefused: () => void;
};
let listener: Listener = { onNewToken: () => {}, onSessionRefused: () => {} };
export const listenToClients = (next: Listener) => void (listener = next);

/** Counts the sessions of this run: a token refresh that outlives its session changes nothing. */
let session = 0;

const bearer = (token: string) => `Bearer ${token}`;

type RefusedRequest = {
  request: InternalAxiosRequestConfig;
  failure: HttpFailure;
  resolve: (reply: unknown) => void;
  reject: (failure: HttpFailure) => void;
};

function createClient(refreshAddress: string, { refreshesWithoutToken = false } = {}) {
  const client = axios.create({ baseURL, headers: { 'X-Requested-With': 'XMLHttpRequest' } });
  let isRefreshing = false;
  let waiting: RefusedRequest[] = [];

  const setDefault = (header: string, value: string) => {
    client.defaults.headers.common[header] = value;
  };
  getAuthToken().then((token) => token && setDefault('Authorization', bearer(token)));
  getCSRFToken().then((token) => token && setDefault('X-CSRF-Token', token));

  client.interceptors.request.use(async (request) => {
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
    const isOutdated = token && request.headers.get('Authorization') !== bearer(token);
    if (isOutdated && !isRefreshing) return replay(request, token);
    if (!isRefreshing && !refreshToken && !refreshesWithoutToken) throw failure;

    return new Promise((resolve, reject) => {
      const refused = { request, failure, resolve, reject };
      if (isRefreshing) waiting.push(refused);
      else refreshFor(refused, refreshToken);
    });
  });

  async function refreshFor(first: RefusedRequest, refreshToken: string) {
    isRefreshing = true;
    const refreshedSession = session;
    const outcome = await refresh(refreshAddress, refreshToken);
    const isOver = session !== refreshedSession;
    const isStored =
      typeof outcome === 'object' &&
      !isOver &&
      (await updateTokensInAyncStorage(outcome.accessToken, outcome.refreshToken)) === 'success';

    const refused = [...waiting, first];
    waiting = [];
    isRefreshing = false;

    if (isStored) {
      setDefault('Authorization', bearer(outcome.accessToken));
      listener.onNewToken(outcome.accessToken);
      for (const { request, resolve, reject } of refused) {
        replay(request, outcome.accessToken).then(resolve, reject);
      }
      return;
    }
    if (outcome === 'refused' && !isOver) listener.onSessionRefused();
    refused.forEach(({ failure, reject }) => reject(failure));
  }

  return { client, setDefault };
}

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
    return reply.status < 500 ? 'refused' : 'unanswered';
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

/** After the end of a session no request carries its token any more. */
export function forgetSession() {
  session += 1;
  setToken('');
  custom.setDefault('Authorization', bearer(''));
}

export const customApiRequest = <Data = unknown>(
  method: Method,
  url: string,
  params: object = {},
  headers: Record<string, string> = {},
  data?: unknown,
) => customApi.request<ApiEnvelope<Data>>({ method, url, params, headers, data });
