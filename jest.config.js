const preset = require('jest-expo/jest-preset');

const [packages, ...others] = preset.transformIgnorePatterns;

module.exports = {
  preset: 'jest-expo',
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/android/', '/ios/'],
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  resolver: 'react-native-worklets/jest/resolver.js',
  // These two come as modules that the test runner can't read unchanged.
  transformIgnorePatterns: [packages.replace('|expo|', '|expo|immer|react-redux|'), ...others],
};
