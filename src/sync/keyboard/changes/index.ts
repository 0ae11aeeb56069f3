import type { KeyEdit } from '../../waitingChanges';
import { fnKey } from './fnKey';
import { rewriteFnLayer } from './fnLayerRewrite';
import type { KeyChangeHandler } from './keyWork';
import { rewriteLayer } from './layerRewrite';
import { remap } from './remap';
import { restoreKeys } from './restore';
import { restoreFnKey } from './restoreFn';
import { snapPair } from './snapPair';
import { switchChange } from './switchChange';

export const changeHandlers: Readonly<Record<KeyEdit['type'], KeyChangeHandler>> = {
  改键: remap,
  fn键: fnKey,
  磁轴修改: switchChange,
  snap: snapPair,
  恢复按键: restoreKeys,
  恢复fn键: restoreFnKey,
  配置修改: rewriteLayer,
  fn配置修改: rewriteFnLayer,
};
