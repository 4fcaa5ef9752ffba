import type { Postcard, Reaction, TvVideo } from '../types/records';

/** Where a post keeps each reaction: the viewer's own, and how many people chose it. */
export const reactionFields = {
  like: ['is_liked', 'like_count'],
  dislike: ['is_disliked', 'dislike_count'],
  hottake: ['is_hottake', 'hottake_count'],
} as const;

/** The post after a tap on a reaction. It goes on or off; going on, it takes the place of the others. */
export function react<Post extends ReactedTo>(
  post: Post,
  tapped: Reaction,
  on = !post[reactionFields[tapped][0]],
): Post {
  const next: ReactedTo = { ...post };
  for (const [reaction, [flag, count]] of Object.entries(reactionFields)) {
    next[flag] = reaction === tapped ? on : post[flag] && !on;
    next[count] = Math.max(0, post[count] + Number(next[flag]) - Number(post[flag]));
  }
  return next as Post;
}

/** A short video knows two of them, under other names. */
export function reactToVideo(video: TvVideo, tapped: 'like' | 'dislike', on: boolean): TvVideo {
  const { user_liked, user_disliked, like_count, dislike_count } = video;
  const before = { is_liked: user_liked, is_disliked: user_disliked, like_count, dislike_count };
  const next = react({ ...before, is_hottake: false, hottake_count: 0 }, tapped, on);
  return {
    ...video,
    user_liked: next.is_liked,
    user_disliked: next.is_disliked,
    like_count: next.like_count,
    dislike_count: next.dislike_count,
  };
}

/** The reaction that the viewer has chosen. */
export const chosenOn = (post: ReactedTo) =>
  (Object.keys(reactionFields) as Reaction[]).find((one) => post[reactionFields[one][0]]);

/** The post with this reaction chosen, or with none. */
export function choose<Post extends ReactedTo>(post: Post, reaction?: Reaction): Post {
  const shown = chosenOn(post);
  return reaction === shown ? post : react(post, (reaction ?? shown)!);
}

export type ReactedTo = Pick<
  Postcard,
  (typeof reactionFields)[Reaction][0] | (typeof reactionFields)[Reaction][1]
>;
