/*
 * Runs tool calls as the AI model would send them against a fresh store with one keyboard, and
 * checks both the result and the light settings. The tables cover accepted and refused arguments;
 * the tests after them cover rules that depend on the current effect, the platform or power
 * saving.
 */
import { expect, it } from 'vitest';
import { createAppStore } from '#store';
import { addDevice } from '#tests/support/testStore';
import { runAiToolCall } from './toolCommands';

/**
 * Each call builds a separate store and device in the same starting state, with LightWave
 * selected. Tests may therefore change their record freely, and use another `keyboard()` as the
 * unchanged reference.
 */
function keyboard(isUseIotSDK = true) {
  const store = Object.assign(createAppStore(), { isUseIotSDK });
  // These limits decide the expected steps. With 5 brightness steps, '10%' gives 0.5, which rounds
  // to 1. A speed of 62.9 is first cut to 62; 62% of 4 steps is 2.48, so 2, whereas 62.9% would
  // have rounded to 3.
  const coloured = (['LightWave', 'LightAlwaysOn'] as const).map((type) => ({
    type,
    rgb: true,
    dazzle: true,
    maxValue: 5,
    maxSpeed: 4,
    options: ['right', 'left'],
  }));
  const types = [
    ...coloured,
    { type: 'LightNeon' },
    { type: 'LightMusicFollow2' },
    { type: 'LightOff' },
  ] as const;
  const record = addDevice(store, { lightLayout: { isRgb: true, types } });
  record.light.lightType = 'LightWave';
  return { store, record };
}

it.each([
  ['setLightColor', { colorValue: '#00ff00' }, { color_type: '单色', color_value: 0x00ff00 }],
  ['setLightColor', { colorValue: '0x0000ff' }, { color_value: 0x0000ff }],
  ['setLightColor', { colorValue: '65280' }, { color_value: 0x00ff00 }],
  ['setLightBrightness', { brightness: '10%' }, { 亮度_value: 1 }],
  ['setLightSpeed', { speed: 62.9 }, { 速度_value: 2 }],
  ['setLightOption', { option: 1 }, { option_value: 1 }],
  ['toggleLightColorType', { colorType: '单色' }, { color_type: '单色' }],
])('%s %j', (tool, args, values) => {
  const { store, record } = keyboard();
  expect(runAiToolCall(tool, args, store)).toEqual({ success: true });
  expect(record.light.data.LightWave).toMatchObject(values);
});

// Several cases sit just past a limit: 0x1000000 is one above the highest colour, and option 2 is
// one past the last index of two options. '00ff00' lacks a prefix and '#f00' has too few digits.
// LightSnake is a known effect that this keyboard doesn't offer, hence its different error.
it.each([
  ['constructor', {}, 'INVALID_FUNCTION'],
  ['setLightColor', { colorValue: 0x1000000 }, 'INVALID_PARAMS'],
  ['setLightColor', { colorValue: 'blue' }, 'INVALID_PARAMS'],
  ['setLightColor', { colorValue: '00ff00' }, 'INVALID_PARAMS'],
  ['setLightColor', { colorValue: '#f00' }, 'INVALID_PARAMS'],
  ['setLightBrightness', { brightness: 101 }, 'INVALID_PARAMS'],
  ['setLightOption', { option: 2 }, 'INVALID_PARAMS'],
  ['setLightSpeed', null, 'UNKNOWN_ERROR'],
  ['setLightType', { lightType: '__proto__' }, 'INVALID_PARAMS'],
  ['setLightType', { lightType: 'LightSnake' }, 'LIGHT_TYPE_NOT_SUPPORTED'],
  ['toggleLightColorType', { colorType: '炫彩 ' }, 'INVALID_PARAMS'],
])('%s %j is refused and changes nothing', (tool, args, errorType) => {
  const { store, record } = keyboard();
  expect(runAiToolCall(tool, args, store)).toEqual({ success: false, errorType });
  expect(record.light).toEqual(keyboard().record.light);
});

it('makes no light brighter or faster that is off, and none faster that has no speed', () => {
  const { store, record } = keyboard();
  const refusal = { success: false, errorType: 'INVALID_PARAMS' };
  // LightNeon is on but has a highest speed of 0, so this refusal comes from the missing speed,
  // not from the light being off.
  record.light.lightType = 'LightNeon';
  expect(runAiToolCall('setLightSpeed', { speed: 100 }, store)).toEqual(refusal);
  record.light.lightType = 'LightOff';
  expect(runAiToolCall('setLightBrightness', { brightness: 100 }, store)).toEqual(refusal);
  expect(runAiToolCall('setLightSpeed', { speed: 100 }, store)).toEqual(refusal);
});

it('starts the music effect only with the local services, which send its colours', () => {
  const toMusic = { lightType: 'LightMusicFollow2' };
  const onMac = Object.assign(keyboard().store, { getPlatform: () => 'mac' });
  // Each store lacks one condition: the first has `isUseIotSDK` off, the second reports macOS. The
  // keyboard itself offers the effect, so nothing else explains the refusal.
  for (const lacking of [keyboard(false).store, onMac]) {
    expect(runAiToolCall('setLightType', toMusic, lacking)).toEqual({
      success: false,
      errorType: 'LIGHT_TYPE_NOT_SUPPORTED',
    });
  }
  const { store, record } = keyboard();
  runAiToolCall('setLightType', toMusic, store);
  // The brightness of 4 comes from the start values that the command applies when it selects this
  // effect.
  expect(record.light.data.LightMusicFollow2).toMatchObject({ color_type: '单色', 亮度_value: 4 });
});

it.each(['LightMusicFollow2', 'LightNeon', 'LightOff'] as const)(
  'a colour shows also after %s, and not in power saving',
  (lightType) => {
    const { store, record } = keyboard();
    record.light.lightType = lightType;
    // Changing the colour mode needs an effect that has a colour and never switches effects,
    // unlike `setLightColor` below, which falls back to LightAlwaysOn.
    expect(runAiToolCall('toggleLightColorType', { colorType: '单色' }, store).success).toBe(false);
    record.其他设置.省电模式是否开启 = true;
    // The same call succeeds once power saving is off, which shows that the setting alone blocked
    // it.
    expect(runAiToolCall('setLightColor', { colorValue: 255 }, store).success).toBe(false);
    record.其他设置.省电模式是否开启 = false;
    expect(runAiToolCall('setLightColor', { colorValue: 255 }, store)).toEqual({ success: true });
    expect(record.light).toMatchObject({
      lightType: 'LightAlwaysOn',
      data: { LightAlwaysOn: { color_type: '单色', color_value: 255 } },
    });
  },
);
