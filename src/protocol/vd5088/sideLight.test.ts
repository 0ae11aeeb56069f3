/*
 * Checks that side light modes decode and encode by the model's own list of effects and steady
 * colours.
 */
import { expect, it } from 'vitest';
import { decodeLight, encodeLight } from '../common/lightCodec';
import { sideLightCodec } from './sideLight';

it('a side light of five effects leaves a gap before its steady colours', () => {
  const modes = { effectCount: 5, steadyColours: [0xff0000, 0x00ff00], isForReadsOnly: false };
  const codec = sideLightCodec({ dazzle: 8, normal: 7, palette: {} }, modes);
  const read = (mode: number) => decodeLight(codec, [mode, 1, 4, 7, 0xfa, 0xff, 0xfa]);
  // Effects take modes 0 to 4 and steady colours start at 6, so 5 is empty and 7 is the second
  // colour, 0x00ff00.
  expect([4, 5, 7, 8].map(read)).toMatchObject([
    { type: 'LightWave', rgb: 0xffffff },
    undefined,
    { type: 'LightAlwaysOn', rgb: 0x00ff00 },
    { type: 'LightAlwaysOn', rgb: 0xffffff },
  ]);
  expect(encodeLight(codec, { ...read(4)!, type: 'LightSnake' })[0]).toBe(0);
});
