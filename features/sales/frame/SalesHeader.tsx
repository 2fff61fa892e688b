/*
 * Shows a back button that carries the workplace's name, and a bell that opens the notifications.
 * The name is read from AuthService after the first render, so the header appears without it and
 * stays so when none is stored. selectIndex is used only to decide where back leads.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { openScene, popScene, popToScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { nanumSquare, Palette } from '#/ui/theme';

/** The workplace's name as the way back, and the bell. From the home, tab 0, the way back leads out of the module. */
export function SalesHeader({ selectIndex = -1 }: { selectIndex?: number }) {
  // Kept as text and never null, because the back button's label is built from it and would
  // otherwise contain the word "null".
  const [storeName, setStoreName] = useState('');
  // Runs on mounting only, so a name stored later does not reach a header that is already there.
  useEffect(() => {
    void AuthService.getInstance()
      .getStoreName()
      .then((name) => setStoreName(name ?? ''));
  }, []);

  // trim removes the space that would follow the back word while the name is empty. The default
  // selectIndex of -1 is not 0, so a header without one goes back a single scene.
  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${spokenName('back')} ${storeName}`.trim()}
        onPress={() => (selectIndex === 0 ? popToScene('mainStoreList') : popScene())}
        style={styles.back}
      >
        <Image source={ImageAssets.backShape} style={styles.icon} />
        <Text numberOfLines={1} style={styles.name}>
          {storeName}
        </Text>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={strings.notice}
        hitSlop={12}
        onPress={() => openScene('salesNotificationList')}
      >
        <Image source={ImageAssets.headerNoti} style={styles.icon} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * Both the back button and the name may shrink, so a long name is cut to one line and the bell
 * keeps its place.
 */
const styles = StyleSheet.create({
  header: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 20,
    backgroundColor: Palette.white,
  },
  back: { flexShrink: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24 },
  name: { flexShrink: 1, fontFamily: nanumSquare.bold, fontSize: 18, color: Palette.black },
});
