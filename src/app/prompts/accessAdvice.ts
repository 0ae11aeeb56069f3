import { getString } from '#i18n/text';
import { localAccess } from '#services/localAccess';

/** Returns what the user has to do in the browser so that the page can reach the local services, if anything. */
export function accessAdvice(): string | undefined {
  if (localAccess.isBlocked) return getString('浏览器不允许访问本机服务');
  return localAccess.isWaitingForPrompt ? getString('浏览器询问是否允许访问本机服务') : undefined;
}
