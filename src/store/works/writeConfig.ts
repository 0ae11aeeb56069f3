import { importWithRetry } from '#base/importWithRetry';
import { pollUntil } from '#base/waiting';
import type { DJ } from '#devices/dj';
import { type KeyConfig, lacksEvents } from '#keys/keyConfigs';
import { loadProfileOfModel } from '#profiles/families';
import { notify } from '#services/notify';
import { fnChanges } from '#works/fnChanges';
import { Library } from '#works/library';
import { readConfig } from '#works/readers/index';
import type { SharedConfig } from '#works/sharedConfig';
import { appliedLayer, type SwitchLimits } from '#works/switchSettings';
import type { AppStore } from '../index';
import { fitBindings } from '../keyData/bindings';
import { keyName } from '../keyData/identity';
import { baseLayer, findConfig, fnLayer, upsertConfig } from '../keyData/layers';
import { enqueueKeyChange } from '../keyData/pendingChanges';
import { plainTravel } from '../keyData/travel';
import { DEFAULT_RAPID_TRIGGER, MAX_RAPID_TRIGGER } from '../magneticPageStates';
import { isOfModel } from './storedLayers';

export interface ConfigWriteResult {
  errCode: number;
  errMsg: string;
}

const results = {
  posted: { errCode: 0, errMsg: '配置写入成功' },
  emptyLibrary: { errCode: 1, errMsg: '配置不存在' },
  noSuchWork: { errCode: 2, errMsg: 'localImageLikeConfigItem 不存在' },
  unreadable: { errCode: 4, errMsg: 'config 不存在' },
  noDevice: { errCode: 5, errMsg: 'device 不存在' },
  noLayer: { errCode: 6, errMsg: 'currentLayerConfigs 不存在' },
} as const satisfies Record<string, ConfigWriteResult>;

/** Returns the limits of the travel page. */
function switchLimits(store: AppStore, record: DJ): SwitchLimits {
  const page = store.createState_行程设置();
  return {
    travel: [page.按下行程最小值, page.按下行程最大值],
    deadZone: [page.死区最小值, page.死区最大值],
    rapidTrigger: [page.按下行程步进, MAX_RAPID_TRIGGER],
    defaultRapidTrigger: DEFAULT_RAPID_TRIGGER,
    step: store.defaultStepForCurrentDevice,
    plain: plainTravel(record),
  };
}

/** Keeps the current action of mouse buttons whose macro was saved without events: writing it would erase the macro. */
const sparingMacros = (configs: readonly KeyConfig[], current: readonly KeyConfig[]): KeyConfig[] =>
  configs.flatMap((config) => (lacksEvents(config) ? (findConfig(current, config) ?? []) : config));

/**
 * Returns what the user has changed on an Fn layer from another model or Fn system, since its factory keys don't fit
 * here. Returns undefined if the layer can be replaced as a whole, or if the other model's factory keys are unknown.
 */
async function fnChangesFor(record: DJ, config: SharedConfig) {
  const { fnSysLayer = {} } = record.deviceType;
  const isOwn = isOfModel(record, config);
  if (isOwn && Object.keys(fnSysLayer).length < 2) return undefined;
  const { name = '' } = (isOwn ? record : config).deviceType ?? {};
  const profile = await importWithRetry(() => loadProfileOfModel(name));
  return profile && fnChanges(config.value ?? [], profile, isOwn ? record.KB改键设置.当前Fn系统 : undefined);
}

/**
 * Applies a stored configuration to the current layer and queues the change for the device. If `errCode` isn't 0,
 * nothing has changed and `onOutcome` is never called.
 */
export async function writeConfig(
  store: AppStore,
  record: DJ,
  id: string,
  onOutcome?: (isWritten: boolean) => void,
): Promise<ConfigWriteResult> {
  const { 当前按键层: profile } = record.KB改键设置;
  const isCurrent = () => record.isOnline && record === store.getCurrentDevice();
  const works = await Library.entries('config');
  if (works.length === 0) return results.emptyLibrary;
  const work = works.find((one) => one.id === id);
  if (!work) return results.noSuchWork;
  const config = readConfig(await Library.dataOf('config', work));
  if (!config) return results.unreadable;
  const wanted = config.fn ? await fnChangesFor(record, config) : undefined;
  // Wait until the current layer has been read: the user may just have switched layers on the keyboard itself.
  const isReadingOver = () => record.layerLoading === 'none_调用结束' || record.isSleep || !isCurrent();
  if (!config.fn && !isReadingOver()) {
    store.isLoading = true;
    await pollUntil(isReadingOver, Number.POSITIVE_INFINITY);
    store.isLoading = false;
  }
  // Meanwhile the device may have disconnected or switched its layer, or the user may have chosen another device.
  if (!isCurrent()) return results.noDevice;
  const layer = config.fn ? fnLayer(record) : baseLayer(record);
  if (!layer || (!config.fn && layer.profile !== profile)) return results.noLayer;

  // Skip system keys, which the Fn page doesn't change either. If no other changes are left, report a failure.
  const changes = wanted?.filter((change) => !store.系统按键.has(keyName(change) ?? ''));
  if (wanted?.length && !changes?.length) return results.noLayer;

  if (changes) for (const change of changes) upsertConfig(layer.configs, change);
  else if (config.fn) layer.configs = config.value ?? [];
  else {
    const { configs, settings, snapKeys } = appliedLayer(
      config,
      record.磁轴.所有按键,
      switchLimits(store, record),
    );
    layer.configs = record.deviceType.type === 'mouse' ? sparingMacros(configs, layer.configs) : configs;
    record.磁轴.所有按键 = settings;
    record.磁轴.snapKeys = snapKeys;
    record.磁轴.mdsKeys = [];
    fitBindings(record, layer);
  }
  const { reportRate = 0 } = config;
  const hasRate =
    config.deviceType?.id === record.deviceType.id && store.reportRateOptionList.includes(reportRate);
  const type = config.fn ? 'fn配置修改' : '配置修改';
  const keys = changes?.flatMap((change) => keyName(change) ?? []) ?? [];
  enqueueKeyChange(record, changes ? 'fn键' : type, keys, (isWritten) => {
    if (isWritten && hasRate) record.其他设置.reportRate = reportRate;
    onOutcome?.(isWritten);
  });
  return results.posted;
}

export async function writeAndTell(store: AppStore, record: DJ, id: string): Promise<void> {
  store.isWriteConfigStarted = true;
  const { errCode, errMsg } = await writeConfig(store, record, id, (isWritten) => {
    store.isWriteConfigStarted = false;
    // If the write failed, the sync engine has already shown a message.
    if (isWritten) notify('success', '写入成功');
  });
  if (errCode === 0) return;
  store.isWriteConfigStarted = false;
  console.warn(`[Works] ${errMsg}`);
  notify('error', '写入失败');
}
