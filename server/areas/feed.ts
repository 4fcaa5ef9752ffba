import { apiEndpoints } from '../../src/config/endpoints';
import type { Id, Reaction } from '../../src/types/records';
import { on, refuse, say } from '../http';
import { count } from '../notify';
import { asPostcard, asRow, isShareOf, personWith, seenPost } from '../views';
import { posts, remarks, type Person, type Post } from '../world';
import { listPeople } from './people';

/** All that is done with a post. */

on.getOne(apiEndpoints.getPostCardDetails, (id, viewer) => ({
  result: asPostcard(seenPost(id, viewer), viewer),
}));

// Reactions: one of the three at most, which the map sees to.

/** Who has liked before: after a second thought the likes of the others must not go up again. */
const likedBefore = new WeakMap<Post, Set<Id>>();

function react(id: Id, viewer: Person, reaction: Reaction) {
  const post = seenPost(id, viewer);
  post.reactions.set(viewer._id, reaction);
  if (reaction !== 'like') return;
  const likers = likedBefore.get(post) ?? new Set();
  if (!likers.has(viewer._id)) count('like', post, viewer);
  likedBefore.set(post, likers.add(viewer._id));
}

function takeBack(id: Id, viewer: Person, reaction: Reaction) {
  const { reactions } = seenPost(id, viewer);
  if (reactions.get(viewer._id) === reaction) reactions.delete(viewer._id);
}

for (const [reaction, add, remove, list] of [
  ['like', apiEndpoints.addLike, apiEndpoints.unlike, apiEndpoints.likedUsers],
  ['dislike', apiEndpoints.addDisLike, apiEndpoints.removeDislike, apiEndpoints.dislikedUsers],
  ['hottake', apiEndpoints.addHotTake, apiEndpoints.removeHotTake, apiEndpoints.hotakeUsers],
] as const) {
  on.post(add, ({ postcard }, viewer) => react(postcard, viewer, reaction));
  on.post(remove, ({ postcard }, viewer) => takeBack(postcard, viewer, reaction));
  on.post(list, ({ postcard, ...query }, viewer) => {
    const given = [...seenPost(postcard, viewer).reactions];
    const who = given.filter(([, one]) => one === reaction).map(([id]) => personWith(id));
    return { result: listPeople(who, query, asRow, viewer) };
  });
}

on.post(apiEndpoints.sharedUsers, ({ postcard, ...query }, viewer) => {
  const shares = posts.filter(isShareOf(seenPost(postcard, viewer)._id));
  const who = new Set(shares.map(({ author }) => personWith(author)));
  return { result: listPeople([...who], query, asRow, viewer) };
});

// Out of sight

on.post(apiEndpoints.deletePost, ({ postcard }, viewer) => {
  const post = seenPost(postcard, viewer);
  if (post.author !== viewer._id) refuse('This post is not yours.', 403);
  const goes = ({ _id, partOf }: Post) => _id === post._id || partOf === post._id;
  const gone = new Set(posts.filter(goes).map(({ _id }) => _id));
  posts.splice(0, Infinity, ...posts.filter(({ _id }) => !gone.has(_id)));
  remarks.splice(0, Infinity, ...remarks.filter((remark) => !gone.has(remark.post)));
  return say('The post has been deleted.');
});

on.post(apiEndpoints.hidePostcard, ({ postcard }, viewer) => {
  viewer.hiddenPosts.add(seenPost(postcard, viewer)._id);
  return say('You won’t see this post again.');
});
