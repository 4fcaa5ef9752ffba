import type { Part } from './editPicture';

/** The phone's library works here, too, but takes seconds for a large photo. */

async function open(uri: string) {
  const picture = new Image();
  picture.crossOrigin = 'anonymous';
  picture.src = uri;
  await picture.decode();
  return picture;
}

async function draw(
  width: number,
  height: number,
  paint: (canvas: CanvasRenderingContext2D) => void,
) {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  paint(canvas.getContext('2d')!);
  const file = await new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/jpeg', 0.9));
  if (!file) throw new Error('The picture is too large for this browser.');
  return URL.createObjectURL(file);
}

export async function cropPicture(uri: string, part: Part) {
  const picture = await open(uri);
  const { naturalWidth, naturalHeight } = picture;
  const [x, y] = [part.x * naturalWidth, part.y * naturalHeight];
  const width = Math.round(part.width * naturalWidth);
  const height = Math.round(part.height * naturalHeight);
  return draw(width, height, (canvas) =>
    canvas.drawImage(picture, x, y, width, height, 0, 0, width, height),
  );
}

export async function rotatePicture(uri: string) {
  const picture = await open(uri);
  const { naturalWidth: width, naturalHeight: height } = picture;
  return draw(height, width, (canvas) => {
    canvas.translate(height, 0);
    canvas.rotate(Math.PI / 2);
    canvas.drawImage(picture, 0, 0);
  });
}

export async function toJpeg(uri: string) {
  const picture = await open(uri);
  return draw(picture.naturalWidth, picture.naturalHeight, (canvas) =>
    canvas.drawImage(picture, 0, 0),
  );
}
