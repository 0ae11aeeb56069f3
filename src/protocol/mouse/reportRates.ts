const codes: readonly (readonly [hertz: number, code: number])[] = [
  [8000, 0x81],
  [4000, 0x82],
  [2000, 0x84],
  [1000, 1],
  [500, 2],
  [250, 4],
  [125, 8],
];

export const rateCode = (hertz: number): number => codes.find(([rate]) => rate === hertz)?.[1] ?? 0;

export const rateOfCode = (code: number | undefined): number | undefined =>
  codes.find(([, other]) => other === code)?.[0];

/** Returns the slowest rate for an unknown code, because a block of settings needs a value. */
export const rateOrSlowest = (code: number | undefined): number => rateOfCode(code) ?? 125;
