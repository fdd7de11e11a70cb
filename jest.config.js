module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js'],
  // Ends only tests that hang: a busy machine may need long for a file of 10 MB.
  testTimeout: 60_000,
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
};
