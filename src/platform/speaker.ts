import { useEffect, useEffectEvent } from 'react';

/** Silences a voice message or a video: something that a person has chosen to hear. */
type Pause = () => void;

let speaker: Pause | undefined;
let isHushed = false;

export const isAnybodySpeaking = () => speaker !== undefined;
export const isSpeaking = (pause: Pause) => speaker === pause;

/** Only one speaks at a time. Whoever was silenced goes on with the next press. */
export function speak(pause: Pause) {
  if (speaker !== pause) speaker?.();
  speaker = pause;
  if (isHushed) pause();
}

export function forget(pause: Pause) {
  if (speaker === pause) speaker = undefined;
}

/** For a call. Until it is over, nothing begins by itself either, such as a video after a change of network. */
export function hush() {
  speaker?.();
  speaker = undefined;
  isHushed = true;
  return () => void (isHushed = false);
}

/** For a video, as long as it is heard. */
export function useSpeaker(isHeard: boolean, pause: Pause) {
  const silence = useEffectEvent(pause);
  useEffect(() => {
    if (!isHeard) return;
    const fallSilent = () => silence();
    speak(fallSilent);
    return () => forget(fallSilent);
  }, [isHeard]);
}
