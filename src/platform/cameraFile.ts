import { Directory, File, Paths } from 'expo-file-system';

type CameraFile = { uri: string; fileSize?: number };

/**
 * The photo or video that the camera has taken since `time`. Its file lies here as long as the camera is
 * open, and is empty until something has been taken. The picker's own `getPendingResultAsync` has nothing
 * once the phone has ended the app: the result comes before the part that would take it.
 */
export function cameraFileSince(time: number): CameraFile | undefined {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const files = folder.exists ? folder.list().filter((entry) => entry instanceof File) : [];
  const taken = files.find(({ size, modificationTime }) => size && (modificationTime ?? 0) > time);
  return taken && { uri: taken.uri, fileSize: taken.size };
}
