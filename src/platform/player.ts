import { createAudioPlayer } from 'expo-audio';

import { setAudioMode } from './audioMode';
import { log } from './log';
import { releaseAudioFocus, hasAudioFocus, requestAudioFocus } from './audioFocus';

export type PlayerNews = 'playing' | 'paused' | 'ended' | 'failed';
export type Player = ReturnType<typeof openPlayer>;

/** Plays the sound at an address, and reports changes, also when something else pauses it. */
export function openPlayer(address: string, tell: (news: PlayerNews) => void) {
  const player = createAudioPlayer(address);
  let wasPlaying = false;
  const listening = player.addListener('playbackStatusUpdate', (now) => {
    const hasChanged = now.playing !== wasPlaying;
    wasPlaying = now.playing;
    if (now.error) tell('failed');
    else if (now.didJustFinish) tell('ended');
    else if (hasChanged) tell(now.playing ? 'playing' : 'paused');
  });
  /** From "play" to "pause". A phone may stop it in between, and let it go on. */
  let isOn = false;
  const pause = () => {
    releaseAudioFocus(pause);
    // On an iPhone that ends the sound of a video, too.
    if (isOn) player.pause();
    isOn = false;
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
      requestAudioFocus(pause);
      await setAudioMode(true);
      if (!hasAudioFocus(pause)) return;
      isOn = true;
      try {
        player.play();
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
