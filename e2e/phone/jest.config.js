/** The app as phones run it: the root with the phones' own platform files, once for each system. */
const { resolve } = require('node:path');

module.exports = async () => {
  const { preset, setupFiles, maxWorkers, testMatch, testTimeout, ...shared } =
    await require('../../jest.config')();
  const onSystem = (system) => ({
    ...shared,
    displayName: system,
    rootDir: resolve(__dirname, '../..'),
    preset: `jest-expo/${system}`,
    testMatch: ['<rootDir>/e2e/phone/*.test.tsx'],
    setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/e2e/phone/nativeModules.tsx'],
  });
  return { projects: [onSystem('android'), onSystem('ios')] };
};
