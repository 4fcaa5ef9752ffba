import { apiEndpoints } from '../../src/config/endpoints';
import type { Id } from '../../src/types/records';
import type { ExploreQuery, ZoneListQuery } from '../../src/types/requests';
import { on, onOrGuest, open, pageOf, refuse, say } from '../http';
import { notify, putAway, settle } from '../notify';
import { isMissing } from '../uploads';
import {
  asGalleryItem,
  asPostcard,
  asRow,
  asZone,
  isIn,
  isListed,
  mediaOf,
  personWith,
  zoneWith,
} from '../views';
import { invitations, people, posts, zones, type Person, type Zone } from '../world';
import { requestId } from '../world/notifications';
import { listPeople, teammatesOf } from './people';

/** The lists of fan zones, and the answers to who asks to come in. */

type Filter = Partial<ZoneListQuery & ExploreQuery>;

/** An empty filter lets everything through, as does "All Leagues". */
const fits = (zone: Zone, { league = '', channel_id, searchTerm = '' }: Filter) =>
  (!league || league.startsWith('All') || zone.league === league.toLowerCase()) &&
  (!channel_id || zone.channel_id === channel_id) &&
  zone.name.toLowerCase().includes(searchTerm.toLowerCase());

type IsListed = (zone: Zone, viewer?: Person, query?: Filter) => boolean | undefined;

/** One page of the zones that the query and the list are for. */
const listOf = (isListed: IsListed) => (query: Filter, viewer?: Person) => {
  const found = zones.filter((zone) => isListed(zone, viewer, query) && fits(zone, query));
  return { result: pageOf(found, query, asZone, viewer) };
};

const isOfMyTeams = ({ channel_id }: Zone, viewer?: Person) =>
  people.some(
    (team) => team.sportsdata_global_team_id === channel_id && viewer?.favourites.has(team._id),
  );
const isCreated: IsListed = ({ owner_id }, viewer) => owner_id === viewer?._id;
const isFollowed: IsListed = ({ followers }, viewer) => viewer && followers.includes(viewer._id);
const isFavourite: IsListed = ({ favouriteOf }, viewer) => viewer && favouriteOf.has(viewer._id);

onOrGuest.post(
  apiEndpoints.getTeamFanzones,
  listOf((zone, viewer, query) => query?.zoneType !== 'My Teams' || isOfMyTeams(zone, viewer)),
);
on.post(apiEndpoints.zonesCreated, listOf(isCreated));
on.post(apiEndpoints.zonesFollow, listOf(isFollowed));
// Guests have none, but their home plate asks, too.
open.post(apiEndpoints.zoneFavs, listOf(isFavourite));

/** The teams that these lists can be narrowed down to, each once. */
const teamsOf = (isListed: IsListed, viewer: Person) => {
  const found = zones.filter((zone) => zone.channel_id && isListed(zone, viewer));
  const teams = new Map(found.map((zone) => [String(zone.channel_id), zone]));
  return [...teams].map(([_id, { channel_name = '', league = '' }]) => ({
    _id,
    name: channel_name,
    league,
  }));
};
on.post(apiEndpoints.channelsCreated, (_sent, viewer) => ({
  result: teamsOf(isCreated, viewer).map(({ _id, name, league }) => ({
    channel_id: _id,
    channel_name: name,
    league,
  })),
}));
on.post(apiEndpoints.channelsFollow, (_sent, viewer) => ({ result: teamsOf(isFollowed, viewer) }));
on.post(apiEndpoints.favChannels, (_sent, viewer) => ({ result: teamsOf(isFavourite, viewer) }));

on.post(apiEndpoints.getConnectedZones, (_sent, viewer) => ({
  result: zones.filter((zone) => isIn(zone, viewer)).map((zone) => asZone(zone, viewer)),
}));

on.post(apiEndpoints.zonesLockerRoom, ({ name }, viewer) => {
  const owner = people.find(({ username }) => username === name);
  return {
    result: zones.filter((zone) => isIn(zone, owner)).map((zone) => asZone(zone, viewer)),
  };
});

on.post(apiEndpoints.addToFavzone, ({ zone_id }, viewer) => {
  zoneWith(zone_id).favouriteOf.add(viewer._id);
});
on.post(apiEndpoints.removeFromFavouritezone, ({ zone_id }, viewer) => {
  zoneWith(zone_id).favouriteOf.delete(viewer._id);
});

// One zone

