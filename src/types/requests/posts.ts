import type { Comment, Id, MediaType, MentionTag, NewsItem, Postcard } from '../records';
import type { PageOf, PageOfUser } from './lists';

export type OnePost = { postcard: Id };

export type FeedQuery = PageOf & { feed?: Id; sort?: string };

export type TimelineQuery = PageOfUser & {
  filter: 'own' | 'all';
  favourites: { Celebrity: Id[]; Sport: Id[]; Team: Id[] };
};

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
