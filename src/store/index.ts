/*
 * Assembles one store object out of many slices. An empty object is created first and handed to
 * each slice, whose returned members are then defined on it, so slices reach one another through
 * that shared object. Importing the module builds the application's instance and then hands its
 * language to the text module.
 */
import { followLanguage } from '#i18n/text';
import { type AdvancedKeyBindings, advancedKeyBindings } from './advancedKeys/bindings';
import { type DksKeys, dksKeys } from './advancedKeys/dks';
import { type MtKeys, mtKeys } from './advancedKeys/mt';
import { type KeyPairs, keyPairs } from './advancedKeys/pairs';
import { type TglKeys, tglKeys } from './advancedKeys/tgl';
import { type DeviceOnShow, deviceOnShow } from './deviceOnShow';
import { type DeviceOptions, deviceOptions } from './deviceOptions';
import { type Devices, devices } from './devices';
import { type Firmware, firmware } from './firmware/index';
import { type General, general } from './general';
import { type KeyRemap, keyRemap } from './keyRemap';
import { lightEditor } from './light/state';
import type { LightEditor } from './light/types';
import { type Macros, macros } from './macros/index';
import { type MagneticSwitches, magneticSwitches } from './magneticSwitches';
import { type MouseRemap, mouseRemap } from './mouse/remap';
import { type ScreenEditor, screenEditor } from './screen/index';
import { type Selection, selection } from './selection';
import { type Works, works } from './works/index';

/** The application's state, and most operations of the user. Views read it again on animation frames. */
export interface AppStore
  extends Devices,
    DeviceOnShow,
    General,
    Firmware,
    Selection,
    KeyRemap,
    MouseRemap,
    DeviceOptions,
    MagneticSwitches,
    AdvancedKeyBindings,
    DksKeys,
    MtKeys,
    TglKeys,
    KeyPairs,
    Macros,
    LightEditor,
    ScreenEditor,
    Works {}

/**
 * The store it receives is still being filled and so far holds the members of earlier slices.
 * Members of later slices can be used in methods that run after assembly, not while the slice
 * builds its object.
 */
type Slice = (store: AppStore) => object;

const slices: readonly Slice[] = [
  devices,
  deviceOnShow,
  general,
  firmware,
  selection,
  keyRemap,
  mouseRemap,
  deviceOptions,
  magneticSwitches,
  advancedKeyBindings,
  dksKeys,
  mtKeys,
  tglKeys,
  keyPairs,
  macros,
  lightEditor,
  screenEditor,
  works,
];

export function createAppStore(parts: readonly Slice[] = slices): AppStore {
  const store = {} as AppStore;
  for (const slice of parts) {
    // Copy property descriptors: a spread would turn getters into fixed values.
    for (const [name, descriptor] of Object.entries(Object.getOwnPropertyDescriptors(slice(store)))) {
      // Without this check, a later slice would silently replace an earlier member of the same
      // name.
      if (Object.hasOwn(store, name)) throw new Error(`Two parts of the store define ${name}.`);
      // Accessors read through the store run with the store as `this`, not with the slice's own
      // object.
      Object.defineProperty(store, name, descriptor);
    }
  }
  return store;
}

export const appStore = createAppStore();

// Passes a function rather than the value, so that each call reads the language of that moment.
followLanguage(() => appStore.languageCode);
