/*
 * Decides how the login opens, from the phone's sensor and the stored way to log in. The status it
 * yields then tells the screen what to draw.
 */
import { BIOMETRIC_TYPE, kindNameOf, LOGIN_TYPE, readLoginType, type KindName } from '../../biometrics/biometricKinds';
import { getAvailable } from '../../biometrics/sensor';

/**
 * The prefixes carry meaning: showsKeypad goes by INPUT_ and WRONG_, so a new status must be named
 * to suit.
 */
export const STATUS = {
  INIT: 'INIT',
  BIOMETRICS_TOUCH_ID: 'BIOMETRICS_TOUCH_ID',
  BIOMETRICS_FACE_ID: 'BIOMETRICS_FACE_ID',
  INPUT_LOGO_TITLE: 'INPUT_LOGO_TITLE',
  INPUT_ALREADY_MEMBER: 'INPUT_ALREADY_MEMBER',
  WRONG_NOT_MATCH: 'WRONG_NOT_MATCH',
} as const;

export type LoginStatus = keyof typeof STATUS;

/**
 * INPUT_LOGO_TITLE and WRONG_NOT_MATCH pass, INIT and the BIOMETRICS_ names do not.
 */
export const showsKeypad = (status: LoginStatus) => /^(INPUT|WRONG)_/.test(status);

export interface Opening {
  status: LoginStatus;
  /** What the phone's sensor reads. The stored way to log in may name the other kind. */
  kind?: (typeof BIOMETRIC_TYPE)[KindName];
  /** The owner has a sensor and has not chosen it yet. */
  offersSensor: boolean;
  /**
   * Stored again after a passcode login, unless the owner has chosen otherwise meanwhile.
   */
  loginType: number;
}

export async function readOpening(): Promise<Opening> {
  const byPasscode = { status: STATUS.INPUT_ALREADY_MEMBER, offersSensor: false, loginType: LOGIN_TYPE.DEFAULT };
  const { available, biometryType } = await getAvailable();
  // The stored type is not read here, so a passcode login on a phone without a usable sensor
  // stores the default.
  if (!available || !biometryType) return byPasscode;
  const kind = BIOMETRIC_TYPE[kindNameOf(biometryType)];
  const loginType = await readLoginType();
  const bySensor = { kind, offersSensor: false, loginType };
  // The stored type sets the status, while kind stays what the phone reports; the two can differ.
  if (loginType === LOGIN_TYPE.TOUCH) return { ...bySensor, status: STATUS.BIOMETRICS_TOUCH_ID };
  if (loginType === LOGIN_TYPE.FACE) return { ...bySensor, status: STATUS.BIOMETRICS_FACE_ID };
  return { ...byPasscode, kind, offersSensor: true };
}
