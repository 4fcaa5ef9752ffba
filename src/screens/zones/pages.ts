import { Fanzone } from './Fanzone';
import { FanzoneGallery } from './FanzoneGallery';

export const zonesPages = {
  Fanzone,
  FanzonePhotos: FanzoneGallery,
};
