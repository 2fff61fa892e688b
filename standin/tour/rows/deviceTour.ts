import type { StoreDevice } from '#/api/clients/store';
import type { Played, TourRow } from '../tourRow';

const workplace = 101;

const using =
  (...devices: StoreDevice[]) =>
  ({ world }: Played) =>
    void (world.stores[workplace]!.devices = [...devices]);

const speaker = { device_id: 4, device_key: 'Counter Speaker', device_type: 'BLUETOOTH' };

const deviceManagement: TourRow<'deviceManagement'> = {
  workplace,
  properties: () => ({ dashboardInfo: { shipping: false } }),
  shows: 'Kelvo',
  variants: {
    bluetooth: { prepare: using(speaker), shows: speaker.device_key },
    none: { prepare: using(), shows: '사용중인 기기가 없습니다' },
  },
};

const batteryRemaining: TourRow<'batteryRemaining'> = {
  workplace,
  properties: () => ({ remain: 4 }),
  shows: '4일 남았습니다',
};

const selectDevice: TourRow<'selectDevice'> = {
  workplace,
  inside: ['블루투스'],
  shows: '블루투스 선택하기',
  variants: { abroad: { user: '1002', workplace: 401 } },
};

const bluetoothSetting: TourRow<'bluetoothSetting'> = {
  workplace,
  shows: '블루투스 신호 찾기',
  variants: { scanning: { phone: { bluetooth: 'off' }, inside: ['블루투스 신호 찾기'], shows: 'Step 2.' } },
};

const wifiRegister: TourRow<'wifiRegister'> = { workplace, shows: '사업장 Wifi에 연결하기' };

const deviceRequest: TourRow<'deviceRequest'> = { workplace, shows: '서울' };

const abroad: TourRow<'deviceRequest@Global'> = { user: '1002', workplace: 401, shows: 'USD 28' };

export const deviceTour = {
  deviceManagement,
  batteryRemaining,
  selectDevice,
  bluetoothSetting,
  wifiRegister,
  deviceRequest,
  'deviceRequest@Global': abroad,
};
