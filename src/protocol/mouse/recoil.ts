import type { RecoilStep } from '#devices/types';
import { flag } from '../common/bytes';
import { PAGE, toPages } from '../common/pages';

/** Maximum number of steps in a table: it has 256 bytes, and each step takes three. */
export const MAX_RECOIL_STEPS = 85;

/** Returns the frames that write a table, without the empty pages at its end. An empty table needs one empty page. */
export function recoilPages(command: number, table: number, steps: readonly RecoilStep[]): number[][] {
  const bytes = steps.flatMap(({ delay, x, y }) => [delay & 255, x & 255, y & 255]);
  const used = bytes.findLastIndex(Boolean) + 1;
  const pageCount = Math.max(1, Math.ceil(used / PAGE));
  const image = Array.from({ length: pageCount * PAGE }, (_, at) => bytes[at] ?? 0);
  // The firmware expects the last page's length rounded up to whole steps, plus 1 if there are several pages.
  const lastLength = 3 * Math.ceil((used - (pageCount - 1) * PAGE) / 3) + flag(pageCount > 1);
  return toPages(image, ({ page, last }) => [command, table, page, last ? lastLength : PAGE, flag(last)]);
}

export function decodeRecoil(bytes: Uint8Array): RecoilStep[] {
  const signed = Int8Array.from(bytes);
  const steps: RecoilStep[] = [];
  for (let at = 0; at < 3 * MAX_RECOIL_STEPS; at += 3) {
    const step = { delay: bytes[at] ?? 0, x: signed[at + 1] ?? 0, y: signed[at + 2] ?? 0 };
    if (step.delay || step.x || step.y) steps.push(step);
    // An empty step ends the table. If it's the first one, only skip it: otherwise all steps would be lost.
    else if (at > 0) break;
  }
  return steps;
}
