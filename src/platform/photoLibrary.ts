import { Asset, requestPermissionsAsync } from 'expo-media-library';

import { log } from './log';

/** Puts what the camera took among the phone's own photos, if the person lets us. */
export async function saveToPhotoLibrary(uri: string) {
  try {
    const { granted } = await requestPermissionsAsync(true);
    if (granted) await Asset.create(uri);
  } catch (failure) {
    log('A photo or video was not kept:', failure);
  }
}
