/**
 * A name from outside as the name of one file: what stands before its last slash or backslash is dropped. Nothing for a
 * name that is empty, means a folder, or holds control characters.
 */
export function safeFileName(name: unknown): string | undefined {
  if (typeof name !== 'string') return undefined;
  const last = name.split(/[/\\]/).at(-1) ?? '';
  return /^\.{0,2}$|\p{Cc}/u.test(last) ? undefined : last;
}
