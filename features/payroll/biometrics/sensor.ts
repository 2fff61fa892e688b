/** The calls of the sensor. None of them rejects: what went wrong stands in the result. */
import { messageOf } from '#/api/failure';
import type { Availability, KeyPair, Signature, SignatureRequest } from '#/platform/biometricRecords';
import { BiometricBridge } from '#/platform/biometrics';
import { isIOS } from '#/platform/device';

export const BIOMETRICS = isIOS
  ? {
      exec: {
        isAvailable: () => BiometricBridge.isSensorAvailable(),
        createSignature: (request: SignatureRequest) => BiometricBridge.createSignature(request),
      },
      promptMessage: (kindText: string) => (kindText === 'Touch ID' ? '지문을 입력해주세요.' : ''),
      unavailableAlert: (kindText: string) => ({
        title: '생체인식을 사용할 수 없습니다.',
        description: `기기의 ‘설정 > ${kindText} 및 암호’에서 생체인식을 등록 후 이용해주세요.`,
      }),
    }
  : {
      exec: {
        isAvailable: () => BiometricBridge.isFingerAvailable(),
        createSignature: (request: SignatureRequest) => BiometricBridge.fingerSignature(request),
      },
      promptMessage: (_kindText: string) => '',
      unavailableAlert: (_kindText: string) => ({
        title: '지문 인식을 사용할 수 없습니다.',
        description: '기기의 ‘설정 > 생체 인식 및 보안 > 지문’ 메뉴에서 지문을 등록 후 이용해주세요.',
      }),
    };

export async function getAvailable(): Promise<Availability> {
  try {
    return await BIOMETRICS.exec.isAvailable();
  } catch (error) {
    return { available: false, error: messageOf(error) };
  }
}

export async function getPublicKey(): Promise<KeyPair> {
  try {
    return await BiometricBridge.createKeys();
  } catch (error) {
    return { publicKey: '', error: messageOf(error) };
  }
}

export async function getSignature(promptMessage: string, payload: string): Promise<Signature> {
  try {
    return await BIOMETRICS.exec.createSignature({ promptMessage, payload });
  } catch (error) {
    return { success: false, error: messageOf(error) };
  }
}

/** The signature of a recognised user; nothing for a prompt that ended in any other way. */
export const proofOf = ({ success, signature }: Signature) => (success === true && signature ? signature : undefined);
