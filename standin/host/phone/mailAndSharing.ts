/*
 * Gives a phone its mail program and empty lists of mails and shared files; the switch takes the
 * program away.
 */
import type { PhoneSwitch } from './phoneSwitch';

export const mailAndSharing = () => ({ hasMailProgram: true, mails: [], sharedFiles: [] });

export const mailSwitches: PhoneSwitch[] = [
  { label: 'Mail program', choices: { installed: { hasMailProgram: true }, none: { hasMailProgram: false } } },
];
