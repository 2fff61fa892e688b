/*
 * Adds to the generated libraries what they can do for the host: the activity and the view controller of this folder,
 * and the Android permissions, which other plugins write only to the stand-alone app. Runs after all of them.
 */
const fs = require('node:fs');
const path = require('node:path');
const { withFinalizedMod } = require('expo/config-plugins');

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
  const main = path.join(config.modRequest.platformProjectRoot, library.libraryName, 'src/main');
  const activity = read(path.join(__dirname, 'KelvoOwnerActivity.kt'));
  fs.writeFileSync(path.join(main, 'java', ...library.package.split('.'), 'KelvoOwnerActivity.kt'), activity);
  fs.writeFileSync(path.join(main, 'AndroidManifest.xml'), manifestOf(config.android.permissions ?? []));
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
  const withAndroid = withFinalizedMod(config, ['android', (finished) => addToAndroid(finished, android)]);
  return withFinalizedMod(withAndroid, ['ios', (finished) => addToIOS(finished, ios)]);
};
