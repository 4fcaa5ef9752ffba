import { getPrebuildConfigAsync } from '@expo/prebuild-config';
import { compileModsAsync } from 'expo/config-plugins';
import { join } from 'node:path';

test('the phone apps ask for nothing that they do not need, and say what it is for', async () => {
  const platforms = ['android' as const, 'ios' as const];
  const { exp } = await getPrebuildConfigAsync(__dirname, { platforms });
  const { ios, _internal } = await compileModsAsync(exp, {
    // Projects that were written earlier would mix in.
    projectRoot: join(__dirname, 'nowhere'),
    platforms,
    introspect: true,
    assertMissingModProviders: false,
  });

  const texts = Object.entries(ios?.infoPlist ?? {}).filter(([key]) => /^NS.*Usage/.test(key));
  expect(texts.map(([key]) => key.replace(/^NS|UsageDescription$/g, '')).sort()).toEqual([
    'Camera',
    'Contacts',
    'Microphone',
    'PhotoLibrary',
    'PhotoLibraryAdd',
  ]);
  texts.forEach(([, text]) => expect(text).toMatch(/^Varno /));
  expect(ios?.infoPlist?.UIBackgroundModes).toBeUndefined();

  const { manifest } = _internal?.modResults.android.manifest;
  const permissions = manifest['uses-permission']
    .map(({ $ }: { $: Record<string, string> }) => $)
    .filter(($: Record<string, string>) => $['tools:node'] !== 'remove')
    .map(($: Record<string, string>) => $['android:name'].replace('android.permission.', ''));
  expect(permissions.sort()).toEqual([
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

test('links to shared posts and those of the link service open the app', async () => {
  process.env.EXPO_PUBLIC_VARNO_URL = 'https://varno.test/site/';
  process.env.LINK_DOMAINS = 'varno.test, go.varno.test';
  jest.resetModules();
  const { android, ios } = (await import('./app.config')).default;

  expect(ios?.associatedDomains).toEqual(['applinks:varno.test', 'applinks:go.varno.test']);
  expect(android?.intentFilters?.map(({ data }) => data)).toEqual([
    { scheme: 'https', host: 'varno.test', pathPrefix: '/site/post/' },
    { scheme: 'https', host: 'go.varno.test' },
  ]);
});
