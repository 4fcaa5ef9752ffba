import { CropPostImageScreen } from './CropPostImageScreen';
import { ImagesEditAddPost } from './ImagesEditAddPost';

export const mediaPages = {
  CropPostImageScreen,
  ImagesEditAddPost,
};
