const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// The built form of this package can't be thinned out: it brings its benchmarks and the whole
// toolkit along, 20 KB of the script that the first screen waits for. Its source can.
const LIST = '@shopify/flash-list';
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name === LIST ? `${LIST}/src` : name, platform);

module.exports = config;
