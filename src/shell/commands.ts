import { execFile } from 'node:child_process';

export interface Command {
  file: string;
  args: string[];
  /** Values for a script: they arrive as data and can't change what it does. */
  values?: Record<string, string>;
}

/** Runs a program without a shell and answers what it prints; rejects when it fails. */
export type RunCommand = (command: Command) => Promise<string>;

/** Generous, since PowerShell alone may need many seconds to start on a busy computer. */
const commandDeadline = 30_000;

export const runCommand = ({ file, args, values }: Command, deadline = commandDeadline): Promise<string> =>
  new Promise((resolve, reject) => {
    const options = {
      encoding: 'utf8',
      env: { ...process.env, ...values },
      maxBuffer: 10 * 1024 * 1024,
      timeout: deadline,
      // A program that hangs may well ignore the polite signal.
      killSignal: 'SIGKILL',
      windowsHide: true,
    } as const;
    execFile(file, args, options, (failure, output) => (failure ? reject(failure) : resolve(output)));
  });

export function powershell(script: string, values?: Record<string, string>): Command {
  const args = ['-NoProfile', '-NonInteractive', '-ExecutionPolicy', 'Bypass', '-Command', script];
  return { file: 'powershell', args, values };
}
