const alias = { '^@/(.*)$': '<rootDir>/src/$1' };
const rules = {
  displayName: 'rules',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/{src,publisher,scripts}/**/*.test.ts'],
  moduleNameMapper: alias,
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
};

// Generated projects in dist/ carry package files of their own.
const projects = [rules, screens, android].map((project) => ({
  ...project,
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
}));

module.exports = { projects };
