import type { Id, Postcard, Reaction, UserProfile } from '../types/records';
import { useActionListener } from './hooks';
import { react, reactionFields, type ReactedTo } from './reactions';

type ReactionCount = { feed_id: Id; count: number; status: boolean };
type Author = Pick<UserProfile, '_id' | 'display_name' | 'name' | 'picture'>;
type LiveEvent = 'ON_SOCKET_NEW_LIKE' | 'ON_SOCKET_NEW_COMMENT' | 'ON_SOCKET_NEW_SHARE';
const live = (type: LiveEvent) => (params: { context_id: Id }) => ({ type, params });

/**
 * All changes of posts, and the posts after them. The home feed changes in its slice, the posts of other
 * pages by `usePostChanges`: so a post has the same counts wherever it is shown.
 */
export const postChanges = {
  onNewSocketLikeHomeFeed: live('ON_SOCKET_NEW_LIKE'),
  onNewSocketCommentHomeFeed: live('ON_SOCKET_NEW_COMMENT'),
  onNewSocketShareHomeFeed: live('ON_SOCKET_NEW_SHARE'),

  changeLikeCount: (value: ReactionCount) => ({ type: 'CHANGE_LIKE_COUNT', value }) as const,
  changeDislikeCount: (value: ReactionCount) => ({ type: 'CHANGE_DISLIKE_COUNT', value }) as const,
  changeHottakeCount: (value: ReactionCount) => ({ type: 'CHANGE_HOTTAKE_COUNT', value }) as const,
  changeShareCount: (value: { feed_id: Id; count: number }) =>
    ({ type: 'CHANGE_SHARE_COUNT', value }) as const,
  changeCommentCount: (value: { feed_id: Id; isIncrement: boolean }) =>
    ({ type: 'CHANGE_COMMENT_COUNT', value }) as const,
  /** All comments have been loaded. Live events may have been missed, and deletions have none. */
  commentsCounted: (value: { feed_id: Id; count: number }) =>
    ({ type: 'COMMENTS_COUNTED', value }) as const,

  /** The post itself, or any of its photos and videos: they go together. */
  removeItemFromFeed: (feedId: Id) => ({ type: 'REMOVE_FEED_ITEM', feedId }) as const,
  /** Hides all posts of this person. */
  authorBlocked: (user: Id) => ({ type: 'AUTHOR_BLOCKED', user }) as const,
  /** By the viewer. */
  postReported: (postcard: Id) => ({ type: 'POST_REPORTED', postcard }) as const,
  /** Takes a reaction back that the server has refused. */
  refuseReaction: (postcard: Id, reaction: Reaction) =>
    ({ type: 'REACTION_REFUSED', postcard, reaction }) as const,
  /** A new name or picture. */
  authorChanged: (author: Author) => ({ type: 'AUTHOR_CHANGED', author }) as const,
  /** Posts that a page has loaded. */
  postsArrived: (posts: Postcard[]) => ({ type: 'POSTS_ARRIVED', posts }) as const,
};
export type PostAction = ReturnType<(typeof postChanges)[keyof typeof postChanges]>;

type Counted = ReactedTo &
  Pick<
    Postcard,
    '_id' | 'comment_count' | 'share_count' | 'report_count' | 'medias' | 'shared_postcard'
  > &
  Partial<Signature>;
type Signature = Pick<Postcard, 'user_id' | 'user_display_name' | 'user_fullname' | 'user_image'>;
type Change = <Post extends Counted>(posts: Post[]) => Post[];

/**
 * The change of a list of posts by an action. Without a change the list stays the same. Posts that were
 * `onTheirWay` may contain it already.
 */
