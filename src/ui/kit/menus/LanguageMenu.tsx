/*
 * Lists the languages from the store as menu items and marks the chosen one. A click first stores
 * the choice through `chooseLanguage`, then hands the returned code to `onSelect`; setting it in
 * the store and closing the menu are up to the owner.
 */
import type { CSSProperties } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { isLanguageAutomatic } from '../language';
import type { Anchor } from '../layers/Popover';
import { TypographyText } from '../text/TypographyText';
import { chooseLanguage } from './chooseLanguage';
import { Menu, MenuItem } from './Menu';

interface LanguageMenuProps {
  readonly isOpen: boolean;
  readonly anchor: Anchor;
  readonly onSelect: (languageCode: string) => void;
  readonly onClose: () => void;
  readonly style?: CSSProperties;
}

/** The list of interface languages below the header's language button. */
export function Menu_语言选择列表({ isOpen, anchor, onSelect, onClose, style }: LanguageMenuProps) {
  // Has to stay above the early return, since React needs the same hooks at every render.
  useFrameRateRerender(false, isOpen);
  // Removing `Menu` while closed makes it mount anew at each opening, which its focus handling
  // relies on.
  if (!isOpen) return null;
  const { languageOptions, autoLanguage } = appStore;
  // With automatic choice on and French in use, the mark is on 'auto', not on 'fr'.
  const chosen = autoLanguage && isLanguageAutomatic() ? 'auto' : appStore.languageCode;
  return (
    <Menu
      label={getString('切换语言')}
      anchor={anchor}
      gap={8}
      style={{ minWidth: 138, maxHeight: 'calc(100vh - 64px)', ...style }}
      onClose={onClose}
    >
      {languageOptions.map(({ languageCode, displayText }, index) => (
        <MenuItem
          key={languageCode}
          isOn={languageCode === chosen}
          onClick={() => onSelect(chooseLanguage(languageCode))}
        >
          <TypographyText
            type="正文内容"
            text={autoLanguage && index === 0 ? getString('自动识别') : displayText}
          />
        </MenuItem>
      ))}
    </Menu>
  );
}
