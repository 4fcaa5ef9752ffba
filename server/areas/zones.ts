/*
 * Serves lists of fan zones and the contents of a single zone, and lets members open and change
 * zones. The paged lists come from `listOf`, which combines a small test of whether a zone belongs
 * with the caller's own filter in `fits`; `teamsOf` uses the same tests to gather the teams behind
 * a list. Everything reads and changes the shared `zones` directly, so a new name or cover shows
 * in the next answer. Opening a private zone also hands those who wait to `admit`.
 */
import { randomUUID } from 'node:crypto';

import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import type { ExploreQuery, ZoneListQuery } from '../../src/types/requests';
import { renameChat } from '../chat/backend';
import { memberRoutes, guestRoutes, publicRoutes, pageOf, refuse, say } from '../http';
import { liveMatchOf } from '../matches';
import { isMissing } from '../uploads';
import {
  asGalleryItem,
  asPostcard,
  asZone,
  isIn,
  isListed,
  joinedZone,
  mediaOf,
  ownZone,
  personWith,
  seenNamed,
  zoneWith,
} from '../views';
import { people, posts, zones, type Person, type Zone } from '../world';
import { divisionOne, teams, top25 } from '../world/teams';
import { admit } from './zonePeople';

/** The lists of fan zones, and what is in one. Its people stand in `zonePeople.ts`. */

type Filter = Partial<ZoneListQuery & ExploreQuery>;

/** An empty filter lets everything through, as does "All Leagues". */
const fits = (zone: Zone, { league = '', channel_id, searchTerm = '' }: Filter) =>
  (!league || league.startsWith('All') || zone.league === league.toLowerCase()) &&
  (!channel_id || zone.channel_id === channel_id) &&
  zone.name.toLowerCase().includes(searchTerm.toLowerCase());

/**
 * The viewer is missing for guests, and a test may then give undefined, which leaves the zone out
 * just as false does.
 */
type IsListed = (zone: Zone, viewer?: Person, query?: Filter) => boolean | undefined;

/** One page of the zones that the query and the list are for. */
const listOf = (isListed: IsListed) => (query: Filter, viewer?: Person) => {
  const found = zones.filter((zone) => isListed(zone, viewer, query) && fits(zone, query));
  return { result: pageOf(found, query, asZone, viewer) };
};

/**
 * A zone knows its team by the global id, while favourites hold the `_id` of the team's entry in
 * `people`, so that entry links the two.
 */
const isOfMyTeams = ({ channel_id }: Zone, viewer?: Person) =>
  people.some(
    (team) => team.sportsdata_global_team_id === channel_id && viewer?.favourites.has(team._id),
  );
const isCreated: IsListed = ({ owner_id }, viewer) => owner_id === viewer?._id;
const isFollowed: IsListed = ({ followers }, viewer) => viewer && followers.includes(viewer._id);
const isFavourite: IsListed = ({ favouriteOf }, viewer) => viewer && favouriteOf.has(viewer._id);

/**
 * May find nothing, which keeps the zone out of the lists by rank and division below.
 */
const teamOf = ({ channel_id }: Zone) => teams.find(({ globalId }) => globalId === channel_id);

/** Zones of the teams that go by a common name, and of those in a division. */
const isToExplore: IsListed = (zone, viewer, { zoneType, divisionName } = {}) => {
  const team = teamOf(zone);
  // The division narrows whatever `zoneType` asks for: `top_25` with a division gives only the
  // ranked teams in that division. An unknown or missing `zoneType` gives all zones that pass
  // here.
  if (divisionName && team?.conference.division !== divisionName) return false;
  if (zoneType === 'My Teams') return isOfMyTeams(zone, viewer);
  if (zoneType === 'top_25') return team && top25.includes(team.code);
  if (zoneType === 'all_of_d1') return team && divisionOne.includes(team.code);
  return true;
};
guestRoutes.post(apiEndpoints.getTeamFanzones, listOf(isToExplore));
memberRoutes.post(apiEndpoints.zonesCreated, listOf(isCreated));
memberRoutes.post(apiEndpoints.zonesFollow, listOf(isFollowed));
// Guests have none, but their home plate asks, too.
publicRoutes.post(apiEndpoints.zoneFavs, listOf(isFavourite));

