import { expect, it } from 'vitest';
import { cellAt, type KeyMatrix } from '#keys/actionCodes';
import { readFamily } from './loader';

const family = readFamily(`
Pad_A keys=6
base
 @0 Escape Digit1 Digit2 - Space
 @6 Space Fn
fn 5=DS2: Digit1..Digit2 F1 播放暂停; Space#1 10.2.0.0; @3 MediaPlayPause IntlRo; Fn -
mac 0:
light DAZZLE=a COMMONCOLOR=FF0000,00FF00
Pad_B keys=5 class=pan1086
base=Pad_A @1 - Tab
fn 2: Escape Backquote; Tab F1
mac 1=fn: Tab -
Pad_C keys=5 same=Pad_B
`);

const slots = (layer: KeyMatrix | undefined, ...numbers: number[]) =>
  layer && numbers.map((slot) => cellAt(layer, slot).join('.'));

it('reads layers, runs of keys, second keys, fillers and light codes', () => {
  const { base, fn, mac, ios, light, deviceClass } = family.profile('Pad_A')!;
  expect(slots(base, 0, 3, 4, 5, 6, 7)).toEqual([
    '0.0.41.0',
    '0.0.0.0',
    '0.0.44.0',
    '0.0.0.0',
    '0.0.44.0',
    '10.1.0.0',
  ]);
  // The first rows of the key table count: play is not [3, 1, 205, 0].
  expect(slots(fn, 1, 2, 3, 4, 6, 7, 127)).toEqual([
    '0.0.58.0',
    '3.0.205.0',
    '3.0.205.0',
    '0.0.50.0',
    '10.2.0.0',
    '0.0.0.0',
    '0.0.3.0',
  ]);
  expect(mac).toEqual(base.map(() => 0));
  expect(ios).toBeUndefined();
  expect(light).toEqual({ DAZZLE: 10, COMMONCOLOR: [0xff0000, 0x00ff00] });
  expect(deviceClass).toBe('vd5088');
});

it('builds on other profiles', () => {
  const board = family.profile('Pad_B')!;
  expect(slots(board.base, 0, 1, 2, 7)).toEqual(['0.0.41.0', '0.0.0.0', '0.0.43.0', '10.1.0.0']);
  expect(slots(board.fn, 0, 2)).toEqual(['0.0.53.0', '0.0.58.0']);
  expect(slots(board.mac, 0, 2)).toEqual(['0.0.53.0', '0.0.0.0']);
  expect(family.profile('Pad_C')).toEqual({ ...board, id: 'Pad_C' });
  expect(family.profile('Pad_D')).toBeUndefined();
});

it.each([
  ['an unknown action', 'base Nothing'],
  ['an unknown key', 'base\n @0 Tab\nfn 1: Escape F1'],
  ['a run of another length', 'base\n @0 Digit1 Digit2\nfn 1: Digit1..Digit2 F1'],
])('refuses %s', (_, layers) => {
  expect(() => readFamily(`Bad_A keys=1\n${layers}`).profile('Bad_A')).toThrow();
});
