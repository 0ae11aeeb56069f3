import { createClient } from '@connectrpc/connect';
import { createGrpcWebTransport } from '@connectrpc/connect-web';
import { afterAll, afterEach, beforeAll, describe, expect, it, vi } from 'vitest';
import { SystemInfoStandIn } from '#simulator/services/systemInfo';
import { SystemInfo } from '../generated/systeminfo_pb';
import { SystemInfoMonitor } from './systemInfo';

const gibibyte = 2 ** 30;
const service = new SystemInfoStandIn(0);
const { json } = service;

beforeAll(() => service.start());
afterAll(() => service.stop());
afterEach(() => {
  service.json = json;
});

function monitor(sizes: () => Promise<{ size: number; available: number }[]> = async () => []) {
  const created = new SystemInfoMonitor({ getFileSystemSizes: sizes, getLocalDateText: async () => '' });
  const baseUrl = `http://127.0.0.1:${service.port}`;
  created.CLIENT = createClient(SystemInfo, createGrpcWebTransport({ baseUrl }));
  return created;
}

describe('system information', () => {
  it('gives one reading for each kind of hardware', async () => {
    const info = monitor();
    await info.getSystemInfo();
    expect(info).toMatchObject({
      current_CPU信息: { 占用率: 23, 主频: 4313, 温度: 55, 功耗: 38, 风扇转速: 0 },
      current_GPU信息: { 占用率: 12, 主频: 1480, 温度: 47, 功耗: 31 },
      current_内存信息: { 已用容量: 8 * gibibyte, 总容量: 16 * gibibyte },
      current_主板信息: { temperature: 38.5 },
      current_硬盘信息: { temperature: 41 },
      current_网络信息: { upload: 20480, download: 1048576 },
    });
    info.current_CPU信息.占用率Index = 1;
    info.getCurrentCPUInfo();
    expect(info.current_CPU信息.占用率).toBe(71);

    service.json = '[]';
    await info.getSystemInfo();
    expect([info.all_CPU信息, info.current_CPU信息.占用率]).toEqual([[], 71]);
  });

  it('shows the disk totals one refresh late', async () => {
    const sizes = vi.fn(async () => [
      { size: 500, available: 200 },
      { size: 100, available: 50 },
    ]);
    const info = monitor(() => new Promise((resolve) => setTimeout(() => resolve(sizes()), 10)));
    await info.getSystemInfo();
    expect(info.further_硬盘信息).toEqual({ diskSpaceTotal: 0, diskSpceAvailable: 0 });
    await vi.waitFor(() =>
      expect(info.further_硬盘信息).toEqual({ diskSpaceTotal: 600, diskSpceAvailable: 250 }),
    );
    sizes.mockRejectedValue(new Error('no answer'));
    await info.getSystemInfo();
    await vi.waitFor(() => expect(sizes).toHaveBeenCalledTimes(2));
    expect(info.further_硬盘信息.diskSpaceTotal).toBe(600);
  });

  it('fails on an answer it cannot read and keeps what came before the fault', async () => {
    const info = monitor();
    for (const broken of ['{}', 'no JSON']) {
      service.json = broken;
      await expect(info.getSystemInfo()).rejects.toThrow();
    }
    const cpu = { HardwareType: 2, Sensors: [{ SensorType: 5, SensorName: 'CPU', Value: 7.5 }] };
    service.json = JSON.stringify([{ HardwareType: 3 }, cpu]);
    await expect(info.getSystemInfo()).rejects.toThrow('no sensors');
    expect([info.current_CPU信息.占用率, info.all_内存信息.length]).toEqual([8, 1]);
  });
});
