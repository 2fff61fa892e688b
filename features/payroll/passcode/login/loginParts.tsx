/*
 * Draws the parts of the login that change with its status: the title, the sensor panel and the
 * check row. They hold no state; the presses go to callbacks, and what they change comes back
 * through the props.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { ImageAssets } from '#/ui/images';
import { Palette, Typography } from '#/ui/theme';
import { BIOMETRIC_TYPE, type KindName } from '../../biometrics/biometricKinds';
import { KindIcon } from '../../biometrics/KindIcon';
import { LIMIT_WRONG_PASSWORD_COUNT } from '../passcodeStatus';
import { countSuffix } from '../refusedLogin';
import { STATUS, type LoginStatus } from './loginStatus';

/**
 * A status without an entry here gets the greeting instead, as INIT, INPUT_LOGO_TITLE and both
 * sensor statuses do.
 */
const titles: Partial<Record<LoginStatus, string>> = {
  INPUT_ALREADY_MEMBER: '비밀번호를 입력하세요.',
  WRONG_NOT_MATCH: '비밀번호가 올바르지 않습니다.\n다시 확인해 주세요.',
};

const LogoTitle = () => <Text style={styles.greeting}>Hi, Vontrel</Text>;

/**
 * The second line warns of the limit after a wrong passcode. With a wrongCount of 3 it ends in
 * (3/5); with 0 or undefined, countSuffix adds nothing.
 */
export function TitleBlock({ status, wrongCount }: { status: LoginStatus; wrongCount: number | undefined }) {
  const title = titles[status];
  return (
    <View accessibilityLiveRegion="polite" style={styles.titleBlock}>
      {title ? <Text style={styles.title}>{title}</Text> : <LogoTitle />}
      {status === STATUS.WRONG_NOT_MATCH && (
        <Text style={styles.description}>
          {`${LIMIT_WRONG_PASSWORD_COUNT}회 연속 틀릴 시 서비스 이용 제한${countSuffix(wrongCount)}`}
        </Text>
      )}
    </View>
  );
}

/**
 * The kind selects both the icon and the button's text. onLogIn asks the sensor, onPasscode leaves
 * it for the keypad.
 */
interface BiometricPanelProps {
  kind: KindName;
  onLogIn: () => void;
  onPasscode: () => void;
}

export function BiometricPanel({ kind, onLogIn, onPasscode }: BiometricPanelProps) {
  return (
    <View style={styles.panel}>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={onLogIn} style={styles.sensorButton}>
        <KindIcon kind={kind} size={36} />
        <Text style={styles.sensorText}>{`${BIOMETRIC_TYPE[kind].text} 로그인`}</Text>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={onPasscode} style={styles.line}>
        <Text style={styles.lineText}>간편 비밀번호 입력</Text>
        <Image source={ImageAssets.right} tintColor={Palette.white} style={styles.icon} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * A press does not turn the mark by itself. The row shows isMarked as given, and the login sets
 * that only once the sensor has given its proof, so a cancelled prompt leaves the box empty.
 */
export function CheckRow({ kindText, isMarked, onPress }: { kindText: string; isMarked: boolean; onPress(): void }) {
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isMarked}
      hitSlop={10}
      onPress={onPress}
      style={styles.line}
    >
      <Image source={isMarked ? ImageAssets.zorvelCheckOn : ImageAssets.zorvelCheckOff} style={styles.icon} />
      <Text style={styles.lineText}>{`다음부터 ${kindText} 사용`}</Text>
    </TouchableOpacity>
  );
}

/**
 * The title block has a minimum height and sets its texts at the bottom, so a change between one
 * line and two does not move what follows, as long as the texts fit in that height.
 */
const styles = StyleSheet.create({
  titleBlock: { minHeight: 100, alignItems: 'center', justifyContent: 'flex-end', gap: 8, marginBottom: 18 },
  greeting: { ...Typography['font-47-bold'], color: Palette.white },
  title: { ...Typography['font-20'], lineHeight: 28, textAlign: 'center', color: Palette.white },
  description: { ...Typography.body2, color: Palette.lemonSub },
  panel: { alignSelf: 'stretch', gap: 18, marginHorizontal: 30 },
  sensorButton: {
    height: 76,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: Palette.lemonSub,
  },
  sensorText: { ...Typography['font-18'], color: Palette.black },
  line: { alignSelf: 'center', flexDirection: 'row', alignItems: 'center', gap: 4 },
  lineText: { ...Typography.body2, color: Palette.white },
  icon: { width: 24, height: 24 },
});
