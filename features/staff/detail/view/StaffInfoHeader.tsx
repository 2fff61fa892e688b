import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { strings } from '#/core/texts/strings';
import { ImageAssets } from '#/ui/images';
import { spokenName } from '#/ui/spokenNames';
import { nanumSquare, Palette } from '#/ui/theme';

export function StaffInfoHeader({ backAction }: { backAction: () => void }) {
  return (
    <View style={styles.header}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spokenName('back')}
        onPress={backAction}
        style={styles.back}
      >
        <Image source={ImageAssets.icExpandMore} style={styles.arrow} />
      </TouchableOpacity>
      <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {strings.staffInfo}
      </Text>
    </View>
  );
}

const buttonWidth = 52;

const styles = StyleSheet.create({
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: buttonWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Palette.border,
  },
  back: { width: buttonWidth, height: 44, alignItems: 'center', justifyContent: 'center' },
  arrow: { transform: [{ rotate: '90deg' }] },
  title: { flex: 1, textAlign: 'center', fontFamily: nanumSquare.regular, fontSize: 18, color: Palette.black },
});
