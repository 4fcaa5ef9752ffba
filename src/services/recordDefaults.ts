import type {
  AthleticsEntry,
  BucketListTask,
  Comment,
  FandomEntry,
  FanZone,
  GalleryItem,
  Id,
  KnownZone,
  LeagueConferences,
  LeagueTeamTree,
  MentionTag,
  NewsItem,
  NotificationItem,
  Player,
  ProfilePermissions,
  CommentOrReply,
  Reply,
  ReportEntry,
  Sport,
  Team,
  TvVideo,
  UserRow,
  VoteCandidate,
  ZoneFollowRequest,
  ZoneInvitation,
} from '../types/records';
import { optional, REQUIRED, type Defaults } from './records';

/** Defaults for missing fields of records as they arrive. Call functions name them. */

// People

export const person = {
  _id: REQUIRED,
  username: '',
  display_name: '',
  name: '',
  picture: '',
  role: 'user',
} satisfies Defaults<UserRow>;

export const team = {
  ...person,
  role: 'team',
  sportsdata_global_team_id: '',
  sportsdata_league: '',
} satisfies Defaults<Team>;

export const player = {
  ...person,
  role: 'celebrity',
  sportsdata_league: '',
} satisfies Defaults<Player>;

/** Only a clear "no" locks an area: the server sends nothing of it. */
export const permission = {
  timeline: true,
  favourites: true,
  sportshistory: true,
  teammates: true,
  gallery: true,
} satisfies Defaults<ProfilePermissions>;

export const galleryItem = { _id: REQUIRED, url: '' } satisfies Defaults<GalleryItem>;

export const notification = {
  _id: REQUIRED,
  activity: '',
  context_type: '',
  context_id: '',
  createdAt: '',
  viewed: false,
  created_user: '',
} satisfies Defaults<NotificationItem>;

// Posts, comments

export const mention = {
  name: REQUIRED,
  username: REQUIRED,
  id: '',
  startPosition: 0,
  endPosition: 0,
} satisfies Defaults<MentionTag>;

const commentOrReply = {
  _id: REQUIRED,
  text: '',
  tagged_users: [mention],
  user_id: '',
  username: '',
  user_display_name: '',
  user_image: '',
  createdAt: '',
  like_count: 0,
  is_liked: false,
} satisfies Defaults<CommentOrReply>;

export const comment = {
  ...commentOrReply,
  post_id: '',
  reply_count: 0,
} satisfies Defaults<Comment>;
export const reply = { ...commentOrReply, user_fullname: '' } satisfies Defaults<Reply>;

export const report = {
  reported_details: [{ user_display_name: '', username: '', selectedReason: '', reason: '' }],
} satisfies Defaults<ReportEntry>;

// Fan zones

/** If the list of followers is missing, it stays so: an empty one would mean that the viewer has left. */
const followers = { followers: optional<Id[]>([]), follow_requests: optional<Id[]>([]) };

export const zone = {
  ...followers,
  _id: REQUIRED,
  name: '',
  privacy: 'Private',
} satisfies Defaults<FanZone>;

/** The fields of a visited zone are added to those known before. */
export const knownZone = {
  ...followers,
  _id: REQUIRED,
  name: optional(''),
  privacy: optional<FanZone['privacy']>('Private'),
} satisfies Defaults<KnownZone>;

export const followRequest = {
  _id: REQUIRED,
  zone_id: '',
  req_user_id: '',
  req_user_name: '',
  req_user_username: '',
} satisfies Defaults<ZoneFollowRequest>;

export const invitation = {
  _id: REQUIRED,
  zone_id: '',
  zone_name: [],
  from_id: '',
  from_name: '',
  status: 'Pending',
} satisfies Defaults<ZoneInvitation>;

// Sports and news

export const news = {
  _id: REQUIRED,
  title: '',
  content: '',
  game: '',
  time_ago: '',
} satisfies Defaults<NewsItem>;

export const video = {
  _id: REQUIRED,
  title: '',
  output_video: '',
  viewed_users_count: 0,
  like_count: 0,
  dislike_count: 0,
  comment_count: 0,
  user_liked: false,
  user_disliked: false,
} satisfies Defaults<TvVideo>;

export const sport = { _id: REQUIRED, name: '', league: '' } satisfies Defaults<Sport>;

export const league = {
  _id: REQUIRED,
  league: REQUIRED,
  league_name: '',
  league_alias: '',
  conferences: [{ id: REQUIRED, name: '', alias: '' }],
} satisfies Defaults<LeagueConferences>;

export const leagueTeams = {
  _id: REQUIRED,
  league: '',
  conferences: [
    { id: '', name: '', divisions: [{ name: '', teams: [{ id: REQUIRED, name: '' }] }] },
  ],
} satisfies Defaults<LeagueTeamTree>;

export const votedFor = { _id: REQUIRED, title: '' } satisfies Defaults<VoteCandidate>;

// Sports history

export const athletics = {
  _id: REQUIRED,
  title: '',
  description: '',
} satisfies Defaults<AthleticsEntry>;

export const fandom = {
  ...athletics,
  medias: [{ url: REQUIRED }],
} satisfies Defaults<FandomEntry>;

export const task = { _id: REQUIRED, task: '', performed: 'No' } satisfies Defaults<BucketListTask>;
