const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?',
  '@expo-google-fonts',
  '@reduxjs/toolkit',
  'react-redux',
  'immer',
  'date-fns',
  '@sentry/react-native',
  '@iterable/react-native-sdk',
  '@adobe/react-native-aepcore',
  '@sbaiahmed1/react-native-biometrics',
  'lottie-react-native',
  'htmlparser2',
  'domhandler',
  'domutils',
  'dom-serializer',
  'domelementtype',
  'entities',
].join('|');

const config = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver',
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}', '<rootDir>/sandbox/**/*.test.{ts,tsx}'],
  transformIgnorePatterns: [`node_modules/(?!(.pnpm|${transformed}))`],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/jest.setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/jest.afterEach.ts'],
  maxWorkers: '50%',
  // A busy machine may take longer than jest's 5 seconds for the first test of a file.
  testTimeout: 30_000,
};

module.exports = async () => {
  // The tests see the sandbox's settings, whatever the developer's environment says.
  const { readSettings } = await import('./scripts/settings.mjs');
  process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(readSettings({}));
  // The members' zone, where half the year a day does not begin at midnight UTC.
  process.env.TZ = 'Europe/London';
  return config;
};
