/** Where a command carries its check byte: nowhere, at byte 7, or at byte 8. */
export enum ChecksumMode {
  None,
  Bit7,
  Bit8,
}

const CHECK_BYTE_AT = { [ChecksumMode.None]: undefined, [ChecksumMode.Bit7]: 7, [ChecksumMode.Bit8]: 8 };

const COMMAND_LENGTH = 9;

/** Returns the full sum, not only its lowest byte. */
export function sumBytes(bytes: ArrayLike<number>): number {
  let sum = 0;
  for (let i = 0; i < bytes.length; i++) sum += bytes[i]!;
  return sum;
}

/** Pads a short command to 9 bytes and sets its check byte. Longer commands keep their length. */
export function frameCommand(command: ArrayLike<number>, mode: ChecksumMode): Uint8Array {
  const frame = new Uint8Array(Math.max(command.length, COMMAND_LENGTH));
  frame.set(command);
  const at = CHECK_BYTE_AT[mode];
  if (at !== undefined) frame[at] = 255 - (sumBytes(frame.subarray(0, at)) & 255);
  return frame;
}
