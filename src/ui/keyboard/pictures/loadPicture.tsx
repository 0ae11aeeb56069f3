import type { ReactElement } from 'react';
import { importWithRetry } from '#base/importWithRetry';
import { getKeyLayoutByDeviceId } from '#devices/catalogue';
import type { KeyLayoutId } from '#devices/types';
import { type KeyboardUiInfo, layoutKeys, loadKeyboardUiInfo } from '#profiles/layouts';
import { appStore } from '#store';
import { KeyboardSkeleton } from '#ui/kit/skeletons/Skeleton';
import { PictureFrame } from './PictureFrame';
import {
  defaultPerModelComponents,
  type PerModelComponentSet,
  type PictureKind,
  perModelComponentList,
} from './registry';
import type { KeyboardViewKind } from './viewKind';

/** If several entries list a layout, the last one replaces the others completely. */
const perLayoutComponents: ReadonlyMap<KeyLayoutId, PerModelComponentSet> = new Map(
  perModelComponentList.flatMap(({ layouts, ...components }) =>
    layouts.map((layout) => [layout, components] as const),
  ),
);

/** @public */
export const KeyLayoutLookup = { getKeyLayoutByDeviceId };

type Build = () => Promise<ReactElement | undefined>;

/** Draws the current keyboard from its layout data. Returns undefined without such data, or if loading fails. */
const fromLayout =
  (draw: (info: KeyboardUiInfo) => Promise<ReactElement>): Build =>
  async () => {
    try {
      const info = await loadKeyboardUiInfo(appStore.keyLayout);
      return info ? await importWithRetry(() => draw(info)) : undefined;
    } catch (error) {
      console.error('[KeyboardPicture] The layout could not be drawn', error);
      return undefined;
    }
  };

const keyMappings = (type: 'keyMappingsRt' | 'firmwareUpgrade') =>
  fromLayout(async (info) => {
    const { KeyMappingsRtKeyboard } = await import('./keyMappings/KeyMappingsRtKeyboard');
    return <KeyMappingsRtKeyboard {...info} type={type} />;
  });

const buildKeyMappingsKeyboard = keyMappings('keyMappingsRt');
const buildFirmwareUpgradeKeyboard = keyMappings('firmwareUpgrade');
const buildLightSettingsKeyboard = fromLayout(async (info) => {
  const { LightSettingsKeyboard } = await import('./light/LightSettingsKeyboard');
  return <LightSettingsKeyboard {...info} />;
});
const buildCalibrationKeyboard = fromLayout(async (info) => {
  const { CalibrationKeyboard } = await import('./CalibrationKeyboard');
  return <CalibrationKeyboard {...info} />;
});

const builders: Readonly<Record<PictureKind, Build>> = {
  keyMappings: buildKeyMappingsKeyboard,
  lightSettings: buildLightSettingsKeyboard,
  firmwareUpgrade: buildFirmwareUpgradeKeyboard,
  calibration: buildCalibrationKeyboard,
};

const kindsOfPages: Partial<Record<KeyboardViewKind, PictureKind>> = {
  LightEffects: 'lightSettings',
  LightCustomization: 'lightSettings',
  FirmwareUpgrade: 'firmwareUpgrade',
  Calibration: 'calibration',
};

/** Returns the picture made for this layout, or a generic one. */
async function createPerModelComponent(
  kind: PictureKind,
  layout: KeyLayoutId | undefined,
): Promise<ReactElement> {
  const own = layout && perLayoutComponents.get(layout)?.[kind];
  const Picture = await importWithRetry(own ?? defaultPerModelComponents[kind]);
  return <Picture />;
}

/**
 * Creates the keys' state again if it still belongs to another keyboard, or to the generic one that is used until the
 * layout is loaded.
 */
async function renewKeyboardState(): Promise<void> {
  const keys = new Set([...layoutKeys(appStore.keyLayout), ...appStore.knobKeyCodes]);
  const known = Object.keys(appStore.keyboardState.keys);
  if (known.length === keys.size && known.every((key) => keys.has(key))) return;
  appStore.keyboardState = await appStore.createKeyboardStateAsync();
  appStore.state_lightCustomizationPage.syncCurrentFrameToKeyboardColors();
}

/** Loads the picture of the current keyboard. Returns a skeleton if loading fails, and never rejects. */
export async function loadKeyboardPictureComponent(kind: KeyboardViewKind): Promise<ReactElement> {
  try {
    const deviceId = appStore.getCurrentDeviceId();
    const layout = deviceId ? getKeyLayoutByDeviceId(deviceId) : undefined;
    const family = kindsOfPages[kind] ?? 'keyMappings';
    const picture = (await builders[family]()) ?? (await createPerModelComponent(family, layout));
    await renewKeyboardState();
    // The key makes React build a new picture for another keyboard instead of updating the old one.
    return <PictureFrame key={`${family} ${deviceId}`}>{picture}</PictureFrame>;
  } catch (error) {
    console.error('[KeyboardPicture] There is no picture', error);
    return <KeyboardSkeleton animation={false} />;
  }
}
