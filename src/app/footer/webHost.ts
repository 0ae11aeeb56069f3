import { isDesktopBuild } from '#services/platform/desktop';
import build from '../../../company/build.json';

export const { webFooter: footerSettings, partner } = build;

/** A domain that is empty in the build settings matches no host, although every text includes ''. */
const isIn = (host: string, domain: string) => domain !== '' && host.includes(domain);

/** Returns the ICP filing line, which websites in China have to show. Unknown hosts show no footer links at all. */
export function filingLineOf(host: string, settings = footerSettings): string | undefined {
  if (isIn(host, settings.makerDomain)) return settings.makerFiling;
  const isOwn = isIn(host, settings.productDomain) || host === 'localhost' || isIn(host, '127.0.0.1');
  return isOwn ? settings.productFiling : undefined;
}

export const filingLine = isDesktopBuild ? undefined : filingLineOf(globalThis.location?.hostname ?? '');
