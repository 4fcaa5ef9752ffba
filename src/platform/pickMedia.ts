import * as Picker from 'expo-image-picker';
import { Platform } from 'react-native';

import type { MediaType, PostMedia } from '../types/records';
import { cameraFileSince } from './cameraFile';
import { toJpeg } from './editPicture';
import { saveToPhotoLibrary } from './photoLibrary';
import { createVideoThumbnail } from './videoThumbnail';

export type MediaSource = 'camera' | 'library';

/** A file on the phone. It can be shown like the photo or video of a post that it may become. */
export type Picked = PostMedia & {
  name: string;
  /** Such as "image/png". */
  mimeType?: string;
  /** A damaged or empty picture. */
  isUnreadable?: boolean;
  bytes?: number;
  seconds?: number;
};

/** The time that an iPhone's own picker needs to close, doubled. In milliseconds. */
const PICKER_GONE = 1000;

/** An iPhone hands over what was picked before its picker has gone, and opens no window until it has. */
const pickerToGo = async () => {
  if (Platform.OS === 'ios') await new Promise((resolve) => setTimeout(resolve, PICKER_GONE));
};

/**
 * The chosen files: none if the person has closed the picker, undefined if the phone forbids it. At a
 * `quality` below 1 photos become smaller files.
 */
export async function pickMedia(
  source: MediaSource,
  type: MediaType,
  most: number,
  quality = 1,
): Promise<Picked[] | undefined> {
  const isCamera = source === 'camera';
  const { granted } = isCamera
    ? await Picker.requestCameraPermissionsAsync()
    : await Picker.requestMediaLibraryPermissionsAsync();
  if (!granted) return undefined;

  const open = isCamera ? Picker.launchCameraAsync : Picker.launchImageLibraryAsync;
  const { assets } = await open({
    mediaTypes: [type === 'image' ? 'images' : 'videos'],
    allowsMultipleSelection: !isCamera && most > 1,
    selectionLimit: most,
    quality,
    // An iPhone's own formats can't be seen on other phones.
    preferredAssetRepresentationMode:
      Picker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  if (!assets) return [];
  if (isCamera) assets.forEach(({ uri }) => saveToPhotoLibrary(uri));
  const files = assets.map((asset) => asPicked(asset, type));
  const [picked] = await Promise.all([Promise.all(files), pickerToGo()]);
  return picked;
}

/** What the camera has taken since `time`, if the phone ended the app before it came. */
export async function takenSince(time: number, type: MediaType) {
  const file = cameraFileSince(time);
  if (!file) return undefined;
  saveToPhotoLibrary(file.uri);
  return asPicked(file, type);
}

type Asset = Pick<Picker.ImagePickerAsset, 'uri'> & Partial<Picker.ImagePickerAsset>;

async function asPicked(
  { uri, mimeType, width, fileName, fileSize, duration }: Asset,
  type: MediaType,
): Promise<Picked> {
  // Many phones take photos of this kind, and most browsers can't show them.
  const isHeic = /^image\/hei[cf]/.test(mimeType ?? '');
  const jpeg = isHeic ? await toJpeg(uri).catch(() => undefined) : undefined;
  return {
    type,
    mimeType: jpeg ? 'image/jpeg' : mimeType,
    url: jpeg ?? uri,
    thumbnail: type === 'video' ? await createVideoThumbnail(uri) : undefined,
    name:
      fileName?.replace(/\.hei[cf]$/i, '.jpg') || (type === 'image' ? 'photo.jpg' : 'video.mp4'),
    // Phones offer only what they can show, and may not know its size.
    isUnreadable: isHeic ? !jpeg : Platform.OS === 'web' && type === 'image' && width === 0,
    bytes: fileSize,
    // Phones count milliseconds, browsers seconds.
    seconds: duration ? duration / (Platform.OS === 'web' ? 1 : 1000) : undefined,
  };
}
