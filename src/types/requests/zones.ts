import type { FanZone, GalleryItem, Id, KnownZone, League } from '../records';
import type { PageOf } from './lists';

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

export type ZoneChanges = Partial<Pick<FanZone, 'name' | 'description' | 'privacy'>>;

export type Gallery = {
  images: GalleryItem[];
  videos: GalleryItem[];
  imagesCount: number;
  videosCount?: number;
};

export type ZoneDetails = Partial<Gallery> & {
  zoneDetail: KnownZone;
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
