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
  const { supportStaticLightEffects, supportDynamicLightEffects } = appStore;
  return (
    <header className={styles.header}>
      <LanguageMenuButton languageMenuOpen={languageMenuOpen} setLanguageMenuOpen={setLanguageMenuOpen} />
      <div className={styles.windowDrag}>
        {/* The drag region swallows clicks, which would leave the menu open. */}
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
