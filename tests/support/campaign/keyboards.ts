/*
 * Operates simulated keyboards at random and describes their state in two comparable ways. An
 * operation changes the page's store and returns the paths of the values that it asked for. Then
 * shown builds a plain object from the page's record, and held builds one of the same shape from
 * the simulated keyboard's memory, so both have to use the same codes, units and text forms.
 * Operations that depend on a selection or on form state set it before they call the store.
 */
import { expect } from 'vitest';
import type { DJ } from '#devices/dj';
import { cellAt } from '#keys/actionCodes';
import { configToMatrix, type KeyConfig } from '#keys/keyConfigs';
import type { MagneticSwitches } from '#simulator/devices/magneticSwitches';
import { isPaired } from '#store/keyData/bindings';
import { keyIdentity } from '#store/keyData/identity';
import { baseLayer, findConfig, fnLayer } from '#store/keyData/layers';
import { findMode, partnerOf, wantedModes } from '#sync/keyboard/switchModes';
import { type SimulatedPage, simulator, slotOf } from '../simulatedPage';
import type { DeviceUnderTest, Operation } from './deviceUnderTest';
import type { SeededRandom } from './seededRandom';

/** Only a few keys, so that several changes hit the same one. They lie on different pages of the device's tables. */
const keys = ['KeyA', 'KeyD', 'KeyB', 'KeyM', 'KeyP'];
/** Adds keys that are never changed, but are rewritten with every whole table. */
const watched = [...keys, 'KeyQ', 'Enter'];
/**
 * None of these is in `watched`, so a remapped key never looks like one with its default action.
 */
const targets = ['KeyX', 'KeyY', 'KeyZ'];
/**
 * In millimetres; `shown` and `held` compare them as whole hundredths, such as 120 for 1.2.
 */
const travels = [0.5, 1.2, 1.9, 3];
/** Switch types in the order of their codes. */
const switchTypes = ['高特', '磁玉', '磁玉pro', '磁玉gaming', '天王', '万磁王'];

/**
 * Selects one to three keys and returns their paths, such as "keys.KeyA". Callers append the part
 * that they change, or replace the prefix.
 */
function selectSeveral({ store, select }: SimulatedPage, random: SeededRandom): string[] {
  const chosen = random.several(keys, 1 + random.below(3));
  select(chosen[0]!);
  if (chosen.length > 1) store.当前选中按键_多键 = chosen;
  return chosen.map((key) => `keys.${key}`);
}

/**
 * Has to run while the layer flag is still set as it was for the change. An Fn key is a single
 * text in `shown`, but a key of the base layer is an object, whose actions are only one part.
 */
const actionOf = ({ store }: SimulatedPage, key: string) => [
  store.isFnLayer ? `fn.${key}` : `keys.${key}.actions`,
];

/**
 * Leaves out travels and rapid trigger: a new binding doesn't ask for these, so they count only if
 * the page shows a change.
 */
const bindingOf = (key: string) => ['actions', 'option', 'partner'].map((part) => `keys.${key}.${part}`);

/**
 * Resets the flag only after the operation has returned, because `actionOf` reads it to choose
 * between "fn." and "keys." paths.
 */
const onFnLayer =
  (operation: Operation): Operation =>
  (page, random, record) => {
    page.store.isFnLayer = true;
    const about = operation(page, random, record);
    page.store.isFnLayer = false;
    return about;
  };

const isFree = (record: DJ, key: string) => !isPaired(record, 'SnapKey', key);

/** Does nothing for a key that is half of a pair, because the page doesn't let the user bind it. */
const binding =
  (bind: (page: SimulatedPage, random: SeededRandom) => void): Operation =>
  (page, random, record) => {
    // The key is selected even if it turns out to be paired; then no path is returned, as nothing
    // was asked for.
    const key = random.pick(keys);
    page.select(key);
    if (!isFree(record, key)) return [];
    bind(page, random);
    return bindingOf(key);
  };

const remap: Operation = (page, random) => {
  const key = random.pick(keys);
  page.remap(key, random.pick(targets));
  return actionOf(page, key);
};

/**
 * The letters leave out the changed keys and the remapping targets, so the first key of a macro,
 * by which it is identified, can't be mistaken for either.
 */
const macro: Operation = (page, random) => {
  const key = random.pick(keys);
  page.bindMacro(key, `Key${random.pick([...'EFGHIJKLNORSTUVW'])}`);
  return actionOf(page, key);
};

