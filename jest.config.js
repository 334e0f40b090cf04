/** Packages that contain syntax which Jest must transform, such as JSX or ES modules. */
const packagesToTransform = [
  '(jest-)?react-native',
  '@react-native(-community|-firebase)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  'react-navigation',
  '@react-navigation/.*',
  '@fobos531/.*',
  'react-redux',
  '@reduxjs/toolkit',
  'immer',
  'redux',
  'redux-thunk',
  'reselect',
].join('|');

module.exports = {
  preset: 'jest-expo/android',
  testTimeout: 20_000,
  setupFiles: ['<rootDir>/src/platform/fakes/setup.ts'],
  testMatch: ['<rootDir>/(src|club-server)/**/*.test.ts?(x)'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [`node_modules/(?!(?:.pnpm/)?(${packagesToTransform}))`],
};
