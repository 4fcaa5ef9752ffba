import type { Middleware } from 'redux';

import type { Store } from '.';
import { sessionEnds } from '../services/endOfSession';
import { optimisticUpdates } from '../services/optimisticUpdates';
import type { Id, Postcard, Reaction } from '../types/records';
import { changeBy, postChanges, type PostAction } from './postChanges';

/** Optimistic updates of posts: reactions and `lasting` ones. */
export const postUpdates = optimisticUpdates<Postcard>();

/** An older answer lacks these changes, and must not take them back. */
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

/** The server's reaction where a refused request has left the card with another one. */
export const held = new Map<Id, Reaction>();
sessionEnds.subscribe(() => held.clear());

/**
 * For posts on their way from the server, whichever page has asked. They get the updates that they lack, and
 * their counts go to all other pages that show them.
 */
export const expectPosts =
  ({ dispatch, getState }: Pick<Store, 'dispatch' | 'getState'>) =>
  () => {
    const applyUpdates = postUpdates.beginFetch();
    const viewer = getState().auth.userId;
    return (arrived: Postcard[]) => {
      // The next person has reactions of their own.
      if (getState().auth.userId !== viewer) return arrived;
      const posts = applyUpdates(arrived);
      for (const { _id } of posts) held.delete(_id);
      dispatch(postChanges.postsArrived(posts));
      return posts;
    };
  };

/** The same for the number of comments. Returns the current one. */
export function expectCommentCount({ dispatch }: Pick<Store, 'dispatch'>, feed_id: Id) {
  const applyUpdates = postUpdates.beginFetch();
  return (sent: number) => {
    const [post] = applyUpdates([{ _id: feed_id, comment_count: sent } as Postcard]);
    const count = post?.comment_count ?? sent;
    dispatch(postChanges.commentsCounted({ feed_id, count }));
    return count;
  };
}
