import { useState } from 'react';

/**
 * Keeps the month that was loaded last on the screen while another is under way, and when that fails. The value must
 * name its own period, so that no figures stand under another month's heading.
 */
export function useLastLoaded<Value>(loaded: Value | undefined): Value | undefined {
  const [last, setLast] = useState(loaded);
  if (loaded !== undefined && loaded !== last) setLast(loaded);
  return loaded ?? last;
}
