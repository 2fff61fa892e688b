import { useState } from 'react';

/** The value, and while there is none the one before it. */
export function useLastKnown<Value>(value: Value | undefined, initial: Value): Value {
  const [known, setKnown] = useState(initial);
  if (value !== undefined && !Object.is(value, known)) setKnown(value);
  return value === undefined ? known : value;
}
