/*
 * Watches the model and the boot flag of the current device, and writes matching defaults into the
 * store when one of them changes.
 */
import { appStore } from '#store';
import { HomePageIndex, KeyboardPageSubpage, MagneticPanelSubpage } from '#store/navigation';
import { useEffectOn } from '#store/useEffectOn';

/** Resets key legends and pages when a device of another model becomes the current one. */
function adoptDevice(): void {
  appStore.shouldRerenderKeyboard = true;
  appStore.keyboardLanguage = appStore.getCurrentDevice().deviceType.other?.keyboardLanguageType ?? 'english';
  // Debugging keeps its own page, and the subpages stay as they are.
  if (appStore.debug) {
    appStore.currentHomePageIndex = appStore.debugPage;
    return;
  }
  appStore.currentHomePageIndex = HomePageIndex.键盘设置页;
  appStore.current键盘设置页SubpageIndex = KeyboardPageSubpage.自定义按键;
  appStore.current磁轴设置SubpageIndex = MagneticPanelSubpage.行程设置;
}

export function useDeviceDefaults(): void {
  const { id, isBoot } = appStore.getCurrentDevice().deviceType;
  // Two devices with the same `id` count as one model, so swapping them keeps the open page.
  useEffectOn(id, adoptDevice);
  // This only opens the recovery page. When `isBoot` becomes false again, the flag stays set here.
  useEffectOn(isBoot, () => {
    if (isBoot) appStore.isShowDeviceRecoveryPage = true;
  });
  useEffectOn(undefined, () => {
    appStore.keyboardState = appStore.createKeyboardState();
  });
}
