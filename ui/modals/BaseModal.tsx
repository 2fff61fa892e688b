import { useEffect, useEffectEvent, useLayoutEffect, type ReactNode } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { listen } from '#/platform/backKey';
import { sendKeyboardAway, useKeyboardHeight } from '#/platform/keyboard';
import { DialogView } from '#/ui/layers/DialogView';
import { Layer } from '#/ui/layers/Layer';
import { Palette } from '#/ui/theme';
import { usePresence } from './usePresence';

export interface BaseModalProps {
  isVisible: boolean;
  /** It stands in place. */
  onModalShow?: () => void;
  /** It has gone: from now on the next screen or popup may come. */
  onModalHide?: () => void;
  /**
   * The user wants to leave by a press beside the box, the back key or Escape. Without a handler nothing happens:
   * a popup closes only when its owner takes `isVisible` back.
   */
  onPressOutside?: () => void;
  backdropColor?: ColorValue;
  backdropOpacity?: number;
  /** Moves up with the keyboard. */
  avoidKeyboard?: boolean;
  /** The space around the box, and where in it the box stands. */
  style?: StyleProp<ViewStyle>;
  boxStyle?: StyleProp<ViewStyle>;
  /**
   * The space around the content in the box. With it the content scrolls where a large system font makes it higher than
   * the screen; without it the content has to do so itself.
   */
  contentStyle?: StyleProp<ViewStyle>;
  /** How far below its place the box begins to come up. */
  rise?: number;
  /** What screen readers call it; without one they read its content. */
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** What every popup of the app stands on: a box over the dimmed app. */
export function BaseModal({ isVisible, onModalShow, onModalHide, ...frame }: BaseModalProps) {
  const { isMounted, progress } = usePresence(isVisible, onModalShow, onModalHide);
  // Before the popup's own fields appear: one of them may open the keyboard again.
  useLayoutEffect(() => {
    if (isVisible) sendKeyboardAway();
  }, [isVisible]);
  if (!isMounted) return null;
  return (
    <Layer>
      <ModalFrame {...frame} isLeaving={!isVisible} progress={progress} />
    </Layer>
  );
}

interface ModalFrameProps extends Omit<BaseModalProps, 'isVisible' | 'onModalShow' | 'onModalHide'> {
  isLeaving: boolean;
  progress: Animated.Value;
}

function ModalFrame({
  isLeaving,
  progress,
  onPressOutside,
  backdropColor = Palette.black,
  backdropOpacity = 0.7,
  avoidKeyboard = false,
  style,
  boxStyle,
  contentStyle,
  rise = 40,
  accessibilityLabel,
  children,
}: ModalFrameProps) {
  const askToLeave = useEffectEvent(() => onPressOutside?.());
  useEffect(
    () =>
      listen(() => {
        askToLeave();
        return true;
      }),
    [],
  );
  const keyboardHeight = useKeyboardHeight();
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, backdropOpacity] });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [rise, 0] });
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity }]}>
        {/* Screen readers and the keyboard have Escape for this. */}
        <Pressable accessible={false} tabIndex={-1} style={styles.fill} onPress={onPressOutside} />
      </Animated.View>
      <View style={[styles.frame, style, avoidKeyboard && keyboardHeight > 0 && { marginBottom: keyboardHeight }]}>
        <Animated.View style={[styles.mover, { opacity: progress, transform: [{ translateY }] }]}>
          <DialogView
            accessibilityLabel={accessibilityLabel}
            onEscape={onPressOutside}
            style={[styles.box, boxStyle, isLeaving && styles.leaving]}
          >
            {contentStyle ? (
              <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={contentStyle}>
                {children}
              </ScrollView>
            ) : (
              children
            )}
          </DialogView>
        </Animated.View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  frame: { flex: 1, justifyContent: 'center', padding: 16, pointerEvents: 'box-none' },
  // A box higher than the screen, as on a phone held sideways, begins at its top.
  mover: { flexShrink: 1 },
  box: {
    flexShrink: 1,
    backgroundColor: Palette.white,
    borderRadius: 3,
    overflow: 'hidden',
    ...(Platform.OS === 'web' && { overflowY: 'auto' }),
  },
  // A second press while the box moves away must not act again.
  leaving: { pointerEvents: 'none' },
});
