/* global jest */
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
);

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

jest.mock('./src/platform/secrets', () => {
  const kept = new Map();
  return {
    readSecret: async (key) => kept.get(key) ?? null,
    writeSecret: async (key, value) => void kept.set(key, value),
    removeSecret: async (key) => void kept.delete(key),
  };
});

jest.mock('./src/platform/log', () => ({ log: () => {} }));
