/** JSON values in the device's plain storage, for what is neither secret nor shared with the host. */
import AsyncStorage from '@react-native-async-storage/async-storage';

function assertName(name: unknown): asserts name is string {
  const isEmpty = !name || (typeof name === 'object' && Object.keys(name).length === 0);
  if (isEmpty) throw new Error('Storage Name is empty');
}

export function getItemFromAsync(name: string): Promise<unknown> {
  assertName(name);
  return AsyncStorage.getItem(name).then((text) => JSON.parse(text ?? 'null') as unknown);
}

export function setItemToAsync(name: string, value: unknown): Promise<void> {
  assertName(name);
  return AsyncStorage.setItem(name, JSON.stringify(value));
}
