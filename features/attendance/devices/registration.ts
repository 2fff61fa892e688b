/** Where the registration of a device comes from, and leads back to. */
import { popToScene } from '#/core/scenes';
import { completeWalkThroughStep, type WalkThroughStepProps } from '#/domain/walkthrough/steps';

export type RegistrationProps = WalkThroughStepProps & {
  /** Makes the device management load again; absent in the walkthrough. */
  fetchStoreDeviceInfo?: () => void;
};

export function finishRegistration(properties: RegistrationProps): void {
  completeWalkThroughStep(properties, () => {
    popToScene('deviceManagement');
    properties.fetchStoreDeviceInfo?.();
  });
}
