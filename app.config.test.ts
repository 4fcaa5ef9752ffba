import { getPrebuildConfigAsync } from '@expo/prebuild-config';
import { compileModsAsync } from 'expo/config-plugins';
import { execFile, spawnSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { runInThisContext } from 'node:vm';

// The config is read outside the world of the test, and so are its settings.
const env: NodeJS.ProcessEnv = runInThisContext('process.env');
const before = { ...env };
afterAll(() => {
  for (const name in env) delete env[name];
  Object.assign(env, before);
});

type Tag = { $: Record<string, string> };

/** What goes into the phone apps when they are built with these settings, and with no others. */
async function generate(settings: Record<string, string> = {}) {
  const known = readFileSync(join(__dirname, '.env.example'), 'utf8').matchAll(/^(\w+)=/gm);
  for (const [, name] of known) env[name] = settings[name] ?? '';

  const platforms = ['android' as const, 'ios' as const];
  const { exp } = await getPrebuildConfigAsync(__dirname, { platforms });
  const { android, ios, _internal } = await compileModsAsync(exp, {
    // Projects that were written earlier would mix in.
    projectRoot: join(__dirname, 'nowhere'),
    platforms,
    introspect: true,
    assertMissingModProviders: false,
  });
  const { manifest } = _internal?.modResults.android.manifest;
  return {
    android,
    ios,
    extra: exp.extra,
    infoPlist: ios?.infoPlist ?? {},
    permissions: (manifest['uses-permission'] as Tag[])
      .filter(({ $ }) => $['tools:node'] !== 'remove')
      .map(({ $ }) => $['android:name'].replace('android.permission.', '')),
    valueOf: (kind: 'meta-data' | 'property', name: string) =>
      (manifest.application[0][kind] as Tag[]).find(({ $ }) => $['android:name'] === name)?.$[
        'android:value'
      ],
  };
}

const schemesOf = (infoPlist: Record<string, any>) =>
  infoPlist.CFBundleURLTypes.flatMap((type: Record<string, any>) => type.CFBundleURLSchemes);

test('the phone apps ask for nothing that they do not need, and say what it is for', async () => {
  const { infoPlist, permissions } = await generate();
  const texts = Object.entries(infoPlist).filter(([key]) => /^NS.*Usage/.test(key));
  expect(texts.map(([key]) => key.replace(/^NS|UsageDescription$/g, '')).sort()).toEqual([
    'Camera',
    'Contacts',
    'Microphone',
    'PhotoLibrary',
    'PhotoLibraryAdd',
  ]);
  texts.forEach(([, text]) => expect(text).toMatch(/^Varno /));
  expect(infoPlist.UIBackgroundModes).toBeUndefined();
  expect(permissions.sort()).toEqual([
    'INTERNET',
    'MODIFY_AUDIO_SETTINGS',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'VIBRATE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

test('without a setting, the apps can be built with no account anywhere', async () => {
  const { ios, infoPlist, extra, valueOf } = await generate();
  // Each of these would need a paid account.
  expect(ios?.entitlements).toEqual({});
  expect(extra).toEqual({ hasFacebook: false, hasLinkService: false });
  // Newer iPhones start no app without a scene, and large Android screens would turn it.
  expect(infoPlist.UIApplicationSceneManifest).toBeDefined();
  const uprightTablets = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
  expect(valueOf('property', uprightTablets)).toBe('true');
});

test('the settings bring the sign-ins, push messages and links', async () => {
  const { android, ios, infoPlist, extra, valueOf } = await generate({
    BRANCH_KEY: 'key_live_1',
    EXPO_PUBLIC_PAID_APPLE_ACCOUNT: 'true',
    EXPO_PUBLIC_VARNO_URL: 'https://varno.test/site/',
    EXPO_PUBLIC_iosClientId_live: '123-abc.apps.googleusercontent.com',
    FACEBOOK_APP_ID: '456',
    FACEBOOK_CLIENT_TOKEN: 'token',
    LINK_DOMAINS: 'varno.test, go.varno.test',
  });
  expect(ios?.entitlements).toEqual({
    'aps-environment': 'development',
    'com.apple.developer.applesignin': ['Default'],
    'com.apple.developer.associated-domains': ['applinks:varno.test', 'applinks:go.varno.test'],
  });
  expect(schemesOf(infoPlist)).toEqual(
    expect.arrayContaining(['fb456', 'com.googleusercontent.apps.123-abc']),
  );
  expect(extra).toEqual({ hasFacebook: true, hasLinkService: true });
  expect(valueOf('meta-data', 'io.branch.sdk.BranchKey')).toBe('key_live_1');
  // Links to shared posts open the app, and all those of the link service.
  expect(android?.intentFilters?.map(({ data }) => data)).toEqual([
    { scheme: 'https', host: 'varno.test', pathPrefix: '/site/post/' },
    { scheme: 'https', host: 'go.varno.test' },
  ]);
});

/** Writes both native projects, in a place of their own, and reads the files that come from a template. */
async function write(settings: Record<string, string>) {
  const project = mkdtempSync(join(tmpdir(), 'native-'));
  try {
    for (const needed of ['node_modules', 'scripts', 'src/assets/images/app']) {
      mkdirSync(dirname(join(project, needed)), { recursive: true });
      symlinkSync(join(__dirname, needed), join(project, needed));
    }
    for (const file of ['app.config.ts', 'package.json']) {
      cpSync(join(__dirname, file), join(project, file));
    }
    const { PATH, HOME } = env;
    await promisify(execFile)('npx', ['expo', 'prebuild', '--no-install'], {
      cwd: project,
      env: { PATH, HOME, EXPO_NO_TELEMETRY: '1', ...settings } as unknown as NodeJS.ProcessEnv,
    });
    const read = (file: string) => readFileSync(join(project, file), 'utf8');
    return {
      activity: read('android/app/src/main/java/com/varno/app/MainActivity.kt'),
      manifest: read('android/app/src/main/AndroidManifest.xml'),
      linked: read('android/settings.gradle') + read('ios/Podfile'),
    };
  } finally {
    rmSync(project, { recursive: true });
  }
}

const START_OF_LINK_SERVICE =
  /super.onCreate\(null\)\n *io.branch.rnbranch.RNBranchModule.initSession/;
const WITHOUT_LINK_SERVICE = /exclude\b.*@config-plugins\/react-native-branch/g;

test('Android can open the app again as it likes, and only a key starts the link service', async () => {
  const [plain, full] = await Promise.all([write({}), write({ BRANCH_KEY: 'key_live_1' })]);
  for (const { activity, manifest } of [plain, full]) {
    // An old link or push message goes before React and Expo look, and a new one stays.
    expect(activity).toMatch(/intent = Intent\(Intent.ACTION_MAIN\)\n *super.onCreate/);
    expect(activity).toMatch(/setIntent\(intent\)\n *super.onNewIntent/);
    expect(activity).toMatch(/onHostDestroy\(this\)\n *super.onDestroy/);
    expect(manifest).toMatch(/configChanges="keyboard\|.*\|density\|fontScale\|.*\|locale\b/);
  }
  expect(plain.activity).not.toMatch(START_OF_LINK_SERVICE);
  expect(plain.linked.match(WITHOUT_LINK_SERVICE)).toHaveLength(2);
  expect(full.activity).toMatch(START_OF_LINK_SERVICE);
  expect(full.linked).not.toMatch(WITHOUT_LINK_SERVICE);
}, 180_000);

test('somebody’s own signing key stops the script that would write the projects over it', () => {
  const cwd = mkdtempSync(join(tmpdir(), 'native-'));
  const key = join('android', 'app', 'release.jks');
  mkdirSync(dirname(join(cwd, key)), { recursive: true });
  writeFileSync(join(cwd, key), 'a key');
  const { status, stderr } = spawnSync('node', [join(__dirname, 'scripts/native.mjs')], {
    cwd,
    encoding: 'utf8',
  });
  expect(status).toBe(1);
  expect(stderr).toContain(key);
  expect(existsSync(join(cwd, key))).toBe(true);
  rmSync(cwd, { recursive: true });
});
