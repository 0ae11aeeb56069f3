// Separate from `readMacro`: the start-up validates the stored macros, but mustn't load the compression code.
import { oneOf } from '#base/checks';
import { isRecord } from '#base/unknownData';
import { isMacroEvent, isMacroType } from '#keys/keyChecks';
import {
  MAX_DELAY,
  MAX_LOOPS,
  type MacroEvent,
  MacroMouseKeyNames,
  MacroPlayModeNames,
  macroListToUiEvents,
  type UiMacro,
  type UiMacroEvent,
} from '#keys/macro';
import { everyOne, type Fields, idText, isNameIn, text, wholeWithin } from './values';

/** Maximum number of events in a macro that is bound to a key: twice what any device can store. */
const MAX_BOUND_EVENTS = 512;

const isPlayMode = oneOf(...Object.values(MacroPlayModeNames));

const delayOf = (value: unknown) => wholeWithin(value, 1, MAX_DELAY);
const stepOf = (value: unknown) => wholeWithin(value, -127, 127);
const loopsOf = (value: unknown) => wholeWithin(value, 1, MAX_LOOPS) ?? 1;

function readDeviceEvent({ type, action, value, dx, dy }: Fields): MacroEvent | undefined {
  const event =
    type === 'mouse_move'
      ? { type, dx: stepOf(dx), dy: stepOf(dy) }
      : { type, ...(type === 'delay' ? { value: delayOf(value) } : { action, value }) };
  return isMacroEvent(event) ? event : undefined;
}

function readUiEvent(event: Fields): UiMacroEvent | undefined {
  const { type, isDown, action } = event;
  const keyCode = text(event.keyCode);
  if (type === 'delay') {
    const delay = delayOf(event.delay);
    return delay === undefined ? undefined : { type, delay };
  }
  if (type === 'position') {
    const [x, y] = [stepOf(event.x), stepOf(event.y)];
    return x === undefined || y === undefined ? undefined : { type, x, y };
  }
  if (type === 'editing') return action === 'keyboard' || action === 'mouse' ? { type, action } : undefined;
  if (keyCode === undefined || typeof isDown !== 'boolean') return undefined;
  if (type === 'keyboard') return { type, keyCode, isDown };
  return type === 'mouse' && isNameIn(keyCode, MacroMouseKeyNames) ? { type, keyCode, isDown } : undefined;
}

/** Reads a macro in the device's format, which key configurations and older shared macros use. */
export function readDeviceMacro(fields: Fields) {
  const macro = everyOne(fields.macro, MAX_BOUND_EVENTS, readDeviceEvent);
  const macroType = isMacroType(fields.macroType) ? fields.macroType : 'repeat_times';
  return macro && { macro, macroType, repeatCount: wholeWithin(fields.repeatCount, 0, MAX_LOOPS) ?? 1 };
}

/** Reads the older form of shared macros, which is no longer written. */
function readSharedMacro({ localId, name, value }: Fields): UiMacro | undefined {
  const played = isRecord(value) ? readDeviceMacro(value) : undefined;
  return (
    played && {
      id: idText(localId) ?? '',
      name: text(name) ?? '',
      delay: 1,
      loopTime: loopsOf(played.repeatCount),
      type: MacroPlayModeNames[played.macroType],
      event: macroListToUiEvents(played.macro),
    }
  );
}

/** Like `readMacro`, but for a value that is already parsed, such as one from local storage. */
export function checkedMacro(value: unknown): UiMacro | undefined {
  if (!isRecord(value)) return undefined;
  if ('localId' in value) return readSharedMacro(value);
  // No maximum length: the editor has none, and a macro that is rejected here would be missing after the next start.
  const event = everyOne(value.event, Number.POSITIVE_INFINITY, readUiEvent);
  return (
    event && {
      id: idText(value.id) ?? '',
      name: text(value.name) ?? '',
      delay: 1,
      loopTime: loopsOf(value.loopTime),
      type: isPlayMode(value.type) ? value.type : '循环次数',
      event,
    }
  );
}
