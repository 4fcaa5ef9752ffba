/*
 * Serves a person's page: profile, timeline and gallery, and the editing of one's own details. The
 * reading handlers look the owner up, ask `permissionsOf` what this viewer may see and leave out
 * what is closed. Edits are written straight to the viewer's own record, after the checks.
 */
import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import type { FilePart } from '../../src/types/requests';
import { memberRoutes, publicRoutes, pageOf, refuse, say } from '../http';
import { keep } from '../uploads';
import {
  asGalleryItem,
  asPostcard,
  asProfile,
  isOnHomePlate,
  isListed,
  mediaOf,
  permissionsOf,
  seenNamed,
  seenPerson,
} from '../views';
import { posts, type Person, type Post } from '../world';
import { checkName, withEmail } from './account';
import { followedBy, followersOf } from './people';

/** Somebody's page: who they are and what they posted. */

publicRoutes.getOne(apiEndpoints.getUserProfile, (username, viewer) => {
  const person = seenNamed(username, viewer);
  return {
    result: {
      user: asProfile(person, viewer),
      followercount: followersOf(person, viewer).length,
      followingcount: followedBy(person, viewer).length,
    },
    permission: permissionsOf(person, viewer),
  };
});

/**
 * Just these fields are copied from what was sent, so a further key in the request doesn't reach
 * the account.
 */
const editable = [
  'name',
  'display_name',
  'email',
  'bio',
  'dob',
  'gender',
  'country',
  'jersey_name',
  'jersey_number',
] as const;

memberRoutes.post(apiEndpoints.editUserDetails, async (sent, viewer) => {
  // A picture comes alone, and an empty one takes away what was there.
  if ('profile' in sent) viewer.picture = await addressOf(sent.profile);
  else if ('cover_image' in sent) viewer.cover_photo = await addressOf(sent.cover_image);
  else if ('cover' in sent) viewer.cover_photo = '';
  else {
    const fields = { ...sent, email: sent.email?.trim().toLowerCase() };
    const { display_name, email } = fields;
    if (display_name && display_name !== viewer.display_name) checkName(display_name, viewer);
    // One's own unchanged address is passed over here, as looking it up would find the viewer's
    // account and refuse the edit.
    if (email && email !== viewer.email && withEmail(email)) {
      refuse('This email address has an account already.', 409);
    }
    // Along with the checks above, this comes before the loop: a refused name, address or birthday
    // leaves the text fields as they were.
    if (fields.dob) fields.dob = midnightOf(fields.dob);
    // A field that wasn't sent keeps its value, while one sent empty is cleared, because `??`
    // passes over null and undefined but not over an empty text.
    for (const field of editable) viewer[field] = fields[field] ?? viewer[field] ?? '';
  }
  return say('Your profile has been updated.');
});

/** Month, day and year arrive, a moment is kept. */
function midnightOf(birthday: string) {
  // "03-14-1990" becomes "1990-03-14T00:00Z" and is kept as "1990-03-14T00:00:00.000Z". The Z
  // makes it midnight in UTC, so the day doesn't depend on the server's time zone. Text of another
  // shape is left as it is and must parse by itself.
  const moment = new Date(`${birthday.replace(/^(\d\d)-(\d\d)-(\d{4})$/, '$3-$1-$2')}T00:00Z`);
  return Number.isNaN(Number(moment)) ? refuse('This is no birthday.') : moment.toISOString();
}

/**
 * Only a real file is stored. Anything else gives an empty address, which is how a picture is
 * taken away.
 */
const addressOf = (picture?: FilePart | '') => (picture instanceof Blob ? keep(picture) : '');

memberRoutes.post(apiEndpoints.userTimeline, ({ user, filter, ...query }, viewer) => {
  const owner = seenPerson(user, viewer);
  const permission = permissionsOf(owner, viewer);
  // Teammates' posts join in only on one's own page and with the filter "all". On somebody else's
  // page that filter still shows the owner's posts alone.
  const isAskedFor = ({ author }: Post) =>
    author === user || (filter === 'all' && owner === viewer && viewer.teammates.has(author));
  // A closed timeline gives an empty page and no refusal, and the permission goes along so that
  // the app can tell the two apart.
  const shown = posts.filter(
    (post) =>
      permission.timeline && isOnHomePlate(post) && isAskedFor(post) && isListed(post, viewer),
  );
  return { result: { data: pageOf(shown, query, asPostcard, viewer) }, permission };
});

/** Empty where the owner keeps the gallery private. */
const galleryOf = (user: Id, viewer: Person) => {
  // The permission is asked before the posts are gathered, so the counts of a private gallery are
  // zero, too.
  const isShown = permissionsOf(seenPerson(user, viewer), viewer).gallery;
  return mediaOf(isShown ? posts.filter(({ author }) => author === user) : [], viewer);
};
memberRoutes.post(apiEndpoints.userPhotos, ({ user, ...query }, viewer) => {
  const { images } = galleryOf(user, viewer);
  // The count is that of the whole gallery, not of the page sent with it.
  return { result: { photos: pageOf(images, query, asGalleryItem), photosCount: images.length } };
});
memberRoutes.post(apiEndpoints.userVideo, ({ user, ...query }, viewer) => {
  const { videos } = galleryOf(user, viewer);
  return { result: { videos: pageOf(videos, query, asGalleryItem), videosCount: videos.length } };
});
