/**
 * The played host: it signs a user in, launches the app with a language and a country, and shows which of its own
 * screens would open when the app hands control back. Tests steer it through `window.host`.
 */
import type { BrowserHost, HostMessage, PlayedPhone } from '../../platform/browserHost';
import { accounts } from '../accounts';
import { certificateScreen } from './certificate';
import { createPhone } from './phone/phone';
import { showPhonePanel } from './phone/panel';
import { unpackProperties, type CallbackCall } from '../tour/stop';
import { offerScenes } from './sceneList';
import { showHostScreen, showPhone } from './screens';
import { isForgottenAtSignOut, signInOf } from './signIn';
import { authorityScreen, reportScreen } from './staffScreens';
import { workLogScreen } from './workLog';

interface HandOff {
  action: string;
  scene: string;
}

interface TestHost {
  store: BrowserHost['store'];
  handOffs: HandOff[];
  messages: HostMessage[];
  phone: PlayedPhone;
  returnToApp(): void;
  /** The user signs out while the app is away, and this one in. */
  signIn(userId: string): void;
  scenes(): string[];
  open(key: string, props?: Record<string, unknown>): void;
  /** Opens a scene with the properties of a tour's plan. What its callbacks are called with goes to `callbacks`. */
  openPlanned(key: string, packedProperties: string): void;
  callbacks: CallbackCall[];
  emit(event: string, body?: unknown): void;
}

declare global {
  interface Window {
    host: TestHost;
  }
}

const launch = new URLSearchParams(location.search);
const countryCodeOfAccount = launch.get('countryCodeOfAccount') ?? 'KR';
const usedLanguage = launch.get('usedLanguage') ?? 'ko';

function signIn(wanted: string | null): Map<string, string> {
  const account =
    accounts.find(({ userId }) => userId === wanted) ??
    accounts.find(({ country }) => country === countryCodeOfAccount.toUpperCase()) ??
    accounts.find(({ country }) => country !== 'KR')!;
  return new Map(Object.entries(signInOf(account)));
}

const values = signIn(launch.get('user'));
const store: BrowserHost['store'] = {
  get: (key) => values.get(key) ?? null,
  set: (key, value) => void values.set(key, value),
  delete: (key) => void values.delete(key),
  all: () => Object.fromEntries(values),
};

let visibility: DocumentVisibilityState = 'visible';
Object.defineProperty(document, 'visibilityState', { configurable: true, get: () => visibility });

function show(state: DocumentVisibilityState): void {
  visibility = state;
  document.dispatchEvent(new Event('visibilitychange'));
}

let away: 'waiting' | 'takenDown' | undefined;

/** As on iOS, the app's state does not change when its root is taken down. */
function leaveApp(keepsRoot: boolean): void {
  if (away) return;
  away = keepsRoot ? 'waiting' : 'takenDown';
  if (keepsRoot) show('hidden');
  else bridge.root?.unmount();
}

function returnToApp(): void {
  leaveApp(phone.keepsRoot);
  closeHostScreen();
  if (away === 'waiting') show('visible');
  else bridge.root?.mount();
  away = undefined;
}

let closeHostScreen = () => {};

/** What the host's screens let a person do, by the action that leads to them. */
const screenContents: Record<string, () => Node[]> = {
  goPayrollWorkLog: () => [workLogScreen(store, returnToApp)],
  goTransferMain: () => [certificateScreen(store, returnToApp)],
  goAuthoritySetting: () => authorityScreen(store, returnToApp),
  goAcquisitionReport: () => reportScreen('acquisition', store, returnToApp),
  goLossReport: () => reportScreen('loss', store, returnToApp),
};

function openHostScreen(title: string, detail: string, keepsRoot = phone.keepsRoot): void {
  leaveApp(keepsRoot);
  closeHostScreen();
  closeHostScreen = showHostScreen(title, detail, returnToApp, screenContents[detail]?.());
}

const handOffs: HandOff[] = [];
const messages: HostMessage[] = [];
const phone = createPhone(launch.get('phone'));
const callbacks: CallbackCall[] = [];

const bridge: BrowserHost = {
  store,
  phone,
  launchProperties: { usedLanguage, countryCodeOfAccount },
  popToNative() {
    const record = JSON.parse(store.get('finishShared') ?? '{}') as HandOff;
    handOffs.push(record);
    openHostScreen(record.scene, record.action);
  },
  post(message) {
    messages.push(message);
    if (message.name === 'exit') openHostScreen('The app has ended', 'As on Android, its script lives on', false);
  },
};

globalThis.kelvoHost = bridge;
window.host = {
  store,
  handOffs,
  messages,
  phone,
  returnToApp,
  signIn(userId) {
    for (const key of [...values.keys()].filter(isForgottenAtSignOut)) store.delete(key);
    signIn(userId).forEach((value, key) => store.set(key, value));
  },
  scenes: () => bridge.openScenes?.() ?? [],
  open: (key, props) => bridge.onEvent?.('openScene', { key, props }),
  openPlanned: (key, packed) =>
    window.host.open(
      key,
      unpackProperties(packed, (call) => callbacks.push(call)),
    ),
  callbacks,
  emit: (event, body) => bridge.onEvent?.(event, body),
};
showPhone();
showPhonePanel();
offerScenes();
