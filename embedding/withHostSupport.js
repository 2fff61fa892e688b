/*
 * Adds to the generated libraries what they can do for the host: the activity and the view controller of this folder,
 * and the Android permissions, which other plugins write only to the stand-alone app. Runs after all of them.
 * `SingleSending` goes into both: the library's activity and the stand-alone app install it.
 */
const fs = require('node:fs');
const path = require('node:path');
const { CodeGenerator, withFinalizedMod, withMainApplication } = require('expo/config-plugins');

const read = (file) => fs.readFileSync(file, 'utf8');

function manifestOf(permissions) {
  const names = new Set(permissions.map((name) => (name.includes('.') ? name : `android.permission.${name}`)));
  return [
    '<?xml version="1.0" encoding="utf-8"?>',
    '<manifest xmlns:android="http://schemas.android.com/apk/res/android">',
    ...[...names].map((name) => `  <uses-permission android:name="${name}" />`),
    '</manifest>\n',
  ].join('\n');
}

function addToAndroid(config, library) {
  const mainOf = (project) => path.join(config.modRequest.platformProjectRoot, project, 'src/main');
  const addSource = (project, name) => {
    const folder = path.join(mainOf(project), 'java', ...library.package.split('.'));
    fs.mkdirSync(folder, { recursive: true });
    fs.copyFileSync(path.join(__dirname, name), path.join(folder, name));
  };
  addSource(library.libraryName, 'KelvoOwnerActivity.kt');
  addSource(library.libraryName, 'SingleSending.java');
  addSource('app', 'SingleSending.java');
  const manifest = manifestOf(config.android.permissions ?? []);
  fs.writeFileSync(path.join(mainOf(library.libraryName), 'AndroidManifest.xml'), manifest);
  return config;
}

function installInApp(config, library) {
  const { contents } = CodeGenerator.mergeContents({
    src: config.modResults.contents,
    tag: 'single-sending',
    newSrc: `    ${library.package}.SingleSending.install(this)`,
    anchor: /super\.onCreate\(\)/,
    offset: 1,
    comment: '//',
  });
  config.modResults.contents = contents;
  return config;
}

/** Goes into a file that the framework's target compiles already. */
function addToIOS(config, framework) {
  const file = path.join(
    config.modRequest.platformProjectRoot,
    framework.targetName,
    'ReactNativeViewController.swift',
  );
  const mark = '\n// MARK: - Kelvo Owner\n\n';
  const [generated] = read(file).split(mark);
  fs.writeFileSync(file, generated + mark + read(path.join(__dirname, 'KelvoOwnerViewController.swift')));
  return config;
}

module.exports = function withHostSupport(config, { android, ios }) {
  const withApp = withMainApplication(config, (application) => installInApp(application, android));
  const withAndroid = withFinalizedMod(withApp, ['android', (finished) => addToAndroid(finished, android)]);
  return withFinalizedMod(withAndroid, ['ios', (finished) => addToIOS(finished, ios)]);
};
