import type { VideoPlayer } from 'expo-video';
import { useEffect } from 'react';

/** A browser loads on, and keeps the element, until the source is taken away. */
export const useFreedPlayer = (player: VideoPlayer) =>
  useEffect(() => () => player.replace(null), [player]);
