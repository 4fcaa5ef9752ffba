import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';

import { failedIn, isLost } from './outbox';

jest.mock('../platform/uploadFile', () => ({ isStillThere: (url: string) => url === 'kept.jpg' }));

const photo = (url: string) => ({ attachments: [{ url, name: 'photo.jpg' }] });
const left = [
  { _id: 'on its way' },
  { _id: 'not sent', error: { code: 503 } },
  { _id: 'reply to nothing', error: { code: 404 } },
  { _id: 'photo', data: photo('kept.jpg') },
  { _id: 'photo that is gone', data: photo('gone.jpg') },
];
AsyncStorage.setItem(
  'UNSENT_MESSAGES',
  JSON.stringify(left.map((message) => ({ place: 'here', message }))),
);

test('after a restart nothing unsent is missing, and what can’t be sent any more is known', async () => {
  await waitFor(() =>
    expect(failedIn('here').map((message) => [message._id, isLost(message)])).toEqual([
      ['on its way', false],
      ['not sent', false],
      ['reply to nothing', true],
      ['photo', false],
      ['photo that is gone', true],
    ]),
  );
});
