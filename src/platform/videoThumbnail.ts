import { getThumbnailAsync } from 'expo-video-thumbnails';

/** The first frame of a video on the phone, as a picture of its own; nothing if there is none to be had. */
export const createVideoThumbnail = (video: string): Promise<string | undefined> =>
  getThumbnailAsync(video, { time: 0 }).then(
    ({ uri }) => uri,
    () => undefined,
  );
