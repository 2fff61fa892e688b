import type { PlayedPhone } from '../../../platform/browserHost';

/** A list in the panel beside the phone. Its first choice is what the usual phone has. */
export interface PhoneSwitch {
  label: string;
  choices: Record<string, Partial<PlayedPhone>>;
}
