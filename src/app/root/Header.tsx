import { useContext, useState } from 'react';
import { isDesktopBuild } from '#services/platform/desktop';
import { Pictogram } from '#ui/artwork/Pictogram';
import type { PictogramName } from '#ui/artwork/pictograms';
import { LockScreenContext } from '#ui/kit/page/PageLoadingFallback';
import { AiLightEffectsEntryButton } from '../lazyViews';
import { HeaderUserArea } from '../widgets/HeaderUserArea';
import { LanguageMenuButton } from '../widgets/LanguageMenuButton';
import { operateWindow, toggleMaximize } from '../windowControls';

const windowButtons: readonly (readonly [PictogramName, () => Promise<void>])[] = [
  ['minimize', () => operateWindow('hide')],
  ['maximize', toggleMaximize],
  ['cross', () => operateWindow('exit')],
];

/** The buttons of the frameless window. They work at any time, so they stand above the lock. */
export function WindowButtons() {
  const isLocked = useContext(LockScreenContext);
  return (
    <div className={isLocked ? 'window-buttons above-lock' : 'window-buttons'}>
      {windowButtons.map(([icon, onClick]) => (
        <button type="button" key={icon} className={`window-button-${icon}`} onClick={onClick}>
          <Pictogram name={icon} size={16} />
        </button>
      ))}
    </div>
  );
}

export function Header() {
  const [languageMenuOpen, setLanguageMenuOpen] = useState(false);
  return (
    <header className="root-header">
      <LanguageMenuButton languageMenuOpen={languageMenuOpen} setLanguageMenuOpen={setLanguageMenuOpen} />
      <div className="window-drag">
        {/* The drag region swallows clicks, which would leave the menu open. */}
        {languageMenuOpen && (
          <div
            className="window-drag-cover"
            onMouseDown={(event) => {
              event.preventDefault();
              event.stopPropagation();
              setLanguageMenuOpen(false);
            }}
          />
        )}
      </div>
      {!isDesktopBuild && <AiLightEffectsEntryButton />}
      <HeaderUserArea />
      {isDesktopBuild && <WindowButtons />}
    </header>
  );
}
