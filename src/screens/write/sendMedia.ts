import { upload, uploadPicture } from '../../api/uploads';
import type { Picked } from '../../platform/pickMedia';
import { SESSION_ENDED } from '../../services/failures';
import type { Store } from '../../store';
import {
  togglePostCooking,
  updateUploadMediaCount,
  updateUploadProgress,
} from '../../store/postCard';
import { pictureOf } from '../post/MediaStill';

type FileOnItsWay = { part: number; hasArrived: boolean };

/** Of all posts that are on their way: one strip above the feed counts them together. */
let files: FileOnItsWay[] = [];

/**
 * Sends the photos and videos of a new post side by side, and gives them as the post wants them, in
 * their order. One that fails fails them all. This belongs to no page: the writer reads on meanwhile.
 */
export async function sendMedia(store: Store, media: Picked[]) {
  const own = media.map((): FileOnItsWay => ({ part: 0, hasArrived: false }));
  const report = (index: number, news: Partial<FileOnItsWay>) => {
    Object.assign(own[index], news);
    tellStrip(store);
  };
  files = [...files, ...own];
  tellStrip(store);
  try {
    const sending = media.map(async (medium, index) => {
      const sent = await sendMedium(medium, (part) => report(index, { part }));
      report(index, { hasArrived: true });
      return sent;
    });
    return await Promise.all(sending);
  } catch (failure) {
    files = files.filter((file) => !own.includes(file));
    tellStrip(store);
    throw failure;
  }
}

/** A video without its still is a video all the same, but nobody posts it for who has left. */
function withoutStill(failure: unknown) {
  if (failure === SESSION_ENDED) throw failure;
  return undefined;
}

async function sendMedium(medium: Picked, onProgress: (part: number) => void) {
  const { name, type, thumbnail } = medium;
  const [link, still] = await Promise.all([
    upload(pictureOf(medium), name, onProgress),
    thumbnail ? uploadPicture(thumbnail, 'mediaItemThumbnail').catch(withoutStill) : undefined,
  ]);
  return { link, thumbnail: still, name, type };
}

function tellStrip({ dispatch, getState }: Store) {
  const { postCard: shown } = getState();
  const arrived = files.filter(({ hasArrived }) => hasArrived).length;
  if (arrived === files.length) {
    files = [];
    if (shown.postCooking) dispatch(togglePostCooking(false));
    return;
  }

  const totalMediaCount = files.length;
  const uploadingItemNumber = arrived + 1;
  const uploadProgress = files.reduce((sum, { part }) => sum + part, 0) / totalMediaCount;
  const isNewCount =
    shown.totalMediaCount !== totalMediaCount || shown.uploadingItemNumber !== uploadingItemNumber;
  // A phone tells of its progress far more often than anybody could see.
  const isFarther = Math.abs(uploadProgress - shown.uploadProgress) >= 0.01;

  if (isNewCount) dispatch(updateUploadMediaCount({ uploadingItemNumber, totalMediaCount }));
  if (isNewCount || isFarther) dispatch(updateUploadProgress({ uploadProgress }));
  if (!shown.postCooking) dispatch(togglePostCooking(true));
}
