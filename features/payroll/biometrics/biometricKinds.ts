/** The ways to log in to the payroll-transfer service, and what the two kinds of biometrics are called. */
import { numberOf } from '#/core/serverValues';
import { AuthService } from '#/core/storage/AuthService';
import { FaceID, TouchID, type BiometryType } from '#/platform/biometricRecords';
import { isIOS } from '#/platform/device';

export const LOGIN_TYPE = Object.freeze({ DEFAULT: 1, FACE: 2, TOUCH: 4 });

export const BIOMETRIC_TYPE = Object.freeze({
  FaceID: { code: LOGIN_TYPE.FACE, text: 'Face ID' },
  TouchID: { code: LOGIN_TYPE.TOUCH, text: isIOS ? 'Touch ID' : '지문 인식' },
});

export type KindName = keyof typeof BIOMETRIC_TYPE;

/** Whatever does not read faces counts as reading fingers. */
export const kindNameOf = (reported: BiometryType | undefined): KindName => (reported === FaceID ? FaceID : TouchID);

export async function readLoginType(): Promise<number> {
  return numberOf(await AuthService.getInstance().getZorvelLoginType()) || LOGIN_TYPE.DEFAULT;
}
