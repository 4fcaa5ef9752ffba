/*
 * Checks that stored file addresses are moved into the app's present folder, while web addresses
 * and Android paths come back unchanged.
 */
import { Paths } from 'expo-file-system';

import { inPresentFolder } from './appFolder';

jest.mock('expo-file-system', () => ({ Paths: { cache: {} } }));

const iPhone = (folder: string) =>
  `file:///var/mobile/Containers/Data/Application/${folder}/Library/Caches/`;
const ANDROID = 'file:///data/user/0/com.varno.app/cache/';

test.each([
  // the app's folder, what was stored, where it is now
  [iPhone('NEW-2'), `${iPhone('OLD-1')}zoe.png`, `${iPhone('NEW-2')}zoe.png`],
  [iPhone('NEW-2'), 'https://varno.test/zoe.png', 'https://varno.test/zoe.png'],
  [ANDROID, `${ANDROID}zoe.png`, `${ANDROID}zoe.png`],
])('with its folder at %s, the app finds %s at %s', (folder, stored, present) => {
  // The folder is read at each call, so every row can set its own.
  Object.assign(Paths.cache, { uri: folder });
  // The address stands twice, so replacing only the first one would fail.
  const list = (address: string) => JSON.stringify([{ address }, { address }]);
  expect(inPresentFolder(list(stored))).toBe(list(present));
});
