import { MouseKey } from '#keys/actionCodes';
import { MACRO_BYTES, type MacroEvent, macroEventToByte, POINTER_MOVE } from '#keys/macro';
import type { DeviceMacro } from '../deviceProtocol';
import { toWord, wordAt } from './bytes';
import { askPage, PAGE, toPages } from './pages';

/** Mouse buttons in the order of their codes in macros, which start at 240. */
const buttons: readonly MouseKey[] = [
  MouseKey.Left,
  MouseKey.Right,
  MouseKey.Middle,
  MouseKey.Back,
  MouseKey.Forward,
];

/**
 * Encodes a macro for a device. Returns undefined unless each action is followed by one delay. Throws if the macro is
 * too long.
 */
export function encodeMacro(events: readonly MacroEvent[], repeatCount: number): Uint8Array | undefined {
  const bytes = [...toWord(repeatCount)];
  for (let at = 0; at < events.length; at += 2) {
    const [action, delay] = [events[at], events[at + 1]];
    if (!action || action.type === 'delay' || delay?.type !== 'delay') return undefined;
    bytes.push(...macroEventToByte(action, delay));
  }
  if (bytes.length > MACRO_BYTES)
    throw new RangeError(`A macro of ${bytes.length} bytes doesn't fit the device`);
  const image = new Uint8Array(MACRO_BYTES);
  image.set(bytes);
  return image;
}

/** Zeros sent after the last non-zero byte: up to two may belong to the last event, and four end the macro. */
const END = 6;

/** Returns the frames that write a macro and its end mark. Later pages of the macro's slot aren't sent. */
export function macroPages(command: number, index: number, image: Uint8Array): number[][] {
  const used = image.findLastIndex((byte) => byte !== 0) + 1;
  if (used === 0) return [];
  const pages = toPages(image, ({ page }) => [command, index, page, PAGE]);
  return pages
    .slice(0, Math.ceil((used + END) / PAGE))
    .map((frame, page, all) => frame.with(4, page === all.length - 1 ? 1 : 0));
}

/** Returns the length of the event that starts at `at`. Long delays take two extra bytes. */
function eventLength(bytes: Uint8Array, at: number): number {
  const [code, timing = 0] = bytes.subarray(at, at + 2);
  if (code === POINTER_MOVE) return timing ? 4 : 6;
  return timing & 127 ? 2 : 4;
}

/** Whether the macro ends at `at`: four zeros where an event would start. */
const isEnd = (bytes: Uint8Array, at: number) => bytes.subarray(at, at + 4).every((byte) => byte === 0);

export function decodeMacro(bytes: Uint8Array): DeviceMacro {
  const macroEvents: MacroEvent[] = [];
  const wait = (value: number) => {
    if (value > 0) macroEvents.push({ type: 'delay', value });
  };
  for (let at = 2; !isEnd(bytes, at); at += eventLength(bytes, at)) {
    const [code = 0, timing = 0, third = 0, fourth = 0] = bytes.subarray(at, at + 4);
    if (code === POINTER_MOVE) {
      macroEvents.push({ type: 'mouse_move', dx: (third << 24) >> 24, dy: (fourth << 24) >> 24 });
      wait(timing || wordAt(bytes, at + 4));
      continue;
    }
    const action = timing > 127 ? 'down' : 'up';
    const button = buttons[code - 240];
    if (code >= 4 && code < 240) macroEvents.push({ type: 'keyboard', action, value: code });
    else if (button !== undefined) macroEvents.push({ type: 'mouse_button', action, value: button });
    wait(timing & 127 || wordAt(bytes, at + 2));
  }
  return { macroEvents, repeatCount: wordAt(bytes, 0) };
}

/**
 * Whether `bytes` contains the macro's end. Four zeros inside an event don't count, such as in a pointer move of 0, 0
 * with a delay of 512 ms.
 */
function holdsEnd(bytes: Uint8Array): boolean {
  let at = 2;
  while (!isEnd(bytes, at)) at += eventLength(bytes, at);
  return at + 4 <= bytes.length;
}

/** Reads a macro, page by page up to its end. Returns undefined if a page is lost despite retries. */
export async function readMacro(
  ask: (page: number) => Promise<Uint8Array | undefined>,
): Promise<DeviceMacro | undefined> {
  let bytes = new Uint8Array();
  for (let page = 0; page < 4 && !holdsEnd(bytes); page++) {
    const reply = await askPage(ask, page);
    if (!reply) return undefined;
    bytes = Uint8Array.of(...bytes, ...reply);
  }
  return decodeMacro(bytes);
}
