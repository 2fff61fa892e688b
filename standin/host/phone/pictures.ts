/*
 * Sets what the picture picker gives: `browse` at first, or by the switch a sample picture or a
 * cancellation.
 */
import type { PhoneSwitch } from './phoneSwitch';

export const pictures = () => ({ picture: 'browse' as const });

export const samplePicture = { uri: '/dev/web/shop.jpg' };

export const pictureSwitches: PhoneSwitch[] = [
  {
    label: 'Picture picker',
    choices: {
      'choose a file': pictures(),
      'sample picture': { picture: samplePicture },
      cancel: { picture: 'cancel' },
    },
  },
];
