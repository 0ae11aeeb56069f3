import { type ChildProcess, spawn, spawnSync } from 'node:child_process';
import { randomUUID } from 'node:crypto';
import { once } from 'node:events';
import {
  chmod,
  link,
  lstat,
  mkdir,
  mkdtemp,
  readdir,
  readFile,
  rm,
  symlink,
  writeFile,
} from 'node:fs/promises';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { PlatformName } from '#services/platform/shellBridge';
import { type Command, runCommand } from './commands';
import { limitProcessTools } from './processLimits';
import { createProcessTools } from './processTools';
import { createReadings } from './readings';

let folder: string;
const children: ChildProcess[] = [];

beforeEach(async () => {
  folder = await mkdtemp(join(tmpdir(), 'process-tools-'));
});
afterEach(async () => {
  for (const child of children.splice(0)) child.kill('SIGKILL');
  await rm(folder, { recursive: true, force: true });
});

const toolsOn = (platform: PlatformName, run?: (command: Command) => Promise<string>) =>
  createProcessTools({ platform, run, openPath: async () => '' });

/** Writes files, given by their paths below the test's folder. A text that begins with "#!" becomes a program. */
async function write(files: Record<string, string>) {
  for (const [name, text] of Object.entries(files)) {
    const path = join(folder, name);
    await mkdir(join(path, '..'), { recursive: true });
    await writeFile(path, text);
    if (text.startsWith('#!')) await chmod(path, 0o755);
  }
}

/** Starts another process. Returns it with the first text that it prints. */
async function startProcess(script: string): Promise<[ChildProcess, string]> {
  const child = spawn(process.execPath, ['-e', script], { stdio: ['ignore', 'pipe', 'inherit'] });
  children.push(child);
  const [output] = await once(child.stdout, 'data');
  return [child, String(output).trim()];
}

describe.skipIf(spawnSync('lsof', ['-v']).error)('ports on macOS', () => {
  it('lose their listener, while those who only talk to it stay', async () => {
    const tools = toolsOn('mac');
    const [listener, text] = await startProcess(
      `const s = require('net').createServer(() => {}).listen(0, '127.0.0.1', () => console.log(s.address().port))`,
    );
    const port = Number(text);
    const [talker] = await startProcess(
      `const c = require('net').connect(${port}, '127.0.0.1', () => console.log('connected'));
       c.on('error', () => {}); setInterval(() => {}, 1000)`,
    );
    const own = connect(port, '127.0.0.1').on('error', () => {});
    await once(own, 'connect');

    expect(await tools.isProcessRunning(port)).toBe(true);
    const gone = once(listener, 'exit');
    expect(await tools.killProcessOnPortUsingCommandLine(port)).toBe(true);
    await gone;
    expect([talker.exitCode, talker.signalCode]).toEqual([null, null]);
    expect(await tools.isProcessRunning(port)).toBe(false);
    expect(await tools.killProcessOnPortUsingCommandLine(port)).toBe(true);
  });

  it('keep the application itself', async () => {
    const server = createServer().listen(0, '127.0.0.1');
    await once(server, 'listening');
    const address = server.address();
    const port = typeof address === 'object' && address ? address.port : 0;
    expect(await toolsOn('mac').killProcessOnPortUsingCommandLine(port)).toBe(false);
    server.close();
  });
});

describe('ports on Windows', () => {
  const netstat = [
    'Active Connections',
    '  Proto  Local Address          Foreign Address        State           PID',
    '  TCP    127.0.0.1:60150        0.0.0.0:0              LISTENING       11',
    '  TCP    127.0.0.1:51000        127.0.0.1:6015         ESTABLISHED     12',
    '  TCP    127.0.0.1:6015         127.0.0.1:51002        TIME_WAIT       0',
    '  TCP    127.0.0.1:6015         0.0.0.0:0              LISTENING       13',
    '  UDP    [::]:6015              *:*                                    14',
  ].join('\r\n');

  /** Simulates commands: returns the given output of a program, and fails for all other programs. */
  const runner = (answers: Record<string, string | ((command: Command) => string | undefined)>) =>
    vi.fn(async (command: Command) => {
      const answer = answers[command.file];
      const text = typeof answer === 'function' ? answer(command) : answer;
      if (text === undefined) throw new Error(`${command.file} failed`);
      return text;
    });
  const ended = (run: ReturnType<typeof runner>) =>
    run.mock.calls.flatMap(([{ file, args }]) => (file === 'taskkill' ? [args[1]] : []));

  it.each([
    [
      'PowerShell finds them',
      { powershell: '21\r\n22\r\n21\r\n', netstat, taskkill: '' },
      ['21', '22'],
      true,
    ],
    ['PowerShell finds nobody', { powershell: '\r\n', netstat, taskkill: '' }, [], true],
    ['PowerShell fails', { netstat, taskkill: '' }, ['13', '14'], true],
    ['nothing works', {}, [], true],
    ['taskkill is refused', { netstat }, ['13', '14'], false],
  ])('are freed: %s', async (_, answers, expected, result) => {
    const run = runner(answers);
    expect(await toolsOn('win64', run).killProcessOnPortUsingCommandLine(6015)).toBe(result);
    expect(ended(run)).toEqual(expected);
  });

  it('end a process by PowerShell when taskkill is refused', async () => {
    const run = runner({ powershell: ({ values }) => (values?.['PROCESS_ID'] ? '' : '21') });
    expect(await toolsOn('win32', run).killProcessOnPortUsingCommandLine(6015)).toBe(true);
  });

  it('are busy only by their own listeners', async () => {
    const { isProcessRunning } = toolsOn('win64', runner({ netstat }));
    const busy = await Promise.all([6015, 60150, 51000, 60, 80].map(isProcessRunning));
    expect(busy).toEqual([true, true, false, false, false]);
    expect(await toolsOn('linux', runner({ netstat })).isProcessRunning(6015)).toBe(false);
  });
});

