/** The calls for a workplace's clock-in devices that no other feature makes. */
import type { Id } from '#/api/clients/endpoint';
import { directPost } from '#/api/directPost';
import { request } from '#/api/request';

export interface BluetoothRegistration {
  device_key: string;
  force: 0;
  mac_address?: string;
}

export interface ShippingPrice {
  shippingPriceEntity?: { shippingPrice?: number } | null;
}

const devicesOf = (storeId: Id) => `/api/v3/stores/${storeId}/devices`;

export const postDevicesBluetooth = (storeId: Id, body: BluetoothRegistration) =>
  request(`${devicesOf(storeId)}/bluetooth`, 'post', body);

export const deleteDevicesBluetoothWifi = (storeId: Id, body: { device_id: number }) =>
  request(`${devicesOf(storeId)}/bluetoothWifi`, 'delete', body);

/** Resolves also when beacons cannot be sent there: the reply's code and message say so. */
export const fetchShippingPrice = (countryCode: string) =>
  directPost<ShippingPrice>('/api/v3/store/getShippingPrice', countryCode);

// Offered by the server and used by no screen yet

export const getDevicesRemoteBeacon = (storeId: Id) => request(`${devicesOf(storeId)}/remoteBeacon`, 'get');
