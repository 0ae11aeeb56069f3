import { isRecord } from '#base/unknownData';
import { progressBus, syncNowBus } from './buses';
import type { DeviceCallState } from './types';

const IDLE: DeviceCallState = 'none_调用结束';
const ASKED: DeviceCallState = 'start_开始调用';

/** Fields that are no `DeviceCallState`, but whose change the user waits for just the same. */
const choices: ReadonlySet<string> = new Set(['按键修改动作', '当前按键层', '当前Fn按键层', '当前Fn系统']);

/** A request lies in the record, in one of its groups, or in an object of such a group. */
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
 * Makes a new record publish on `syncNowBus` whenever something is asked of its device, so that pages only assign and
 * can't forget to tell, and on `progressBus` whenever that gets on. Requests are recognised by their idle value.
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
        // It may come with a request in it.
        syncNowBus.next();
      });
    } else continue;
    hasRequests = true;
  }
  return hasRequests;
}
