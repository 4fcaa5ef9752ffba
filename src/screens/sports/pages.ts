import { Favourites } from './Favourites';
import { PlayerProfile } from './PlayerProfile';
import { PlayersList } from './PlayersList';
import { ScheduleList } from './ScheduleList';
import { TeamProfile } from './TeamProfile';

export const sportsPages = {
  Favorites: Favourites,
  PlayerProfile,
  PlayersList,
  ScheduleList,
  TeamProfile,
};
