/** The host's screens for the joint certificate, with which a bank is signed in to and tax invoices are signed. */
import type { BrowserHost } from '../../platform/browserHost';
import configuration from '../configuration.json';
import { element, hostButton } from './screens';

/**
 * Whether this is for a bank is read once, when the screen is built, and settles both the wording
 * and what `register` leaves behind.
 */
export function certificateScreen(store: BrowserHost['store'], returnToApp: () => void): HTMLElement {
  const isForBank = store.get('finance_type') === 'register';
  const purpose = isForBank ? `To sign in to bank ${store.get('finance_id')}` : 'To sign tax invoices';
  const notice = element('span', '', purpose);

  // The store is written before `returnToApp`, which wakes or mounts the app, so the result is
  // there by then. A failed reply throws before both steps.
  async function register(): Promise<void> {
    const address = `${configuration.EXPENESE_URL}/host/stores/${store.get('store_id')}/certificate`;
    const reply = await (await fetch(address, { method: 'POST' })).json();
    if (!reply.success) throw new Error(reply.return_message);
    if (isForBank) store.set(configuration.HOST_KEY_SCENE_INFO, 'certFinish');
    returnToApp();
  }
  // The message takes the place of the purpose, and the screen stays open for another press.
  const showFailure = (failure: Error) => void (notice.textContent = failure.message);

  const screen = element('div', 'display:flex;flex-direction:column;align-items:center;gap:12px');
  screen.append(
    notice,
    hostButton('Register the joint certificate', () => void register().catch(showFailure)),
  );
  return screen;
}
