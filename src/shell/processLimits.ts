import { realpath } from 'node:fs/promises';
import { basename, dirname, isAbsolute, join, relative, resolve, sep } from 'node:path';
import { servicePorts } from '#services/platform/ports';
import type { ProcessTools } from '#services/platform/shellBridge';

export interface ServiceFolders {
  /** The services as delivered with the application. */
  delivered: string;
  /** The copy in the user-data folder, from which they run. */
  workingCopy: string;
}

/**
 * The process tools as the page gets them: enough to keep the local services running, and nothing else of the
 * computer. What is out of bounds answers like a failure.
 */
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
      // A link is deleted itself, not what it points to.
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
 * The real place of a path that lies in one of the folders, both as it is written and once links are followed; else
 * undefined. Only that place has been checked, so callers use it in place of the path.
 */
export async function resolveWithin(path: unknown, folders: string[]): Promise<string | undefined> {
  // The text comes first: merely looking at a path such as \\host\share makes the system sign in to that host.
  // After a link, ".." leads somewhere else than the path suggests.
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

/** The real place of a path; what doesn't exist yet lies below its real parent. */
async function resolveLinks(path: string): Promise<string> {
  try {
    return await realpath(path);
  } catch {
    const parent = dirname(path);
    return parent === path ? path : join(await resolveLinks(parent), basename(path));
  }
}
