import { openPage } from '../../../services/navigation';
import type { FanZone } from '../../../types/records';

/** Opens the form in which its owner changes a fan zone. */
export const editZone = ({ _id, name, privacy, description }: FanZone) =>
  openPage('CreateFanzone', {
    zone_id: _id,
    chosenName: name,
    chosenPrivacy: privacy,
    chosenDesc: description,
  });
