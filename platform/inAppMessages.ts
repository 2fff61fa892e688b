/** The host build carries the push service; the app sets the triggers by which it chooses its in-app messages. */
import { postToHost } from './host';

/** The service keeps its triggers only while the app runs, so what was set here is what it has. */
const triggers = new Map<string, boolean>();

export const getTrigger = (key: string) => triggers.get(key);

export function addTrigger(key: string, value: boolean): void {
  triggers.set(key, value);
  postToHost({ name: 'inAppMessages.addTrigger', key, value });
}

export function removeTrigger(key: string): void {
  triggers.delete(key);
  postToHost({ name: 'inAppMessages.removeTrigger', key });
}
