// Set to the device's values: these are stand-ins that only the simulated devices know. Real devices ignore a
// frame with a wrong guard, and a precision they report that isn't listed here is left alone.

/** Codes with which a keyboard names the finest step of travel it measures. */
export const PrecisionEnum = {
  Precision001: 1,
  Precision0005: 2,
  Precision0001: 3,
} as const;

export type PrecisionCode = (typeof PrecisionEnum)[keyof typeof PrecisionEnum];

/** Bytes behind the command that sends a device into its boot loader. */
export const BOOT_GUARD: readonly number[] = [0x55, 0xaa, 0x55, 0xaa];

/** Bytes behind the command that makes a mouse forget its pairings. */
export const CLEAR_PAIRING_GUARD: readonly number[] = [0x5a, 0xa5];
