import type { DeviceFirmwareVersions, DeviceRecord } from '#devices/types';
import type { DeviceProtocol } from '#protocol/deviceProtocol';
import type { AppStore } from '#store';

/** Version that is used for the device chosen for firmware tests, instead of its own. */
const TEST_VERSION = 665;

const TRIES = 3;

/** Retries until a version is reported, but only a few times: a device without this chip never reports one. */
async function askVersion(ask: () => Promise<number | undefined>): Promise<number | undefined> {
  let version: number | undefined;
  for (let left = TRIES; !version && left > 0; left--) version = await ask();
  return version;
}

/** Reads the versions that determine which features the device has, and in which units it measures travel. */
async function readMainVersions(dev: DeviceProtocol, version: DeviceFirmwareVersions): Promise<void> {
  version.usb = await askVersion(() => dev.getUSBVersion());
  version.rf = await askVersion(() => dev.getRFVersion());
}

export async function readVersions(
  dev: DeviceProtocol,
  device: DeviceRecord,
  store: AppStore,
): Promise<void> {
  const { version } = device;
  if (store.isUsingFirmwareUpgradeTestDeviceId && device.id === store.firmwareUpgradeTestDeviceId) {
    version.usb = TEST_VERSION;
    version.rf = TEST_VERSION;
  } else await readMainVersions(dev, version);
  version.mled = await dev.getMledVersion();
  const screen = await dev.getOledVersion();
  if (screen) {
    version.oled = screen.oledVersion || undefined;
    version.flash = screen.flashVersion || undefined;
  }
  if (dev.type !== 'keyboard' || device.type !== 'keyboard' || device.connect !== '24g') return;
  device.dongleVersion = { usb: await dev.getDongleUSBVersion(), rf: await dev.getDongleRFVersion() };
}
