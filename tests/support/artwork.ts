/*
 * Collects the interface's artwork templates into two lookup tables for tests. The first groups
 * them by family; where a module is imported as a whole, its exports are merged into one map, so a
 * name that occurs twice keeps the template merged last. The second holds the templates of two
 * 83-key keyboard pictures.
 */
import { languageButton, layerSelectionButton, menuDropdownSquare } from '#ui/artwork/dropdownButtons';
import { functionKeyIconTemplates } from '#ui/artwork/functionKeys';
import { iconButtonTemplates } from '#ui/artwork/iconButtons';
import * as modeMenu from '#ui/artwork/modeMenu';
import * as sideNavigation from '#ui/artwork/sideNavigation';
import { statusIconTemplates } from '#ui/artwork/statusIcons';
import { tabTemplates } from '#ui/artwork/tabs';
import type { TemplateMap } from '#ui/artwork/templateRecord';
import { textButtonTemplates } from '#ui/artwork/textButtons';
import { toggleTemplates } from '#ui/artwork/toggles';
import { typographyTemplates } from '#ui/artwork/typography';
import { type Keyboard83Name, keyboard83Template } from '#ui/kit/keycaps/keyboards83';

/** Every template of `ui/artwork/` by family. */
export const artworkFamilies: Readonly<Record<string, TemplateMap>> = {
  iconButtons: iconButtonTemplates,
  toggles: toggleTemplates,
  tabs: tabTemplates,
  textButtons: textButtonTemplates,
  typography: typographyTemplates,
  sideNavigation: Object.assign({}, ...Object.values(sideNavigation)),
  modeMenu: Object.assign({}, ...Object.values(modeMenu)),
  dropdownButtons: { ...menuDropdownSquare, ...layerSelectionButton, ...languageButton },
  statusIcons: statusIconTemplates,
  functionKeys: functionKeyIconTemplates,
};

/**
 * Uses satisfies instead of a type annotation, so the map is checked against Keyboard83Name and
 * still keeps its own inferred type.
 */
export const keyboard83Templates = {
  ...keyboard83Template('Keyboard_83_TurkishQ_LightSettings'),
  ...keyboard83Template('Keyboard_83_tovenQX518_LightSettings'),
} satisfies TemplateMap<Keyboard83Name>;
