import type { Middleware } from 'redux';
import type { SagaIterator } from 'redux-saga';
import { all, call, cancelled, put, race, take, takeEvery } from 'redux-saga/effects';

import { log } from '../platform/log';
import { handleError, isGone } from '../services/failures';
import type { HttpFailure, HttpReply, Refusal } from '../types/api';

/**
 * Every request of the app is a row of its slice's table, and one worker runs them all:
 * it calls the server, tells the slice and the caller, and lowers the loading flag whatever happens.
 */

type Action = { type: string };

/** The types of a slice's flags: actions that say `sending`. */
type Flag<Stored extends Action> = Extract<Stored, { sending: boolean }>['type'];

/** What is particular to a request, in the order in which it takes effect. */
type Row<Params, Reply, Given, Failure, Stored extends Action> = {
  /** Raised at the start and lowered at the end, whatever the end is. */
  loadingFlag?: Flag<Stored> | ((params: Params) => Flag<Stored>);
  stores?: (reply: Reply, params: Params) => Stored;
  /** The argument of `onSuccess`, if any. */
  mapResult?: (reply: Reply, params: Params) => Given;
  thenStores?: (reply: Reply, params: Params) => Stored;
  storesFailure?: (failure: unknown, params: Params) => Stored;
  /** The argument of `onError`; by default the server's refusal. */
  mapError?: (failure: unknown, params: Params) => Failure;
  /** Runs beside older requests of its type instead of replacing them. */
  concurrent?: boolean;
  /** The subject of the request: it replaces only requests with the same one. */
  key?: (params: Params) => unknown;
};

/** The action of a request. All fields are required, so that no other action passes for one. */
export type RequestAction<Params = never, Given = never, Failure = never> = {
  type: string;
  params: Params;
  onSuccess: ((given: Given) => void) | undefined;
  onError: ((failure: Failure) => void) | undefined;
  /** A newer request took this one's place, or the session has ended: neither of the others will run. */
  onCancelled: (() => void) | undefined;
};

export type Request<Params, Given, Failure = Refusal> = {
  (
    params: Params,
    onSuccess?: (given: Given) => void,
    onError?: (failure: Failure) => void,
    onCancelled?: () => void,
  ): RequestAction<Params, Given, Failure>;
  type: string;
  isReplacedBy: (older: Params, newer: Params) => boolean;
  run: (action: RequestAction<Params, Given, Failure>) => SagaIterator;
};

type AnyRequest = Request<never, never, never>;

/** Rows that store something name the actions of their slice, so that a misspelt one won't compile. */
export const requestsOf =
  <Stored extends Action>() =>
  <Params, Reply, Given = undefined, Failure = Refusal>(
    type: string,
    send: (params: Params) => Promise<Reply>,
    row: Row<Params, Reply, Given, Failure, Stored> = {},
  ): Request<Params, Given, Failure> => {
    const create: Request<Params, Given, Failure> = (params, onSuccess, onError, onCancelled) => ({
      type,
      params,
      onSuccess,
      onError,
      onCancelled,
    });

    create.type = type;
    create.isReplacedBy = (older, newer) =>
      !row.concurrent && row.key?.(older) === row.key?.(newer);
    create.run = function* run({ params, onSuccess, onError, onCancelled }) {
      const flag =
        typeof row.loadingFlag === 'function' ? row.loadingFlag(params) : row.loadingFlag;
      if (flag) yield put({ type: flag, sending: true });
      try {
        const reply: Reply = yield call(send, params);
        if (row.stores) yield put(row.stores(reply, params));
        onSuccess?.(row.mapResult?.(reply, params) as Given);
        if (row.thenStores) yield put(row.thenStores(reply, params));
      } catch (failure) {
        if (row.storesFailure) yield put(row.storesFailure(failure, params));
        onError?.((row.mapError ?? handleError)(failure, params) as Failure);
      } finally {
        if (flag) yield put({ type: flag, sending: false });
        if ((yield cancelled()) as boolean) onCancelled?.();
      }
    };
    return create;
  };

export const request = requestsOf<never>();

/** An error that escaped a worker would end every watcher. */
function* contained({ run, isReplacedBy }: AnyRequest, action: RequestAction): SagaIterator {
  const isReplacement = (newer: Action) =>
    newer.type === action.type && isReplacedBy(action.params, (newer as RequestAction).params);
  try {
    // The next person must not get an answer of the last session.
    yield race([call(run, action as never), take('SIGN_OUT'), take(isReplacement)]);
  } catch (failure) {
    log(`${action.type}: a callback failed:`, failure);
  }
}

/** Runs the requests of a table. The newest of a type replaces the one still running. */
export function watchRequests(table: Record<string, unknown>) {
  const requests = Object.values(table).filter(isRequest);
  function* watch(): SagaIterator {
    yield all(requests.map((request) => takeEvery(request.type, contained, request)));
  }
  return Object.assign(watch, { types: requests.map(({ type }) => type) });
}

/** Finds two mistakes: a table without a watcher, and two requests of one type. */
export function checkRequests(watchers: { types: string[] }[]): Middleware {
  const watched = new Set<string>();
  for (const type of watchers.flatMap(({ types }) => types)) {
    if (watched.has(type)) throw new Error(`There are two requests of the type ${type}.`);
    watched.add(type);
  }
  return () => (next) => (action) => {
    const { type } = action as Action;
    if ('onCancelled' in (action as Action) && !watched.has(type)) {
      console.error(`${type} loads for ever: src/store/index.ts doesn't list its table's watcher.`);
    }
    return next(action);
  };
}

const isRequest = (entry: unknown): entry is AnyRequest =>
  typeof entry === 'function' && 'run' in entry;

// The usual parts of a reply

export const envelope = <Data>(reply: HttpReply<Data>) => reply.data;
export const payload = <Data>(reply: HttpReply<Data>) => reply.data.data;
export const result = <Result>(reply: HttpReply<{ result: Result }>) => reply.data.data.result;

/** For requests with a common handler: the type tells them apart. */
export const tagged = <Tag extends string>(type: Tag) => ({
  mapResult: (reply: HttpReply) => ({ data: reply.data, type }),
  mapError: (failure: unknown) => ({ data: handleError(failure), type }),
});

// Failures

export { handleError };

/** The failure as the client reports it, with the client's own message. */
export const asItCame = (failure: unknown) => failure as HttpFailure;

/** Rows that return often: a part of the reply, or the failure as it came. */
export const wholeReply = { mapResult: envelope, mapError: asItCame };
export const payloadOnly = { mapResult: payload, mapError: asItCame };
export const resultOnly = { mapResult: result, mapError: asItCame };

/** For screens with their own words of success: a refusal inside a 200 is an error. */
export const mustAccept =
  <Sent extends unknown[], Reply extends HttpReply>(send: (...sent: Sent) => Promise<Reply>) =>
  async (...sent: Sent) => {
    const response = await send(...sent);
    if (response.data.status === 0) {
      throw { message: response.data.message, response } satisfies HttpFailure;
    }
    return response;
  };

/** For deletions. If another phone was quicker, that counts as success, too. */
export const mustBeGone =
  <Sent extends unknown[], Reply extends HttpReply>(send: (...sent: Sent) => Promise<Reply>) =>
  (...sent: Sent) =>
    mustAccept(send)(...sent).catch((failure) => {
      if (!isGone(failure)) throw failure;
      return { data: { status: 1 } } as Reply;
    });
