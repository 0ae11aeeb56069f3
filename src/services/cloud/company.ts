import { BuildCompany, isDesktopBuild, isExclusiveCompanyBuild, webCompanyKey } from '../build/buildCompany';

/** False for the web edition that all companies share. */
export const hasOwnCommunity = isDesktopBuild || isExclusiveCompanyBuild;

/** Company that is sent with cloud requests and stored with saved works. */
export const companyKey: string = hasOwnCommunity ? BuildCompany.currentCompany : webCompanyKey;
