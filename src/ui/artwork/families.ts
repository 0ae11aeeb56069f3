import { languageButton, layerSelectionButton, menuDropdownSquare } from './dropdownButtons';
import { functionKeyIconTemplates } from './functionKeys';
import { iconButtonTemplates } from './iconButtons';
import * as modeMenu from './modeMenu';
import * as sideNavigation from './sideNavigation';
import { statusIconTemplates } from './statusIcons';
import { tabTemplates } from './tabs';
import type { TemplateMap } from './templateRecord';
import { textButtonTemplates } from './textButtons';
import { toggleTemplates } from './toggles';
import { typographyTemplates } from './typography';

/** Every template of this folder by family, for the contact sheet and for the test over all records. */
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
