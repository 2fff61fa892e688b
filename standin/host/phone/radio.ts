import type { PhoneSwitch } from './phoneSwitch';

const signals = () => [
  { id: 'c4:7c:8d:6a:10:01', name: 'Counter Speaker', rssi: -52 },
  { id: 'c4:7c:8d:6a:10:02', name: 'Card Reader 2', rssi: -66 },
  { id: '7b1f0c52-3d44-4e0a-9a61-5c2e8f90ab13', name: 'Kitchen Printer', rssi: -77 },
  // None of these is offered: too weak, without a name, and a beacon of the maker.
  { id: 'c4:7c:8d:6a:10:04', name: 'TV Next Door', rssi: -88 },
  { id: 'c4:7c:8d:6a:10:05', rssi: -48 },
  { id: 'c4:7c:8d:6a:10:06', name: 'Kelvo_00000288', rssi: -45 },
];

/** Without the leading zeros, as iOS writes the address. */
const shopNetwork = () => ({ ssid: 'hanbit-cafe-5G', bssid: '0:1a:2b:3c:4d:5e' });

export const radio = () => ({
  bluetooth: 'on' as const,
  bluetoothSignals: signals(),
  isScanning: false,
  wifi: shopNetwork(),
});

export const radioSwitches: PhoneSwitch[] = [
  {
    label: 'Bluetooth',
    choices: { on: { bluetooth: 'on' }, 'on when asked': { bluetooth: 'off' }, 'stays off': { bluetooth: 'staysOff' } },
  },
  { label: 'Signals nearby', choices: { several: { bluetoothSignals: signals() }, none: { bluetoothSignals: [] } } },
  { label: 'Wi-Fi', choices: { connected: { wifi: shopNetwork() }, 'not connected': { wifi: 'none' } } },
];
