import { lookUpStore, type Published } from '../platform/appVersion';
import { openLink } from '../platform/openLink';
import { showSystemAlert } from '../platform/systemAlert';
import { checkAppVersion } from './checkAppVersion';

jest.mock('../platform/appVersion', () => ({ installedVersion: '1.9.0', lookUpStore: jest.fn() }));
jest.mock('../platform/openLink');
jest.mock('../platform/systemAlert');

const page = 'https://store.test/varno';
const store = jest.mocked(lookUpStore);
const alert = jest.mocked(showSystemAlert);
const pressUpdateNow = () => alert.mock.lastCall?.[3]?.();
beforeEach(() => jest.clearAllMocks());
// The next test begins without an alert.
afterEach(pressUpdateNow);

test.each<[string, Published | undefined | Error, boolean]>([
  ['a newer version', { version: '1.10.0', page }, true],
  ['a newer version with fewer numbers', { version: '2', page }, true],
  ['the same version', { version: '1.9.0', page }, false],
  ['an older version than a test build', { version: '1.8.9', page }, false],
  ['a page that names no version', { version: '', page }, false],
  ['no store', undefined, false],
  ['no answer', new Error('Network request failed'), false],
])('%s: the update is asked for: %s', async (_title, answer, isAskedFor) => {
  if (answer instanceof Error) store.mockRejectedValue(answer);
  else store.mockResolvedValue(answer);
  await checkAppVersion();
  expect(alert).toHaveBeenCalledTimes(isAskedFor ? 1 : 0);
});

test('"Update Now" opens the page in the store', async () => {
  store.mockResolvedValue({ version: '2.0.0', page });
  await checkAppVersion();
  const [title, , button] = alert.mock.calls[0];
  expect([title, button]).toEqual(['Update Required', 'Update Now']);
  pressUpdateNow();
  expect(openLink).toHaveBeenCalledWith(page);
});

test('the alert returns after a visit to the store, and never lies above another one', async () => {
  store.mockResolvedValue({ version: '2.0.0', page });
  await checkAppVersion();
  await checkAppVersion();
  expect(alert).toHaveBeenCalledTimes(1);
  pressUpdateNow();
  await checkAppVersion();
  expect(alert).toHaveBeenCalledTimes(2);
});
