/*
 * Gathers the media screens into one object, each keyed by its route name.
 */
import { CropPostImageScreen } from './CropPostImageScreen';
import { EditProfileCoverImage } from './EditProfileCoverImage';
import { ImagesEditAddPost } from './ImagesEditAddPost';

export const mediaPages = {
  CropPostImageScreen,
  EditProfileCoverImage,
  ImagesEditAddPost,
};
