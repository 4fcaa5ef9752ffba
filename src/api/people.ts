/*
 * Builds the calls about people: profiles, galleries, teammates, followers, blocking and search.
 * Most answers are described by the shared `person`, and groups of calls with the same form share
 * one constant, so an edit to `teammates`, `counted`, `accounts` or `found` changes several calls
 * at once. Teammate suggestions are the one answer reshaped here after it arrives, because their
 * flags are lists and take the other person's point of view.
 */
import { apiEndpoints } from '../config/endpoints';
import { galleryItem, permission, person, player, team } from '../services/recordDefaults';
import { optional } from '../services/records';
import type { TeammateSuggestion, UserRow } from '../types/records';
import type { PageOf, ProfileEdit, ProfilePicture } from '../types/requests';
import { getOne, post, postForm, postOrGuest } from './call';

// Profiles

/** A profile tells all about how the two stand to each other: what is left out isn't so. */
export const fetchUserProfileInfo = (username: string) =>
  getOne(apiEndpoints.getUserProfile, {
    result: {
      user: {
        ...person,
        username,
        is_teammate: false,
        is_teammate_request_sent: false,
        is_teammate_request_received: false,
      },
      followercount: 0,
      followingcount: 0,
    },
    permission,
  })(username);
/**
 * `has_voted` is a number, unlike the true and false of a profile's flags, so a comparison with
 * `false` by `===` would fail for 0.
 */
export const fetchUserDetails = post(apiEndpoints.getUserDetails, { user: { has_voted: 0 } });
/**
 * The answer is typed `unknown`, so a caller has to check it before reading a field.
 */
export const editUser = post<ProfileEdit, unknown>(apiEndpoints.editUserDetails);
/**
 * Goes to the same address as `editUser`, but through `postForm` and with the type of a picture
 * instead of that of an edit.
 */
export const sendProfilePicture = postForm<ProfilePicture, unknown>(apiEndpoints.editUserDetails);
/**
 * `photosCount` is marked optional while `photos` isn't: read the count as something that may be
 * missing, not as the length of the list.
 */
export const fetchUserPhotos = post(apiEndpoints.userPhotos, {
  result: { photos: [galleryItem], photosCount: optional(0) },
});
export const fetchUserVideo = post(apiEndpoints.userVideo, {
  result: { videos: [galleryItem], videosCount: optional(0) },
});
export const deleteGalleryPhoto = post(apiEndpoints.deleteGalleryPhoto);
// Kept because the backend has them: no page sends these.
export const changeProfileAPI = post(apiEndpoints.updateProfilePic);
export const changeCoverImageAPI = post(apiEndpoints.updateCover);

// Teammates

const teammates = { result: { teammatesUsers: [person] }, permission } as const;
/** Seen from the suggested person's side. */
const suggestion = {
  ...person,
  is_teammate: [],
  is_teammate_request_sent: [],
  is_teammate_request_received: [],
} as const;

export const sendTeammatesReqAPI = post(apiEndpoints.sendTeammateReq);
export const acceptTeammatesReqAPI = post(apiEndpoints.acceptTeammateReq);
export const rejectTeammatesReqAPI = post(apiEndpoints.rejectTeammateReq);
export const cancelTeammatesReqAPI = post(apiEndpoints.cancelTeammateReq);
export const removeTeammateAPI = post(apiEndpoints.removeTeammate);
export const fetchUserIncomingTeammatesRequests = post(
  apiEndpoints.fetchUserIncomingTeammatesRequests,
  { result: [person] },
);
export const fetchUserSentTeammatesRequests = post(apiEndpoints.fetchUserSentTeammatesRequests, {
  result: [person],
});
/**
 * Shares its shape with `searchUsersFromLockerRoom`: the people are under `result.teammatesUsers`,
 * one level deeper than in the lists of requests.
 */
export const listUserTeammatesAPI = post(apiEndpoints.listTeammates, teammates);
export const searchUsersFromLockerRoom = post(apiEndpoints.searchUsersFromLockerRoom, teammates);

