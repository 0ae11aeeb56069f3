import { BuildCompany, isDesktopBuild, isExclusiveCompanyBuild, webCompanyKey } from '../build/buildCompany';

/** False for the web edition that all companies share. */
export const hasOwnCommunity = isDesktopBuild || isExclusiveCompanyBuild;

/** The company that cloud requests and saved works carry. */
export const companyKey: string = hasOwnCommunity ? BuildCompany.currentCompany : webCompanyKey;
