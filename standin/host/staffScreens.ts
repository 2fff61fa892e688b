/** The host's screens that the staff detail leads to: a manager's authority, and the reports to the social insurances. */
import type { BrowserHost } from '../../platform/browserHost';
import configuration from '../configuration.json';
import { element, hostButton } from './screens';

type Store = BrowserHost['store'];

/**
 * Only leaves the scene in the store for the app to find; nothing moves until the caller goes on
 * to `returnToApp`.
 */
function askAppFor(store: Store, scene: string): void {
  store.set(configuration.HOST_KEY_SCENE_TRANSITION, 'true');
  store.set(configuration.HOST_KEY_SCENE_INFO, scene);
}

const authorities = { 'Full authority': 16, 'Intermediate authority': 32, 'Viewing authority': 8 };

export function authorityScreen(store: Store, returnToApp: () => void): HTMLElement[] {
  async function grant(roleId: number): Promise<void> {
    const roles = { [store.get('authorityStaffId')!]: roleId };
    const body = JSON.stringify({ stores: { [store.get('store_id')!]: { roles } } });
    await fetch('/standin/data', { method: 'PATCH', body });
    // Comes after the awaited PATCH, so the app is not sent back before the new role has been
    // answered for. A fetch that rejects leaves the screen as it is.
    askAppFor(store, 'ChangeRoleId');
    returnToApp();
  }
  return [
    element('span', '', `${store.get('authorityName')} (${store.get('authorityEmail')})`),
    ...Object.entries(authorities).map(([name, roleId]) => hostButton(name, () => void grant(roleId))),
  ];
}

const reportFields = {
  acquisition: ['Name', 'JoinDate', 'EndDate', 'MonthSalary', 'WeekWorkHour'],
  loss: ['Name', 'JoinDate', 'ResignDate'],
};

export function reportScreen(kind: keyof typeof reportFields, store: Store, returnToApp: () => void): HTMLElement[] {
  // `||` and not `??`, so that an empty text shows as a dash too.
  const lines = reportFields[kind].map((field) => `${field}: ${store.get(`insurance${field}`) || '-'}`);
  function askAboutService(): void {
    // Fills in the flag only where it is missing or empty: a stored 'false' is a text and so
    // counts as there.
    if (!store.get('is_send_vontrel_form')) store.set('is_send_vontrel_form', 'false');
    askAppFor(store, 'StaffInfo');
    returnToApp();
  }
  return [
    element('div', 'white-space:pre-line;text-align:center', lines.join('\n')),
    hostButton('Have the payroll service do it', askAboutService),
  ];
}
