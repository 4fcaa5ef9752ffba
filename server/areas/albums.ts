import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import type { AlbumType } from '../../src/types/requests';
import { memberRoutes, publicRoutes, pageOf, refuse, say } from '../http';
import { keep } from '../uploads';
import { permissionsOf, seenPerson } from '../views';
import { athletics, entries, tasks, type Entry, type Person } from '../world';

/** The albums of a trophy room, and the rest of somebody's sports history. */

const ALBUMS: AlbumType[] = ['1', '2', '3', '4'];

const asEntry = ({ owner, album, ...entry }: Entry) => entry;
const withoutOwner = <Row extends { owner: Id }>({ owner, ...row }: Row) => row;

/** Nothing of whoever keeps it to teammates. */
const ownedBy = <Row extends { owner: Id }>(rows: Row[], user: Id, viewer?: Person) =>
  permissionsOf(seenPerson(user, viewer), viewer).sportshistory
    ? rows.filter(({ owner }) => owner === user)
    : [];

publicRoutes.post(apiEndpoints.sportsHistory, ({ user, type, ...query }, viewer) => {
  const own = ownedBy(entries, user, viewer);
  const album = (wanted: AlbumType) => ({
    fandom: pageOf(
      own.filter((entry) => entry.album === wanted),
      query,
      asEntry,
    ),
  });
  const everything = () => ({
    athletics: ownedBy(athletics, user, viewer).map(withoutOwner),
    fandom: own.map(asEntry),
    bucketlist: ownedBy(tasks, user, viewer).map(withoutOwner),
  });
  const allAlbums = () => Object.fromEntries(ALBUMS.map((one) => [one, album(one)]));
  return {
    result: type ? album(type) : type === null ? allAlbums() : everything(),
    permission: permissionsOf(seenPerson(user, viewer), viewer),
  };
});

publicRoutes.post(apiEndpoints.listFandom, ({ user, ...query }, viewer) => ({
  result: pageOf(ownedBy(entries, user, viewer), query, asEntry),
}));
publicRoutes.post(apiEndpoints.listAthletics, ({ user, ...query }, viewer) => ({
  result: pageOf(ownedBy(athletics, user, viewer), query, withoutOwner),
}));
publicRoutes.post(apiEndpoints.listBucketList, ({ user, ...query }, viewer) => ({
  result: pageOf(ownedBy(tasks, user, viewer), query, withoutOwner),
}));

memberRoutes.post(
  apiEndpoints.fandomCreate,
  async ({ title, description, type, image = [] }, viewer) => {
    // A single file comes without a list.
    const photos = [image].flat().filter((part) => part instanceof Blob);
    if (photos.length > 4) refuse('An entry holds four photos at most.');
    if (type && !ALBUMS.includes(type)) refuse('There is no such album.');
    const addresses = await Promise.all(photos.map(keep));
    entries.unshift({
      _id: `entry-${randomUUID()}`,
      owner: viewer._id,
      album: type,
      title,
      description,
      medias: addresses.map((url) => ({ url })),
    });
    return say('Added.');
  },
);

memberRoutes.post(apiEndpoints.deleteFandom, ({ fandom }, viewer) => {
  const place = entries.findIndex(({ _id }) => _id === fandom);
  if (place < 0) refuse('This entry is gone.', 404);
  if (entries[place].owner !== viewer._id) refuse('This entry is not yours.', 403);
  entries.splice(place, 1);
  return say('Deleted.');
});

memberRoutes.post(apiEndpoints.athleticsCreate, ({ title, description }, viewer) => {
  const entry = { _id: `athletics-${randomUUID()}`, title, description };
  athletics.unshift({ ...entry, owner: viewer._id });
  return { result: entry };
});

memberRoutes.post(apiEndpoints.bucketListCreate, ({ task }, viewer) => {
  const entry = { _id: `task-${randomUUID()}`, task, performed: 'No' as const };
  tasks.unshift({ ...entry, owner: viewer._id });
  return { result: entry };
});

memberRoutes.post(apiEndpoints.performBucketListTask, ({ task }, viewer) => {
  const found = tasks.find(({ _id, owner }) => _id === task && owner === viewer._id);
  if (!found) refuse('This task is not yours.', 404);
  found.performed = 'Yes';
  return say('Done!');
});
