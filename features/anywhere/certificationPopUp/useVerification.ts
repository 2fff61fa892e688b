import { useState } from 'react';
import { verificationCode, verificationKind, verifyCode, type VerificationKind } from '#/api/clients/verification';
import { isProgrammingError } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import type { SceneProps } from '#/core/scenes';
import { useSending } from '#/ui/loading/useSending';
import { useCountdown } from './useCountdown';

export const codeLength = 4;

const isKind = (value: number): value is VerificationKind => value === 1 || value === 2;

/** Takes the digits, has the full code checked, and sends another one on request. */
export function useVerification({ sendType, bodyParmasForRetry, app_type }: SceneProps['certificationPopUp']) {
  const [code, setCode] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const scene = useOwnScene();
  const countdown = useCountdown();
  const checking = useSending();
  const sending = useSending();

  /** The code comes as a value: the field has been cleared by the time the request goes out. */
  const check = async (digits: string) => {
    if (!isKind(sendType) || (app_type !== 1 && app_type !== 2)) return;
    const { phone, email } = bodyParmasForRetry;
    const target = sendType === verificationKind.phone ? { phone } : { email };
    const outcome = await checking.send(async () => {
      await verifyCode({ ...target, type: sendType, code: digits, app_type });
      scene.close({ verificatiedType: sendType });
    });
    if (outcome.status === 'failed' && !isProgrammingError(outcome.reason)) setIsWrong(true);
  };

  const resend = () =>
    sending.send(async () => {
      await verificationCode(bodyParmasForRetry);
      countdown.restart();
    });

  return {
    code,
    isWrong,
    isChecking: checking.isSending,
    isSending: sending.isSending,
    remainingTime: countdown.text,
    mayResend: countdown.isOver || isWrong,
    resend,
    clearCode: () => setCode(''),
    /** True when the code is full and on its way, so that the keyboard can go. */
    typeCode(digits: string): boolean {
      if (!/^\d*$/.test(digits) || digits.length > codeLength) return false;
      setCode(digits);
      if (digits.length < codeLength || countdown.isOver) return false;
      void check(digits);
      return true;
    },
  };
}
