// Placeholders that only the simulated devices know: replace them with the maker's values before a release. Real
// devices ignore commands with wrong guard bytes, and the application ignores precision codes that aren't listed.

/** Codes in which a keyboard reports the smallest travel that it can measure: 0.01, 0.005 or 0.001 mm. */
export const PrecisionEnum = {
  Precision001: 1,
  Precision0005: 2,
  Precision0001: 3,
} as const;

export type PrecisionCode = (typeof PrecisionEnum)[keyof typeof PrecisionEnum];

/** Bytes that have to follow the command to enter the boot loader. */
export const BOOT_GUARD: readonly number[] = [0x55, 0xaa, 0x55, 0xaa];

/** Bytes that have to follow the command to clear a mouse's pairings. */
export const CLEAR_PAIRING_GUARD: readonly number[] = [0x5a, 0xa5];
