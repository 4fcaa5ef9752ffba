import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../../src/config/endpoints';
import type { Id, Reaction } from '../../src/types/records';
import { on, onOrGuest, pageOf, refuse, say } from '../http';
import { count, notifyMentioned } from '../notify';
import { sendEvent } from '../socket';
import { isMissing } from '../uploads';
import {
  asPostcard,
  asRow,
  isIn,
  isShareOf,
  isThere,
  maySee,
  permissionsOf,
  personWith,
  seenPost,
  zoneWith,
} from '../views';
import { posts, remarks, type Person, type Post } from '../world';
import { asPost, newPost, withItsMedia } from '../world/makePosts';

/** The feed, and all that is done with a post. */

const isOnHomePlate = ({ zone, partOf }: Post) => !zone && !partOf;

onOrGuest.post(
  apiEndpoints.listFeedv2,
  ({ feed, ...query }, viewer) => {
    const accounts = viewer?.feeds.find(({ _id }) => _id === feed)?.accounts;
    const shown = posts.filter(
      (post) =>
        isOnHomePlate(post) &&
        maySee(post, viewer) &&
        !viewer?.hiddenPosts.has(post._id) &&
        (!accounts || accounts.some(({ _id }) => _id === post.author)),
    );
    return { result: { data: pageOf(shown, query, asPostcard, viewer) } };
  },
  `${apiEndpoints.listFeed}-guest`,
);

on.post(apiEndpoints.userTimeline, ({ user, filter, ...query }, viewer) => {
  const owner = personWith(user);
  const permission = permissionsOf(owner, viewer);
  const isListed = ({ author }: Post) =>
    author === user || (filter === 'all' && owner === viewer && viewer.teammates.has(author));
  const shown = posts.filter(
    (post) => permission.timeline && isOnHomePlate(post) && isListed(post) && maySee(post, viewer),
  );
  return { result: { data: pageOf(shown, query, asPostcard, viewer) }, permission };
});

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
    const who = given.filter(([, one]) => one === reaction).map(([id]) => id);
    return { result: whoDidIt(who, query, viewer) };
  });
}

on.post(apiEndpoints.sharedUsers, ({ postcard, ...query }, viewer) => {
  const shares = posts.filter(isShareOf(seenPost(postcard, viewer)._id));
  return { result: whoDidIt([...new Set(shares.map(({ author }) => author))], query, viewer) };
});

const whoDidIt = (ids: Id[], query: { page: number }, viewer: Person) => {
  const shown = ids.map(personWith).filter((person) => isThere(person, viewer));
  return pageOf(shown, query, asRow, viewer);
};

// New posts

function publish(viewer: Person, facts: Partial<Post>) {
  const post = newPost({ _id: `post-${randomUUID()}`, author: viewer._id, ...facts });
  posts.unshift(...withItsMedia(post));
  notifyMentioned(post.tagged_users ?? post.caption_tags, 'mention', viewer, post._id);
  return post;
}

/** A zone takes posts from its own people only. */
function zoneFor(id: Id, viewer: Person) {
  const zone = zoneWith(id);
  return isIn(zone, viewer) ? zone._id : refuse(`Follow ${zone.name} to post there.`, 403);
}

on.post(apiEndpoints.addPost, (sent, viewer) => {
  const { postArray = [], text, tags, privacy, location, zone_id, type } = sent;
  const isLink = type === 'link';
  if (!text?.trim() && postArray.length === 0) refuse('There is nothing to post.');
  if (postArray.length > 4) refuse('A post holds four photos and videos at most.');
  if (postArray.some(({ link, thumbnail }) => isMissing(link) || isMissing(thumbnail))) {
    refuse('One of the files hasn’t arrived.');
  }
  publish(viewer, {
    text,
    tagged_users: tags,
    privacy,
    location,
    zone: zone_id ? zoneFor(zone_id, viewer) : undefined,
    medias: postArray.map(({ link, thumbnail, type }) => ({ url: link, thumbnail, type })),
    ...(isLink && {
      medias_type: type,
      og_description: sent.ogDescription,
      og_image: sent.ogImage,
    }),
  });
  sendEvent(viewer._id, 'snackBarNotification', { message: 'Your new post is ready' });
  return say('Posted.');
});

/** One post for each place where it is to appear. */
function publishIn(places: Id[], viewer: Person, facts: Partial<Post>) {
  if (!places?.length) refuse('Choose where to share.');
  const zones = places.map((id) => (id === 'homeplate' ? undefined : zoneFor(id, viewer)));
  return zones.map((zone) => publish(viewer, { ...facts, zone }));
}

on.post(apiEndpoints.sharePostNew, ({ postcard, text, privacy, tags, shareId }, viewer) => {
  const original = seenPost(postcard, viewer);
  if (original.privacy === 'Private' && original.author !== viewer._id) {
    refuse('This post is for teammates only.', 403);
  }
  const facts = { shares: original._id, text, privacy, tagged_users: tags };
  publishIn(shareId, viewer, facts).forEach(() => count('share', original, viewer));
  return say('Shared.');
});

on.post(apiEndpoints.shareBreakingNewsNew, ({ news, shareId, tags }, viewer) => {
  publishIn(shareId, viewer, {
    ...asPost(news),
    news_share_text: news.news_share_text,
    caption_tags: tags,
  });
  return say('News shared.');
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

on.post(apiEndpoints.reportPostcard, ({ postcard, reason, selectedReason }, viewer) => {
  const { reports } = seenPost(postcard, viewer);
  if (!reason?.trim()) refuse('Please tell us what is wrong.');
  if (reports.some(({ by }) => by === viewer._id)) refuse('You have reported this post already.');
  reports.push({ by: viewer._id, reason, selectedReason });
  return say('Thank you. We’ll have a look at it.');
});

on.getOne(apiEndpoints.postcardReportDetails, (id, viewer) => ({
  result: seenPost(id, viewer).reports.map(({ by, reason, selectedReason }) => {
    const { display_name, username, picture } = personWith(by);
    const who = { user_display_name: display_name, username, user_image: picture };
    return { reported_details: [{ ...who, reason, selectedReason }] };
  }),
}));
