import type { Delete, Get, GetOne, Patch, Post, PostOne } from '../types/api';
import type { AuthTokens, Id, Postcard, SignedInUser } from '../types/records';
import {
  API_HOST_LIVE,
  API_VERSION,
  API_VERSION_2,
  CHAT_API_FAMILY,
  COUNTRY_LIST_API,
  FANCHAT_API_KEY_STAGING,
  FANCHAT_APP_ID_STAGING,
  SPORTSBOOK_URL,
  VARNO_URL,
  bundleID,
} from './settings';

export const baseURL = API_HOST_LIVE + API_VERSION;
export const baseURLv2 = API_HOST_LIVE + API_VERSION_2;
export const widgetBaseURL = VARNO_URL;
export const WSS_URL = API_HOST_LIVE;
export const countryListApiUrl = COUNTRY_LIST_API;
export const FANCHAT_APP_ID = FANCHAT_APP_ID_STAGING;
export const FANCHAT_API_KEY = FANCHAT_API_KEY_STAGING;
export const appStoreItunesURL = `https://itunes.apple.com/lookup?bundleId=${bundleID}`;

type Body = Record<string, unknown>;
type Empty = Record<string, never>;
type LogInForm = { email: string; password: string; device_token?: string; device_type: string };
type SignIn = { response: { token: AuthTokens; user: SignedInUser } };
type OnePost = { postcard: Id };
type PageOf = { page: number; perPage: number };
type FeedQuery = PageOf & { feed?: Id; sort?: string };
type Feed = { result: { data: Postcard[] } };

const v2 = (path: string) => baseURLv2 + path;
const get = <Data, Query = void>(path: string): Get<Data, Query> => v2(path);
const getOne = <Data>(path: string): GetOne<Data> => v2(path);
const post = <Sent = Body, Data = unknown>(path: string): Post<Sent, Data> => v2(path);
const patch = <Sent, Data = unknown>(path: string): Patch<Sent, Data> => v2(path);
const postOne = <Sent, Data = unknown>(path: string): PostOne<Sent, Data> => v2(path);
const remove = (path: string): Delete => v2(path);

// An address without a host is the HTTP client's to complete: it reaches version 1.
const getV1 = <Data, Query = void>(path: string): Get<Data, Query> => path;
const getOneV1 = <Data>(path: string): GetOne<Data> => path;
const postV1 = <Sent = Body, Data = unknown>(path: string): Post<Sent, Data> => path;

