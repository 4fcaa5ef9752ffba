/** In milliseconds. */
const LONGEST_WAIT = 5000;

export async function createVideoThumbnail(address: string): Promise<string | undefined> {
  const video = Object.assign(document.createElement('video'), { muted: true, preload: 'auto' });
  const isThere = new Promise<boolean>((resolve) => {
    video.onloadeddata = () => resolve(true);
    video.onerror = () => resolve(false);
    setTimeout(() => resolve(false), LONGEST_WAIT);
  });
  video.src = address;
  if (!(await isThere)) return undefined;

  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  const picture = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg'));
  return picture ? URL.createObjectURL(picture) : undefined;
}
