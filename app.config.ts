import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  withAndroidManifest,
  withEntitlementsPlist,
  withMainActivity,
  withPodfile,
  withProjectBuildGradle,
  withSettingsGradle,
} from 'expo/config-plugins';

import { version } from './package.json';

const bundleID = process.env.EXPO_PUBLIC_bundleID || 'com.varno.app';
// Without an id of its own a sign-in or link service can't be reached; the projects build all the same.
const unset = 'not-set';
const facebookId = process.env.FACEBOOK_APP_ID || '0';
const [googleId] = (process.env.EXPO_PUBLIC_iosClientId_live || unset).split('.');
const pictures = './src/assets/images/app';

const hasPaidAppleAccount = process.env.EXPO_PUBLIC_PAID_APPLE_ACCOUNT === 'true';

const linkDomains: string[] = (process.env.LINK_DOMAINS ?? '').split(/[\s,]+/).filter(Boolean);
const server = process.env.EXPO_PUBLIC_API_HOST_LIVE || 'https://localhost';
const site = new URL(process.env.EXPO_PUBLIC_VARNO_URL || `${server}/site`);
const sharedPosts = `${site.pathname.replace(/\/+$/, '')}/post/`;
const isSite = (domain: string) => domain === site.hostname;

/** This package starts the link service, in the app's native part. */
const linkServiceStarter = '@config-plugins/react-native-branch';
const linkServiceKey = process.env.BRANCH_KEY;
const linkService: ExpoConfig['plugins'] = [
  [
    linkServiceStarter,
    {
      apiKey: linkServiceKey,
      iosUniversalLinkDomains: linkDomains.filter((domain) => !isSite(domain)),
    },
  ],
  './scripts/deferLinkService',
];

const config: ExpoConfig = {
  name: 'Varno',
  slug: 'varno',
  scheme: 'varno',
  // Each upload to a store needs a higher one. `npm version patch` raises it.
  version,
  icon: `${pictures}/icon.png`,
  // Videos turn the screen; the app itself locks it to portrait when it starts.
  orientation: 'default',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: bundleID,
    buildNumber: version,
    supportsTablet: false,
    // Apple signs no app of a free account that asks for one of these, nor for push messages.
    ...(hasPaidAppleAccount && {
      entitlements: { 'com.apple.developer.applesignin': ['Default'] },
      associatedDomains: linkDomains.map((domain) => `applinks:${domain}`),
    }),
    // What an iPhone shows when it asks. The packages would fill in words of their own.
    infoPlist: {
      NSCameraUsageDescription: 'Varno takes the photos and videos that you post with the camera.',
      NSContactsUsageDescription: 'Varno shows your contacts, so that you can invite your friends.',
      NSMicrophoneUsageDescription: 'Varno records the sound of the videos that you take.',
      NSPhotoLibraryAddUsageDescription: 'Varno saves the photos and videos that you want to keep.',
      NSPhotoLibraryUsageDescription: 'Varno lets you choose photos and videos to post.',
    },
  },
  android: {
    package: bundleID,
    // 1.2.3 becomes 1002003.
    versionCode: version.split('.').reduce((code, part) => 1000 * code + Number(part), 0),
    adaptiveIcon: { foregroundImage: `${pictures}/adaptive.png`, backgroundColor: '#E30000' },
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    intentFilters: linkDomains.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host, pathPrefix: isSite(host) ? sharedPosts : undefined },
    })),
    // Packages ask for these, but nothing in the app needs them.
    blockedPermissions: [
      'android.permission.ACCESS_ADSERVICES_AD_ID',
      'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
      'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
      'android.permission.ACCESS_ADSERVICES_TOPICS',
      'android.permission.READ_MEDIA_AUDIO',
      // The phone's own picker hands over what the person picks there.
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECEIVE_BOOT_COMPLETED',
      // The phone's own camera app records the videos.
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_CONTACTS',
      'com.google.android.gms.permission.AD_ID',
    ],
  },
  // For the app, which can't read these settings.
  extra: {
    hasFacebook: Boolean(process.env.FACEBOOK_APP_ID && process.env.FACEBOOK_CLIENT_TOKEN),
    hasLinkService: Boolean(linkServiceKey),
  },
  web: { bundler: 'metro', output: 'single', favicon: `${pictures}/favicon.png` },
  plugins: [
    // An app built with Xcode 27 doesn't start without it. Expo 58 does so by itself.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    ['expo-audio', { enableBackgroundPlayback: false }],
    'expo-contacts',
    'expo-font',
    'expo-image-picker',
    'expo-media-library',
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-video',
    '@react-native-community/datetimepicker',
    [
      'expo-notifications',
      { icon: `${pictures}/notification.png`, color: '#152541', defaultChannel: 'default' },
    ],
    ['expo-splash-screen', { image: `${pictures}/splash.png`, backgroundColor: '#00080A' }],
    [
      '@react-native-google-signin/google-signin',
      { iosUrlScheme: `com.googleusercontent.apps.${googleId}` },
    ],
    [
      'react-native-fbsdk-next',
      {
        appID: facebookId,
        clientToken: process.env.FACEBOOK_CLIENT_TOKEN || unset,
        displayName: 'Varno',
        scheme: `fb${facebookId}`,
      },
    ],
    ...(linkServiceKey ? linkService : []),
  ],
};

