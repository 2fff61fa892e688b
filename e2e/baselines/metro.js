const { getDefaultConfig } = require('expo/metro-config');
const { join } = require('path');

/** The toolkit's usual build, with the packages of this project. */
module.exports = function buildOf(folder) {
  const packages = join(__dirname, '../../node_modules');
  const config = getDefaultConfig(folder);
  config.watchFolders = [packages];
  config.resolver.nodeModulesPaths = [packages];
  return config;
};
