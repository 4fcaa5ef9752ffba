import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import { on, open, pageOf, refuse } from '../http';
import {
  asGalleryItem,
  asPostcard,
  asProfile,
  isOnHomePlate,
  isThere,
  maySee,
  mediaOf,
  permissionsOf,
  personWith,
} from '../views';
import { people, posts, type Person, type Post } from '../world';
import { followersOf } from './people';

/** Somebody's page: who they are and what they posted. */

open.getOne(apiEndpoints.getUserProfile, (username, viewer) => {
  const person = people.find((one) => one.username === username);
  if (!person || !isThere(person, viewer)) refuse('This person has left Varno.', 404);
  return {
    result: {
      user: asProfile(person, viewer),
      followercount: followersOf(person).length,
      followingcount: person.following.size,
    },
    permission: permissionsOf(person, viewer),
  };
});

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

/** Empty where the owner keeps the gallery private. */
const galleryOf = (user: Id, viewer: Person) => {
  const isShown = permissionsOf(personWith(user), viewer).gallery;
  return mediaOf(isShown ? posts.filter(({ author }) => author === user) : [], viewer);
};
on.post(apiEndpoints.userPhotos, ({ user, ...query }, viewer) => {
  const { images } = galleryOf(user, viewer);
  return { result: { photos: pageOf(images, query, asGalleryItem), photosCount: images.length } };
});
on.post(apiEndpoints.userVideo, ({ user, ...query }, viewer) => {
  const { videos } = galleryOf(user, viewer);
  return { result: { videos: pageOf(videos, query, asGalleryItem), videosCount: videos.length } };
});
