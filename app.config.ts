import type { ExpoConfig } from 'expo/config';
import standinValues from './standin/configuration.json';

/**
 * The build configuration: each entry comes from the environment or `.env` (see `.env.example`).
 * A build that names no back end talks to the stand-ins and takes all their dummy values.
 */
function buildConfiguration(): Record<string, string> {
  const hasBackEnd = Boolean(process.env.API_URL);
  return Object.fromEntries(
    Object.entries(standinValues).map(([entry, dummy]) => [entry, process.env[entry] || (hasBackEnd ? '' : dummy)]),
  );
}

const config: ExpoConfig = {
  name: 'Kelvo Owner',
  slug: 'kelvo-owner',
  version: '1.0.0',
  orientation: 'default',
  platforms: ['ios', 'android', 'web'],
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
  ios: { bundleIdentifier: 'com.kelvo.owner' },
  android: { package: 'com.kelvo.owner' },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    [
      'expo-brownfield',
      { ios: { targetName: 'KelvoOwnerKit' }, android: { libraryName: 'kelvoowner', package: 'com.kelvo.owner.kit' } },
    ],
    // They declare what the app may ask the user for: the position, and to save pictures.
    ['expo-location', { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    // Android tells only apps that ask for it whether there is a dialler.
    [
      'expo-build-properties',
      { android: { manifestQueries: { intent: [{ action: 'VIEW', data: { scheme: 'tel' } }] } } },
    ],
  ],
  extra: { build: buildConfiguration() },
};

export default config;
