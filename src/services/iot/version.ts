/** 1 when a is the later version, -1 when b is, else 0; a part that is missing or no number counts as 0. */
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
