import { apiEndpoints } from '../config/endpoints';
import { getOne, patch, post, postOne, postOrGuest } from './call';
import { withWholePosts } from './wholePosts';

// Explore

export const getTeamFanzones = postOrGuest(apiEndpoints.getTeamFanzones);
export const getTeamNews = postOrGuest(apiEndpoints.getTeamNews);
export const getLeagueTeams = post(apiEndpoints.getLeagueTeams);
export const getDivisionListAPI = post(apiEndpoints.divisionList);
export const checkMatchSchedule = post(apiEndpoints.checkMatchSchedule);

// One zone

export const createFanZone = post(apiEndpoints.createFanzone);
export const fanzoneDetails = getOne(apiEndpoints.fanzoneDetails);
export const editfanzoneDetails = patch(apiEndpoints.editfanzoneDetails);
export const editFanzoneCoverImage = postOne(apiEndpoints.updateCoverFanzone);
export const removeFanzoneCoverImage = patch(apiEndpoints.removeFanzoneCoverImage);
export const getFanzoneFeeds = withWholePosts(post(apiEndpoints.fanzoneFeeds));
export const zoneGallery = post(apiEndpoints.zoneGallery);
export const reportFanzoneApi = post(apiEndpoints.reportFanzone);
export const zoneReportDetails = getOne(apiEndpoints.zoneReportDetails);

// Following

export const followFanzone = post(apiEndpoints.followFanzone);
export const unfollowFanzone = post(apiEndpoints.unfollowFanzone);
export const followRequestFanzone = post(apiEndpoints.followReqFanzone);
export const followCancelRequestFanzone = post(apiEndpoints.followReqCancelFanzone);
export const getFollowerRequests = post(apiEndpoints.getFollowerRequests);
export const acceptRejectFollowRequest = post(apiEndpoints.acceptRejectFollowRequest);
export const zoneFollowers = post(apiEndpoints.zonesFollowers);
export const removeZoneFollower = post(apiEndpoints.removeZoneFollower);
export const addToFavZone = post(apiEndpoints.addToFavzone);
export const removeFavZone = post(apiEndpoints.removeFromFavouritezone);

// Invitations

export const zoneTeammates = post(apiEndpoints.zonesTeammates);
export const zoneTeammateInvite = post(apiEndpoints.zonesTeammateInvite);
export const zoneCancelTeammateInvitation = post(apiEndpoints.zonesCancelTeammateInvite);
export const fanzoneInviteReceived = post(apiEndpoints.fanzoneInvitesReceived);
export const respondToInvitation = post(apiEndpoints.respondToInvitation);

// Somebody's zones

export const zonesCreated = post(apiEndpoints.zonesCreated);
export const zoneFollowing = post(apiEndpoints.zonesFollow);
export const zoneFavs = post(apiEndpoints.zoneFavs);
export const createdChannels = post(apiEndpoints.channelsCreated);
export const followingChannels = post(apiEndpoints.channelsFollow);
export const favChannels = post(apiEndpoints.favChannels);
export const zonesLockerRoom = post(apiEndpoints.zonesLockerRoom);
export const getConnectedZones = post(apiEndpoints.getConnectedZones);
