import type { Id, Reaction } from '../types/records';
import { chosenOn, react, type ReactedTo } from './reactions';

type Wish = { reaction?: Reaction; onSuccess?: () => void; onError?: () => void };

/** The last wish for each post of which the server is being told. */
export const wishes = new Map<Id, Wish>();

/** What the server still holds where a refused request has left the card with something else. */
export const held = new Map<Id, Reaction>();

/** The last wish for each post that the server has taken, and when it said so. */
export const granted = new Map<Id, { reaction?: Reaction; at: number }>();

/** A post as it arrives, with the tap of which the server didn't know yet when it was asked. */
export function asWished<Post extends ReactedTo & { _id: Id }>(post: Post, askedAt: number): Post {
  const last = granted.get(post._id);
  const wish = wishes.get(post._id) ?? (last && last.at >= askedAt ? last : undefined);
  if (!wish) held.delete(post._id);
  const shown = chosenOn(post);
  return !wish || wish.reaction === shown ? post : react(post, (wish.reaction ?? shown)!);
}
