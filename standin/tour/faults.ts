/** What counts as a fault wherever the tour is run. */
import type { LoggedCall } from '../server';

/** A value that went into a text without being looked at. */
export const brokenText = /\b(undefined|null|NaN)\b|Invalid Date|\[object Object\]/;

/** Of calls that were to be answered as usual. */
export function callFaults(calls: readonly LoggedCall[]): string[] {
  const faults = calls.flatMap(({ backEnd, method, path, status }) => {
    const call = `${method} ${path} (${backEnd})`;
    if (status === 404) return `no stand-in answers ${call}`;
    if (status !== undefined && status !== 200) return `the stand-in answers ${call} with status ${status}`;
    return brokenText.test(path) ? `calls ${call}` : [];
  });
  return [...new Set(faults)];
}
