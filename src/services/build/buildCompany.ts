import build from '../../../company/build.json';
import { isDesktopBuild } from '../platform/desktop';

export { isDesktopBuild };

/** The company that this build is made for. */
export const BuildCompany = { currentCompany: build.currentCompany } as const;

/** The company id of the web edition that all companies share. */
export const webCompanyKey = 'vandry-web';

/** Hosts of the cloud services. */
export const buildHosts = build.hosts;

/** Companies whose models only the builds of such companies recognise. */
export const ExclusiveCompanies: readonly string[] =
  build.deviceSet === 'all-devices' ? [] : build.exclusiveCompanies;

export const isExclusiveCompanyBuild = ExclusiveCompanies.includes(BuildCompany.currentCompany);

/** Shown names of models that no build recognises. */
export const HiddenDisplayNames: ReadonlySet<string> = new Set(build.hiddenDisplayNames);

export const NoAiAssistantCompanies: ReadonlySet<string> = new Set(build.noAiAssistantCompanies);

/** The views of generated light effects keep the raw text of the reply to themselves. */
export const hideAiRawResponse = build.hideAiRawResponse;

/**
 * Address of a company's folder, relative to the page. The desktop edition carries one company and shows no
 * other, whatever device is connected.
 */
export function companyDir(company?: string): string {
  const shown = isDesktopBuild ? undefined : company;
  return `company/company_${shown ?? BuildCompany.currentCompany}`;
}

export const defaultLogoPath = `${companyDir()}/default_logo.png`;
