/*
 * Puts the screen for changing the passcode together from the shared prompt, dots, reset button
 * and keypad. All state and every decision live in `usePasscodeChange`, whose result is spread
 * into a view that only draws. Key presses go from the keypad to the hook, and the new status,
 * count and number of digits come back as props.
 */
import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '#/core/scenes';
import { Palette } from '#/ui/theme';
import { NavBarCloseButton } from '../../frame/NavBarButtons';
import { IndicatorGroup } from '../IndicatorGroup';
import { PasscodeFrame } from '../PasscodeFrame';
import { PasscodeKeypad } from '../PasscodeKeypad';
import { PasscodePrompt } from '../PasscodePrompt';
import { PASSCODE_STATUS_TEXT } from '../passcodeStatus';
import { ResetButton, resetButtonHeight } from '../ResetButton';
import { usePasscodeChange } from './usePasscodeChange';

declare module '#/core/scenes' {
  interface SceneProps {
    zorvelSettingChangePasscode: {
      /** False goes straight to the new passcode. */
      startCurrentPassword: boolean;
      isFirst?: boolean;
    };
  }
}

/** Changes the passcode, or sets a new one in place of a forgotten one. */
export function ZorvelChangePasscodeScreen({ startCurrentPassword }: SceneProps['zorvelSettingChangePasscode']) {
  return <ZorvelChangePasscodeView {...usePasscodeChange(startCurrentPassword)} />;
}

/**
 * The props are typed from what the hook returns, so a value added or renamed there is checked
 * here without a second list.
 */
function ZorvelChangePasscodeView({
  keypadRef,
  digitCount,
  status,
  count,
  isSending,
  pressKey,
  reset,
}: ReturnType<typeof usePasscodeChange>) {
  // Goes by the text of the status: a new status for a wrong entry must begin with `WRONG_` to be
  // coloured. Undefined leaves the prompt in its usual colour.
  const wrongColor = status.startsWith('WRONG_') ? Palette.orangeRed : undefined;
  // An undefined `pressKey` disables the whole keypad, and an undefined `reset` hides the button.
  // Its place stays, so the dots above do not move.
  return (
    <PasscodeFrame ground={Palette.paleGrey} isBusy={isSending}>
      <View style={styles.titleBar}>
        <NavBarCloseButton />
      </View>
      <View style={styles.middle}>
        <PasscodePrompt
          text={PASSCODE_STATUS_TEXT[status]}
          count={count}
          color={Palette.black}
          wrongColor={wrongColor}
        />
        <IndicatorGroup indicatorCount={digitCount} bgColor={Palette.lightBlueGrey} activeColor={Palette.deepSkyBlue} />
        <View style={styles.resetPlace}>{reset && <ResetButton onPress={reset} />}</View>
      </View>
      <PasscodeKeypad ref={keypadRef} onPress={pressKey} />
    </PasscodeFrame>
  );
}

/**
 * With its margins the place of the reset button always takes 39 + 32 + 20 = 91 points.
 */
const styles = StyleSheet.create({
  titleBar: { height: 70, alignItems: 'flex-end', justifyContent: 'center', paddingRight: 19 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  resetPlace: { height: resetButtonHeight, marginTop: 39, marginBottom: 20 },
});
