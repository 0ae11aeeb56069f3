/*
 * Shows a dialog with a single switch while the store's flag is set. The switch reads its value
 * from the store and writes the opposite back at once, so there is nothing to confirm or cancel.
 */
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { DarkDialogFrame } from '../frames/DarkDialogFrame';
import styles from './customKeys.module.css';

/** Swaps the keys W, A, S and D with the arrow keys. */
export const WasdSwapDialog = () =>
  appStore.isShowQuickKeybindingsDialogWindow && (
    <DarkDialogFrame
      label={getString('切换WASD')}
      onClose={() => {
        // The same flag that `ComboPanel` sets to open the dialog.
        appStore.isShowQuickKeybindingsDialogWindow = false;
      }}
    >
      <div className={styles.wasdSwap}>
        <div>
          <h3>{getString('切换WASD')}</h3>
          <p>{getString('切换WASD提示文本')}</p>
        </div>
        <ToggleSwitch
          label={getString('切换WASD')}
          value={appStore.getWASDSwap()}
          onChange={() => appStore.setWASDSwap(!appStore.getWASDSwap())}
        />
      </div>
    </DarkDialogFrame>
  );