const galleryOf = (zone_id: Id, viewer: Person) => {
  const { _id } = zoneWith(zone_id);
  const ofZone = posts.filter(({ zone }) => zone === _id);
  return mediaOf(ofZone, viewer);
};

on.getOne(apiEndpoints.fanzoneDetails, (id, viewer) => {
  const { images, videos } = galleryOf(id, viewer);
  // Its page shows three, and tells by the fourth that there are more.
  const preview = { perPage: 4 };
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

on.postOne(apiEndpoints.updateCoverFanzone, (id, { image_url }, viewer) => {
  const zone = zoneWith(id);
  if (zone.owner_id !== viewer._id) refuse('This fan zone is not yours.', 403);
  if (!image_url || isMissing(image_url)) refuse('The picture has not arrived.');
  zone.cover_picture = image_url;
  return say('The fan zone has a new cover.');
});

on.post(apiEndpoints.zoneGallery, (query, viewer) => {
  const { images, videos } = galleryOf(query.zone_id, viewer);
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

on.post(apiEndpoints.fanzoneFeeds, ({ zone_id, ...query }, viewer) => {
  const { _id } = zoneWith(zone_id);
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

// Who is in, and who may be asked to come

on.post(apiEndpoints.zonesFollowers, ({ zone_id, searchTerm: keyword, ...query }, viewer) => {
  const { followers } = zoneWith(zone_id);
  const members = people.filter(({ _id }) => followers.includes(_id));
  return { result: listPeople(members, { ...query, keyword }, asRow, viewer) };
});

on.post(apiEndpoints.zonesTeammates, ({ zone_id, ...query }, viewer) => {
  const zone = zoneWith(zone_id);
  const asCandidate = (person: Person) => ({
    ...asRow(person, viewer),
    is_member: isIn(zone, person),
    received_invite: invitations.some(
      (one) => one.zone_id === zone_id && one.to === person._id && one.status === 'Pending',
    ),
  });
  return { result: listPeople(teammatesOf(viewer), query, asCandidate, viewer) };
});

// Who asks to come in

on.post(apiEndpoints.fanzoneInvitesReceived, ({ type, ...query }, viewer) => {
  const status = {
    received: 'Pending',
    pending: 'Pending',
    accepted: 'Accepted',
    rejected: 'Rejected',
  };
  const found = invitations.filter((one) => one.to === viewer._id && one.status === status[type]);
  return { result: pageOf(found, query, ({ to, ...invitation }) => invitation) };
});

/** Whoever has an answer no longer waits for one. */
function decide(zone: Zone, person: Person, isLetIn: boolean) {
  zone.follow_requests = zone.follow_requests.filter((id) => id !== person._id);
  if (isLetIn && !isIn(zone, person)) zone.followers.push(person._id);
}

on.post(apiEndpoints.respondToInvitation, ({ operation, request_id }, viewer) => {
  const invitation = invitations.find(
    ({ _id, to, status }) => _id === request_id && to === viewer._id && status === 'Pending',
  );
  if (!invitation) {
    putAway(viewer, 'zone invitation', request_id);
    refuse('This invitation has been answered or taken back.', 404);
  }
  const isAccepted = operation === 'accept';
  const zone = zoneWith(invitation.zone_id);
  invitation.status = isAccepted ? 'Accepted' : 'Rejected';
  if (isAccepted) decide(zone, viewer, true);
  settle(viewer, 'zone invitation', request_id, isAccepted ? 'letIn' : 'declined', zone);
  const kind = isAccepted ? 'invitationAccepted' : 'invitationRejected';
  notify(personWith(invitation.from_id), kind, viewer, invitation._id, zone);
});

on.post(apiEndpoints.acceptRejectFollowRequest, ({ operation, zone_id, user_id }, viewer) => {
  const zone = zoneWith(zone_id);
  const request = requestId(zone_id, user_id);
  if (zone.owner_id !== viewer._id) refuse('This fan zone is not yours.', 403);
  if (!zone.follow_requests.includes(user_id)) {
    putAway(viewer, 'zone request', request);
    refuse('This request has been answered or taken back.', 404);
  }
  const person = personWith(user_id);
  const isAccepted = operation === 'accept';
  decide(zone, person, isAccepted);
  const outcome = isAccepted ? 'invitationAccepted' : 'leftOutside';
  settle(viewer, 'zone request', request, outcome, zone);
  notify(person, isAccepted ? 'letIn' : 'keptOut', viewer, zone_id, zone);
  return say(isAccepted ? `${person.display_name} is in.` : `${person.display_name} stays out.`);
});
