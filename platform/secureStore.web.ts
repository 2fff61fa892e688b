/**
 * A browser has no secure store: the values live in memory, in the host's store when the page has a host.
 * They never go to local storage, where every script of the page could read them later.
 */
import { browserHost } from './browserHost';

const memory = new Map<string, string>();
const store = () =>
  browserHost()?.store ?? {
    get: (key: string) => memory.get(key) ?? null,
    set: (key: string, value: string) => void memory.set(key, value),
    delete: (key: string) => void memory.delete(key),
    all: () => Object.fromEntries(memory),
  };

export async function readSecure(key: string): Promise<string | null> {
  return store().get(key);
}

export async function writeSecure(key: string, value: string): Promise<void> {
  store().set(key, value);
}

export async function deleteSecure(key: string): Promise<void> {
  store().delete(key);
}

export async function secureKeys(): Promise<string[]> {
  return Object.keys(store().all());
}
