/*
 * Checks how keys get their normalised places, how those places turn into rows and columns, and
 * how a program is pulled out of an AI reply. The key cases go through the layout, reference and
 * fallback paths in turn, and one feeds its boxes on into the grid. The reply cases are plain text
 * in and out, so each table row stands alone.
 */
import { describe, expect, it } from 'vitest';
import { keyBox } from '#tests/support/ai';
import type { KeyBox } from '../sandbox/types';
import { keyBoxesFromLayoutInfo, resolveKeyBoxes } from './keyBoxes';
import { buildKeyGrid } from './keyGrid';
import { extractCanvasCode, normalizeCodeEscapes } from './replyText';

describe('the places of keys', () => {
  const places = (boxes: KeyBox[]) => boxes.map(({ key, nx, ny }) => [key, nx, ny]);
  const withoutLayout = (keys: string[]) => resolveKeyBoxes(null, keys, undefined);

  it('come from a layout for the keys that it has', () => {
    const cap = (x: number, width: number) => ({ x, y: 7, width, height: 40, type: 'key' as const });
    // The centres are 20, 80 and 140, so B lands at (80 - 20) / 120 = 0.5. Unlisted isn't asked
    // for and must not stretch the scale. The equal heights give a range of 0, which the divisor
    // of at least 1 turns into ny 0.
    const layout = { A: cap(0, 40), B: cap(40, 80), C: cap(120, 40), Unlisted: cap(900, 40) };
    expect(places(keyBoxesFromLayoutInfo(['C', 'Lacking', 'B', 'A'], layout))).toEqual([
      ['C', 1, 0],
      ['B', 0.5, 0],
      ['A', 0, 0],
    ]);
  });

  it('come from the reference layout, with an extra row for other keys', async () => {
    // Escape and Home have centres 17 and 561, hence the 544. The F keys aren't in the reference
    // layout, so they follow the found keys whatever their order here.
    const boxes = await withoutLayout(['F1', 'Escape', 'F2', 'CapsLock', 'F3', 'Home']);
    expect(places(boxes)).toEqual([
      ['Escape', 0, 0],
      ['CapsLock', 14 / 544, 0.5],
      ['Home', 1, 0],
      ['F1', 0, 1.05],
      ['F2', 0.5, 1.05],
      ['F3', 1, 1.05],
    ]);
    expect(buildKeyGrid(boxes).cellKeys).toEqual([
      ['Escape', 'Home', null],
      ['CapsLock', null, null],
      ['F1', 'F2', 'F3'],
    ]);
  });

  it('are rows of 16 when no key is known', async () => {
    const boxes = await withoutLayout(Array.from({ length: 20 }, (_, index) => `Other${index}`));
    expect(places(boxes.slice(15, 17))).toEqual([
      ['Other15', 1, 0],
      ['Other16', 0, 1],
    ]);
  });

  // Height 40 gives a tolerance of 0.45 * 40 = 18, which a distance must stay below. In the third
  // case 25 still joins, as the row's mean is 8 by then. Height 10 falls back to the minimum of 6.
  it.each([
    [40, [0, 17.9], [1, 2]],
    [40, [0, 18], [2, 1]],
    [40, [0, 16, 25], [1, 3]],
    [10, [0, 5.9], [1, 2]],
    [34, Array<number>(70).fill(0), [1, 64]],
    [34, [], [6, 21]],
  ])('form a grid (height %i, case %#)', (height, centres, size) => {
    const { rows, columns } = buildKeyGrid(centres.map((centerY) => keyBox('Key', { height, centerY })));
    expect([rows, columns]).toEqual(size);
  });
});

describe('a reply', () => {
  // A `javascript` member at the top level keeps its spaces, while text found through `code` or
  // fences is trimmed. An unclosed fence stays as it is.
  it.each([
    [' {"javascript":" a() "} ', ' a() '],
    ['{"code":"```js\\na()\\n```"}', 'a()'],
    ['{"code":"{\\"javascript\\":\\" a() \\"}"}', 'a()'],
    ['```json\n{"javascript":"a()"}\n```', 'a()'],
    ['```a()```', 'a()'],
    ['Here it is:\n```js\na()\n```\nEnjoy!', 'a()'],
    ['```js\na()', '```js\na()'],
    ['{ a() }', '{ a() }'],
    ['[1]', '[1]'],
  ])('%j holds the program %j', (reply, program) => {
    expect(extractCanvasCode(reply)).toBe(program);
  });

  it('fails as an object without a program', () => {
    expect(() => extractCanvasCode('{"javascript":5}')).toThrow('缺少 javascript 字段');
  });

  it.each([
    [String.raw`a\\r\\nb\\nc\\td`, 'a\nb\nc\td'],
    [String.raw`a\r\nb\rc\td`, 'a\nb\nc\td'],
    ['nconst a;nif (a) {nreturn }nletter; nlet', '\nconst a;\nif (a) {\nreturn }nletter; nlet'],
  ])('has the escapes of %j mended', (program, mended) => {
    expect(normalizeCodeEscapes(program)).toBe(mended);
  });
});
