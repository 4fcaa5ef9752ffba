import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';

import { closeSession } from '../../services/endOfSession';
import { removeAllKeys } from '../../services/session';
import { open, putFirst } from './drafts';

jest.mock('../../platform/uploadFile', () => ({
  isStillThere: (url: string) => url !== 'gone.jpg',
}));

const media = [
  { url: 'kept.jpg' },
  { url: 'gone.jpg' },
  { url: 'kept.jpg', croppedUrl: 'gone.jpg' },
];
// As an earlier version has left them.
const left = [
  { place: 'post', author: 'maya', draft: { text: 'Hi @Jo', tags: [{ name: '@Jo' }], media } },
  { place: 'comment', author: 'maya', draft: 'On its way', isOnItsWay: true },
];
AsyncStorage.setItem('USER_ID', 'maya');
AsyncStorage.setItem('DRAFTS', JSON.stringify(left));

const find = (place: string, author: string) => open(place, author)?.draft;
const onPhone = async () =>
  JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

test('after a restart drafts are there again, with the photos that can still be shown', async () => {
  await waitFor(() => expect(find('comment', 'maya')).toBe('On its way'));
  const shown = [{ url: 'kept.jpg' }];
  expect(find('post', 'maya')).toEqual({ text: 'Hi @Jo', tags: [{ name: '@Jo' }], media: shown });
  expect(find('post', 'leo')).toBeUndefined();
});

test('a log-in that has run out leaves them to their author, and a log-out to nobody', async () => {
  for (const author of ['maya', 'leo', ''])
    putFirst({ place: author, author, draft: `of ${author}` });
  await waitFor(async () => expect(await onPhone()).toContain('of maya'));
  expect(await onPhone()).not.toContain('of leo');

  await removeAllKeys('run out');
  closeSession('run out');
  await waitFor(() => expect(find('', '')).toBeUndefined());
  expect(find('maya', 'leo')).toBeUndefined();
  expect(find('maya', 'maya')).toBe('of maya');

  // Somebody else comes and goes.
  await AsyncStorage.setItem('USER_ID', 'leo');
  await removeAllKeys();
  closeSession();
  await waitFor(() => expect(find('leo', 'leo')).toBeUndefined());
  await waitFor(() => expect(find('maya', 'maya')).toBe('of maya'));

  await AsyncStorage.setItem('USER_ID', 'maya');
  await removeAllKeys();
  closeSession();
  await waitFor(() => expect(find('maya', 'maya')).toBeUndefined());
  expect(await onPhone()).not.toContain('of maya');
});
