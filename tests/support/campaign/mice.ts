/*
 * Describes a simulated mouse as a device for random tests, with its operations and two views of
 * its state. Operations change the page's record or store and return paths only for buttons and
 * recoil tables. As with keyboards, shown derives its result from the record and held from the
 * mouse's memory, in the same form. The two mouse families store their settings differently, which
 * settingsOf evens out, while the rest is read through methods that both have.
 */
import type { DJ } from '#devices/dj';
import { hidToMatrix, MouseKey } from '#keys/actionCodes';
import { configToMatrix, type KeyConfig } from '#keys/keyConfigs';
import { word } from '#simulator/devices/bytes';
import type { ModelMouseOptions } from '#simulator/devices/deviceKinds';
import { Ch585Mouse } from '#simulator/devices/mice/ch585';
import { mouseModel } from '#simulator/devices/mice/models';
import type { VirtualMouse } from '#simulator/devices/mice/mouse';
import { Pan1080Mouse } from '#simulator/devices/mice/pan1080';
import { baseLayer, findConfig } from '#store/keyData/layers';
import { bindMacro, remapButton } from '../mice';
import { type SimulatedPage, simulator } from '../simulatedPage';
import type { DeviceUnderTest, Operation } from './deviceUnderTest';
import type { SeededRandom } from './seededRandom';

const buttons = [MouseKey.Middle, MouseKey.Forward, MouseKey.Back, MouseKey.SCROLLDOWN];
/**
 * Slots of `buttons` in the device's memory, matched by position: the middle button is in slot 2,
 * scrolling down in slot 15. Change both lists together.
 */
const slots = [2, 3, 4, 15];
const guns = [0, 1, 15];
/**
 * Has to contain every rate that the `rate` operation picks, as `shown` gives undefined for
 * others.
 */
const rateCodes: Readonly<Record<number, number>> = { 1000: 1, 500: 2, 250: 4, 125: 8 };
/**
 * The position in this list is the effect's code on the device, so the order matters:
 * "LightBreath" is compared as 2.
 */
const effects: DJ['light']['lightType'][] = ['LightOff', 'LightAlwaysOn', 'LightBreath'];
const MACRO = 9;

/**
 * Returns the button's path even if the drawn action is the one it already had, so the device has
 * to hold it in any case.
 */
const onButton =
  (change: (page: SimulatedPage, random: SeededRandom, button: MouseKey) => void): Operation =>
  (page, random) => {
    const button = random.pick(buttons);
    change(page, random, button);
    return [`buttons.${button}`];
  };

function chooseLayer({ store }: SimulatedPage, layer: number) {
  store.getCurrentDevice().KB改键设置.当前按键层 = layer;
  return [];
}

const operations: Readonly<Record<string, Operation>> = {
  remap: onButton(({ store }, random, button) =>
    remapButton(store, button, random.pick(['KeyX', 'KeyY', 'KeyZ'])),
  ),
  macro: onButton(({ store }, random, button) =>
    bindMacro(store, button, random.pick(['KeyA', 'KeyB', 'KeyC'])),
  ),
  disableOrRestore: onButton(({ store: { state_鼠标改键: state } }, random, button) => {
    // Select the button first: the calls below take no button and work on the current selection.
    state.当前选择的鼠标按键 = button;
    if (random.below(2)) state.设置改键('禁用按键');
    else state.恢复改键();
  }),
  profile: (page, random) => chooseLayer(page, random.below(3)),
  rate: (_page, random, { 其他设置 }) => {
    其他设置.reportRate = random.pick([125, 250, 500, 1000]);
    return [];
  },
  dpi: (_page, random, { 鼠标设置 }) => {
    // Either changes the value of one of the first three stages, to 100 to 3000 in steps of 100,
    // or makes that stage the current one. A stage that the record lacks is skipped.
    const at = random.below(3);
    const stage = 鼠标设置.dpiList[at];
    if (stage && random.below(2)) stage.x = 100 * (1 + random.below(30));
    else if (stage) 鼠标设置.currentDpiIndex = at;
    return [];
  },
  setting: (_page, random, { 其他设置, 鼠标设置, light }) => {
    const place = random.pick(['debounce', 'sleep', 'line', 'light']);
    if (place === 'debounce') 其他设置.debounce = 2 + random.below(9);
    if (place === 'sleep') 其他设置.sleepTime.time_24 = 300 + random.below(9);
    if (place === 'line') 鼠标设置.直线修正 = !鼠标设置.直线修正;
    if (place === 'light') light.lightType = random.pick(effects);
    return [];
  },
  gun: (_page, random, { 鼠标设置 }) => {
    // A table that the record doesn't have can't be changed, so nothing is asked for.
    const table = 鼠标设置.枪械信息[random.pick(guns)];
    if (!table) return [];
    // In one of four cases, requests all tables just before the change, so that reading and
    // writing come close together.
    if (random.below(4) === 0) 鼠标设置.读取所有枪械信息事件 = 'start_开始调用';
    // The delay is at least 1, because `held` takes a delay byte of 0 for an unused step.
    const step = { delay: 1 + random.below(255), x: -3, y: 4 };
    // Covers an empty table, a short one and a long one. All steps are the same object, so
    // changing one would change them all.
    table.values = Array.from({ length: random.pick([0, 2, 40]) }, () => step);
    鼠标设置.state_同步枪械信息到设备 = { gunIndex: table.index, 事件: 'start_开始调用' };
    return [`guns.${table.index}`];
  },
};

