/** What the user is told and asked about the sensor. */
import { AuthService } from '#/core/storage/AuthService';
import { showAlert } from '#/platform/alert';
import { ERROR_CODE, type Availability, type ErrorCode, type Signature } from '#/platform/biometricRecords';
import { isIOS } from '#/platform/device';
import { BIOMETRIC_TYPE } from './biometricKinds';

/** Both are empty where there is nothing to say, as after a cancelled prompt. */
export type SensorProblem = readonly [message: string, eventName: string];

export const noProblem: SensorProblem = ['', ''];

export function getError(code: unknown, lockout: ErrorCode, noneEnrolled: ErrorCode, kindText: string): SensorProblem {
  const kind = kindText === BIOMETRIC_TYPE.FaceID.text ? 'faceid' : 'touchid';
  if (code === lockout) {
    return [`${kindText} 인증 시도 가능 횟수가 초과되었습니다.\n잠시 후 다시 시도해주세요.`, `pop_failed${kind}_ok`];
  }
  if (code !== noneEnrolled) return noProblem;
  const [particle, place] = isIOS ? ['가', `${kindText} 및 암호`] : ['이', '생체 인식 및 보안 > 지문'];
  const message = `등록된 ${kindText}${particle} 없습니다. 기기의 설정 > ${place} 화면에서 확인 후 이용해 주세요.`;
  return [message, `pop_check${kind}_ok`];
}

export function availabilityProblem({ available, error }: Availability, kindText: string): SensorProblem {
  if (!error) return noProblem;
  const { AVAILABLE_LOCKOUT, AVAILABLE_NONE_ENROLLED } = ERROR_CODE;
  return getError(available ? AVAILABLE_NONE_ENROLLED : error, AVAILABLE_LOCKOUT, AVAILABLE_NONE_ENROLLED, kindText);
}

export function signatureProblem({ error = '' }: Signature, kindText: string): SensorProblem {
  try {
    const { code } = JSON.parse(error) as { code?: unknown };
    return getError(code, ERROR_CODE.SIGNATURE_LOCKOUT, ERROR_CODE.SIGNATURE_NONE_ENROLLED, kindText);
  } catch {
    // No error, or an exception's own words: neither has a code.
    return noProblem;
  }
}

export function showBiometricAlert(kindText: string, onDeny: () => void, onAllow: () => void): void {
  const [object, means] = isIOS ? ['를', '로'] : ['을', '으로'];
  showAlert(
    `“Zorvel” 앱이 ${kindText}${object} 사용하도록 허용하겠습니까?`,
    `${kindText}${means} Zorvel 비밀번호 입력을 대체합니다.`,
    [
      { text: '허용 안함', onPress: onDeny },
      { text: '확인', onPress: onAllow },
    ],
  );
}

/** Only a yes is remembered: whoever says no is asked again the next time. */
export async function askToUseSensor(kindText: string): Promise<boolean> {
  const isAllowed = await new Promise<boolean>((resolve) =>
    showBiometricAlert(
      kindText,
      () => resolve(false),
      () => resolve(true),
    ),
  );
  if (isAllowed) await AuthService.getInstance().setBiometricAlert(true);
  return isAllowed;
}
