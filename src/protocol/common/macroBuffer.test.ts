/*
 * Checks macro encoding and decoding against exact bytes, then the paging of writes and reads.
 * Small helpers build the events, which are encoded into an image. The last case serves that image
 * in 64-byte slices and records which pages are requested.
 */
import { expect, it } from 'vitest';
import { MouseKey } from '#keys/actionCodes';
import type { MacroEvent } from '#keys/macro';
import { decodeMacro, encodeMacro, macroPages, readMacro } from './macroBuffer';

const key = (value: number, action: 'down' | 'up'): MacroEvent => ({ type: 'keyboard', action, value });
const wait = (value: number): MacroEvent => ({ type: 'delay', value });
const move = (dx: number, dy: number): MacroEvent => ({ type: 'mouse_move', dx, dy });

// A key's second byte is 128 for down plus a delay of up to 127, so 50 gives 178; a delay of 300
// leaves those bits at 0 and follows as 44, 1.
it.each<[string, MacroEvent[], number[]]>([
  ['short and long delays', [key(4, 'down'), wait(50), key(4, 'up'), wait(300)], [4, 178, 4, 0, 44, 1]],
  ['the longest short delays', [key(4, 'down'), wait(127), key(4, 'up'), wait(127)], [4, 255, 4, 127]],
  ['mouse buttons', [{ type: 'mouse_button', action: 'down', value: MouseKey.Forward }, wait(1)], [244, 129]],
  [
    'pointer moves with the whole delay',
    [move(-5, 5), wait(100), move(1, -1), wait(1000)],
    [249, 100, 251, 5, 249, 0, 1, 255, 232, 3],
  ],
])('%s survive the way to the device and back', (_, events, bytes) => {
  const image = encodeMacro(events, 258)!;
  expect([...image.subarray(0, 2 + bytes.length)]).toEqual([2, 1, ...bytes]);
  expect(decodeMacro(image)).toEqual({ macroEvents: events, repeatCount: 258 });
});

it('refuses a list that breaks the pattern, and one that is too long', () => {
  expect(encodeMacro([wait(5), key(4, 'down')], 1)).toBeUndefined();
  expect(encodeMacro([key(4, 'down'), wait(5), key(4, 'up')], 1)).toBeUndefined();
  // Each pair takes two bytes after the two-byte repeat count: 127 pairs fill all 256 bytes,
  // ending in 128 + 5, and 128 pairs need 258.
  const long = Array.from({ length: 128 }, () => [key(4, 'down'), wait(5)]).flat();
  expect(encodeMacro(long.slice(2), 1)?.[255]).toBe(133);
  expect(() => encodeMacro(long, 1)).toThrow('258 bytes');
});

it('sends as many pages as the macro and its end fill', () => {
  const events = Array.from({ length: 28 }, () => [key(4, 'down'), wait(5)]).flat();
  const headers = (image: Uint8Array) => macroPages(11, 3, image).map((frame) => frame.slice(0, 7));
  // Six zeros must fit behind the last used byte: 50 + 6 fills one page of 56, while 56 + 6 needs
  // a second.
  expect(headers(encodeMacro(events.slice(8), 1)!)).toEqual([[11, 3, 0, 56, 1, 0, 0]]);
  expect(headers(encodeMacro(events.slice(2), 1)!)).toEqual([
    [11, 3, 0, 56, 0, 0, 0],
    [11, 3, 1, 56, 1, 0, 0],
  ]);
  expect(headers(new Uint8Array(256))).toEqual([]);
});

it('reads on behind a pointer that stays, whose record holds as many zeros as the end of a macro', async () => {
  const typed = Array.from({ length: 40 }, () => [key(4, 'down'), wait(5)]).flat();
  // The move becomes 249, 0, 0, 0, 0, 2; the whole macro takes 88 bytes, so its end lies in page
  // 1.
  const events = [move(0, 0), wait(512), ...typed];
  const image = encodeMacro(events, 1)!;
  const asked: number[] = [];
  const read = await readMacro(async (page) => {
    asked.push(page);
    return image.subarray(64 * page, 64 * (page + 1));
  });
  expect([read?.macroEvents, asked]).toEqual([events, [0, 1]]);
});
