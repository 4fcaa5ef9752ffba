import { FullScreenVideoPlayer } from './FullScreenVideoPlayer';

export const postPages = {
  FullScreenVideo: FullScreenVideoPlayer,
};
