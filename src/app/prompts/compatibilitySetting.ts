import { LocalStore } from '#base/localStore';
import { appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';

const key = LocalStore.WebLoaclKey.DISABLE_COMPATIBILITY_PROMOPT;

/** Turns notifications about unsupported devices off, or on again. */
export const disableCompatibilityPrompt = (isDisabled: boolean) =>
  LocalStore.setLocalStorage(key, isDisabled);

/** Keeps a copy of the setting in the store, because views read it at every redraw. */
export function useCompatibilitySetting(): void {
  useEffectOn(undefined, () => {
    const follow = ({ detail }: WindowEventMap['local-storage-update']) => {
      if (detail.key === key) appStore.isCompatibilityPromptDisabled = detail.value === true;
    };
    appStore.isCompatibilityPromptDisabled = LocalStore.getLocalStorage(key) === true;
    window.addEventListener('local-storage-update', follow);
    return () => window.removeEventListener('local-storage-update', follow);
  });
}
