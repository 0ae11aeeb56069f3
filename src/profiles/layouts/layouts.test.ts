/*
 * Checks the measured pictures, the generated ones and the generic fallbacks through the functions
 * that other modules call. Loaded pictures stay cached in the module between tests, so a check of
 * the state before loading needs a layout ID that no earlier test has loaded.
 */
import { describe, expect, it } from 'vitest';
import type { KeyLayoutId } from '#devices/types';
import { getDeviceLayout, getLayoutSize, layout67, layout87, layout104 } from './genericLayouts';
import { genericKeyboardUiInfo, layoutKeys, loadKeyboardUiInfo } from './index';

const box = ({ x, y, width, height }: { x: number; y: number; width: number; height: number }) => [
  x,
  y,
  width,
  height,
];

describe('pictures by layout ID', () => {
  // The places include each board's `top` and `wider`: Enter is at 101 + 6 = 107 on the first, and
  // at 101 + 11 = 112 with width 54 + 8 on the second.
  it.each([
    ['Common83_tovenQX518', 753, 294, { Enter: [631, 107, 54, 86], ArrowUp: [653, 207, 40, 40] }, '*µ'],
    ['Common83_TurkishQ', 773, 299, { Enter: [631, 112, 62, 86], AudioVolumeMute: [738, 0, 18, 52] }, ';,、'],
  ] as const)('%s is measured', async (id, width, height, places, legend) => {
    const info = (await loadKeyboardUiInfo(id))!;
    expect(info).toMatchObject({ width, height });
    // 83 caps and three knob zones.
    expect(Object.keys(info.layout)).toHaveLength(86);
    expect(info.layout['IntlRo']?.displayText).toEqual([legend]);
    for (const [key, place] of Object.entries(places)) expect(box(info.layout[key]!)).toEqual(place);
  });

  it('a model without one gets a picture from its keys, once for all who ask', async () => {
    const id = 'Common85_S75X_A';
    // Must come before loading: until then the names are those of a generic keyboard, which has no
    // knob.
    expect(layoutKeys(id)).not.toContain('AudioVolumeUp');
    // Both calls start before either finishes, so the second has to share the first one's promise.
    const [info, again] = await Promise.all([loadKeyboardUiInfo(id), loadKeyboardUiInfo(id)]);
    expect(info?.layout['AudioVolumeUp']).toMatchObject({ type: 'knob', y: 0, height: 52 });
    expect(again).toBe(info);
    expect(layoutKeys(id)).toEqual(Object.keys(info!.layout));
  });

  it.each<[KeyLayoutId | undefined, number]>([
    ['Common104', 104],
    ['Common87', 87],
    ['Common67', 67],
    ['Unknown', 104],
    [undefined, 104],
    ['Common61_constructor', 67],
  ])('%s has none of its own, and a generic one of %i keys', async (id, count) => {
    // A null result isn't cached as a picture, so `layoutKeys` below still gives the generic
    // names.
    expect(await loadKeyboardUiInfo(id)).toBeNull();
    // Sorted, because the drawing places keys in another order. Equality also shows that no key
    // was lost.
    expect(Object.keys(genericKeyboardUiInfo(id).layout).sort()).toEqual([...layoutKeys(id)].sort());
    expect(layoutKeys(id)).toHaveLength(count);
  });
});

it('generic layouts are drawn to their last key', () => {
  // The widths come from the rightmost cap: NumpadSubtract ends at 840 + 3 * 45 + 44 = 1019.
  expect([layout104, layout87, layout67].map((layout) => [layout.length, getLayoutSize(layout)])).toEqual([
    [104, { w: 1019, h: 284 }],
    [87, { w: 824, h: 284 }],
    [67, { w: 724, h: 224 }],
  ]);
  expect(layout104.find(({ code }) => code === 'Fn')).toEqual({
    code: 'Fn',
    value: 0x0a010000,
    x: 510,
    y: 240,
    w: 52,
    h: 44,
  });
  expect(getDeviceLayout('Common87')).toBe(layout87);
  // Unlike `layoutKeys`, which takes 104 keys for an unknown ID, this falls back to the smallest
  // layout.
  expect(getDeviceLayout('Unknown')).toBe(layout67);
});
