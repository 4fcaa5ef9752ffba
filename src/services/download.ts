import { log } from '../platform/log';
import { isWebAddress } from '../platform/openLink';
import { cacheFile, saveFile } from '../platform/saveFile';
import { showSystemAlert } from '../platform/systemAlert';
import { showSnackbar } from './snackbar';

/**
 * The name for a file from somebody else. It can't choose a folder or hide its ending, and a long one is cut
 * in the middle.
 */
export function safeName(name: string) {
  const [last = ''] = name.split(/[/\\]/).slice(-1);
  return (
    last
      // Marks that turn the writing direction would disguise the ending.
      .replace(/[\p{Cc}\u200e\u200f\u202a-\u202e\u2066-\u2069]/gu, '')
      .replace(/^[\s.]+/, '')
      .trimEnd()
      // File systems take 255 bytes, and an emoji has four: 60 signs are left.
      .replace(/^(.{39}).{2,}(.{20})$/su, '$1…$2') || 'file'
  );
}

async function download(save: typeof saveFile, address: string, name: string, done: string) {
  if (!isWebAddress(address)) return;
  try {
    if (await save(address, safeName(name))) showSystemAlert(done);
  } catch (failure) {
    log('A file was not saved:', failure);
    showSnackbar('The file could not be saved.');
  }
}

/** Saves a file that somebody has sent, and says so, or that it can't. */
export const downloadFile = (address: string, name: string) =>
  download(saveFile, address, name, 'File Downloaded');

export const downloadAudio = (address: string) =>
  download(cacheFile, address, 'audio.mp3', 'Audio Downloaded');
