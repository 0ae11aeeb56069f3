import type { DeviceCallState } from '#devices/types';
import { notify } from '#services/notify';

/** Tells the user that the device didn't take something. */
export const notifyWriteFailed = (): void => notify('error', '写入失败');

/** Tells the user that what the page shows may not be what the device has. */
export const notifyReadFailed = (): void => notify('error', '读取失败');

/**
 * Carries out a one-shot operation that was asked for. It ends whatever happens: the application stays locked while
 * it runs. One that is asked for again meanwhile stays asked for.
 */
export async function runRequest<Field extends string>(
  group: Record<Field, DeviceCallState>,
  field: Field,
  operation: () => Promise<unknown>,
): Promise<void> {
  if (group[field] !== 'start_开始调用') return;
  await runWithStatus(group, field, operation);
}

/** Carries out an operation that the engine starts by itself. It ends whatever happens. */
export async function runWithStatus<Field extends string>(
  group: Record<Field, DeviceCallState>,
  field: Field,
  operation: () => Promise<unknown>,
): Promise<void> {
  group[field] = 'ing_调用中';
  try {
    await operation();
  } finally {
    if (group[field] === 'ing_调用中') group[field] = 'none_调用结束';
  }
}
