/** What staff clock in with. */
import { refuse, signed, unsigned, type Call } from '../endpoint';
import { markStepDone } from '../features/workplaces/data';
import { managedStore, storeOf } from '../lookups';

/**
 * The counter is raised before use: starting from 900,000, the first new id is 900,001, far from
 * the small ids of the prepared devices. Deliveries and invitations draw on the same counter.
 */
function addDevice(call: Call, storeId: unknown, device_type: string): void {
  managedStore(call, storeId).devices.push({
    device_id: ++call.world.lastId,
    device_key: call.body.device_key,
    device_type,
  });
}

export const deviceEndpoints = [
  signed('POST', '/api/v3/store/getStoreDeviceInfo', (call) => ({
    device_list: storeOf(call, call.body.store_id).devices,
  })),
  signed('POST', '/api/v3/store/registerWifi', (call) => {
    // Both values must be present, but only `device_key` is kept.
    const { device_key, mac_address, store_id } = call.body;
    if (!device_key || !mac_address) refuse(1501, '와이파이 정보를 확인해주세요.');
    addDevice(call, store_id, 'WiFi');
  }),
  signed('POST', '/api/v3/stores/:storeId/devices/bluetooth', (call) => {
    if (!call.body.device_key) refuse(1505, '블루투스 정보를 확인해주세요.');
    addDevice(call, call.ids.storeId, 'BLUETOOTH');
  }),
  signed('DELETE', '/api/v3/stores/:storeId/devices/bluetoothWifi', (call) => {
    const store = managedStore(call, call.ids.storeId);
    // A call without a body finds no device and gets the same refusal as one that names a beacon.
    const device = store.devices.find(({ device_id }) => device_id === call.body?.device_id);
    if (!device || device.device_type.startsWith('BEACON_')) refuse(1506, '삭제할 수 없는 기기입니다.');
    store.devices = store.devices.filter((other) => other !== device);
  }),
  signed('POST', '/api/v3/store/deviceApply', (call) => {
    // An application records no device; it marks the first set-up step as done and returns a
    // delivery id.
    const { store_id, name, phone, address1 } = call.body;
    const store = managedStore(call, store_id);
    if (!name || !phone || !address1) refuse(1503, '배송 정보를 확인해주세요.');
    markStepDone(call.world, store.store_id, 'step1');
    return { device_delivery_id: ++call.world.lastId };
  }),
  /** The country's code is the whole body. */
  unsigned('POST', '/api/v3/store/getShippingPrice', ({ body }) => {
    // Stripping everything but word characters lets a quoted code through: `"US"` becomes US and
    // costs 28. An unlisted country is refused while the reply is being built, so no reply without
    // a price goes out.
    const prices: Record<string, number> = { US: 28, CA: 31, JP: 14, GB: 35, DE: 35, ES: 35 };
    const shippingPrice = prices[String(body).replace(/\W/g, '')];
    return {
      shippingPriceEntity: { shippingPrice: shippingPrice ?? refuse(1504, 'We cannot ship to this country yet.') },
    };
  }),
];
