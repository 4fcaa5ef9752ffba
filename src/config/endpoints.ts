import type { Delete, Get, GetOne, Patch, Post, PostOne } from '../types/api';
import type { ChatUser } from '../types/chat';
import type {
  AthleticsEntry,
  AuthTokens,
  BucketListTask,
  ChatGroup,
  CommentEntry,
  CustomFeed,
  FandomEntry,
  FanZone,
  GalleryItem,
  Id,
  LeagueConferences,
  LeagueTeamTree,
  NewsItem,
  NotificationItem,
  Player,
  PlayerFacts,
  Reply,
  ReportEntry,
  SentPostcard,
  Sport,
  SportsHistory,
  Team,
  TeammateSuggestion,
  TvVideo,
  UserProfile,
  UserRow,
  VoteCandidate,
  ZoneCandidate,
  ZoneFollowRequest,
  ZoneInvitation,
} from '../types/records';
import type {
  AccountSearch,
  Answer,
  CommentLike,
  CommentWithPost,
  DeepList,
  ExploreQuery,
  FandomForm,
  FeedQuery,
  Gallery,
  GalleryQuery,
  LeagueTeamsQuery,
  List,
  LogInForm,
  NewComment,
  NewFavourites,
  NewPost,
  NewReply,
  NewsQuery,
  NewsShare,
  NewZone,
  OfProfile,
  OnePost,
  OneUser,
  OneVideo,
  OneZone,
  PageOf,
  PageOfUser,
  PlayerQuery,
  PostShare,
  PrivacySettings,
  ProfileEdit,
  ProfilePicture,
  Report,
  Result,
  SignIn,
  SignUpForm,
  SocialLogIn,
  SportsHistoryQuery,
  TeamQuery,
  TeamSelection,
  TimelineQuery,
  UploadPlace,
  ZoneDetails,
  ZoneInvite,
  ZoneListQuery,
} from '../types/requests';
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
type OneFeedUser = { feed: Id; user: Id };
type AccountsQuery = PageOf & { keyword: string };
type FoundAccounts = {
  resultData: { user: UserRow[]; team: Team[]; player: Player[] };
  /** The viewer's favourite athletes, by `_id`. */
  favArray: Id[];
  /** The viewer's favourite teams, by global team id. */
  userArray: Id[];
};
type FoundAnything = { resultData: { data: unknown[] } };
type TeamOfZones = { _id: Id; name: string; league: string };
/** `count` is the number of posts on this page. */
type ZoneFeed = { data: SentPostcard[]; count: number };
type InvitationKind = 'received' | 'accepted' | 'rejected' | 'pending';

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

/** What the chat service answers, where the local server stands in for it. */
export const chatEndpoints = {
  login: post<{ appId: string; uid: string; authKey: string }, { user: ChatUser; token: string }>(
    `/${CHAT_API_FAMILY}/login`,
  ),
  logout: post<void>(`/${CHAT_API_FAMILY}/logout`),
  blockUsers: post<{ uids: string[] }, Record<string, 'success'>>(`/${CHAT_API_FAMILY}/block`),
  unblockUsers: post<{ uids: string[] }, Record<string, 'success'>>(`/${CHAT_API_FAMILY}/unblock`),
  /** By uid and by guid. */
  unreadCounts: post<void, { users: Record<string, number>; groups: Record<string, number> }>(
    `/${CHAT_API_FAMILY}/unread`,
  ),
};
/** Live messages come over a connection of their own. */
export const chatEvents = `/${CHAT_API_FAMILY}/live`;

