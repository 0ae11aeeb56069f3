/*
 * Provides light pictures for two keyboard models, each built from the template of the same name.
 */
import { type Keyboard83Name, keyboard83Template } from '#ui/kit/keycaps/keyboards83';
import { type BoundTemplate, bindTemplates } from '#ui/kit/runtime/templateComponent';
import { createLightSettingsKeyboard } from './createLightSettingsKeyboard';

/** Builds the template only when the picture is first shown. */
function picture(name: Keyboard83Name) {
  let build: BoundTemplate | undefined;
  return createLightSettingsKeyboard((container) => {
    // The bound template is kept for this picture, so mounting it again only calls `build` with
    // the new container.
    build ??= bindTemplates(keyboard83Template(name))[name];
    return build(container);
  });
}

export const Keyboard_83_tovenQX518_LightSettings = picture('Keyboard_83_tovenQX518_LightSettings');
export const Keyboard_83_TurkishQ_LightSettings = picture('Keyboard_83_TurkishQ_LightSettings');
