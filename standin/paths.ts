/** The values of the pattern's `:names` (or `*`) when the path fits it. */
export function match(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = pattern.split('/');
  const given = path.split('/');
  if (wanted.length !== given.length) return undefined;
  const ids: Record<string, string> = {};
  for (const [index, part] of wanted.entries()) {
    const value = given[index]!;
    if (part.startsWith(':')) ids[part.slice(1)] = decodeURIComponent(value);
    else if (part !== '*' && part !== value) return undefined;
  }
  return ids;
}
