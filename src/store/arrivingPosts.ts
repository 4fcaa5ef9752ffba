import type { Middleware } from 'redux';

import type { Store } from '.';
import type { Postcard } from '../types/records';
import { changeBy, postChanges, type PostAction } from './postChanges';
import { asWished } from './wishes';

/** What is gone stays gone, and a new name stays, though an older answer doesn't know of it. */
const lasting: PostAction['type'][] = ['REMOVE_FEED_ITEM', 'AUTHOR_BLOCKED', 'AUTHOR_CHANGED'];

/** No answer takes longer, in milliseconds. */
const LATELY = 60_000;

let deeds: { action: PostAction; at: number }[] = [];

export const rememberDeeds: Middleware = () => (next) => (action) => {
  if (lasting.includes((action as PostAction).type)) {
    const at = Date.now();
    const late = deeds.filter((deed) => deed.at > at - LATELY);
    deeds = [...late, { action: action as PostAction, at }];
  }
  return next(action);
};

const asChangedSince = (askedAt: number, posts: Postcard[]) =>
  deeds
    .filter(({ at }) => at >= askedAt)
    .reduce((rows, { action }) => changeBy(action)!(rows), posts);

/**
 * For posts on their way from the server, whichever page has asked. They get the taps and deeds that
 * it can't know of yet, and their counts go to all other pages that show them.
 */
export const expectPosts =
  ({ dispatch, getState }: Pick<Store, 'dispatch' | 'getState'>) =>
  () => {
    const askedAt = Date.now();
    const viewer = getState().auth.userId;
    return (arrived: Postcard[]) => {
      // Whoever has signed in meanwhile has reactions of their own.
      if (getState().auth.userId !== viewer) return arrived;
      const posts = asChangedSince(askedAt, arrived).map((post) => asWished(post, askedAt));
      dispatch(postChanges.postsArrived(posts));
      return posts;
    };
  };
