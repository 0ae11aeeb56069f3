import type { DJ } from '#devices/dj';
import { hidToMatrix, MouseKey } from '#keys/actionCodes';
import { configToMatrix } from '#keys/keyConfigs';
import { word } from '#simulator/devices/bytes';
import type { ModelMouseOptions } from '#simulator/devices/deviceKinds';
import { Ch585Mouse } from '#simulator/devices/mice/ch585';
import { mouseModel } from '#simulator/devices/mice/models';
import { Pan1080Mouse } from '#simulator/devices/mice/pan1080';
import { baseLayer, configOf } from '#store/keyData/layers';
import { postKeyChange } from '#store/keyData/pendingChanges';
import { bindMacro, remapButton } from '../mice';
import { simulator } from '../syncEngine';
import type { Operation, Subject } from './run';

const buttons = [MouseKey.Middle, MouseKey.Forward, MouseKey.Back, MouseKey.SCROLLDOWN];
const slots = [2, 3, 4, 15];
const guns = [0, 1, 15];
const rateCodes: Readonly<Record<number, number>> = { 1000: 1, 500: 2, 250: 4, 125: 8 };
const effects = ['LightOff', 'LightAlwaysOn', 'LightBreath'];
const MACRO = 9;

const operations: Readonly<Record<string, Operation>> = {
  remap: ({ store }, dice) => remapButton(store, dice.pick(buttons), dice.pick(['KeyX', 'KeyY', 'KeyZ'])),
  macro: ({ store }, dice) => bindMacro(store, dice.pick(buttons), dice.pick(['KeyA', 'KeyB', 'KeyC'])),
  disableOrRestore: ({ store: { state_鼠标改键: state } }, dice) => {
    state.当前选择的鼠标按键 = dice.pick(buttons);
    if (dice.below(2)) state.设置改键('禁用按键');
    else state.恢复改键();
  },
  wholeLayer: (_page, _dice, record) => {
    if (baseLayer(record)) postKeyChange(record, '配置修改', []);
  },
  profile: (_page, dice, { KB改键设置 }) => Object.assign(KB改键设置, { 当前按键层: dice.below(3) }),
  rate: (_page, dice, { 其他设置 }) =>
    Object.assign(其他设置, { reportRate: dice.pick([125, 250, 500, 1000]) }),
  dpi: (_page, dice, { 鼠标设置 }) => {
    const stage = 鼠标设置.dpiList[dice.below(3)];
    if (stage && dice.below(2)) stage.x = 100 * (1 + dice.below(30));
    else if (stage) 鼠标设置.currentDpiIndex = dice.below(3);
  },
  setting: (_page, dice, { 其他设置, 鼠标设置, light }) =>
    dice.pick<() => unknown>([
      () => Object.assign(其他设置, { debounce: 2 + dice.below(9) }),
      () => Object.assign(其他设置.sleepTime, { time_24: 300 + dice.below(9) }),
      () => Object.assign(鼠标设置, { 直线修正: !鼠标设置.直线修正 }),
      () => Object.assign(light, { lightType: dice.pick(effects) }),
    ])(),
  gun: (_page, dice, { 鼠标设置 }) => {
    const table = 鼠标设置.枪械信息[dice.pick(guns)];
    if (!table) return;
    if (dice.below(4) === 0) 鼠标设置.读取所有枪械信息事件 = 'start_开始调用';
    const step = { delay: 1 + dice.below(255), x: -3, y: 4 };
    table.values = Array.from({ length: dice.pick([0, 2, 40]) }, () => step);
    鼠标设置.state_同步枪械信息到设备 = { gunIndex: table.index, 事件: 'start_开始调用' };
  },
  readOrReset: ({ store }, dice) => (dice.below(2) ? store.读取设备配置() : store.恢复出厂设置()),
};

/** A macro key that was read from the mouse shows only its slot: whatever that holds is right. */
function shown(record: DJ, device: string) {
  const { 其他设置, 鼠标设置, light } = record;
  const layer = baseLayer(record);
  return {
    profile: layer?.profile,
    settings: [其他设置.debounce, 其他设置.sleepTime.time_24, Number(鼠标设置.直线修正)],
    rate: rateCodes[其他设置.reportRate],
    effect: effects.indexOf(light.lightType),
    dpi: [鼠标设置.currentDpiIndex, 鼠标设置.dpiList.map(({ x }) => x)],
    buttons: buttons.map((original) => {
      const config = configOf(layer?.configs ?? [], { original, index: 0 });
      const cell = config ? configToMatrix(config) : hidToMatrix(original);
      if (config?.type !== 'ConfigMacro') return cell;
      const [first] = config.macro;
      return [...cell, first && 'value' in first ? first.value : simulator.mouse(device).macro(cell[2])[2]];
    }),
    guns: guns.map((gun) => 鼠标设置.枪械信息[gun]?.values.map(({ delay }) => delay) ?? []),
  };
}

function settingsOf(mouse: unknown) {
  if (mouse instanceof Ch585Mouse) {
    return { settings: [4, 6, 18].map((command) => mouse.values.get(command)), effect: mouse.light[1] };
  }
  if (!(mouse instanceof Pan1080Mouse)) throw new Error('No mouse of a known family');
  const { block } = mouse;
  return { settings: [block[10], word(block, 44), block[53]], effect: block[24] };
}

function held(device: string) {
  const mouse = simulator.mouse(device);
  return {
    ...settingsOf(mouse),
    profile: mouse.profile,
    rate: mouse.rateCode,
    dpi: [mouse.dpiOf().stage, mouse.dpiValues()],
    buttons: slots
      .map((slot) => mouse.cell(slot))
      .map((cell) => (cell[0] === MACRO ? [...cell, mouse.macro(cell[2]!)[2]] : cell)),
    guns: guns.map((gun) => [...mouse.recoilTable(gun)].filter((byte, at) => at % 3 === 0 && byte > 0)),
  };
}

/** A mouse with a light and the family's buttons. */
export function mouseSubject(model: string, connect: ModelMouseOptions['connect']): Subject {
  const name = `${model}${connect}`;
  const device = connect === '24g' ? `${name}Mouse` : name;
  return {
    plug: [name, 'modelMouse', { model, connect }],
    ...(connect === '24g' && { device }),
    id: mouseModel(model)!.id,
    beside: ['keyboard'],
    operations,
    handSwitches: { profile: 3, rate: 4, light: 3, dpi: 3 },
    shown: (record) => shown(record, device),
    held,
    chooseLayer: ({ store }, layer) => {
      store.getCurrentDevice().KB改键设置.当前按键层 = layer;
    },
  };
}
