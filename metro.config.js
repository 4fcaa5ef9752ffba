const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The built form of this package can't be thinned out: it brings its benchmarks and the whole
// toolkit along, 20 KB of the script that the first screen waits for. Its source can.
const LIST = '@shopify/flash-list';
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === LIST ? `${LIST}/src` : name, platform);

// The browser's fonts.
config.resolver.assetExts.push('woff2');

// Settings are written into the modules: a changed one makes those kept from the last build useless.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

module.exports = config;
