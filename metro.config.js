const { getDefaultConfig } = require('expo/metro-config');
const { require: requireTypeScript } = require('tsx/cjs/api');

const config = getDefaultConfig(__dirname);

// For a machine that several builds share.
if (process.env.WORKERS) config.maxWorkers = Number(process.env.WORKERS);

// The build configuration is written into the bundle: what was transformed with another one must not be used again.
config.cacheVersion = JSON.stringify(requireTypeScript('./app.config.ts', __filename).default.extra);

// The development server also plays the back ends, in the same process.
config.server.enhanceMiddleware = (metro) => {
  const { standin } = requireTypeScript('./standin/server.ts', __filename);
  return (request, response, next) => standin(request, response, () => metro(request, response, next));
};

module.exports = config;
