/** Returns 1 if `a` is newer, -1 if `b` is newer, otherwise 0. Missing or non-numeric parts count as 0. */
export function compareIotManagerVersion(a: string, b: string): -1 | 0 | 1 {
  const [left, right] = [a, b].map((text) =>
    text.split('.').map((part) => (/^\d+$/.test(part) ? Number(part) : 0)),
  ) as [number[], number[]];
  for (let i = 0; i < Math.max(left.length, right.length); i += 1) {
    const difference = (left[i] ?? 0) - (right[i] ?? 0);
    if (difference !== 0) return difference > 0 ? 1 : -1;
  }
  return 0;
}
