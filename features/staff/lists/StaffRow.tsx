/*
 * Draws one person of a staff list as a pressable row: the picture, the name above a one-line
 * summary, then whatever marks the caller passes as children. The texts come from `nameOf` and
 * `summaryLine`; the row keeps no state and hands a press on to `onPress`.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { StaffListItem } from '#/api/clients/staff';
import { textOf } from '#/core/serverValues';
import { ImageAssets } from '#/ui/images';
import { PortraitNew } from '#/ui/profileImage/morePortraits';
import { containerML, containerMR, fontFamily, Palette } from '#/ui/theme';
import { nameOf, summaryLine } from './listedPeople';

/** The same for every row, so that a list knows where each of its rows lies without drawing it. */
export const staffRowHeight = 72;

interface StaffRowProps {
  person: StaffListItem;
  onPress: () => void;
  /** Marks at the row's end. */
  children?: ReactNode;
}

export function StaffRow({ person, onPress, children }: StaffRowProps) {
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
      <ProfilePicture path={textOf(person.profile_img)} />
      <View style={styles.texts}>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.4} style={styles.name}>
          {nameOf(person)}
        </Text>
        <Text numberOfLines={1} maxFontSizeMultiplier={1.4} style={styles.summary}>
          {summaryLine(person)}
        </Text>
      </View>
      {children}
    </TouchableOpacity>
  );
}

/** The server always names a path, also where it looks like an address. */
function ProfilePicture({ path }: { path: string }) {
  // An empty path counts as no picture. Both branches draw 40 by 40, so the texts start at the
  // same place either way.
  if (path) return <PortraitNew source={path} width={40} height={40} />;
  return <Image source={ImageAssets.placeholder_profile} style={styles.picture} />;
}

/**
 * React Native counts the border within `height`, and the row has no vertical margin, so row 3
 * starts exactly at 3 × 72 = 216. A vertical margin here would break that sum.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: staffRowHeight,
    marginLeft: containerML,
    marginRight: containerMR,
    borderBottomWidth: 1,
    borderColor: Palette.lightPeriwinkle,
  },
  picture: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: 4, marginHorizontal: 12 },
  name: { fontFamily, fontSize: 16, color: Palette.dark },
  summary: { fontFamily, fontSize: 14, color: Palette.metallicBlue },
});
