import build from '../../../company/build.json';

/** Links to other sites. The desktop edition opens them in the system's browser. */
export const ExternalLinks = {
  dynamicRgbDownloadUrl: build.links.dynamicRgbDownload,

  /** Public API, unused here. */
  getInstance() {
    return this;
  },
} as const;
