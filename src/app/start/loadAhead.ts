import { importWithRetry } from '#base/importWithRetry';
import { tryAwait } from '#base/waiting';
import { fetchFamilies } from '#profiles/families';
import { loadViews } from '#ui/kit/runtime/lazyView';

/** Modules that are loaded on demand, apart from lazy views. */
const others: readonly (() => Promise<unknown>)[] = [
  () => import('#protocol/boot/helpClasses'),
  () => import('#profiles/finders'),
  () => import('#profiles/define'),
  () => import('#profiles/mouseClasses'),
  () => import('#protocol/vd5088/precisionKb'),
  () => import('#protocol/yc500/variants'),
  () => import('#protocol/audio/commonAudio'),
  fetchFamilies,
  () => import('#ui/keyboard/pictures/keyMappings/KeyMappingsRtKeyboard'),
  () => import('#ui/keyboard/pictures/light/LightSettingsKeyboard'),
  () => import('#ui/keyboard/pictures/CalibrationKeyboard'),
  () => import('#ui/keyboard/pictures/genericPictures'),
  () => import('#ui/keyboard/pictures/light/modelPictures'),
  () => import('#profiles/layouts/handMade'),
  () => import('#store/firmware/queries'),
  () => import('#services/cloud/firmwarePackage'),
  () => import('#store/light/lightWorks'),
  () => import('#store/light/thumbnail'),
  () => import('#store/macros/libraryCopies'),
  () => import('#store/screen/pictureFiles'),
  () => import('#store/screen/screenWorks'),
  () => import('#store/works/saveConfig'),
  () => import('#store/works/sharing'),
  () => import('#store/works/writeConfig'),
  () => import('franc-min'),
];

/**
 * Loads all code that hasn't been needed yet. If the site is offline or updated later, the open page can still save a
 * drawing or rescue a device.
 */
export async function loadAhead(): Promise<void> {
  for (const load of others) await tryAwait(importWithRetry(load));
  await loadViews();
}
