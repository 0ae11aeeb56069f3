import { Turns } from '#base/turns';
import type { DJ } from '#devices/dj';
import { ConfigLibrary } from '#works/configLibrary';
import { isConfigFor } from '#works/kinds';
import { Library } from '#works/library';
import { authorOf, newSharedConfig } from '#works/sharedConfig';
import { uniqueTitle } from '#works/titles';
import type { AppStore } from '../index';
import { modelOf, storedFnLayer, storedLayer } from './storedLayers';
import { tell } from './tell';

interface SaveRequest {
  title: string;
  description: string;
  layer: number;
  isFn: boolean;
}

/** Two saves at once would both find a title free. */
const turns = new Turns();

/** Keeps a layer of the device in the library. */
export async function saveLayer(store: AppStore, record: DJ, request: SaveRequest): Promise<void> {
  const { deviceType } = record;
  const { title, description, layer, isFn } = request;
  if (deviceType.id === undefined) return;
  const localId = crypto.randomUUID();
  const config = newSharedConfig({
    localId,
    ...(isFn ? storedFnLayer : storedLayer)(record, layer),
    // Fn configurations carry those of a base layer, although they are never applied.
    ...(isFn && { magnetismModes: storedLayer(record, store.layerToShare).magnetismModes }),
    reportRate: record.其他设置.reportRate,
    deviceType: modelOf(record),
    fn: isFn,
    user: authorOf(store.currentUser),
  });
  const save = async () => {
    const others = (await Library.list('config')).filter((work) => isConfigFor(deviceType.type, work));
    const name = uniqueTitle(
      title,
      others.map((work) => work.title),
    );
    return ConfigLibrary.saveConfig({ ...config, name }, deviceType, description);
  };
  if (!config.value || !(await turns.take(save))) return tell('error', '保存失败');
  store.localConfigId = localId;
  tell('success', '保存配置成功');
}
