import { errorText } from '#base/errors';
import { importWithRetry } from '#base/importWithRetry';
import { SupportedDevices } from '#devices/catalogue';
import type { DeviceCatalogueEntry, KeyLayoutId } from '#devices/types';
import type { KeyMatrix } from '#keys/actionCodes';
import { loadProfileOfModel } from '../families';
import { generateLayout, type LayoutOptions } from './generateLayout';
import { layout67, layout87, layout104 } from './genericLayouts';
import { keyNamesOf } from './keyNames';
import type { KeyboardUiInfo } from './types';

export type { KeyboardUiInfo, KeyboardUiInfoKey } from './types';

const loads = new Map<KeyLayoutId, Promise<KeyboardUiInfo | null>>();
const loaded = new Map<KeyLayoutId, KeyboardUiInfo>();

/** Returns a model's factory layer, which is in its profile. `commonKbYc500` has a factory layer, but no profile. */
async function baseLayerOf({ name }: DeviceCatalogueEntry): Promise<KeyMatrix | undefined> {
  if (name === 'commonKbYc500') return (await import('#protocol/yc500/factoryLayers')).yc500Board;
  return (await loadProfileOfModel(name))?.base;
}

async function load(layoutId: KeyLayoutId): Promise<KeyboardUiInfo | null> {
  const { handMadeLayouts } = await import('./handMade');
  if (Object.hasOwn(handMadeLayouts, layoutId)) return handMadeLayouts[layoutId] ?? null;
  const model = SupportedDevices.find(({ keyLayout }) => keyLayout === layoutId);
  const base = model && (await baseLayerOf(model));
  return base ? generateLayout(keyNamesOf(base), model.other) : null;
}

/** Returns the picture for a model's layout; null for generic and unknown layouts, or if loading fails. */
export async function loadKeyboardUiInfo(layoutId: KeyLayoutId | undefined): Promise<KeyboardUiInfo | null> {
  if (!layoutId) return null;
  const loading = loads.get(layoutId) ?? importWithRetry(() => load(layoutId));
  loads.set(layoutId, loading);
  try {
    const info = await loading;
    if (info) loaded.set(layoutId, info);
    return info;
  } catch (failure) {
    console.error(`[Profiles] The layout ${layoutId} can't be loaded: ${errorText(failure)}`);
    // Forget the failed attempt, so that the next call tries again.
    loads.delete(layoutId);
    return null;
  }
}

/** Reads the number of keys from a layout ID such as "Common87"; 104 if there is none. */
export const keyCountOf = (layoutId: KeyLayoutId | undefined): number =>
  Number(/^(?:Special|Common)(\d+)/.exec(layoutId ?? '')?.[1] ?? 104);

function genericKeys(layoutId: KeyLayoutId | undefined): readonly string[] {
  const count = keyCountOf(layoutId);
  const layout = count > 90 ? layout104 : count > 70 ? layout87 : layout67;
  return layout.map(({ code }) => code);
}

/** Returns the names of a layout's keys: those of a generic keyboard until the model's picture is loaded. */
export const layoutKeys = (layoutId: KeyLayoutId | undefined): readonly string[] => {
  const own = layoutId && loaded.get(layoutId);
  return own ? Object.keys(own.layout) : genericKeys(layoutId);
};

/** Draws a generic keyboard of similar size, with the knobs of the model. */
export const genericKeyboardUiInfo = (
  layoutId: KeyLayoutId | undefined,
  options: LayoutOptions = {},
): KeyboardUiInfo =>
  generateLayout([...new Set([...genericKeys(layoutId), ...(options.knobKeyCodes ?? [])])], options);
