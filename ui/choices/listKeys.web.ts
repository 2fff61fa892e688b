import type { KeyboardEvent } from 'react';
import type { View } from 'react-native';

/** For the view around a list's entries: the arrows, Home and End move the focus among them. */
export const listKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const entries = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=radio]')];
    const here = entries.indexOf(event.target as HTMLElement);
    const wanted = { ArrowDown: here + 1, ArrowUp: here - 1, Home: 0, End: entries.length - 1 }[event.key];
    if (wanted === undefined) return;
    event.preventDefault();
    entries[wanted]?.focus();
  },
};

export function focusEntry(entry: View | null): void {
  (entry as unknown as HTMLElement | null)?.focus({ preventScroll: true });
}
