import type { ProcessTools } from '#services/platform/shellBridge';

const yes = async () => true;
const nothing = async () => undefined;

/**
 * The process tools while stand-ins run in place of the local services. Every program counts as started, no port is
 * freed, and a working copy of the real services stays as it is.
 */
export const standInTools: ProcessTools = {
  isProcessRunning: async () => false,
  killProcessOnPortUsingCommandLine: yes,
  openExe: yes,
  openExeWithShell: yes,
  createFolder: yes,
  checkFilesConsistency: yes,
  copyFile: nothing,
  copyResource: nothing,
  deleteResource: nothing,
  getExeVersion: nothing,
};
