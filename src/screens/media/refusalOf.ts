import type { MediaSource, Picked } from '../../platform/pickMedia';

const UNREADABLE = 'A photo that can’t be read was left out.';
const TOO_LONG = 'The maximum video length is 2.5 minutes';
const TOO_LARGE = 'The maximum video upload size is 400 MB.';

/** In seconds. */
const LONGEST = 150;
/** In bytes. */
const LARGEST = { camera: 400_000_000, library: 400 * 1024 * 1024 };

/**
 * Why a photo or video can't be taken. The camera must say how long and how large a video is, the
 * library needn't.
 */
export function refusalOf({ type, isUnreadable, seconds, bytes }: Picked, source: MediaSource) {
  if (type !== 'video') return isUnreadable ? UNREADABLE : undefined;
  if (source === 'camera' && (!seconds || seconds > LONGEST)) return TOO_LONG;
  if (source === 'camera' && !bytes) return TOO_LARGE;
  return (bytes ?? 0) > LARGEST[source] ? TOO_LARGE : undefined;
}
