import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { popScene } from '#/core/scenes';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { nanumSquare, Palette } from '#/ui/theme';

/** Without `onPressAdd` there is no add button. */
export function TeamHeader({ onPressAdd }: { onPressAdd?: () => void }) {
  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spokenName('back')}
        onPress={() => popScene()}
        style={styles.side}
      >
        <Image source={ImageAssets.backShape} />
      </TouchableOpacity>
      <Text accessibilityRole="header" style={styles.title}>
        팀관리
      </Text>
      {onPressAdd ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="팀추가"
          onPress={onPressAdd}
          style={styles.side}
        >
          <Image source={ImageAssets.icAddProfile} style={styles.addIcon} />
        </TouchableOpacity>
      ) : (
        <View style={styles.side} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  side: { width: 64, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontFamily: nanumSquare.regular, fontSize: 18, color: Palette.black },
  addIcon: { width: 20, height: 20 },
});
