import { Image, StyleSheet } from 'react-native';
import { ImageAssets } from '#/ui/images';

/** At the right end of a row that leads on. */
export function RowArrow() {
  return <Image source={ImageAssets.btn_arrow_gray} resizeMode="contain" style={styles.arrow} />;
}

const styles = StyleSheet.create({ arrow: { width: 20, height: 20 } });
