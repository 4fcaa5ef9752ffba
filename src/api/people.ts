import { apiEndpoints } from '../config/endpoints';
import type { TeammateSuggestion, UserProfile, UserRow } from '../types/records';
import type { PageOf, ProfileEdit, ProfilePicture } from '../types/requests';
import { getOne, post, postForm, postOrGuest } from './call';

// Profiles

/** A profile tells all about how the two stand to each other: what is left out isn't so. */
export const fetchUserProfileInfo = async (username: string) => {
  const reply = await getOne(apiEndpoints.getUserProfile)(username);
  const { result } = reply.data.data;
  const untold: Partial<UserProfile> = {
    username,
    is_teammate: false,
    is_teammate_request_sent: false,
    is_teammate_request_received: false,
  };
  result.user = { ...untold, ...result.user };
  return reply;
};
export const fetchUserDetails = post(apiEndpoints.getUserDetails);
export const editUser = post<ProfileEdit, unknown>(apiEndpoints.editUserDetails);
export const sendProfilePicture = postForm<ProfilePicture, unknown>(apiEndpoints.editUserDetails);
export const fetchUserPhotos = post(apiEndpoints.userPhotos);
export const fetchUserVideo = post(apiEndpoints.userVideo);
export const deleteGalleryPhoto = post(apiEndpoints.deleteGalleryPhoto);

// Teammates

export const sendTeammatesReqAPI = post(apiEndpoints.sendTeammateReq);
export const acceptTeammatesReqAPI = post(apiEndpoints.acceptTeammateReq);
export const rejectTeammatesReqAPI = post(apiEndpoints.rejectTeammateReq);
export const cancelTeammatesReqAPI = post(apiEndpoints.cancelTeammateReq);
export const removeTeammateAPI = post(apiEndpoints.removeTeammate);
export const fetchUserIncomingTeammatesRequests = post(
  apiEndpoints.fetchUserIncomingTeammatesRequests,
);
export const fetchUserSentTeammatesRequests = post(apiEndpoints.fetchUserSentTeammatesRequests);
export const listUserTeammatesAPI = post(apiEndpoints.listTeammates);
export const searchUsersFromLockerRoom = post(apiEndpoints.searchUsersFromLockerRoom);

/** The server sees the flags from the suggested person's side, and sends each as a list. */
const asRow = (suggestion: TeammateSuggestion): UserRow => ({
  ...suggestion,
  is_teammate: Boolean(suggestion.is_teammate?.[0]),
  is_teammate_request_sent: Boolean(suggestion.is_teammate_request_received?.[0]),
  is_teammate_request_received: Boolean(suggestion.is_teammate_request_sent?.[0]),
});
export const listTeammatesSuggestionAPI = async (query: PageOf) => {
  const reply = await post(apiEndpoints.listTeammatesSuggestion)(query);
  const suggestions = (reply.data.data?.suggestions ?? []).map(asRow);
  return { ...reply, data: { ...reply.data, data: { suggestions } } };
};

export const searchTeammateAPI = post(apiEndpoints.searchTeammates);
export const searchGlobalTeammates = post(apiEndpoints.globalSearchTeammates);

// Followers

export const followUserApi = post(apiEndpoints.followUser);
export const unfollowUserAPI = post(apiEndpoints.userUnFollow);
export const fetchFollowersListApi = post(apiEndpoints.followersList);
export const searchFollowersListApi = post(apiEndpoints.searchFollowersList);
export const fetchFollowingListApi = post(apiEndpoints.followingList);
export const searchFollowingListApi = post(apiEndpoints.searchFollowingList);

// Blocking

export const blockUser = post(apiEndpoints.blockUser);
export const unblockUser = post(apiEndpoints.unblockUser);
export const blockedUsers = post(apiEndpoints.blockedUsers);

// Search

export const searchUser = post(apiEndpoints.search);
export const searchUsers = post(apiEndpoints.searchUsers);
export const searchAll = postOrGuest(apiEndpoints.searchAll);
export const searchLeagueTeams = postOrGuest(
  apiEndpoints.getLeagueTeams2,
  apiEndpoints.searchchannelsguest,
);
export const getMixedSearchResults = post(apiEndpoints.mixedSearch);
