import { useCallback } from 'react';

import type { Id, Reaction } from '../types/records';
import { DROPPED, useAsk } from './hooks';
import { postCardActions } from './postCard';
import { chosenOn, react, type ReactedTo } from './reactions';
import { held, wishes } from './wishes';

const requests = {
  like: [postCardActions.addNewLike, postCardActions.removeLike],
  dislike: [postCardActions.addDislike, postCardActions.removeDisLike],
  hottake: [postCardActions.addNewHotTake, postCardActions.removeHotTake],
} as const;

/**
 * Carries out a tap on a reaction: tells the server and gives the post as it is from now on.
 * Two requests for one post could arrive in the wrong order. So one is on its way at a time, and of
 * the taps meanwhile only the last one counts.
 */
export function useReact() {
  const ask = useAsk();
  return useCallback(
    <Post extends ReactedTo & { _id: Id }>(
      post: Post,
      tapped: Reaction,
      onSuccess?: () => void,
      onError?: () => void,
    ) => {
      const next = react(post, tapped);
      const isRunning = wishes.has(post._id);
      wishes.set(post._id, { reaction: chosenOn(next), onSuccess, onError });
      if (!isRunning) tell(ask, post._id, held.get(post._id) ?? chosenOn(post) ?? tapped);
      return next;
    },
    [ask],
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
  if (outcome === 'done') newest.onSuccess?.();
  if (outcome === 'failed') newest.onError?.();
}
