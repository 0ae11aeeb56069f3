import { sleep, tryAwait } from '#base/waiting';
import { DeviceError, deviceErrorBus } from '#services/streams';

export const DEVICE_ID_COMMAND = 0x8f;

/** The ID in a reply to `DEVICE_ID_COMMAND`, or nothing when it is no such reply. */
export function deviceIdOf(reply: Uint8Array | undefined): number | undefined {
  if (reply?.[0] !== DEVICE_ID_COMMAND || reply.length < 5) return undefined;
  return new DataView(reply.buffer, reply.byteOffset).getUint32(1, true);
}

/** Milliseconds before each further question: one that starts slowly may take seconds to find its words. */
const PAUSES = [500, 500, 2000, 2000, 2000, 2000];

/** Another 2 minutes, for a device that nobody asks again and that hasn't said a word yet. */
export const LONG_PAUSES = Array<number>(12).fill(10_000);

/** For a device that is asked again anyway, while others wait for their turn. */
export const SHORT_PAUSES = PAUSES.slice(0, 2);

/**
 * Asks until the device tells its ID: one that has just been plugged in may stay silent, refuse the report, or tell 0.
 * Answers 0 only when it insists.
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
