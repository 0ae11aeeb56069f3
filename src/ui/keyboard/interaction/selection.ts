import { isOldMagneticVersion } from '#devices/firmware';
import { appStore } from '#store';
import { KeyboardPageSubpage } from '#store/navigation';

export const isOldMagneticFirmware = (): boolean =>
  isOldMagneticVersion(appStore.getCurrentDevice().deviceType);

const pagesWithoutKnobs: ReadonlySet<number> = new Set([
  KeyboardPageSubpage.高级设置,
  KeyboardPageSubpage.高级设置_Nomag,
  KeyboardPageSubpage.磁轴设置,
]);

/** Knobs have no switches, so the pages for magnetic switches and advanced keys ignore them. */
export const isLockedKnob = (key: string): boolean =>
  pagesWithoutKnobs.has(appStore.current键盘设置页SubpageIndex) && appStore.knobKeyCodes.includes(key);

/** While the user drags a travel slider, the keys ignore the pointer, even if it crosses them. */
export const isPointerTaken = (): boolean => appStore.state_行程设置.is滚动行程滚轮;

/** In the fixed modes of old firmware, all keys have the same travels, so no key can be selected to change its own. */
const isSelectionLocked = (): boolean =>
  appStore.current键盘设置页SubpageIndex === KeyboardPageSubpage.磁轴设置 &&
  isOldMagneticFirmware() &&
  appStore.getCurrentDevice().磁轴.磁轴键盘模式 !== 'custom';

export function toggleKeySelection(key: string, primary: boolean): void {
  const cell = appStore.keyboardState.keys[key];
  if (!primary || !cell || isSelectionLocked() || isLockedKnob(key) || isPointerTaken()) return;
  const isSingle = appStore.按键选择方式 === '单选';
  const others = isSingle ? [] : appStore.当前选中按键_多键.filter((other) => other !== key);

  if (cell.isSelected) {
    cell.isSelected = false;
    if (appStore.当前选中按键_单键 === key) appStore.当前选中按键_单键 = null;
    appStore.当前选中按键_多键 = others;
    appStore.改键_显示高亮 = false;
    return;
  }
  if (isSingle) appStore.reset_键盘_选中状态();
  cell.isSelected = true;
  appStore.当前选中按键_单键 = key;
  appStore.当前选中按键_多键 = isSingle ? [] : [...others, key];
  if (!isSingle) return;
  appStore.改键_显示高亮 = true;
  appStore.取消高亮_高级键_首页_选择按键();
}
