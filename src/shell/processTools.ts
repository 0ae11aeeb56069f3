import { spawn } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import * as fs from 'node:fs/promises';
import { basename, extname, join, relative } from 'node:path';
import type { OpenExeOptions, PlatformName, ProcessTools } from '#services/platform/shellBridge';
import { powershell, type RunCommand, runCommand } from './commands';

export interface ProcessToolsOptions {
  platform: PlatformName;
  /** Opens a path with the system's default program. Returns an error text, which is empty on success. */
  openPath: (path: string) => Promise<string>;
  run?: RunCommand;
  /** IDs of the application's own processes, which are never ended. */
  ownProcesses?: () => number[];
}

export function createProcessTools({
  platform,
  openPath,
  run = runCommand,
  ownProcesses = () => [process.pid, process.ppid],
}: ProcessToolsOptions): ProcessTools {
  const windows = platform === 'win32' || platform === 'win64';
  const mac = platform === 'mac';

  async function killProcessOnPortUsingCommandLine(port: number): Promise<boolean> {
    if (!windows && !mac) return false;
    const holders = windows ? await findWindowsHolders(run, port) : await findMacHolders(run, port);
    const own = new Set(ownProcesses());
    const ended = await Promise.all(
      holders.map((pid) => !own.has(pid) && (windows ? endWindowsProcess(run, pid) : endProcess(pid))),
    );
    return ended.every(Boolean);
  }

  async function isProcessRunning(port: number): Promise<boolean> {
    if (mac) return (await findMacHolders(run, port)).length > 0;
    return windows && (await findNetstatHolders(run, port)).length > 0;
  }

  async function copyFile(source: string, target: string): Promise<void> {
    if (!windows && !mac) return;
    const [fresh, old] = [`${target}.${randomUUID()}`, `${target}.${randomUUID()}`];
    // On Windows, write a new file instead of copying: a copy would keep attributes, such as read-only, that block the
    // next update. Flush it: after a power cut, it could otherwise contain only zeros, which a check of its size
    // doesn't notice.
    const writeTo = async (path: string) => {
      if (!windows) return fs.copyFile(source, path);
      const bytes = await fs.readFile(source);
      // Some network folders can't be flushed.
      await fs.writeFile(path, bytes, { flush: true }).catch(() => fs.writeFile(path, bytes));
    };
    try {
      await writeTo(fresh);
      // Rename instead of writing to the target: an interrupted write would leave half a file. Only the fallback below
      // takes that risk.
      await fs.rename(fresh, target).catch(async () => {
        // Windows refuses the rename while the old program runs or a virus scanner reads the new file. The old file can
        // still be moved away.
        await resultOrUndefined(fs.rename(target, old));
        await writeTo(target);
      });
    } catch {
      // Writing failed, for example because the disk is full: restore the old file.
      await resultOrUndefined(fs.rename(old, target));
    }
    await Promise.all([fresh, old].map((path) => resultOrUndefined(fs.unlink(path))));
  }

  async function copyResource(source: string, target: string): Promise<void> {
    if (!(await isFolder(source))) return copyFile(source, target);
    await resultOrUndefined(fs.mkdir(target));
    for (const name of (await resultOrUndefined(fs.readdir(source))) ?? []) {
      await copyResource(join(source, name), join(target, name));
    }
  }

  async function checkFilesConsistency(source: string, target: string): Promise<boolean> {
    const wanted = await resultOrUndefined(getAllFiles(source));
    const present = await resultOrUndefined(getAllFiles(target));
    if (!wanted || !present) return false;
    const needed = wanted
      .map((path) => relative(source, path))
      .filter((path) => path !== 'system_info_hid_rs.sys')
      .filter((path) => mac || (windows && /^\.(exe|dll)$/i.test(extname(path))));
    const copied = await Promise.all(
      needed.map((path) => haveSameSize(join(source, path), join(target, path))),
    );
    if (windows) {
      // Delete old IoT managers, and temporary files that `copyFile` couldn't delete.
      const stray = present.filter((path) =>
        /^iot_manager_rs(?!\.exe$)|\.[\da-f-]{36}$/.test(basename(path)),
      );
      await Promise.all(stray.map((path) => resultOrUndefined(fs.unlink(path))));
    }
    return copied.every(Boolean);
  }

  async function getExeVersion(path: string): Promise<string | undefined> {
    const command = mac
      ? { file: path, args: ['--version'] }
      : powershell('(Get-Item -LiteralPath $env:EXE_PATH).VersionInfo.ProductVersion', { EXE_PATH: path });
    return (await resultOrUndefined(run(command)))?.trim() || undefined;
  }

  return {
    killProcessOnPortUsingCommandLine,
    isProcessRunning,
    openExeWithShell: async (path) => (await resultOrUndefined(openPath(path))) === '',
    openExe,
    copyFile,
    copyResource,
    deleteResource,
    createFolder,
    checkFilesConsistency,
    getExeVersion,
  };
}

async function resultOrUndefined<T>(operation: Promise<T>): Promise<T | undefined> {
  try {
    return await operation;
  } catch {
    return undefined;
  }
}

