module.exports = function (api) {
  // Jest has no `import()`, by which scenes are loaded.
  return { presets: ['babel-preset-expo'], plugins: api.env('test') ? ['dynamic-import-node'] : [] };
};
