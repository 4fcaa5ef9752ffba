const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The built form of this package can't be thinned out: it brings its benchmarks and the whole
// toolkit along, 20 KB of the script that the first screen waits for. Its source can.
const LIST = '@shopify/flash-list';

/** What libraries would bring into the browser's start though nothing there uses it. */
const needless = [
  // The app's requests go out through XMLHttpRequest.
  ['axios/lib/adapters/adapters.js', './fetch.js'],
  [
    'react-native-web/dist/vendor/react-native/Animated/Animated.js',
    './components/AnimatedSectionList',
  ],
  // No page has a search bar in its header.
  ['elements/lib/module/Header/Header.js', './HeaderSearchBar.js'],
];
/** Pages behind the first have this one: it comes with them. */
const ANIMATED_LIST = './components/AnimatedFlatList';

/** Takes the place of the list's own `EngagedIndicesTracker`. */
const DRAWN_ROWS = `${__dirname}/src/components/lists/drawnRows.ts`;

config.resolver.resolveRequest = (context, name, platform) => {
  if (name === './helpers/EngagedIndicesTracker' && context.originModulePath.includes(LIST)) {
    return { type: 'sourceFile', filePath: DRAWN_ROWS };
  }
  if (name === LIST || name.startsWith(`${LIST}/dist`)) {
    const source = name === LIST ? `${LIST}/src` : name.replace('/dist/', '/src/');
    return context.resolveRequest(context, source, platform);
  }
  if (platform === 'web') {
    const asks = ([file, part]) => name === part && context.originModulePath.endsWith(file);
    if (needless.some(asks)) return { type: 'empty' };
    if (name === ANIMATED_LIST) {
      return {
        type: 'sourceFile',
        filePath: `${__dirname}/src/components/lists/AnimatedFlatList.ts`,
      };
    }
  }
  return context.resolveRequest(context, name, platform);
};

// The browser's fonts.
config.resolver.assetExts.push('woff2');

// Settings are written into the modules: a changed one makes those kept from the last build useless.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
