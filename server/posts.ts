/*
 * Serves the feed in pages, to members and guests alike, and sets or takes back a like. Both like
 * routes end in setLike, which puts what react returns in the old post's place in the shared
 * array.
 */
import { apiEndpoints } from '../src/config/endpoints';
import { react } from '../src/store/reactions';
import type { Id } from '../src/types/records';
import { on, onOrGuest, pageOf, refuse } from './http';
import { posts } from './world';

onOrGuest.post(
  apiEndpoints.listFeedv2,
  ({ page, perPage }) => ({ result: { data: pageOf(posts, page, perPage) } }),
  `${apiEndpoints.listFeed}-guest`,
);

const setLike = (postcard: Id, isLiked: boolean) => {
  // The index is needed, not just the post, because the record is replaced.
  const index = posts.findIndex(({ _id }) => _id === postcard);
  if (index < 0) refuse('This post is gone.', 404);
  posts[index] = react(posts[index], 'like', isLiked);
};
on.post(apiEndpoints.addLike, ({ postcard }) => setLike(postcard, true));
on.post(apiEndpoints.unlike, ({ postcard }) => setLike(postcard, false));
