import { importWithRetry } from '#base/importWithRetry';
import { tryAwait } from '#base/waiting';
import { fetchFamilies } from '#profiles/families';
import { loadViews } from '#ui/kit/runtime/lazyView';

/** What is fetched once it is needed, beside the views. */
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
 * Loads what nobody has opened yet. Later the site may be out of reach, or have another version, and a drawing or a
 * device in its boot loader can't wait for that.
 */
export async function loadAhead(): Promise<void> {
  for (const load of others) await tryAwait(importWithRetry(load));
  await loadViews();
}
