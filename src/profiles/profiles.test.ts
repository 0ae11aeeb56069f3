/*
 * Checks every keyboard profile against the text it came from, its catalogue row, its picture and
 * a simulated keyboard. The raw texts are read beside the parsed profiles, because the parser
 * drops the numbers of keys and actions that they state. A few tests look at all profiles
 * together; the rest run once for each profile.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { SupportedDevices } from '#devices/catalogue';
import { decodeSwitchType, encodeSwitchType } from '#devices/switches';
import { cellAt, type KeyActionCode, type KeyMatrix, matrixToHid } from '#keys/actionCodes';
import { matrixToConfigs } from '#keys/keyConfigs';
import { hidCodeMapHtmlCode } from '#keys/keyTable';
import { getKeyLegendTable } from '#keys/legends';
import { CommonKbVd5088 } from '#protocol/vd5088/commonKbVd5088';
import { deviceKinds } from '#simulator/devices/deviceKinds';
import { connectKeyboard, fastForward } from '#tests/support/deviceClass';
import { connectedModel } from '#tests/support/keyboardModel';
import { allProfiles } from './families';
import { findVd5088Device } from './finders';
import { loadKeyboardUiInfo } from './layouts';
import { handMadeLayouts } from './layouts/handMade';
import { keyNamesOf } from './layouts/keyNames';
import type { KeyboardProfile } from './loader';

/**
 * `eager` makes the texts available while the tests are being declared. The mice are left out,
 * since their text has another format.
 */
const files = import.meta.glob<{ profiles: string }>(['./data/*/*.ts', '!**/mice.ts'], { eager: true });
/** The text of each profile in the data files, and its chip, which is the name of the folder. */
const sources = Object.entries(files).flatMap(([path, { profiles }]) =>
  profiles
    .split(/\n(?=\S+ keys=)/)
    .slice(1)
    .map((text) => ({ id: text.split(' ')[0]!, text, chip: path.split('/')[2]! })),
);

/**
 * Awaited here, because `describe.each` needs the list before any test runs.
 */
const profiles = await allProfiles();

// With fake timers, delays only pass when a test moves the clock, hence `fastForward` around the
// calls to a device.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const cells = (layer: KeyMatrix) =>
  Array.from({ length: layer.length / 4 }, (_, slot) => cellAt(layer, slot));
/**
 * Counts slots with at least one byte other than zero, so the filler "-" isn't counted.
 */
const filled = (layer: KeyMatrix) => cells(layer).filter((cell) => cell.some(Boolean)).length;

/** Keys whose place depends on the country. */
const wanderers = /^(Backslash|IntlRo|IntlBackslash)(_index1)?$/;
/** Keyboards whose slots are one row too high from Backspace on. */
const isRaised = new Set(['Kb75_07', 'Kb87C_04']);

it('all data belong to a known family, and every model has a device ID of its own', () => {
  // Sorted lists are compared, not sets, so a profile that occurs twice on one side fails too.
  expect(sources.map(({ id }) => id).sort()).toEqual(profiles.map(({ id }) => id).sort());
  const holders = (deviceId: number) => SupportedDevices.filter(({ id }) => id === deviceId).length;
  // Anything but one is a fault: 0 means that the catalogue has no row for the profile, 2 that two
  // rows share the device ID.
  expect(profiles.filter(({ deviceId }) => holders(deviceId) !== 1).map(({ id }) => id)).toEqual([]);
  // Only the universal devices are listed twice: for the maker, and for the company of this build.
  const doubled = SupportedDevices.map(({ id }) => id).filter((id) => holders(id) > 1);
  expect(new Set(doubled)).toEqual(new Set([9997, 9998, 9999]));
});

it('Fn and the arrow keys lower the brightness wherever they raise it', () => {
  const hasFn = ({ base, fn }: KeyboardProfile, key: string, action: string) =>
    cellAt(fn, keyNamesOf(base).indexOf(key)).join() === action;
  // The two answers only have to be equal: a keyboard with neither action passes, one with just
  // one of them doesn't.
  const faults = profiles.filter(
    (profile) => hasFn(profile, 'ArrowUp', '13,2,1,0') !== hasFn(profile, 'ArrowDown', '13,2,2,0'),
  );
  expect(faults.map(({ id }) => id)).toEqual([]);
});

it('the simulated keyboard without a model has the keys that the application expects', async () => {
  const { name } = SupportedDevices.find(({ id }) => id === 9999)!;
  const { device, board } = await connectKeyboard(CommonKbVd5088, deviceKinds.magneticKeyboard());
  expect(await findVd5088Device({ ...device.deviceType, name })).toMatchObject({
    defaultMatrix: [...board.layer(0)],
    defaultFnMatrix: [...board.fnLayer(0, 0)],
  });
});

