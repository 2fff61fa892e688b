/**
 * Bundles the empty app with Expo's default Metro settings, taking packages from the
 * `node_modules` two folders up.
 */
const { getDefaultConfig } = require('expo/metro-config');
const { join } = require('path');

const config = getDefaultConfig(__dirname);
config.watchFolders = [join(__dirname, '../../node_modules')];
config.resolver.nodeModulesPaths = [join(__dirname, '../../node_modules')];

module.exports = config;
