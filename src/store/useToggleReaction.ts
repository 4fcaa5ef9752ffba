import { useCallback } from 'react';

import type { Id, Reaction } from '../types/records';
import { CANCELLED, useRequest, useDispatch } from './hooks';
import { postCardActions } from './postCard';
import { postChanges } from './postChanges';
import { held, postUpdates } from './postUpdates';
import { choose, chosenOn, react, reactionFields, type ReactedTo } from './reactions';

const requests = {
  like: [postCardActions.addNewLike, postCardActions.removeLike],
  dislike: [postCardActions.addDislike, postCardActions.removeDisLike],
  hottake: [postCardActions.addNewHotTake, postCardActions.removeHotTake],
} as const;

const changeCount = {
  like: postChanges.changeLikeCount,
  dislike: postChanges.changeDislikeCount,
  hottake: postChanges.changeHottakeCount,
};

/** The request on its way for a post. Further taps change what follows it. */
type Pending = { reaction?: Reaction; onSuccess?: () => void; onError?: () => void };
const pending = new Map<Id, Pending>();

/**
 * Carries out a tap on a reaction, on all pages and on the server. Two requests for one post could arrive in
 * the wrong order. So one is on its way at a time, and of the taps meanwhile only the last one counts.
 */
export function useToggleReaction() {
  const ask = useRequest();
  const dispatch = useDispatch();
  return useCallback(
    <Post extends ReactedTo & { _id: Id }>(
      post: Post,
      tapped: Reaction,
      onSuccess?: () => void,
      onError?: () => void,
    ) => {
      const { _id } = post;
      const next = react(post, tapped);
      const [flag, count] = reactionFields[tapped];
      dispatch(changeCount[tapped]({ feed_id: _id, count: next[count], status: next[flag] }));

      const newest: Pending = { reaction: chosenOn(next), onSuccess, onError };
      const running = pending.get(_id);
      if (running) return void Object.assign(running, newest);
      pending.set(_id, newest);
      const request = send(ask, _id, newest, held.get(_id) ?? chosenOn(post) ?? tapped);
      postUpdates.add(
        (posts) => posts.map((one) => (one._id === _id ? choose(one, newest.reaction) : one)),
        request,
      );
      request
        .finally(() => pending.delete(_id))
        .then(
          () => newest.onSuccess?.(),
          (failure) => failure !== CANCELLED && newest.onError?.(),
        );
    },
    [ask, dispatch],
  );
}

/** `last` is the reaction that the server may hold. */
async function send(
  ask: ReturnType<typeof useRequest>,
  postcard: Id,
  newest: Pending,
  last: Reaction,
) {
  const { reaction } = newest;
  const [add, remove] = requests[reaction ?? last];
  try {
    await ask(reaction ? add : remove, { postcard });
    held.delete(postcard);
  } catch (failure) {
    // The session has ended, and what the server holds is nobody’s affair any more.
    if (failure === CANCELLED) throw failure;
    held.set(postcard, last);
    if (newest.reaction === reaction) throw failure;
  }
  if (newest.reaction !== reaction)
    await send(ask, postcard, newest, held.get(postcard) ?? reaction ?? last);
}
