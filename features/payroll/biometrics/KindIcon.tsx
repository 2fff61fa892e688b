import { Image } from 'react-native';
import { ImageAssets } from '#/ui/images';
import type { KindName } from './biometricKinds';

export function KindIcon({ kind, size }: { kind: KindName; size: number }) {
  const source = kind === 'FaceID' ? ImageAssets.faceIdBlue : ImageAssets.touchIdBlue;
  return <Image source={source} style={{ width: size, height: size }} />;
}
