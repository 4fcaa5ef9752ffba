/*
 * Tests the shared client's handling of sessions against an adapter that accepts one access token
 * and a `fetch` whose answer each test gives by hand. Before each test the stored token is `old`
 * and the valid one `new`, so a first request is normally refused and leads to a refresh. Tests
 * then choose the moment at which the refresh is answered, the session ends or other tokens are
 * stored, and look at the replies, the requests sent, the stored tokens and the calls to the
 * listener.
 */
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';

import {
  getAuthToken,
  getRefreshToken,
  removeAllKeys,
  saveUserDetails,
  updateTokensInAyncStorage,
} from '../services/session';
import { offerPlace, showErrorMessage, snackbarsAt } from '../services/snackbar';
import { REQUEST_TIMEOUT } from '../services/withTimeout';
import type { SignedInUser } from '../types/records';
import { api, forgetSession, listenToClients } from './client';

/** A server that takes one access token, and a refresh that the test answers. */
let validToken: string;
let sent: string[];
let answer: string;
/**
 * Set anew by each refresh, so it answers the latest one only. It does nothing useful before a
 * refresh has left: wait for `refreshSent` first.
 */
let answerRefresh: (status: number, body?: unknown) => void;
let refreshes: string[];
const listener = { onNewToken: jest.fn(), onSessionRefused: jest.fn() };

const adapter = async (config: InternalAxiosRequestConfig) => {
  const authorization = String(config.headers.get('Authorization') ?? '');
  sent.push(`${config.url} ${authorization}`.trim());
  // One turn of the timer lies between sending and answering, which gives a test room to end the
  // session in between.
  await new Promise((resolve) => setTimeout(resolve));
  const status = authorization === `Bearer ${validToken}` ? 200 : 401;
  const response = { status, data: answer, statusText: '', headers: {}, config };
  if (status === 200) return response;
  throw new AxiosError('refused', undefined, config, undefined, response);
};
api.defaults.adapter = adapter;
axios.defaults.adapter = adapter;

/**
 * The plus sign and the ampersand show whether the address is encoded in the refresh query.
 */
const user = { id: '1', email: 'm+b&c@varno.test' } as SignedInUser;

beforeEach(async () => {
  jest.clearAllMocks();
  [sent, refreshes, validToken, answer] = [[], [], 'new', '{}'];
  listenToClients(listener);
  await removeAllKeys();
  await saveUserDetails({ accessToken: 'old', refreshToken: 'refresh' }, user);
  global.fetch = jest.fn(
    (address) =>
      new Promise((resolve, reject) => {
        refreshes.push(String(address));
        // What is no JSON can't be read as such.
        const json = (body?: unknown) => (body ? Promise.resolve(body) : Promise.reject());
        // Status 0 stands for no answer at all. A status without a body gives a reply that can't
        // be read as JSON.
        answerRefresh = (status, body) =>
          status ? resolve({ status, json: () => json(body) } as Response) : reject(new Error());
      }),
  ) as typeof fetch;
});

/**
 * For requests that get a response, even a refusal. A cancelled one has none, so tests of those
 * call `api.get` themselves.
 */
const outcomes = (...addresses: string[]) =>
  Promise.all(addresses.map((address) => api.get(address).catch(({ response }) => response))).then(
    (replies) => replies.map(({ status }) => status),
  );
const refreshSent = async () => {
  while (refreshes.length === 0) await new Promise((resolve) => setTimeout(resolve));
  // Gives the other refused requests time to join the running refresh.
  await new Promise((resolve) => setTimeout(resolve, 5));
};
const tokens = { data: { response: { accessToken: 'new', refreshToken: 'refresh 2' } } };

test('one refresh serves all refused requests; the one that started it goes last', async () => {
  const replies = outcomes('/a', '/b', '/c');
  await refreshSent();
  answerRefresh(200, tokens);

  expect(await replies).toEqual([200, 200, 200]);
  expect(refreshes).toHaveLength(1);
  expect(refreshes[0]).toContain('email=m%2Bb%26c%40varno.test&refreshToken=refresh');
  // The first three entries are the refusals with `old`. `/a` started the refresh, and those who
  // joined it are served before it.
  expect(sent.slice(3)).toEqual(['/b Bearer new', '/c Bearer new', '/a Bearer new']);
  expect(listener.onNewToken).toHaveBeenCalledWith('new');
  expect(await getAuthToken()).toBe('new');
});

test('a refresh that brings no new refresh token leaves the old one', async () => {
  const reply = outcomes('/a');
  await refreshSent();
  answerRefresh(200, { data: { response: { accessToken: 'new' } } });
  expect(await reply).toEqual([200]);
  expect(await getRefreshToken()).toBe('refresh');
});

test('a request that was refused with an outdated token is only sent again', async () => {
  const reply = outcomes('/late');
  await updateTokensInAyncStorage('new', 'refresh 2');
  expect(await reply).toEqual([200]);
  expect(refreshes).toHaveLength(0);
});

// Only a JSON body with a status of 200, 400, 401 or 403 counts as the server's word on the
// session. So the 404 doesn't end it despite its JSON, nor does the 403 without any.
test.each([
  // what the refresh answers, is the session over?
  ['a refusal', 401, { status: 0 }, true],
  ['a success without tokens', 200, { data: {} }, true],
  ['a broken server', 502, undefined, false],
  ['a rate limit', 429, { status: 0 }, false],
  ['a missing address', 404, { status: 0 }, false],
  ['the page of a gateway', 403, undefined, false],
  ['no answer', 0, undefined, false],
])('a refresh that gets %s fails its requests', async (_title, status, body, isOver) => {
  const replies = outcomes('/a', '/b');
  await refreshSent();
  answerRefresh(status, body);
  expect(await replies).toEqual([401, 401]);
  expect(listener.onSessionRefused).toHaveBeenCalledTimes(isOver ? 1 : 0);
});

