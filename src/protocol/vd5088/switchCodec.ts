/*
 * Converts key settings between MagnetismMode objects and the bytes that a keyboard stores. To
 * write a list, placeModes sorts the modes by slot and the table functions then give a value for
 * each slot, while triggerFlagPart and partnerPart make frames for just the keys concerned.
 * changedFields serves changes to one key, and decodeModes goes the other way, from tables to
 * modes. Both directions depend on the SwitchFormat, so they need the same matrix and units.
 */
import { arrayEquals } from '#base/equality';
import { decodeSwitchType, encodeSwitchType } from '#devices/switches';
import { cellAt, type KeyMatrix, matrixToKeyCode } from '#keys/actionCodes';
import type { MagnetismMode } from '#keys/magnetism';
import { toByte, toWord, wordAt } from '../common/bytes';
import {
  decodeKeyModes,
  keyFrame,
  type MagnetismPart,
  modeByte,
  MagnetismOp as Op,
  tablePart,
} from '../common/magnetism';
import { findSlot, occurrences, slotCount } from '../common/slotLookup';

/** How one keyboard stores the settings of its magnetic switches. */
export interface SwitchFormat {
  matrix: KeyMatrix;
  /** Units of travel in one millimetre. */
  unitsPerMillimetre: number;
  /** Bytes of a key's top dead zone; none where the keyboard has no such setting. */
  topDeadZoneBytes: 0 | 1 | 2;
}

type TravelField =
  | 'travel'
  | 'liftTravel'
  | 'firePressTravel'
  | 'fireLiftTravel'
  | 'dynamicTravel'
  | 'deadZoneTravel'
  | 'topDeadZoneTravel';

type Field = TravelField | 'triggerModes' | 'mt_time';

/** The fields in the order in which one key's settings are sent. */
const fields: readonly (readonly [Op, Field])[] = [
  [Op.触发行程, 'travel'],
  [Op.抬起行程, 'liftTravel'],
  [Op.死区, 'deadZoneTravel'],
  [Op.RT触发行程, 'firePressTravel'],
  [Op.RT抬起行程, 'fireLiftTravel'],
  [Op.动态键程的起始行程, 'dynamicTravel'],
  [Op.动态键程可选标志, 'triggerModes'],
  [Op.MT的长按时间, 'mt_time'],
  [Op.顶部死区, 'topDeadZoneTravel'],
];

/** The travels in the order in which whole tables are sent. */
const travelTables: readonly (readonly [Op, TravelField])[] = [
  [Op.触发行程, 'travel'],
  [Op.抬起行程, 'liftTravel'],
  [Op.RT触发行程, 'firePressTravel'],
  [Op.RT抬起行程, 'fireLiftTravel'],
  [Op.死区, 'deadZoneTravel'],
  [Op.动态键程的起始行程, 'dynamicTravel'],
];

/**
 * A missing travel counts as 0. At 100 units per millimetre, a top dead zone of 0.3 mm is 30 and
 * fits in one byte; at 1000 it is 300, which needs two.
 */
const travelBytes = (format: SwitchFormat, field: TravelField, millimetres = 0): number[] => {
  const word = toWord(millimetres * format.unitsPerMillimetre);
  if (field !== 'topDeadZoneTravel' || format.topDeadZoneBytes === 2) return word;
  return [toByte(wordAt(word, 0))];
};

/**
 * Stored in steps of 10: 200 becomes 20, and decodeModes multiplies it back. One byte ends at 255,
 * so 2550 is the longest time it can hold.
 */
const holdTime = (mode: MagnetismMode | undefined) => toByte((mode?.mt_time ?? 0) / 10);

const triggerFlags = ({ triggerModes = [] }: MagnetismMode) =>
  [0, 1, 2, 3].map((action) => triggerModes[action] ?? 0);

const fieldBytes = (format: SwitchFormat, mode: MagnetismMode, field: Field): number[] => {
  if (field === 'mt_time') return [holdTime(mode)];
  return field === 'triggerModes' ? triggerFlags(mode) : travelBytes(format, field, mode[field]);
};

const isFireTravel = (field: Field) => field === 'firePressTravel' || field === 'fireLiftTravel';

/** One key's fields that differ from what the keyboard holds, as it takes them. */
export function changedFields(
  format: SwitchFormat,
  mode: MagnetismMode,
  previous: MagnetismMode | undefined,
): [op: Op, value: number[]][] {
  // A field left undefined is not sent. Without an old value, a given field is sent, but the two
  // fire travels only if the key has fire on.
  const isDue = (field: Field) => {
    const value = mode[field];
    const old = previous?.[field];
    if (value === undefined || (field === 'topDeadZoneTravel' && !format.topDeadZoneBytes)) return false;
    if (old === undefined) return !isFireTravel(field) || mode.fire === true;
    return !arrayEquals(value, old);
  };
  return fields
    .filter(([, field]) => isDue(field))
    .map(([op, field]) => [op, fieldBytes(format, mode, field)]);
}

/**
 * Undefined both for a key without a partner and for a partner that isn't in the matrix; the
 * callers choose what that means.
 */
const partnerSlot = ({ matrix }: SwitchFormat, mode: MagnetismMode | undefined) =>
  mode?.bindKeyOriginal ? findSlot(matrix, mode.bindKeyOriginal, mode.bindKeyIndex) : undefined;

type Placed = readonly (MagnetismMode | undefined)[];

/** The settings by slot; keys that the keyboard lacks drop out. */
export function placeModes({ matrix }: SwitchFormat, modes: readonly MagnetismMode[]): Placed {
  // One entry per slot, empty ones included, because a value's position in a table tells its slot.
  // If two modes name the same slot, the later one wins.
  const placed = new Array<MagnetismMode | undefined>(slotCount(matrix)).fill(undefined);
  for (const mode of modes) {
    const slot = findSlot(matrix, mode.original, mode.index);
    if (slot !== undefined) placed[slot] = mode;
  }
  return placed;
}