/** The server sees the flags from the suggested person's side, and sends each as a list. */
const asRow = (suggestion: TeammateSuggestion): UserRow => ({
  ...suggestion,
  is_teammate: Boolean(suggestion.is_teammate[0]),
  is_teammate_request_sent: Boolean(suggestion.is_teammate_request_received[0]),
  is_teammate_request_received: Boolean(suggestion.is_teammate_request_sent[0]),
});
/**
 * Turns the suggestions into rows as the user sees them. If the suggested person has sent a
 * request, `is_teammate_request_sent: [true]` arrives and the row gets
 * `is_teammate_request_received: true`. An empty list has no first element, so its flag becomes
 * false.
 */
export const listTeammatesSuggestionAPI = async (query: PageOf) => {
  // The shape gives each of the three flags as an empty list, not as false, because `asRow` takes
  // the first element of each.
  const reply = await post(apiEndpoints.listTeammatesSuggestion, { suggestions: [suggestion] })(
    query,
  );
  // `asRow` must run once per suggestion: it swaps sent and received, so its result is no longer
  // in the form that it takes.
  const suggestions = reply.data.data.suggestions.map(asRow);
  // The reply and its outer data are copied, not altered, so status and message stay. The inner
  // data is built anew with `suggestions` alone: a field that the server sends beside it goes no
  // further unless it is added here.
  return { ...reply, data: { ...reply.data, data: { suggestions } } };
};

export const searchTeammateAPI = post(apiEndpoints.searchTeammates, { result: [person] });
export const searchGlobalTeammates = post(apiEndpoints.globalSearchTeammates, {
  result: { data: [person] },
});

// Followers

const counted = { result: [person], count: optional(0) } as const;
export const followUserApi = post(apiEndpoints.followUser);
export const unfollowUserAPI = post(apiEndpoints.userUnFollow);
/**
 * `counted` marks the count as optional, so a page must manage with the list alone. The searches
 * through followers and followings ask for no count.
 */
export const fetchFollowersListApi = post(apiEndpoints.followersList, counted);
export const searchFollowersListApi = post(apiEndpoints.searchFollowersList, { result: [person] });
export const fetchFollowingListApi = post(apiEndpoints.followingList, counted);
export const searchFollowingListApi = post(apiEndpoints.searchFollowingList, { result: [person] });

// Blocking

export const blockUser = post(apiEndpoints.blockUser);
export const unblockUser = post(apiEndpoints.unblockUser);
export const blockedUsers = post(apiEndpoints.blockedUsers, { result: [person] });

// Search

/** Of either kind, as the question said. */
const accounts = { result: { data: [{ ...person, sportsdata_league: '' }] } } as const;
/**
 * Shared by `searchAll` and `searchLeagueTeams`. The matches are sorted by kind under
 * `resultData`, while `favArray` and `userArray` stand beside it.
 */
const found = {
  resultData: { user: [person], team: [team], player: [player] },
  favArray: [],
  userArray: [],
} as const;

/**
 * Teams and players come in one list under `result.data`. `found` has a list for each kind
 * instead, so the two answers can't be read alike.
 */
export const searchUser = post(apiEndpoints.search, accounts);
export const searchAll = postOrGuest(apiEndpoints.searchAll, found);
/**
 * The third argument gives guests an address of their own, with the same shape for both answers.
 * `searchAll` names no such address.
 */
export const searchLeagueTeams = postOrGuest(
  apiEndpoints.getLeagueTeams2,
  found,
  apiEndpoints.searchchannelsguest,
);
/**
 * The mixed matches lie in one list under `resultData.data`, and nothing is said here about the
 * fields of its elements.
 */
export const getMixedSearchResults = post(apiEndpoints.mixedSearch, { resultData: { data: [] } });
// Kept because the backend has it: no page sends this.
export const searchUsers = post(apiEndpoints.searchUsers, accounts);
