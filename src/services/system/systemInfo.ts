import { type Client, createClient, type Transport } from '@connectrpc/connect';
import { SystemInfo } from '../generated/systeminfo_pb';
import { loopbackAddress, loopbackTransport } from '../loopback';
import { shellBridge } from '../platform/desktop';
import { servicePorts } from '../platform/ports';
import type { ShellReadings } from '../platform/shellBridge';

interface Sensor {
  SensorType: number;
  SensorName: string;
  Value: number;
}

/** A piece of hardware as the service describes it, with only the fields that are used here. */
export interface HardwareNode {
  HardwareType: number;
  Sensors?: Sensor[];
  SubHardware?: HardwareNode[];
}

const HardwareType = { mainboard: 0, cpu: 2, memory: 3, gpu: 6, disk: 7, network: 8 } as const;

const SensorType = {
  power: 2,
  clock: 3,
  temperature: 4,
  load: 5,
  gigabytes: 12,
  throughput: 14,
} as const;

const gibibyte = 2 ** 30;

/**
 * Readings of a processor, each with the index of its sensor: load (占用率), clock rate (主频), temperature (温度), fan speed
 * (风扇转速) and power (功耗).
 */
const processorReading = () => ({
  index: 0,
  占用率Index: 0,
  占用率: 0,
  主频Index: 0,
  主频: 0,
  温度Index: 0,
  温度: 0,
  风扇转速Index: 0,
  风扇转速: 0,
  功耗Index: 0,
  功耗: 0,
});

/** Reads the computer's sensors for keyboards that show the readings on their screen. */
export class SystemInfoMonitor {
  private static instance: SystemInfoMonitor | undefined;

  static getInstance(): SystemInfoMonitor {
    SystemInfoMonitor.instance ??= new SystemInfoMonitor();
    return SystemInfoMonitor.instance;
  }

  readonly PORT: number = servicePorts.systemInfo;
  readonly ADDR = loopbackAddress(this.PORT);
  TRANSPORT: Transport = loopbackTransport(this.PORT);
  CLIENT: Client<typeof SystemInfo> = createClient(SystemInfo, this.TRANSPORT);

  // 内存 memory, 主板 mainboard, 硬盘 disk, 网络 network. Memory sizes (总容量 total, 已用容量 used) are in bytes.
  all_CPU信息: HardwareNode[] = [];
  current_CPU信息 = processorReading();
  all_GPU信息: HardwareNode[] = [];
  current_GPU信息 = processorReading();
  all_内存信息: HardwareNode[] = [];
  current_内存信息 = { index: 0, 总容量: 0, 已用容量: 0 };
  all_主板信息: HardwareNode[] = [];
  current_主板信息 = { index: 0, hardwaresIndex: 0, temperatureIndex: 0, temperature: 0 };
  all_硬盘信息: HardwareNode[] = [];
  current_硬盘信息 = { index: 0, temperatureIndex: 0, temperature: 0 };
  further_硬盘信息 = { diskSpaceTotal: 0, diskSpceAvailable: 0 };
  all_网络信息: HardwareNode[] = [];
  current_网络信息 = { index: 0, upload: 0, download: 0 };

  /** In the web edition `readings` is undefined, and the disk totals stay 0. */
  constructor(private readonly readings: ShellReadings | undefined = shellBridge?.readings) {}

  async getSystemInfo(): Promise<void> {
    const { json } = await this.CLIENT.getSystemInfo({});
    const nodes: unknown = JSON.parse(json);
    if (!Array.isArray(nodes)) throw new Error('[SystemInfo] the service answered no list');
    const ofType = (type: number) => (nodes as HardwareNode[]).filter((node) => node.HardwareType === type);

    this.all_主板信息 = ofType(HardwareType.mainboard);
    this.getCurrentMainboardInfo();
    this.all_CPU信息 = ofType(HardwareType.cpu);
    this.getCurrentCPUInfo();
    this.all_内存信息 = ofType(HardwareType.memory);
    this.getCurrentMemoryInfo();
    this.all_GPU信息 = ofType(HardwareType.gpu);
    this.getCurrentGPUInfo();
    this.all_硬盘信息 = ofType(HardwareType.disk);
    this.getCurrentHarddiskInfo();
    this.all_网络信息 = ofType(HardwareType.network);
    this.getCurrentNetworkInfo();
  }

  getCurrentCPUInfo(): void {
    readProcessor(this.all_CPU信息, this.current_CPU信息);
  }

  getCurrentGPUInfo(): void {
    readProcessor(this.all_GPU信息, this.current_GPU信息);
  }

  getCurrentMemoryInfo(): void {
    const current = this.current_内存信息;
    const node = this.all_内存信息[current.index];
    if (!node) return;
    const sensors = sensorsOf(node);
    const available = named(sensors, SensorType.gigabytes, 'Memory Available');
    const used = named(sensors, SensorType.gigabytes, 'Memory Used');
    current.已用容量 = used * gibibyte;
    current.总容量 = (available + used) * gibibyte;
  }

  getCurrentMainboardInfo(): void {
    const current = this.current_主板信息;
    const hardware = this.all_主板信息[current.index]?.SubHardware?.[current.hardwaresIndex];
    if (!hardware) return;
    current.temperature = nth(sensorsOf(hardware), SensorType.temperature, current.temperatureIndex);
  }

  getCurrentHarddiskInfo(): void {
    const current = this.current_硬盘信息;
    const sensors = this.all_硬盘信息[current.index]?.Sensors;
    if (!sensors) return;
    current.temperature = nth(sensors, SensorType.temperature, current.temperatureIndex);
    // Don't wait for the disk totals: the next refresh shows them.
    void this.readDiskTotals().catch(() => {});
  }

  private async readDiskTotals(): Promise<void> {
    if (!this.readings) return;
    const sizes = await this.readings.getFileSystemSizes();
    this.further_硬盘信息 = {
      diskSpaceTotal: sizes.reduce((total, { size }) => total + size, 0),
      diskSpceAvailable: sizes.reduce((total, { available }) => total + available, 0),
    };
  }

  getCurrentNetworkInfo(): void {
    const current = this.current_网络信息;
    const node = this.all_网络信息[current.index];
    if (!node) return;
    const sensors = sensorsOf(node);
    current.upload = named(sensors, SensorType.throughput, 'Upload Speed');
    current.download = named(sensors, SensorType.throughput, 'Download Speed');
  }
}

function readProcessor(nodes: HardwareNode[], current: ReturnType<typeof processorReading>): void {
  const node = nodes[current.index];
  if (!node) return;
  const read = (type: number, index: number) => Math.round(nth(node.Sensors ?? [], type, index));
  current.占用率 = read(SensorType.load, current.占用率Index);
  current.主频 = read(SensorType.clock, current.主频Index);
  current.温度 = read(SensorType.temperature, current.温度Index);
  current.功耗 = read(SensorType.power, current.功耗Index);
}

function sensorsOf(node: HardwareNode): Sensor[] {
  if (!node.Sensors) throw new Error(`[SystemInfo] hardware of type ${node.HardwareType} has no sensors`);
  return node.Sensors;
}

function nth(sensors: Sensor[], type: number, index: number): number {
  return sensors.filter((sensor) => sensor.SensorType === type)[index]?.Value ?? 0;
}

function named(sensors: Sensor[], type: number, name: string): number {
  const sensor = sensors.find(({ SensorType, SensorName }) => SensorType === type && SensorName === name);
  return Math.round(sensor?.Value ?? 0);
}

export const systemInfoMonitor = SystemInfoMonitor.getInstance();
