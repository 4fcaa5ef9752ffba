/*
 * Checks the limits for videos from both sides, with a value that just passes and one just beyond
 * it, and then photos that can and can't be read. What is unknown counts against the camera but
 * not against the library.
 */
import type { MediaSource, Picked } from '../../platform/pickMedia';
import { refusalOf } from './refusalOf';

/**
 * The library's limit is counted in these units: 400 of them are 419,430,400 bytes, more than the
 * camera's 400,000,000.
 */
const MB = 1024 * 1024;

// title, where it comes from, seconds, bytes, what is said
test.each<[string, MediaSource, number | undefined, number | undefined, string | undefined]>([
  ['a clip of the camera is taken', 'camera', 150, 400_000_000, undefined],
  ['but not when it is too long', 'camera', 150.1, 1, 'The maximum video length is 2.5 minutes'],
  ['of unknown length', 'camera', undefined, 1, 'The maximum video length is 2.5 minutes'],
  ['too large', 'camera', 10, 400_000_001, 'The maximum video upload size is 400 MB.'],
  ['or of unknown size', 'camera', 10, undefined, 'The maximum video upload size is 400 MB.'],
  ['the library gives longer ones', 'library', 3000, 400 * MB, undefined],
  ['up to its own size', 'library', 10, 400 * MB + 1, 'The maximum video upload size is 400 MB.'],
  ['which it needn’t know', 'library', undefined, undefined, undefined],
])('%s', (_title, source, seconds, bytes, refusal) => {
  expect(refusalOf({ type: 'video', url: '', name: '', seconds, bytes }, source)).toBe(refusal);
});

test('a photo is taken if it can be read', () => {
  const photo: Picked = { type: 'image', url: '', name: '' };
  // No length or size is given, as neither matters for a photo.
  expect(refusalOf(photo, 'library')).toBeUndefined();
  expect(refusalOf({ ...photo, isUnreadable: true }, 'library')).toMatch('can’t be read');
});
