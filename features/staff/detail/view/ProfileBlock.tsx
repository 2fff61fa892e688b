import { Image, StyleSheet, Text, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { Portrait } from '#/ui/profileImage/Portrait';
import { Palette, Typography } from '#/ui/theme';
import type { ProfileFacts } from '../profileFacts';

interface ProfileBlockProps extends Pick<ProfileFacts, 'deviceName' | 'isBlueTooth' | 'profileUrl'> {
  isManager?: boolean;
  isPayOwner?: boolean;
}

/** The phone that the person clocks in with, the marks of their authority, and their portrait. */
export function ProfileBlock({ deviceName, isBlueTooth, profileUrl, isManager, isPayOwner }: ProfileBlockProps) {
  return (
    <View style={styles.block}>
      <Text numberOfLines={1} style={styles.device}>
        {deviceName}
      </Text>
      <View style={styles.marks}>
        <Image
          source={isBlueTooth ? ImageAssets.icBluetoothBlue : ImageAssets.icBluetooth}
          accessibilityLabel={isBlueTooth ? strings.bleSupport : strings.bleNotSupport}
          style={styles.mark}
        />
        {isManager && <Image source={ImageAssets.icLogo} accessibilityLabel={strings.manager} style={styles.mark} />}
        {isPayOwner && <Image source={ImageAssets.icZorvel} accessibilityLabel="조르벨" style={styles.mark} />}
      </View>
      <Portrait source={{ uri: profileUrl }} widthStyle={111} heightStyle={111} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', paddingTop: 10, paddingHorizontal: 16 },
  device: { ...Typography.caption1, minHeight: 18, alignSelf: 'flex-end', color: Palette.battleshipGrey },
  marks: { alignSelf: 'flex-end', flexDirection: 'row', gap: 4, marginTop: 2 },
  mark: { width: 20, height: 20 },
});
