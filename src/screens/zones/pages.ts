import { AddFavZones } from './AddFavZones';
import { Fanzone } from './Fanzone';
import { FanzoneGallery } from './FanzoneGallery';
import { MyFavZone } from './MyFavZone';

export const zonesPages = {
  AddFavZones,
  Fanzone,
  FanzonePhotos: FanzoneGallery,
  MyFavZone,
};
