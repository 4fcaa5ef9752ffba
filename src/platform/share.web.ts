import { log } from './log';
import type { Shared } from './share';

/** Browsers without a sheet of their own get the text into the clipboard. */
export async function share({ message, subject }: Shared) {
  try {
    if (navigator.share) await navigator.share({ text: message, title: subject });
    else await navigator.clipboard.writeText(message);
  } catch (failure) {
    log('Nothing was shared:', failure);
  }
}
