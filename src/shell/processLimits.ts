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
  const inCopy = (path: string) => isWithin(path, [workingCopy]);
  const inEither = (path: string) => isWithin(path, [delivered, workingCopy]);
  const mayCopy = async (source: string, target: string) =>
    (await isWithin(source, [delivered])) && (await inCopy(target));

  return {
    killProcessOnPortUsingCommandLine: async (port) =>
      ports.includes(port) && tools.killProcessOnPortUsingCommandLine(port),
    isProcessRunning: async (port) => ports.includes(port) && tools.isProcessRunning(port),
    openExeWithShell: async (path) => (await inEither(path)) && tools.openExeWithShell(path),
    openExe: async (path, options) => (await inEither(path)) && tools.openExe(path, options),
    copyFile: async (source, target) => {
      if (await mayCopy(source, target)) await tools.copyFile(source, target);
    },
    copyResource: async (source, target) => {
      if (await mayCopy(source, target)) await tools.copyResource(source, target);
    },
    deleteResource: async (path) => {
      if (await inCopy(path)) await tools.deleteResource(path);
    },
    createFolder: async (path) => (await inCopy(path)) && tools.createFolder(path),
    checkFilesConsistency: async (source, target) =>
      (await isWithin(source, [delivered])) &&
      (await inCopy(target)) &&
      tools.checkFilesConsistency(source, target),
    getExeVersion: async (path) => ((await inEither(path)) ? tools.getExeVersion(path) : undefined),
  };
}

/** Whether a path lies in one of the folders once links are followed. */
export async function isWithin(path: unknown, folders: string[]): Promise<boolean> {
  if (typeof path !== 'string') return false;
  const real = await resolveLinks(resolve(path));
  for (const folder of folders) {
    const below = relative(await resolveLinks(resolve(folder)), real);
    if (below !== '..' && !below.startsWith(`..${sep}`) && !isAbsolute(below)) return true;
  }
  return false;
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
