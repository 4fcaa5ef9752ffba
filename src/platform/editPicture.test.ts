import { ImageManipulator } from 'expo-image-manipulator';

import { cropPicture } from './editPicture';

type Size = { width: number; height: number };

/** A photo that refuses, as a phone's does, to be cropped beyond its edges. */
const photo = (size: Size): object => ({
  ...size,
  renderAsync: async () => photo(size),
  saveAsync: async () => ({ uri: `${size.width} × ${size.height}` }),
  crop: ({ originX, originY, width, height }: Size & { originX: number; originY: number }) => {
    if (originX + width > size.width || originY + height > size.height) throw new Error('Too far');
    return photo({ width, height });
  },
});
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: jest.fn() },
  SaveFormat: {},
}));

test.each([
  ['its middle', { x: 0.25, y: 0, width: 0.5, height: 1 }, '501 × 751'],
  ['its last corner', { x: 0.5005, y: 0.334, width: 0.4995, height: 0.666 }, '500 × 500'],
])('a photo is cropped to %s in its own pixels', async (_, part, size) => {
  jest
    .mocked(ImageManipulator.manipulate)
    .mockImplementation((source) =>
      typeof source === 'string' ? photo({ width: 1001, height: 751 }) : (source as any),
    );
  expect(await cropPicture('file:///photo.jpg', part)).toBe(size);
});
