import { SystemInfo } from '#services/generated/systeminfo_pb';
import { grpcWebServer } from './grpcWebServer';
import type { LocalServer } from './localServer';
import { StandIn } from './standIn';

const sensor = (SensorType: number, SensorName: string, Value: number) => ({ SensorType, SensorName, Value });

/**
 * Sample readings. `HardwareType`: 0 mainboard, 1 its sensor chip, 2 CPU, 3 memory, 6 GPU, 7 disk, 8 network.
 * `SensorType`: 2 power, 3 clock, 4 temperature, 5 load, 12 gigabytes, 14 throughput.
 */
const computer = [
  {
    HardwareType: 0,
    SubHardware: [{ HardwareType: 1, Sensors: [sensor(4, 'System', 38.5)] }],
    Sensors: [],
  },
  {
    HardwareType: 2,
    Sensors: [
      sensor(5, 'CPU Total', 23.4),
      sensor(5, 'CPU Core #1', 71),
      sensor(3, 'CPU Core #1', 4312.6),
      sensor(4, 'CPU Package', 54.5),
      sensor(2, 'CPU Package', 38.2),
    ],
  },
  { HardwareType: 3, Sensors: [sensor(12, 'Memory Used', 8.4), sensor(12, 'Memory Available', 7.6)] },
  {
    HardwareType: 6,
    Sensors: [
      sensor(5, 'GPU Core', 12),
      sensor(3, 'GPU Core', 1480),
      sensor(4, 'GPU Core', 47),
      sensor(2, 'GPU', 31),
    ],
  },
  { HardwareType: 7, Sensors: [sensor(4, 'Temperature', 41)] },
  {
    HardwareType: 8,
    Sensors: [sensor(14, 'Upload Speed', 20480.4), sensor(14, 'Download Speed', 1048576)],
  },
];

/** Stands in for the local service that reads the computer's hardware sensors. */
export class SystemInfoStandIn extends StandIn {
  /** The service's reply; tests can change it. */
  json = JSON.stringify(computer);

  constructor(port = 3850) {
    super(port);
  }

  protected listen(): Promise<LocalServer> {
    return grpcWebServer(this.port, (router) => {
      router.service(SystemInfo, { getSystemInfo: () => ({ json: this.json }) });
    });
  }
}
