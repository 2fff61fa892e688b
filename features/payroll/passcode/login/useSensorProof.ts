import { useState } from 'react';
import { EventTracker } from '#/core/analytics';
import { AuthService } from '#/core/storage/AuthService';
import { useSending } from '#/ui/loading/useSending';
import { LOGIN_TYPE } from '../../biometrics/biometricKinds';
import { askToUseSensor, availabilityProblem, noProblem, signatureProblem } from '../../biometrics/biometricMessages';
import { BIOMETRICS, getAvailable, getPublicKey, getSignature, proofOf } from '../../biometrics/sensor';
import type { Opening } from './loginStatus';

export interface BiometricProof {
  payload: string;
  publicKey: string;
  signature: string;
}

/** The sensor's part in a login. Its signature is passed on and not kept; only this way to log in is remembered. */
export function useSensorProof(opening: Opening | undefined) {
  const { isSending: isBusy, send } = useSending();
  const [isMarked, setIsMarked] = useState(false);
  const [chosenType, setChosenType] = useState<number>();
  const [[problem, problemEvent], setProblem] = useState(noProblem);

  function forget(): void {
    setIsMarked(false);
    setChosenType(LOGIN_TYPE.DEFAULT);
  }

  async function prove(kindText: string, asksFirst: boolean): Promise<BiometricProof | void> {
    const unavailable = availabilityProblem(await getAvailable(), kindText);
    if (unavailable !== noProblem) return setProblem(unavailable);
    const mustAsk = asksFirst && !(await AuthService.getInstance().getBiometricAlert());
    if (mustAsk && !(await askToUseSensor(kindText))) return;

    const payload = String(Math.round(Date.now() / 1000));
    const { publicKey } = await getPublicKey();
    if (!publicKey) return;
    const answer = await getSignature(BIOMETRICS.promptMessage(kindText), payload);
    const signature = proofOf(answer);
    return signature ? { payload, publicKey, signature } : setProblem(signatureProblem(answer, kindText));
  }

  /** The biometric panel passes `logIn`, and logs in at once. The check row only takes the choice. */
  function toggle(logIn?: (proof: BiometricProof, loginType: number) => Promise<void>): void {
    const kind = opening?.kind;
    if (!kind) return;
    const panelEvent = kind.code === LOGIN_TYPE.TOUCH ? 'bt_login_touchid' : 'bt_login_faceid';
    void send(async () => {
      // The panel shows no mark: there, one that a failed login has left must not swallow the next press.
      if (isMarked && !logIn) return forget();
      EventTracker.track(logIn ? panelEvent : 'bt_next_biometrics');
      const proof = await prove(kind.text, !logIn);
      if (!proof) return;
      setIsMarked(true);
      setChosenType(kind.code);
      await logIn?.(proof, kind.code);
    });
  }

  function closeProblem(): void {
    EventTracker.track(problemEvent);
    setProblem(noProblem);
  }

  const nextLoginType = chosenType ?? opening?.loginType ?? LOGIN_TYPE.DEFAULT;
  return { isBusy, isMarked, nextLoginType, problem, toggle, forget, closeProblem };
}
