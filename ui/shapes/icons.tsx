/*
 * Two pictures of 16 by 16 points that share one style.
 */
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets } from '#/ui/images';

export function IconSearch() {
  return (
    <View>
      <Image source={ImageAssets.icon_search} style={styles.icon} />
    </View>
  );
}

/**
 * The given style goes to the surrounding view: it places the picture but does not resize it.
 */
export function Info({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      <Image source={ImageAssets.icon_info} style={styles.icon} />
    </View>
  );
}

const styles = StyleSheet.create({ icon: { width: 16, height: 16 } });
