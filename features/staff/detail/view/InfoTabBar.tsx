import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Palette, Typography } from '#/ui/theme';

const labels = ['기본정보', '고용정보', '급여정보'];

export function InfoTabBar({ infoType, infoTypeFunc }: { infoType: number; infoTypeFunc: (tab: number) => void }) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {labels.map((label, tab) => (
        <Pressable
          key={label}
          accessibilityRole="tab"
          aria-selected={tab === infoType}
          onPress={() => infoTypeFunc(tab)}
          style={styles.tab}
        >
          {tab > 0 && <View style={styles.divider} />}
          <Text style={[styles.label, tab === infoType && styles.chosen]}>{label}</Text>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginBottom: 12,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Palette.lightPeriwinkle,
  },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  divider: { position: 'absolute', left: 0, top: 16, width: 1, height: 16, backgroundColor: Palette.lightPeriwinkle },
  label: { ...Typography['font-15'], color: Palette.battleshipGrey },
  chosen: { ...Typography['font-15-bold'], color: Palette.deepSkyBlue },
});
