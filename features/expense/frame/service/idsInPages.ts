import type { Page } from '#/ui/lists/usePagedList';

/** Reads a list to its end. A page that brings nothing new ends it too. */
export async function idsInPages(loadPage: (after?: number) => Promise<Page<number, number>>): Promise<number[]> {
  const ids = new Set<number>();
  let after: number | undefined;
  do {
    const { rows, next } = await loadPage(after);
    if (rows.every((id) => ids.has(id))) break;
    rows.forEach((id) => ids.add(id));
    after = next;
  } while (after !== undefined);
  return [...ids];
}
