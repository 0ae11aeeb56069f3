import { deviceKinds } from '#simulator/devices/deviceKinds';
import { HidBus } from '#simulator/devices/hidBus';
import { modelKeyboard } from '#simulator/devices/models';
import { webHidOf } from '#simulator/devices/webHid';

/** The web edition with a simulated keyboard, which the page may use once the user has chosen it. */
const bus = new HidBus();
const model = new URLSearchParams(location.search).get('model');
const plugged = model ? await modelKeyboard(model) : deviceKinds.keyboard();
bus.attach(plugged.ports);

const hid = webHidOf(bus);
hid.allow();
Object.defineProperty(navigator, 'hid', { value: hid });

// The company's pictures lie beside the application's own page.
document.head.append(Object.assign(document.createElement('base'), { href: '../' }));

// Not before, because the application looks for the access while it loads.
await import('#app/main');
