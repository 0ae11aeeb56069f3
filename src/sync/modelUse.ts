import type { DJ } from '#devices/dj';

/** Records whose device may have been changed over another of its connections since they were last in use. */
const overtaken = new WeakSet<DJ>();

/** One device has one connection of each kind, so two on the same kind are two devices. */
export const mayBeSame = (a: DJ, b: DJ): boolean =>
  a.deviceType.id === b.deviceType.id && a.deviceType.connect !== b.deviceType.connect;

export const isOvertaken = (record: DJ): boolean => overtaken.has(record);

/**
 * Notes that a record is in use, among all that are there. True when another of its model was in use since it was: they
 * can't be told from one device that changed its connection, so what the record knows isn't certain any more.
 */
export function noteInUse(record: DJ, all: readonly DJ[]): boolean {
  for (const other of all) if (mayBeSame(record, other)) overtaken.add(other);
  return overtaken.delete(record);
}
