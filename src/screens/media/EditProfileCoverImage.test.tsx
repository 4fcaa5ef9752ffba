/*
 * Renders the page for a fan zone's cover with its requests mocked, presses "Save" and checks what
 * was uploaded, what was sent and what the snackbar says. Each row differs in whether the upload
 * yields an address and in the status of the server's reply.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { RefObject } from 'react';
import { Provider } from 'react-redux';

import { sendProfilePicture } from '../../api/people';
import { uploadPicture } from '../../api/uploads';
import { editFanzoneCoverImage } from '../../api/zones';
import type { Cropper } from '../../platform/cropView';
import { showSnackbar } from '../../services/snackbar';
import { configureStore } from '../../store';
import { EditProfileCoverImage } from './EditProfileCoverImage';

jest.mock('../../api/people');
jest.mock('../../api/uploads');
jest.mock('../../api/zones');
jest.mock('../../services/snackbar');
jest.mock('../../platform/cropView', () => ({
  CropView: ({ ref, uri }: { ref: RefObject<Cropper>; uri: string }) => {
    ref.current = { crop: async () => `${uri}, cropped` };
    return null;
  },
}));
jest.mock('./useMediaPicker', () => ({ useMediaPicker: () => ({ pick: () => {}, sheet: null }) }));

/**
 * Status 1 counts as accepted and 0 as refused. The message differs from both expected texts, so
 * showing it would fail the test.
 */
const reply = (status: number) =>
  ({ data: { status, message: 'The server’s own words' } }) as never;
const updated = 'The cover picture has been updated.';
const failed = 'Something went wrong';

test.each([
  // what happens, where the file went, the server's answer, what is said
  ['has a new cover', 'blob/1', 1, updated],
  ['keeps its cover when the file gets lost', undefined, 1, failed],
  ['keeps its cover when the server refuses the new one', 'blob/1', 0, failed],
])('a fan zone %s', async (_title, address, status, said) => {
  jest.clearAllMocks();
  const lost = Promise.reject(new Error('lost'));
  // In the rows with an address nobody else takes up this rejection, and it would be reported as
  // unhandled.
  lost.catch(() => {});
  jest.mocked(uploadPicture).mockReturnValue(address ? Promise.resolve(address) : lost);
  jest.mocked(editFanzoneCoverImage).mockResolvedValue(reply(status));
  const navigation = { goBack: jest.fn(), setOptions: jest.fn() };
  const params = { zonedata: { _id: 'zone-1' }, photo: 'a' };
  render(
    <Provider store={configureStore()}>
      <EditProfileCoverImage navigation={navigation} route={{ params }} />
    </Provider>,
  );
  expect(navigation.setOptions).toHaveBeenCalledWith({ title: 'Edit Fanzone Cover Photo' });
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save' })));

  expect(uploadPicture).toHaveBeenCalledWith('a, cropped', 'FanzoneCoverImage');
  // Without an address the zone must not be touched, so the list of calls has to be empty.
  expect(jest.mocked(editFanzoneCoverImage).mock.calls).toEqual(
    address ? [[{ image_url: address }, 'zone-1']] : [],
  );
  expect(showSnackbar).toHaveBeenCalledWith(said, expect.anything());
  // The page closes after a failure as well.
  expect(navigation.goBack).toHaveBeenCalled();
  expect(sendProfilePicture).not.toHaveBeenCalled();
});
