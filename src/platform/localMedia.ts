import type { TurnedOff } from './callView';
import { log } from './log';

/** For the browser's half of the call view. */

export type MediaKind = 'audio' | 'video';
export type LocalMedia = ReturnType<typeof openLocalMedia>;

/**
 * One's own microphone and camera during a call. The browser asks the person first. `changed` hears when one of
 * them is turned on or off, or can't be had.
 */
export function openLocalMedia(before: TurnedOff, changed: () => void) {
  const isOff = { ...before };
  const stream = new MediaStream();
  /** Refused, in use elsewhere, or not there. */
  const missing = new Set<MediaKind>();
  let isClosed = false;

  /** What the person wants the others to get. The browser may still be asking. */
  const isWanted = (kind: MediaKind) => !isOff[kind] && !missing.has(kind);
  const trackOf = (kind: string) => stream.getTracks().find((track) => track.kind === kind);
  const stop = (track: MediaStreamTrack) => {
    track.stop();
    stream.removeTrack(track);
  };

  async function start(...kinds: MediaKind[]) {
    try {
      const started = await navigator.mediaDevices.getUserMedia({
        audio: kinds.includes('audio'),
        video: kinds.includes('video') && { facingMode: 'user' },
      });
      for (const track of started.getTracks()) add(track);
    } catch (failure) {
      log(`No ${kinds}:`, failure);
      // A camera that is blocked or in use must not cost the microphone.
      if (kinds.length > 1 && !isClosed) for (const kind of kinds) await start(kind);
      else for (const kind of kinds) missing.add(kind);
    }
    if (!isClosed) changed();
  }

  function add(track: MediaStreamTrack) {
    const kind = track.kind as MediaKind;
    missing.delete(kind);
    // One may have hung up or pressed again before the browser's question was answered.
    if (isClosed || trackOf(kind) || (kind === 'video' && isOff.video)) return track.stop();
    track.enabled = !isOff[kind];
    stream.addTrack(track);
    // Unplugged, or not allowed any more.
    track.onended = () => {
      stop(track);
      missing.add(kind);
      changed();
    };
  }

  return {
    stream,
    missing,
    start,
    trackOf,
    /** Sent to the others. */
    isOn: () => ({ audio: trackOf('audio')?.enabled === true, video: !!trackOf('video') }),
    isWanted,
    /** Returns what is off now. */
    toggle(kind: MediaKind): TurnedOff {
      isOff[kind] = isWanted(kind);
      const track = trackOf(kind);
      // The camera's light goes out. The microphone only falls silent: no first word may get lost.
      if (track && kind === 'video') stop(track);
      else if (track) track.enabled = !isOff[kind];
      else if (!isOff[kind]) start(kind);
      changed();
      return { ...isOff };
    },
    close() {
      isClosed = true;
      stream.getTracks().forEach(stop);
    },
  };
}