/** Every address of the backend and its pages, with what is sent and what comes back under `data`. */
export const apiEndpoints = {
  // Signing in and out
  refreshToken: post<void, { response: AuthTokens }>('/auth/refresh-token'),
  login: post<LogInForm, SignIn>('/auth/login'),
  register: post<SignUpForm>('/auth/register'),
  signupwithsocialmedia: post<SocialLogIn, SignIn>('/auth/signupwithsocialmedia'),
  logout: post<{ user: Id; token?: string }>('/auth/logout'),
  /** The local server's alone: the session of one of its sample people. */
  sampleSession: `${API_HOST_LIVE}/dev/session` as Post<{ username: string }, SignIn>,

  fetchCSRFToken: `${baseURL}/csrf/token` as Get<{ csrfToken: string }>,

  // People
  emailExists: post<{ email: string }, Result<boolean>>('/users/emailavailable'),
  completeProfile: post<{ display_name: string; jersey_name: string; jersey_number: string }>(
    '/users/completeProfile',
  ),
  forgotPassword: post<{ email: string }>('/users/forgotpassword'),
  topTeamsByLeagues: post<TeamQuery & { conferences: Id[] }, List<LeagueTeamTree>>(
    '/users/groupedusers',
  ),
  listTeamsBasedOnSelection: post<TeamSelection, List<Team>>('/users/list'),
  listPlayersBasedOnSelection: post<PlayerQuery, List<Player>>('/users/getplayersbyteam'),
  searchgroupedTeams: post<
    TeamQuery & { keyword: string; leagueSelected: string },
    List<LeagueTeamTree>
  >('/users/searchgroupedTeams'),
  userNameAvailable: post<{ display_name: string }, Result<boolean>>('/users/displaynameavailable'),
  search: post<AccountSearch, DeepList<Team | Player>>('/users/search'),
  getUserProfile:
    getOne<OfProfile<{ user: UserProfile; followercount: number; followingcount: number }>>(
      '/users/',
    ),
  getUserDetails: post<void, { user: { has_voted: number } }>('/users/getUserDetails'),
  followUser: post<OneUser>('/users/follow'),
  followersList: post<PageOfUser, List<UserRow> & { count: number }>('/users/followers'),
  searchFollowersList: post<PageOfUser & { searchText: string }, List<UserRow>>(
    '/users/search-followers',
  ),
  followingList: post<PageOfUser, List<UserRow> & { count: number }>('/users/following'),
  searchFollowingList: post<PageOfUser & { searchText: string }, List<UserRow>>(
    '/users/search-following',
  ),
  sportsHistory: post<SportsHistoryQuery, OfProfile<SportsHistory>>('/users/sporthistory'),
  updateProfilePic: post('/users/updateprofilepicture'),
  updateCover: post('/users/updatecoverpicture'),
  userPhotos: post<PageOfUser, Result<{ photos: GalleryItem[]; photosCount: number }>>(
    '/users/photos',
  ),
  userVideo: post<PageOfUser, Result<{ videos: GalleryItem[]; videosCount: number }>>(
    '/users/videos',
  ),
  deleteGalleryPhoto: post<{ media: Id }>('/users/deletemedia'),
  listTeammatesSuggestion: post<PageOf, { suggestions: TeammateSuggestion[] }>(
    '/users/suggestions',
  ),
  getTeamByGlobalId: post<Body, List<unknown>>('/users/getteambyglobalid'),
  getPlayersByTeam: post<PlayerQuery, List<Player>>('/users/getplayersbyteam'),
  listTeammates: post<PageOfUser, OfProfile<{ teammatesUsers: UserRow[] }>>('/users/teammates'),
  searchUsers: post<AccountSearch, DeepList<Team | Player>>('/users/search'),
  searchUsersFromLockerRoom: post<PageOfUser, OfProfile<{ teammatesUsers: UserRow[] }>>(
    '/users/teammates',
  ),
  searchAll: post<AccountsQuery, FoundAccounts>('/users/searchall'),
  teamCount: post<TeamSelection, Result<number>>('/users/count'),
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
  deactivateAccount: post<Empty>('/users/deactivate'),
  deleteAccount: post<Empty>('/users/deleteUser-mobile'),
  reactivateAccount: post<Empty>('/users/reactivate'),
  changePassword: post<{ oldPassword: string; newPassword: string }>('/users/updatepassword'),
  searchFavTeam: post<Body, List<unknown>>('/users/searchgrouped'),

  // Teammate requests
  sendTeammateReq: post<OneUser>('/requests/create'),
  acceptTeammateReq: post<OneUser>('/requests/accept'),
  rejectTeammateReq: post<OneUser>('/requests/reject'),
  cancelTeammateReq: post<{ userId: Id }>('/requests/cancel-requests'),
  fetchUserIncomingTeammatesRequests: post<PageOfUser, List<UserRow>>(
    '/requests/incoming-requests',
  ),
  fetchUserSentTeammatesRequests: post<PageOfUser, List<UserRow>>('/requests/outgoing-requests'),

  // Settings
  getNotificationStatusApi: get<Result<{ block: boolean }>>('/usersettings/blockstatus'),
  blockNotification: post<{ blockvalue: boolean }>('/usersettings/blockUnblockNotification'),
  getPrivacySettings: get<Result<PrivacySettings>>('/usersettings/privacy'),
  updatePrivacySettings: post<PrivacySettings>('/usersettings/privacyupdate'),

  // Favourites
  addFavourites: post<NewFavourites>('/favourites/add'),
  addFavTeams: post<NewFavourites>('/favourites/addFavTeams'),
  addFavPlayers: post<NewFavourites>('/favourites/add'),
  listUserFavorites: post<PageOfUser, OfProfile<{ team: Team[]; celebrity: Player[] }>>(
    '/favourites/',
  ),
  removeFavourites: post<{ item: Id }>('/favourites/remove'),
  removeTeam: post<{ item: Id }>('/favourites/removeTeam'),
  removePlayer: post<{ item: Id }>('/favourites/remove'),
  getAllFavourites: post<void, Result<{ celebrity: Id[]; sport: Id[]; team: Id[] }>>(
    '/favourites/myfavourites',
  ),
  getFavouriteTeams: post<Body, List<unknown>>('/favourites/teams'),
  getFavouritePlayers: post<Body, List<unknown>>('/favourites/celebrities'),
  getFavouriteSports: post<Body, List<unknown>>('/favourites/sports'),
  getFavouriteChannels: post<Body, List<unknown>>('/favourites/channels'),
  getUserLatestData: post<void, { userData: { favourite_teams: Id[]; favourites: Id[] } }>(
    '/favourites/getUserLatestData',
  ),

  // Sports history
  deleteFandom: post<{ fandom: Id }>('/fandom/delete'),
  fandomCreate: post<FandomForm>('/fandom/create'),
  listFandom: post<PageOfUser, List<FandomEntry>>('/fandom/'),

  // Sports data
  topLeagues: post<{ sport: Id[]; type: [] }, List<{ slug: string }>>('/scorecard/gamesbysports'),
  getNewsForUser: post<PageOf & { sportLeague: string }, List<NewsItem>>('/scorecard/newsforuser'),
  getPlayerDetails: post<{ player: Id; league: string }, List<PlayerFacts>>(
    '/scorecard/playerdetails',
  ),
  getScheduleByTeam: post<Body, List<unknown>>('/scorecard/schedulebyteam'),
  gamesbysportsSportradar: post<{ sport: string[] }, List<LeagueConferences>>(
    '/scorecard/gamesbysportsSportradar',
  ),
  getBreakingNews: get<Result<{ news: NewsItem[]; newsType: string }>, NewsQuery>(
    '/scorecard/newsV2',
  ),

  // Posts
  listFeed: post<FeedQuery, DeepList<SentPostcard>>('/postcard/feeds'),
  listFeedv2: post<FeedQuery, DeepList<SentPostcard>>('/postcard/feeds-v2'),
  addPost: post<NewPost>('/postcard/create'),
  getSAStokenForMediaUpload: post<{ fileName: string }, Result<UploadPlace>>(
    '/postcard/getSAStoken',
  ),
  addLike: post<OnePost>('/postcard/like'),
  unlike: post<OnePost>('/postcard/unlike'),
  addHotTake: post<OnePost>('/postcard/hottake'),
  removeHotTake: post<OnePost>('/postcard/undohottake'),
  addDisLike: post<OnePost>('/postcard/dislike'),
  removeDislike: post<OnePost>('/postcard/undislike'),
  deletePost: post<OnePost>('/postcard/delete'),
  likedUsers: post<OnePost & { page: number }, List<UserRow>>('/postcard/likedusers'),
  dislikedUsers: post<OnePost & { page: number }, List<UserRow>>('/postcard/dislikedusers'),
  hotakeUsers: post<OnePost & { page: number }, List<UserRow>>('/postcard/hottakeusers'),
  sharedUsers: post<OnePost & { page: number }, List<UserRow>>('/postcard/sharedusers'),
  getPostCardDetails: getOne<Result<SentPostcard>>('/postcard/'),
  postcardReportDetails: getOne<List<ReportEntry>>('/postcard/report-details/'),
  reportPostcard: post<OnePost & Report>('/postcard/report'),
  hidePostcard: post<OnePost>('/postcard/hide'),
  sharePostNew: post<PostShare>('/postcard/sharePost'),
  userTimeline: post<TimelineQuery, DeepList<SentPostcard> & OfProfile<unknown>>(
    '/postcard/timeline',
  ),
  addComment: post<OnePost & NewComment>('/postcard/comment'),
  listComments: post<OnePost & PageOf, List<CommentEntry>>('/postcard/commentslist'),
  shareBreakingNewsNew: post<NewsShare>('/postcard/shareMultipleNews'),

  sharePost: post('/postcards/share'),

  // Comments
  likeComment: post<CommentLike>('/comments/like'),
  unlikeComment: post<CommentLike>('/comments/unlike'),
  listCommentReply: post<OnePost & PageOf & { comment: Id }, List<Reply>>('/comments/replylist'),
  addCommentsReply: post<OnePost & NewReply>('/comments/reply'),
  getPostDetailsFromComment: getOne<Result<CommentWithPost>>('/comments/'),
  deleteComment: remove('/comments/delete/'),

  // Custom feeds
  listCustomFeed: get<List<CustomFeed>>('/customfeeds/'),
  deleteCustomFeed: post<{ feed: Id }>('/customfeeds/delete'),
  newCustomFeed: post<{ name: string }>('/customfeeds/create'),
  addCustomFeedUser: post<OneFeedUser>('/customfeeds/adduser'),
  removeUserCustomFeed: post<OneFeedUser>('/customfeeds/removeuser'),

  // Notifications
  resetNotificationCount: post<void>('/notifications/resetcount'),
  getNotificationCount: get<{ result: number }>('/notifications/count'),

  // Fan zones
  getTeamFanzones: post<ExploreQuery, List<FanZone>>('/zone/getZonesToExplore'),
  getTeamNews: post<ExploreQuery, List<NewsItem>>('/zone/getNewsToExplore'),
  getLeagueTeams: post<LeagueTeamsQuery, List<Team>>('/zone/teams'),
  getConnectedZones: post<Empty, List<FanZone>>('/zone/getConnectedZones'),
  zonesCreated: post<ZoneListQuery, List<FanZone>>('/zone/zones-created'),
  zonesFollow: post<ZoneListQuery, List<FanZone>>('/zone/zones-following'),
  zoneFavs: post<ZoneListQuery, List<FanZone>>('/zone/favourite-zones'),
  channelsCreated: post<Empty, List<{ channel_id: Id; channel_name: string; league: string }>>(
    '/zone/teams-created',
  ),
  channelsFollow: post<Empty, List<TeamOfZones>>('/zone/teams-following'),
  favChannels: post<Empty, List<TeamOfZones>>('/zone/teams-favourites'),
  createFanzone: post<NewZone>('/zone/create'),
  updateCoverFanzone: postOne<{ image_url: string }>('/zone/update-cover'),
  fanzoneDetails: getOne<Result<ZoneDetails>>('/zone/'),
  fanzoneInvitesReceived: post<PageOf & { type: InvitationKind }, List<ZoneInvitation>>(
    '/zone/list-zone-invites',
  ),
  zonesFollowers: post<OneZone & PageOf & { searchTerm: string }, List<UserRow>>(
    '/zone/zones-followers',
  ),
  zonesTeammateInvite: post<ZoneInvite>('/zone/invitation-request'),
  zonesCancelTeammateInvite: post<OneZone & { to_id: Id }>('/zone/cancel-invitation'),
  respondToInvitation: post<Answer>('/zone/acceptRejectInviteRequest'),
  zoneReportDetails: getOne<List<ReportEntry>>('/zone/report-details/'),
  editfanzoneDetails:
    patch<Partial<Pick<FanZone, 'name' | 'description' | 'privacy'>>>('/zone/update-zone'),
  getFollowerRequests: post<OneZone, List<ZoneFollowRequest>>('/zone/getFollowerRequests'),
  fanzoneFeeds: post<OneZone & PageOf & { favourites: []; sort: string }, Result<ZoneFeed>>(
    '/zone/feeds',
  ),
  followFanzone: post<OneZone>('/zone/follow'),
  followReqFanzone: post<FanZone>('/zone/follow-request'),
  followReqCancelFanzone: post<FanZone>('/zone/cancel-request'),
  unfollowFanzone: post<OneZone>('/zone/unfollow'),
  zonesTeammates: post<OneZone & PageOf & { keyword: string }, List<ZoneCandidate>>(
    '/zone/searchwithteammates',
  ),
  removeZoneFollower: post<OneZone & { user_id: Id }>('/zone/remove-user'),
  zoneGallery: post<GalleryQuery, Result<Gallery>>('/zone/zone-gallery'),
  zonesLockerRoom: post<{ name: string }, List<FanZone>>('/zone/zones-lockerroom'),
  addToFavzone: post<OneZone>('/zone/favourite'),
  removeFromFavouritezone: post<OneZone>('/zone/removeFromFavourite'),
  acceptRejectFollowRequest: post<OneZone & Answer>('/zone/acceptRejectFollowRequest'),
  removeFanzoneCoverImage: patch<void>('/zone/remove-cover'),
  checkMatchSchedule: post<string | Team, Partial<Result<number>>>('/zone/match-schedule'),
  reportFanzone: post<Report & { zoneId: Id }>('/zone/report'),
  divisionList: post<{ league: string }, List<{ _id: Id; name: string }>>('/zone/division-list'),

  // Short videos
  addNewCommentAPIVarnoTV: post<OneVideo & NewComment>('/varnotv/comment'),
  listCommentAPIVarnoTV: post<OneVideo & PageOf, List<CommentEntry>>('/varnotv/commentslist'),
  addNewReplyAPIVarnoTV: post<OneVideo & NewReply>('/varnotv/reply'),
  varnoTVContent: post<PageOf, List<TvVideo>>('/varnotv/'),
  varnoTVDetails: post<OneVideo & PageOf, { resultArray: TvVideo[] }>('/varnotv/varnoTvDetails'),
  addViewer: post<{ varnotvId: Id }>('/varnotv/add-viewer'),
  likeReel: post<OneVideo>('/varnotv/like'),
  unlikeReel: post<OneVideo>('/varnotv/unlike'),
  dislikeReel: post<OneVideo>('/varnotv/dislike'),
  undoDislikeReel: post<OneVideo>('/varnotv/undislike'),
  deleteCommentVarnoTV: remove('/varnotv/deleteComment/'),
  unlikeCommentVarnoTV: post('/varnotv/unlike'),
  callGroupImageUploadAPI: post('/varnotv/groupImageUpload'),
  callGroupImageEditAPI: post('/varnotv/groupImageEdit'),
  likeCommentVarnoTV: post('/varnotv/like'),

  // Chat groups
  getGroupImageSAStokenAPI: post<{ fileName: string }, Result<UploadPlace>>(
    `/${CHAT_API_FAMILY}/getSAStoken`,
  ),
  deleteAzureImage: post<{ imageUrl: string }, Partial<Result<unknown>>>(
    `/${CHAT_API_FAMILY}/deleteAzureImage`,
  ),
  createFanzoneGroupChat: post<FanZone, ChatGroup>(`/${CHAT_API_FAMILY}/create-group`),

  gamesList: get<List<Sport>>('/games'),
  listNotifications: getV1<List<NotificationItem>, PageOf>('/notifications'),
  getSportsList: get<List<Sport>>('/games'),
  barListForVoteLeaderBoard: get<List<VoteCandidate>>('/votes'),
  barSelectionVoteNow: post<{ votes_id: Id }>('/votes'),

  listAndSearchBarListForVote: post<
    PageOf & { term: string },
    List<VoteCandidate> & { coming_soon: boolean }
  >('/votes/search'),

  // Version 1
  fetchForYouFeeds: postV1<Body, DeepList<SentPostcard>>('/users/foryou'),
  fetchVerifiedUsersFeed: postV1<Body, DeepList<SentPostcard>>('/users/verifiedusersfeeds'),
  mixedSearch: postV1<Body, FoundAnything>('/users/mixedsearch'),
  playerDetailBasic: getOneV1('/users/'),
  athleticsCreate: postV1<Pick<AthleticsEntry, 'title' | 'description'>, Result<AthleticsEntry>>(
    '/athletics/create',
  ),
  listAthletics: postV1<PageOfUser, List<AthleticsEntry>>('/athletics/'),
  bucketListCreate: postV1<{ task: string }, Result<BucketListTask>>('/bucketlist/add'),
  listBucketList: postV1<PageOfUser, List<BucketListTask>>('/bucketlist/'),
  performBucketListTask: postV1<{ task: Id; status: true }>('/bucketlist/performed'),
  games: postV1('/scorecard/games'),
  scores: postV1('/scorecard/scores'),
  fetchScoreCards: getV1<List<unknown>, Body>('/scorecard/games'),
  fetchGamesResults: postV1<Body, List<unknown>>('/scorecard/scores'),
  fetchTrendingFeeds: postV1<Body, DeepList<SentPostcard>>('/postcards/trending'),
  fetchHighLights: postV1<Body, DeepList<SentPostcard>>('/postcards/highlights'),
  fetchChannelFeeds: postV1<Body, DeepList<SentPostcard>>('/postcards/channels'),
  searchPosts: postV1<Body, FoundAnything>('/postcards/search'),
  fetchChannelList: postV1('/postcards/channelslist'),
  feedDetails: getOneV1<Result<SentPostcard>>('/postcards/details/'),
  fetchChannels: postV1<Body, List<unknown>>('/channels'),
  getBanners: postV1<Body, List<unknown>>('banners'),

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
