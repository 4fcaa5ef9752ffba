import type { ReactNode } from 'react';

import type { Picked } from '../../platform/pickMedia';
import type { MentionTag, Postcard } from '../../types/records';
import type { NewPost } from '../../types/requests';

type PostDraft = {
  text: string;
  tags: MentionTag[];
  media: Picked[];
  /** What stands in the field for a web address. Without it the post has words of its own. */
  link?: string;
  privacy: Postcard['privacy'];
  /** Until somebody writes another, it is their country. */
  location?: string;
};

export const emptyPost: PostDraft = { text: '', tags: [], media: [], privacy: 'Public' };

/** What is particular to a text or to a link. */
export type Content = Omit<NewPost, 'postArray' | 'privacy' | 'location' | 'zone_id'>;

/** What both kinds of post are written with. */
export type WriterProps = {
  /** For which the draft is kept. */
  place: string;
  draft: PostDraft;
  keep: (change: (now: PostDraft) => PostDraft) => void;
  head: ReactNode;
  isSending: boolean;
  post: (content: Content) => void;
};
