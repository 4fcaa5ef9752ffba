import type { ExpoConfig } from 'expo/config';

const bundleID = process.env.EXPO_PUBLIC_bundleID || 'com.varno.app';
// Without an id of its own a sign-in or link service can't be reached; the projects build all the same.
const unset = 'not-set';
const facebookId = process.env.FACEBOOK_APP_ID || '0';
const googleScheme = process.env.GOOGLE_IOS_URL_SCHEME || `com.googleusercontent.apps.${unset}`;
const pictures = './src/assets/images/app';

const config: ExpoConfig = {
  name: 'Varno',
  slug: 'varno',
  scheme: 'varno',
  version: '1.0.0',
  icon: `${pictures}/icon.png`,
  // Videos turn the screen; the app itself locks it to portrait when it starts.
  orientation: 'default',
  platforms: ['android', 'ios', 'web'],
  ios: {
    bundleIdentifier: bundleID,
    supportsTablet: false,
    entitlements: { 'com.apple.developer.applesignin': ['Default'] },
  },
  android: {
    package: bundleID,
    adaptiveIcon: { foregroundImage: `${pictures}/adaptive.png`, backgroundColor: '#E30000' },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${pictures}/favicon.png` },
  plugins: [
    'expo-audio',
    'expo-contacts',
    'expo-document-picker',
    'expo-font',
    'expo-image-picker',
    'expo-media-library',
    'expo-secure-store',
    'expo-video',
    '@react-native-community/datetimepicker',
    [
      'expo-notifications',
      { icon: `${pictures}/notification.png`, color: '#152541', defaultChannel: 'default' },
    ],
    ['expo-splash-screen', { image: `${pictures}/splash.png`, backgroundColor: '#00080A' }],
    ['@react-native-google-signin/google-signin', { iosUrlScheme: googleScheme }],
    [
      'react-native-fbsdk-next',
      {
        appID: facebookId,
        clientToken: process.env.FACEBOOK_CLIENT_TOKEN || unset,
        displayName: 'Varno',
        scheme: `fb${facebookId}`,
      },
    ],
    ['@config-plugins/react-native-branch', { apiKey: process.env.BRANCH_KEY || unset }],
  ],
};

export default config;