async function isFolder(path: string): Promise<boolean> {
  return (await resultOrUndefined(fs.lstat(path)))?.isDirectory() ?? false;
}

async function haveSameSize(a: string, b: string): Promise<boolean> {
  const [first, second] = await Promise.all([resultOrUndefined(fs.stat(a)), resultOrUndefined(fs.stat(b))]);
  return first !== undefined && first.size === second?.size;
}

async function deleteResource(path: string): Promise<void> {
  if (!(await isFolder(path))) {
    await resultOrUndefined(fs.unlink(path));
    return;
  }
  for (const name of (await resultOrUndefined(fs.readdir(path))) ?? [])
    await deleteResource(join(path, name));
  await resultOrUndefined(fs.rmdir(path));
}

async function createFolder(path: string): Promise<boolean> {
  await resultOrUndefined(fs.mkdir(path, { recursive: true }));
  return (await resultOrUndefined(fs.stat(path)))?.isDirectory() ?? false;
}

/** Lists all files below a folder, and follows links. */
async function getAllFiles(folder: string): Promise<string[]> {
  const names = await fs.readdir(folder);
  const lists = await Promise.all(
    names.map(async (name) => {
      const path = join(folder, name);
      // `stat` can fail: on Windows, a deleted file stays in the list while a virus scanner reads it.
      return (await resultOrUndefined(fs.stat(path)))?.isDirectory() ? getAllFiles(path) : [path];
    }),
  );
  return lists.flat();
}

async function openExe(path: string, options: OpenExeOptions = {}): Promise<boolean> {
  const { detached = true, startLogListener = false } = options;
  if (!(await resultOrUndefined(fs.stat(path)))?.isFile()) return false;
  return new Promise((resolve) => {
    const output = startLogListener ? 'pipe' : 'ignore';
    const child = spawn(path, [], { detached, windowsHide: true, stdio: ['ignore', output, output] });
    // Read the output: otherwise the program would block once the pipe is full.
    child.stdout?.resume();
    child.stderr?.resume();
    child.once('error', () => resolve(false));
    child.once('spawn', () => {
      child.unref();
      resolve(true);
    });
  });
}

function endProcess(pid: number): boolean {
  try {
    return process.kill(pid);
  } catch {
    return false;
  }
}

/** Returns only processes that listen on the port. `lsof` also lists clients, such as this application. */
async function findMacHolders(run: RunCommand, port: number): Promise<number[]> {
  const output = await resultOrUndefined(run({ file: 'lsof', args: ['-nP', `-i:${port}`, '-Fpn'] }));
  const holders = new Set<number>();
  let pid = 0;
  for (const line of output?.split('\n') ?? []) {
    if (line.startsWith('p')) pid = Number(line.slice(1));
    if (line.startsWith('n') && line.endsWith(`:${port}`) && !line.includes('->')) holders.add(pid);
  }
  return [...holders];
}

async function findWindowsHolders(run: RunCommand, port: number): Promise<number[]> {
  const script =
    '$port = [int]$env:LOCAL_PORT; ' +
    '(Get-NetTCPConnection -LocalPort $port -State Listen -ErrorAction SilentlyContinue).OwningProcess,' +
    '(Get-NetUDPEndpoint -LocalPort $port -ErrorAction SilentlyContinue).OwningProcess' +
    '|Where-Object{$_ -and $_ -ne 0}|Sort-Object -Unique';
  const output = await resultOrUndefined(run(powershell(script, { LOCAL_PORT: String(port) })));
  if (output === undefined) return findNetstatHolders(run, port);
  const lines = output.split('\n').map((line) => line.trim());
  return [...new Set(lines.filter((line) => /^\d+$/.test(line)).map(Number))].filter((pid) => pid > 0);
}

async function findNetstatHolders(run: RunCommand, port: number): Promise<number[]> {
  const output = await resultOrUndefined(run({ file: 'netstat', args: ['-ano'] }));
  const holders = (output ?? '').split('\n').flatMap((line) => {
    const fields = line.trim().split(/\s+/);
    const [protocol = '', local = '', foreign = ''] = fields;
    const pid = Number(fields.at(-1));
    if (fields.length < 4 || !/^(TCP|UDP)/.test(protocol) || !(pid > 0)) return [];
    // Recognise a listener by its missing foreign address: the state is translated on some systems.
    return Number(local.split(':').at(-1)) === port && /:[0*]$/.test(foreign) ? [pid] : [];
  });
  return [...new Set(holders)];
}

async function endWindowsProcess(run: RunCommand, pid: number): Promise<boolean> {
  const id = String(pid);
  const ended = await resultOrUndefined(run({ file: 'taskkill', args: ['/PID', id, '/T', '/F'] }));
  if (ended !== undefined) return true;
  const script = 'Stop-Process -Id $env:PROCESS_ID -Force -ErrorAction Stop';
  return (await resultOrUndefined(run(powershell(script, { PROCESS_ID: id })))) !== undefined;
}
