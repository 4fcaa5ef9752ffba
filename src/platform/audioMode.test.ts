import { openPlayer } from './player';
import { loadSound } from './sound';
import { muteAll } from './audioFocus';

/** An iPhone with its switch at "silent". */
const mockPhone = { isHeard: true, heard: [] as unknown[] };
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async ({ playsInSilentMode }: { playsInSilentMode: boolean }) =>
    void (mockPhone.isHeard = playsInSilentMode),
  createAudioPlayer: (source: unknown) => ({
    addListener: () => ({ remove() {} }),
    seekTo: async () => {},
    // Notes the source if the mode of this moment lets it be heard, else `false`.
    play: () => mockPhone.heard.push(mockPhone.isHeard && source),
    pause() {},
    remove() {},
    release() {},
  }),
}));
/**
 * A timer fires after the waiting promises, so the queued change of mode and the play behind it
 * are done.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test('a silenced phone lets hear what somebody has chosen, whatever else sounds or goes', async () => {
  const [first, second] = ['first', 'second'].map((address) => openPlayer(address, () => {}));
  const ping = loadSound(1);
  ping();
  await settled();
  await first.play();
  first.pause();
  await second.play();
  first.release();
  ping();
  await settled();
  // The first ping finds no focus taken: `false`. The last one is heard, because releasing `first`
  // leaves the focus with `second`.
  expect(mockPhone).toEqual({ isHeard: true, heard: [false, 'first', 'second', 1] });

  // Muting drops the focus of `second`, so the mode falls back and the list grows by just one
  // `false`.
  const release = muteAll();
  ping();
  await first.play();
  release();
  await settled();
  expect(mockPhone).toEqual({ isHeard: false, heard: [false, 'first', 'second', 1, false] });
});
