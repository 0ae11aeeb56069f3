/*
 * Reads one small family of keyboards from a text and compares the resulting profiles with
 * hand-worked slots, codes and words. The first two tests share that family, and profiles are
 * parsed on demand, so asking for Pad_C first would also parse Pad_B. The refusals build a fresh
 * text for each case, so that one mistake can't hide another.
 */
import { expect, it } from 'vitest';
import { cellAt, type KeyMatrix } from '#keys/actionCodes';
import { readFamily } from './loader';

const family = readFamily(`
all wireless
Pad_A keys=6
base
 @0 Escape Digit1 Digit2 - Space
 @6 Space Fn
fn 5=DS2: Digit1..Digit2 F1 播放暂停; Space#1 10.2.0.0; @3 MediaPlayPause IntlRo; Fn -
mac 0:
light DAZZLE=a COMMONCOLOR=FF0000,00FF00
side effects=5 steady=0000FF
Pad_B keys=5 class=pan1086 composed shown=Rowan5 layers=2
base=Pad_A @1 - Tab
fn 2: Escape Backquote; Tab F1
mac 1=fn: Tab -
Pad_C keys=5 same=Pad_B cafe
`);

/**
 * A missing layer gives undefined, so the comparison fails with a readable difference and not with
 * an exception.
 */
const slots = (layer: KeyMatrix | undefined, ...numbers: number[]) =>
  layer && numbers.map((slot) => cellAt(layer, slot).join('.'));

it('reads layers, runs of keys, second keys, fillers and light codes', () => {
  const { base, fn, mac, ios, light, sideLight, deviceClass } = family.profile('Pad_A')!;
  // The first run fills slots 0 to 4 and the second starts at 6, so slot 5 keeps the filler. Space
  // is in slots 4 and 6, which makes `Space#1` slot 6 in the Fn layer.
  expect(slots(base, 0, 3, 4, 5, 6, 7)).toEqual([
    '0.0.41.0',
    '0.0.0.0',
    '0.0.44.0',
    '0.0.0.0',
    '0.0.44.0',
    '10.1.0.0',
  ]);
  // "MediaPlayPause" has two rows in the key table. The first one counts, not the one with [3, 1, 205, 0].
  expect(slots(fn, 1, 2, 3, 4, 6, 7, 127)).toEqual([
    '0.0.58.0',
    '3.0.205.0',
    '3.0.205.0',
    '0.0.50.0',
    '10.2.0.0',
    '0.0.0.0',
    '0.0.3.0',
  ]);
  // A `mac` line without changes still creates a layer, here 512 zeros. Without a line, as for
  // `ios`, the field is missing.
  expect(mac).toEqual(base.map(() => 0));
  expect(ios).toBeUndefined();
  expect(light).toEqual({ DAZZLE: 10, COMMONCOLOR: [0xff0000, 0x00ff00] });
  expect(sideLight?.modes).toEqual({ effectCount: 5, steadyColours: [0x0000ff], isForReadsOnly: false });
  expect(deviceClass).toBe('vd5088');
});

it('builds on other profiles', () => {
  const board = family.profile('Pad_B')!;
  expect(slots(board.base, 0, 1, 2, 7)).toEqual(['0.0.41.0', '0.0.0.0', '0.0.43.0', '10.1.0.0']);
  expect(slots(board.fn, 0, 2)).toEqual(['0.0.53.0', '0.0.58.0']);
  expect(slots(board.mac, 0, 2)).toEqual(['0.0.53.0', '0.0.0.0']);
  expect(board).toMatchObject({ deviceClass: 'pan1086', isComposed: true, shownName: 'Rowan5' });
  // The shown name isn't inherited through `same=`, but the class, the layers and the options are.
  // Neither keyboard has an `id=`, so both device IDs are NaN, which `toEqual` accepts as equal.
  expect(family.profile('Pad_C')).toEqual({
    ...board,
    id: 'Pad_C',
    shownName: 'Pad_C',
    options: { wireless: '', layers: '2', cafe: '' },
  });
  expect(family.profile('Pad_D')).toBeUndefined();
});

it.each([
  ['an unknown action', 'base Nothing'],
  ['an unknown key', 'base\n @0 Tab\nfn 1: Escape F1'],
  ['a run of another length', 'base\n @0 Digit1 Digit2\nfn 1: Digit1..Digit2 F1'],
  ['an unknown line', 'lights DAZZLE=7'],
  ['an unknown light code', 'light DAZLE=7'],
  ['a light code that is no number', 'light DAZZLE=z'],
  ['a layer that is told twice', 'base\nbase'],
  ['a key that is told twice', 'base\n @0 Tab\nfn 1: Tab F1; Tab F2'],
  ['an unknown word', ' wireles'],
  ['a word that is told twice', ' id=7 id=8'],
  ['a word without its value', ' shown='],
  ['a second name of nothing', ' same=Bad_B'],
  ['a keyboard that is told twice', 'Good keys=1'],
  ['a keyboard without its number of keys', ' same=Good\nBad_B id=7\nbase'],
])('refuses %s', (_, layers) => {
  // Both calls have to be inside the function: `readFamily` itself refuses a keyboard that is told
  // twice, while the other mistakes only show when the profile is read.
  expect(() => readFamily(`Good keys=0\nBad_A keys=1\n${layers}`).profile('Bad_A')).toThrow();
});