/** Fails where Expo's template has changed: an upgrade would lose our lines in silence. */
function replaceIn(file: { path: string; contents: string }, theirs: string, ours: string) {
  if (!file.contents.includes(theirs)) {
    throw new Error(
      `app.config.ts has to change "${theirs.trim()}" in ${file.path}, but can't find it.`,
    );
  }
  file.contents = file.contents.replace(theirs, () => ours);
}

/** The package would build with whatever release of Facebook's library is the newest that day. */
const withFacebookRelease = (app: ExpoConfig) =>
  withProjectBuildGradle(app, (project) => {
    const { modResults } = project;
    modResults.contents = `ext.facebookSdkVersion = '18.3.0'\n${modResults.contents}`;
    return project;
  });

/** From Android 16 on, tablets would ignore that the app is locked to portrait. */
const withPortraitTablets = (app: ExpoConfig) =>
  withAndroidManifest(app, (project) => {
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults), {
      property: [{ $: { 'android:name': name, 'android:value': 'true' } }],
    });
    return project;
  });

/** For each change that isn't listed, Android would close the window and start the app's pages anew. */
const withLastingWindow = (app: ExpoConfig) =>
  withAndroidManifest(app, (project) => {
    const { $ } = AndroidConfig.Manifest.getMainActivityOrThrow(project.modResults);
    $['android:configChanges'] +=
      '|colorMode|density|fontScale|layoutDirection|locale|navigation|touchscreen';
    return project;
  });

/** The template knows only the first start. Android ends an app, and opens it again, as it likes. */
const withLaterStarts = (app: ExpoConfig) =>
  withMainActivity(app, (project) => {
    const file = project.modResults;
    const firstImport = 'import android.os.Build\n';
    replaceIn(file, firstImport, `import android.content.Intent\n${firstImport}`);
    const start = '    super.onCreate(null)\n';
    replaceIn(
      file,
      start,
      `    // "Recents" hands over the link or push message that opened the app long ago.
    val isFromRecents = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromRecents) intent = Intent(Intent.ACTION_MAIN)
${start}`,
    );
    const head = 'class MainActivity : ReactActivity() {\n';
    replaceIn(
      file,
      head,
      `${head}  /** A link may come before the app's script listens. The script asks for this intent as it starts. */
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

  /** Expo tells React of it only when the next window is there, and then no picker opens any more. */
  override fun onDestroy() {
    reactHost?.onHostDestroy(this)
    super.onDestroy()
  }

`,
    );
    return project;
  });

/** The package does this so late that a link which opens the app again would end it. */
const withLinkService = (app: ExpoConfig) =>
  withMainActivity(app, (project) => {
    const start = '    super.onCreate(null)\n';
    const tell = '    io.branch.rnbranch.RNBranchModule.initSession(intent.data, this)\n';
    replaceIn(project.modResults, start, start + tell);
    return project;
  });

/** Without a key, the package would still tell the service of each start, and of the phone. */
const withoutLinkService = (app: ExpoConfig) => {
  const leftOut = `['${linkServiceStarter}']`;
  const android = withSettingsGradle(app, (project) => {
    const link = 'expoAutolinking.useExpoModules()';
    replaceIn(project.modResults, link, `expoAutolinking.exclude = ${leftOut}\n${link}`);
    return project;
  });
  return withPodfile(android, (project) => {
    const link = 'use_expo_modules!';
    replaceIn(project.modResults, link, `${link}(exclude: ${leftOut})`);
    return project;
  });
};

/** expo-notifications asks for this right in any case. */
const withoutPush = (app: ExpoConfig) =>
  withEntitlementsPlist(app, (project) => {
    delete project.modResults['aps-environment'];
    return project;
  });

const app = [
  withFacebookRelease,
  withPortraitTablets,
  withLastingWindow,
  withLaterStarts,
  linkServiceKey ? withLinkService : withoutLinkService,
  ...(hasPaidAppleAccount ? [] : [withoutPush]),
].reduce((changed, change) => change(changed), config);
export default app;
