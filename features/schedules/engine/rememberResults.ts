/** Reading a zone's clock is slow, and hundreds of people share a few shifts: each is worked out once. */
export function rememberResults<Values extends (string | number)[], Result>(compute: (...values: Values) => Result) {
  const results = new Map<string, Result>();
  return (...values: Values): Result => {
    const key = values.join('|');
    if (!results.has(key)) results.set(key, compute(...values));
    return results.get(key)!;
  };
}
