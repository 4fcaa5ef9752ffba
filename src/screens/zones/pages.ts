import { Fanzone } from './Fanzone';
import { FanzoneGallery } from './FanzoneGallery';
import { MyFavZone } from './MyFavZone';

export const zonesPages = {
  Fanzone,
  FanzonePhotos: FanzoneGallery,
  MyFavZone,
};
