import { deviceKinds } from '#simulator/devices/deviceKinds';
import { HidBus } from '#simulator/devices/hidBus';
import { webHidOf } from '#simulator/devices/webHid';

/** The web edition with a simulated keyboard, which the page may use once the user has chosen it. */
const bus = new HidBus();
bus.attach(deviceKinds.keyboard().ports);

const hid = webHidOf(bus);
const choose = hid.requestDevice.bind(hid);
let permitted: HIDDevice[] = [];
hid.getDevices = async () => permitted;
hid.requestDevice = async (options) => {
  permitted = await choose(options);
  return permitted;
};
Object.defineProperty(navigator, 'hid', { value: hid });

// The company's pictures lie beside the application's own page.
document.head.append(Object.assign(document.createElement('base'), { href: '../' }));

// Not before, because the application looks for the access while it loads.
await import('#app/main');
