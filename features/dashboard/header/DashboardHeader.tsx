/*
 * Draws the bar with the way back to the workplaces on the left, the store's name in the middle
 * and three buttons on the right. Where they lead is decided in headerActions. The one thing read
 * from the app's state is the number of new posts, which travels down to the timeline button as a
 * yes or no.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import { useAppState } from '#/state/rootState';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { nanumSquare, Palette, Typography } from '#/ui/theme';
import { goAlert, goChat, goSetting, openDrawer } from './headerActions';

/** The top bar of a workplace's home. */
export function DashboardHeader({ storeName }: { storeName: string }) {
  const isNewPostNumber = useAppState(({ route }) => route.isNewPostNumber);
  return (
    <View style={styles.separated}>
      <DashboardHeaderBar storeName={storeName} newPost={isNewPostNumber} />
    </View>
  );
}

/**
 * The name takes the width that the other parts leave and is cut to one line, so a long one can't
 * push the buttons out. The count is used only as a test: 0 shows no badge, while 1 and 20 both
 * show the same N.
 */
function DashboardHeaderBar({ storeName, newPost }: { storeName: string; newPost: number }) {
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spokenName('workplaces')}
        onPress={openDrawer}
        style={styles.drawer}
      >
        <Image source={ImageAssets.openDrawer} />
        <Image source={ImageAssets.icLogo} />
      </TouchableOpacity>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.name}>
        {storeName}
      </Text>
      <BarButton name={spokenName('timeline')} image={ImageAssets.talk} onPress={goChat} hasNews={newPost > 0} />
      <BarButton name={spokenName('notices')} image={ImageAssets.headerNoti} onPress={goAlert} />
      <BarButton name={spokenName('settings')} image={ImageAssets.headerSetting} onPress={goSetting} />
    </View>
  );
}

interface BarButtonProps {
  name: string;
  image: ImageRequireSource;
  onPress: () => void;
  hasNews?: boolean;
}

/**
 * The label replaces the button's content for screen readers, so the news has to be added to it;
 * the N alone would be seen but not spoken.
 */
function BarButton({ name, image, onPress, hasNews = false }: BarButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={hasNews ? `${name}, ${spokenName('newPosts')}` : name}
      onPress={onPress}
      style={styles.button}
    >
      <Image source={image} />
      {hasNews && <Text style={styles.badge}>N</Text>}
    </TouchableOpacity>
  );
}

/**
 * The badge is placed absolutely so that it doesn't shift the icon. Its radius of 9 is half its
 * width of 18, which makes a circle, and overflow hidden clips the text's background to it on iOS.
 */
const styles = StyleSheet.create({
  separated: { borderBottomWidth: 1, borderBottomColor: Palette.veryLightPink },
  bar: { height: 44, flexDirection: 'row', alignItems: 'center', paddingRight: 4 },
  drawer: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 14, paddingRight: 8 },
  name: { flex: 1, fontFamily: nanumSquare.bold, fontSize: 17, color: Palette.dark },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    ...Typography['font-11-bold'],
    position: 'absolute',
    top: 2,
    right: 1,
    width: 18,
    lineHeight: 18,
    borderRadius: 9,
    overflow: 'hidden',
    textAlign: 'center',
    color: Palette.white,
    backgroundColor: Palette.noticeRed,
  },
});
