import { realpath } from 'node:fs/promises';
import { basename, dirname, isAbsolute, join, relative, resolve, sep } from 'node:path';
import { servicePorts } from '#services/platform/ports';
import type { ProcessTools } from '#services/platform/shellBridge';

export interface ServiceFolders {
  /** The services as delivered with the application. */
  delivered: string;
  /** The copy in the user-data folder, from which the services run. */
  workingCopy: string;
}

/** Restricts the page's process tools to the folders and ports of the local services. All other calls fail. */
export function limitProcessTools(
  tools: ProcessTools,
  { delivered, workingCopy }: ServiceFolders,
  ports: readonly number[] = Object.values(servicePorts),
): ProcessTools {
  const inCopy = (path: string) => resolveWithin(path, [workingCopy]);

  async function withProgram<T>(path: string, use: (real: string) => Promise<T>): Promise<T | undefined> {
    const real = await resolveWithin(path, [delivered, workingCopy]);
    return real === undefined ? undefined : use(real);
  }

  async function fromDelivered<T>(
    source: string,
    target: string,
    use: (source: string, target: string) => Promise<T>,
  ): Promise<T | undefined> {
    const [from, to] = [await resolveWithin(source, [delivered]), await inCopy(target)];
    return from === undefined || to === undefined ? undefined : use(from, to);
  }

  return {
    killProcessOnPortUsingCommandLine: async (port) =>
      ports.includes(port) && tools.killProcessOnPortUsingCommandLine(port),
    isProcessRunning: async (port) => ports.includes(port) && tools.isProcessRunning(port),
    openExeWithShell: async (path) => (await withProgram(path, tools.openExeWithShell)) ?? false,
    openExe: async (path, options) =>
      (await withProgram(path, (real) => tools.openExe(real, options))) ?? false,
    copyFile: (source, target) => fromDelivered(source, target, tools.copyFile),
    copyResource: (source, target) => fromDelivered(source, target, tools.copyResource),
    async deleteResource(path) {
      if ((await inCopy(path)) === undefined) return;
      // Resolve links in the parent folder only: a link is deleted itself, not its target.
      await tools.deleteResource(join(await resolveLinks(dirname(path)), basename(path)));
    },
    async createFolder(path) {
      const real = await inCopy(path);
      return real !== undefined && tools.createFolder(real);
    },
    checkFilesConsistency: async (source, target) =>
      (await fromDelivered(source, target, tools.checkFilesConsistency)) ?? false,
    getExeVersion: (path) => withProgram(path, tools.getExeVersion),
  };
}

/**
 * Resolves all links in a path. Returns undefined if the path or the result is outside of `folders`. Callers have to
 * use the result, since only that was checked.
 */
export async function resolveWithin(path: unknown, folders: string[]): Promise<string | undefined> {
  // Check the text before accessing the path: the mere access to \\host\share makes Windows sign in to that host.
  // Reject "..": after a link, it leads to another folder than the text suggests.
  if (typeof path !== 'string' || !isAbsolute(path) || path.split(/[\\/]/).includes('..')) return undefined;
  const folder = folders.find((one) => contains(one, path));
  if (folder === undefined) return undefined;
  const real = await resolveLinks(resolve(path));
  return contains(await resolveLinks(resolve(folder)), real) ? real : undefined;
}

function contains(folder: string, path: string): boolean {
  const below = relative(folder, path);
  return below !== '..' && !below.startsWith(`..${sep}`) && !isAbsolute(below);
}

/** Resolves all links in a path. The last parts of the path needn't exist yet. */
async function resolveLinks(path: string): Promise<string> {
  try {
    return await realpath(path);
  } catch {
    const parent = dirname(path);
    return parent === path ? path : join(await resolveLinks(parent), basename(path));
  }
}
