/*
 * Serves what members do with posts: reading one, reacting, seeing who reacted or shared, deleting
 * and hiding. A handler first turns the id it was sent into a post through `seenPost`, together
 * with the viewer, and then changes that shared object or the `posts` and `allComments` arrays in
 * place. Reactions are set up by `reactionsTo`, which registers the routes for one kind of thing
 * from its addresses, a finder and an optional teller, so that other areas can use it for their
 * own things.
 */
import { apiEndpoints } from '../../src/config/endpoints';
import type { Post as PostTo } from '../../src/types/api';
import type { Id, Reaction, UserRow } from '../../src/types/records';
import type { List, OnePost } from '../../src/types/requests';
import { memberRoutes, refuse, say } from '../http';
import { count } from '../notify';
import { asPostcard, asRow, personWith, seenPost, sharersOf } from '../views';
import { posts, allComments, type Person, type Post } from '../world';
import { listPeople } from './people';

/** All that is done with a post. */

memberRoutes.getOne(apiEndpoints.getPostCardDetails, (id, viewer) => ({
  result: asPostcard(seenPost(id, viewer), viewer),
}));

// Reactions: one of the three at most, which the map sees to.

type Reactable = Pick<Post, '_id' | 'author' | 'reactions'>;
/**
 * The order counts, as the tuple is taken apart by position. Without the third address no list of
 * people is served for that reaction.
 */
type Addresses<Place> = [
  add: PostTo<Place, unknown>,
  takeBack: PostTo<Place, unknown>,
  who?: PostTo<Place & { page: number }, List<UserRow>>,
];

/**
 * Keyed by the object itself, so the finder must bring the same object each time. An entry can be
 * collected once its thing is no longer held elsewhere.
 */
const likedBefore = new WeakMap<Reactable, Set<Id>>();

/** Who has ever liked it: after a second thought the likes of the others must not go up again. */
function likersOf(thing: Reactable) {
  const likes = [...thing.reactions].filter(([, reaction]) => reaction === 'like');
  // The first call fills the set from the likes of that moment, later calls hand back the same
  // set. So call this before changing the reactions: a like set earlier would count as an old one,
  // and nobody would be told of it.
  const likers = likedBefore.get(thing) ?? new Set(likes.map(([id]) => id));
  likedBefore.set(thing, likers);
  return likers;
}

/**
 * What people think of one kind of thing. `find` brings the thing, or refuses; `tell` says that
 * somebody likes it.
 */
export function reactionsTo<Place>(
  addresses: { [reaction in Reaction]?: Addresses<Place> },
  find: (place: Place, viewer: Person) => Reactable,
  tell?: (thing: Reactable, viewer: Person) => void,
) {
  for (const [reaction, [add, takeBack, who]] of Object.entries(addresses)) {
    memberRoutes.post(add, (place, viewer) => {
      const thing = find(place, viewer);
      const likers = likersOf(thing);
      // Setting replaces what the viewer thought before: somebody who disliked a post and now
      // likes it is left with the like alone.
      thing.reactions.set(viewer._id, reaction as Reaction);
      // Like, unlike, like again: the first like passes and is told, the second finds the viewer
      // in the set and ends here with the reaction kept.
      if (reaction !== 'like' || likers.has(viewer._id)) return;
      likers.add(viewer._id);
      tell?.(thing, viewer);
    });
    memberRoutes.post(takeBack, (place, viewer) => {
      const thing = find(place, viewer);
      // Taking back a reaction that is not the current one changes nothing. An unlike that arrives
      // after a switch to dislike leaves the dislike in place.
      if (thing.reactions.get(viewer._id) !== reaction) return;
      // Comes before the deletion, so that a set made just now still sees this like among the
      // others.
      if (reaction === 'like') likersOf(thing).add(viewer._id);
      thing.reactions.delete(viewer._id);
    });
    if (!who) continue;
    memberRoutes.post(who, (query, viewer) => {
      const given = [...find(query, viewer).reactions].filter(([, one]) => one === reaction);
      const people = given.map(([id]) => personWith(id));
      return { result: listPeople(people, query, asRow, viewer) };
    });
  }
}

reactionsTo<OnePost>(
  {
    like: [apiEndpoints.addLike, apiEndpoints.unlike, apiEndpoints.likedUsers],
    dislike: [apiEndpoints.addDisLike, apiEndpoints.removeDislike, apiEndpoints.dislikedUsers],
    hottake: [apiEndpoints.addHotTake, apiEndpoints.removeHotTake, apiEndpoints.hotakeUsers],
  },
  ({ postcard }, viewer) => seenPost(postcard, viewer),
  (post, viewer) => count('like', post, viewer),
);

memberRoutes.post(apiEndpoints.sharedUsers, ({ postcard, ...query }, viewer) => {
  const sharers = [...sharersOf(seenPost(postcard, viewer)._id)].map(personWith);
  return { result: listPeople(sharers, query, asRow, viewer) };
});

// Out of sight

/** A post goes with its photos and clips, and with all that was said about any of them. */
function remove(id: Id, viewer: Person) {
  const post = seenPost(id, viewer);
  if (post.author !== viewer._id) refuse('This post is not yours.', 403);
  // Parts point to their post by `partOf`, so one test finds the post and its parts.
  const goes = ({ _id, partOf }: Post) => _id === post._id || partOf === post._id;
  // The ids are collected before anything is removed, because the comments are matched against
  // them after the posts have gone.
  const gone = new Set(posts.filter(goes).map(({ _id }) => _id));
  // Emptied and refilled in place, since other modules hold the same array. The filter runs before
  // the splice does, so it still reads the full list.
  posts.splice(0, Infinity, ...posts.filter(({ _id }) => !gone.has(_id)));
  allComments.splice(0, Infinity, ...allComments.filter((comment) => !gone.has(comment.post)));
}

memberRoutes.post(apiEndpoints.deletePost, ({ postcard }, viewer) => {
  remove(postcard, viewer);
  return say('The post has been deleted.');
});

memberRoutes.post(apiEndpoints.deleteGalleryPhoto, ({ media }, viewer) => {
  // The id of a part leads to its post: a photo with `partOf` "p1" calls `remove("p1")`, and the
  // post goes with its other parts. Media that is part of nothing is removed by its own id.
  remove(seenPost(media, viewer).partOf ?? media, viewer);
  return say('Media deleted successfully');
});

memberRoutes.post(apiEndpoints.hidePostcard, ({ postcard }, viewer) => {
  viewer.hiddenPosts.add(seenPost(postcard, viewer)._id);
  return say('You won’t see this post again.');
});
