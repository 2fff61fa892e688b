import type { PhoneSwitch } from './phoneSwitch';

declare module '../../../platform/browserHost' {
  interface PlayedPhone {
    /** Otherwise the host takes the app's root down at each hand-off, and mounts a new one for the return. */
    keepsRoot: boolean;
  }
}

export const keptRoot = () => ({ keepsRoot: true });

export const rootSwitches: PhoneSwitch[] = [
  { label: 'At a hand-off the app', choices: { waits: keptRoot(), 'is taken down': { keepsRoot: false } } },
];
