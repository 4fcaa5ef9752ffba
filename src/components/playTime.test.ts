import { getMinutesFromSeconds } from './playTime';

test.each([
  [0, '00:00'],
  [59.9, '00:59'],
  [3725, '62:05'],
])('%d seconds read %s', (seconds, text) => expect(getMinutesFromSeconds(seconds)).toBe(text));
