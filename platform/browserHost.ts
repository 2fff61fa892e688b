/** What a page that embeds the app in a browser offers it, in place of the native host. */
export interface BrowserHost {
  store: {
    get(key: string): string | null;
    set(key: string, value: string): void;
    delete(key: string): void;
    all(): Record<string, string>;
  };
  launchProperties: LaunchProperties;
  phone?: PlayedPhone;
  popToNative(): void;
  post(message: HostMessage): void;
  /** Set by the app: where the host's events go, and which scenes are open. */
  onEvent?: (event: string, body: unknown) => void;
  openScenes?: () => string[];
  /** Set by the app: takes its root down, and mounts a new one. */
  root?: { unmount(): void; mount(): void };
}

/**
 * What a browser lacks of a phone, as the host plays it. The browser's version of each facility adds its own members:
 *
 *     declare module './browserHost' {
 *       interface PlayedPhone { hasMailProgram: boolean }
 *     }
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface PlayedPhone {}

export interface LaunchProperties {
  usedLanguage?: string;
  countryCodeOfAccount?: string;
}

export interface HostMessage {
  name: string;
  [property: string]: unknown;
}

declare global {
  var kelvoHost: BrowserHost | undefined;
}

export function browserHost(): BrowserHost | undefined {
  return globalThis.kelvoHost;
}

/** Read it at each use: tests and the panel beside the phone change it while the app runs. */
export function playedPhone(): PlayedPhone | undefined {
  return browserHost()?.phone;
}
