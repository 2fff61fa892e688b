/** What the orders at home and abroad have in common. */
import { deviceApply, myStoreAddress, type BeaconOrder, type StoreAddress } from '#/api/clients/store';
import { joinName } from '#/core/nameJoiner';
import { required } from '#/core/serverValues';
import { currentIds, currentStoreId } from '#/core/storage/currentIds';
import type { WalkThroughStepProps } from '#/domain/walkthrough/steps';

export type OrderProps = WalkThroughStepProps & {
  /** How long the notice of success stays, in milliseconds. */
  walkThroughDelay?: number;
};

export const usualNoticeTime = 3000;

/** To whom the beacon goes, and where. */
export type Delivery = Omit<BeaconOrder, 'store_id' | 'user_id' | 'device_type' | 'delivery_type'>;

/** A parcel needs both names. */
export function getReceiverName(firstName?: string | null, lastName?: string | null): string | null {
  return firstName && lastName ? joinName(firstName, lastName) : null;
}

export async function fetchMyStoreAddress(): Promise<StoreAddress> {
  return required((await myStoreAddress({ store_id: await currentStoreId() })).storeAddressVO);
}

export async function orderBeacon(delivery: Delivery): Promise<void> {
  const { storeId, userId } = await currentIds();
  await deviceApply({ ...delivery, store_id: storeId, user_id: userId, device_type: 'BEACON_SK', delivery_type: 1 });
}
