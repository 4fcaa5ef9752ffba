import { useEvent } from 'expo';
import type { VideoPlayer } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';

/** A video also stops for a moment to jump or to begin anew. In milliseconds. */
const STAYS = 500;

/**
 * Tells when a video that should play has been stopped by the phone: for a call, or for whatever else wants
 * the sound. It doesn't go on by itself.
 */
export function useInterruption(player: VideoPlayer, shouldPlay: boolean, onStopped: () => void) {
  const isPlaying = useEvent(player, 'playingChange')?.isPlaying;
  const { status } = useEvent(player, 'statusChange', { status: player.status });
  const tell = useEffectEvent(onStopped);

  // One that waits for its next part is loading.
  const hasStopped = shouldPlay && isPlaying === false && status === 'readyToPlay';
  useEffect(() => {
    if (!hasStopped) return;
    // On a busy phone the news may come later than this.
    const timer = setTimeout(() => player.playing || tell(), STAYS);
    return () => clearTimeout(timer);
  }, [player, hasStopped]);
}
