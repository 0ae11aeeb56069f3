import type { DeviceCallState } from '#devices/types';
import { notify } from '#services/notify';

export const notifyWriteFailed = (): void => notify('error', '写入失败');

export const notifyReadFailed = (): void => notify('error', '读取失败');

/**
 * Carries out a request if `field` contains one, and ends it even after an error, because most open requests lock the
 * window. A request that is repeated meanwhile stays open.
 */
export async function runRequest<Field extends string>(
  group: Record<Field, DeviceCallState>,
  field: Field,
  operation: () => Promise<unknown>,
): Promise<void> {
  if (group[field] !== 'start_开始调用') return;
  await runWithStatus(group, field, operation);
}

/** Marks `field` as running during `operation`, even without a request, so that pages can lock the window. */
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