export const modeTable = (placed: Placed) =>
  tablePart(
    Op.按键模式,
    placed.map((mode) => (mode ? modeByte(mode) : 0)),
  );

/**
 * Each travel takes two bytes per slot, so slot 3 starts at byte 6, where decodeModes looks for
 * it. Slots without a key get 0.
 */
export const travelParts = (format: SwitchFormat, placed: Placed) =>
  travelTables.map(([op, field]) =>
    tablePart(
      op,
      placed.flatMap((mode) => travelBytes(format, field, mode?.[field])),
    ),
  );

export const topDeadZoneParts = (format: SwitchFormat, placed: Placed) =>
  format.topDeadZoneBytes
    ? [
        tablePart(
          Op.顶部死区,
          placed.flatMap((mode) => travelBytes(format, 'topDeadZoneTravel', mode?.topDeadZoneTravel)),
        ),
      ]
    : [];

export const holdTimeTable = (placed: Placed) => tablePart(Op.MT的长按时间, placed.map(holdTime));

/**
 * 0 stands for no partner but is also the number of the first slot, so the table makes sense only
 * together with the key's mode; decodeModes reads it for snap keys alone.
 */
export const partnerTable = (format: SwitchFormat, placed: Placed) =>
  tablePart(
    Op.Snap对号,
    placed.map((mode) => partnerSlot(format, mode) ?? 0),
  );

export const switchTypeTable = (placed: Placed) =>
  tablePart(
    Op.轴体类型,
    placed.map((mode) => encodeSwitchType(mode?.轴体 ?? '')),
  );

/** Values that keyboards take one key at a time. */
function keyPart(
  part: MagnetismPart['part'],
  op: Op,
  values: readonly (readonly [slot: number, value: readonly number[]])[],
): MagnetismPart {
  return {
    part,
    content: values.flatMap(([slot, value]) => [slot, ...value]),
    frames: values.map(([slot, value]) => keyFrame(op, slot, value)),
  };
}

export function triggerFlagPart({ matrix }: SwitchFormat, modes: readonly MagnetismMode[]): MagnetismPart {
  const values = modes.flatMap((mode) => {
    const slot = mode.option === 'dks' ? findSlot(matrix, mode.original, mode.index) : undefined;
    return slot === undefined ? [] : [[slot, triggerFlags(mode)] as const];
  });
  return keyPart(Op.动态键程可选标志, Op.动态键程可选标志, values);
}

/**
 * A snap key whose partner isn't found gets no frame at all, unlike in partnerTable, where it gets
 * 0. The part's name differs from its op, which partnerTable uses too.
 */
export function partnerPart(format: SwitchFormat, placed: Placed): MagnetismPart {
  const values = placed.flatMap((mode, slot) => {
    const partner = mode?.option === 'snap' ? partnerSlot(format, mode) : undefined;
    return partner === undefined ? [] : [[slot, [partner]] as const];
  });
  return keyPart('partners', Op.Snap对号, values);
}

/** Tables as read from a keyboard; one that isn't used by any key wasn't read and counts as zeros. */
export type ReadTables = ReadonlyMap<Op, Uint8Array>;

export function decodeModes(format: SwitchFormat, tables: ReadTables): MagnetismMode[] {
  const { matrix, unitsPerMillimetre, topDeadZoneBytes } = format;
  const byte = (op: Op, at: number) => tables.get(op)?.[at] ?? 0;
  const travel = (op: Op, slot: number) => wordAt(tables.get(op) ?? [], 2 * slot) / unitsPerMillimetre;
  const topDeadZone = (slot: number) =>
    topDeadZoneBytes === 2 ? travel(Op.顶部死区, slot) : byte(Op.顶部死区, slot) / unitsPerMillimetre;

  return decodeKeyModes(matrix, tables.get(Op.按键模式) ?? new Uint8Array()).map(({ slot, ...key }) => {
    const mode: MagnetismMode = {
      ...key,
      mode: 'normal',
      firePressTravel: travel(Op.RT触发行程, slot),
      fireLiftTravel: travel(Op.RT抬起行程, slot),
    };
    // Left unset if the table wasn't read, since the 0 that byte() then gives would pass for a
    // real type.
    if (tables.has(Op.轴体类型)) mode.轴体 = decodeSwitchType(byte(Op.轴体类型, slot));
    if (key.option === 'normal' || key.option === 'snap') {
      mode.travel = travel(Op.触发行程, slot);
      mode.liftTravel = travel(Op.抬起行程, slot);
      mode.deadZoneTravel = travel(Op.死区, slot);
      if (topDeadZoneBytes) mode.topDeadZoneTravel = topDeadZone(slot);
    }
    if (key.option === 'snap') {
      const partner = byte(Op.Snap对号, slot);
      // The stored slot is turned back into a key code and its occurrence, the pair from which
      // partnerSlot finds it.
      mode.bindKeyOriginal = matrixToKeyCode(cellAt(matrix, partner));
      mode.bindKeyIndex = occurrences(matrix)[partner];
    }
    if (key.option === 'mt') mode.mt_time = 10 * byte(Op.MT的长按时间, slot);
    if (key.option === 'dks') {
      mode.dynamicTravel = travel(Op.动态键程的起始行程, slot);
      // The flags lie in four runs of 128 bytes, one per action: action 2 of slot 5 is at 2 * 128
      // + 5 = 261.
      mode.triggerModes = [0, 1, 2, 3].map((action) =>
        byte(Op.所有按键动态键程可选标志, 128 * action + slot),
      );
    }
    return mode;
  });
}
