import { sleep, tryAwait } from '#base/waiting';
import { DeviceError, deviceErrorBus } from '#services/streams';

export const DEVICE_ID_COMMAND = 0x8f;

export function deviceIdOf(reply: Uint8Array | undefined): number | undefined {
  if (reply?.[0] !== DEVICE_ID_COMMAND || reply.length < 5) return undefined;
  return new DataView(reply.buffer, reply.byteOffset).getUint32(1, true);
}

/** Milliseconds before each retry. After power-up, a device may need seconds until it can report its ID. */
const PAUSES = [500, 500, 2000, 2000, 2000, 2000];

/** Retries for 2 more minutes, for a device that hasn't replied yet and isn't asked again later. */
export const LONG_PAUSES = Array<number>(12).fill(10_000);

/** For devices behind a receiver: each poll asks again, and the receiver's other device has to wait meanwhile. */
export const SHORT_PAUSES = PAUSES.slice(0, 2);

/**
 * Repeats `ask` until the device reports its ID. A device that was just plugged in may not reply, reject the command or
 * report 0. Returns the last result, so 0 or undefined if all retries fail.
 */
export async function askForId(
  ask: () => Promise<number | undefined>,
  isOver: () => boolean,
  pauses = PAUSES,
): Promise<number | undefined> {
  for (let tries = 0; ; tries++) {
    const [id] = await tryAwait(ask());
    const pause = pauses[tries];
    if (id || pause === undefined || isOver()) return id;
    await sleep(pause);
  }
}

export const reportUnsupported = (): void =>
  deviceErrorBus.next({
    errorCode: DeviceError.DEVICE_NOT_SUPPORTED,
    errorMessage: '设备ID读取失败,请检查设备是否支持新版驱动',
  });
