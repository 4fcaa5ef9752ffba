const preset = require('jest-expo/jest-preset');

const [packages, ...others] = preset.transformIgnorePatterns;

const app = {
  displayName: 'app',
  preset: 'jest-expo',
  testPathIgnorePatterns: [
    '/node_modules/',
    '<rootDir>/e2e/',
    '<rootDir>/server/',
    '<rootDir>/app.config.test.ts',
    '<rootDir>/dist/',
    '<rootDir>/android/',
    '<rootDir>/ios/',
  ],
  setupFiles: ['react-native-gesture-handler/jestSetup', './jest.setup.js'],
  resolver: 'react-native-worklets/jest/resolver.js',
  // These two come as modules that the test runner can't read unchanged.
  transformIgnorePatterns: [packages.replace('|expo|', '|expo|immer|react-redux|'), ...others],
};

/** Runs in Node itself, without the phone's stand-ins for fetch and timers. */
const server = {
  displayName: 'server',
  testMatch: ['<rootDir>/server/**/*.test.ts', '<rootDir>/app.config.test.ts'],
  transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
};

// On a fresh machine the first test of a file waits until everything is translated.
module.exports = { projects: [app, server], testTimeout: 60_000 };
