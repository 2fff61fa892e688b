/*
 * Translates code for Jest, the app's own as the build does: with React Compiler, and with gesture callbacks made fit for
 * the thread of the views. With Babel for everything, and anew in each project and worker, that took longer than the
 * tests. So most libraries and the tests go through esbuild, and each file is translated once for all.
 */
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const { basename, extname, join, relative, sep } = require('node:path');

const digestOf = (...parts) => createHash('sha1').update(parts.join('\0')).digest('hex');
const root = join(__dirname, '..');
const configFile = require.resolve('../babel.config.js');
const tools = digestOf(
  ...[__filename, configFile, require.resolve('../package-lock.json')].map((file) => fs.readFileSync(file)),
);

const ownFolders = ['app', 'features', 'domain', 'ui', 'state', 'api', 'core', 'platform'];
const isOwn = (path) => ownFolders.includes(relative(root, path).split(sep)[0]) && !/\.test\.tsx?$/.test(path);

/** Only Babel reads Flow, lifts mocks above the imports, and writes in what React Native and Expo expect of a build. */
const needsBabel = (source, path) =>
  /node_modules.(react-native|@react-native)[\\/]/.test(path) ||
  /@flow|\bjest\s*\.(mock|unmock)\b|codegenNative|['"]worklet['"]|EXPO_OS|APP_MANIFEST|import\.meta/.test(source);

/** A mock may make up its members when they are asked for, as with Babel's modules. */
const likeBabel = (code) => code.replace(/(?<=var __toESM = \((\w+),.*?\) =>)/, ' $1?.__esModule ? $1 :');

function withEsbuild(source, path) {
  const { code, map } = require('esbuild').transformSync(source, {
    loader: /\.tsx?$/.test(path) ? extname(path).slice(1) : 'jsx',
    sourcefile: basename(path).replace(/\.mjs$/, '.js'),
    format: 'cjs',
    jsx: 'automatic',
    target: 'node20',
    supported: { 'dynamic-import': false },
    tsconfigRaw: { compilerOptions: { useDefineForClassFields: false, alwaysStrict: true } },
    sourcemap: true,
    sourcesContent: false,
  });
  return { code: likeBabel(code), map };
}

const pause = (milliseconds) => Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, milliseconds);

function claim(file) {
  try {
    fs.writeFileSync(`${file}.claimed`, '', { flag: 'wx' });
    return true;
  } catch {
    return false;
  }
}

/** All workers begin with the same files: one translates, and the others wait for it, though not for ever. */
function onceForAll(folder, key, translate) {
  const file = join(folder, key);
  fs.mkdirSync(folder, { recursive: true });
  if (!claim(file)) for (let waited = 0; waited < 5000 && !fs.existsSync(file); waited += 20) pause(20);
  if (fs.existsSync(file)) return JSON.parse(fs.readFileSync(file, 'utf8'));
  const translation = translate();
  fs.writeFileSync(`${file}.${process.pid}`, JSON.stringify(translation));
  fs.renameSync(`${file}.${process.pid}`, file);
  return translation;
}

exports.createTransformer = ({ platform } = {}) => {
  const caller = { name: 'metro', bundler: 'jest', engine: 'hermes', platform };
  // The platform is written only into code that asks for it by this name.
  const keyOf = (source, path) => digestOf(tools, path, source, source.includes('EXPO_OS') && platform);
  const translators = {};
  const babelWith = (supportsReactCompiler) =>
    (translators[supportsReactCompiler] ??= require('babel-jest').default.createTransformer({
      configFile,
      caller: { ...caller, supportsReactCompiler },
    }));
  return {
    getCacheKey: (source, path, { instrument }) => digestOf(keyOf(source, path), instrument),
    process(source, path, options) {
      return onceForAll(join(options.config.cacheDirectory, 'translations'), keyOf(source, path), () => {
        if (!isOwn(path) && !needsBabel(source, path)) return withEsbuild(source, path);
        return babelWith(isOwn(path)).process(source, path, { ...options, instrument: false });
      });
    },
  };
};
