/*
 * Lists the saved light effects for the current device's model and writes a chosen one by its kind
 * and stored data.
 */
import type { WorkEntry } from '#services/kv/items';
import { appStore } from '#store';
import { lightKindOf } from '#works/kinds';
import { Library } from '#works/library';
import { readLightPreview } from '#works/readers/light';
import { WorksTable } from './WorksTable';

const write = (work: WorkEntry) =>
  appStore.handleWriteLightEffect(lightKindOf(work), Library.dataOf('light', work));

/**
 * The fallback 0 still filters; undefined would list the works of every model.
 */
export const MyLightWorksTable = () => (
  <WorksTable
    shelf="light"
    headers={{ picture: '灯光', title: '灯效名称' }}
    deviceId={appStore.getCurrentDeviceId() ?? 0}
    previewOf={readLightPreview}
    onWrite={write}
  />
);