/** The teams that these lists can be narrowed down to, each once. */
const teamsOf = (isListed: IsListed, viewer: Person) => {
  const found = zones.filter((zone) => zone.channel_id && isListed(zone, viewer));
  // Two zones of one team share a key and become one row. It stands where the first zone put it,
  // but takes its name and league from the last.
  const teams = new Map(found.map((zone) => [String(zone.channel_id), zone]));
  return [...teams].map(([_id, { channel_name = '', league = '' }]) => ({
    _id,
    name: channel_name,
    league,
  }));
};
// The same rows as in the two routes below, but with the id and name under other field names.
memberRoutes.post(apiEndpoints.channelsCreated, (_sent, viewer) => ({
  result: teamsOf(isCreated, viewer).map(({ _id, name, league }) => ({
    channel_id: _id,
    channel_name: name,
    league,
  })),
}));
memberRoutes.post(apiEndpoints.channelsFollow, (_sent, viewer) => ({
  result: teamsOf(isFollowed, viewer),
}));
memberRoutes.post(apiEndpoints.favChannels, (_sent, viewer) => ({
  result: teamsOf(isFavourite, viewer),
}));

memberRoutes.post(apiEndpoints.getConnectedZones, (_sent, viewer) => ({
  result: zones.filter((zone) => isIn(zone, viewer)).map((zone) => asZone(zone, viewer)),
}));

memberRoutes.post(apiEndpoints.zonesLockerRoom, ({ name }, viewer) => {
  // The zones are chosen by this person's membership, but each is shown as the viewer may see it.
  const person = seenNamed(name, viewer);
  return {
    result: zones.filter((zone) => isIn(zone, person)).map((zone) => asZone(zone, viewer)),
  };
});

memberRoutes.post(apiEndpoints.addToFavzone, ({ zone_id }, viewer) => {
  joinedZone(zone_id, viewer).favouriteOf.add(viewer._id);
});
memberRoutes.post(apiEndpoints.removeFromFavouritezone, ({ zone_id }, viewer) => {
  // Asks for no membership, unlike adding, and changes nothing if the zone was no favourite.
  zoneWith(zone_id).favouriteOf.delete(viewer._id);
});

// One zone

/** What its owner may say of it. The name and the description have their limits in the app, too. */
function worded({ name = '', description = '', privacy = '' }: Partial<Words>) {
  if (!name.trim()) refuse('A fan zone needs a name.');
  // The name is measured as sent, spaces at its ends included: 50 characters pass, 51 don't.
  if (name.length > 50 || description.length > 1000) refuse('That is too long.');
  if (privacy !== 'Public' && privacy !== 'Private') refuse('Public or private?');
  return { name, description, privacy } as const;
}
type Words = Record<'name' | 'description' | 'privacy', string>;

memberRoutes.post(apiEndpoints.createFanzone, ({ channel_id, league, ...words }, viewer) => {
  // Without the test for `channel_id`, a zone for no team would match the first person who has no
  // team id, since both are undefined.
  const team = people.find((one) => channel_id && one.sportsdata_global_team_id === channel_id);
  if (channel_id && !team) refuse('There is no such team.');
  // The league must be written exactly as a team has it. `fits` lowers the case of the query only,
  // so a zone is found by league only if its own is in lower case.
  if (!teams.some((one) => one.league === league)) refuse('There is no such league.');
  // `worded` runs while the new zone is being put together, so bad words are refused before the
  // list changes. The newest zone stands first. The owner is not put among the followers.
  zones.unshift({
    _id: `zone-${randomUUID()}`,
    ...worded(words),
    league,
    ...(team && { channel_id, channel_name: team.name }),
    owner_id: viewer._id,
    owner_uname: viewer.username,
    followers: [],
    follow_requests: [],
    favouriteOf: new Set(),
    reports: [],
  });
  return say(`${words.name} is open.`);
});

