/*
 * Checks the starting values of device records, the saving and restoring of light settings, and
 * the mapping between switch codes and names. The light tests share one layout whose effects
 * differ in their limits, so the same stored numbers end up as different values per effect.
 * Settings pass from one light object through `localStorage`, under a key with the device's ID,
 * into a fresh object. Storage is emptied and the clock is faked before each storage test, so no
 * stored entry carries over and delays pass only when a test advances them.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { DJ, type LightTypeSetting, 屏幕设置, 灯光设置, 灯带设置 } from './dj';
import {
  removeLightSettings,
  restoreLightSettings,
  restoreSideLightSettings,
  saveLightSettings,
  saveLightSettingsDebounced,
} from './lightStorage';
import { decodeSwitchType, encodeSwitchType, 轴体类型_TypeArr } from './switches';
import type { LightCapability } from './types';

const layout: LightCapability = {
  isRgb: true,
  types: [
    { type: 'LightBreath', maxSpeed: 3, maxValue: 4, rgb: true, dazzle: true, options: ['a', 'b', 'c'] },
    { type: 'LightWave', maxSpeed: 4, maxValue: 4, rgb: true },
    { type: 'LightOff' },
  ],
};

describe('record of a device', () => {
  // Without defaults, speed starts at half its maximum, rounded down (3 / 2 gives 1), and
  // brightness at its maximum, 4. Given defaults are clamped, so 9 becomes 3 and -1 becomes 0.
  // Only speed is rounded: 2.6 becomes 2, but brightness stays 2.5.
  it.each([
    [undefined, undefined, [1, 4]],
    [9, -1, [3, 0]],
    [2.6, 2.5, [2, 2.5]],
  ])('light that starts with speed %s and brightness %s', (lightSpeed, lightBright, expected) => {
    const light = new 灯光设置(layout, { defaultLightValues: { lightSpeed, lightBright } });
    const { 速度_value, 亮度_value } = light.data.LightBreath!;
    expect([速度_value, 亮度_value]).toEqual(expected);
    expect(light.data.LightOff).toMatchObject({
      速度_value: 0,
      亮度_value: 0,
      color_type: '单色',
      has_color: false,
    });
  });

  // A group shared between records would let a change to one device show up in the other.
  it('shares no group with another record', () => {
    const [a, b] = [new DJ({ isOnline: true, name: 'a' }), new DJ({ isOnline: false, name: 'b' })];
    for (const [key, group] of Object.entries(a)) {
      if (typeof group === 'object' && group !== null) expect(group, key).not.toBe(b[key as keyof DJ]);
    }
    expect([a.light.lightType, a.light.data, a.屏幕设置.屏幕尺寸]).toEqual([
      'LightOff',
      {},
      { w: 160, h: 80, rgb: '16' },
    ]);
    expect(new 屏幕设置({ size: { w: 7, h: 9 }, mode: '24' }).屏幕尺寸).toEqual({ w: 7, h: 9, rgb: '24' });
  });
});

describe('stored light settings', () => {
  beforeEach(() => {
    localStorage.clear();
    vi.useFakeTimers();
  });
  afterEach(() => {
    vi.useRealTimers();
  });

  // Both 9s exceed every maximum in the layout, so a restore has to clamp them.
  const chosen: Partial<LightTypeSetting> = {
    color_type: '单色',
    color_value: 0x123456,
    亮度_value: 9,
    速度_value: 9,
  };

  it('lays what fits over every effect but the active one', () => {
    const light = new 灯光设置(layout);
    Object.assign(light.data.LightBreath!, chosen, { option_value: 2.7 });
    Object.assign(light.data.LightWave!, chosen, { option_value: 2.7 });
    saveLightSettings(light, 7);

    // The option is rounded down and limited to the effect's list: 2.7 becomes 2 with three
    // options, and 0 with none.
    const fresh = new 灯光设置(layout);
    restoreLightSettings(fresh, 7);
    expect(fresh.data.LightBreath).toMatchObject({
      color_value: 0x123456,
      亮度_value: 4,
      速度_value: 3,
      option_value: 2,
    });
    expect(fresh.data.LightWave).toMatchObject({ 速度_value: 4, option_value: 0 });

    // The active effect keeps its initial white.
    const active = new 灯光设置(layout);
    active.lightType = 'LightWave';
    restoreLightSettings(active, 7);
    expect(active.data.LightWave?.color_value).toBe(0xffffff);
    // Nothing was stored for the side strip or under ID 8, so both restores must leave the
    // defaults untouched.
    const side = new 灯带设置(layout);
    restoreSideLightSettings(side, 7);
    restoreLightSettings(side as 灯光设置, 8);
    expect(side).toEqual(new 灯带设置(layout));
  });

  it.each([{ 亮度_value: 'x' }, { option_value: null }, { color_type: 7 }, { color_value: -1 }])(
    'leaves out an effect that is stored with %j',
    (damage) => {
      // `chosen` has no option, so one is added to make `damage` the only flaw. One bad field
      // drops its whole effect, while the other effect is still restored.
      const sound = { ...chosen, option_value: 0 };
      const stored = { LightBreath: { ...sound, ...damage }, LightWave: sound };
      localStorage.setItem('lightEffects_7', JSON.stringify(stored));
      const light = new 灯光设置(layout);
      restoreLightSettings(light, 7);
      expect(light.data.LightBreath).toEqual(new 灯光设置(layout).data.LightBreath);
      expect(light.data.LightWave?.color_value).toBe(0x123456);
    },
  );

  it('writes once after a series of changes, and not after a reset', () => {
    const light = new 灯光设置(layout);
    const write = vi.spyOn(localStorage, 'setItem');
    // Each call restarts the delay, so 500 ms pass without a write. It comes within 200 ms of the
    // last call.
    for (let i = 0; i < 10; i++) {
      saveLightSettingsDebounced(light, 7);
      vi.advanceTimersByTime(50);
    }
    expect(write).not.toHaveBeenCalled();
    vi.advanceTimersByTime(150);
    expect(write).toHaveBeenCalledOnce();
    saveLightSettingsDebounced(light, 7);
    // The removal must also cancel the pending write, or the deleted entry would reappear.
    removeLightSettings(7);
    vi.advanceTimersByTime(1000);
    expect(localStorage.getItem('lightEffects_7')).toBeNull();
  });
});

it('switch types go by code on the keyboard and by name everywhere else', () => {
  expect([0, 113, 122, 49, 255].map(decodeSwitchType)).toEqual([
    '高特',
    '紫刃磁轴',
    '天霸AIR轴',
    '高特',
    '高特',
  ]);
  // `toString` exists on every plain object, so a bare property lookup would find it instead of
  // falling back to 0.
  expect(['高特', '天霸AIR轴', 'toString'].map(encodeSwitchType)).toEqual([0, 122, 0]);
  // Codes fill places 0 to 104 in ascending order, and names follow from 105.
  expect(轴体类型_TypeArr).toHaveLength(210);
  expect([0, 104, 105].map((place) => 轴体类型_TypeArr[place])).toEqual(['0', '122', '高特']);
  const order = (...names: string[]) => names.map((name) => 轴体类型_TypeArr.indexOf(name));
  expect(order('璞玉轴', '海蓝轴')).toEqual([174, 175]);
  expect(order('73', '78')).toEqual([order('73')[0], order('73')[0]! + 2]);
});
