/*
 * Draws the second editor step as a live preview of the page. useProfileImages owns the loaded
 * pictures, and the picture tile and the strip both read from its one images list, so a press on
 * either goes to the hook, changes that list and comes back as a new preview. Nothing reaches the
 * server until the bottom button calls save. A failed load puts a retry above the preview rather
 * than in its place.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { popScene } from '#/core/scenes';
import { BottomButton } from '#/ui/buttons/BottomButton';
import { ImageAssets } from '#/ui/images';
import { LoadFailed } from '#/ui/layout/LoadFailed';
import { Screen } from '#/ui/layout/Screen';
import { spokenName } from '#/ui/spokenNames';
import { nanumSquare, Palette, Typography } from '#/ui/theme';
import { ProfilePreview } from '../preview/ProfilePreview';
import { profileImageOf, profileTitle, thumbnailsOf } from '../preview/profileView';
import { ProfileImageTile, ThumbnailStrip } from './pictureTiles';
import { useProfileImages } from './useProfileImages';

/** The second step of the profile's editor: its pictures, chosen in a preview of the page. */
export function StoreProfileImageEditScreen() {
  // Until the load has a value, images is an empty list and the view is built without a profile,
  // so the preview can be drawn at once.
  const { load, view, images, busy, chooseProfileImage, addThumbnail, removeThumbnail, save } = useProfileImages();
  return (
    <Screen header={<StepBackHeader />} isBusy={busy}>
      <ScrollView>
        {load.hasFailed && <LoadFailed onRetry={load.reload} />}
        <ProfilePreview
          view={view}
          picture={<ProfileImageTile address={profileImageOf(images)} onPress={chooseProfileImage} />}
          thumbnails={
            // The strip scrolls to its end when a picture is added. The key makes it start anew once the stored
            // pictures have loaded, so that it does not scroll for those.
            <ThumbnailStrip
              key={String(load.isLoaded)}
              thumbnails={thumbnailsOf(images)}
              onAdd={addThumbnail}
              onRemove={removeThumbnail}
            />
          }
        />
      </ScrollView>
      <BottomButton text="저장하기(2/2)" onPress={save} />
    </Screen>
  );
}

/**
 * Leaves by popping the scene and calls no save. Pictures chosen but not yet saved are held only
 * in this screen's state, so they are not sent.
 */
function StepBackHeader() {
  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spokenName('back')}
        onPress={() => popScene()}
        style={styles.back}
      >
        <Image source={ImageAssets.icBack} />
        <Text style={styles.backText}>뒤로</Text>
      </TouchableOpacity>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {profileTitle}
      </Text>
    </View>
  );
}

/**
 * Shared by the back button's least width and the header's right padding, so that the title is
 * centred on the screen and not just in the space left over. On a screen 360 wide the title runs
 * from 68 to 292, with its middle at 180. Change both together.
 */
const sideWidth = 68;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: sideWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.border,
  },
  back: { minWidth: sideWidth, minHeight: 50, flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  backText: { ...Typography.body1, color: Palette.black },
  title: { flex: 1, textAlign: 'center', fontFamily: nanumSquare.regular, fontSize: 18, color: Palette.black },
});
