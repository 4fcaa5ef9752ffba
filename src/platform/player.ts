import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import { log } from './log';

export type PlayerNews = 'playing' | 'paused' | 'ended' | 'failed';
export type Player = ReturnType<typeof openPlayer>;

let mode = Promise.resolve();
/**
 * What a person has chosen to hear is heard on a silenced phone, too, and music waits for it. Neither
 * holds for the sounds that the app makes by itself.
 */
const setMode = (isChosen: boolean) =>
  (mode = mode
    .then(() =>
      setAudioModeAsync({
        playsInSilentMode: isChosen,
        interruptionMode: isChosen ? 'doNotMix' : 'mixWithOthers',
      }),
    )
    .catch((failure) => log('Audio error:', failure)));

/** Plays the sound at an address, and tells what becomes of it, also by somebody else's doing. */
export function openPlayer(address: string, tell: (news: PlayerNews) => void) {
  const player = createAudioPlayer(address);
  let isWanted = false;
  let wasPlaying = false;
  const listening = player.addListener('playbackStatusUpdate', (now) => {
    const hasChanged = now.playing !== wasPlaying;
    wasPlaying = now.playing;
    if (now.error) tell('failed');
    else if (now.didJustFinish) tell('ended');
    else if (hasChanged) tell(now.playing ? 'playing' : 'paused');
  });
  const pause = () => {
    isWanted = false;
    player.pause();
    setMode(false);
    tell('paused');
  };

  return {
    /** In seconds. Nothing until it is known. */
    length: () => player.duration || 0,
    place: () => player.currentTime,
    // Without the zeros an iPhone would only come near.
    seekTo: (seconds: number) =>
      player.seekTo(seconds, 0, 0).catch((failure) => log('No such place:', failure)),
    mute: (isMuted: boolean) => void (player.muted = isMuted),
    async play() {
      isWanted = true;
      await setMode(true);
      try {
        if (isWanted) player.play();
      } catch (failure) {
        // Such as during a call.
        log('No sound:', failure);
        tell('paused');
      }
    },
    pause,
    release() {
      listening.remove();
      pause();
      player.remove();
      player.release();
    },
  };
}
