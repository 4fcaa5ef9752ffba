import type { Id } from './id';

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
