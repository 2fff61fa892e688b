/** Asks again, without a pause, until there is a result or the tries are used up; then there is none. */
export async function retryApi<Result>(api: () => Promise<Result>, tries = 5): Promise<Result | undefined> {
  if (typeof api !== 'function') throw new TypeError('api is not a function');
  for (let attempt = 0; attempt < tries; attempt++) {
    try {
      const result = await api();
      if (result) return result;
    } catch {
      // The access layer has told the user; the next try may do better.
    }
  }
  return undefined;
}
