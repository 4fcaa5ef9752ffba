import type { Id, Sport, TrophyAlbum } from '../records';
import type { FilePart } from './files';
import type { PageOf } from './lists';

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

// Sports history

export type AlbumType = TrophyAlbum['type'];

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
