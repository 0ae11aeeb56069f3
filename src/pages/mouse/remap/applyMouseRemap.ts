import { getString } from '#i18n/text';
import { MouseKey } from '#keys/actionCodes';
import type { UiMacroType } from '#keys/macro';
import { notify } from '#services/notify';
import type { AppStore } from '#store';
import type { MouseRemapKind } from '#store/mouse/remap';
import { hasUnsavedGun } from './guns';

/** Returns true, and shows a message, for the wheel with the mode "play while pressed": a turn has no release. */
export function refusesPlayMode(button: MouseKey | null, mode: UiMacroType): boolean {
  const isRefused = mode === '按下播放' && (button === MouseKey.SCROLLUP || button === MouseKey.SCROLLDOWN);
  if (isRefused) notify('error', '鼠标滚轮向上滚轮向下禁止设置按下播放方式的宏');
  return isRefused;
}

function chosenKind(store: AppStore): MouseRemapKind | false {
  const { 当前选择鼠标功能: tab, 火力键: fire, 压枪键: recoil } = store.state_鼠标改键;
  switch (tab) {
    case '组合键':
      return store.改键_组合键列表_全局.length > 0 && '组合键';
    case '宏设置':
      return store.currentSelectedMacro_键盘设置_宏设置.id !== '' && '宏设置';
    case '功能':
      return store.改键_选中的特殊按键 !== null ? '功能键' : store.改键_选中的鼠标按键 !== null && '鼠标按键';
    case '其他':
      return (fire.选中的按键 ?? fire.选中的鼠标按键) !== null && '火力键';
    case '压枪':
      return recoil.压枪键索引 !== -1 && '压枪键';
  }
}

/** Assigns the action that is chosen on the current tab to the selected button. */
export function applyMouseRemap(store: AppStore): void {
  const state = store.state_鼠标改键;
  const button = state.当前选择的鼠标按键;
  if (button === null) return;
  const kind = chosenKind(store);
  if (kind === '宏设置' && refusesPlayMode(button, store.currentSelectedMacro_键盘设置_宏设置.type)) return;
  if (kind === '压枪键' && hasUnsavedGun(store.getCurrentDevice(), state.压枪键)) {
    alert(getString('检测到当前枪械未保存请同步或取消修改再设置按键'));
    return;
  }
  if (kind) state.设置改键(kind);
  else notify('error', '请选择需要设置的功能或按键');
}
