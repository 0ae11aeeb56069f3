import type { FileSystemSize, PlatformName, ShellReadings } from '#services/platform/shellBridge';
import { powershell, type RunCommand, runCommand } from './commands';

export function createReadings(platform: PlatformName, run: RunCommand = runCommand): ShellReadings {
  const windows = platform === 'win32' || platform === 'win64';
  return {
    async getLocalDateText() {
      // Use the invariant culture: the user's own calendar may count other years, which keyboards don't know.
      const command = windows
        ? powershell("(Get-Date).ToString('yyyy,MM,dd,HH,mm,ss', [cultureinfo]::InvariantCulture)")
        : { file: 'date', args: ['+%Y,%m,%d,%H,%M,%S'] };
      try {
        return (await run(command)).trim() || undefined;
      } catch {
        return undefined;
      }
    },

    getFileSystemSizes: onceAMinute(async () => {
      if (!windows) return parseDf(await run({ file: 'df', args: ['-kP'] }));
      const script =
        'Get-CimInstance Win32_LogicalDisk | Where-Object { $_.Size } | ' +
        'ForEach-Object { "$($_.Size) $($_.FreeSpace)" }';
      return (await run(powershell(script)))
        .split('\n')
        .filter((line) => line.trim() !== '')
        .map((line) => {
          const [size, available] = line.trim().split(' ').map(Number);
          return { size: size ?? 0, available: available ?? 0 };
        });
    }),
  };
}

/**
 * Caches the result for a minute: the page polls every 3 s, mostly during games, and a PowerShell takes half a second
 * of CPU time.
 */
function onceAMinute<T>(read: () => Promise<T>): () => Promise<T> {
  let answer: Promise<T> | undefined;
  return () => {
    if (!answer) {
      answer = read();
      setTimeout(() => {
        answer = undefined;
      }, 60_000);
    }
    return answer;
  };
}

function parseDf(output: string): FileSystemSize[] {
  const sizes = new Map<string, FileSystemSize>();
  for (const line of output.split('\n')) {
    const [, device, blocks, available] = /^(\/dev\/\S+)\s+(\d+)\s+\d+\s+(\d+)/.exec(line) ?? [];
    if (!device) continue;
    // All volumes of a macOS container report the size of the whole container, so count each container once.
    const container = device.replace(/^(\/dev\/disk\d+)s.*/, '$1');
    sizes.set(`${container} ${blocks}`, { size: Number(blocks) * 1024, available: Number(available) * 1024 });
  }
  return [...sizes.values()];
}
