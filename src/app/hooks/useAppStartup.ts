/*
 * Gathers the hooks that have to run for as long as the application is open, so that the calling
 * component needs a single call. Nearly all of them work through the store or by side effects.
 * Only the connection message is handed back, for the caller to pass on or show.
 */
import { Platform } from '#services/build/platform';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { useEffectOn } from '#store/useEffectOn';
import { useAddedDevice } from '../addDevice';
import { useCompatibilitySetting } from '../prompts/compatibilitySetting';
import { useServiceUpdateCheck } from '../prompts/serviceUpdate';
import { useAutoLanguageDetection } from './useAutoLanguageDetection';
import { useDeviceDefaults } from './useDeviceDefaults';
import { useIotConnectionMessage } from './useIotConnectionMessage';
import { useIotReconnectFailedToast } from './useIotReconnectFailedToast';
import { useLateServices } from './useLateServices';
import { useSessionUser } from './useSessionUser';
import { useSteadyFocus } from './useSteadyFocus';
import { useWelcomePageSwitch } from './useWelcomePageSwitch';

/** Returns a message if the local services can't be reached. */
export function useAppStartup(): string | undefined {
  // React matches hooks by the order of their calls, so none of these may become conditional or
  // follow an early return.
  useFrameRateRerender();
  useSteadyFocus();
  useIotReconnectFailedToast();
  const connectionMessage = useIotConnectionMessage();
  useAutoLanguageDetection();
  useCompatibilitySetting();
  useServiceUpdateCheck();
  useLateServices();
  useDeviceDefaults();
  useWelcomePageSwitch();
  useAddedDevice();
  useSessionUser();
  // The key stays undefined, so later renders don't repeat the check. Until it replies,
  // `isWin11System` keeps its earlier value.
  useEffectOn(undefined, async () => {
    appStore.isWin11System = await Platform.isWin11();
  });
  return connectionMessage;
}