describe('files', () => {
  it('are copied, compared and deleted as trees', async () => {
    const tools = toolsOn('mac');
    await write({ 'app/iot_manager_rs': 'new', 'app/lib/deep/a.dylib': 'a', 'copy/iot_manager_rs': 'old' });
    const [app, copy] = [join(folder, 'app'), join(folder, 'copy')];
    expect(await tools.checkFilesConsistency(app, copy)).toBe(false);
    await tools.copyResource(app, copy);
    expect(await tools.checkFilesConsistency(app, copy)).toBe(true);
    expect(await readFile(join(copy, 'iot_manager_rs'), 'utf8')).toBe('new');

    await symlink(app, join(copy, 'lib', 'link'));
    await tools.deleteResource(join(copy, 'lib'));
    expect(await readdir(copy)).toEqual(['iot_manager_rs']);
    expect(await readdir(app)).toEqual(['iot_manager_rs', 'lib']);
    await tools.copyResource(join(folder, 'missing'), copy);
    expect(await tools.checkFilesConsistency(join(folder, 'missing'), copy)).toBe(false);
  });

  it('count on Windows when they are programs, and old managers go', async () => {
    const tools = toolsOn('win64');
    await write({
      'app/iot_manager_rs.exe': '',
      'app/lib/a.DLL': '',
      'app/readme.txt': '',
      'copy/iot_manager_rs.exe': '',
      'copy/iot_manager_rs_old.exe': '',
      [`copy/other.exe.${randomUUID()}`]: '',
      'copy/other.exe': '',
    });
    const [app, copy] = [join(folder, 'app'), join(folder, 'copy')];
    expect(await tools.checkFilesConsistency(app, copy)).toBe(false);
    await write({ 'copy/lib/a.DLL': '' });
    expect(await tools.checkFilesConsistency(app, copy)).toBe(true);
    expect(await readdir(copy)).toEqual(['iot_manager_rs.exe', 'lib', 'other.exe']);
  });

  it('are plain new files on Windows, which the next version can replace', async () => {
    await write({ 'app/service.exe': '' });
    await chmod(join(folder, 'app/service.exe'), 0o444);
    await toolsOn('win64').copyResource(join(folder, 'app'), join(folder, 'copy'));
    expect((await lstat(join(folder, 'copy/service.exe'))).mode & 0o200).toBe(0o200);
  });

  it('replace on Windows what can only be renamed, as a program that runs', async () => {
    // A folder behaves like a running program here: it can be renamed, but neither overwritten nor deleted like a file.
    await write({ 'app/service.exe': 'new', 'copy/service.exe/runs': '' });
    const [app, copy] = [join(folder, 'app'), join(folder, 'copy')];
    await toolsOn('win64').copyFile(join(app, 'service.exe'), join(copy, 'service.exe'));
    expect(await readFile(join(copy, 'service.exe'), 'utf8')).toBe('new');
    expect(await toolsOn('win64').checkFilesConsistency(app, copy)).toBe(true);
  });

  it('are replaced on macOS although they are read-only, and count as missing when cut short', async () => {
    const tools = toolsOn('mac');
    await write({ 'app/rs': 'new', 'copy/rs': '' });
    const [app, copy] = [join(folder, 'app'), join(folder, 'copy')];
    await chmod(join(app, 'rs'), 0o555);
    await chmod(join(copy, 'rs'), 0o555);
    // This second link to the old file shows whether the file was overwritten. Its mode alone wouldn't stop root.
    await link(join(copy, 'rs'), join(folder, 'running'));
    expect(await tools.checkFilesConsistency(app, copy)).toBe(false);
    await tools.copyResource(app, copy);
    expect(await tools.checkFilesConsistency(app, copy)).toBe(true);
    expect(await readFile(join(folder, 'running'), 'utf8')).toBe('');
    expect([await readdir(copy), (await lstat(join(copy, 'rs'))).mode & 0o777]).toEqual([['rs'], 0o555]);
  });

  it('tell their version, whatever their path contains', async () => {
    const name = `it's "$(touch x)"; rs`;
    await write({ [name]: '#!/bin/sh\necho " 0.1.6 "\n' });
    const path = join(folder, name);
    expect(await toolsOn('mac').getExeVersion(path)).toBe('0.1.6');
    const run = vi.fn(async (_: Command) => '0.1.5\r\n');
    expect(await toolsOn('win64', run).getExeVersion(path)).toBe('0.1.5');
    expect(run.mock.lastCall?.[0].args.join(' ')).not.toContain('touch');
    expect(await toolsOn('mac').getExeVersion(join(folder, 'missing'))).toBeUndefined();
  });

  it('are started', async () => {
    const tools = toolsOn('mac');
    await write({ program: `#!/bin/sh\ntouch "${folder}/ran"\n`, text: 'not a program' });
    expect(await tools.openExe(join(folder, 'program'))).toBe(true);
    await vi.waitFor(() => lstat(join(folder, 'ran')));
    expect(await tools.openExe(join(folder, 'text'))).toBe(false);
    expect(await tools.openExe(join(folder, 'missing'))).toBe(false);
  });
});

