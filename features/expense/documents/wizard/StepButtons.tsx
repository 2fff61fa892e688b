/*
 * Provides the bottom bar of a wizard step and the single button it is made of. The left button
 * pops the scene, and the right one calls onNext while canGoOn holds. StepButton is exported as
 * well, for use outside this bar.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { popScene } from '#/core/scenes';
import { nanumSquare, Palette } from '#/ui/theme';
import { expenseColors } from '../../frame/expenseColors';

interface StepButtonsProps {
  nextTitle?: string;
  /**
   * Concerns the way on only; the way back stays enabled.
   */
  canGoOn?: boolean;
  onNext: () => unknown;
}

/** The bar with the way back and the way on. */
export function StepButtons({ nextTitle = '다음', canGoOn = true, onNext }: StepButtonsProps) {
  return (
    <View style={styles.bar}>
      <StepButton title="이전" onPress={() => popScene()} />
      <StepButton title={nextTitle} isEnabled={canGoOn} onPress={onNext} />
    </View>
  );
}

interface StepButtonProps {
  title: string;
  isEnabled?: boolean;
  /** Grey, so that it is not taken for the button beside it. */
  isQuiet?: boolean;
  onPress: () => unknown;
}

/**
 * The press event is not handed on, so onPress may be a function whose optional parameters mean
 * something else. The disabled style comes last and so replaces the quiet grey when both apply.
 */
export function StepButton({ title, isEnabled = true, isQuiet, onPress }: StepButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={!isEnabled}
      onPress={() => onPress()}
      style={[styles.button, isQuiet && styles.quiet, !isEnabled && styles.disabled]}
    >
      <Text style={styles.text}>{title}</Text>
    </TouchableOpacity>
  );
}

/**
 * Each button has flex 1, so the two share the width equally, less the gap of 25 and the padding
 * of 20 on either side.
 */
const styles = StyleSheet.create({
  bar: {
    height: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 25,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: expenseColors.grey,
    backgroundColor: Palette.white,
  },
  button: {
    flex: 1,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: Palette.deepSkyBlue,
  },
  quiet: { backgroundColor: Palette.battleshipGrey },
  disabled: { backgroundColor: expenseColors.grey },
  text: { fontFamily: nanumSquare.bold, fontSize: 16, color: Palette.white },
});
