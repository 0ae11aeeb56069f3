import build from '../../../company/build.json';

/** Outside pages that the application leads to. The desktop process opens them in the system's browser. */
export const ExternalLinks = { dynamicRgbDownloadUrl: build.links.dynamicRgbDownload } as const;