it('limits the page to the local services', async () => {
  await write({ 'app/iot_manager/rs': '#!/bin/sh\necho 1.0', secret: '#!/bin/sh\necho 2.0' });
  const [delivered, workingCopy] = [join(folder, 'app/iot_manager'), join(folder, 'user/iot_manager')];
  const tools = limitProcessTools(toolsOn('mac'), { delivered, workingCopy }, [6015]);
  expect(await tools.createFolder(workingCopy)).toBe(true);
  await tools.copyResource(delivered, workingCopy);
  expect(await tools.getExeVersion(join(workingCopy, 'rs'))).toBe('1.0');

  await symlink(folder, join(workingCopy, 'out'));
  await symlink(join(folder, 'app'), join(workingCopy, 'side'));
  await symlink(workingCopy, join(folder, 'in'));
  const escapes = ['../../secret', 'out/secret', 'side/../secret'].map((path) => `${workingCopy}/${path}`);
  // The last path is outside, but leads into the working copy through a link. It has to be rejected, too.
  for (const path of [...escapes, join(folder, 'in/rs')]) {
    expect(await tools.getExeVersion(path)).toBeUndefined();
    expect(await tools.openExe(path)).toBe(false);
    await tools.deleteResource(path);
    await tools.copyFile(join(delivered, 'rs'), path);
    await tools.copyFile(path, join(workingCopy, 'stolen'));
  }
  await tools.deleteResource(join(delivered, 'rs'));
  expect(await readFile(join(folder, 'secret'), 'utf8')).toContain('2.0');
  expect(await readdir(workingCopy)).toEqual(['out', 'rs', 'side']);
  expect(await readdir(delivered)).toEqual(['rs']);
  expect(await tools.createFolder(join(folder, 'new'))).toBe(false);
  expect(await tools.killProcessOnPortUsingCommandLine(80)).toBe(false);
});

it('ends a command that hangs', async () => {
  const args = ['-e', `process.on('SIGTERM', () => {}); setTimeout(() => {}, 20_000)`];
  await expect(runCommand({ file: process.execPath, args }, 300)).rejects.toMatchObject({ killed: true });
});

it('reads the date and the file systems', async () => {
  expect(await createReadings('mac').getLocalDateText()).toMatch(/^\d{4}(,\d\d){5}$/);
  const df = [
    'Filesystem   1024-blocks     Used Available Capacity  Mounted on',
    '/dev/disk3s1s1       1000      300       700    30%    /',
    'devfs                 200      200         0   100%    /dev',
    '/dev/disk3s5         1000      300       700    30%    /System/Volumes/Data',
    '/dev/disk5s2          500      100       400    20%    /Volumes/Stick',
  ].join('\n');
  expect(await createReadings('mac', async () => df).getFileSystemSizes()).toEqual([
    { size: 1_024_000, available: 716_800 },
    { size: 512_000, available: 409_600 },
  ]);

  const run = vi.fn(async () => '500 200\r\n700 100\r\n\r\n');
  const windows = createReadings('win64', run);
  await windows.getFileSystemSizes();
  expect(await windows.getFileSystemSizes()).toEqual([
    { size: 500, available: 200 },
    { size: 700, available: 100 },
  ]);
  expect(run).toHaveBeenCalledOnce();
});
