import { useEffect, useEffectEvent } from 'react';

/** Pauses a voice message or a video that a person has started. */
type Pause = () => void;

let focused: Pause | undefined;
let isHushed = false;

export const isAudioFocusTaken = () => focused !== undefined;
export const hasAudioFocus = (pause: Pause) => focused === pause;

/** Only one sound plays at a time. A paused one goes on with the next press. */
export function requestAudioFocus(pause: Pause) {
  if (focused !== pause) focused?.();
  focused = pause;
  if (isHushed) pause();
}

export function releaseAudioFocus(pause: Pause) {
  if (focused === pause) focused = undefined;
}

/** For a call. Until it is over, nothing begins by itself either, such as a video after a change of network. */
export function muteAll() {
  focused?.();
  focused = undefined;
  isHushed = true;
  return () => void (isHushed = false);
}

/** For a video, as long as it is heard. */
export function useAudioFocus(isHeard: boolean, pause: Pause) {
  const silence = useEffectEvent(pause);
  useEffect(() => {
    if (!isHeard) return;
    const fallSilent = () => silence();
    requestAudioFocus(fallSilent);
    return () => releaseAudioFocus(fallSilent);
  }, [isHeard]);
}
