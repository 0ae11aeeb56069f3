import { isRecord } from '#base/unknownData';
import { progressBus, syncNowBus } from './buses';
import type { DeviceCallState } from './types';

const IDLE: DeviceCallState = 'none_调用结束';
const ASKED: DeviceCallState = 'start_开始调用';

/** Fields that aren't a `DeviceCallState`, but whose changes also have to be written immediately. */
const choices: ReadonlySet<string> = new Set(['按键修改动作', '当前按键层', '当前Fn按键层', '当前Fn系统']);

/** Requests are fields of the record, of one of its groups, or of an object in such a group. */
const DEPTH = 2;

function onAssignment(group: object, name: string, first: unknown, assigned: (value: unknown) => void): void {
  let current = first;
  Object.defineProperty(group, name, {
    get: () => current,
    set(value: unknown) {
      if (value === current) return;
      current = value;
      assigned(value);
      progressBus.next();
    },
  });
}

/**
 * Replaces the request fields of a new record by setters, so that pages only have to assign a value: a request
 * publishes on `syncNowBus`, and each change on `progressBus`. Request fields are recognised by their idle value.
 * Returns whether `group` has any.
 */
export function watchRequests(group: object, depth = DEPTH): boolean {
  let hasRequests = false;
  for (const [name, value] of Object.entries(group)) {
    if (value === IDLE) onAssignment(group, name, value, (state) => state === ASKED && syncNowBus.next());
    else if (choices.has(name)) {
      onAssignment(group, name, value, (choice) => choice !== undefined && syncNowBus.next());
    } else if (depth > 0 && isRecord(value) && watchRequests(value, depth - 1)) {
      onAssignment(group, name, value, (replacement) => {
        if (isRecord(replacement)) watchRequests(replacement, depth - 1);
        // The new object may already contain a request.
        syncNowBus.next();
      });
    } else continue;
    hasRequests = true;
  }
  return hasRequests;
}
