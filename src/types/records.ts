/** The records that the server, the store and the screens share. Fields are spelled as the server spells them. */

export type Id = string;

// People

export type Role = 'user' | 'team' | 'celebrity' | 'media' | 'zazarazoveriz';

export type AuthTokens = { accessToken: string; refreshToken: string };

/** The person a log-in answers with; fills the stored session. */
export type SignedInUser = {
  id: Id;
  username: string;
  name: string;
  display_name: string;
  email: string;
  picture: string;
  country: string;
  role: Role;
  /** 0 is a deactivated account. */
  status: number;
  verified: number;
  first_time_login: number;
  official_zone_id?: Id;
  jersey_name?: string;
};

/** How a person stands to the one who looks at them. */
export type RelationFlags = {
  is_teammate?: boolean;
  is_teammate_request_sent?: boolean;
  is_teammate_request_received?: boolean;
  is_favourite?: boolean;
  is_following?: boolean;
  is_followed?: boolean;
};

/** A person as a row of a list. */
export type UserRow = RelationFlags & {
  _id: Id;
  username: string;
  display_name: string;
  name: string;
  picture: string;
  role: Role;
  /** 1 shows the badge. */
  verified?: number;
};

/** Somebody the viewer may know. The flags are seen from that person's side: the first counts. */
export type TeammateSuggestion = Omit<UserRow, keyof RelationFlags> & {
  is_teammate?: boolean[];
  is_teammate_request_sent?: boolean[];
  is_teammate_request_received?: boolean[];
};

export type UserProfile = UserRow & {
  cover_photo?: string;
  email?: string;
  country?: string;
  jersey_name?: string;
  jersey_number?: string;
  gender?: string;
  dob?: string;
  bio?: string;
};

/** The areas of a profile that its owner lets the viewer see. */
export type ProfilePermissions = {
  timeline: boolean;
  favourites: boolean;
  sportshistory: boolean;
  teammates: boolean;
  gallery: boolean;
};

export type League = 'nfl' | 'nba' | 'nhl' | 'mlb' | 'ncaafb' | 'ncaamb';

export type Sport = { _id: Id; name: string; league: string; picture?: string };

export type Team = UserRow & {
  sportsdata_global_team_id: string;
  sportsdata_league: string;
  sportsdata_sr_id?: string;
  sportsdata_team_code?: string;
};

/** A league's teams as the onboarding offers them. */
export type LeagueTeamTree = {
  _id: Id;
  league: string;
  conferences: {
    id: Id;
    name: string;
    divisions: { name: string; teams: { id: Id; name: string; logo?: string }[] }[];
  }[];
};

export type LeagueConferences = {
  _id: Id;
  league: League;
  league_name: string;
  league_alias: string;
  conferences: { id: Id; name: string; alias: string }[];
};

export type Player = UserRow & {
  sportsdata_league: string;
  sportsdata_player_id: string;
  fullname?: string;
};

export type PlayerFacts = {
  _id: Id;
  name: string;
  sportsdata_league: string;
  sportsdata_team_name?: string;
  position?: string;
  jersey_number?: string;
  dob?: string;
  weight?: string;
  height?: string;
  sportsdata_experience?: string;
};

// Sports history

export type AthleticsEntry = { _id: Id; title: string; description: string };

/** An entry of a trophy-room album. */
export type FandomEntry = {
  _id: Id;
  title: string;
  description: string;
  medias?: { url: string }[];
  /** Stands in for missing `medias`. */
  thumbnail_url?: string;
};

export type BucketListTask = { _id: Id; task: string; performed: 'Yes' | 'No' };

export type SportsHistory = {
  athletics?: AthleticsEntry[];
  fandom?: FandomEntry[];
  bucketlist?: BucketListTask[];
} & { [album in '1' | '2' | '3' | '4']?: { fandom: FandomEntry[] } };

// Posts

/** Positions count UTF-16 units; `endPosition` is the name's last one. */
export type MentionTag = {
  /** "@" and the display name. */
  name: string;
  id: Id;
  startPosition: number;
  endPosition: number;
  username: string;
};

export type MediaType = 'image' | 'video';

export type PostMedia = {
  type: MediaType;
  url: string;
  /** A photo that the composer has cropped: the file on the phone. */
  croppedUrl?: string;
  thumbnail?: string;
  /** Each photo or video has a post record of its own, for its own reactions and comments. */
  context_id?: Id;
  /** Stands in for a missing `context_id`. */
  _id?: Id;
  /** The post that takes the reactions and comments, if it is another one. */
  postcard_id?: Id;
};

export type Postcard = {
  _id: Id;
  user_id: Id;
  username: string;
  user_display_name: string;
  user_fullname: string;
  user_image: string;
  /** 1 shows the badge. */
  verified_user?: number;
  createdAt: string;
  location?: string;
  privacy: 'Public' | 'Private';
  /** May hold paragraph, bold, line-break and anchor tags. */
  text: string;
  tagged_users?: MentionTag[];
  /** "link" marks a link post. */
  medias_type?: string;
  og_description?: string;
  og_image?: string;
  medias?: PostMedia[];
  shared_postcard?: Postcard | { _source: Postcard };
  /** "Postcard image" and "Postcard video" mark a single photo or video that was shared, at `url`. */
  context_type?: string;
  url?: string;
  news_share_text?: string;
  caption_tags?: MentionTag[];
  is_news_post?: boolean;
  like_count: number;
  dislike_count: number;
  hottake_count: number;
  share_count: number;
  comment_count: number;
  report_count?: number;
  is_liked: boolean;
  is_disliked: boolean;
  is_hottake: boolean;
};

