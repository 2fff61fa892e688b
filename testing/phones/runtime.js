/* The tour runs the app's modules anew for each scene. Jest would also read and compile them anew. */
const Runtime = require('jest-runtime').default;

function remembered(known, file, make) {
  if (!known.has(file)) known.set(file, make());
  return known.get(file);
}

module.exports = class CompilingOnce extends Runtime {
  #sources = new Map();
  #scripts = new Map();

  transformFile(file, options) {
    return remembered(this.#sources, file, () => super.transformFile(file, options));
  }

  createScriptFromCode(source, file) {
    return remembered(this.#scripts, file, () => super.createScriptFromCode(source, file));
  }
};
