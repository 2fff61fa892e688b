import { useState } from 'react';

/**
 * The value, and while there is none the one before it: what was loaded last stays on the screen while something else is
 * under way, and when that fails. It must then name its own period, so that no figures stand under another's heading.
 */
export function useLastKnown<Value, Initial>(value: Value | undefined, initial: Initial): Value | Initial {
  const [known, setKnown] = useState<Value | Initial>(initial);
  if (value !== undefined && !Object.is(value, known)) setKnown(value);
  return value === undefined ? known : value;
}
