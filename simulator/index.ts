import { servicePorts } from '#services/platform/ports';
import { AI_PORT, AiStandIn } from './ai/index';
import { CLOUD_PORT, CloudStandIn } from './cloud/index';
import { createControls, Shelf } from './controls';
import { type DeviceKind, deviceKinds, type Pluggable } from './devices/deviceKinds';
import { HidBus } from './devices/hidBus';
import { webHidOf } from './devices/webHid';
import { CommonHidStandIn } from './services/commonHid';
import { CONTROL_PORT, serveControls } from './services/controlServer';
import { IotManagerStandIn } from './services/iotManager';
import { holdFreePort, type LocalServer } from './services/localServer';
import { RhythmStandIn } from './services/rhythm';
import { ScreenCaptureStandIn } from './services/screenCapture';
import { SystemInfoStandIn } from './services/systemInfo';

/** Default ports, on which the application looks for its services. */
export const fixedPorts = { ...servicePorts, cloud: CLOUD_PORT, ai: AI_PORT, controls: CONTROL_PORT };

export type SimulatorPorts = typeof fixedPorts;

export interface SimulatorOptions {
  /** Devices plugged in from the start: kinds, or devices made with `deviceKinds`. */
  devices?: readonly (DeviceKind | Pluggable)[];
  /** Use free ports instead of `fixedPorts`, so that several simulators can run at the same time. */
  freePorts?: boolean;
}

export type Simulator = Awaited<ReturnType<typeof startSimulator>>;

/** Creates the simulator without starting its services. Tests reach the devices directly or through `webHid`. */
export function createSimulator({ devices = [], freePorts }: SimulatorOptions = {}, ports?: SimulatorPorts) {
  const portOf = (name: keyof SimulatorPorts) => ports?.[name] ?? (freePorts ? 0 : fixedPorts[name]);
  const shelf = new Shelf(new HidBus());
  const systemInfo = new SystemInfoStandIn(portOf('systemInfo'));
  const services = {
    hid: new CommonHidStandIn(shelf.bus, portOf('commonHid')),
    // Starts and stops the system information service when the application requests it.
    iot: new IotManagerStandIn({ port: portOf('iotManager'), systemInfo }),
    cloud: new CloudStandIn(portOf('cloud')),
    rhythm: new RhythmStandIn(portOf('musicRhythm')),
    capture: new ScreenCaptureStandIn(portOf('screenCapture')),
  };
  const controls = createControls(shelf, services);
  for (const device of devices) {
    const pluggable = typeof device === 'string' ? deviceKinds[device]() : device;
    shelf.add(pluggable);
    controls.plug(pluggable.device.name);
  }
  return {
    controls,
    services: { ...services, systemInfo },
    cloud: services.cloud,
    ai: new AiStandIn(portOf('ai')),
    /** Takes the place of `navigator.hid`. */
    webHid: webHidOf(shelf.bus),
    /** Direct access to a simulated device, so that tests can check its memory. */
    device: (name: string) => shelf.device(name),
    keyboard: (name: string) => shelf.keyboard(name),
    mouse: (name: string) => shelf.mouse(name),
    screen: (name: string) => shelf.screen(name),
    bootLoaders: (name: string) => shelf.bootLoaders(name),
    /** Adds a device without plugging it in. `controls.plug` connects it by its name. */
    add: (pluggable: Pluggable) => shelf.add(pluggable),
  };
}

/** Starts the stand-ins of the local device services, the cloud and the AI service, with devices plugged in. */
export async function startSimulator(options: SimulatorOptions = {}) {
  const ports = { ...fixedPorts };
  const held: LocalServer[] = [];
  for (const name of options.freePorts ? (Object.keys(ports) as (keyof SimulatorPorts)[]) : []) {
    const server = await holdFreePort();
    held.push(server);
    ports[name] = server.port;
  }
  const simulator = createSimulator({ devices: ['magneticKeyboard', 'mouse'], ...options }, ports);
  const { controls, services } = simulator;
  await services.hid.start();
  await services.iot.start();
  await services.cloud.start();
  await services.rhythm.start();
  await services.capture.start();
  await simulator.ai.start();
  const controlServer = await serveControls(controls, ports.controls);
  return {
    ...simulator,
    ports,
    stop: async () => {
      await Promise.all([
        services.hid.stop(),
        services.iot.stop(),
        services.cloud.stop(),
        services.rhythm.stop(),
        services.capture.stop(),
        simulator.ai.stop(),
        controlServer.close(),
      ]);
      await Promise.all(held.map((server) => server.close()));
    },
  };
}