describe.each(profiles.map((profile) => [profile.id, profile] as const))('%s', (id, profile) => {
  const entry = SupportedDevices.find((entry) => entry.id === profile.deviceId)!;
  const sourceOf = (name: string) => sources.find((source) => source.id === name)!;

  it('is complete', () => {
    // A keyboard with `same=` has no layers in its own text, so the numbers are taken from the
    // text of the one it names. This follows one step only: `same=` has to name a keyboard that
    // has its own layers.
    const { text, chip } = sourceOf(/ same=(\S+)/.exec(sourceOf(id).text)?.[1] ?? id);
    // Finds the number after a space or "=": "68" for `keys=68`, "3" for `fn 3: Escape Backquote`,
    // and undefined if the word is missing.
    const stated = (word: string) => new RegExp(`\\s${word}[ =](\\d+)`).exec(text)?.[1];
    const { base, fn, mac, ios } = profile;
    for (const [name, layer] of Object.entries({ keys: base, fn, mac, ios })) {
      // Both sides are undefined if the keyboard has no such layer. Otherwise the layer needs 128
      // slots of 4 bytes, 512 in all, and the stated number of filled ones; a layer without a
      // number fails.
      expect(layer && [layer.length, `${filled(layer)}`], name).toEqual(stated(name) && [512, stated(name)]);
    }
    // This is the action of the Fn key.
    expect(cells(base).filter((cell) => cell.join() === '10,1,0,0')).toHaveLength(
      Number(stated('fnKeys') ?? 1),
    );
    expect(entry.name).toBe(chip + id);
    // A misspelt word would go unnoticed: the keyboard would get English legends, a picture made from its keys, or
    // another switch type than the chosen one.
    const { caps, layout } = profile.options;
    if (caps) expect(getKeyLegendTable(caps), caps).not.toBe(getKeyLegendTable());
    if (layout) expect(Object.keys(handMadeLayouts)).toContain(layout);
    const switches = entry.other?.supportedSwitchTypes ?? [];
    expect(switches.map((type) => decodeSwitchType(encodeSwitchType(type)))).toEqual(switches);
  });

  it('has a place of its own in the picture for every key', async () => {
    const { layout, width, height } = (await loadKeyboardUiInfo(entry.keyLayout))!;
    const slots = keyNamesOf(profile.base);
    const names = slots.filter((name) => name !== undefined);
    const isNamed = (cell: KeyActionCode) => hidCodeMapHtmlCode(matrixToHid(cell)) !== undefined;
    // Every cell with a known key name must have received a name, so no key is dropped from the
    // comparison with the picture.
    expect(names).toHaveLength(cells(profile.base).filter(isNamed).length);
    const withoutKey = entry.other?.nonModifiableKnobKeyCodes ?? [];
    // The picture may also have knob positions that can't be changed and have no slot. Property
    // names are unique, so a name that two slots share makes the second list longer and fails.
    expect(Object.keys(layout).sort()).toEqual([...names, ...withoutKey].sort());

    const slotOf = (name: string) => slots.indexOf(name);
    // T is right of R, so a distance of 6 slots means that slots run down columns of six rows.
    // Keyboards numbered in another way skip the check of rows.
    const isByColumn = slotOf('KeyT') - slotOf('KeyR') === 6;
    // Slot 26 is in row 2, as 26 % 6 = 2; on a raised keyboard it counts as row 3 if it isn't
    // before Backspace.
    const rowOf = (slot: number) => (slot % 6) + (isRaised.has(id) && slot >= slotOf('Backspace') ? 1 : 0);
    for (const name of isByColumn ? names.filter((name) => wanderers.test(name)) : []) {
      // Rows are 46 units apart in the picture: a key that is 92 lower than R is two rows below
      // it.
      const rowsBelowR = (layout[name]!.y - layout['KeyR']!.y) / 46;
      expect(rowsBelowR, name).toBe(rowOf(slotOf(name)) - rowOf(slotOf('KeyR')));
    }

    const places = Object.entries(layout);
    const faults = places.flatMap(([name, key], i) => {
      const [right, bottom] = [key.x + key.width, key.y + key.height];
      // Only later keys are compared, so each pair is reported once. Keys may touch: one that ends
      // at x = 50 doesn't cover one that starts there.
      const covered = places
        .slice(i + 1)
        .filter(
          ([, { x, y, width, height }]) => x < right && key.x < x + width && y < bottom && key.y < y + height,
        );
      return [
        ...(key.width >= 17 && key.height >= 40 ? [] : [`${name} is too small`]),
        ...(key.x >= 1 && key.y >= 0 && right <= width && bottom < height ? [] : [`${name} is outside`]),
        ...(key.type === 'knob' || key.displayText?.[0] ? [] : [`${name} has no legend`]),
        ...covered.map(([other]) => `${name} covers ${other}`),
      ];
    });
    expect(faults).toEqual([]);
  });

  it('reads after a reset what its class knows without reading', async () => {
    const { device } = await connectedModel(id);
    await fastForward(device.reset());
    // An empty list means that the base layer has no changed keys after the reset.
    expect(await fastForward(device.getKeyConfig(0, 0))).toEqual([]);
    const factory = {
      win: device.defaultFnMatrix,
      mac: device.defaultFnMacMatrix,
      ios: device.defaultFnIosMatrix,
    };
    // Only the systems in the row's `fnSysLayer` are read; its keys have to be among those of
    // `factory`.
    for (const system of Object.keys(entry.fnSysLayer!) as (keyof typeof factory)[]) {
      const known = matrixToConfigs(device.defaultMatrix, factory[system], 'keyboard');
      expect(await fastForward(device.getFnKeyConfig(0, system)), system).toEqual(known);
    }
  });
});
