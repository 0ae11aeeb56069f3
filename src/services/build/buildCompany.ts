import build from '../../../company/build.json';
import { isDesktopBuild } from '../platform/desktop';

export { isDesktopBuild };

export const BuildCompany = { currentCompany: build.currentCompany } as const;

/** The company id of the web edition that all companies share. */
export const webCompanyKey = 'vandry-web';

export const buildHosts = build.hosts;

/** Models of these companies are recognised only by builds for one of these companies. */
export const ExclusiveCompanies: readonly string[] =
  build.deviceSet === 'all-devices' ? [] : build.exclusiveCompanies;

export const isExclusiveCompanyBuild = ExclusiveCompanies.includes(BuildCompany.currentCompany);

/** Display names of models that no build recognises. */
export const HiddenDisplayNames: ReadonlySet<string> = new Set(build.hiddenDisplayNames);

export const NoAiAssistantCompanies: ReadonlySet<string> = new Set(build.noAiAssistantCompanies);

/** Whether the page hides the AI service's raw reply when it generates a light effect. */
export const hideAiRawResponse = build.hideAiRawResponse;

/**
 * Returns the path of a company's folder, relative to the page. The desktop edition always uses its own company's
 * folder, whatever device is connected.
 */
export function companyDir(company?: string): string {
  const shown = isDesktopBuild ? undefined : company;
  return `company/company_${shown ?? BuildCompany.currentCompany}`;
}

export const defaultLogoPath = `${companyDir()}/default_logo.png`;
