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

export type Player = UserRow & { sportsdata_league: string; sportsdata_player_id: string };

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
  thumbnail?: string;
  /** Each photo or video has a post record of its own, for its own reactions and comments. */
  context_id?: Id;
};

export type Postcard = {
  _id: Id;
  user_id: Id;
  username: string;
  user_display_name: string;
  user_fullname: string;
  user_image: string;
  verified_user?: boolean;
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
  chat_info?: unknown;
};

export type ZoneInvitation = {
  _id: Id;
  zone_id: Id;
  zone_name: string;
  zone_image?: string;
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
  created_user_display_name?: string;
  created_user_image?: string;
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
