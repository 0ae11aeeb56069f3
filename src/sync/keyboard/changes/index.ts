/*
 * Maps each type of key edit to its handler. The Record type makes type checking fail if a type
 * has no entry.
 */
import type { KeyEdit } from '../../pendingEdits';
import { fnKey } from './fnKey';
import { rewriteFnLayer } from './fnLayerRewrite';
import type { KeyChangeHandler } from './keyWriteJob';
import { rewriteLayer } from './layerRewrite';
import { remap } from './remap';
import { restoreFnKey } from './restoreFn';
import { snapPair } from './snapPair';
import { settleKeys } from './switchWrites';

export const changeHandlers: Readonly<Record<KeyEdit['type'], KeyChangeHandler>> = {
  改键: remap,
  fn键: fnKey,
  磁轴修改: (job) => settleKeys(job),
  snap: snapPair,
  // The flag makes writeMode send all switch settings of a single key, not only the changed ones.
  恢复按键: (job) => settleKeys(job, true),
  恢复fn键: restoreFnKey,
  配置修改: rewriteLayer,
  fn配置修改: rewriteFnLayer,
};
