/**
 * Bundles the baseline with the application's own transform options and the packages installed at
 * the root, so that both builds compare fairly.
 */
const { join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');

const application = require('../../metro.config');

const config = getDefaultConfig(__dirname);

config.watchFolders = [join(__dirname, '../../node_modules')];
config.transformer.getTransformOptions = application.transformer.getTransformOptions;

module.exports = config;
