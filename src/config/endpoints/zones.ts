/*
 * Declares the requests about fan zones: finding and creating them, following, inviting,
 * favourites, feeds and galleries. All of them go to version 2 of the API through the helpers
 * taken from `v2`, and the helper chosen for an entry fixes its HTTP method. Query types are put
 * together with `&`, so a paged request about one zone needs the fields of `OneZone` and of
 * `PageOf` together.
 */
import type {
  FanZone,
  Id,
  NewsItem,
  ReportEntry,
  SentPostcard,
  Team,
  UserRow,
  ZoneCandidate,
  ZoneFollowRequest,
  ZoneInvitation,
} from '../../types/records';
import type {
  Answer,
  ExploreQuery,
  Gallery,
  GalleryQuery,
  LeagueTeamsQuery,
  List,
  NewZone,
  OneZone,
  PageOf,
  Report,
  Result,
  ZoneChanges,
  ZoneDetails,
  ZoneInvite,
  ZoneListQuery,
} from '../../types/requests';
import { type Empty, v2 } from './address';

/**
 * Taken off `v2` once, so that moving the zones to another version is a change of this line alone.
 */
const { getOne, patch, post, postOne } = v2;

/**
 * Shared by the followed and the favourite channels. `channelsCreated` answers with `channel_id`
 * and `channel_name` instead, so code that shows all three lists has to map the fields.
 */
type TeamOfZones = { _id: Id; name: string; league: string };
/** `count` is the number of posts on this page. */
type ZoneFeed = { data: SentPostcard[]; count: number };
/**
 * Sent as `type` by `fanzoneInvitesReceived`, which thus lists all four kinds and not just the
 * received ones.
 */
type InvitationKind = 'received' | 'accepted' | 'rejected' | 'pending';

/**
 * Following an open zone takes a `OneZone`, but `followReqFanzone` and `followReqCancelFanzone`
 * are typed to take the whole `FanZone`. `respondToInvitation` needs the `Answer` alone, while
 * `acceptRejectFollowRequest` needs the zone with it. The answer of `checkMatchSchedule` is
 * `Partial`, so its fields can be missing and have to be checked before use.
 */
export const zones = {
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
  editfanzoneDetails: patch<ZoneChanges>('/zone/update-zone'),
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
};
