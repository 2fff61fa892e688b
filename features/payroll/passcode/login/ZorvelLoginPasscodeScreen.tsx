/*
 * Draws the login from what useServiceLogin returns and keeps no state of its own. The status
 * picks the middle part, the sensor panel or the digit indicators with the reset button. Whether
 * pressKey is there decides on its own if the keypad or a gap stands below.
 */
import { StyleSheet, View } from 'react-native';
import { Palette } from '#/ui/theme';
import { MessageModal } from '../../biometrics/MessageModal';
import { IndicatorGroup } from '../IndicatorGroup';
import { ServiceDoor } from '../PasscodeFrame';
import { KeypadGap, PasscodeKeypad } from '../PasscodeKeypad';
import { ResetButton } from '../ResetButton';
import { BiometricPanel, CheckRow, TitleBlock } from './loginParts';
import { showsKeypad, STATUS } from './loginStatus';
import { useServiceLogin } from './useServiceLogin';

/** The owner logs in to the payroll-transfer service, by passcode or by the phone's sensor. */
export function ZorvelLoginPasscodeScreen() {
  return <ZorvelLoginPasscodeView {...useServiceLogin()} />;
}

/**
 * At the limit of wrong tries the status still shows the indicators and the reset button, while
 * pressKey is undefined and the gap takes the keypad's place. The way to a new passcode thus stays
 * open.
 */
function ZorvelLoginPasscodeView({ keypadRef, status, ...login }: ReturnType<typeof useServiceLogin>) {
  // INIT fits neither this test nor showsKeypad, so only the greeting stands in the middle until
  // the opening is loaded.
  const bySensor = status === STATUS.BIOMETRICS_FACE_ID || status === STATUS.BIOMETRICS_TOUCH_ID;
  return (
    <ServiceDoor isBusy={login.isSending}>
      <View style={styles.middle}>
        <TitleBlock status={status} wrongCount={login.wrongCount} />
        {bySensor && (
          <BiometricPanel
            kind={status === STATUS.BIOMETRICS_FACE_ID ? 'FaceID' : 'TouchID'}
            onLogIn={login.logInBySensor}
            onPasscode={login.switchToPasscode}
          />
        )}
        {showsKeypad(status) && (
          <>
            <IndicatorGroup
              indicatorCount={login.digitCount}
              bgColor={Palette.lightBlueGrey}
              activeColor={Palette.white}
            />
            <ResetButton onPress={login.reset} style={styles.reset} />
          </>
        )}
      </View>
      <View style={styles.foot}>
        {login.offeredKind ? (
          <CheckRow kindText={login.offeredKind} isMarked={login.isMarked} onPress={login.toggleMark} />
        ) : null}
      </View>
      {login.pressKey ? <PasscodeKeypad ref={keypadRef} onPress={login.pressKey} /> : <KeypadGap />}
      <MessageModal message={login.problem} onConfirm={login.closeProblem} />
      <MessageModal message={login.suspension} onConfirm={login.confirmSuspension} />
    </ServiceDoor>
  );
}

/**
 * The fixed height of the foot keeps the keypad in place whether or not the check row is offered.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  reset: { marginTop: 33, marginBottom: 30 },
  foot: { height: 29, alignItems: 'center', justifyContent: 'center', marginBottom: 21 },
});
