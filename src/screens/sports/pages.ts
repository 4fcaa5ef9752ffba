import { PlayerProfile } from './PlayerProfile';
import { PlayersList } from './PlayersList';
import { ScheduleList } from './ScheduleList';
import { TeamProfile } from './TeamProfile';

export const sportsPages = {
  PlayerProfile,
  PlayersList,
  ScheduleList,
  TeamProfile,
};
