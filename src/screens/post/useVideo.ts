import { useEventListener } from 'expo';
import { useVideoPlayer } from 'expo-video';
import { useEffect, useState } from 'react';

import { useTimeouts } from '../../components/useTimeouts';
import { onNetworkState } from '../../platform/network';
import { useAudioFocus } from '../../platform/audioFocus';
import { useInterruption } from './useInterruption';

export type Video = ReturnType<typeof useVideo>;

type VideoOptions = {
  isInFront?: boolean;
  /** Nothing but the viewer starts it, no matter what becomes of the connection. */
  waitsForViewer?: boolean;
};

/** A video that plays while it is in front, and starts anew when it comes back. */
export function useVideo(
  address: string,
  { isInFront = true, waitsForViewer = false }: VideoOptions = {},
) {
  const [isPaused, setIsPaused] = useState(waitsForViewer);
  const [hasEnded, setHasEnded] = useState(false);
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [elapsed, setElapsed] = useState(0);
  /** Nothing until it is known. */
  const [duration, setDuration] = useState(0);
  const { after } = useTimeouts();

  const player = useVideoPlayer(address, (created) => {
    created.timeUpdateEventInterval = 0.25;
    created.audioMixingMode = 'auto';
  });

  const plays = isInFront && !isPaused;
  useEffect(() => {
    if (plays) player.play();
    else player.pause();
  }, [player, plays]);
  useAudioFocus(plays, () => setIsPaused(true));
  useInterruption(player, plays, () => setIsPaused(true));

  // Not at once: it may still be sliding away.
  useEffect(() => {
    if (isInFront) return;
    const timer = setTimeout(() => void (player.currentTime = 0), 500);
    return () => clearTimeout(timer);
  }, [player, isInFront]);

  const seekTo = (seconds: number) => {
    const place = Math.min(Math.max(0, seconds), duration);
    // eslint-disable-next-line react-hooks/immutability -- this is how the player seeks
    player.currentTime = place;
    // A paused player doesn't tell of it.
    setElapsed(place);
  };
  const resume = () => {
    setIsPaused(false);
    setHasEnded(false);
  };

  useEventListener(player, 'sourceLoad', (loaded) => {
    setIsLoading(false);
    setDuration(loaded.duration || 0);
  });
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    setIsLoading(false);
    // While a thumb is dragged, it says which time shows.
    if (plays) setElapsed(currentTime);
    // Browsers don't report the load.
    setDuration(player.duration || 0);
  });
  useEventListener(player, 'playToEnd', () => {
    setIsPaused(true);
    setHasEnded(true);
    after(500, () => seekTo(0));
  });
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') setHasFailed(true);
  });

  // The video goes on whenever the connection has changed.
  useEffect(() => (waitsForViewer ? undefined : onNetworkState(resume)), [waitsForViewer]);

  return {
    player,
    isPaused,
    hasEnded,
    isLoading,
    hasFailed,
    elapsed,
    duration,
    remaining: Math.max(0, duration - elapsed),
    seekTo,
    resume,
    pause: () => setIsPaused(true),
    showTime: (seconds: number) => setElapsed(seconds),
    playFrom: (seconds: number) => {
      seekTo(seconds);
      resume();
    },
    toggle: () => {
      setIsPaused((paused) => !paused);
      setHasEnded(false);
    },
  };
}
