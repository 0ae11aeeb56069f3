import type { DJ } from '#devices/dj';

/** Records whose device may have been changed over another of its connections since they were last in use. */
const overtaken = new WeakSet<DJ>();

/** Whether two records may be one device. With the same kind of connection, they are certainly two devices. */
export const mayBeSame = (a: DJ, b: DJ): boolean =>
  a.deviceType.id === b.deviceType.id && a.deviceType.connect !== b.deviceType.connect;

export const isOvertaken = (record: DJ): boolean => overtaken.has(record);

/**
 * Notes that a record is in use. Returns true if another record that may be the same device was in use since the last
 * call for this one: cached values may then be wrong.
 */
export function noteInUse(record: DJ, all: readonly DJ[]): boolean {
  for (const other of all) if (mayBeSame(record, other)) overtaken.add(other);
  return overtaken.delete(record);
}