/** Every address of the backend and its pages, with what is sent and what comes back under `data`. */
export const apiEndpoints = {
  // Signing in and out
  refreshToken: post<void, { response: AuthTokens }>('/auth/refresh-token'),
  login: post<LogInForm, SignIn>('/auth/login'),
  register: post('/auth/register'),
  signupwithsocialmedia: post('/auth/signupwithsocialmedia'),
  logout: post<{ user: Id; token?: string }>('/auth/logout'),

  fetchCSRFToken: `${baseURL}/csrf/token` as Get<{ csrfToken: string }>,

  // People
  emailExists: post('/users/emailavailable'),
  completeProfile: post('/users/completeProfile'),
  forgotPassword: post('/users/forgotpassword'),
  topTeamsByLeagues: post('/users/groupedusers'),
  listTeamsBasedOnSelection: post('/users/list'),
  listPlayersBasedOnSelection: post('/users/getplayersbyteam'),
  searchgroupedTeams: post('/users/searchgroupedTeams'),
  userNameAvailable: post('/users/displaynameavailable'),
  search: post('/users/search'),
  getUserProfile: getOne('/users/'),
  getUserDetails: post('/users/getUserDetails'),
  followUser: post('/users/follow'),
  followersList: post('/users/followers'),
  searchFollowersList: post('/users/search-followers'),
  followingList: post('/users/following'),
  searchFollowingList: post('/users/search-following'),
  sportsHistory: post('/users/sporthistory'),
  updateProfilePic: post('/users/updateprofilepicture'),
  updateCover: post('/users/updatecoverpicture'),
  userPhotos: post('/users/photos'),
  userVideo: post('/users/videos'),
  deleteGalleryPhoto: post('/users/deletemedia'),
  listTeammatesSuggestion: post('/users/suggestions'),
  getTeamByGlobalId: post('/users/getteambyglobalid'),
  getPlayersByTeam: post('/users/getplayersbyteam'),
  listTeammates: post('/users/teammates'),
  searchUsers: post('/users/search'),
  searchUsersFromLockerRoom: post('/users/teammates'),
  searchAll: post('/users/searchall'),
  teamCount: post('/users/count'),
  userUnFollow: post('/users/unfollow'),
  editUserDetails: post('/users/update'),
  blockedUsers: post('/users/blockedusers'),
  blockfromchat: post('/users/blockfromchat'),
  unblockfromchat: post('/users/unblockfromchat'),
  unblockUser: post('/users/unblock'),
  blockUser: post('/users/block'),
  getLeagueTeams2: post('/users/searchall'),
  searchchannelsguest: post('/users/searchchannels-guest'),
  globalSearchTeammates: post('/users/searchkeyword'),
  searchTeammates: post('/users/searchteammates'),
  removeTeammate: post('/users/removeteammate'),
  deactivateAccount: post('/users/deactivate'),
  deleteAccount: post('/users/deleteUser-mobile'),
  reactivateAccount: post<Empty>('/users/reactivate'),
  changePassword: post('/users/updatepassword'),
  searchFavTeam: post('/users/searchgrouped'),

  // Teammate requests
  sendTeammateReq: post('/requests/create'),
  acceptTeammateReq: post('/requests/accept'),
  rejectTeammateReq: post('/requests/reject'),
  cancelTeammateReq: post('/requests/cancel-requests'),
  fetchUserIncomingTeammatesRequests: post('/requests/incoming-requests'),
  fetchUserSentTeammatesRequests: post('/requests/outgoing-requests'),

  // Settings
  getNotificationStatusApi: get('/usersettings/blockstatus'),
  blockNotification: post('/usersettings/blockUnblockNotification'),
  getPrivacySettings: get('/usersettings/privacy'),
  updatePrivacySettings: post('/usersettings/privacyupdate'),

  // Favourites
  addFavourites: post('/favourites/add'),
  addFavTeams: post('/favourites/addFavTeams'),
  addFavPlayers: post('/favourites/add'),
  listUserFavorites: post('/favourites/'),
  removeFavourites: post('/favourites/remove'),
  removeTeam: post('/favourites/removeTeam'),
  removePlayer: post('/favourites/remove'),
  getAllFavourites: post('/favourites/myfavourites'),
  getFavouriteTeams: post('/favourites/teams'),
  getFavouritePlayers: post('/favourites/celebrities'),
  getFavouriteSports: post('/favourites/sports'),
  getFavouriteChannels: post('/favourites/channels'),
  getUserLatestData: post('/favourites/getUserLatestData'),

  // Sports history
  deleteFandom: post('/fandom/delete'),
  fandomCreate: post('/fandom/create'),
  listFandom: post('/fandom/'),

  // Sports data
  topLeagues: post('/scorecard/gamesbysports'),
  getNewsForUser: post('/scorecard/newsforuser'),
  getPlayerDetails: post('/scorecard/playerdetails'),
  getScheduleByTeam: post('/scorecard/schedulebyteam'),
  gamesbysportsSportradar: post('/scorecard/gamesbysportsSportradar'),
  getBreakingNews: get('/scorecard/newsV2'),

  // Posts
  listFeed: post<FeedQuery, Feed>('/postcard/feeds'),
  listFeedv2: post<FeedQuery, Feed>('/postcard/feeds-v2'),
  addPost: post('/postcard/create'),
  getSAStokenForMediaUpload: post('/postcard/getSAStoken'),
  addLike: post<OnePost>('/postcard/like'),
  unlike: post<OnePost>('/postcard/unlike'),
  addHotTake: post<OnePost>('/postcard/hottake'),
  removeHotTake: post<OnePost>('/postcard/undohottake'),
  addDisLike: post<OnePost>('/postcard/dislike'),
  removeDislike: post<OnePost>('/postcard/undislike'),
  deletePost: post('/postcard/delete'),
  likedUsers: post('/postcard/likedusers'),
  dislikedUsers: post('/postcard/dislikedusers'),
  hotakeUsers: post('/postcard/hottakeusers'),
  sharedUsers: post('/postcard/sharedusers'),
  getPostCardDetails: getOne('/postcard/'),
  postcardReportDetails: getOne('/postcard/report-details/'),
  reportPostcard: post('/postcard/report'),
  hidePostcard: post('/postcard/hide'),
  sharePostNew: post('/postcard/sharePost'),
  userTimeline: post('/postcard/timeline'),
  addComment: post('/postcard/comment'),
  listComments: post('/postcard/commentslist'),
  shareBreakingNewsNew: post('/postcard/shareMultipleNews'),

  sharePost: post('/postcards/share'),

  // Comments
  likeComment: post('/comments/like'),
  unlikeComment: post('/comments/unlike'),
  listCommentReply: post('/comments/replylist'),
  addCommentsReply: post('/comments/reply'),
  getPostDetailsFromComment: getOne('/comments/'),
  deleteComment: remove('/comments/delete/'),

  // Custom feeds
  listCustomFeed: get('/customfeeds/'),
  deleteCustomFeed: post('/customfeeds/delete'),
  newCustomFeed: post('/customfeeds/create'),
  addCustomFeedUser: post('/customfeeds/adduser'),
  removeUserCustomFeed: post('/customfeeds/removeuser'),

  // Notifications
  resetNotificationCount: post('/notifications/resetcount'),
  getNotificationCount: get<{ result: number }>('/notifications/count'),

  // Fan zones
  getTeamFanzones: post('/zone/getZonesToExplore'),
  getTeamNews: post('/zone/getNewsToExplore'),
  getLeagueTeams: post('/zone/teams'),
  getConnectedZones: post('/zone/getConnectedZones'),
  zonesCreated: post('/zone/zones-created'),
  zonesFollow: post('/zone/zones-following'),
  zoneFavs: post('/zone/favourite-zones'),
  channelsCreated: post('/zone/teams-created'),
  channelsFollow: post('/zone/teams-following'),
  favChannels: post('/zone/teams-favourites'),
  createFanzone: post('/zone/create'),
  updateCoverFanzone: postOne('/zone/update-cover'),
  fanzoneDetails: getOne('/zone/'),
  fanzoneInvitesReceived: post('/zone/list-zone-invites'),
  zonesFollowers: post('/zone/zones-followers'),
  zonesTeammateInvite: post('/zone/invitation-request'),
  zonesCancelTeammateInvite: post('/zone/cancel-invitation'),
  respondToInvitation: post('/zone/acceptRejectInviteRequest'),
  zoneReportDetails: getOne('/zone/report-details/'),
  editfanzoneDetails: patch('/zone/update-zone'),
  getFollowerRequests: post('/zone/getFollowerRequests'),
  fanzoneFeeds: post('/zone/feeds'),
  followFanzone: post('/zone/follow'),
  followReqFanzone: post('/zone/follow-request'),
  followReqCancelFanzone: post('/zone/cancel-request'),
  unfollowFanzone: post('/zone/unfollow'),
  zonesTeammates: post('/zone/searchwithteammates'),
  removeZoneFollower: post('/zone/remove-user'),
  zoneGallery: post('/zone/zone-gallery'),
  zonesLockerRoom: post('/zone/zones-lockerroom'),
  addToFavzone: post('/zone/favourite'),
  removeFromFavouritezone: post('/zone/removeFromFavourite'),
  acceptRejectFollowRequest: post('/zone/acceptRejectFollowRequest'),
  removeFanzoneCoverImage: patch('/zone/remove-cover'),
  checkMatchSchedule: post('/zone/match-schedule'),
  reportFanzone: post('/zone/report'),
  divisionList: post('/zone/division-list'),

  // Short videos
  addNewCommentAPIVarnoTV: post('/varnotv/comment'),
  listCommentAPIVarnoTV: post('/varnotv/commentslist'),
  addNewReplyAPIVarnoTV: post('/varnotv/reply'),
  varnoTVContent: post('/varnotv/'),
  varnoTVDetails: post('/varnotv/varnoTvDetails'),
  addViewer: post('/varnotv/add-viewer'),
  likeReel: post('/varnotv/like'),
  unlikeReel: post('/varnotv/unlike'),
  dislikeReel: post('/varnotv/dislike'),
  undoDislikeReel: post('/varnotv/undislike'),
  deleteCommentVarnoTV: remove('/varnotv/deleteComment/'),
  unlikeCommentVarnoTV: post('/varnotv/unlike'),
  callGroupImageUploadAPI: post('/varnotv/groupImageUpload'),
  callGroupImageEditAPI: post('/varnotv/groupImageEdit'),
  likeCommentVarnoTV: post('/varnotv/like'),

  // Chat groups
  getGroupImageSAStokenAPI: post(`/${CHAT_API_FAMILY}/getSAStoken`),
  deleteAzureImage: post(`/${CHAT_API_FAMILY}/deleteAzureImage`),
  createFanzoneGroupChat: post(`/${CHAT_API_FAMILY}/create-group`),

  gamesList: get('/games'),
  listNotifications: post('/notifications'),
  getSportsList: get('/games'),
  barListForVoteLeaderBoard: get('/votes'),
  barSelectionVoteNow: post('/votes'),

  listAndSearchBarListForVote: post('/votes/search'),

  // Version 1
  fetchForYouFeeds: postV1('/users/foryou'),
  fetchVerifiedUsersFeed: postV1('/users/verifiedusersfeeds'),
  mixedSearch: postV1('/users/mixedsearch'),
  playerDetailBasic: getOneV1('/users/'),
  athleticsCreate: postV1('/athletics/create'),
  listAthletics: postV1('/athletics/'),
  bucketListCreate: postV1('/bucketlist/add'),
  listBucketList: postV1('/bucketlist/'),
  performBucketListTask: postV1('/bucketlist/performed'),
  games: postV1('/scorecard/games'),
  scores: postV1('/scorecard/scores'),
  fetchScoreCards: getV1('/scorecard/games'),
  fetchGamesResults: postV1('/scorecard/scores'),
  fetchTrendingFeeds: postV1('/postcards/trending'),
  fetchHighLights: postV1('/postcards/highlights'),
  fetchChannelFeeds: postV1('/postcards/channels'),
  searchPosts: postV1('/postcards/search'),
  fetchChannelList: postV1('/postcards/channelslist'),
  feedDetails: getOneV1('/postcards/details/'),
  fetchChannels: postV1('/channels'),
  getBanners: postV1('banners'),

  // Web pages
  termsAndConditionWebUrl: `${widgetBaseURL}terms-and-conditions`,
  privacyPolicyWebUrl: `${widgetBaseURL}privacy-policy`,
  pressBoxWidget: `${widgetBaseURL}pressbox-mobile/`,
  varnoTourney: `${widgetBaseURL}varno-tourney-mobile-v2`,
  scoreCardTickerWidget: `${widgetBaseURL}scorecardticker-mobile/`,
  teamScheduleWidget: `${widgetBaseURL}teamschedule-mobile/`,
  lmtWidget: `${widgetBaseURL}lmt-mobile/`,
  sportBook: SPORTSBOOK_URL,
  countryList: `${countryListApiUrl}all`,
};
