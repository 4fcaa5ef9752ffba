import { loadFonts } from './loadFonts';

jest.mock('expo-font', () => ({ loadAsync: () => new Promise(() => {}) }));

test('fonts that never come hold up the app for a moment only', async () => {
  jest.useFakeTimers();
  const start = loadFonts();
  jest.advanceTimersByTime(5000);
  await start;
});
