/** What the orders at home and abroad have in common. */
import { deviceApply, myStoreAddress, type BeaconOrder, type StoreAddress } from '#/api/clients/store';
import { createOrder } from '#/api/order';
import { joinName } from '#/core/nameJoiner';
import { required } from '#/core/serverValues';
import { currentIds, currentStoreId } from '#/core/storage/currentIds';
import { strings } from '#/core/texts/strings';
import type { WalkThroughStepProps } from '#/domain/walkthrough/steps';
import { tell } from '#/ui/alerts';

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

/** No call tells whether a beacon is on its way. The tries outlast the form, which can be left and opened again. */
const placeOrder = createOrder<BeaconOrder, unknown>({
  about: ({ store_id }) => store_id,
  send: deviceApply,
  look: async () => 'unclear',
});

/** Gives nothing when the answer to an earlier order was lost: this one has then not gone out, but the next one will. */
export async function orderBeacon(delivery: Delivery): Promise<'ordered' | undefined> {
  const { storeId, userId } = await currentIds();
  const order = {
    ...delivery,
    store_id: storeId,
    user_id: userId,
    device_type: 'BEACON_SK',
    delivery_type: 1,
  } as const;
  if ((await placeOrder(order)) !== 'unclear') return 'ordered';
  await tell(strings.deviceRequestUnclear);
  return undefined;
}
