/*
 * Draws the editable pictures of the preview: one profile picture and a strip of thumbnails, each
 * with a tile for adding. The tiles hold no pictures themselves; they report presses upwards and
 * are drawn again from the changed list. Chosen and stored pictures go through expo-image, while
 * the packaged icon uses React Native's own Image.
 */
import { Image } from 'expo-image';
import { useEffect, useRef } from 'react';
import { Image as PackagedImage, Pressable, ScrollView, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ProfileImageEntry } from '#/api/clients/profile';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { Palette, Typography } from '#/ui/theme';
import { profilePictureTitle } from '../../posts/postLinks';
import { pictureFrames } from '../preview/ProfilePreview';
import { thumbnailAddress } from '../preview/profileView';
import { maxThumbnails } from './uploadList';

/**
 * Takes the frame of the picture it stands in for, so the layout does not jump when one arrives.
 * The frame comes first in the style list, which lets the add style replace its background. It
 * handles no press; the caller wraps it in a button.
 */
function AddTile({ frame }: { frame: ViewStyle }) {
  return (
    <View style={[frame, styles.add]}>
      <PackagedImage source={ImageAssets.icAddCircleOutline} tintColor={Palette.deepSkyBlue} />
      <Text style={styles.addText}>이미지 추가</Text>
    </View>
  );
}

/**
 * The whole tile is one button whether or not there is a picture, so pressing a present picture
 * picks its replacement. A missing or empty address shows the add tile.
 */
export function ProfileImageTile({ address, onPress }: { address?: string; onPress: () => unknown }) {
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={profilePictureTitle} onPress={() => onPress()}>
      {address ? (
        <Image source={{ uri: address }} accessibilityLabel="" style={pictureFrames.profile} />
      ) : (
        <AddTile frame={pictureFrames.profile} />
      )}
    </Pressable>
  );
}

interface ThumbnailStripProps {
  thumbnails: ProfileImageEntry[];
  onAdd: () => unknown;
  /**
   * Must be given the very entry object from the list: withoutThumbnail looks it up by identity,
   * and a copy would remove nothing.
   */
  onRemove: (entry: ProfileImageEntry) => void;
}

/** Scrolls to its end when a picture is added or removed. */
export function ThumbnailStrip({ thumbnails, onAdd, onRemove }: ThumbnailStripProps) {
  const strip = useRef<ScrollView>(null);
  // The count at the last scroll, kept in a ref because changing it needs no new render. It starts
  // at the count on mounting, so the pictures present from the start cause no scroll.
  const shownCount = useRef(thumbnails.length);
  useEffect(() => {
    // The effect also runs on mounting, when the counts are equal. Mounted with 2 pictures it
    // stops here; a third makes it 3 against 2 and the strip scrolls.
    if (shownCount.current === thumbnails.length) return;
    shownCount.current = thumbnails.length;
    // Waits a frame so that the new picture can be laid out first; otherwise the end could be that
    // of the old content.
    const frame = requestAnimationFrame(() => strip.current?.scrollToEnd());
    // Drops a scroll still waiting when the count changes again or the strip unmounts.
    return () => cancelAnimationFrame(frame);
  }, [thumbnails.length]);

  // The add tile stands first and disappears at maxThumbnails. Stored pictures are keyed by their
  // id. New ones have none and are keyed by position, so if the new pictures at 2 and 3 lose the
  // first, the other goes from "new 3" to "new 2".
  return (
    <ScrollView
      ref={strip}
      horizontal
      scrollEnabled={thumbnails.length > 0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={pictureFrames.strip}
    >
      {thumbnails.length < maxThumbnails && (
        <Pressable accessibilityRole="button" onPress={() => onAdd()}>
          <AddTile frame={pictureFrames.thumbnail} />
        </Pressable>
      )}
      {thumbnails.map((entry, index) => (
        <View key={entry.storeProfileImageId ?? `new ${index}`}>
          <Image source={thumbnailAddress(entry)} accessibilityLabel="" style={pictureFrames.thumbnail} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`${spokenName('picture')} ${index + 1} 삭제하기`}
            hitSlop={10}
            onPress={() => onRemove(entry)}
            style={styles.remove}
          >
            <View style={styles.minus} />
          </Pressable>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The remove button is 28 wide and sits 10 in from the corner. Its hitSlop of 10 makes the touch
 * area 48 by 48, which ends exactly at the picture's top and right edges.
 */
const styles = StyleSheet.create({
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: Palette.deepSkyBlue,
    backgroundColor: Palette.paleGreyThree,
  },
  addText: { ...Typography.body2, color: Palette.deepSkyBlue },
  remove: {
    position: 'absolute',
    top: 10,
    right: 10,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: Palette.noticeRed,
  },
  minus: { width: 12, height: 2, backgroundColor: Palette.white },
});
