import { useCallback } from 'react';
import { useDispatch as useAnyDispatch, useSelector, useStore as useAnyStore } from 'react-redux';
import type { Middleware } from 'redux';

import { eventEmitter } from '../services/eventEmitter';
import type { Dispatch, Store, StoreAction, StoreState } from '.';
import type { Request } from './request';

/** Reads one field of the store. A whole slice would redraw the screen at every change of it. */
export const useStore = useSelector.withTypes<StoreState>();

// The library's own take any text for an action.
export const useDispatch = useAnyDispatch as () => Dispatch;
/** The store itself, for reading it without drawing anything again. */
export const useReduxStore = useAnyStore as () => Store;

export const useIsSignedIn = () => useStore(({ auth }) => Boolean(auth.userToken));

/** An official account runs one fan zone, in an app of few pages. */
export const useIsOfficial = () => useStore(({ auth }) => auth.role === 'zazarazoveriz');

/** The id of who is signed in; empty for guests. */
export const useUserId = () => useStore(({ auth }) => auth.userId);

/** The error of a request that a newer one has replaced, or whose session has ended. */
export const CANCELLED = Symbol('cancelled');

/** The parameters of a request, which may have none. */
type Asked<Params> = void extends Params ? [params?: Params] : [params: Params];

/** Sends a request and waits for what its `onSuccess` would get. */
export function useRequest() {
  const dispatch = useDispatch();
  return useCallback(
    <Params, Given, Failure>(
      request: Request<Params, Given, Failure>,
      ...[params]: Asked<NoInfer<Params>>
    ) =>
      new Promise<Given>((resolve, reject) =>
        dispatch(request(params as Params, resolve, reject, () => reject(CANCELLED))),
      ),
    [dispatch],
  );
}

const actions = eventEmitter<StoreAction>();

/** Passes each action on to `useActionListener`. */
export const publishActions: Middleware = () => (next) => (action) => {
  const told = next(action);
  actions.emit(action as StoreAction);
  return told;
};

/** For a page with records of its own that others change, too. */
export const useActionListener = actions.useListener;
