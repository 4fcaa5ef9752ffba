import { upload } from '../../api/uploads';
import type { Picked } from '../../platform/pickMedia';

/**
 * Sends the photos and videos of a new post side by side, and gives them as the post wants them.
 * One that fails fails them all. Progress runs from 0 to 1.
 */
export function sendMedia(media: Picked[], onProgress: (part: number) => void) {
  const parts = media.map(() => 0);
  const send = async ({ url, name, type }: Picked, index: number) => {
    const link = await upload(url, name, (part) => {
      parts[index] = part;
      onProgress(parts.reduce((sum, each) => sum + each) / parts.length);
    });
    return { link, name, type };
  };
  return Promise.all(media.map(send));
}
