/*
 * Draws the pressable strip that starts the attaching of a photo, in one of two looks. A flag that
 * starts as false picks the look, and the keyboard listener sets it the first time a height above
 * 0 is reported. Nothing sets it back, so the tall sheet does not return while the component stays
 * mounted. A press is only passed on to the caller.
 */
import { useEffect, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { listenToKeyboard } from '#/platform/keyboard';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';

/** A raised sheet at first; once the user has begun to type, a slim bar that leaves the room to the text. */
export function AttachPhotoBar({ onPress }: { onPress: () => unknown }) {
  const [keyboardShownOnce, setKeyboardShownOnce] = useState(false);
  // The arrow hands back what listenToKeyboard returns, which React takes as the cleanup of the
  // effect. The empty list keeps it to one subscription per mount.
  useEffect(() => listenToKeyboard((height) => height > 0 && setKeyboardShownOnce(true)), []);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress()}
      style={keyboardShownOnce ? styles.bar : styles.sheet}
    >
      {!keyboardShownOnce && <View style={styles.handle} />}
      <View style={styles.row}>
        <Image source={keyboardShownOnce ? ImageAssets.icImage : ImageAssets.icImageBackgorundCircle} />
        <Text style={styles.text}>사진 첨부하기</Text>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, justifyContent: 'center', borderTopWidth: 1, borderTopColor: Palette.veryLightThree },
  sheet: {
    paddingBottom: 20,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Palette.white,
    boxShadow: '0 -4px 10px rgba(0, 0, 0, 0.08)',
  },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: 10,
    borderRadius: 2,
    backgroundColor: Palette.lightBlueGrey,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 18 },
  text: { ...Typography.body1, color: Palette.dark },
});