test('a refresh that hangs holds nobody up, and its tokens are good for later requests', async () => {
  jest.useFakeTimers();
  const reply = outcomes('/a');
  // The limit starts to run only after the refusal, which itself takes a turn of the timer; the
  // extra second covers that.
  await jest.advanceTimersByTimeAsync(REQUEST_TIMEOUT + 1000);
  expect(await reply).toEqual([401]);
  jest.useRealTimers();

  // The requests have given up, but the refresh itself still runs and stores what it gets.
  answerRefresh(200, tokens);
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(await getAuthToken()).toBe('new');
  expect(await outcomes('/b')).toEqual([200]);
  expect(refreshes).toHaveLength(1);
});

test('a refresh that outlives its session changes nothing', async () => {
  const reply = outcomes('/a');
  await refreshSent();
  await removeAllKeys();
  forgetSession();
  // The stored refresh token is gone by now, so these tokens are dropped and the request fails
  // with its first refusal.
  answerRefresh(200, tokens);
  expect(await reply).toEqual([401]);
  expect(await getAuthToken()).toBe('');
  expect(listener.onNewToken).not.toHaveBeenCalled();
  expect(listener.onSessionRefused).not.toHaveBeenCalled();
});

test('no tokens are left behind, at whatever moment of a refresh the log-out comes', async () => {
  for (let moment = 0; moment < 40; moment++) {
    await saveUserDetails({ accessToken: 'old', refreshToken: 'refresh' }, user);
    refreshes = [];
    const reply = api.get('/a').catch(() => {});
    await refreshSent();
    answerRefresh(200, tokens);
    // Each round lets one more step of the pending promises run before the log-out, so it cuts in
    // at another point between the answer and the storing of the tokens.
    for (let step = 0; step < moment; step++) await Promise.resolve();
    await removeAllKeys();
    forgetSession();
    await reply;
    expect(await getAuthToken()).toBe('');
  }
});

test('a request that is refused after its session has ended is not sent in the next one', async () => {
  const reply = api.get('/like');
  // It has left.
  while (!sent.length) await Promise.resolve();
  await removeAllKeys();
  forgetSession();
  // This token would be accepted. Without the cancelled signal, the old request would count as
  // merely outdated and be sent again in the next person's name.
  await saveUserDetails({ accessToken: 'new', refreshToken: 'refresh 2' }, { ...user, id: '2' });
  await expect(reply).rejects.toThrow('canceled');
  // Nor is anybody told of it there.
  const place = Symbol();
  offerPlace(place);
  await reply.catch(showErrorMessage);
  expect(snackbarsAt(place)).toEqual([]);
  expect(sent).toEqual(['/like Bearer old']);
});

test('nobody waits for the refresh of the person before', async () => {
  const abandoned = api.get('/a');
  await refreshSent();
  await removeAllKeys();
  forgetSession();
  await saveUserDetails({ accessToken: 'old 2', refreshToken: 'refresh 2' }, { ...user, id: '2' });
  // The next refresh overwrites `answerRefresh`, so the first one's answer is kept here for later.
  const answerLate = answerRefresh;
  const reply = outcomes('/b');
  while (refreshes.length < 2) await new Promise((resolve) => setTimeout(resolve));
  answerRefresh(200, tokens);
  expect(await reply).toEqual([200]);
  // By now the store holds the second person's tokens, and the late refresh goes on with those.
  // The signal of the ended session is what stops the first request.
  answerLate(0);
  await expect(abandoned).rejects.toThrow('canceled');
});

test('an empty place in a list is left out', async () => {
  await updateTokensInAyncStorage('new', 'refresh 2');
  answer = '{"data":{"result":[null,{"id":1,"medias":[null]}]}}';
  expect((await api.get('/a')).data).toEqual({ data: { result: [{ id: 1, medias: [] }] } });
});

test('who was slower with a refresh goes on with the tokens of who was quicker', async () => {
  const reply = outcomes('/a');
  await refreshSent();
  // The refresh token in the store is no longer the one that was sent, so the refusal below says
  // nothing about the session.
  await updateTokensInAyncStorage('new', 'refresh 2');
  answerRefresh(401, { status: 0 });
  expect(await reply).toEqual([200]);
  expect(listener.onSessionRefused).not.toHaveBeenCalled();
});

test('the page of a gateway is a failure, even with a 200', async () => {
  await updateTokensInAyncStorage('new', 'refresh 2');
  answer = '<h1>Welcome to our Wi-Fi</h1>';
  // The token is accepted and only the parsing fails, so the failure carries a response with
  // status 200 and starts no refresh.
  await expect(api.get('/a')).rejects.toMatchObject({ response: { status: 200 } });
});

test('a guest who is refused gets no refresh, and sends no token', async () => {
  await removeAllKeys();
  forgetSession();
  expect(await outcomes('/a')).toEqual([401]);
  expect(refreshes).toHaveLength(0);
  // The default header keeps the word `Bearer` with nothing behind it.
  expect(sent).toEqual(['/a Bearer']);
});
