import { arrayEquals } from '#base/equality';
import { decodeSwitchType, encodeSwitchType } from '#devices/switches';
import { cellAt, type KeyMatrix, matrixToKeyCode } from '#keys/actionCodes';
import type { MagnetismMode } from '#keys/magnetism';
import { toByte, toWord, wordAt } from './bytes';
import {
  decodeKeyModes,
  keyFrame,
  type MagnetismPart,
  modeByte,
  MagnetismOp as Op,
  tablePart,
} from './magnetism';
import { occurrences, slotCount } from './slotLookup';

/** Converts travels between millimetres and a keyboard's units. `bytes` is the size of a stored travel. */
export interface TravelScale {
  bytes: 1 | 2;
  toUnits(millimetres: number, field: TravelField): number;
  toMillimetres(units: number, field: TravelField): number;
}

/** How one keyboard stores the settings of its magnetic switches. */
export interface SwitchFormat {
  matrix: KeyMatrix;
  slotOf(code: number, index?: number): number | undefined;
  scale: TravelScale;
  /** Size of a key's top dead zone in bytes; 0 if the keyboard has no such setting. */
  topDeadZoneBytes: 0 | 1 | 2;
}

export type TravelField =
  | 'travel'
  | 'liftTravel'
  | 'firePressTravel'
  | 'fireLiftTravel'
  | 'dynamicTravel'
  | 'deadZoneTravel'
  | 'topDeadZoneTravel';

type Field = TravelField | 'triggerModes' | 'mt_time';

/** The order in which the settings of a single key are sent. */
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

/** The order in which whole tables of travels are sent. */
const travelTables: readonly (readonly [Op, TravelField])[] = [
  [Op.触发行程, 'travel'],
  [Op.抬起行程, 'liftTravel'],
  [Op.RT触发行程, 'firePressTravel'],
  [Op.RT抬起行程, 'fireLiftTravel'],
  [Op.死区, 'deadZoneTravel'],
  [Op.动态键程的起始行程, 'dynamicTravel'],
];

const widthOf = (format: SwitchFormat, field: TravelField) =>
  field === 'topDeadZoneTravel' ? format.topDeadZoneBytes : format.scale.bytes;

/**
 * Encodes a travel. A missing travel, such as the dead zone of an advanced key, becomes 0 mm, which some keyboards
 * don't store as 0.
 */
const travelBytes = (format: SwitchFormat, field: TravelField, millimetres = 0): number[] => {
  const word = toWord(format.scale.toUnits(millimetres, field));
  return widthOf(format, field) === 2 ? word : [toByte(wordAt(word, 0))];
};

const holdTime = (mode: MagnetismMode | undefined) => toByte((mode?.mt_time ?? 0) / 10);

const triggerFlags = ({ triggerModes = [] }: MagnetismMode) =>
  [0, 1, 2, 3].map((action) => triggerModes[action] ?? 0);

const fieldBytes = (format: SwitchFormat, mode: MagnetismMode, field: Field): number[] => {
  if (field === 'mt_time') return [holdTime(mode)];
  return field === 'triggerModes' ? triggerFlags(mode) : travelBytes(format, field, mode[field]);
};

const isFireTravel = (field: Field) => field === 'firePressTravel' || field === 'fireLiftTravel';

export type KeyValue = readonly [op: Op, slot: number, value: readonly number[]];

/** Returns the key's mode and fields that differ from `previous`, encoded for the keyboard. */
export function changedValues(
  format: SwitchFormat,
  slot: number,
  mode: MagnetismMode,
  previous: MagnetismMode | undefined,
): KeyValue[] {
  const isDue = (field: Field) => {
    const value = mode[field];
    const old = previous?.[field];
    if (value === undefined || (field === 'topDeadZoneTravel' && !format.topDeadZoneBytes)) return false;
    if (old === undefined) return !isFireTravel(field) || mode.fire === true;
    return !arrayEquals(value, old);
  };
  const values = fields
    .filter(([, field]) => isDue(field))
    .map(([op, field]): KeyValue => [op, slot, fieldBytes(format, mode, field)]);
  const isModeDue = mode.option !== previous?.option || mode.fire !== previous?.fire;
  return isModeDue ? [[Op.按键模式, slot, [modeByte(mode)]], ...values] : values;
}

const partnerSlot = ({ slotOf }: Pick<SwitchFormat, 'slotOf'>, mode: MagnetismMode | undefined) =>
  mode?.bindKeyOriginal ? slotOf(mode.bindKeyOriginal, mode.bindKeyIndex) : undefined;

/** Returns the values that pair two keys ("snap"), or undefined if the keyboard lacks one of them. */
export function pairValues(
  slotOf: SwitchFormat['slotOf'],
  mode: MagnetismMode,
  partner: MagnetismMode | undefined,
): KeyValue[] | undefined {
  const slot = slotOf(mode.original, mode.index);
  const other = partnerSlot({ slotOf }, mode);
  if (slot === undefined || other === undefined) return undefined;
  return [
    [Op.按键模式, slot, [modeByte({ option: 'snap', fire: mode.fire })]],
    [Op.按键模式, other, [modeByte({ option: 'snap', fire: partner?.fire })]],
    [Op.Snap对号, slot, [other]],
    [Op.Snap对号, other, [slot]],
  ];
}

