import type { Id } from './id';
import type { UserRow } from './people';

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
  /** The fan zone where it was written. */
  zone_id?: Id;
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

export type CustomFeed = { _id: Id; name: string; accounts?: UserRow[] };

// Comments

/** Whatever somebody has said under something. */
export type CommentOrReply = {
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

export type Comment = CommentOrReply & { post_id: Id; reply_count: number };

export type Reply = CommentOrReply & { user_fullname: string };

/** A comment with its latest reply. A reply without `user_fullname` stands for none, too. */
export type CommentEntry = { _id: Id; comment: Comment; reply?: Partial<Reply> };
