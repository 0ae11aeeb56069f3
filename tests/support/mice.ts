import './simulatedHid';

import { deviceManager } from '#devices/deviceManager';
import type { MouseKey } from '#keys/actionCodes';
import type { ModelMouseOptions } from '#simulator/devices/deviceKinds';
import type { AppStore } from '#store';
import { controls, fastForwardUntil, macroOf, type SimulatedPage, simulator } from './simulatedPage';

/** Plugs in a mouse of the catalogue and waits until it has been read. */
export async function plugMouse(
  { store, deviceTaskMap }: SimulatedPage,
  model: string,
  connect: ModelMouseOptions['connect'] = 'usb',
) {
  const name = `${model}${connect}`;
  controls.plug(name, 'modelMouse', { model, connect });
  await deviceManager.autoConnect();
  const arrived = () =>
    store.getCurrentDeviceList().find(({ deviceType }) => deviceType.displayName === model);
  await fastForwardUntil(() => arrived() !== undefined && store.初始化设备列表.length === 0);
  const record = arrived()!;
  const dev = [...deviceTaskMap.values()].find((entry) => entry.dev.deviceType === record.deviceType)?.dev;
  if (dev?.type !== 'mouse' && dev?.type !== 'mousePan1080') throw new Error(`${model} is no mouse`);
  const mouse = simulator.mouse(connect === '24g' ? `${name}Mouse` : name);
  /** Commands sent to the mouse since the last call, with the check byte set to 0 and trailing zeros removed. */
  const commands = () =>
    mouse.log
      .splice(0)
      .filter(({ kind }) => kind !== 'get' && kind !== 'input')
      .map(({ bytes }) => bytes.with(7, 0))
      .map((frame) => frame.slice(0, frame.findLastIndex(Boolean) + 1));
  commands();
  return { name, record, dev, mouse, commands };
}

export function remapButton(store: AppStore, button: MouseKey, key: string): void {
  store.state_鼠标改键.当前选择的鼠标按键 = button;
  store.改键_组合键列表_全局 = [key];
  store.state_鼠标改键.设置改键('组合键');
}

/** Gives a button a macro that presses a key. */
export function bindMacro(store: AppStore, button: MouseKey, keyCode: string): void {
  const macro = macroOf(keyCode);
  store.宏列表 = [macro];
  store.currentSelectedMacro_键盘设置_宏设置 = macro;
  store.state_鼠标改键.当前选择的鼠标按键 = button;
  store.state_鼠标改键.设置改键('宏设置');
}
