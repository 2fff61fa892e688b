/*
 * Lays the common popup against the bottom edge of the screen and offers rows for sheets that
 * serve as menus. Visibility, the back key and presses beside the sheet are left to the base
 * popup, which reports them to the owner. Pressing a row does not close the sheet either: the
 * row's handler has to take `isVisible` back.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { fontFamily, Palette } from '#/ui/theme';
import { BaseModal, type BaseModalProps } from './BaseModal';

/**
 * The props for colours, styles and `rise` are left out, so a caller cannot change the look of a
 * sheet.
 */
type BottomSheetProps = Pick<
  BaseModalProps,
  'isVisible' | 'onModalShow' | 'onModalHide' | 'onPressOutside' | 'avoidKeyboard' | 'accessibilityLabel'
> & { children?: ReactNode };

/** A sheet with a handle bar that rises from the bottom edge. Its owner decides what a press beside it does. */
export function BottomSheet({ children, ...modal }: BottomSheetProps) {
  // No `contentStyle` is given, so the base adds no scrolling: children that may grow higher than
  // the screen must scroll themselves. With `rise` at 320 the sheet is still 160 below its place
  // when the animation is halfway.
  return (
    <BaseModal
      {...modal}
      backdropColor={Palette.modalBackdrop}
      backdropOpacity={0.7}
      rise={320}
      style={styles.frame}
      boxStyle={styles.sheet}
    >
      <SafeAreaView edges={['bottom']}>
        <View style={styles.handle} />
        {children}
      </SafeAreaView>
    </BaseModal>
  );
}

interface SheetEntryProps {
  icon?: ImageSourcePropType;
  title: string;
  onPress?: () => void;
}

/** A row of a sheet that is a menu. */
export function SheetEntry({ icon, title, onPress }: SheetEntryProps) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.entry}>
      {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <Text style={styles.title}>{title}</Text>
    </Pressable>
  );
}

/**
 * `frame` and `sheet` come after the base styles and override them: the box moves from the centre
 * to the end, and the padding of 16 goes. The bottom corners need their explicit 0, or the base
 * radius of 3 would show there.
 */
const styles = StyleSheet.create({
  frame: { justifyContent: 'flex-end', padding: 0 },
  sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginTop: 10,
    marginBottom: 12,
    borderRadius: 2,
    backgroundColor: Palette.lightBlueGrey,
  },
  entry: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 20, gap: 14 },
  icon: { width: 24, height: 24 },
  title: { flexShrink: 1, fontFamily, fontSize: 16, lineHeight: 24, color: Palette.dark },
});
