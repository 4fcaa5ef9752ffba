import type { Id } from '../records';
import type { PageOf } from './lists';

/** Null and an empty list stay out of the address; an empty text goes along. */
export type NewsQuery = PageOf & {
  sport: string | string[];
  teamNames: string;
  teamCodes: number | string;
  excluded_news_id?: null;
  /** While it is "true" the server may choose whose news they are. */
  initialLoading: 'true' | 'false';
};

export type OneVideo = { varnoTv: Id };
