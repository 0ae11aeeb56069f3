import type { DeviceRecord } from '#devices/types';
import type { CommonKbVd5088 } from '#protocol/vd5088/commonKbVd5088';
import { loadProfile } from './families';
import type { DeviceClass } from './finders';

type KeyboardClass = new (record: DeviceRecord) => CommonKbVd5088;

const keyboardClasses: Readonly<Record<string, () => Promise<KeyboardClass>>> = {
  vd5088: async () => (await import('#protocol/vd5088/commonKbVd5088')).CommonKbVd5088,
};

/** The class of a model that only differs from its family by its factory data: `vd5088S60_A` for profile S60_A. */
export async function loadProfileClass(name: string): Promise<DeviceClass | undefined> {
  const [, family = '', id = ''] = /^([a-z]+\d+)([A-Z].*)$/.exec(name) ?? [];
  const profile = await loadProfile(id);
  if (profile?.deviceClass !== family) return undefined;
  const Keyboard = await keyboardClasses[family]?.();
  if (!Keyboard) return undefined;

  const { base, fn, mac = fn, ios = fn, light } = profile;
  const Model = class extends Keyboard {
    constructor(record: DeviceRecord) {
      super(record);
      Object.assign(this, light);
    }
    override defaultMatrix = base;
    override defaultFnMatrix = fn;
    override defaultFnMacMatrix = mac;
    override defaultFnIosMatrix = ios;
  };
  return Object.defineProperty(Model, 'name', { value: name.replace(/^./, (first) => first.toUpperCase()) });
}
