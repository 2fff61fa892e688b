/*
 * Builds the Expo configuration for the iOS, Android and web builds. The environment is read
 * first, and a refusal ends the process before there is a configuration to export. Accepted
 * entries reach the map plugin and, whole, `extra.build`, while one `libraries` record feeds two
 * plugins so that their target and package names cannot drift apart.
 */
import type { ExpoConfig } from 'expo/config';

/**
 * The type is asserted by hand and nothing checks it against the module, so a change to what the
 * module returns has to be repeated here.
 */
const { readBuildEntries } = require('./embedding/buildEntries') as {
  readBuildEntries(environment: object): { entries: Record<string, string>; refusal?: string };
};

const { entries, refusal } = readBuildEntries(process.env);
if (refusal) {
  // Thrown, the line would be buried in a stack trace.
  console.error(refusal);
  // Ends the process at once with a failing status, so the code below can take `entries` as
  // accepted.
  process.exit(1);
}

/** What the host embeds. */
const libraries = {
  ios: { targetName: 'KelvoOwnerKit' },
  android: { libraryName: 'kelvoowner', package: 'com.kelvo.owner.kit' },
};

/**
 * May be unset: an unset or empty value gives the build plugin an empty list, not a list that
 * holds `undefined`.
 */
const mapRepository = process.env.MAP_MAVEN_REPOSITORY;

/**
 * `extra` ships inside the app, so whatever `entries` holds can be read there.
 */
const config: ExpoConfig = {
  name: 'Kelvo Owner',
  slug: 'kelvo-owner',
  version: '1.0.0',
  orientation: 'default',
  platforms: ['ios', 'android', 'web'],
  userInterfaceStyle: 'light',
  experiments: { reactCompiler: true },
  ios: {
    bundleIdentifier: 'com.kelvo.owner',
    // The host needs the same entitlement and texts: see docs/host.md.
    entitlements: { 'com.apple.developer.networking.wifi-info': true },
    infoPlist: {
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      NSBluetoothAlwaysUsageDescription: '출퇴근 체크에 쓸 블루투스 신호를 찾기 위해 블루투스를 사용합니다.',
      NSCameraUsageDescription: '상품과 서류의 사진을 찍기 위해 카메라를 사용합니다.',
      NSFaceIDUsageDescription: '급여이체 서비스에 비밀번호 없이 로그인하기 위해 Face ID를 사용합니다.',
      NSPhotoLibraryUsageDescription: '프로필, 게시글, 상품, 서류에 넣을 사진을 고르기 위해 사진 보관함을 사용합니다.',
      NSPhotoLibraryAddUsageDescription: '사진을 보관함에 저장합니다.',
      NSLocationWhenInUseUsageDescription: '사업장의 위치를 찾기 위해 현재 위치를 사용합니다.',
      NSLocationAlwaysAndWhenInUseUsageDescription: '출퇴근 체크에 쓸 Wi-Fi를 확인하기 위해 위치 권한이 필요합니다.',
    },
  },
  android: {
    package: 'com.kelvo.owner',
    // Recorded calls are kept in the shared music folder.
    permissions: ['android.permission.READ_MEDIA_AUDIO', 'android.permission.ACCESS_MEDIA_LOCATION'],
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ['expo-brownfield', libraries],
    ['./embedding/withHostSupport', libraries],
    ['@mj-studio/react-native-naver-map', { client_id: entries.MAP_VIEW_CLIENT_ID }],
    ['expo-build-properties', { android: { extraMavenRepos: mapRepository ? [mapRepository] : [] } }],
    ['expo-location', { locationAlwaysPermission: false }],
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false }],
    ['expo-image-picker', { microphonePermission: false }],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    ['react-native-permissions', { iosPermissions: ['Camera', 'LocationAlways', 'LocationWhenInUse', 'PhotoLibrary'] }],
  ],
  extra: { build: entries },
};

export default config;
