import { log } from '../platform/log';
import * as platform from '../platform/share';
import { showSnackbar } from './snackbar';

/** Shares a text as the phone or browser can. A copy shows nothing, so a snackbar does. */
export async function share(text: platform.Shared) {
  try {
    if ((await platform.share(text)) === 'clipboard') showSnackbar('Copied to clipboard');
  } catch (failure) {
    log('Nothing was shared:', failure);
    showSnackbar('This can’t be shared here');
  }
}
