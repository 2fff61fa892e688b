/*
 * Shows content in a panel that slides up over a pressable backdrop, and tells its owner how the
 * user left it. `answer` steers everything: while it is undefined the panel grows to its height,
 * and once it is set the panel shrinks to 0 and a timer as long as the way down calls `onClosed`.
 * Buttons, backdrop and escape set it through `close`, which calls `onLeave` at once. The panel
 * does not remove itself: the owner unmounts it in `onClosed`.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import {
  Animated,
  Easing,
  Pressable,
  StyleSheet,
  Text,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { listen } from '#/platform/backKey';
import { DialogView } from '#/ui/layers/DialogView';
import { Layer } from '#/ui/layers/Layer';
import { fontFamily, Palette } from '#/ui/theme';

export interface PanelStyles {
  datePickerCon?: StyleProp<ViewStyle>;
  btnCancel?: StyleProp<ViewStyle>;
  btnTextCancel?: StyleProp<TextStyle>;
  btnConfirm?: StyleProp<ViewStyle>;
  btnTextConfirm?: StyleProp<TextStyle>;
}

interface PickerPanelProps {
  /**
   * The full height, toolbar included. The content is laid out at this height from the start, so
   * the growing frame uncovers it and does not squeeze it.
   */
  height: number;
  /** Of the way up and of the way down, in milliseconds. */
  duration: number;
  /** The user is done; the panel begins to close. */
  onLeave?: () => void;
  /** The panel has closed. */
  onClosed: (isConfirmed: boolean) => void;
  /** A press beside the panel, which otherwise cancels. */
  onPressMask?: () => void;
  confirmText: string;
  cancelText: string;
  confirmTestID?: string;
  cancelTestID?: string;
  allowFontScaling: boolean;
  customStyles: PanelStyles;
  children: ReactNode;
}

/** Rises from the bottom edge over the whole app, and stays until it is confirmed or cancelled. */
export function PickerPanel({
  height,
  duration,
  onLeave,
  onClosed,
  onPressMask,
  customStyles,
  ...panel
}: PickerPanelProps) {
  // Undefined while the panel is open. It is set once and not cleared, so a panel that is shown
  // again has to be mounted anew.
  const [answer, setAnswer] = useState<'confirmed' | 'cancelled'>();
  const [shownHeight] = useState(() => new Animated.Value(0));

  // Reads the newest `onClosed` without being a dependency of the effect; an owner that passes a
  // new function at each render would otherwise restart the animation and the timer.
  const reportClosed = useEffectEvent(() => onClosed(answer === 'confirmed'));
  useEffect(() => {
    const toValue = answer ? 0 : height;
    Animated.timing(shownHeight, {
      toValue,
      duration,
      easing: Easing.out(Easing.quad),
      useNativeDriver: false,
    }).start();
    // By the clock: a browser stops animations of a page that nobody looks at.
    const timer = answer && setTimeout(() => reportClosed(), duration);
    // Unmounting on the way down drops the report. While the panel is open there is no timer, and
    // clearing undefined does nothing.
    return () => clearTimeout(timer);
  }, [answer, height, duration, shownHeight]);

  const close = (how: 'confirmed' | 'cancelled') => {
    // A second press on the way down changes nothing: confirm followed by cancel stays confirmed,
    // and `onLeave` is not called again.
    if (answer) return;
    setAnswer(how);
    onLeave?.();
  };
  const closeFromOutside = useEffectEvent(() => {
    if (!answer) setAnswer('cancelled');
  });
  useEffect(
    () =>
      listen(() => {
        closeFromOutside();
        return true;
      }),
    [],
  );

  const cancel = () => close('cancelled');
  const { allowFontScaling, children } = panel;
  return (
    <Layer>
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.dimmed]}
        onPress={onPressMask ?? cancel}
      />
      <Animated.View style={[styles.panel, { height: shownHeight }, customStyles.datePickerCon]}>
        <DialogView onEscape={cancel} style={{ height }}>
          {children}
          <Pressable
            accessibilityRole="button"
            testID={panel.cancelTestID}
            style={[styles.button, styles.cancel, customStyles.btnCancel]}
            onPress={cancel}
          >
            <Text allowFontScaling={allowFontScaling} style={[styles.buttonText, customStyles.btnTextCancel]}>
              {panel.cancelText}
            </Text>
          </Pressable>
          <Pressable
            accessibilityRole="button"
            testID={panel.confirmTestID}
            style={[styles.button, styles.confirm, customStyles.btnConfirm]}
            onPress={() => close('confirmed')}
          >
            <Text
              allowFontScaling={allowFontScaling}
              style={[styles.buttonText, styles.confirmText, customStyles.btnTextConfirm]}
            >
              {panel.confirmText}
            </Text>
          </Pressable>
        </DialogView>
      </Animated.View>
    </Layer>
  );
}

/**
 * The height of the buttons, and the margin that the date field leaves above its wheel: of a panel
 * of 259, the wheel has 215.
 */
export const toolbarHeight = 44;

const styles = StyleSheet.create({
  dimmed: { backgroundColor: '#00000077' },
  panel: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    backgroundColor: Palette.white,
    borderTopWidth: 1,
    borderTopColor: Palette.lightPeriwinkle,
  },
  button: {
    position: 'absolute',
    top: 0,
    height: toolbarHeight,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: { left: 0 },
  confirm: { right: 0 },
  buttonText: { fontFamily, fontSize: 16, color: Palette.brownGreyTwo },
  confirmText: { color: Palette.deepSkyBlue },
});
