import type { MessageInitShape } from '@bufbuild/protobuf';
import { type Client, createClient, type Transport } from '@connectrpc/connect';
import {
  type ControlServiceRequestSchema,
  type DeviceLight,
  type FeatureType,
  type IotDeviceFilterSchema,
  IotDeviceFilter_IotDeviceType as IotDeviceType,
  IotManager,
  IotReportType,
  type ServiceType,
  type VersionResponse,
} from '../generated/iot_manager_pb';
import {
  bleFiltersWithReports,
  defaultReports,
  dongleFilters,
  type HidInterfaceFilter,
  keyboardFilters,
  mouseFilters,
  type ReportDescriptor,
  vendorFilters,
} from '../hid/filters';
import { loopbackAddress, loopbackTransport } from '../loopback';

/** Calls of the IoT manager service. Failed calls return false or undefined; only `controlService` rejects. */
export class IotManagerCalls {
  readonly PORT: number;
  readonly ADDR: string;
  TRANSPORT: Transport;
  CLIENT: Client<typeof IotManager>;
  sessionId: string | undefined;

  constructor(port: number) {
    this.PORT = port;
    this.ADDR = loopbackAddress(port);
    this.TRANSPORT = loopbackTransport(port);
    this.CLIENT = createClient(IotManager, this.TRANSPORT);
  }

  /** Returns the process ID; undefined without a session. Rejects with the reason if the service refuses. */
  async controlService(
    request: Pick<MessageInitShape<typeof ControlServiceRequestSchema>, 'service' | 'start' | 'processId'>,
  ): Promise<number | undefined> {
    const { sessionId } = this;
    if (sessionId === undefined) return undefined;
    const { success, message, processId } = await this.CLIENT.controlService({ ...request, sessionId });
    if (!success) throw new Error(message);
    return processId;
  }

  /** Returns the process ID, which `stopService` needs. */
  startService(service: ServiceType): Promise<number | undefined> {
    return neutral(undefined, () => this.controlService({ service, start: true }));
  }

  stopService(processId: number): Promise<boolean> {
    return neutral(false, async () => {
      const confirmed = await this.controlService({ processId, start: false });
      return confirmed !== undefined;
    });
  }

  inserDb(dbPath: string, key: Uint8Array, value: Uint8Array): Promise<boolean> {
    return this.confirmed((sessionId) => this.CLIENT.insertDb({ dbPath, key, value, sessionId }));
  }

  deleteItemFromDb(dbPath: string, key: Uint8Array): Promise<boolean> {
    return this.confirmed((sessionId) => this.CLIENT.deleteItemFromDb({ dbPath, key, sessionId }));
  }

  getItemFromDb(dbPath: string, key: Uint8Array): Promise<Uint8Array | undefined> {
    return this.inSession(undefined, async (sessionId) => {
      const { success, value } = await this.CLIENT.getItemFromDb({ dbPath, key, sessionId });
      return success ? value : undefined;
    });
  }

  getAllKeysFromDb(dbPath: string): Promise<Uint8Array[] | undefined> {
    return this.inSession(undefined, async (sessionId) => {
      const { message, items } = await this.CLIENT.getAllKeysFromDb({ dbPath, sessionId });
      return message === 'OK' ? items : undefined;
    });
  }

  getAllValuesFromDb(dbPath: string): Promise<Uint8Array[] | undefined> {
    return this.inSession(undefined, async (sessionId) => {
      const { message, items } = await this.CLIENT.getAllValuesFromDb({ dbPath, sessionId });
      return message === 'OK' ? items : undefined;
    });
  }

  getVersion(): Promise<VersionResponse | undefined> {
    return neutral(undefined, () => this.CLIENT.getVersion({}));
  }

  /** Public API, unused here. */
  controlFeature(feature: FeatureType, start: boolean): Promise<boolean> {
    return this.confirmed((sessionId) => this.CLIENT.controlFeature({ feature, start, sessionId }));
  }

  controlDeviceLoopCheckStatus(devicePath: string, isStart: boolean): Promise<boolean> {
    return this.confirmed((sessionId) =>
      this.CLIENT.controlDeviceLoopCheckStatus({ devicePath, isStart, sessionId }),
    );
  }

  /** Public API, unused here. */
  controlAllDeviceLoopCheckStatus(isStart: boolean): Promise<boolean> {
    return this.confirmed((sessionId) => this.CLIENT.controlAllDeviceLoopCheckStatus({ isStart, sessionId }));
  }

  controlDeviceLight(devicePath: string, light: DeviceLight): Promise<boolean> {
    return this.confirmed((sessionId) => this.CLIENT.controlDeviceLight({ devicePath, light, sessionId }));
  }

  killProcessOnPortUsingIotManager(port: number, force = true): Promise<boolean> {
    return neutral(false, async () => (await this.CLIENT.killProcessOnPort({ port, force })).success);
  }

  /** Sends the service the filters of all HID interfaces that the application uses, except boot loaders. */
  updateDeviceFilter(): Promise<boolean> {
    const filters = [
      ...this.___filtersToIotDeviceFilters(IotDeviceType.Keyboard, keyboardFilters),
      ...this.___filtersToIotDeviceFilters(IotDeviceType.Mouse, mouseFilters),
      ...this.___filtersToIotDeviceFilters(IotDeviceType.Dongle, dongleFilters),
      ...this.___filtersToIotDeviceFilters(IotDeviceType.BLE, bleFiltersWithReports),
      ...this.___filtersToIotDeviceFilters(IotDeviceType.Vendor, vendorFilters),
    ];
    return this.confirmed((sessionId) => this.CLIENT.addDeviceFilter({ sessionId, filters }));
  }

  ___filtersToIotDeviceFilters(
    deviceType: IotDeviceType,
    filters: readonly HidInterfaceFilter[],
  ): MessageInitShape<typeof IotDeviceFilterSchema>[] {
    return filters.map(({ vendorId, productId, usage, usagePage, interfaceNumber, reports }) => ({
      deviceType,
      vendorId,
      productId,
      usage,
      usagePage,
      interfaceNumber,
      reports: (reports ?? defaultReports).map(({ reportId, reportCount, type }) => ({
        reportId,
        reportCount,
        reportType: reportTypes[type],
      })),
    }));
  }

  private inSession<T>(otherwise: T, call: (sessionId: string) => Promise<T>): Promise<T> {
    const { sessionId } = this;
    return sessionId === undefined ? Promise.resolve(otherwise) : neutral(otherwise, () => call(sessionId));
  }

  private confirmed(call: (sessionId: string) => Promise<{ success: boolean }>): Promise<boolean> {
    return this.inSession(false, async (sessionId) => (await call(sessionId)).success);
  }
}

const reportTypes: Record<ReportDescriptor['type'], IotReportType> = {
  feature: IotReportType.Feature,
  input: IotReportType.Input,
  output: IotReportType.Output,
  'out-input': IotReportType.OutInput,
  all: IotReportType.All,
};

async function neutral<T>(otherwise: T, call: () => Promise<T>): Promise<T> {
  try {
    return await call();
  } catch {
    return otherwise;
  }
}
