import { isDesktopBuild } from '#services/platform/desktop';
import build from '../../../company/build.json';

export const { webFooter: footerSettings, partner } = build;

/** A domain that a build leaves empty matches no host. */
const isIn = (host: string, domain: string) => domain !== '' && host.includes(domain);

/** The filing line for a host of the maker; undefined for every other host, which gets no footer. */
export function filingLineOf(host: string, settings = footerSettings): string | undefined {
  if (isIn(host, settings.makerDomain)) return settings.makerFiling;
  const isOwn = isIn(host, settings.productDomain) || host === 'localhost' || isIn(host, '127.0.0.1');
  return isOwn ? settings.productFiling : undefined;
}

export const filingLine = isDesktopBuild ? undefined : filingLineOf(globalThis.location?.hostname ?? '');
