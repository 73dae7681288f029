const alias = { '^@/(.*)$': '<rootDir>/src/$1' };
/** Packages that come as ES modules only. Jest translates these and those that are named besides. */
const esModules = ['htmlparser2', 'domhandler', 'domutils', 'dom-serializer', 'domelementtype', 'entities'];
const translate = (...more) => [`/node_modules/(?!(${[...esModules, ...more].join('|')}))`];
/** What comes with JSX, types or ES modules for React Native. */
const nativeLibraries = ['react-native', '@react-native', 'expo', '@expo', '@react-navigation', 'standard-navigation'];

const rules = {
  displayName: 'rules',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/{src,publisher,scripts}/**/*.test.ts'],
  testPathIgnorePatterns: ['\\.device\\.test\\.ts$'],
  moduleNameMapper: {
    // No facility, but what they are made of.
    '^@/platform/listeners$': '<rootDir>/src/platform/listeners',
    '^@/platform/([^/]+)$': '<rootDir>/src/platform/$1/testing',
    ...alias,
  },
  setupFilesAfterEnv: ['<rootDir>/src/platform/documents/testingFolder.ts'],
  // SQLite for the tests comes out of expo-sqlite, where it is written as an ES module.
  transformIgnorePatterns: translate('expo-sqlite/web/wa-sqlite/sqlite-'),
};
const standIn = (name) => `<rootDir>/src/platform/contract/standIns/${name}`;
/** What runs on Android below the screens, on stand-ins for its native modules. */
const device = {
  ...rules,
  displayName: 'device',
  testMatch: ['<rootDir>/src/**/*.device.test.ts'],
  testPathIgnorePatterns: [],
  moduleNameMapper: {
    '^react-native$': standIn('reactNative'),
    '^react-native-zip-archive$': standIn('zipArchive'),
    '^expo-file-system$': standIn('fileSystem'),
    '^expo-file-system/legacy$': standIn('legacyFileSystem'),
    '^expo-crypto$': standIn('crypto'),
    '^expo-secure-store$': standIn('secureStore'),
    '^expo-sqlite$': standIn('sqlite'),
    '^expo-sqlite/kv-store$': standIn('keyValueStorage'),
    ...alias,
  },
};
const screens = {
  displayName: 'screens',
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/src/**/*.test.tsx'],
  testPathIgnorePatterns: ['\\.android\\.test\\.tsx$'],
  setupFilesAfterEnv: ['<rootDir>/src/ui/setUpScreens.testing.ts'],
  transformIgnorePatterns: translate(...nativeLibraries),
};
const android = {
  displayName: 'android',
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/src/**/*.android.test.tsx'],
  // The store's libraries offer React Native their ES modules.
  transformIgnorePatterns: translate(...nativeLibraries, 'react-redux', '@reduxjs', 'immer', 'reselect', 'redux'),
};

// Generated projects in dist/ carry package files of their own.
const projects = [rules, device, screens, android].map((project) => ({
  ...project,
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
}));

// The limit is for tests that hang, on a busy machine too.
module.exports = { projects, testTimeout: 60_000 };
