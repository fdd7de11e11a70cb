module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup.js'],
  testMatch: ['<rootDir>/{src,sandbox}/**/*.test.{ts,tsx}'],
};
