import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import type { StoreState } from '.';
import type { Request } from './request';

/** Reads one field of the store. A whole slice would redraw the screen at every change of it. */
export const useStore = useSelector.withTypes<StoreState>();

export const useIsSignedIn = () => useStore(({ auth }) => Boolean(auth.userToken));

/** What a request fails with when a newer one of its type has taken its place. */
export const DROPPED = Symbol('dropped');

/** Sends a request and waits for what its `onSuccess` would get. */
export function useAsk() {
  const dispatch = useDispatch();
  return useCallback(
    <Params, Given, Failure>(request: Request<Params, Given, Failure>, params: Params) =>
      new Promise<Given>((resolve, reject) =>
        dispatch(request(params, resolve, reject, () => reject(DROPPED))),
      ),
    [dispatch],
  );
}
