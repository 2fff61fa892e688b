/*
 * Shows the menu rows as buttons and starts the chosen kind of document. A press runs beginWriting
 * inside send, and isSending marks the surrounding frame as busy until that work ends. The rows,
 * their tags and what each one starts come from writeMenu, so a new row needs no change here as
 * long as its image is among the assets.
 */
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useOwnScene } from '#/core/ownScene';
import { ImageAssets } from '#/ui/images';
import { useSending } from '#/ui/loading/useSending';
import { nanumSquare, Palette } from '#/ui/theme';
import { ExpenseTabScreen } from '../../frame/ExpenseTabScreen';
import { expenseColors } from '../../frame/expenseColors';
import { beginWriting, menuRows, taxPortalTag } from './writeMenu';

/** The kinds of document that the owner can write. */
export function CostWriteDocumentsScreen() {
  // Handed to beginWriting, which asks it after each wait whether the menu is still on top before
  // it opens anything.
  const scene = useOwnScene();
  const { isSending, send } = useSending();
  return (
    <ExpenseTabScreen selectIndex={2} isBusy={isSending}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
        {menuRows.map((row) => (
          <TouchableOpacity
            key={row.key}
            accessibilityRole="button"
            onPress={() => void send(() => beginWriting(row, scene))}
            style={styles.row}
          >
            <View style={styles.imageColumn}>
              <Image source={ImageAssets[row.image]} resizeMode="contain" style={styles.image} />
            </View>
            <View style={styles.line} />
            <Text style={styles.title}>{row.title}</Text>
            {row.tag === taxPortalTag && (
              <View style={styles.badge}>
                <Text style={styles.badgeText}>국세청 연동</Text>
              </View>
            )}
          </TouchableOpacity>
        ))}
      </ScrollView>
    </ExpenseTabScreen>
  );
}

/**
 * The title takes the free width and so pushes the badge to the right edge. The bottom padding of
 * 70 lets the last row scroll clear of the raised tab, which stands 20 above the tab bar.
 */
const styles = StyleSheet.create({
  rows: { gap: 20, padding: 20, paddingBottom: 70 },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    borderWidth: 1,
    borderColor: expenseColors.grey,
    borderRadius: 3,
  },
  imageColumn: { width: 60, alignItems: 'center' },
  image: { width: 32, height: 32 },
  line: { width: 1, height: 32, backgroundColor: expenseColors.grey },
  title: { flex: 1, paddingHorizontal: 14, fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.black },
  badge: { paddingHorizontal: 6, paddingVertical: 4, borderRadius: 3, backgroundColor: expenseColors.chipGround },
  badgeText: { fontFamily: nanumSquare.regular, fontSize: 11, color: Palette.deepSkyBlue },
});