memberRoutes.patch(apiEndpoints.editfanzoneDetails, (id, changes, viewer) => {
  const zone = ownZone(id, viewer);
  // The old name has to be read here, before the next line overwrites it.
  const { name } = zone;
  // The changes are laid over the present values, so a request with only a new description still
  // passes the checks on name and privacy. `worded` gives back just its three fields, so no other
  // field that is sent, such as `owner_id`, can reach the zone.
  Object.assign(zone, worded({ ...zone, ...changes }));
  // Its owner may have given the chat a name of its own.
  if (zone.name !== name) renameChat(zone);
  // Whoever waits at a door that stands open is in.
  if (zone.privacy === 'Public') {
    // `admit` takes each person out of `follow_requests` as it goes. That replaces the array and
    // leaves this one whole, so the loop skips nobody; cutting in place would make it miss every
    // second one.
    for (const id of zone.follow_requests) admit(zone, personWith(id), viewer);
  }
  return say('The fan zone has changed.');
});

publicRoutes.post(apiEndpoints.checkMatchSchedule, (team) => ({
  result: liveMatchOf(typeof team === 'string' ? team : team.name),
}));

const galleryOf = (zone_id: Id, viewer: Person) => {
  const { _id } = zoneWith(zone_id);
  const ofZone = posts.filter(({ zone }) => zone === _id);
  return mediaOf(ofZone, viewer);
};

memberRoutes.getOne(apiEndpoints.fanzoneDetails, (id, viewer) => {
  const { images, videos } = galleryOf(id, viewer);
  // Its page shows three, and tells by the fourth that there are more.
  const preview = { perPage: 4 };
  // The counts are of the whole gallery, not of the preview: of ten pictures four are sent, and
  // `imagesCount` says 10.
  return {
    result: {
      zoneDetail: asZone(zoneWith(id), viewer),
      images: pageOf(images, preview, asGalleryItem),
      videos: pageOf(videos, preview, asGalleryItem),
      imagesCount: images.length,
      videoCount: videos.length,
    },
  };
});

memberRoutes.postOne(apiEndpoints.updateCoverFanzone, (id, { image_url }, viewer) => {
  const zone = ownZone(id, viewer);
  // Refused before the zone is touched, so the old cover stays.
  if (!image_url || isMissing(image_url)) refuse('The picture has not arrived.');
  zone.cover_picture = image_url;
  return say('The fan zone has a new cover.');
});

memberRoutes.post(apiEndpoints.zoneGallery, (query, viewer) => {
  const { images, videos } = galleryOf(query.zone_id, viewer);
  // Pictures and videos are paged apart. Only the kind whose page is named in the query is sent,
  // the other comes as an empty list, yet both counts are given. The test is for the key and not
  // its value, so a page of 0 counts as named.
  const photoPage = 'photoPage' in query && { page: query.photoPage, perPage: query.photoPerPage };
  const videoPage = 'videoPage' in query && { page: query.videoPage, perPage: query.videoPerPage };
  return {
    result: {
      images: photoPage ? pageOf(images, photoPage, asGalleryItem) : [],
      videos: videoPage ? pageOf(videos, videoPage, asGalleryItem) : [],
      imagesCount: images.length,
      videosCount: videos.length,
    },
  };
});

memberRoutes.post(apiEndpoints.fanzoneFeeds, ({ zone_id, ...query }, viewer) => {
  const { _id } = zoneWith(zone_id);
  // Entries that are part of another post are left out, so that they don't appear beside it.
  const shown = posts.filter((post) => post.zone === _id && !post.partOf && isListed(post, viewer));
  // This feed sends the viewer's reactions as lists of one element.
  const data = pageOf(shown, query, asPostcard, viewer).map((post) => ({
    ...post,
    is_liked: [post.is_liked],
    is_disliked: [post.is_disliked],
    is_hottake: [post.is_hottake],
  }));
  return { result: { data, count: data.length } };
});
