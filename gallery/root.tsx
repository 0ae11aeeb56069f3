import { keyboardLight } from '#devices/catalogue/lightCapabilities';
import '#ui/kit/theme/theme.css';
import '#app/page.css';
import { startRenderer } from '#app/start/startRenderer';
import type { DeviceRecord } from '#devices/types';
import { appStore } from '#store';
import { addDevice } from '#tests/support/testStore';

/** Opens the application with device records only, without simulated devices: `?devices=keyboard,mouse&language=en`. */
const query = new URLSearchParams(location.search);

const devices: Readonly<Record<string, Partial<DeviceRecord>>> = {
  keyboard: { displayName: 'Magnetic 68 Pro', lightLayout: keyboardLight },
  wireless: { displayName: 'Magnetic 87 Tri', connect: '24g', lightLayout: keyboardLight },
  japanese: { displayName: 'Magnetic 91 Kana', other: { keyboardLanguageType: 'japanese' } },
  mouse: { displayName: 'Feather Mouse 8K', type: 'mouse', connect: 'bt', lightLayout: keyboardLight },
  dongle: { displayName: 'Receiver', type: 'dongle' },
};

for (const [index, name] of (query.get('devices') ?? 'keyboard').split(',').entries()) {
  const fields = devices[name];
  if (fields) addDevice(appStore, { id: 2348 + index, devAddr: name, ...fields }).battery = 70;
}
// Clear pending key changes: there is no device to write them to, and they would lock the window.
setInterval(() => {
  for (const record of appStore.deviceDic.values()) record.按键修改动作 = undefined;
}, 100);
localStorage.setItem('currentLanguage', query.get('language') ?? 'cn');
// Browser tests and benchmarks use the store through `window.appStore`.
Object.assign(window, { appStore });

// Resolve addresses from the parent folder, where the company's pictures are.
document.head.append(Object.assign(document.createElement('base'), { href: '../' }));

await startRenderer({ div: document.getElementById('app') as HTMLDivElement });
