import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';

/** Where a part of a picture begins and how far it reaches. The whole is 1 wide and 1 high. */
export type Part = { x: number; y: number; width: number; height: number };

/** Each function gives the address of a new file and leaves the old one as it is. */

const open = (uri: string) => ImageManipulator.manipulate(uri).renderAsync();

const save = async (picture: ImageRef) =>
  (await picture.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri;

export async function cropPicture(uri: string, part: Part) {
  // Only the picture itself tells how large it is when it stands upright.
  const picture = await open(uri);
  const originX = Math.floor(part.x * picture.width);
  const originY = Math.floor(part.y * picture.height);
  const cropped = ImageManipulator.manipulate(picture).crop({
    originX,
    originY,
    width: Math.min(Math.round(part.width * picture.width), picture.width - originX),
    height: Math.min(Math.round(part.height * picture.height), picture.height - originY),
  });
  return save(await cropped.renderAsync());
}

/** A quarter to the right. */
export const rotatePicture = async (uri: string) =>
  save(await ImageManipulator.manipulate(uri).rotate(90).renderAsync());

/** For formats that not every phone can show. */
export const toJpeg = async (uri: string) => save(await open(uri));
