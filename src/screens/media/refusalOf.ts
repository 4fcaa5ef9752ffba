import type { MediaSource, Picked } from '../../platform/pickMedia';

const TOO_LONG = 'The maximum video length is 2.5 minutes';
const TOO_LARGE = 'The maximum video upload size is 400 MB.';

/** In seconds. */
const LONGEST = 150;
/** In bytes. */
const LARGEST = { camera: 400_000_000, library: 400 * 1024 * 1024 };

/** Why a video can't be taken. The camera must say how long and how large it is, the library needn't. */
export function refusalOf({ type, seconds, bytes }: Picked, source: MediaSource) {
  if (type !== 'video') return undefined;
  if (source === 'camera' && (!seconds || seconds > LONGEST)) return TOO_LONG;
  if (source === 'camera' && !bytes) return TOO_LARGE;
  return (bytes ?? 0) > LARGEST[source] ? TOO_LARGE : undefined;
}
