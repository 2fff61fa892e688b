/** What a page that embeds the app in a browser offers it, in place of the native host. */
export interface BrowserHost {
  store: {
    get(key: string): string | null;
    set(key: string, value: string): void;
    delete(key: string): void;
    all(): Record<string, string>;
  };
  launchProperties: LaunchProperties;
  popToNative(): void;
  post(message: HostMessage): void;
  /** Set by the app: where the host's events go, and which scenes are open. */
  onEvent?: (event: string, body: unknown) => void;
  openScenes?: () => string[];
}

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
