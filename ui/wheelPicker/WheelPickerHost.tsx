/*
 * Draws whichever picker the `WheelPicker` store holds as a sheet at the bottom of the screen, and
 * nothing while the store is empty. The sheet keeps no copy of the wheels: touches and keys go to
 * `wheelPickerTouches`, which changes the store, and the change comes back as new props. While
 * mounted it also answers the back key and, in a browser, gives the focus back when it goes.
 */
import { use, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore, type KeyboardEvent } from 'react';
import { Animated, Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { strings } from '#/core/texts/strings';
import { listen } from '#/platform/backKey';
import { fontFamily, fontWeight, Palette } from '#/ui/theme';
import { openPicker, subscribeToPicker, wheelPickerTouches, type OpenPicker } from './WheelPicker';
import { Wheels } from './Wheels';

/** Mounted once, over the app and its popups: the place where `WheelPicker` shows. */
export function WheelPickerHost() {
  // The snapshot is compared by identity, which works because the store puts a new object in place
  // for every change.
  const picker = useSyncExternalStore(subscribeToPicker, openPicker);
  // A turn keeps the id, so the sheet and its wheels stay mounted. A newly opened picker has
  // another id and mounts afresh, which runs the rise and the focus handling again.
  return picker ? <PickerSheet key={picker.id} {...picker} /> : null;
}

/** The screen above the sheet stays open to touches, unless the dark layer lies over it. */
function PickerSheet({ options, wheels }: OpenPicker) {
  // These defaults also cover an option passed as undefined, as `showMonthWheel` does with
  // `fontSize`.
  const { title, rowHeight = 44, fontSize = 18, maxTextLength, widths, labels, hasDimLayer = false } = options;
  // Without a safe area provider the context is null, and the sheet gets no extra padding.
  const paddingBottom = use(SafeAreaInsetsContext)?.bottom ?? 0;
  const [rise] = useState(() => new Animated.Value(60));
  useEffect(() => {
    Animated.timing(rise, { toValue: 0, duration: 180, useNativeDriver: false }).start();
  }, [rise]);
  useEffect(
    () =>
      listen(() => {
        // `cancel` looks up the open picker when it is called, so this handler, registered once,
        // never works on old options.
        wheelPickerTouches.cancel();
        // True marks the back press as handled, so that it does not also leave the screen behind.
        return true;
      }),
    [],
  );
  const sheet = useRef<View>(null);
  // A layout effect, for two reasons: it notes the focus before a wheel takes it in a later
  // `useEffect`, and its cleanup runs while the sheet is still in the page.
  useLayoutEffect(() => returnFocusFrom(sheet.current), []);

  // Both counts are odd, as the wheel needs for a middle row. Rows of 44 give a height of 5 * 44 =
  // 220, rows of 60 give 3 * 60 = 180.
  const look = { rowHeight, fontSize, maxTextLength, visibleRows: rowHeight > 50 ? 3 : 5 };
  return (
    <View style={styles.layer}>
      {hasDimLayer && (
        <Pressable
          style={styles.dim}
          accessibilityRole="button"
          accessibilityLabel={strings.close}
          onPress={wheelPickerTouches.pressDimLayer}
        />
      )}
      <Animated.View
        ref={sheet}
        style={[styles.sheet, { paddingBottom, transform: [{ translateY: rise }] }]}
        role="dialog"
        aria-label={title}
        {...({ onKeyDown: answerKey } as object)}
      >
        <View style={styles.toolbar}>
          <ToolbarButton
            text={options.cancelText ?? strings.cancel}
            color={Palette.black}
            onPress={wheelPickerTouches.cancel}
          />
          <Text style={styles.title} numberOfLines={1}>
            {title}
          </Text>
          <ToolbarButton
            text={options.confirmText ?? strings.confirm}
            color={Palette.deepSkyBlue}
            onPress={wheelPickerTouches.confirm}
          />
        </View>
        <Wheels
          wheels={wheels}
          onTurn={wheelPickerTouches.turn}
          widths={widths}
          labels={wheels.map((_, column) => labels?.[column] ?? title)}
          look={look}
        />
      </Animated.View>
    </View>
  );
}

/** In a browser the keyboard goes on where it was before the picker came, unless the owner has led it elsewhere. */
function returnFocusFrom(sheet: View | null): (() => void) | undefined {
  if (Platform.OS !== 'web') return;
  // When one picker replaces another, the old sheet's cleanup runs before this line, so the new
  // sheet notes the element that had the focus before either of them.
  const before = document.activeElement as HTMLElement | null;
  return () => {
    // `preventScroll` keeps the page from jumping to the element that gets the focus back.
    if ((sheet as unknown as HTMLElement).contains(document.activeElement)) before?.focus({ preventScroll: true });
  };
}

function ToolbarButton({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <Pressable style={styles.button} accessibilityRole="button" onPress={onPress}>
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </Pressable>
  );
}

function answerKey(event: KeyboardEvent<HTMLElement>): void {
  // No return is needed after Escape, since the next check lets only Enter through.
  if (event.key === 'Escape') wheelPickerTouches.cancel();
  // On a button the same key presses that button.
  if (event.key !== 'Enter' || (event.target as HTMLElement).getAttribute('role') !== 'slider') return;
  // The focus goes back to the button that opened the picker, which the same key would press again.
  event.preventDefault();
  // Only Enter on a wheel gets here; an adjustable element has the role `slider` in a browser.
  wheelPickerTouches.confirm();
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  sheet: { backgroundColor: Palette.white, borderTopWidth: 1, borderTopColor: Palette.lightPeriwinkle },
  toolbar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    borderBottomWidth: 1,
    borderBottomColor: Palette.lightPeriwinkle,
  },
  title: { flex: 1, fontFamily, fontSize: 16, fontWeight: fontWeight('600'), color: Palette.dark, textAlign: 'center' },
  button: { height: 50, minWidth: 72, paddingHorizontal: 16, justifyContent: 'center', alignItems: 'center' },
  buttonText: { fontFamily, fontSize: 16 },
});