type Placed = readonly (MagnetismMode | undefined)[];

/** Sorts the settings by slot. Leaves out keys that the keyboard lacks. */
export function placeModes({ matrix, slotOf }: SwitchFormat, modes: readonly MagnetismMode[]): Placed {
  const placed = new Array<MagnetismMode | undefined>(slotCount(matrix)).fill(undefined);
  for (const mode of modes) {
    const slot = slotOf(mode.original, mode.index);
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
 * Returns the travels as tables. If some rapid-trigger travels are unknown, the known ones are sent key by key instead:
 * a table would set the unknown ones to 0.
 */
export const travelParts = (format: SwitchFormat, placed: Placed) =>
  travelTables.map(([op, field]) => {
    const bytesOf = (mode: MagnetismMode | undefined) => travelBytes(format, field, mode?.[field]);
    const isTold = (mode: MagnetismMode | undefined) => mode?.[field] !== undefined;
    if (!isFireTravel(field) || placed.every((mode) => !mode || isTold(mode))) {
      return tablePart(op, placed.flatMap(bytesOf));
    }
    const told = placed.flatMap((mode, slot) => (isTold(mode) ? [[slot, bytesOf(mode)] as const] : []));
    return keyPart(op, op, told);
  });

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

/** Returns values that are sent key by key instead of as a table. */
function keyPart(
  part: MagnetismPart['part'],
  op: Op,
  values: readonly (readonly [slot: number, value: readonly number[]])[],
): MagnetismPart {
  return {
    part,
    isByKey: true,
    content: values.flatMap(([slot, value]) => [slot, ...value]),
    frames: values.map(([slot, value]) => keyFrame(op, slot, value)),
  };
}

export function triggerFlagPart({ slotOf }: SwitchFormat, modes: readonly MagnetismMode[]): MagnetismPart {
  const values = modes.flatMap((mode) => {
    const slot = mode.option === 'dks' ? slotOf(mode.original, mode.index) : undefined;
    return slot === undefined ? [] : [[slot, triggerFlags(mode)] as const];
  });
  return keyPart(Op.动态键程可选标志, Op.动态键程可选标志, values);
}

export function partnerPart(format: SwitchFormat, placed: Placed): MagnetismPart {
  const values = placed.flatMap((mode, slot) => {
    const partner = mode?.option === 'snap' ? partnerSlot(format, mode) : undefined;
    return partner === undefined ? [] : [[slot, [partner]] as const];
  });
  return keyPart('partners', Op.Snap对号, values);
}

/** Tables as read from a keyboard, without those that no key uses or that the keyboard doesn't report. */
export type ReadTables = ReadonlyMap<Op, Uint8Array>;

export function decodeModes(format: SwitchFormat, tables: ReadTables): MagnetismMode[] {
  const { matrix, scale, topDeadZoneBytes } = format;
  const byte = (op: Op, at: number) => tables.get(op)?.[at] ?? 0;
  const travel = (op: Op, field: TravelField, slot: number) => {
    const isWord = widthOf(format, field) === 2;
    return scale.toMillimetres(isWord ? wordAt(tables.get(op) ?? [], 2 * slot) : byte(op, slot), field);
  };

  return decodeKeyModes(matrix, tables.get(Op.按键模式) ?? new Uint8Array()).map(({ slot, ...key }) => {
    const mode: MagnetismMode = { ...key, mode: 'normal' };
    if (tables.has(Op.RT触发行程)) {
      mode.firePressTravel = travel(Op.RT触发行程, 'firePressTravel', slot);
      mode.fireLiftTravel = travel(Op.RT抬起行程, 'fireLiftTravel', slot);
    }
    if (tables.has(Op.轴体类型)) mode.轴体 = decodeSwitchType(byte(Op.轴体类型, slot));
    if (key.option === 'normal' || key.option === 'snap') {
      mode.travel = travel(Op.触发行程, 'travel', slot);
      mode.liftTravel = travel(Op.抬起行程, 'liftTravel', slot);
      mode.deadZoneTravel = travel(Op.死区, 'deadZoneTravel', slot);
      if (topDeadZoneBytes) mode.topDeadZoneTravel = travel(Op.顶部死区, 'topDeadZoneTravel', slot);
    }
    if (key.option === 'snap') {
      const partner = byte(Op.Snap对号, slot);
      mode.bindKeyOriginal = matrixToKeyCode(cellAt(matrix, partner));
      mode.bindKeyIndex = occurrences(matrix)[partner];
    }
    if (key.option === 'mt') mode.mt_time = 10 * byte(Op.MT的长按时间, slot);
    if (key.option === 'dks') {
      mode.dynamicTravel = travel(Op.动态键程的起始行程, 'dynamicTravel', slot);
      mode.triggerModes = [0, 1, 2, 3].map((action) =>
        byte(Op.所有按键动态键程可选标志, 128 * action + slot),
      );
    }
    return mode;
  });
}
