const { getDefaultConfig } = require('expo/metro-config');
const { require: requireTypeScript } = require('tsx/cjs/api');

const config = getDefaultConfig(__dirname);

// The development server also plays the back ends, in the same process.
config.server.enhanceMiddleware = (metro) => {
  const { standin } = requireTypeScript('./standin/server.ts', __filename);
  return (request, response, next) => standin(request, response, () => metro(request, response, next));
};

module.exports = config;
