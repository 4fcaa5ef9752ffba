import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

import {
  checkRequests,
  handleError,
  mustAccept,
  mustBeGone,
  requestsOf,
  tagged,
  watchRequests,
} from './request';

/** Calls that the test answers when it likes. */
function pendingCalls() {
  const calls: { answer: (reply: string) => void; fail: (failure: unknown) => void }[] = [];
  const send = () =>
    new Promise<string>((resolve, reject) => calls.push({ answer: resolve, fail: reject }));
  return { calls, send };
}

function run(table: Record<string, unknown>) {
  const seen: string[] = [];
  const runner = createSagaMiddleware();
  const reducer = (_state: unknown = 0, action: { type: string; sending?: boolean }) => {
    if (!action.type.startsWith('@@')) seen.push(`${action.type} ${action.sending ?? ''}`.trim());
    return 0;
  };
  const store = legacy_createStore(reducer, applyMiddleware(runner));
  runner.run(watchRequests(table));
  return { seen, dispatch: store.dispatch };
}

const request = requestsOf<{ type: 'BUSY'; sending: boolean } | { type: 'STORED' }>();
const loadingFlag = 'BUSY';
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('the newest request of a type replaces the one still running', async () => {
  const { calls, send } = pendingCalls();
  const load = request('LOAD', send, { loadingFlag, mapResult: (reply) => reply });
  const { seen, dispatch } = run({ load });
  const heard: string[] = [];
  const hear = (who: string) => (reply: unknown) => heard.push(`${who} ${reply}`);

  dispatch(
    load(undefined, hear('first'), hear('first failed'), () => heard.push('first cancelled')),
  );
  expect(seen).toEqual(['LOAD', 'BUSY true']);
  dispatch(load(undefined, hear('second')));
  calls[0].answer('old');
  calls[1].answer('new');
  await settled();

  expect(heard).toEqual(['first cancelled', 'second new']);
  expect(seen).toEqual(['LOAD', 'BUSY true', 'LOAD', 'BUSY false', 'BUSY true', 'BUSY false']);
});

test('a request about one person leaves alone those about others', async () => {
  const { calls, send } = pendingCalls();
  const load = request('LOAD', send, { key: (name: string) => name, mapResult: (reply) => reply });
  const { dispatch } = run({ load });
  const heard: string[] = [];
  const ask = (name: string) =>
    dispatch(
      load(
        name,
        (reply) => heard.push(reply),
        undefined,
        () => heard.push(`${name} cancelled`),
      ),
    );

  ['theo', 'maya', 'theo'].forEach(ask);
  calls.forEach(({ answer }, index) => answer(`answer ${index}`));
  await settled();

  expect(heard).toEqual(['theo cancelled', 'answer 1', 'answer 2']);
});

test('requests that run together all report back', async () => {
  const { calls, send } = pendingCalls();
  const accept = request('ACCEPT', send, { concurrent: true, mapResult: (reply) => reply });
  const { dispatch } = run({ accept });
  const heard: string[] = [];

  dispatch(accept(undefined, (reply) => heard.push(reply)));
  dispatch(accept(undefined, (reply) => heard.push(reply)));
  calls[1].answer('second');
  calls[0].answer('first');
  await settled();

  expect(heard).toEqual(['second', 'first']);
});

test('missing and throwing callbacks harm nobody, and the loading flag is always lowered', async () => {
  const send = jest.fn().mockResolvedValue('reply');
  const load = request('LOAD', send, { loadingFlag, thenStores: () => ({ type: 'STORED' }) });
  const { seen, dispatch } = run({ load });
  const fail = () => {
    throw new Error('a screen is broken');
  };
  const onError = jest.fn(fail);

  dispatch(load(undefined));
  await settled();
  expect(seen.splice(0)).toEqual(['LOAD', 'BUSY true', 'STORED', 'BUSY false']);

  dispatch(load(undefined, fail, onError));
  await settled();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(seen.splice(0)).toEqual(['LOAD', 'BUSY true', 'BUSY false']);

  dispatch(load(undefined));
  await settled();
  expect(seen).toEqual(['LOAD', 'BUSY true', 'STORED', 'BUSY false']);
});

test('a failure reads like a refusal of the server', async () => {
  const refusal = { status: 0, message: 'Wrong password.', data: {} };
  expect(handleError({ response: { status: 400, data: refusal } })).toBe(refusal);
  expect(handleError(tagged('REPORT').mapError({ response: { data: refusal } }))).toBe(refusal);
  expect(handleError(new Error('no network'))).toMatchObject({
    status: 0,
    message: 'Unknown error. Please try again',
  });

  for (const [status, data, message] of [
    [429, 'Slow down', 'Too many requests. Please try again in a moment'],
    [503, '<h1>Bad gateway</h1>', 'Varno is busy right now. Please try again in a moment'],
    [404, '', 'Unknown error. Please try again'],
    [500, refusal, 'Wrong password.'],
  ]) {
    expect(handleError({ response: { status, data } })).toMatchObject({ status: 0, message });
  }

  const refuses = mustAccept(async () => ({ status: 200, data: refusal }));
  await expect(refuses().catch(handleError)).resolves.toBe(refusal);
  const accepts = mustAccept(async () => ({ status: 200, data: { ...refusal, status: 2 } }));
  await expect(accepts()).resolves.toMatchObject({ status: 200 });
});

test('what is gone already counts as deleted, what only got lost doesn’t', async () => {
  const data = { status: 0, message: 'This post is gone.' };
  const fail = (status: number) => mustBeGone(() => Promise.reject({ response: { status, data } }));
  await expect(fail(404)()).resolves.toMatchObject({ data: { status: 1 } });
  await expect(fail(500)()).rejects.toMatchObject({ response: { data } });
});

test('a request that nobody watches says so, and so do two of one type', () => {
  const { send } = pendingCalls();
  const [load, save] = [request('LOAD', send), request('SAVE', send)];
  const complain = jest.spyOn(console, 'error').mockImplementation(() => {});
  const watchers = [watchRequests({ load })];
  const store = legacy_createStore(() => 0, applyMiddleware(checkRequests(watchers)));

  store.dispatch(load(undefined));
  expect(complain).not.toHaveBeenCalled();
  store.dispatch(save(undefined));
  expect(complain).toHaveBeenCalledWith(expect.stringContaining('SAVE'));
  complain.mockRestore();

  const another = request('LOAD', send);
  expect(() => checkRequests([...watchers, watchRequests({ another })])).toThrow('LOAD');
});
