import type { Postcard, Reaction } from '../types/records';

const fields = {
  like: ['is_liked', 'like_count'],
  dislike: ['is_disliked', 'dislike_count'],
  hottake: ['is_hottake', 'hottake_count'],
} as const;

/** The post after a tap on a reaction. It goes on or off; going on, it takes the place of the others. */
export function react<Post extends ReactedTo>(
  post: Post,
  tapped: Reaction,
  on = !post[fields[tapped][0]],
): Post {
  const next: ReactedTo = { ...post };
  for (const [reaction, [flag, count]] of Object.entries(fields)) {
    next[flag] = reaction === tapped ? on : post[flag] && !on;
    next[count] = Math.max(0, post[count] + Number(next[flag]) - Number(post[flag]));
  }
  return next as Post;
}

type ReactedTo = Pick<Postcard, (typeof fields)[Reaction][0] | (typeof fields)[Reaction][1]>;
