/*
 * Shows the security settings: a switch for the phone's biometric sensor and a row that leads to
 * the passcode change. The screen component takes the sensor's state and actions from
 * useBiometricSwitch, adds the passcode action and hands both to a view. The view draws the rows
 * from them, along with the notice and the problem popup, which stay mounted and are driven by
 * that same state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EventTracker } from '#/core/analytics';
import { Screen } from '#/ui/layout/Screen';
import { Palette, Typography } from '#/ui/theme';
import { MessageModal } from '../biometrics/MessageModal';
import { NavBarBackButton } from '../frame/NavBarButtons';
import { openPasscodeChange } from '../passcode/passcodeScenes';
import { BiometricNoticeModal } from './BiometricNoticeModal';
import { ArrowRow, SettingSectionHeader, SettingSeparator, SwitchRow } from './settingRows';
import { ShadowHeaderList } from './ShadowHeaderList';
import { useBiometricSwitch } from './useBiometricSwitch';

/**
 * Its name is empty because the sensor's own text is filled in when the rows are built. rightArrow
 * does more than decorate: renderItem uses it to choose between ArrowRow and SwitchRow.
 */
const sensorRow = { key: '2-1', name: '', rightArrow: false, rightText: '' };
const passwordChange = { key: '2-2', name: '간편 비밀번호 변경', rightArrow: true, rightText: '' };

/** How the owner logs in to the payroll-transfer service. */
export function ZorvelSettingScreen() {
  const sensor = useBiometricSwitch();
  const changePasscode = () => {
    // While the sensor is being switched on or off, a press is ignored and not tracked, so the
    // passcode scene does not open in the middle of the sensor's prompts.
    if (sensor.isBusy) return;
    EventTracker.track('bt_setting_change_pw');
    openPasscodeChange({ startCurrentPassword: true });
  };
  return <ZorvelSettingView sensor={sensor} onChangePasscode={changePasscode} />;
}

interface SettingViewProps {
  sensor: ReturnType<typeof useBiometricSwitch>;
  onChangePasscode: () => void;
}

function ZorvelSettingView({ sensor, onChangePasscode }: SettingViewProps) {
  const { kindText } = sensor;
  // kindText is undefined while the setting loads and on a phone without a usable sensor. The list
  // then holds the passcode row alone, and the switch row joins it once a text is known.
  const rows = kindText ? [{ ...sensorRow, name: kindText }, passwordChange] : [passwordChange];
  return (
    <Screen isHeadless>
      <ShadowHeaderList
        header={<TitleBar />}
        sections={[{ title: '인증 및 보안', data: rows }]}
        stickySectionHeadersEnabled={false}
        renderSectionHeader={({ section }) => <SettingSectionHeader title={section.title} />}
        ItemSeparatorComponent={SettingSeparator}
        renderItem={({ item }) =>
          item.rightArrow ? (
            <ArrowRow name={item.name} rightText={item.rightText} onPress={onChangePasscode} />
          ) : (
            <SwitchRow name={item.name} isOn={sensor.isOn} disabled={sensor.isBusy} onPress={sensor.toggle} />
          )
        }
      />
      <BiometricNoticeModal {...sensor.notice} />
      <MessageModal message={sensor.problem} onConfirm={sensor.closeProblem} />
    </Screen>
  );
}

function TitleBar() {
  return (
    <>
      <View style={styles.side}>
        <View style={styles.back}>
          <NavBarBackButton />
        </View>
      </View>
      <Text accessibilityRole="header" style={styles.title}>
        설정
      </Text>
      <View style={styles.side} />
    </>
  );
}

const styles = StyleSheet.create({
  side: { flex: 2 },
  back: { marginLeft: 19 },
  title: { ...Typography.subtitle1, flex: 5, textAlign: 'center', color: Palette.black },
});
