import { AddSportsHistory } from './AddSportsHistory';
import { AllGallery } from './AllGallery';
import { SportsHistory } from './SportsHistory';
import { SportsHistorySeeMore } from './SportsHistorySeeMore';
import { TrophyRoom } from './TrophyRoom';

export const albumsPages = {
  AddSportsHistory,
  AllGallery,
  SportHistory: SportsHistory,
  SportsHistorySeeMore,
  Trophyroom: TrophyRoom,
};
