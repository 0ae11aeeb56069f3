import { clamp } from '#base/numbers';
import { isRecord } from '#base/unknownData';
import { syncNowBus } from '#devices/buses';
import type { DJ, LightTypeSetting } from '#devices/dj';
import { type LightTypeName, 灯光设置_TypeArr } from '#devices/lightTypes';
import type { AppStore } from '#store';
import { isSavingPower } from '#store/light/powerSaving';
import { currentEffect, needsServices } from '#store/light/zones';

type ErrorType =
  | 'INVALID_FUNCTION'
  | 'INVALID_PARAMS'
  | 'LIGHT_TYPE_NOT_SUPPORTED'
  | 'UNKNOWN_ERROR'
  | '省电模式下无法设置灯效';

/** The error types are keys of the language tables. */
export type AiCommandResult = { success: true } | { success: false; errorType?: ErrorType };

interface AiCommand {
  /** Name of the command's only argument. */
  readonly parameter: string;
  /** Changes nothing when it fails. */
  execute(param: unknown, record: DJ, store: AppStore): AiCommandResult;
}

const done = { success: true } as const;
const failed = (errorType?: ErrorType) => ({ success: false, errorType }) as const;

const RED = 0xff0000;
/** Highest brightness step, for effects that define none. */
const USUAL_STEPS = 4;

/** Lenient, because AI models may also write "42%" or "0x10". Returns NaN if the text starts with no number. */
const readInteger = (text: string) => Number.parseInt(text, /^\s*[+-]?0x/i.test(text) ? 16 : 10);

/** Reads an integer, `0x…` or `#rrggbb`. Otherwise returns NaN: the command fails instead of setting a wrong colour. */
const readColour = (text: string) =>
  /^(\d+|0x[\da-f]+|#[\da-f]{6})$/i.test(text) ? Number(text.replace('#', '0x')) : Number.NaN;

function setEffect(record: DJ, values: Partial<LightTypeSetting>): AiCommandResult {
  const effect = currentEffect(record, 'light');
  if (effect) Object.assign(effect, values);
  return effect ? done : failed();
}

/** Selects the effect, even if the device has no settings for it. */
function switchEffect(record: DJ, type: LightTypeName, values: Partial<LightTypeSetting> = {}) {
  record.light.lightType = type;
  setEffect(record, values);
  return done;
}

/** A command whose argument is a number from 0 to `most`. */
const numeric = (
  parameter: string,
  most: number,
  change: (value: number, record: DJ) => AiCommandResult,
  read = readInteger,
): AiCommand => ({
  parameter,
  execute(param, record) {
    if (param === undefined || param === null) return failed('UNKNOWN_ERROR');
    const value = read(typeof param === 'string' ? param : JSON.stringify(param));
    return value >= 0 && value <= most ? change(value, record) : failed('INVALID_PARAMS');
  },
});

function toSteps(percent: number, highest: number): number {
  const steps = highest || USUAL_STEPS;
  return clamp(Math.round((percent * steps) / 100), 0, steps);
}

const SetLightColorCommand = numeric(
  'colorValue',
  0xffffff,
  (color_value, record) => {
    const { lightType, data } = record.light;
    // If the current effect can't show a chosen colour, switch to one that can.
    const type = data[lightType]?.has_color ? lightType : 'LightAlwaysOn';
    if (!data[type]?.has_color) return failed('LIGHT_TYPE_NOT_SUPPORTED');
    return switchEffect(record, type, { color_type: '单色', color_value });
  },
  readColour,
);

const plainStart = { color_type: '单色', option_value: 0, 亮度_value: 4, 速度_value: 0 } as const;
const startValues: Partial<Record<LightTypeName, Partial<LightTypeSetting>>> = {
  LightMusicFollow2: plainStart,
  LightUserPicture: { ...plainStart, color_value: RED },
};

const SetLightTypeCommand: AiCommand = {
  parameter: 'lightType',
  execute(param, record, store) {
    const type = 灯光设置_TypeArr.find((name) => name === param);
    if (!type) return failed('INVALID_PARAMS');
    // On macOS, the local services can't capture music or the screen.
    const hasSource = store.isUseIotSDK && store.getPlatform() !== 'mac';
    const isOffered =
      record.deviceType.lightLayout?.types.some((offered) => offered.type === type) &&
      (hasSource || !needsServices(type));
    return isOffered ? switchEffect(record, type, startValues[type]) : failed('LIGHT_TYPE_NOT_SUPPORTED');
  },
};

/** While the light is off, changing its brightness or speed would have no visible result. */
const isOff = ({ light }: DJ) => light.lightType === 'LightOff';

const SetLightBrightnessCommand = numeric('brightness', 100, (percent, record) => {
  const effect = currentEffect(record, 'light');
  if (!effect || isOff(record)) return failed('INVALID_PARAMS');
  return setEffect(record, { 亮度_value: toSteps(percent, effect.亮度_max) });
});

const SetLightSpeedCommand = numeric('speed', 100, (percent, record) => {
  const highest = currentEffect(record, 'light')?.速度_max;
  if (highest === 0 || isOff(record)) return failed('INVALID_PARAMS');
  return setEffect(record, { 速度_value: toSteps(percent, highest ?? 0) });
});

/** Rejects options that the effect lacks: they share a byte with the colour mode, so both could get wrong values. */
const SetLightOptionCommand = numeric('option', Number.POSITIVE_INFINITY, (option_value, record) => {
  const options = currentEffect(record, 'light')?.option_arr;
  const isLacking = options && option_value > 0 && option_value >= options.length;
  return isLacking ? failed('INVALID_PARAMS') : setEffect(record, { option_value });
});

const ToggleLightColorTypeCommand: AiCommand = {
  parameter: 'colorType',
  execute: (param, record) =>
    (param === '单色' || param === '炫彩') && currentEffect(record, 'light')?.has_color
      ? setEffect(record, { color_type: param })
      : failed('INVALID_PARAMS'),
};

/** A map, not an object: the AI model may send names that every object has, such as `constructor`. */
const commandMap: ReadonlyMap<string, AiCommand> = new Map([
  ['setLightColor', SetLightColorCommand],
  ['setLightType', SetLightTypeCommand],
  ['setLightBrightness', SetLightBrightnessCommand],
  ['setLightSpeed', SetLightSpeedCommand],
  ['setLightOption', SetLightOptionCommand],
  ['toggleLightColorType', ToggleLightColorTypeCommand],
]);

/** Changes the current device's light settings. The sync engine writes and stores them. */
export function runAiToolCall(toolName: string, toolArguments: unknown, store: AppStore): AiCommandResult {
  const record = store.getCurrentDevice();
  if (!record.isOnline) return failed('UNKNOWN_ERROR');
  const command = commandMap.get(toolName);
  if (!command) return failed('INVALID_FUNCTION');
  if (isSavingPower(record)) return failed('省电模式下无法设置灯效');
  const result = command.execute(
    isRecord(toolArguments) ? toolArguments[command.parameter] : undefined,
    record,
    store,
  );
  if (result.success) syncNowBus.next();
  return result;
}
