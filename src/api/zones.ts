import { apiEndpoints } from '../config/endpoints';
import {
  followRequest,
  galleryItem,
  invitation,
  knownZone,
  news,
  person,
  report,
  team,
  zone,
} from '../services/recordDefaults';
import { optional, REQUIRED } from '../services/records';
import { getOne, patch, post, postOne, postOrGuest } from './call';
import { withWholePosts } from './wholePosts';

// Explore

export const getTeamFanzones = postOrGuest(apiEndpoints.getTeamFanzones, { result: [zone] });
export const getTeamNews = postOrGuest(apiEndpoints.getTeamNews, { result: [news] });
export const getLeagueTeams = post(apiEndpoints.getLeagueTeams, { result: [team] });
export const getDivisionListAPI = post(apiEndpoints.divisionList, {
  result: [{ _id: '', name: REQUIRED }],
});
export const checkMatchSchedule = post(apiEndpoints.checkMatchSchedule, {});

// One zone

export const createFanZone = post(apiEndpoints.createFanzone);
export const fanzoneDetails = getOne(apiEndpoints.fanzoneDetails, {
  result: {
    zoneDetail: knownZone,
    images: [galleryItem],
    videos: [galleryItem],
    imagesCount: optional(0),
    videosCount: optional(0),
    videoCount: optional(0),
  },
});
export const editfanzoneDetails = patch(apiEndpoints.editfanzoneDetails);
export const editFanzoneCoverImage = postOne(apiEndpoints.updateCoverFanzone);
export const removeFanzoneCoverImage = patch(apiEndpoints.removeFanzoneCoverImage);
export const getFanzoneFeeds = withWholePosts(
  post(apiEndpoints.fanzoneFeeds, {
    result: { data: [{}], count: Infinity },
  }),
);
export const zoneGallery = post(apiEndpoints.zoneGallery, {
  result: { images: [galleryItem], videos: [galleryItem], imagesCount: 0 },
});
export const reportFanzoneApi = post(apiEndpoints.reportFanzone);
export const zoneReportDetails = getOne(apiEndpoints.zoneReportDetails, { result: [report] });

// Following

export const followFanzone = post(apiEndpoints.followFanzone);
export const unfollowFanzone = post(apiEndpoints.unfollowFanzone);
export const followRequestFanzone = post(apiEndpoints.followReqFanzone);
export const followCancelRequestFanzone = post(apiEndpoints.followReqCancelFanzone);
export const getFollowerRequests = post(apiEndpoints.getFollowerRequests, {
  result: [followRequest],
});
export const acceptRejectFollowRequest = post(apiEndpoints.acceptRejectFollowRequest);
export const zoneFollowers = post(apiEndpoints.zonesFollowers, { result: [person] });
export const removeZoneFollower = post(apiEndpoints.removeZoneFollower);
export const addToFavZone = post(apiEndpoints.addToFavzone);
export const removeFavZone = post(apiEndpoints.removeFromFavouritezone);

// Invitations

export const zoneTeammates = post(apiEndpoints.zonesTeammates, { result: [person] });
export const zoneTeammateInvite = post(apiEndpoints.zonesTeammateInvite);
export const zoneCancelTeammateInvitation = post(apiEndpoints.zonesCancelTeammateInvite);
export const fanzoneInviteReceived = post(apiEndpoints.fanzoneInvitesReceived, {
  result: [invitation],
});
export const respondToInvitation = post(apiEndpoints.respondToInvitation);

// Somebody's zones

export const zonesCreated = post(apiEndpoints.zonesCreated, { result: [zone] });
export const zoneFollowing = post(apiEndpoints.zonesFollow, { result: [zone] });
export const zoneFavs = post(apiEndpoints.zoneFavs, { result: [zone] });
const teamOfZones = { _id: REQUIRED, name: '', league: '' } as const;
export const createdChannels = post(apiEndpoints.channelsCreated, {
  result: [{ channel_id: REQUIRED, channel_name: '', league: '' }],
});
export const followingChannels = post(apiEndpoints.channelsFollow, { result: [teamOfZones] });
export const favChannels = post(apiEndpoints.favChannels, { result: [teamOfZones] });
export const zonesLockerRoom = post(apiEndpoints.zonesLockerRoom, { result: [zone] });
export const getConnectedZones = post(apiEndpoints.getConnectedZones, { result: [zone] });