export type Reaction = 'like' | 'dislike' | 'hottake';

/** A post as the server sends it: any field may be missing, or not what it should be. */
export type SentPostcard = { [Field in keyof Postcard]?: unknown };

/** The reports that were filed against a post or a fan zone. */
export type ReportEntry = {
  reported_details: {
    user_display_name: string;
    username: string;
    user_image?: string;
    selectedReason: string;
    reason: string;
  }[];
};

type Remark = {
  _id: Id;
  text: string;
  tagged_users?: MentionTag[];
  user_id: Id;
  username: string;
  user_display_name: string;
  user_image: string;
  createdAt: string;
  like_count: number;
  is_liked: boolean;
};

export type Comment = Remark & { post_id: Id; reply_count: number };

export type Reply = Remark & { user_fullname: string };

/** A comment with its latest reply. A reply without `user_fullname` stands for none. */
export type CommentEntry = { _id: Id; comment: Comment; reply: Partial<Reply> };

export type CustomFeed = { _id: Id; name: string; accounts?: UserRow[] };

// Fan zones, news, videos

export type FanZone = {
  _id: Id;
  name: string;
  privacy: 'Public' | 'Private';
  cover_picture?: string;
  is_official?: boolean;
  followers?: Id[];
  channel_name?: string;
  isFav?: boolean;
  description?: string;
  league?: string;
  owner_id?: Id;
  owner_name?: string;
  owner_uname?: string;
  owner_image?: string;
  follow_requests?: Id[];
  /** The zone's chat group, absent until it exists. */
  chat_info?: ChatGroup;
};

/** A group as the chat service knows it. */
export type ChatGroup = {
  guid: string;
  name: string;
  /** A user name. */
  owner: string;
  type?: string;
  icon?: string;
  membersCount?: number;
  scope?: string;
  hasJoined?: boolean;
};

/** Somebody who asks to follow a private zone. */
export type ZoneFollowRequest = {
  _id: Id;
  zone_id: Id;
  req_user_id: Id;
  req_user_name: string;
  req_user_username: string;
  req_user_image?: string;
};

/** A teammate who can be invited into a zone. */
export type ZoneCandidate = UserRow & { is_member?: boolean; received_invite?: boolean };

/** The name and the picture of the zone come as one-element lists. */
export type ZoneInvitation = {
  _id: Id;
  zone_id: Id;
  zone_name: string[];
  zone_image?: string[];
  from_id: Id;
  from_name: string;
  status: 'Pending' | 'Accepted' | 'Rejected';
};

export type NewsItem = {
  _id: Id;
  title: string;
  content: string;
  /** A short tag, such as the league. */
  game: string;
  image?: string;
  thumbnail_image?: string;
  original_source?: string;
  time_ago: string;
};

export type TvVideo = {
  _id: Id;
  title: string;
  video_thumbnail?: string;
  /** An HLS playlist. */
  output_video: string;
  orientation?: string;
  viewed_users_count: number;
  like_count: number;
  dislike_count: number;
  comment_count: number;
  user_liked: boolean;
  user_disliked: boolean;
};

/** What people vote for in the campaign. */
export type VoteCandidate = { _id: Id; title: string; voted_users?: Id[] };

export type GalleryItem = { _id: Id; url: string; url_medium?: string; thumbnail?: string };

// Notifications

export type NotificationItem = {
  _id: Id;
  /** Chooses the row's buttons. */
  activity: string;
  /** Chooses where a tap leads. */
  context_type: string;
  context_id: Id;
  message: string;
  createdAt: string;
  viewed: boolean;
  created_user: Id;
  created_user_name: string;
  created_username: string;
  created_display_name?: string;
  /** Stands in for a missing `created_display_name`. */
  created_user_display_name?: string;
  created_user_image?: string;
  /** Stands in for a missing `created_user_image`. */
  picture?: string;
  zone_id?: Id;
  zone_name?: string;
  zone_image?: string;
};

/** A push message as the push service delivers it. */
export type PushMessage = {
  notification?: { title?: string; body?: string };
  data?: {
    context_type?: string;
    activity?: string;
    context_id?: Id;
    _id?: Id;
    created_user_name?: string;
  };
};

/** What the server tells the app by socket. */
export type SocketEvents = {
  /** To the person whose things are concerned. */
  updateNotificationAction: { data: NotificationItem };
  /** To everybody: a post's like, comment or share. */
  commonNotifications: { activity: string; context_id: Id };
  unseenNotificationsCount: { data: number };
  /** The person's new post is ready. */
  snackBarNotification: { message: string };
  notificationAction: { activity: string; details: { zone_id: Id } };
};
