import type { ProcessTools } from '#services/platform/shellBridge';

const yes = async () => true;
const nothing = async () => undefined;

/** Process tools for a run with simulated services. They change nothing, and report success. */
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
