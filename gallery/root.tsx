import { keyboardLight } from '#devices/catalogue/lightCapabilities';
import '#ui/kit/theme/theme.css';
import '#app/page.css';
import { startRenderer } from '#app/start/startRenderer';
import type { DeviceRecord } from '#devices/types';
import { appStore } from '#store';
import { addDevice } from '#tests/support/testStore';

/** The application with devices that are only records: `?devices=keyboard,mouse&language=en`. */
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
// No task carries changes out, so they count as done.
setInterval(() => {
  for (const record of appStore.deviceDic.values()) record.按键修改动作 = undefined;
}, 100);
localStorage.setItem('currentLanguage', query.get('language') ?? 'cn');
// Tests and designers reach the state of the page through it.
Object.assign(window, { appStore });

// The company's pictures lie beside the application's own page.
document.head.append(Object.assign(document.createElement('base'), { href: '../' }));

await startRenderer({ div: document.getElementById('app') as HTMLDivElement });
