const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A screen's module runs when the screen first opens, not at start-up.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