/**
 * Returns no path: the ledger notices the new profile number by itself, and skips all other values
 * in a step that changes the layer.
 */
function chooseLayer({ store }: SimulatedPage, layer: number) {
  store.板载 = layer;
  return [];
}

/** Operations that every keyboard supports. */
export const keyOperations: Readonly<Record<string, Operation>> = {
  remap,
  macro,
  fnRemap: onFnLayer(remap),
  fnMacro: onFnLayer(macro),
  fnRestore: onFnLayer((page, random, record) => {
    const key = random.pick(keys);
    // Look this up before restoring, which may remove the configuration. If the key has none, or
    // the Fn layer isn't there, there is nothing to restore and nothing to expect.
    const isSet = findConfig(fnLayer(record)?.configs ?? [], keyIdentity(key)!) !== undefined;
    page.select(key);
    page.store.恢复按键_Fn层设置页();
    // Expect the factory value: until the layer is read back, the page shows a base layer's default.
    return isSet ? [{ restored: `fn.${key}` }] : [];
  }),
  disable: (page, random) => {
    const key = random.pick(keys);
    page.select(key);
    page.store.禁用按键();
    return actionOf(page, key);
  },
  restore: (page, random) => {
    const about = selectSeveral(page, random);
    page.store.恢复按键_键盘设置页();
    // Turns "keys.KeyA" back into "KeyA", because `bindingOf` adds the prefix itself.
    return about.flatMap((key) => bindingOf(key.replace('keys.', '')));
  },
  layer: (page, random) => chooseLayer(page, random.below(page.store.totalLayers)),
  // Changes one setting per step. The ranges are 2 to 10 for debounce and 600 to 1080 in steps of
  // 60 for sleep. A value may be drawn that is already set, so no path is returned.
  setting: ({ store }, random, { 其他设置, light }) => {
    const place = random.pick(['debounce', 'sleep.1', 'isSwapped', 'light']);
    if (place === 'debounce') 其他设置.debounce = 2 + random.below(9);
    if (place === 'sleep.1') store.setBluetoothDeepSleepTimeForDevice(600 + 60 * random.below(9));
    if (place === 'isSwapped') store.setWASDSwap(!store.getWASDSwap());
    if (place === 'light') light.lightType = random.pick(['LightWave', 'LightBreath']);
    return [];
  },
};

export const pairOperations: Readonly<Record<string, Operation>> = {
  pair: ({ store }, random, record) => {
    // Only free keys can form a new pair. After two pairs, one of the five keys is left, so the
    // second name is undefined and the operation does nothing.
    const [按键1, 按键2] = random.several(
      keys.filter((key) => isFree(record, key)),
      2,
    );
    if (!按键1 || !按键2) return [];
    Object.assign(store.state_高级键_SnapKey, { 按键1, 按键2 });
    store.同步到设备_高级键_SnapKey();
    return [按键1, 按键2].flatMap(bindingOf);
  },
  unbind: ({ store }, random) => {
    // The list is read at each call, since earlier steps may have added or ended bindings.
    const bindings = store.高级键_当前绑定项;
    if (bindings.length > 0) random.pick(bindings).removeKeyBindings();
    return [];
  },
};

const switchOperations: Readonly<Record<string, Operation>> = {
  travel: (page, random) => {
    const key = random.pick(keys);
    page.setTravel(key, random.pick(travels));
    // Index 0 is the pressing travel in the `travels` list of `shown`. A key with several
    // sublayers has an empty list there, so this path then matches nothing.
    return [`keys.${key}.travels.0`];
  },
  travels: (page, random) => {
    const about = selectSeveral(page, random);
    page.store.设置按下(random.pick(travels));
    return about.map((key) => `${key}.travels.0`);
  },
  rapidTrigger: (page, random) => {
    const about = selectSeveral(page, random);
    page.store.state_行程设置.RT按下_当前值 = random.pick([0.1, 0.5]);
    // Draws 1 and 2 turn rapid trigger on, and 0 turns it off. The travel has to be in the form
    // state before this call.
    page.store.设置RT(random.below(3) > 0);
    return about.map((key) => `${key}.rapidTrigger`);
  },
  switchType: (page, random) => {
    const about = selectSeveral(page, random);
    // Leaves out the first type, whose code is 0. The type has its own branch in `shown`, so the
    // returned path becomes "types.KeyA" instead of "keys.KeyA".
    page.store.轴体设置_当前选中轴体 = random.pick(switchTypes.slice(1));
    page.store.保存轴体设置();
    return about.map((key) => key.replace('keys', 'types'));
  },
  dks: binding(({ store }, random) => {
    // One key combination for each of the four sublayers that `subLayersOf` gives this option.
    store.state_高级键_动态键程.array_组合键 = [0, 1, 2, 3].map(() => [random.pick(targets)]);
    store.同步到设备_高级键_dks_组合键();
  }),
  toggle: binding(({ store }, random) => {
    store.state_高级键_切换开关.组合键 = [random.pick(targets)];
    store.同步到设备_高级键_长按连点_TGL();
  }),
};

