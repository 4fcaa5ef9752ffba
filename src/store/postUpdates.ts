import type { Middleware } from 'redux';

import type { Store } from '.';
import { optimisticUpdates } from '../services/optimisticUpdates';
import type { Id, Postcard, Reaction } from '../types/records';
import { changeBy, postChanges, type PostAction } from './postChanges';

/** What the viewer does to posts: reactions, and what is lasting. */
export const postUpdates = optimisticUpdates<Postcard>();

/** What is gone stays gone, and a new name stays, though an older answer doesn't know of it. */
const lasting: PostAction['type'][] = ['REMOVE_FEED_ITEM', 'AUTHOR_BLOCKED', 'AUTHOR_CHANGED'];

export const keepLastingUpdates: Middleware = () => (next) => (action) => {
  if (lasting.includes((action as PostAction).type))
    postUpdates.add(changeBy(action as PostAction)!);
  return next(action);
};

/** What the server still holds where a refused request has left the card with something else. */
export const held = new Map<Id, Reaction>();

/**
 * For posts on their way from the server, whichever page has asked. They get the updates that it
 * can't know of yet, and their counts go to all other pages that show them.
 */
export const expectPosts =
  ({ dispatch, getState }: Pick<Store, 'dispatch' | 'getState'>) =>
  () => {
    const applyUpdates = postUpdates.beginFetch();
    const viewer = getState().auth.userId;
    return (arrived: Postcard[]) => {
      // Whoever has signed in meanwhile has reactions of their own.
      if (getState().auth.userId !== viewer) return arrived;
      const posts = applyUpdates(arrived);
      for (const { _id } of posts) held.delete(_id);
      dispatch(postChanges.postsArrived(posts));
      return posts;
    };
  };
