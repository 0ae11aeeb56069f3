import { deviceKinds } from '#simulator/devices/deviceKinds';
import { HidBus } from '#simulator/devices/hidBus';
import { modelKeyboard } from '#simulator/devices/models';
import { webHidOf } from '#simulator/devices/webHid';

/** Opens the web edition with a simulated keyboard, which the page can't use until the user has chosen it. */
const bus = new HidBus();
const model = new URLSearchParams(location.search).get('model');
const plugged = model ? await modelKeyboard(model) : deviceKinds.keyboard();
bus.attach(plugged.ports);

const hid = webHidOf(bus);
hid.allow();
Object.defineProperty(navigator, 'hid', { value: hid });

// Resolve addresses from the parent folder, where the company's pictures are.
document.head.append(Object.assign(document.createElement('base'), { href: '../' }));

// Import this last: the application uses `navigator.hid` while it loads.
await import('#app/main');