/**
 * Values of the low seven bits in a key's mode byte. `shown` translates the record's option names
 * into these, to compare them with the device's bytes.
 */
const optionCodes = { normal: 0, dks: 2, mt: 3, tgl_hold: 4, tgl_dots: 5, snap: 7 };
/**
 * Number of actions that a key has with these option codes; with any other code it has one.
 */
const subLayersOf: Readonly<Record<number, number>> = { 2: 4, 3: 2 };
const lightCodes: Readonly<Record<string, number>> = {
  LightOff: 0,
  LightAlwaysOn: 1,
  LightBreath: 2,
  LightWave: 4,
};
const MACRO = 9;

const byKey = <T>(describe: (key: string) => T) =>
  Object.fromEntries(watched.map((key) => [key, describe(key)]));

/** Returns the action's bytes as text. A macro is identified by its first key: the record doesn't know its slot. */
function shownAction(key: string, config: KeyConfig | undefined): string {
  // A key without a configuration has its default action: its own code in the third byte, as the
  // device's factory table would hold it.
  if (!config) return `0 0 ${keyIdentity(key)?.original} 0`;
  if (config.type !== 'ConfigMacro') return configToMatrix(config).join(' ');
  const [first] = config.macro;
  return `macro ${first && 'value' in first ? first.value : 0}`;
}

/**
 * Parts that aren't in the record yet, such as an unread layer, stay undefined. The rate becomes
 * the device's code: 8000 reports per second give 0, and 1000 give 3.
 */
function shown(record: DJ) {
  const { KB改键设置, 其他设置, 磁轴, light } = record;
  const [layer, fn] = [baseLayer(record), fnLayer(record)];
  const modes = record.deviceType.magnetism ? wantedModes(record) : [];
  // Rounds, because multiplying decimal fractions can leave tiny errors that would fail an exact
  // comparison. A missing travel counts as 0.
  const hundredths = (millimetres = 0) => Math.round(100 * millimetres);
  return {
    profile: KB改键设置.当前按键层,
    debounce: 其他设置.debounce,
    rate: Math.log2(8000 / 其他设置.reportRate),
    sleep: [其他设置.sleepTime.time_bt, 其他设置.sleepTime.deepTime_bt],
    isSwapped: 磁轴.WASDSwap,
    light: lightCodes[light.lightType],
    fn: fn && byKey((key) => shownAction(key, findConfig(fn.configs, keyIdentity(key)!))),
    types: layer && byKey((key) => findMode(modes, keyIdentity(key)!)?.轴体),
    keys:
      layer &&
      byKey((key) => {
        const identity = keyIdentity(key)!;
        const mode = findMode(modes, identity);
        // A mode with sublayers brings a list of configurations; otherwise the key's single one
        // comes from the layer.
        const configs = mode?.configs ?? [findConfig(layer.configs, identity)];
        const actions = configs.map((config) => shownAction(key, config));
        if (!mode) return { actions };
        const partner = partnerOf(mode);
        return {
          actions,
          option: optionCodes[mode.option],
          travels: mode.configs ? [] : [mode.travel, mode.liftTravel, mode.deadZoneTravel].map(hundredths),
          rapidTrigger: mode.fire ? [mode.firePressTravel, mode.fireLiftTravel].map(hundredths) : [],
          partner: partner && keys.find((other) => keyIdentity(other)?.original === partner.original),
        };
      }),
  };
}

/** Where a simulated keyboard keeps a key, and how it stores a travel. */
export interface Memory {
  slotOf(key: string): number;
  hundredths(table: Uint8Array, slot: number, code: number): number;
}

