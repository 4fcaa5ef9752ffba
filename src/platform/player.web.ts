import { log } from './log';
import type { PlayerNews } from './player';
import { releaseAudioFocus, requestAudioFocus } from './audioFocus';

const finite = (seconds: number) => (Number.isFinite(seconds) ? seconds : 0);

/** Plays the sound at an address, and reports changes, also when something else pauses it. */
export function openPlayer(address: string, tell: (news: PlayerNews) => void) {
  const audio = new Audio(address);
  const gone = new AbortController();
  const on = (event: string, news: PlayerNews) =>
    audio.addEventListener(event, () => tell(news), { signal: gone.signal });
  on('playing', 'playing');
  on('pause', 'paused');
  on('ended', 'ended');
  on('error', 'failed');
  audio.addEventListener('loadedmetadata', () => {
    if (Number.isFinite(audio.duration)) return;
    // A recording often doesn't state its length. The browser finds it on a trip to the end.
    audio.addEventListener('durationchange', () => (audio.currentTime = 0), { once: true });
    audio.currentTime = Number.MAX_SAFE_INTEGER;
  });
  const pause = () => {
    releaseAudioFocus(pause);
    audio.pause();
  };

  return {
    length: () => finite(audio.duration),
    place: () => finite(audio.currentTime),
    async seekTo(seconds: number) {
      audio.currentTime = seconds;
    },
    mute: (isMuted: boolean) => void (audio.muted = isMuted),
    async play() {
      requestAudioFocus(pause);
      try {
        await audio.play();
      } catch (failure) {
        log('No sound:', failure);
        tell('paused');
      }
    },
    pause,
    release() {
      gone.abort();
      pause();
      // Else it would go on loading.
      audio.removeAttribute('src');
      audio.load();
    },
  };
}
