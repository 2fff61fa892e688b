/** What the ways to a clock-in device have in common: registering a network or a signal, and ordering a beacon. */
import { getStoreDeviceInfo } from '#/api/clients/store';
import { createOrder } from '#/api/order';
import type { OwnScene } from '#/core/ownScene';
import { listOf } from '#/core/serverValues';
import { currentStoreId } from '#/core/storage/currentIds';
import { completeWalkThroughStep, type WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { useSending } from '#/ui/loading/useSending';

export type RegistrationProps = WalkThroughStepProps & {
  /** Makes the device management load again; absent in the walkthrough. */
  fetchStoreDeviceInfo?: () => void;
};

/** Whoever has led here loads again once the scene closes, also when the answer got lost. */
export const useDeviceSending = ({ fetchStoreDeviceInfo, getSteps }: RegistrationProps) =>
  useSending(fetchStoreDeviceInfo ?? getSteps);

/** For a scene with `useDeviceSending`, by which the walkthrough hears of it already. */
export function completeDeviceStep(properties: RegistrationProps, scene: OwnScene, ownEnding: () => void): void {
  completeWalkThroughStep({ ...properties, getSteps: undefined }, ownEnding, scene);
}

export const finishRegistration = (properties: RegistrationProps, scene: OwnScene) =>
  completeDeviceStep(properties, scene, () => scene.closeDownTo('deviceManagement'));

/** Registers a device once, also when the answer to the first try got lost. */
export const createRegistration = <Device extends { device_key: string }>(
  register: (device: Device) => Promise<unknown>,
) =>
  createOrder<Device, unknown>({
    about: ({ device_key }) => device_key,
    send: register,
    async look({ device_key }) {
      const { device_list } = await getStoreDeviceInfo({ store_id: await currentStoreId() });
      return listOf(device_list).some((device) => device.device_key === device_key) ? { arrived: undefined } : 'absent';
    },
  });
