const { getDefaultConfig } = require('expo/metro-config');
const { require: requireTypeScript } = require('tsx/cjs/api');
const { withQuickStart } = require('./embedding/quickStart');

const config = getDefaultConfig(__dirname);

// For a machine that several builds share.
if (process.env.WORKERS) config.maxWorkers = Number(process.env.WORKERS);

// The build configuration is written into one module. That one is never cached, since the next build may have another.
const [cache] = config.cacheStores;
const holdsConfiguration = ({ output }) => output?.some(({ data }) => /KEYCHAIN_SERVICE\\*":/.test(data.code));
config.cacheVersion = 'kelvo-owner';
config.cacheStores = [
  {
    get: (key) => cache.get(key),
    set: (key, module) => (holdsConfiguration(module) ? undefined : cache.set(key, module)),
    clear: () => cache.clear(),
  },
];

// A module runs when something of it is first used, not when it is imported: the start runs only what it needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.serializer.customSerializer = withQuickStart(config.serializer.customSerializer);

// The development server also plays the back ends, in the same process.
config.server.enhanceMiddleware = (metro) => {
  const { standin } = requireTypeScript('./standin/server.ts', __filename);
  return (request, response, next) => standin(request, response, () => metro(request, response, next));
};

module.exports = config;
