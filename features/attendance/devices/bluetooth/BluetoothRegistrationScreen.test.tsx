/*
 * Checks when the Bluetooth screen starts and stops a scan, seen through the calls that reach the
 * mocked library. Each case opens the screen and presses the search button through `pressFind`,
 * with permission granted unless the test says otherwise.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import BleManager from 'react-native-ble-manager';
import { strings } from '#/core/texts/strings';
import { renderScene, settle } from '#/testing/scene';
import { mayScan } from '../permissionChains';
import { BluetoothRegistrationScreen } from './BluetoothRegistrationScreen';

jest.mock('../permissionChains');
jest.useFakeTimers();

const library = jest.mocked(BleManager);

async function pressFind(): Promise<void> {
  await renderScene(<BluetoothRegistrationScreen />);
  fireEvent.press(screen.getByText(strings.findBluetoothDevice));
  await settle();
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(mayScan).mockResolvedValue(true);
});

test('the library scans for half a minute, until a signal is chosen', async () => {
  await pressFind();
  expect(library.scan.mock.calls).toEqual([[{ serviceUUIDs: [], seconds: 30, allowDuplicates: true }]]);
  // The mock hears no devices, so the listener that the screen registered is taken from it and
  // called by hand.
  const [discover] = library.onDiscoverPeripheral.mock.calls[0]!;
  act(() => void discover({ id: 'a', name: 'Speaker', rssi: -50, advertising: {} }));
  fireEvent.press(screen.getByText('Speaker'));
  expect(library.stopScan).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText(strings.close));
  // Still the one scan from the start: closing the modal does not begin another.
  expect(library.scan).toHaveBeenCalledTimes(1);
});

test('a scan that was never allowed is not stopped either, which Android would punish', async () => {
  jest.mocked(mayScan).mockResolvedValue(false);
  await pressFind();
  screen.unmount();
  expect(library.scan).not.toHaveBeenCalled();
  expect(library.stopScan).not.toHaveBeenCalled();
});

test('no scan begins when Bluetooth comes on after the screen was closed', async () => {
  // The promise stays open until `turnOn` is called, which lets the screen close while Bluetooth
  // is still coming on.
  let turnOn = () => {};
  library.enableBluetooth.mockReturnValueOnce(new Promise((resolve) => (turnOn = resolve)));
  await pressFind();
  screen.unmount();
  await act(async () => turnOn());
  expect(library.scan).not.toHaveBeenCalled();
});
