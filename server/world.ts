import type {
  AthleticsEntry,
  BucketListTask,
  CustomFeed,
  FandomEntry,
  FanZone,
  Id,
  NewsItem,
  Postcard,
  Reaction,
  RelationFlags,
  SignedInUser,
  Team,
  TvVideo,
  UserProfile,
  ZoneInvitation,
} from '../src/types/records';
import type { AlbumType, PrivacySettings, Report } from '../src/types/requests';
import type { AthleteFacts } from './world/athletes';
import { makeWorld } from './world/make';
import type { Told } from './world/notifications';

/**
 * The server's data, in memory. It is the same at each start and after each reset. What a viewer may see of
 * it stands in `views.ts`.
 */

export type Person = Omit<UserProfile, keyof RelationFlags> &
  Pick<SignedInUser, 'email' | 'country' | 'status' | 'first_time_login' | 'official_zone_id'> &
  Partial<
    Pick<
      Team,
      | 'sportsdata_global_team_id'
      | 'sportsdata_sr_id'
      | 'sportsdata_team_code'
      | 'sportsdata_league'
    >
  > & {
    password: string;
    verified: number;
    privacy: PrivacySettings;
    /** Both sides have each other. */
    teammates: Set<Id>;
    /** Whom this person has asked to be teammates. */
    asked: Set<Id>;
    following: Set<Id>;
    /** Teams, athletes and media. */
    favourites: Set<Id>;
    blocked: Set<Id>;
    hiddenPosts: Set<Id>;
    feeds: CustomFeed[];
    notifications: Told[];
    unseen: number;
    /** Notifications are off. */
    isLeftInPeace: boolean;
    /** An athlete's. */
    facts?: AthleteFacts;
    /** A page account that nobody has checked yet. */
    isUnderReview?: boolean;
  };

/** One report for each person. */
export type Reports = (Report & { by: Id })[];

export type Post = Pick<
  Postcard,
  | '_id'
  | 'createdAt'
  | 'location'
  | 'privacy'
  | 'text'
  | 'tagged_users'
  | 'medias_type'
  | 'og_description'
  | 'og_image'
  | 'medias'
  | 'news_share_text'
  | 'caption_tags'
  | 'is_news_post'
> & {
  author: Id;
  /** The post that this one shares. */
  shares?: Id;
  zone?: Id;
  /** The post whose photo or clip this is. */
  partOf?: Id;
  reactions: Map<Id, Reaction>;
  /** People beyond the sample world. */
  crowd: number;
  reports: Reports;
};

/** A short video. */
export type Reel = Pick<
  TvVideo,
  '_id' | 'title' | 'orientation' | 'output_video' | 'video_thumbnail'
> &
  Pick<Post, 'author' | 'createdAt' | 'reactions' | 'crowd'> & { views: number };

/** A comment, or a reply to one. */
export type StoredComment = {
  _id: Id;
  /** The post or short video under which it stands. */
  post: Id;
  replyTo?: Id;
  author: Id;
  text: string;
  tagged_users: Postcard['tagged_users'];
  createdAt: string;
  likes: Set<Id>;
};

export type Zone = FanZone & {
  followers: Id[];
  follow_requests: Id[];
  /** The team's global id. */
  channel_id?: Id;
  /** Whose favourite it is. */
  favouriteOf: Set<Id>;
  reports: Reports;
};

export type Invitation = Pick<ZoneInvitation, '_id' | 'zone_id' | 'from_id' | 'status'> & {
  to: Id;
};

export type News = NewsItem & { team: Id; league: string };

/** Something in a trophy room. Without an album it shows in the sports history only. */
export type Entry = FandomEntry & { owner: Id; album?: AlbumType };

export type World = {
  people: Person[];
  /** Newest first, as all lists here. */
  posts: Post[];
  reels: Reel[];
  allComments: StoredComment[];
  zones: Zone[];
  invitations: Invitation[];
  news: News[];
  entries: Entry[];
  athletics: (AthleticsEntry & { owner: Id })[];
  tasks: (BucketListTask & { owner: Id })[];
};

const world: World = makeWorld();
export const { people, posts, reels, allComments, zones, invitations, news } = world;
export const { entries, athletics, tasks } = world;

export function resetWorld() {
  const next = makeWorld();
  for (const list of Object.keys(world) as (keyof World)[]) {
    world[list].splice(0, Infinity, ...(next[list] as never[]));
  }
}
