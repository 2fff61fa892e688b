/** Hands the user over to a screen of the host: the host reads the record once it has control again. */
import { popToNative } from '#/platform/host';
import { AuthService } from './storage/AuthService';

export interface HandOffRecord {
  action: string;
  scene: string;
}

const underWay = new Set<string>();

/**
 * Writes what the host's screen needs, then the record, then gives control back; each write has ended before the next
 * step. A second press during the writes does nothing: the host would open its screen twice.
 */
export async function handOff(action: string, scene: string, extras: Record<string, string> = {}): Promise<void> {
  if (underWay.has(action)) return;
  underWay.add(action);
  const storage = AuthService.getInstance();
  for (const [key, value] of Object.entries(extras)) await storage.setItem(key, value);
  const record: HandOffRecord = { action, scene };
  await storage.setItem('finishShared', JSON.stringify(record));
  underWay.delete(action);
  popToNative(false);
}
