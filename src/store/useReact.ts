import { useCallback } from 'react';

import type { Id, Reaction } from '../types/records';
import { DROPPED, useAsk } from './hooks';
import { postCardActions } from './postCard';
import { react, reactionFields, type ReactedTo } from './reactions';

const requests = {
  like: [postCardActions.addNewLike, postCardActions.removeLike],
  dislike: [postCardActions.addDislike, postCardActions.removeDisLike],
  hottake: [postCardActions.addNewHotTake, postCardActions.removeHotTake],
} as const;

const chosenOn = (post: ReactedTo) =>
  (Object.keys(reactionFields) as Reaction[]).find((one) => post[reactionFields[one][0]]);

type Wish = { reaction?: Reaction; onSuccess?: () => void; onError?: () => void };

/** The last wish for each post of which the server is being told. */
const wishes = new Map<Id, Wish>();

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
      if (!isRunning) tell(ask, post._id, chosenOn(post) ?? tapped);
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
  const newest = wishes.get(postcard)!;
  const isToldAlready = outcome === 'done' && newest.reaction === wish.reaction;
  if (newest !== wish && !isToldAlready && outcome !== 'dropped') {
    tell(ask, postcard, wish.reaction ?? last);
    return;
  }
  wishes.delete(postcard);
  if (outcome === 'done') newest.onSuccess?.();
  if (outcome === 'failed') newest.onError?.();
}
