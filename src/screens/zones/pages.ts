import { AddFavZones } from './AddFavZones';
import { CreateFanZone } from './CreateFanZone';
import { Fanzone } from './Fanzone';
import { FanzoneDetails } from './FanzoneDetails';
import { FanzoneFacts } from './FanzoneFacts';
import { FanzoneFollowersList } from './FanzoneFollowersList';
import { FanzoneGallery } from './FanzoneGallery';
import { InviteTeammateList } from './InviteTeammateList';
import { MyFavZone } from './MyFavZone';

export const zonesPages = {
  AddFavZones,
  CreateFanzone: CreateFanZone,
  Fanzone,
  FanzoneDetails,
  FanzoneFacts,
  FanzoneFollowersList,
  FanzonePhotos: FanzoneGallery,
  InviteTeammateList,
  MyFavZone,
};
