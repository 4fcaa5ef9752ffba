import { useCallback } from 'react';

import type { Id, Reaction } from '../types/records';
import { DROPPED, useAsk, useDispatch } from './hooks';
import { postCardActions } from './postCard';
import { postChanges } from './postChanges';
import { chosenOn, react, reactionFields, type ReactedTo } from './reactions';
import { granted, held, wishes } from './wishes';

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

/**
 * Carries out a tap on a reaction: tells all who show the post, and the server.
 * Two requests for one post could arrive in the wrong order. So one is on its way at a time, and of
 * the taps meanwhile only the last one counts.
 */
export function useReact() {
  const ask = useAsk();
  const dispatch = useDispatch();
  return useCallback(
    <Post extends ReactedTo & { _id: Id }>(
      post: Post,
      tapped: Reaction,
      onSuccess?: () => void,
      onError?: () => void,
    ) => {
      const next = react(post, tapped);
      const [flag, count] = reactionFields[tapped];
      const value = { feed_id: post._id, count: next[count], status: next[flag] };
      dispatch(changeCount[tapped](value));
      const isRunning = wishes.has(post._id);
      wishes.set(post._id, { reaction: chosenOn(next), onSuccess, onError });
      if (!isRunning) tell(ask, post._id, held.get(post._id) ?? chosenOn(post) ?? tapped);
    },
    [ask, dispatch],
  );
}

/** `last` is the reaction that the server may hold. */
async function tell(ask: ReturnType<typeof useAsk>, postcard: Id, last: Reaction) {
  const wish = wishes.get(postcard)!;
  const [add, remove] = requests[wish.reaction ?? last];
  const outcome = await ask(wish.reaction ? add : remove, { postcard }).then(
    () => 'done',
    (failure) => (failure === DROPPED ? 'dropped' : 'failed'),
  );
  if (outcome === 'done') held.delete(postcard);
  else held.set(postcard, last);
  const newest = wishes.get(postcard)!;
  const isToldAlready = outcome === 'done' && newest.reaction === wish.reaction;
  if (newest !== wish && !isToldAlready && outcome !== 'dropped') {
    tell(ask, postcard, held.get(postcard) ?? wish.reaction ?? last);
    return;
  }
  wishes.delete(postcard);
  if (outcome === 'done') {
    granted.set(postcard, { reaction: newest.reaction, at: Date.now() });
    newest.onSuccess?.();
  }
  if (outcome === 'failed') newest.onError?.();
}
