/*
 * Places the phone in Seoul; the switch moves it to New York or makes the position unavailable or
 * withheld.
 */
import type { PhoneSwitch } from './phoneSwitch';

export const position = () => ({ position: { latitude: 37.5665, longitude: 126.978 } });

export const positionSwitches: PhoneSwitch[] = [
  {
    label: 'Position',
    choices: {
      Seoul: position(),
      'New York': { position: { latitude: 40.7128, longitude: -74.006 } },
      unavailable: { position: 'unavailable' },
      'never comes': { position: 'withheld' },
    },
  },
];
