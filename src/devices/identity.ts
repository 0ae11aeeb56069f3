import { sleep, tryAwait } from '#base/waiting';
import { DeviceError, deviceErrorBus } from '#services/streams';

export const DEVICE_ID_COMMAND = 0x8f;

/** The ID in a reply to `DEVICE_ID_COMMAND`, or nothing when it is no such reply. */
export function deviceIdOf(reply: Uint8Array | undefined): number | undefined {
  if (reply?.[0] !== DEVICE_ID_COMMAND || reply.length < 5) return undefined;
  return new DataView(reply.buffer, reply.byteOffset).getUint32(1, true);
}

const TRIES = 3;
const RETRY_TIME = 500;

/** Asks up to three times: a device that has just been plugged in may stay silent or refuse the report. */
export async function askForId(
  ask: () => Promise<number | undefined>,
  isOver: () => boolean,
): Promise<number | undefined> {
  for (let left = TRIES; left > 0; left--) {
    const [id] = await tryAwait(ask());
    if (id !== undefined) return id;
    if (isOver() || left === 1) break;
    await sleep(RETRY_TIME);
  }
  return undefined;
}

export const reportUnsupported = (): void =>
  deviceErrorBus.next({
    errorCode: DeviceError.DEVICE_NOT_SUPPORTED,
    errorMessage: '设备ID读取失败,请检查设备是否支持新版驱动',
  });
