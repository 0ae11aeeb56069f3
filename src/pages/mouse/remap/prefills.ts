import { functionNameOfCell, MouseKey, MouseKeyCodes, mouseFunctionKeys } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { hidCodeMapHtmlCode } from '#keys/keyTable';
import type { MouseRemapState } from '#store/mouse/remap';
import { describeMouseKeyConfig } from '#ui/mouse/labels';

/** The mouse buttons that a fire key can press, by their icons. */
export const firedButtons = [
  ['鼠标左键', MouseKey.Left],
  ['鼠标右键', MouseKey.Right],
  ['鼠标前进', MouseKey.Forward],
  ['鼠标后退', MouseKey.Back],
  ['鼠标滚轮点击', MouseKey.Middle],
] as const;

/** The settings of a fire key; the defaults for any other action. */
export function fireChoiceOf(config: KeyConfig | undefined): MouseRemapState['火力键'] {
  const label = config && describeMouseKeyConfig(config.original, config);
  // Check the text: recoil toggles have a `value`, too.
  const [, code = 0, 间隔 = 50, 次数 = 50] = (label?.text === '火力' && label.value) || [];
  const key = hidCodeMapHtmlCode(code);
  const fired = key ? undefined : firedButtons.find(([, button]) => MouseKeyCodes[button][2] === code);
  return { 选中的按键: key ?? null, 选中的鼠标按键: fired?.[1] ?? null, 间隔, 次数 };
}

/** Returns what the function tab shows as chosen for an action: an offered function, or a mouse function. */
export function functionChoiceOf(
  config: KeyConfig | undefined,
  offered: readonly string[],
): [name: string | null, button: MouseKey | null] {
  if (config?.type === 'ConfigFunction') return [offered.includes(config.key) ? config.key : null, null];
  if (config?.type !== 'ConfigMouse') return [null, null];
  if (Object.values<MouseKey>(mouseFunctionKeys).includes(config.key)) return [null, config.key];
  // Saved configurations may contain DPI and other functions as a `MouseKey`: look up their function names.
  const name = functionNameOfCell(MouseKeyCodes[config.key]);
  return [name && offered.includes(name) ? name : null, null];
}
