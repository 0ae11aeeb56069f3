/*
 * Tests the colour conversions and the steps that prepare a picture for a device screen: fitting
 * it, finding the box that isn't black and encoding that box. The screen tests share one small
 * picture, whose four lit pixels differ in colour so that a wrong pixel order shows.
 */
import { describe, expect, it } from 'vitest';
import * as ColorUtil from './colour';
import { calculateAutoSize, calculateDataPos, cImageDataToScreenData } from './image';

describe('colours', () => {
  it('as texts', () => {
    expect(ColorUtil.numToHex(0x0a0b0c)).toBe('0A0B0C');
    expect(ColorUtil.numToUiColor(0x0a0b0c)).toBe('#0a0b0c');
    expect(ColorUtil.numToUiColor(255)).toBe('#0000ff');
    expect(ColorUtil.rgbToHex(300, 0, 9)).toBe('FF0009');
  });

  // Three or four characters are doubled first: "1g-5" becomes "11gg--55", so red is 0x11 = 17 and
  // the rest, not being hex, is 0.
  it.each([
    ['f80', 255, 136, 0],
    ['ff000080', 255, 0, 0],
    ['zz0000', 0, 0, 0],
    ['1g-5', 17, 0, 0],
    ['12 34', 18, 0, 4],
  ])('%s', (text, r, g, b) => {
    expect(ColorUtil.hexToRgb(text)).toEqual({ r, g, b });
  });

  it.each([
    [0xffffff, 65535],
    [0xff0000, 0xf800],
    [0x00ff00, 2016],
    [0x0000ff, 31],
  ])('%i as a screen word', (colour, word) => {
    expect(ColorUtil.numToRgb565Num(colour)).toBe(word);
  });

  // Without saturation the hue has no effect, and a value of 0.5 is 127.5, rounded up to 128
  // (0x80).
  it.each([
    [360, 1, 1, 0xff0000],
    [120, 1, 0.5, 0x008000],
    [77, 0, 0.5, 0x808080],
    [210, 1, 1, 0x0080ff],
    [300, 1, 1, 0xff00ff],
  ])('hue %i, saturation %f, value %f', (h, s, v, colour) => {
    const { r, g, b } = ColorUtil.hsvToRgb(h, s, v);
    expect(ColorUtil.rgbToNum(r, g, b)).toBe(colour);
  });

  it('survives a trip through hue, saturation and value', () => {
    // Covers each channel as the largest, black, white, and reds with more blue than green, where
    // the hue has to wrap around.
    for (const colour of [0, 0xffffff, 0xe6003e, 0x3a79d8, 0x00ff7f, 0x804020, 0xff00fe]) {
      const { h, s, v } = ColorUtil.rgbNumToHsv(colour);
      expect(ColorUtil.hsvToRgb(h, s, v)).toEqual(ColorUtil.numToRgb(colour));
    }
  });
});

// In the last row the computed height lands just above 31 and is rounded up to 32, which gives y =
// 51.5, rounded to 52.
it.each([
  [200, 100, 64, 64, { x: 0, y: 16, w: 64, h: 32 }],
  [100, 200, 64, 64, { x: 16, y: 0, w: 32, h: 64 }],
  [240, 31, 240, 135, { x: 0, y: 52, w: 240, h: 32 }],
])('fits %i × %i into %i × %i', (width, height, w, h, place) => {
  expect(calculateAutoSize({ width, height }, w, h)).toEqual(place);
});

describe('screen data', () => {
  // A picture of 4 × 4 pixels: red, green, blue and white in the middle, black around them.
  const colours = [0xff0000, 0x00ff00, 0x0000ff, 0xffffff];
  const data = Array.from({ length: 16 }, (_, n) => {
    const [x, y] = [n % 4, Math.floor(n / 4)];
    const isLit = x > 0 && x < 3 && y > 0 && y < 3;
    // Maps the middle pixels to indexes 0 to 3, row by row: x = 1, y = 2 gives 2, blue.
    return [...Object.values(ColorUtil.numToRgb(isLit ? colours[(y - 1) * 2 + x - 1]! : 0)), 255];
  });
  const pixels = { width: 4, height: 4, data: data.flat() };
  const box = { left: 1, top: 1, right: 3, bottom: 3 };

  it('covers what is not black', () => {
    expect(calculateDataPos(pixels)).toEqual(box);
    expect(calculateDataPos({ width: 1, height: 1, data: [0, 0, 0, 255] })).toEqual({
      left: 0,
      top: 0,
      right: 0,
      bottom: 0,
    });
  });

  it('goes column by column unless told otherwise', () => {
    // By column the order is red, blue, green, white. Green is the word 2016, sent as 7, 224.
    expect([...cImageDataToScreenData(pixels, box, '16')]).toEqual([248, 0, 0, 31, 7, 224, 255, 255]);
    expect([...cImageDataToScreenData(pixels, box, '16', 'row')]).toEqual([248, 0, 7, 224, 0, 31, 255, 255]);
    // A box one column wide holds just red and blue, at three bytes each.
    expect([...cImageDataToScreenData(pixels, { ...box, right: 2 }, '24')]).toEqual([255, 0, 0, 0, 0, 255]);
  });
});
