/** Randomness that is fit for keys and salts. The phones' engine has no `crypto` of its own. */
import { getRandomValues } from 'expo-crypto';

export const randomBytes = (count: number): Uint8Array => getRandomValues(new Uint8Array(count));
