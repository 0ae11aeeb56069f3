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

/** A model's factory layer is in its profile, or in its class where it has no profile. */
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

/** The picture of a model with a layout of its own; null for any other. All readers share the record. */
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
    // Asked for again, it may come.
    loads.delete(layoutId);
    return null;
  }
}

/** The key count in a layout's name, 104 for a name without one. */
export const keyCountOf = (layoutId: KeyLayoutId | undefined): number =>
  Number(/^(?:Special|Common)(\d+)/.exec(layoutId ?? '')?.[1] ?? 104);

/** The generic keyboard that comes closest to a layout. */
function genericKeys(layoutId: KeyLayoutId | undefined): readonly string[] {
  const count = keyCountOf(layoutId);
  const layout = count > 90 ? layout104 : count > 70 ? layout87 : layout67;
  return layout.map(({ code }) => code);
}

/** Names of a layout's keys. A model's own ones are known once its picture has been loaded. */
export const layoutKeys = (layoutId: KeyLayoutId | undefined): readonly string[] => {
  const own = layoutId && loaded.get(layoutId);
  return own ? Object.keys(own.layout) : genericKeys(layoutId);
};

/** The picture of the generic keyboard that comes closest to a layout, with the knobs of the model. */
export const genericKeyboardUiInfo = (
  layoutId: KeyLayoutId | undefined,
  options: LayoutOptions = {},
): KeyboardUiInfo =>
  generateLayout([...new Set([...genericKeys(layoutId), ...(options.knobKeyCodes ?? [])])], options);
