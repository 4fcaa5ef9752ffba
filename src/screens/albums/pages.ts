import { AllGallery } from './AllGallery';
import { TrophyRoom } from './TrophyRoom';

export const albumsPages = { AllGallery, Trophyroom: TrophyRoom };
