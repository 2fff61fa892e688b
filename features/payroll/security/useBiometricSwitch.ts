/*
 * Keeps the stored login type in step with a switch for the phone's biometric sensor. Switching on
 * runs a fixed chain: check the sensor, ask for its use, show the notice, then create a key, have
 * a signature made and store the type. A refusal or problem on the way ends the chain before
 * anything is stored, so the switch stays off. Problems from registration go to a popup through
 * the problem state.
 */
import { useRef, useState } from 'react';
import { AuthService } from '#/core/storage/AuthService';
import { ERROR_CODE } from '#/platform/biometricRecords';
import { tell } from '#/ui/alerts';
import { useLoad } from '#/ui/loading/useLoad';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { BIOMETRIC_TYPE, kindNameOf, LOGIN_TYPE, readLoginType, type KindName } from '../biometrics/biometricKinds';
import { askToUseSensor, availabilityProblem, signatureProblem } from '../biometrics/biometricMessages';
import { BIOMETRICS, getAvailable, getPublicKey, getSignature, proofOf } from '../biometrics/sensor';

async function readSetting() {
  const [{ available, biometryType }, loginType] = await Promise.all([getAvailable(), readLoginType()]);
  return { hasSensor: available, kindText: BIOMETRIC_TYPE[kindNameOf(biometryType)].text, loginType };
}

/** Shows the notice and gives the answer, but only once the popup has closed: the system's own prompt comes next. */
function useNotice() {
  const [notice, setNotice] = useState<{ kind: KindName; isVisible: boolean }>({ kind: 'TouchID', isVisible: false });
  // Holds the open question between ask and the closing of the popup. It is a ref because changing
  // it needs no render.
  const waiting = useRef<{ resolve(isConfirmed: boolean): void; isConfirmed?: boolean }>(undefined);

  function ask(kind: KindName): Promise<boolean> {
    setNotice({ kind, isVisible: true });
    return new Promise((resolve) => {
      waiting.current = { resolve };
    });
  }

  function answer(isConfirmed: boolean): void {
    // The choice is only noted here; the promise stays open until onModalHide, after the popup has
    // gone.
    if (waiting.current) waiting.current.isConfirmed = isConfirmed;
    setNotice({ ...notice, isVisible: false });
  }

  // A popup that hides without a choice leaves isConfirmed undefined, which counts as a refusal.
  const onModalHide = () => waiting.current?.resolve(waiting.current.isConfirmed === true);
  return { ask, modal: { ...notice, onConfirm: () => answer(true), onClose: () => answer(false), onModalHide } };
}

/** Switching on makes a key pair and tries a signature with it. Nothing is sent to a server. */
export function useBiometricSwitch() {
  const setting = useLoad(readSetting);
  const { isSending: isBusy, send } = useSending();
  const notice = useNotice();
  const [problem, setProblem] = useState('');
  // Stays false until the stored setting has loaded.
  const isOn = setting.value !== undefined && setting.value.loginType !== LOGIN_TYPE.DEFAULT;

  async function storeLoginType(loginType: number): Promise<void> {
    // Storage comes first: if writing fails, the line below is not reached and the switch keeps
    // showing the old state.
    await AuthService.getInstance().setZorvelLoginType(loginType);
    setting.setValue((before) => ({ ...before, loginType }));
  }

  async function register(): Promise<void> {
    const [availability, { publicKey }] = await Promise.all([getAvailable(), getPublicKey()]);
    const { code, text } = BIOMETRIC_TYPE[kindNameOf(availability.biometryType)];
    const [unavailable] = availabilityProblem(availability, text);
    if (unavailable || !publicKey) return setProblem(unavailable);
    // Proves that the new key works before the login type is stored. An answer without proof ends
    // in a message and leaves the setting as it was.
    const answer = await getSignature(BIOMETRICS.promptMessage(text), publicKey);
    if (!proofOf(answer)) return setProblem(signatureProblem(answer, text)[0]);
    await storeLoginType(code);
    showToast(`${text} 등록 완료 되었습니다.`);
  }

  async function switchOn(): Promise<void> {
    const storage = AuthService.getInstance();
    const [{ available, biometryType, error }, wasAllowed, wasNoticeRead] = await Promise.all([
      getAvailable(),
      storage.getBiometricAlert(),
      storage.getBiometricPopup(),
    ]);
    const kind = kindNameOf(biometryType);
    const { text } = BIOMETRIC_TYPE[kind];
    // The sensor is there but nobody is enrolled on it, so the user gets an explanation instead of
    // a prompt that could not succeed.
    if (available && error === ERROR_CODE.AVAILABLE_NONE_ENROLLED) {
      const { title, description } = BIOMETRICS.unavailableAlert(text);
      return tell(description, title);
    }
    if (!available || !biometryType) return;
    if (!wasAllowed && !(await askToUseSensor(text))) return;
    // The notice is skipped only if both flags were already set. With use allowed but the notice
    // unread, the notice alone appears; without earlier permission both questions come.
    if (!wasAllowed || !wasNoticeRead) {
      if (!(await notice.ask(kind))) return;
      // Stored only after a confirmation, so a user who closes the notice sees it again next time.
      await storage.setBiometricPopup(true);
    }
    await register();
  }

  return {
    kindText: setting.value?.hasSensor ? setting.value.kindText : undefined,
    isOn,
    isBusy,
    // Switching off just stores the default type and asks the sensor nothing.
    toggle: () => void send(() => (isOn ? storeLoginType(LOGIN_TYPE.DEFAULT) : switchOn())),
    notice: notice.modal,
    problem,
    closeProblem: () => setProblem(''),
  };
}