export function changeBy(action: PostAction, onTheirWay = false): Change | undefined {
  const count = onTheirWay ? countArriving : countShown;
  switch (action.type) {
    case 'ON_SOCKET_NEW_LIKE':
      return count(action, action.params.context_id, 'like_count');
    case 'ON_SOCKET_NEW_COMMENT':
      return count(action, action.params.context_id, 'comment_count');
    case 'ON_SOCKET_NEW_SHARE':
      return count(action, action.params.context_id, 'share_count');

    case 'CHANGE_LIKE_COUNT':
      return setReaction('like', action.value);
    case 'CHANGE_DISLIKE_COUNT':
      return setReaction('dislike', action.value);
    case 'CHANGE_HOTTAKE_COUNT':
      return setReaction('hottake', action.value);
    case 'CHANGE_SHARE_COUNT':
      return only(action.value.feed_id, () => ({ share_count: action.value.count }));
    case 'CHANGE_COMMENT_COUNT':
      return count(
        action,
        action.value.feed_id,
        'comment_count',
        action.value.isIncrement ? 1 : -1,
      );
    case 'COMMENTS_COUNTED':
      return only(action.value.feed_id, () => ({ comment_count: action.value.count }));

    case 'REMOVE_FEED_ITEM':
      return without(
        ({ _id, medias }) =>
          _id === action.feedId || medias?.some(({ context_id }) => context_id === action.feedId),
      );
    case 'AUTHOR_BLOCKED': {
      const isTheirs = (post?: Pick<Counted, 'user_id'>) => post?.user_id === action.user;
      const stripped = each((post) =>
        isTheirs(sharedBy(post)) ? { shared_postcard: undefined } : {},
      );
      return (posts) => stripped(without(isTheirs)(posts));
    }
    case 'POST_REPORTED':
      return count(action, action.postcard, 'report_count');
    case 'REACTION_REFUSED':
      return only(action.postcard, (post) => react(post, action.reaction, false));
    case 'AUTHOR_CHANGED': {
      const { _id, display_name, name, picture } = action.author;
      const signature = {
        user_display_name: display_name,
        user_fullname: name,
        user_image: picture,
      };
      return each((post) => (post.user_id === _id ? signature : {}));
    }
    case 'POSTS_ARRIVED': {
      const arrived = new Map(action.posts.map((post) => [post._id, post]));
      return each((post) => countsOf(arrived.get(post._id) ?? post));
    }
    default:
      return undefined;
  }
}

type Count = 'like_count' | 'comment_count' | 'share_count' | 'report_count';

/** The count after each action where the post is shown: an answer may contain the action already. */
const reached = new WeakMap<PostAction, number>();

const countShown = (action: PostAction, postcard: Id, field: Count, by: 1 | -1 = 1) =>
  only(postcard, ({ [field]: before = 0 }) => {
    const now = Math.max(0, before + by);
    reached.set(action, Math.max(now, reached.get(action) ?? 0));
    return { [field]: now };
  });

const countArriving = (action: PostAction, postcard: Id, field: Count, by: 1 | -1 = 1) =>
  only(postcard, ({ [field]: sent = 0 }) => {
    const known = reached.get(action) ?? sent;
    return { [field]: by > 0 ? Math.max(sent, known) : Math.min(sent, known) };
  });

const setReaction = (reaction: Reaction, { feed_id, count, status }: ReactionCount) =>
  only(feed_id, (post) => ({ ...react(post, reaction, status), [`${reaction}_count`]: count }));

/** The post that a post shares, in either of the forms in which the server sends it. */
export function sharedBy({
  shared_postcard: shared,
}: Pick<Postcard, 'shared_postcard'>): Postcard | undefined {
  if (!shared) return undefined;
  if ('_id' in shared && shared._id) return shared;
  return '_source' in shared && shared._source?._id ? shared._source : undefined;
}

const without =
  (isGone: (post: Counted) => boolean | undefined): Change =>
  (posts) => {
    const left = posts.filter((post) => !isGone(post));
    return left.length < posts.length ? left : posts;
  };

const only = (postcard: Id, next: (post: Counted) => Partial<Counted>) =>
  each((post) => (post._id === postcard ? next(post) : {}));

const each =
  (next: (post: Counted) => Partial<Counted>): Change =>
  (posts) => {
    const changed = posts.map((post) => {
      const news = Object.entries(next(post));
      const isNews = news.some(([field, value]) => post[field as keyof Counted] !== value);
      return isNews ? { ...post, ...Object.fromEntries(news) } : post;
    });
    return changed.some((post, index) => post !== posts[index]) ? changed : posts;
  };

const counted = [...Object.values(reactionFields).flat(), 'comment_count', 'share_count'] as const;

const countsOf = (post: Counted): Partial<Counted> =>
  Object.fromEntries(counted.map((field) => [field, post[field]]));

/** For a page that keeps posts of its own: `apply` gets each change. */
export const usePostChanges = (apply: (change: Change) => void) =>
  useActionListener((action) => {
    const change = changeBy(action as PostAction);
    if (change) apply(change);
  });
