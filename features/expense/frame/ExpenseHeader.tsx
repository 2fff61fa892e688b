/*
 * Shows the workplace's name beside the back arrow, with buttons for notices and settings at the
 * right. The name is read from AuthService, while the selected tab decides what going back means:
 * from the home tab the scenes are popped down to the store list, from another tab just one scene
 * is popped. Notices are handed off, whereas settings open as a scene.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { handOff } from '#/core/handOff';
import { openScene, popScene, popToScene } from '#/core/scenes';
import { AuthService } from '#/core/storage/AuthService';
import { IconButton } from '#/ui/buttons/IconButton';
import { ImageAssets } from '#/ui/images';
import { useLoad } from '#/ui/loading/useLoad';
import { spokenName } from '#/ui/spokenNames';
import { nanumSquare, Palette } from '#/ui/theme';

/**
 * The position of the home among the tabs, as counted by selectIndex.
 */
const homeTab = 0;

/** The top bar of the five tab screens. Going back from the home leaves the workplace. */
export function ExpenseHeader({ selectIndex }: { selectIndex: number }) {
  // Until the name is loaded it is undefined; the accessibility label then filters it out and
  // consists of the word for back alone.
  const { value: storeName } = useLoad(() => AuthService.getInstance().getStoreName());
  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={[spokenName('back'), storeName].filter(Boolean).join(', ')}
        onPress={() => (selectIndex === homeTab ? popToScene('mainStoreList') : popScene())}
        style={styles.back}
      >
        <Image source={ImageAssets.backShape} />
        <Text numberOfLines={1} style={styles.name}>
          {storeName}
        </Text>
      </TouchableOpacity>
      <View style={styles.buttons}>
        <IconButton name="알림" icon={ImageAssets.headerNoti} onPress={() => void handOff('goNotice', 'Notice')} />
        <IconButton name="설정" icon={ImageAssets.headerSetting} onPress={() => openScene('costStoreInfoSetting')} />
      </View>
    </View>
  );
}

/**
 * Both the back button and the name may shrink, so a long name is cut to one line and does not
 * push the two buttons off the bar.
 */
const styles = StyleSheet.create({
  header: {
    height: 54,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingRight: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.border,
    backgroundColor: Palette.white,
  },
  back: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  name: { flexShrink: 1, fontFamily: nanumSquare.bold, fontSize: 15, color: Palette.black },
  buttons: { flexDirection: 'row', alignItems: 'center' },
});
