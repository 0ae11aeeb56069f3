/*
 * Shows the current language on a button that opens a menu for choosing another one. The parent
 * owns the open state, and the chosen language goes straight into the store, from which the
 * button's label is derived.
 */
import { useRef } from 'react';
import { languageCodeToDisplayName } from '#i18n/codes';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { FlexBox } from '#ui/kit/FlexBox';
import { isLanguageAutomatic } from '#ui/kit/language';
import { LanguageDropdownButton } from '#ui/kit/menus/DropdownButtons';
import { lazyView } from '#ui/kit/runtime/lazyView';
import { refuseWhileRecording } from '../recording';

const Menu_语言选择列表 = lazyView(
  async () => (await import('#ui/kit/menus/LanguageMenu')).Menu_语言选择列表,
);

interface LanguageMenuButtonProps {
  readonly languageMenuOpen: boolean;
  readonly setLanguageMenuOpen: (open: boolean) => void;
}

function currentName(): string {
  // Both must hold for the automatic label; otherwise the name of the language in the store is
  // shown.
  const isAutomatic = appStore.autoLanguage && isLanguageAutomatic();
  return isAutomatic ? getString('自动识别') : languageCodeToDisplayName(appStore.languageCode);
}

/**
 * Each click calls refuseWhileRecording first: if it returns a truthy value, the menu stays as it
 * is.
 */
export function LanguageMenuButton({ languageMenuOpen, setLanguageMenuOpen }: LanguageMenuButtonProps) {
  // The menu gets this element as its anchor.
  const box = useRef<HTMLDivElement>(null);

  return (
    <FlexBox divRef={box} style={{ margin: 'min(26px, 1vh) min(70px, 1vw) min(26px, 1vh) 0' }}>
      <LanguageDropdownButton
        text={currentName()}
        isCurrent={languageMenuOpen}
        onClick={() => refuseWhileRecording() || setLanguageMenuOpen(!languageMenuOpen)}
      />
      <Menu_语言选择列表
        isOpen={languageMenuOpen}
        anchor={box}
        onClose={() => setLanguageMenuOpen(false)}
        onSelect={(languageCode) => {
          appStore.languageCode = languageCode;
          setLanguageMenuOpen(false);
        }}
      />
    </FlexBox>
  );
}
