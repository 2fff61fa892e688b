/** 1 when the first dotted version is newer, -1 when it is older, else 0. Parts that are no numbers decide nothing. */
export function compareVersion(first: string, second: string): number {
  const [a, b] = [first.split('.'), second.split('.')];
  for (let index = 0; index < Math.max(a.length, b.length); index++) {
    const difference = parseInt(a[index] ?? '0', 10) - parseInt(b[index] ?? '0', 10);
    if (difference) return Math.sign(difference);
  }
  return 0;
}
