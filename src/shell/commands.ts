import { execFile } from 'node:child_process';

export interface Command {
  file: string;
  args: string[];
  /** Environment variables. Unlike text that is inserted into a script, they can't change what the script does. */
  values?: Record<string, string>;
}

/** Runs a program without a shell and returns its output. Rejects if the program fails. */
export type RunCommand = (command: Command) => Promise<string>;

/** Timeout in milliseconds. PowerShell alone may need many seconds to start on a busy computer. */
const commandDeadline = 30_000;

export const runCommand = ({ file, args, values }: Command, deadline = commandDeadline): Promise<string> =>
  new Promise((resolve, reject) => {
    const options = {
      encoding: 'utf8',
      env: { ...process.env, ...values },
      maxBuffer: 10 * 1024 * 1024,
      timeout: deadline,
      // A program that hangs may ignore SIGTERM.
      killSignal: 'SIGKILL',
      windowsHide: true,
    } as const;
    execFile(file, args, options, (failure, output) => (failure ? reject(failure) : resolve(output)));
  });

export function powershell(script: string, values?: Record<string, string>): Command {
  const args = ['-NoProfile', '-NonInteractive', '-ExecutionPolicy', 'Bypass', '-Command', script];
  return { file: 'powershell', args, values };
}
