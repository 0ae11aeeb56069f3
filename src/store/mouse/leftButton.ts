import { MouseKey } from '#keys/actionCodes';
import { type KeyConfig, type KeyIdentity, samePhysicalKey } from '#keys/keyConfigs';
import { findConfig } from '../keyData/layers';

const leftButton: KeyIdentity = { original: MouseKey.Left, index: 0 };

const clicksLeft = (config: KeyConfig) => config.type === 'ConfigMouse' && config.key === MouseKey.Left;

/** Whether the mouse can left-click with this complete layer. Buttons that aren't in it keep their default function. */
export const hasLeftClick = (configs: readonly KeyConfig[]): boolean =>
  configs.some(clicksLeft) || !findConfig(configs, leftButton);

/** Whether the mouse can still left-click once this button does something else. */
export function keepsLeftClick(configs: readonly KeyConfig[], button: KeyIdentity): boolean {
  if (configs.some((config) => clicksLeft(config) && !samePhysicalKey(config, button))) return true;
  if (samePhysicalKey(button, leftButton)) return false;
  const own = findConfig(configs, button);
  return !(own && clicksLeft(own) && findConfig(configs, leftButton));
}
