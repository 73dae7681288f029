const alias = { '^@/(.*)$': '<rootDir>/src/$1' };
const rules = {
  displayName: 'rules',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/{src,publisher,scripts}/**/*.test.ts'],
  moduleNameMapper: { '^@/platform/([^/]+)$': '<rootDir>/src/platform/$1/testing', ...alias },
  setupFilesAfterEnv: ['<rootDir>/src/platform/documents/testingFolder.ts'],
  // SQLite for the tests comes out of expo-sqlite, where it is written as an ES module.
  transformIgnorePatterns: ['/node_modules/(?!expo-sqlite/web/wa-sqlite/sqlite-)'],
};
const screens = {
  displayName: 'screens',
  preset: 'jest-expo/web',
  testMatch: ['<rootDir>/src/**/*.test.tsx'],
  testPathIgnorePatterns: ['\\.android\\.test\\.tsx$'],
};
const android = {
  displayName: 'android',
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/src/**/*.android.test.tsx'],
  // The store's libraries offer React Native their ES modules.
  transformIgnorePatterns: [
    '/node_modules/(?!(react-native|@react-native|expo|@expo|@react-navigation|standard-navigation|react-redux|@reduxjs|immer|reselect|redux))',
  ],
};

// Generated projects in dist/ carry package files of their own.
const projects = [rules, screens, android].map((project) => ({
  ...project,
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
}));

module.exports = { projects };
