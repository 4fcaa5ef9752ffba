import { AddFavZones } from './AddFavZones';
import { Fanzone } from './Fanzone';
import { FanzoneDetails } from './FanzoneDetails';
import { FanzoneFacts } from './FanzoneFacts';
import { FanzoneGallery } from './FanzoneGallery';
import { MyFavZone } from './MyFavZone';

export const zonesPages = {
  AddFavZones,
  Fanzone,
  FanzoneDetails,
  FanzoneFacts,
  FanzonePhotos: FanzoneGallery,
  MyFavZone,
};