/**
 * Reads the 16-bit number at an index, low byte first: the bytes 44 and 1 give 300.
 */
const word = (bytes: ArrayLike<number>, at: number) => bytes[2 * at]! + 256 * bytes[2 * at + 1]!;

/**
 * `told` replaces how slots are found and travels are decoded, for keyboards with another memory
 * layout. Everything else is read in the same way.
 */
function held(name: string, told?: Memory) {
  const keyboard = simulator.keyboard(name);
  const memory = told ?? { slotOf: (key: string) => slotOf(key, keyboard.factoryLayer), hundredths: word };
  const { settings, switches } = keyboard;
  const action = (layer: Uint8Array, key: string) => {
    const cell = cellAt([...layer], memory.slotOf(key));
    // The cell's third byte is the macro's slot, and the third byte of the stored macro is its
    // first key, which `shownAction` prints as well.
    return cell[0] === MACRO ? `macro ${keyboard.macro(cell[2])[2]}` : cell.join(' ');
  };
  return {
    profile: settings.profile,
    debounce: settings.debounce,
    rate: settings.rate,
    sleep: [word(settings.sleep, 0), word(settings.sleep, 2)],
    isSwapped: settings.options[4] === 1,
    light: settings.light[0],
    fn: byKey((key) => action(keyboard.fnLayer(0, 0), key)),
    // Accept any layer's type: one chosen on another layer is displayed, but only written with the key's next change.
    types: byKey((key) => {
      // The assertion on `switches` holds because the next line calls this only if the keyboard
      // has them.
      const onLayer = (layer: number) => switchTypes[switches!.table(252, layer)[memory.slotOf(key)]!];
      return switches && expect.toBeOneOf([0, 1, 2, 3].map(onLayer));
    }),
    keys: byKey((key) => {
      const slot = memory.slotOf(key);
      const mode = switches?.table(7)[slot] ?? 0;
      // The top bit of the mode byte stands for rapid trigger, the rest for the option: 135 is 128
      // + 7, a paired key with rapid trigger. Half a pair is reported as a normal key, because the
      // record can't express it; `hasHalfPair` detects it separately.
      const option = switches && isHalfPair(switches, slot) ? optionCodes.normal : mode & 127;
      const actions = Array.from({ length: subLayersOf[option] ?? 1 }, (_, subLayer) =>
        action(keyboard.layer(settings.profile, subLayer), key),
      );
      if (!switches) return { actions };
      // The order of the table codes below has to match the order of the travels in `shown`.
      const values = (...codes: number[]) =>
        codes.map((code) => memory.hundredths(switches.table(code), slot, code));
      return {
        actions,
        option,
        travels: option === 0 || option === 7 ? values(0, 1, 6) : [],
        rapidTrigger: mode > 127 ? values(2, 3) : [],
        partner:
          option === 7 ? keys.find((other) => memory.slotOf(other) === switches.table(9)[slot]) : undefined,
      };
    }),
  };
}

/** Whether a key is paired with a key that isn't paired with it. */
function isHalfPair(switches: MagneticSwitches, slot: number): boolean {
  const [modes, partners] = [switches.table(7), switches.table(9)];
  const isBound = (key: number) => (modes[key]! & 127) === optionCodes.snap;
  const partner = partners[slot]!;
  // If slot 4 names 9 as its partner, slot 9 must be in a pair too and name 4. Otherwise slot 4 is
  // half a pair.
  return isBound(slot) && !(isBound(partner) && partners[partner] === slot);
}

/**
 * Checks all slots of the table, not just the watched keys. A keyboard without magnetic switches
 * has no pairs, so the result is false.
 */
function hasHalfPair(name: string): boolean {
  const { switches } = simulator.keyboard(name);
  return switches?.table(7).some((_, slot) => isHalfPair(switches, slot)) ?? false;
}

/** Shared by all keyboards of the campaign; the YC500 ones override `held`, because they store travels differently. */
export const commonKeyboard = {
  id: 9999,
  beside: ['keyboard'],
  operations: { ...keyOperations, ...pairOperations, ...switchOperations },
  handSwitches: { profile: 4, rate: 7, light: 3 },
  perLayer: { keys: 'keys', settings: [] },
  shown,
  held,
  isTorn: hasHalfPair,
  chooseLayer,
} satisfies Omit<DeviceUnderTest, 'plug'>;