/**
 * Passes the position along with the name, which `held` needs to look up the button's slot.
 */
const byName = <Name extends number, T>(names: readonly Name[], describe: (name: Name, at: number) => T) =>
  Object.fromEntries(names.map((name, at) => [name, describe(name, at)]));

/**
 * Returns the action's bytes as text. A macro is identified by its first key. The key comes from the device's memory if
 * the record knows only the macro's slot, and for a PAN1080 after use on another computer.
 */
function shownAction(
  original: MouseKey,
  config: KeyConfig | undefined,
  mouse: VirtualMouse,
  wasElsewhere: boolean,
): string {
  // A button without a configuration has its default action, derived from its own code.
  if (config?.type !== 'ConfigMacro')
    return (config ? configToMatrix(config) : hidToMatrix(original)).join(' ');
  const isOnlySlotKnown = wasElsewhere && mouse instanceof Pan1080Mouse && config.macroIndex !== undefined;
  // Ignoring the record's macro leaves `first` undefined, so the next line reads the key from the
  // mouse. The same happens if the macro is empty.
  const [first] = isOnlySlotKnown ? [] : config.macro;
  return `macro ${first && 'value' in first ? first.value : mouse.macro(config.macroIndex!)[2]}`;
}

/**
 * Of each recoil step only the delay is compared. A table missing from the record counts as empty,
 * like one in the device without any delays.
 */
function shown(record: DJ, device: string, wasElsewhere = false) {
  const { KB改键设置, 其他设置, 鼠标设置, light } = record;
  const layer = baseLayer(record);
  return {
    profile: KB改键设置.当前按键层,
    debounce: 其他设置.debounce,
    sleep: 其他设置.sleepTime.time_24,
    line: Number(鼠标设置.直线修正),
    rate: rateCodes[其他设置.reportRate],
    light: effects.indexOf(light.lightType),
    dpi: 鼠标设置.currentDpiIndex,
    stages: 鼠标设置.dpiList.map(({ x }) => x),
    buttons:
      layer &&
      byName(buttons, (original) =>
        shownAction(
          original,
          findConfig(layer.configs, { original, index: 0 }),
          simulator.mouse(device),
          wasElsewhere,
        ),
      ),
    guns: byName(guns, (gun) => 鼠标设置.枪械信息[gun]?.values.map(({ delay }) => delay) ?? []),
  };
}

function settingsOf(mouse: unknown) {
  if (mouse instanceof Ch585Mouse) {
    // This family keeps each setting under the number of the command that sets it.
    const [debounce, sleep, line] = [4, 6, 18].map((command) => mouse.values.get(command));
    return { debounce, sleep, line, light: mouse.light[1] };
  }
  if (!(mouse instanceof Pan1080Mouse)) throw new Error('No mouse of a known family');
  const { block } = mouse;
  // This family keeps all settings in one block of bytes. Sleep takes a word, since values from
  // 300 don't fit into one byte.
  return { debounce: block[10], sleep: word(block, 44), line: block[53], light: block[24] };
}

/**
 * Recoil steps take three bytes each, with the delay first. So every third byte is kept if it
 * isn't 0, and two steps with delay 7 give [7, 7].
 */
function held(device: string) {
  const mouse = simulator.mouse(device);
  return {
    ...settingsOf(mouse),
    profile: mouse.profile,
    rate: mouse.rateCode,
    dpi: mouse.dpiOf().stage,
    stages: mouse.dpiValues(),
    buttons: byName(buttons, (_, at) => {
      const cell = mouse.cell(slots[at]!);
      return cell[0] === MACRO ? `macro ${mouse.macro(cell[2]!)[2]}` : cell.join(' ');
    }),
    guns: byName(guns, (gun) => [...mouse.recoilTable(gun)].filter((byte, at) => at % 3 === 0 && byte > 0)),
  };
}

/** The model must have a light and its family's usual buttons. */
export function mouseSubject(model: string, connect: ModelMouseOptions['connect']): DeviceUnderTest {
  // With "24g", this name belongs to the receiver that is plugged in, and the mouse behind it has
  // "Mouse" appended. Otherwise both names are the same.
  const name = `${model}${connect}`;
  const device = connect === '24g' ? `${name}Mouse` : name;
  return {
    plug: [name, 'modelMouse', { model, connect, bringsStagesLate: true, hidesEventName: true }],
    ...(connect === '24g' && { device }),
    id: mouseModel(model)!.id,
    beside: ['keyboard'],
    operations,
    handSwitches: { profile: 3, rate: 4, light: 3, dpi: 3 },
    perLayer: { keys: 'buttons', settings: ['rate', 'dpi', 'stages'] },
    // Adds the simulated mouse's name, because `shownAction` may have to look up a macro's key in
    // its memory.
    shown: (record, wasElsewhere) => shown(record, device, wasElsewhere),
    held,
    open: ({ store }) => {
      store.state_鼠标改键.当前选择鼠标功能 = '压枪';
    },
    chooseLayer,
  };
}
