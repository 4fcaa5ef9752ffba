import type { Middleware } from 'redux';

import type { Store } from '.';
import { sessionEnds } from '../services/endOfSession';
import { optimisticUpdates } from '../services/optimisticUpdates';
import type { Id, Postcard, Reaction } from '../types/records';
import { changeBy, postChanges, type PostAction } from './postChanges';

/** What the viewer does to posts: reactions, and what is lasting. */
export const postUpdates = optimisticUpdates<Postcard>();

/** An older answer doesn't know of these: what is gone stays gone, a new name stays, and so does a new count. */
const lasting: PostAction['type'][] = [
  'REMOVE_FEED_ITEM',
  'AUTHOR_BLOCKED',
  'AUTHOR_CHANGED',
  'ON_SOCKET_NEW_LIKE',
  'ON_SOCKET_NEW_COMMENT',
  'ON_SOCKET_NEW_SHARE',
  'CHANGE_COMMENT_COUNT',
  'POST_REPORTED',
];

export const keepLastingUpdates: Middleware = () => (next) => (action) => {
  if (lasting.includes((action as PostAction).type))
    postUpdates.add(changeBy(action as PostAction, true)!);
  return next(action);
};

/** What the server still holds where a refused request has left the card with something else. */
export const held = new Map<Id, Reaction>();
sessionEnds.subscribe(() => held.clear());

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

/** Likewise for all comments on a post. Gives how many there are by now. */
export function expectCommentCount({ dispatch }: Pick<Store, 'dispatch'>, feed_id: Id) {
  const applyUpdates = postUpdates.beginFetch();
  return (sent: number) => {
    const [post] = applyUpdates([{ _id: feed_id, comment_count: sent } as Postcard]);
    const count = post?.comment_count ?? sent;
    dispatch(postChanges.commentsCounted({ feed_id, count }));
    return count;
  };
}
