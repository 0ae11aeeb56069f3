// Where the cloud's services are. The page and the desktop process both need to know.

import build from '../../../company/build.json';

export type CloudService = 'community' | 'communityFiles' | 'version' | 'download' | 'account';

export type CloudBases = Record<CloudService, string>;

/** Origin of the cloud's stand-in in the builds of `npm start` and the tests; undefined in a release. */
const cloudStandIn: string | undefined = import.meta.env?.VITE_CLOUD_STAND_IN;

/** Desktop builds and exclusive companies have their own accounts and community; other web builds share one. */
export function cloudBases(hasOwnCommunity: boolean, standIn = cloudStandIn): CloudBases {
  const { hosts } = build;
  const at = (host: string, port: number) => standIn ?? `https://${host}:${port}`;
  const community = at(hasOwnCommunity ? hosts.community : hosts.web, 3816);
  const version = at(hosts.version, 3816);
  return {
    community: `${community}/api/v2`,
    communityFiles: `${community}/download/bit_image_file`,
    version: `${version}/api/v2`,
    download: `${version}/download`,
    account: `${at(hasOwnCommunity ? hosts.account : hosts.web, 3814)}/v1`,
  };
}

/** The servers don't answer the desktop page's origin, so it asks the desktop process at these paths of its own. */
export const relayBases: CloudBases = {
  community: '/cloud/community',
  communityFiles: '/cloud/communityFiles',
  version: '/cloud/version',
  download: '/cloud/download',
  account: '/cloud/account',
};

/** A page can't set "Cookie": the relay takes the stored session from this header. */
export const storedCookieHeader = 'x-stored-cookie';

/** The address of a file by the names on its path, which a server gave; undefined when it would lead out of the base. */
export function fileAddress(base: string, names: string[]): string | undefined {
  if (!names.at(-1) || names.includes('.') || names.includes('..')) return undefined;
  try {
    return [base, ...names.map(encodeURIComponent)].join('/');
  } catch {
    // Half of a surrogate pair can't be encoded.
    return undefined;
  }
}
