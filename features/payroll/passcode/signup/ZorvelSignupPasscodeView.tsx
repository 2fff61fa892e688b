/*
 * Draws the signup from its props alone: the prompt for the present status, the number of digits
 * typed and the keypad. Key presses go back through onPressKey, and the view never gets the digits
 * themselves, only their count.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Palette } from '#/ui/theme';
import { IndicatorGroup } from '../IndicatorGroup';
import { ServiceDoor } from '../PasscodeFrame';
import { PasscodeKeypad, type Keypad } from '../PasscodeKeypad';
import { PasscodePrompt } from '../PasscodePrompt';
import { LIMIT_WRONG_PASSWORD_COUNT } from '../passcodeStatus';

/**
 * The WRONG_ prefix is read below to choose the colour, so the name of a new status matters.
 */
export const STATUS = {
  INPUT_FIRST: 'INPUT_FIRST',
  INPUT_SECOND: 'INPUT_SECOND',
  WRONG_NOT_SAME: 'WRONG_NOT_SAME',
  WRONG_HAS_UNSAFENUM: 'WRONG_HAS_UNSAFENUM',
} as const;

/**
 * Looked up by status; a status added above needs its text here too.
 */
const texts = {
  INPUT_FIRST: {
    title: '간편 비밀번호 설정',
    description: 'Zorvel 서비스 이용 시 사용할 비밀번호 6자리를 입력해 주세요.',
  },
  INPUT_SECOND: { title: '간편 비밀번호 확인', description: '다시 한번 비밀번호 6자리를 입력해 주세요.' },
  WRONG_NOT_SAME: {
    title: '다시 입력해 주세요.',
    description: `앞에 입력한 비밀번호와 일치하지 않습니다.\n${LIMIT_WRONG_PASSWORD_COUNT}회 연속 틀릴 시 비밀번호 재설정`,
  },
  WRONG_HAS_UNSAFENUM: {
    title: '다시 입력해 주세요.',
    description: '안전하지 않은 번호입니다.\n(연속된 숫자, 동일 숫자 3자리 이상 포함 불가)',
  },
};

interface SignupViewProps {
  status: keyof typeof STATUS;
  mismatchCount: number;
  digitCount: number;
  isSending: boolean;
  /**
   * Lets the owner of the digits refresh the keypad when an entry starts over.
   */
  keypadRef: Ref<Keypad>;
  onPressKey: (value: string) => void;
}

export function ZorvelSignupPasscodeView({
  status,
  mismatchCount,
  digitCount,
  isSending,
  keypadRef,
  onPressKey,
}: SignupViewProps) {
  // Undefined outside the WRONG_ statuses, which leaves the prompt without a colour for errors.
  const wrongColor = status.startsWith('WRONG_') ? Palette.lemonSub : undefined;
  return (
    <ServiceDoor isBusy={isSending}>
      <View style={styles.middle}>
        <PasscodePrompt text={texts[status]} count={mismatchCount} color={Palette.white} wrongColor={wrongColor} />
        <IndicatorGroup indicatorCount={digitCount} bgColor={Palette.lightBlueGrey} activeColor={Palette.white} />
      </View>
      <PasscodeKeypad ref={keypadRef} onPress={onPressKey} />
    </ServiceDoor>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
