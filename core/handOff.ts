/** Hands the user over to a screen of the host: the host reads the record once it has control again. */
import { popToNative } from '#/platform/host';
import { AuthService } from './storage/AuthService';

export interface HandOffRecord {
  action: string;
  scene: string;
}

/** Writes what the host's screen needs, then the record, then gives control back; each write has ended before the next step. */
export async function handOff(action: string, scene: string, extras: Record<string, string> = {}): Promise<void> {
  const storage = AuthService.getInstance();
  for (const [key, value] of Object.entries(extras)) await storage.setItem(key, value);
  const record: HandOffRecord = { action, scene };
  await storage.setItem('finishShared', JSON.stringify(record));
  popToNative(false);
}
