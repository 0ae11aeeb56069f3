// Addresses of the cloud services, for both the page and the desktop process.

import build from '../../../company/build.json';

export type CloudService = 'community' | 'communityFiles' | 'version' | 'download' | 'account';

export type CloudBases = Record<CloudService, string>;

/** Origin of the simulated cloud in the builds of `npm start` and the tests; undefined in a release. */
const cloudStandIn: string | undefined = import.meta.env?.VITE_CLOUD_STAND_IN;

/** Desktop builds and exclusive companies have their own accounts and community; all other web builds share theirs. */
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

/** The cloud servers reject the desktop page's origin (CORS), so the desktop process relays requests to these paths. */
export const relayBases: CloudBases = {
  community: '/cloud/community',
  communityFiles: '/cloud/communityFiles',
  version: '/cloud/version',
  download: '/cloud/download',
  account: '/cloud/account',
};

/** Header that carries the stored session cookie to the relay: a page can't set "Cookie" itself. */
export const storedCookieHeader = 'x-stored-cookie';

/** Builds a file's address from path segments sent by a server; undefined if they name no file below `base`. */
export function fileAddress(base: string, names: string[]): string | undefined {
  if (!names.at(-1) || names.includes('.') || names.includes('..')) return undefined;
  try {
    return [base, ...names.map(encodeURIComponent)].join('/');
  } catch {
    // `encodeURIComponent` throws for half of a surrogate pair.
    return undefined;
  }
}
