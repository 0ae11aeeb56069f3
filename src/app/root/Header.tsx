/*
 * Draws the bar above the page. Whether the language menu is open is kept here, not in the button,
 * because the drag region needs the same fact. The web edition adds the entry to the AI light
 * effects, the desktop edition the window buttons.
 */
import { useState } from 'react';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { AiLightEffectsEntryButton } from '../lazyViews';
import { HeaderUserArea } from '../widgets/HeaderUserArea';
import { LanguageMenuButton } from '../widgets/LanguageMenuButton';
import styles from './root.module.css';
import { WindowButtons } from './WindowButtons';

export function Header() {
  const [languageMenuOpen, setLanguageMenuOpen] = useState(false);
  // One supported kind is enough to keep the AI entry: it is hidden only if both flags are false.
  const { supportStaticLightEffects, supportDynamicLightEffects } = appStore;
  return (
    <header className={styles.header}>
      <LanguageMenuButton languageMenuOpen={languageMenuOpen} setLanguageMenuOpen={setLanguageMenuOpen} />
      <div className={styles.windowDrag}>
        {/* Covers the drag region while the menu is open: otherwise, clicks there wouldn't close the menu. */}
        {languageMenuOpen && <div className={styles.windowDragCover} />}
      </div>
      {!isDesktopBuild && (
        <AiLightEffectsEntryButton isHidden={!supportStaticLightEffects && !supportDynamicLightEffects} />
      )}
      <HeaderUserArea />
      {isDesktopBuild && <WindowButtons />}
    </header>
  );
}
