/*
 * Maps profiles, follows, teammates, blocking and people searches to backend addresses, pairing
 * each with its request and answer types. All but one are built by `v2` with host and version in
 * front; the mixed search comes from `v1` and stays a bare path. Several keys share one address
 * and differ at most in their types, so the key a caller picks decides what the compiler checks,
 * not where the request goes.
 */
import type {
  GalleryItem,
  Id,
  Player,
  Team,
  TeammateSuggestion,
  UserProfile,
  UserRow,
} from '../../types/records';
import type {
  AccountSearch,
  DeepList,
  FoundAnything,
  List,
  OfProfile,
  OneUser,
  PageOf,
  PageOfUser,
  ProfileEdit,
  ProfilePicture,
  Result,
} from '../../types/requests';
import { type Body, v1, v2 } from './address';

/**
 * Taking the builders out of `v2` is harmless because they are arrow functions that close over the
 * version prefix and never use `this`.
 */
const { getOne, post } = v2;

/**
 * Shared by the searches that answer with `FoundAccounts`, so a field added here becomes part of
 * all their request bodies.
 */
type AccountsQuery = PageOf & { keyword: string };
type FoundAccounts = {
  /**
   * Users, teams and players arrive in separate arrays, unlike the `DeepList` searches, which type
   * teams and players as one mixed list.
   */
  resultData: { user: UserRow[]; team: Team[]; player: Player[] };
  /** The viewer's favourite athletes, by `_id`. */
  favArray: Id[];
  /** The viewer's favourite teams, by global team id. */
  userArray: Id[];
};

/**
 * `searchAll` and `getLeagueTeams2` are the same string, as are `search` and `searchUsers`, and
 * `listTeammates` and `searchUsersFromLockerRoom`; when a path moves, both keys of the pair need
 * the change. The profile address ends in a slash because the builders add none: an id appended to
 * `/users/` becomes its own path segment.
 */
export const people = {
  search: post<AccountSearch, DeepList<Team | Player>>('/users/search'),
  getUserProfile:
    getOne<OfProfile<{ user: UserProfile; followercount: number; followingcount: number }>>(
      '/users/',
    ),
  getUserDetails: post<void, { user: { has_voted: number } }>('/users/getUserDetails'),
  followUser: post<OneUser>('/users/follow'),
  followersList: post<PageOfUser, List<UserRow> & { count?: number }>('/users/followers'),
  searchFollowersList: post<PageOfUser & { searchText: string }, List<UserRow>>(
    '/users/search-followers',
  ),
  followingList: post<PageOfUser, List<UserRow> & { count?: number }>('/users/following'),
  searchFollowingList: post<PageOfUser & { searchText: string }, List<UserRow>>(
    '/users/search-following',
  ),
  updateProfilePic: post('/users/updateprofilepicture'),
  updateCover: post('/users/updatecoverpicture'),
  userPhotos: post<PageOfUser, Result<{ photos: GalleryItem[]; photosCount?: number }>>(
    '/users/photos',
  ),
  userVideo: post<PageOfUser, Result<{ videos: GalleryItem[]; videosCount?: number }>>(
    '/users/videos',
  ),
  deleteGalleryPhoto: post<{ media: Id }>('/users/deletemedia'),
  listTeammatesSuggestion: post<PageOf, { suggestions: TeammateSuggestion[] }>(
    '/users/suggestions',
  ),
  listTeammates: post<PageOfUser, OfProfile<{ teammatesUsers: UserRow[] }>>('/users/teammates'),
  searchUsers: post<AccountSearch, DeepList<Team | Player>>('/users/search'),
  searchUsersFromLockerRoom: post<PageOfUser, OfProfile<{ teammatesUsers: UserRow[] }>>(
    '/users/teammates',
  ),
  searchAll: post<AccountsQuery, FoundAccounts>('/users/searchall'),
  userUnFollow: post<OneUser>('/users/unfollow'),
  editUserDetails: post<ProfileEdit | ProfilePicture>('/users/update'),
  blockedUsers: post<OneUser, List<UserRow>>('/users/blockedusers'),
  blockfromchat: post<OneUser>('/users/blockfromchat'),
  unblockfromchat: post<OneUser>('/users/unblockfromchat'),
  unblockUser: post<OneUser>('/users/unblock'),
  blockUser: post<OneUser>('/users/block'),
  getLeagueTeams2: post<AccountsQuery, FoundAccounts>('/users/searchall'),
  searchchannelsguest: post<AccountsQuery, FoundAccounts>('/users/searchchannels-guest'),
  globalSearchTeammates: post<
    PageOf & { keyword: string; role: 'user'; filter: true },
    DeepList<UserRow>
  >('/users/searchkeyword'),
  searchTeammates: post<PageOfUser & { keyword: string }, List<UserRow>>('/users/searchteammates'),
  removeTeammate: post<OneUser>('/users/removeteammate'),
  sendTeammateReq: post<OneUser>('/requests/create'),
  acceptTeammateReq: post<OneUser>('/requests/accept'),
  rejectTeammateReq: post<OneUser>('/requests/reject'),
  cancelTeammateReq: post<{ userId: Id }>('/requests/cancel-requests'),
  fetchUserIncomingTeammatesRequests: post<PageOfUser, List<UserRow>>(
    '/requests/incoming-requests',
  ),
  fetchUserSentTeammatesRequests: post<PageOfUser, List<UserRow>>('/requests/outgoing-requests'),
  mixedSearch: v1.post<Body, FoundAnything>('/users/mixedsearch'),
};
