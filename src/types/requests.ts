import type {
  AuthTokens,
  Comment,
  FanZone,
  GalleryItem,
  Id,
  League,
  MediaType,
  MentionTag,
  NewsItem,
  Postcard,
  ProfilePermissions,
  Role,
  SignedInUser,
  Sport,
  UserProfile,
} from './records';

/** What requests send, and what replies hold under `data`, where more than one place names it. */

// Replies

export type Result<Value> = { result: Value };
export type List<Row> = Result<Row[]>;
/** A list that lies one step deeper, as feeds and account searches have it. */
export type DeepList<Row> = Result<{ data: Row[] }>;
/** A page of somebody's profile, with the areas that its owner shows to the viewer. */
export type OfProfile<Value> = Result<Value> & { permission: ProfilePermissions };

export type SignIn = { response: { token: AuthTokens; user: SignedInUser } };
export type UploadPlace = {
  /** The file's address for good. */
  url: string;
  /** The query with which the file may be sent there. */
  sasToken: string;
};

// Lists

export type PageOf = { page: number; perPage: number };
export type PageOfUser = PageOf & { user: Id };

// People

export type LogInForm = {
  email: string;
  password: string;
  device_token?: string;
  device_type: string;
};

export type SocialLogIn = {
  email: string;
  name: string;
  platform: 'google' | 'facebook' | 'apple';
  device_token?: string;
  device_type: string;
  socialToken: string;
};

/** What Google, Facebook or Apple tells about a person who signs in there. */
export type SocialIdentity = Pick<SocialLogIn, 'name' | 'socialToken'> & { email?: string };
/** Asks a provider who the person is. A failed sign-in throws. */
export type SocialSignIn = (
  /** The person has answered; what follows only takes its time. */
  onAnswer: () => void,
) => Promise<SocialIdentity | 'cancelled' | 'in progress'>;

export type SignUpForm = {
  name: string;
  email: string;
  password: string;
  role: Exclude<Role, 'zazarazoveriz'>;
  /** "1" asks for the check that a page account needs. */
  verify: '0' | '1';
  display_name?: string;
  message?: string;
  sport?: Id;
};

export type OneUser = { user: Id };

/** A file as a form takes it: the browser's own, or a phone's by its address. */
export type FilePart = Blob | { uri: string; name: string; type: string };

/** The edited fields. An empty picture removes the one that stands. */
export type ProfileEdit = Partial<
  Omit<UserProfile, '_id' | 'username' | 'role' | 'picture' | 'cover_photo'>
> & { profile?: ''; cover?: '' };
/** Travels as a multipart form. */
export type ProfilePicture = { profile: FilePart } | { cover_image: FilePart };

export type PrivacySettings = Record<
  'general' | 'account' | 'gallery' | 'favourites' | 'timeline' | 'teammates' | 'sportshistory',
  'Public' | 'Private'
> & { commentsnofication: 'All' | 'Teammates' | 'None' };

// Favourites and sports data

export type NewFavourites = {
  type: 'Sport' | 'Team' | 'Celebrity' | 'Media';
  /** One account, or the picked rows. */
  id: Id | Pick<Sport, '_id' | 'name'>[] | { id: Id }[];
};

export type TeamQuery = PageOf & { role: 'team'; leagues?: string[] };
export type TeamSelection = PageOf & {
  role: 'team';
  leagues: string[];
  conferences: { id: Id; name: string; league: string }[];
};
export type PlayerQuery = PageOf & {
  teams: Id[];
  excludes?: Id[];
  sortBy: 'name' | '_id';
  sortOrder: 1 | -1;
};
export type AccountSearch = PageOf & { role: 'team' | 'celebrity'; keyword: string };

/** Empty or null filters stay out of the address. */
export type NewsQuery = PageOf & {
  sport: string | string[];
  teamNames: string;
  teamCodes: number | string;
  excluded_news_id?: null;
  /** While it is "true" the server may choose whose news they are. */
  initialLoading: 'true' | 'false';
};

// Sports history

export type AlbumType = '1' | '2' | '3' | '4';
export type SportsHistoryQuery = Partial<PageOf> & {
  user: Id;
  /** Null asks for the start of every album, none for the entries by their kind. */
  type?: AlbumType | null;
};
/** Travels as a multipart form. */
export type FandomForm = {
  title: string;
  description: string;
  type?: AlbumType;
  image?: FilePart[];
};

// Posts

export type OnePost = { postcard: Id };
export type FeedQuery = PageOf & { feed?: Id; sort?: string };

export type NewPost = {
  postArray: { link: string; thumbnail?: string; name: string; type: MediaType }[];
  privacy: Postcard['privacy'];
  location: string;
  tags: MentionTag[];
  /** Empty for the home plate. */
  zone_id: Id;
  ogDescription?: string;
  ogImage?: string;
  linkUrl?: string;
  text: string;
  type: '' | 'link';
};

/** "homeplate", fan zones, or both. */
type Destinations = ('homeplate' | Id)[];

export type PostShare = OnePost & {
  text: string;
  privacy: Postcard['privacy'];
  tags: MentionTag[];
  shareId: Destinations;
};
export type NewsShare = {
  news: NewsItem & { news_share_text?: string; is_news_post?: 1 };
  shareId: Destinations;
  tags?: MentionTag[];
};

export type TimelineQuery = PageOfUser & {
  filter: 'own' | 'all';
  favourites: { Celebrity: Id[]; Sport: Id[]; Team: Id[] };
};

export type Report = {
  reason: string;
  /** The label of the reason that was chosen. */
  selectedReason: string;
};

// Comments

type Words = { tags: MentionTag[] };
export type NewComment = Words & { comment: string };
export type NewReply = Words & { reply: string; comment: Id };
/** Comments of short videos are liked at the same address. */
export type CommentLike = { comment: Id; section?: 'varnotv' };
export type CommentWithPost = Pick<Comment, 'post_id'>;

// Fan zones

export type OneZone = { zone_id: Id };
export type ZoneListQuery = PageOf & { league: string; channel_id: Id; searchTerm: string };
export type ExploreQuery = PageOf & {
  league: string;
  channel_id: Id;
  zoneType: string;
  divisionName?: string;
};
export type LeagueTeamsQuery = PageOf & { searchTerm: string; league: string };

export type NewZone = {
  name: string;
  description: string;
  privacy: FanZone['privacy'];
  league: League;
  channel_id: Id;
  channel_name: string;
  zone_type: 'Team' | 'All Teams';
};

export type Gallery = {
  images: GalleryItem[];
  videos: GalleryItem[];
  imagesCount: number;
  videosCount?: number;
};
export type ZoneDetails = Gallery & {
  zoneDetail: FanZone;
  /** Some replies spell the total of videos this way. */
  videoCount?: number;
};
export type GalleryQuery = OneZone &
  ({ photoPage: number; photoPerPage: number } | { videoPage: number; videoPerPage: number });

export type Answer = { operation: 'accept' | 'reject'; request_id: Id; user_id: Id };

export type ZoneInvite = OneZone & {
  to_id: Id;
  to_name: string;
  zone_name: string;
  zone_image?: string;
};

// Short videos

export type OneVideo = { varnoTv: Id };
