import { spawnSync } from 'node:child_process';
import { randomInt } from 'node:crypto';
import { chmod, mkdir, mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createClient } from '@connectrpc/connect';
import { createGrpcWebTransport } from '@connectrpc/connect-web';
import { afterAll, expect, it, vi } from 'vitest';
import { createProcessTools } from '#shell/processTools';
import { CommonHid, DeviceEvent_EventType as EventType } from './generated/hid_pb';
import { CommonHidConnection } from './hid/commonHid';
import { deviceFilters } from './hid/filters';
import { InitResult, IotManagerConnection } from './iot/iotManager';
import { servicePorts } from './platform/ports';

const tools = createProcessTools({ platform: 'mac', openPath: async () => '' });
const folder = await mkdtemp(join(tmpdir(), 'start-up-'));
const ports = { ...servicePorts };

/** Writes a shell script in place of a service's program: it prints its version or runs `script`. */
async function deliver(name: string, script: string) {
  const path = join(folder, 'app', 'iot_manager', name);
  const lines = [
    '#!/bin/sh',
    '[ "$1" = --version ] && echo 0.1.6 && exit',
    `echo $$ >> '${folder}/started'`,
    `cd '${process.cwd()}' && exec node --import tsx --input-type=module -e "${script}"`,
  ];
  await mkdir(join(path, '..'), { recursive: true });
  await writeFile(path, lines.join('\n'));
  await chmod(path, 0o755);
}

afterAll(async () => {
  const started = await readFile(join(folder, 'started'), 'utf8').catch(() => '');
  for (const id of started.split('\n').filter(Boolean)) {
    try {
      process.kill(Number(id));
    } catch {
      // The test has already ended this process.
    }
  }
  await rm(folder, { recursive: true, force: true });
});

// The macOS code path needs lsof, which most Unix systems have.
const withLsof = it.skipIf(spawnSync('lsof', ['-v']).error);

withLsof(
  'brings the services up from an empty folder and again after one was killed',
  async () => {
    // Stay below the ports that systems assign automatically: other tests could take those while a service is stopped.
    let port = randomInt(20_000, 32_000);
    for (const name of Object.keys(ports) as (keyof typeof ports)[]) {
      // Skip ports in use: the start-up ends the programs that listen on its ports.
      do port += 1;
      while (await tools.isProcessRunning(port));
      ports[name] = port;
    }
    await deliver(
      'iot_manager_rs',
      `import { IotManagerStandIn } from './simulator/services/iotManager.ts';
     await new IotManagerStandIn({ port: ${ports.iotManager} }).start();`,
    );
    await deliver(
      'common_hid_rs',
      `import { deviceKinds } from './simulator/devices/deviceKinds.ts';
     import { HidBus } from './simulator/devices/hidBus.ts';
     import { CommonHidStandIn } from './simulator/services/commonHid.ts';
     const bus = new HidBus();
     bus.attach(deviceKinds.magneticKeyboard().ports);
     await new CommonHidStandIn(bus, ${ports.commonHid}).start();`,
    );
    const info = {
      companyConfig: '',
      versionRecord: '',
      applicationPath: join(folder, 'app'),
      userDataPath: join(folder, 'user'),
      pathSeparator: '/',
    } as const;

    // Start a service, as if an earlier run had left it running.
    expect(await tools.openExe(join(info.applicationPath, 'iot_manager', 'iot_manager_rs'))).toBe(true);
    await vi.waitFor(async () => expect(await tools.isProcessRunning(ports.iotManager)).toBe(true), 10_000);

    const manager = new IotManagerConnection({ info, tools }, 'mac', ports);
    expect(await manager.initialization()).toBe(InitResult.SUCCESS);
    expect(await readdir(join(folder, 'user', 'iot_manager'))).toEqual(['common_hid_rs', 'iot_manager_rs']);

    const hid = new CommonHidConnection();
    const baseUrl = `http://127.0.0.1:${ports.commonHid}`;
    hid.CLIENT = createClient(CommonHid, createGrpcWebTransport({ baseUrl }));
    const arrived: number[] = [];
    hid.startDeviceMonitoring(deviceFilters, (events) => {
      for (const { eventType, device } of events) {
        if (eventType === EventType.CONNECT && device) arrived.push(device.usage);
      }
    });
    await vi.waitFor(() => expect(arrived).toContain(2), 5000);
    hid.stopDeviceMonitoring();

    expect(await tools.killProcessOnPortUsingCommandLine(ports.iotManager)).toBe(true);
    await vi.waitFor(() => expect(manager.connectionStatus).toBe('disconnected'), 5000);
    await manager.reconnect();
    expect(manager.connectionStatus).toBe('reconnect_success');
    manager.stopPort3814Check();
  },
  60_000,
);
