import { SerialQueue } from '#base/serialQueue';
import { pollUntil } from '#base/waiting';
import type { DJ } from '#devices/dj';
import { lacksEvents } from '#keys/keyConfigs';
import { notify } from '#services/notify';
import { ConfigLibrary } from '#works/configLibrary';
import { isConfigFor } from '#works/kinds';
import { Library } from '#works/library';
import { authorOf, newSharedConfig } from '#works/sharedConfig';
import { uniqueTitle } from '#works/titles';
import type { AppStore } from '../index';
import { chosenRate, modelOf, storedFnLayer, storedLayer } from './storedLayers';

interface SaveRequest {
  title: string;
  description: string;
  layer: number;
  isFn: boolean;
}

/** Runs one save at a time: titles have to be unique, and a device reads only one layer at a time. */
const queue = new SerialQueue();

/** Maximum time for reading a layer, in milliseconds: enough for 50 long macros by radio. */
const READING_TIME = 180_000;

/** Whether a mouse's macros, or the whole layer, haven't been read yet. Macros are read only when needed. */
const lacksMacros = (record: DJ, layer: number) =>
  record.deviceType.type === 'mouse' && storedLayer(record, layer).value?.some(lacksEvents) !== false;

/**
 * Lets the sync engine read what is missing or possibly stale in the cached layer. Returns false if that fails for a
 * keyboard; a mouse's configuration can be saved without macros.
 */
async function completeLayer(record: DJ, profile: number, isFn: boolean): Promise<boolean> {
  const isKeyboard = record.deviceType.type === 'keyboard';
  if (!isKeyboard && !lacksMacros(record, profile)) return true;
  const request = Object.assign(record.layerReadRequest, { profile, isFn, isCertain: false });
  request.事件 = 'start_开始调用';
  await pollUntil(() => request.事件 === 'none_调用结束' || record.isAway, READING_TIME);
  request.事件 = 'none_调用结束';
  return !isKeyboard || request.isCertain;
}

export const saveLayer = (store: AppStore, record: DJ, request: SaveRequest): Promise<void> =>
  queue.run(() => save(store, record, request));

async function save(store: AppStore, record: DJ, request: SaveRequest): Promise<void> {
  const { deviceType } = record;
  const { title, description, layer, isFn } = request;
  if (deviceType.id === undefined) return;
  if (!(await completeLayer(record, layer, isFn))) return notify('error', '保存失败');
  const localId = crypto.randomUUID();
  const config = newSharedConfig({
    localId,
    ...(isFn ? storedFnLayer : storedLayer)(record, layer),
    // Fn configurations include the switch settings of a base layer, although these are never applied.
    ...(isFn && { magnetismModes: storedLayer(record, store.layerToShare).magnetismModes }),
    reportRate: chosenRate(record, layer),
    deviceType: modelOf(record),
    fn: isFn,
    user: authorOf(store.currentUser),
  });
  if (!config.value) return notify('error', '保存失败');
  const isWithoutMacros = lacksMacros(record, layer);
  const others = (await Library.entries('config')).filter((work) => isConfigFor(deviceType.type, work));
  config.name = uniqueTitle(
    title,
    others.map((work) => work.title),
  );
  if (!(await ConfigLibrary.saveConfig(config, deviceType, description))) return notify('error', '保存失败');
  store.localConfigId = localId;
  notify('success', '保存配置成功');
  if (isWithoutMacros) notify('warning', '鼠标中的宏无法读取，未包含在配置中');
}
