/*
 * Turns what a member writes or shares into posts at the head of the shared `posts` list. Each
 * route ends in `publish`, which stores a post and notifies those it mentions: own posts come by
 * `publishOwn`, shares by `publishIn`. Checks and zone lookups run before anything is stored, so a
 * refused request leaves no post behind.
 */
import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import { memberRoutes, refuse, say } from '../http';
import { count, notifyMentioned } from '../notify';
import { sendEvent } from '../socket';
import { isMissing } from '../uploads';
import { joinedZone, seenPost, sharersOf, zoneWith } from '../views';
import { posts, type Person, type Post } from '../world';
import { asPost, newPost, withItsMedia } from '../world/makePosts';

/** New posts, and what people share of others. */

function publish(viewer: Person, facts: Partial<Post>) {
  // The facts are spread last, so they win over the id and author given here.
  const post = newPost({ _id: `post-${randomUUID()}`, author: viewer._id, ...facts });
  posts.unshift(...withItsMedia(post));
  // Only a missing `tagged_users` falls back to `caption_tags`; an empty list counts as an answer
  // and mentions nobody.
  notifyMentioned(post.tagged_users ?? post.caption_tags, 'mention', viewer, post._id);
  return post;
}

/** Whoever writes a post hears when it is ready. */
export function publishOwn(viewer: Person, facts: Partial<Post>) {
  publish(viewer, facts);
  sendEvent(viewer._id, 'snackBarNotification', { message: 'Your new post is ready' });
}

memberRoutes.post(apiEndpoints.addPost, (sent, viewer) => {
  const { postArray = [], text, tags, privacy, location, zone_id, type } = sent;
  const isLink = type === 'link';
  if (!text?.trim() && postArray.length === 0) refuse('There is nothing to post.');
  if (postArray.length > 4) refuse('A post holds four photos and videos at most.');
  if (postArray.some(({ link, thumbnail }) => isMissing(link) || isMissing(thumbnail))) {
    refuse('One of the files hasn’t arrived.');
  }
  publishOwn(viewer, {
    text,
    tagged_users: tags,
    privacy,
    location,
    zone: zone_id ? joinedZone(zone_id, viewer)._id : undefined,
    medias: postArray.map(({ link, thumbnail, type }) => ({ url: link, thumbnail, type })),
    ...(isLink && {
      medias_type: type,
      og_description: sent.ogDescription,
      og_image: sent.ogImage,
    }),
  });
  return say('Posted.');
});

/** One post for each place where it is to appear. */
function publishIn(places: Id[], viewer: Person, facts: Partial<Post>) {
  if (!places?.length) refuse('Choose where to share.');
  // All places are looked up before the first post is made, so a lookup that fails stops the whole
  // share instead of leaving half of it. `homeplate` stands for no zone.
  const zones = places.map((id) => (id === 'homeplate' ? undefined : joinedZone(id, viewer)._id));
  return zones.map((zone) => publish(viewer, { ...facts, zone }));
}

memberRoutes.post(
  apiEndpoints.sharePostNew,
  ({ postcard, text, privacy, tags, shareId }, viewer) => {
    const original = seenPost(postcard, viewer);
    if (original.privacy === 'Private' && original.author !== viewer._id) {
      refuse('This post is for teammates only.', 403);
    }
    // Unlike the check above, this one makes no exception for the author.
    const zone = original.zone && zoneWith(original.zone);
    if (zone && zone.privacy === 'Private') {
      refuse(`${zone.name} is private: what is posted there stays there.`, 403);
    }
    const facts = { shares: original._id, text, privacy, tagged_users: tags };
    // However many places they choose, and however often they come back: it's one more who shares.
    const isFirst = !sharersOf(original._id).has(viewer._id);
    // `isFirst` has to be read before this, because the new posts refer to the original
    // themselves. Three places make three posts, but add one to the count at most.
    publishIn(shareId, viewer, facts);
    if (isFirst) count('share', original, viewer);
    return say('Shared.');
  },
);

// No share is counted for news. Its tags go under `caption_tags`, which `publish` reads when there
// are no `tagged_users`.
memberRoutes.post(apiEndpoints.shareBreakingNewsNew, ({ news, shareId, tags }, viewer) => {
  publishIn(shareId, viewer, {
    ...asPost(news),
    news_share_text: news.news_share_text,
    caption_tags: tags,
  });
  return say('News shared.');
});
