import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import Share from 'react-native-share';

/** Anything but a 2xx answer is a failure. */
async function load(address: string, name: string) {
  // Files of one name may come at the same time.
  const folder = new Directory(Paths.cache, randomUUID());
  folder.create();
  try {
    return await File.downloadFileAsync(address, new File(folder, name));
  } catch (failure) {
    // It may be incomplete.
    folder.delete();
    throw failure;
  }
}

/** Into the app's own cache. */
export async function cacheFile(address: string, name: string) {
  await load(address, name);
  return true;
}

/** The phone's library of photos and videos refuses all other files. */
const isForLibrary = (name: string) => /\.(gif|heic|jpe?g|png|webp|m4v|mov|mp4)$/i.test(name);

/** An iPhone's and Android's word for a question that somebody has closed. */
const isCancelled = ({ code }: { code?: string }) => /CANCELLED$/.test(code ?? '');

/**
 * Photos and videos go among the phone's own ones, if the person lets us; other files where the person
 * says. Whoever closes that question keeps nothing: the answer is false then.
 */
export async function saveFile(address: string, name: string) {
  const mayAdd = isForLibrary(name) && (await requestPermissionsAsync(true)).granted;
  const file = await load(address, name);
  try {
    if (mayAdd) await Asset.create(file.uri);
    else if (Platform.OS === 'ios') await Share.open({ url: file.uri, saveToFiles: true });
    else await putInFolder(file);
    return true;
  } catch (failure) {
    if (isCancelled(failure as object)) return false;
    throw failure;
  } finally {
    file.parentDirectory.delete();
  }
}

/** Where the question for a folder begins. By itself it does in "Download", which Android lets nobody choose. */
const DOCUMENTS = 'content://com.android.externalstorage.documents/document/primary%3ADocuments';

/** A new file each time: nothing that bears the same name is lost. */
async function putInFolder(file: File) {
  const folder = await Directory.pickDirectoryAsync(DOCUMENTS);
  // Any other type would get an ending of its own.
  const saved = folder.createFile(file.name, file.type || 'application/octet-stream');
  saved.write(await file.bytes());
}
