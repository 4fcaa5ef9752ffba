import { openPage } from '../../../services/navigation';
import type { FanZone } from '../../../types/records';

/** Opens the form in which its owner changes a fan zone. */
export const editZone = ({ _id, name, privacy, description, league, channel_name }: FanZone) =>
  openPage('CreateFanzone', {
    zone_id: _id,
    chosenName: name,
    chosenPrivacy: privacy,
    chosenDesc: description,
    chosenLeague: league,
    chosenTeam: channel_name,
  });
