/*
 * Maps the names of the sports pages to their components; a key equals its component's name except
 * for Favorites, which shows Favourites.
 */
import { Favourites } from './Favourites';
import { LockerRoomAddFavoriteTeams } from './LockerRoomAddFavoriteTeams';
import { PlayerProfile } from './PlayerProfile';
import { PlayersList } from './PlayersList';
import { ScheduleList } from './ScheduleList';
import { TeamProfile } from './TeamProfile';

export const sportsPages = {
  Favorites: Favourites,
  LockerRoomAddFavoriteTeams,
  PlayerProfile,
  PlayersList,
  ScheduleList,
  TeamProfile,
};
