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
  /** The name of its one argument. */
  readonly parameter: string;
  /** Changes nothing when it fails. */
  execute(param: unknown, record: DJ, store: AppStore): AiCommandResult;
}

const done = { success: true } as const;
const failed = (errorType?: ErrorType) => ({ success: false, errorType }) as const;

const RED = 0xff0000;
/** For an effect that names no highest step. */
const USUAL_STEPS = 4;

/** Lenient, since a model writes "42%" or "0x10" as readily as a number. NaN without a digit. */
const readInteger = (text: string) => Number.parseInt(text, /^\s*[+-]?0x/i.test(text) ? 16 : 10);

/** A whole number, `0x…` or `#rrggbb`. NaN for any other text: a guess would pass for what was asked. */
const readColour = (text: string) =>
  /^(\d+|0x[\da-f]+|#[\da-f]{6})$/i.test(text) ? Number(text.replace('#', '0x')) : Number.NaN;

function setEffect(record: DJ, values: Partial<LightTypeSetting>): AiCommandResult {
  const effect = currentEffect(record, 'light');
  if (effect) Object.assign(effect, values);
  return effect ? done : failed();
}

/** The effect stays chosen also where the device has no values for it. */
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
    // An effect that shows no chosen colour, or no light at all, makes way for one that does.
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
    // On macOS the services hear no music and see no screen.
    const hasSource = store.isUseIotSDK && store.getPlatform() !== 'mac';
    const isOffered =
      record.deviceType.lightLayout?.types.some((offered) => offered.type === type) &&
      (hasSource || !needsServices(type));
    return isOffered ? switchEffect(record, type, startValues[type]) : failed('LIGHT_TYPE_NOT_SUPPORTED');
  },
};

/** A light that is off stays dark at any brightness and speed. */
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

/** The option shares a byte with the colour mode, so one that the effect lacks could spoil both. */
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

/** A map, because the names come from outside and may be those that every object has. */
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
