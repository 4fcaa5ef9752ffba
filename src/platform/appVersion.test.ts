import { Platform } from 'react-native';

import { lookUpStore } from './appVersion';

/** A store that answers with this text and remembers what it was asked. */
function storeAnswers(text: string) {
  const ask = jest.fn(async (_address: string) => new Response(text));
  global.fetch = ask as unknown as typeof fetch;
  // A function, because the address is known only after the lookup has run.
  return () => ask.mock.calls[0]?.[0];
}
const onPhone = (os: typeof Platform.OS) => jest.replaceProperty(Platform, 'OS', os);
afterEach(() => jest.restoreAllMocks());

test('an iPhone asks the App Store', async () => {
  onPhone('ios');
  const page = 'https://apps.apple.com/app/id1';
  const asked = storeAnswers(
    JSON.stringify({ results: [{ version: '2.10', trackViewUrl: page }] }),
  );
  expect(await lookUpStore()).toEqual({ version: '2.10', page });
  expect(asked()).toContain('itunes.apple.com/lookup?bundleId=com.varno.app');
});

test('an Android phone reads the page of the Play Store', async () => {
  onPhone('android');
  // "5.0" has only two brackets before it and 36 has no quotes, so the pattern must pass over both
  // and take "3.0.12".
  const asked = storeAnswers('<script>[["5.0"],[[["3.0.12"]],[[[36]]]]</script>');
  const page = 'https://play.google.com/store/apps/details?id=com.varno.app';
  expect(await lookUpStore()).toEqual({ version: '3.0.12', page });
  expect(asked()).toBe(`${page}&hl=en`);
});
