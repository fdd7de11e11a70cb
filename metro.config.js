const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A screen's module runs when the screen first opens, not at start-up.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// These settings are written into the modules: without this, the cache would return those of an earlier build.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort()]);

module.exports = config;
