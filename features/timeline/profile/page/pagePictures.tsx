import { Image } from 'expo-image';
import { Image as PackagedImage, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { ProfileImageEntry } from '#/api/clients/profile';
import { openScene } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { Palette } from '#/ui/theme';
import { profilePictureTitle } from '../../posts/postLinks';
import { pictureFrames } from '../preview/ProfilePreview';
import { thumbnailAddress } from '../preview/profileView';

/**
 * Without an address the app icon fills the frame, darkened and with a camera over it to show that
 * a picture can be set. Neither form reacts to a press.
 */
export function ProfilePicture({ address }: { address?: string }) {
  if (address)
    return <Image source={{ uri: address }} accessibilityLabel={profilePictureTitle} style={pictureFrames.profile} />;
  return (
    <View>
      <PackagedImage source={ImageAssets.appIcon} style={pictureFrames.profile} />
      <View style={styles.shade}>
        <PackagedImage source={ImageAssets.icCameraAlt} tintColor={Palette.white} style={styles.camera} />
      </View>
    </View>
  );
}

/** Two samples show where pictures would stand. */
export function Thumbnails({ thumbnails }: { thumbnails: ProfileImageEntry[] }) {
  const sample = <PackagedImage source={ImageAssets.picHolder} style={pictureFrames.thumbnail} />;
  // The index can serve as key because this strip offers no adding or removing. A press does
  // nothing for an entry without an imageUrl, as the popup needs an address to show.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={pictureFrames.strip}>
      {thumbnails.length === 0 && sample}
      {thumbnails.length === 0 && sample}
      {thumbnails.map((entry, index) => (
        <Pressable
          key={index}
          accessibilityRole="button"
          accessibilityLabel={`${spokenName('picture')} ${index + 1}`}
          onPress={() => entry.imageUrl && openScene('storeProfilePopup', { profileImageUrl: entry.imageUrl })}
        >
          <Image source={thumbnailAddress(entry)} accessibilityLabel="" style={pictureFrames.thumbnail} />
        </Pressable>
      ))}
    </ScrollView>
  );
}

/**
 * The shade copies the profile frame, so it covers the icon with the same size and rounded
 * corners. Its own background must come after the spread, or the frame's opaque one would win.
 */
const styles = StyleSheet.create({
  shade: {
    ...pictureFrames.profile,
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  camera: { width: 36, height: 36 },
});
