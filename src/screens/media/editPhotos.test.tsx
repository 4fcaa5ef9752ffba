/*
 * Drives the two screens that edit photos of a post, with cropping and turning replaced by
 * functions that add a word to the address. The address handed back thus tells which steps a photo
 * went through, and in what order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType, RefObject } from 'react';

import type { Cropper } from '../../platform/cropView';
import type { PostMedia } from '../../types/records';
import { CropPostImageScreen } from './CropPostImageScreen';
import { ImagesEditAddPost } from './ImagesEditAddPost';

// Sets the ref during rendering, as the screen calls crop through it.
jest.mock('../../platform/cropView', () => ({
  CropView: ({ ref, uri }: { ref: RefObject<Cropper>; uri: string }) => {
    ref.current = { crop: async () => `${uri}, cropped` };
    return null;
  },
}));
jest.mock('../../platform/editPicture', () => ({
  rotatePicture: async (uri: string) => `${uri}, turned`,
}));

const navigation = { goBack: jest.fn(), setOptions: () => {} };
const open = (Screen: ComponentType<any>, params: object) =>
  render(<Screen navigation={navigation} route={{ params }} />);

/**
 * Waits within act, so that the promises started by the press settle before the next step.
 */
const press = (name: string, index = 0) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name })[index]));

const photo = (url: string): PostMedia => ({ type: 'image', url });

test.each([
  ['a square of it', 0, 'a, cropped'],
  ['the whole photo', 1, undefined],
  ['a square after a look at the whole', 2, 'a, cropped'],
])('"Done" hands back %s', async (_, looks, croppedUrl) => {
  const onImageCropCallBack = jest.fn();
  // It was cropped before: that begins anew.
  const mediaItem = { ...photo('a'), croppedUrl: 'a, cropped before' };
  open(CropPostImageScreen, { mediaItem, onImageCropCallBack });
  // Each press flips the choice: none or two leave the square, one leaves the whole photo.
  for (let look = 0; look < looks; look++) await press('Whole photo');
  await press('Done');
  // For the whole photo this also proves that the earlier crop is gone.
  expect(onImageCropCallBack).toHaveBeenCalledWith({ ...photo('a'), croppedUrl });
  expect(navigation.goBack).toHaveBeenCalled();
});

test('photos can be turned and thrown out before they are handed back', async () => {
  const onGoBack = jest.fn();
  open(ImagesEditAddPost, { type: '', images: ['a', 'b', 'c'].map(photo), onGoBack });
  await press('Remove', 1);
  // With "b" removed, index 1 is now "c". The second turn starts from the result of the first.
  await press('Rotate', 1);
  await press('Rotate', 1);
  await press('Done');
  expect(onGoBack).toHaveBeenCalledWith([photo('a'), photo('c, turned, turned')]);
});
