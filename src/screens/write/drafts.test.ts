import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';

import { open, putFirst } from './drafts';

jest.mock('../../platform/uploadFile', () => ({
  isStillThere: (url: string) => url !== 'gone.jpg',
}));
jest.mock('../../services/session', () => {
  const media = [
    { url: 'kept.jpg' },
    { url: 'gone.jpg' },
    { url: 'kept.jpg', croppedUrl: 'gone.jpg' },
  ];
  const left = [
    { place: 'post', author: 'maya', draft: { text: 'Hi @Jo', tags: [{ name: '@Jo' }], media } },
    { place: 'comment', author: 'maya', draft: 'On its way', isOnItsWay: true },
  ];
  return {
    ...jest.requireActual('../../services/session'),
    getDrafts: async () => JSON.stringify(left),
  };
});

const find = (place: string, author: string) => open(place, author)?.draft;

test('after a restart drafts are there again, with the photos that can still be shown', async () => {
  await new Promise(setImmediate);
  const media = [{ url: 'kept.jpg' }];
  expect(find('post', 'maya')).toEqual({ text: 'Hi @Jo', tags: [{ name: '@Jo' }], media });
  expect(find('comment', 'maya')).toBe('On its way');
  expect(find('post', 'leo')).toBeUndefined();
});

test('the phone keeps what the person who is signed in has written, and nothing of others', async () => {
  await AsyncStorage.setItem('USER_ID', 'leo');
  for (const author of ['leo', 'maya', '']) putFirst({ place: 'here', author, draft: author });
  await waitFor(async () =>
    expect(JSON.parse((await AsyncStorage.getItem('DRAFTS')) ?? '')).toEqual([
      { place: 'here', author: 'leo', draft: 'leo' },
    ]),
  );
});
