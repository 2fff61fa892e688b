/** Pages overlap when others write meanwhile, or bring what the user has just added: each row keeps its first place. */
export function onceEach<Row>(rows: readonly Row[], idOf: (row: Row) => unknown): Row[] {
  const seen = new Set<unknown>();
  return rows.filter((row) => !seen.has(idOf(row)) && seen.add(idOf(row)));
}
