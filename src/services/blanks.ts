/*
 * Pairs the fields of records with fallbacks: a plain value such as '' or 0 is the fallback
 * itself, while NEEDED and ifSent mark fields that have a rule of their own. Blanks build on one
 * another by spreading, so a change to person reaches team and player, one to remark reaches
 * comment and reply, and one to followers reaches both zone blanks. The satisfies clauses let the
 * compiler compare a blank with its record type and still keep the literal's own, narrower type.
 */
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
  Remark,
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
import { ifSent, NEEDED, type Blank } from './records';

/** What stands in for whatever is missing of a record as it arrives. Call functions name these. */

// People

export const person = {
  _id: NEEDED,
  username: '',
  display_name: '',
  name: '',
  picture: '',
  role: 'user',
} satisfies Blank<UserRow>;

/**
 * Role comes after the spread and replaces the one of person, so a team that arrives without a
 * role is a 'team', not a 'user'.
 */
export const team = {
  ...person,
  role: 'team',
  sportsdata_global_team_id: '',
  sportsdata_league: '',
} satisfies Blank<Team>;

export const player = {
  ...person,
  role: 'celebrity',
  sportsdata_league: '',
} satisfies Blank<Player>;

/** Only a plain no locks an area: the server sends nothing of it anyway. */
export const permission = {
  timeline: true,
  favourites: true,
  sportshistory: true,
  teammates: true,
  gallery: true,
} satisfies Blank<ProfilePermissions>;

export const galleryItem = { _id: NEEDED, url: '' } satisfies Blank<GalleryItem>;

export const notification = {
  _id: NEEDED,
  activity: '',
  context_type: '',
  context_id: '',
  createdAt: '',
  viewed: false,
  created_user: '',
} satisfies Blank<NotificationItem>;

// What people say

export const mention = {
  name: NEEDED,
  username: NEEDED,
  id: '',
  startPosition: 0,
  endPosition: 0,
} satisfies Blank<MentionTag>;

/**
 * The row in tagged_users is the mention blank itself, so the rule that name and username are
 * NEEDED is stated just once.
 */
const remark = {
  _id: NEEDED,
  text: '',
  tagged_users: [mention],
  user_id: '',
  username: '',
  user_display_name: '',
  user_image: '',
  createdAt: '',
  like_count: 0,
  is_liked: false,
} satisfies Blank<Remark>;

export const comment = { ...remark, post_id: '', reply_count: 0 } satisfies Blank<Comment>;
export const reply = { ...remark, user_fullname: '' } satisfies Blank<Reply>;

export const report = {
  reported_details: [{ user_display_name: '', username: '', selectedReason: '', reason: '' }],
} satisfies Blank<ReportEntry>;

// Fan zones

/** Who isn't told of the followers knows nothing of them: none would mean that the viewer has left, too. */
const followers = { followers: ifSent<Id[]>([]), follow_requests: ifSent<Id[]>([]) };

/**
 * A zone that comes without its privacy counts as 'Private', so a gap in the answer doesn't pass
 * for an open zone.
 */
export const zone = {
  ...followers,
  _id: NEEDED,
  name: '',
  privacy: 'Private',
} satisfies Blank<FanZone>;

/** What a visit to a zone brings is added to what is known of it. */
export const knownZone = {
  ...followers,
  _id: NEEDED,
  name: ifSent(''),
  privacy: ifSent<FanZone['privacy']>('Private'),
} satisfies Blank<KnownZone>;

export const followRequest = {
  _id: NEEDED,
  zone_id: '',
  req_user_id: '',
  req_user_name: '',
  req_user_username: '',
} satisfies Blank<ZoneFollowRequest>;

/**
 * Unlike the name of a zone, zone_name falls back to an empty list, not to an empty text.
 */
export const invitation = {
  _id: NEEDED,
  zone_id: '',
  zone_name: [],
  from_id: '',
  from_name: '',
  status: 'Pending',
} satisfies Blank<ZoneInvitation>;

// Sports and news

export const news = {
  _id: NEEDED,
  title: '',
  content: '',
  game: '',
  time_ago: '',
} satisfies Blank<NewsItem>;

export const video = {
  _id: NEEDED,
  title: '',
  output_video: '',
  viewed_users_count: 0,
  like_count: 0,
  dislike_count: 0,
  comment_count: 0,
  user_liked: false,
  user_disliked: false,
} satisfies Blank<TvVideo>;

export const sport = { _id: NEEDED, name: '', league: '' } satisfies Blank<Sport>;

export const league = {
  _id: NEEDED,
  league: NEEDED,
  league_name: '',
  league_alias: '',
  conferences: [{ id: NEEDED, name: '', alias: '' }],
} satisfies Blank<LeagueConferences>;

/**
 * Conferences and divisions may come without a name, but a team at the innermost level has a
 * NEEDED id, as has the whole record.
 */
export const leagueTeams = {
  _id: NEEDED,
  league: '',
  conferences: [{ id: '', name: '', divisions: [{ name: '', teams: [{ id: NEEDED, name: '' }] }] }],
} satisfies Blank<LeagueTeamTree>;

export const votedFor = { _id: NEEDED, title: '' } satisfies Blank<VoteCandidate>;

// Sports history

export const athletics = {
  _id: NEEDED,
  title: '',
  description: '',
} satisfies Blank<AthleticsEntry>;

export const fandom = {
  ...athletics,
  medias: [{ url: NEEDED }],
} satisfies Blank<FandomEntry>;

/**
 * The fallback 'No' is a text and therefore truthy: performed has to be compared, not tested like
 * a boolean.
 */
export const task = { _id: NEEDED, task: '', performed: 'No' } satisfies Blank<BucketListTask>;
