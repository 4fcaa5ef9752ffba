import { Directory, File } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import Share from 'react-native-share';

import { cacheFile, saveFile } from './saveFile';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'new' }));
jest.mock('expo-media-library', () => ({
  Asset: { create: jest.fn() },
  requestPermissionsAsync: jest.fn(),
}));
jest.mock('react-native-share', () => ({ open: jest.fn() }));
const mockFolders = new Set<string>();
jest.mock('expo-file-system', () => {
  class Place {
    uri: string;
    constructor(...parts: (string | Place)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    create() {
      mockFolders.add(this.uri);
    }
    delete() {
      mockFolders.delete(this.uri);
    }
    get parentDirectory() {
      return new Place(this.uri.slice(0, this.uri.lastIndexOf('/')));
    }
    bytes = async () => new Uint8Array();
    createFile = () => ({ write() {} });
    static downloadFileAsync = jest.fn(async (_address: string, file: Place) => file);
    static pickDirectoryAsync = jest.fn(async () => new Place());
  }
  return { Directory: Place, File: Place, Paths: { cache: 'cache' } };
});

const ways = {
  library: jest.mocked(Asset.create),
  files: jest.mocked(Share.open),
  folder: jest.mocked(Directory.pickDirectoryAsync),
};
beforeEach(() => jest.clearAllMocks());

test.each([
  ['ios', 'cup.jpg', true, 'library'],
  ['android', 'goal.MP4', true, 'library'],
  ['ios', 'cup.jpg', false, 'files'],
  ['android', 'cup.jpg', false, 'folder'],
  ['ios', 'plan.pdf', undefined, 'files'],
  ['android', 'plan.pdf', undefined, 'folder'],
] as const)('%s: %s, with the library open: %s, goes to: %s', async (os, name, granted, way) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.mocked(requestPermissionsAsync).mockResolvedValue({ granted } as never);
  expect(await saveFile('https://varno.test/file', name)).toBe(true);
  // Nobody is asked for a library that isn't needed.
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(granted === undefined ? 0 : 1);
  expect(
    Object.keys(ways).filter((one) => ways[one as keyof typeof ways].mock.calls.length),
  ).toEqual([way]);
  expect(mockFolders.size).toBe(0);
});

test.each([
  ['ios', 'files', 'CANCELLED'],
  ['android', 'folder', 'ERR_PICKER_CANCELLED'],
] as const)('%s: whoever closes the question for a place keeps nothing', async (os, way, code) => {
  jest.replaceProperty(Platform, 'OS', os);
  ways[way].mockRejectedValueOnce(Object.assign(new Error(), { code }));
  expect(await saveFile('https://varno.test/file', 'plan.pdf')).toBe(false);
  ways[way].mockRejectedValueOnce(new Error());
  await expect(saveFile('https://varno.test/file', 'plan.pdf')).rejects.toThrow();
  expect(mockFolders.size).toBe(0);
});

test('nothing is asked or kept of a file that does not come', async () => {
  for (const save of [saveFile, cacheFile]) {
    jest.mocked(File.downloadFileAsync).mockRejectedValueOnce(new Error('404'));
    await expect(save('https://varno.test/file', 'plan.pdf')).rejects.toThrow('404');
  }
  expect(mockFolders.size).toBe(0);
  for (const way of Object.values(ways)) expect(way).not.toHaveBeenCalled();
});
