import { LocalStore } from '#base/localStore';
import { tryAwait } from '#base/waiting';
import { compareIotManagerVersion } from '#services/iot/version';
import { notify } from '#services/notify';
import { isDesktopBuild } from '#services/platform/desktop';
import { type AppStore, appStore } from '#store';
import { useEffectOn } from '#store/useEffectOn';

const muteKey = LocalStore.WebLoaclKey.DISABLE_DOWNLOAD_IOT_PROMPT_TIME;
const muteTime = 30 * 24 * 3600 * 1000;

/**
 * Hides automatic offers to update the local services for 30 days, or shows them again. Offers to install missing
 * services always appear.
 */
export const muteUpdatePrompt = (isMuted: boolean) =>
  isMuted ? LocalStore.setLocalStorage(muteKey, Date.now()) : LocalStore.removeLocalStorage(muteKey);

export const isUpdatePromptMuted = (now = Date.now()) =>
  now - (Number(LocalStore.getLocalStorage(muteKey)) || 0) <= muteTime;

/** Returns "1.2.3" for "v1.2.3", and undefined for texts with anything but numbers and points. */
const numbersOf = (version = '') => /^v?(\d+(?:\.\d+)*)$/i.exec(version.trim())?.[1];

export async function compareServices(
  store: Pick<AppStore, 'getClientWebIotManagerVersion' | 'getServerWebIotManagerVersion'> = appStore,
): Promise<'missing' | 'unknown' | 'latest' | 'outdated'> {
  const installed = await store.getClientWebIotManagerVersion();
  if (!installed) return 'missing';
  const [newest] = await tryAwait(store.getServerWebIotManagerVersion());
  const [own, offered] = [installed, newest].map(numbersOf);
  if (!own || !offered) return 'unknown';
  return compareIotManagerVersion(own, offered) < 0 ? 'outdated' : 'latest';
}

export function offerServiceUpdate(): void {
  appStore.iotPromptType = '版本低';
  appStore.showDownloadIotPrompt = true;
}

/** Checks for newer local services at the user's request, and shows the result. */
export async function checkIotUpdate(): Promise<void> {
  switch (await compareServices()) {
    case 'missing':
      appStore.iotPromptType = '无iot';
      appStore.showInstallIotGuide = true;
      break;
    case 'unknown':
      notify('error', '获取不到版本');
      break;
    case 'latest':
      notify('info', '当前IOT版本为最新无需升级');
      break;
    case 'outdated':
      notify('info', '未检测到IOT或IOT版本过低');
      offerServiceUpdate();
  }
}

/** Offers newer local services in the web edition. The desktop edition installs them itself. */
export function useServiceUpdateCheck(): void {
  // Wait for the services: starting them closes an earlier offer.
  const isStarted = appStore.isOpenedIot === 'success';
  useEffectOn(`${isStarted} ${appStore.showJumpToOldDriverModal}`, async () => {
    if (isDesktopBuild || !isStarted || isUpdatePromptMuted()) return;
    if ((await compareServices()) === 'outdated') offerServiceUpdate();
  });
}
