/*
 * Finds Bluetooth signals nearby and registers the chosen one as a clock-in device of the current
 * store. Once `startScan` has passed the permission and Bluetooth checks, an effect listens and
 * fills `signals`. Choosing a signal sets `selected`, which ends the scan, and opens the modal
 * from which `register` sends it.
 */
import { useEffect, useState } from 'react';
import { ignoreFailure } from '#/core/failures';
import { useOwnScene } from '#/core/ownScene';
import { currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import { ensureBluetoothOn, scanForSignals, startBluetooth } from '#/platform/bluetooth';
import { useSending } from '#/ui/loading/useSending';
import { showToast } from '#/ui/toast/showToast';
import { postDevicesBluetooth, type BluetoothRegistration } from '../devicesService';
import { mayScan } from '../permissionChains';
import { createRegistration, finishRegistration, useDeviceSending, type RegistrationProps } from '../registration';
import { registrationOf, withSignal, type ListedSignal } from './signals';

const scanSeconds = 30;

const registerSignal = async (signal: BluetoothRegistration) => postDevicesBluetooth(await currentStoreId(), signal);

export function useBluetoothRegistration(properties: RegistrationProps) {
  const scene = useOwnScene();
  const [hasScanStarted, setHasScanStarted] = useState(false);
  const [signals, setSignals] = useState<ListedSignal[]>([]);
  const [selected, setSelected] = useState<ListedSignal>();
  const [isModalVisible, setIsModalVisible] = useState(false);
  const attempt = useSending();
  const { isSending, send } = useDeviceSending(properties);
  // Built by the lazy initializer, so a second press of register goes to the same order as the
  // first instead of starting a new one.
  const [placeRegistration] = useState(() => createRegistration(registerSignal));

  useEffect(() => void startBluetooth().catch(ignoreFailure), []);

  // The scan ends with the first choice of a signal, or with the screen.
  const isListening = hasScanStarted && !selected;
  // What `scanForSignals` returns becomes the effect's cleanup, so React calls it when
  // `isListening` turns false or the screen unmounts.
  useEffect(() => {
    if (!isListening) return;
    return scanForSignals({
      seconds: scanSeconds,
      // The updater form is needed because the effect does not run again for new signals: a plain
      // `signals` would stay as it was when the scan began.
      onSignal: (signal) => setSignals((listed) => withSignal(listed, signal)),
      onFailure: () => showToast(strings.invalidAttempt),
    });
  }, [isListening]);

  return {
    hasScanStarted,
    signals,
    selected,
    isModalVisible,
    isSending,

    startScan: () =>
      void attempt.send(async () => {
        if (!(await mayScan())) return;
        if (await ensureBluetoothOn()) setHasScanStarted(true);
        else showToast(strings.noticeBluetoothTurnOn);
      }),

    choose(signal: ListedSignal) {
      setSelected(signal);
      setIsModalVisible(true);
    },

    closeModal: () => setIsModalVisible(false),

    register: () =>
      void send(async () => {
        if (!selected) return;
        await placeRegistration(registrationOf(selected));
        showToast(strings.bluetoothRegistered);
        setIsModalVisible(false);
        // Leaves in a later task, so that hiding the modal and closing the scene are not one step.
        setTimeout(() => finishRegistration(properties, scene), 1);
      }),
  };
}
