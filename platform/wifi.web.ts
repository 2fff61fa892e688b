/** A browser does not tell which network it is on: that comes from the played phone. */
import { playedPhone } from './browserHost';
import type { WifiNetwork } from './wifi';

declare module './browserHost' {
  interface PlayedPhone {
    wifi: WifiNetwork | 'none';
  }
}

export async function connectedWifi(): Promise<WifiNetwork | undefined> {
  const wifi = playedPhone()?.wifi;
  return wifi === 'none' ? undefined : wifi;
}
