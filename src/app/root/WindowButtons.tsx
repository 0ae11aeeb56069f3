/*
 * Draws the minimize, maximize and close buttons from one table, in a layer of their own, and
 * passes clicks to `windowControls`. The buttons stay enabled while the window is locked; the lock
 * only changes their style.
 */
import { useContext } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import type { PictogramName } from '#ui/artwork/pictograms';
import { classNames } from '#ui/kit/classNames';
import { Layer } from '#ui/kit/layers/Layer';
import { LockScreenContext } from '#ui/kit/page/PageLoadingFallback';
import { operateWindow, toggleMaximize } from '../windowControls';
import styles from './root.module.css';

/**
 * Holds text keys, not translated texts: the table is built once on import, while `getString` runs
 * at each render and so can follow a change of language.
 */
const windowButtons: readonly (readonly [PictogramName, TextKey, () => Promise<void>])[] = [
  ['minimize', '最小化', () => operateWindow('hide')],
  ['maximize', '最大化', toggleMaximize],
  ['cross', '关闭', () => operateWindow('exit')],
];

/** The buttons of the frameless window. They work at any time, so they stand above dialogs and the lock. */
export function WindowButtons({ isOnDark = false }) {
  const isLocked = useContext(LockScreenContext);
  return (
    <div className={styles.windowButtonsPlace}>
      <Layer name="window-buttons">
        <div className={classNames(styles.windowButtons, (isOnDark || isLocked) && styles.onDark)}>
          {windowButtons.map(([icon, name, onClick]) => (
            <button type="button" key={icon} aria-label={getString(name)} onClick={onClick}>
              <Pictogram name={icon} size={16} />
            </button>
          ))}
        </div>
      </Layer>
    </div>
  );
}
