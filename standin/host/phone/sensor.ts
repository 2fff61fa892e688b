/*
 * Plays the biometric sensor. Its kind and its answer are separate members, so the two switches
 * combine, such as a face sensor that refuses, and neither resets the count of prompts.
 */
import type { PhoneSwitch } from './phoneSwitch';

export const sensor = () => ({ sensor: 'fingerprint', sensorAnswer: 'accept', sensorPrompts: 0 }) as const;

export const sensorSwitches: PhoneSwitch[] = [
  {
    label: 'Biometric sensor',
    choices: {
      fingerprint: { sensor: 'fingerprint' },
      face: { sensor: 'face' },
      'nobody enrolled': { sensor: 'noneEnrolled' },
      none: { sensor: 'none' },
    },
  },
  {
    label: 'Its prompt',
    choices: {
      accepts: { sensorAnswer: 'accept' },
      refuses: { sensorAnswer: 'refuse' },
      'is cancelled': { sensorAnswer: 'cancel' },
      'is locked': { sensorAnswer: 'locked' },
    },
  },
];
