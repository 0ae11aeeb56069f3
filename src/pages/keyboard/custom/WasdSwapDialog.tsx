import { getString } from '#i18n/text';
import { appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { DarkDialogFrame } from '../frames/DarkDialogFrame';

/** Makes the keys W, A, S and D work as arrow keys, and the other way round. */
export const WasdSwapDialog = () =>
  appStore.isShowQuickKeybindingsDialogWindow && (
    <DarkDialogFrame
      onClose={() => {
        appStore.isShowQuickKeybindingsDialogWindow = false;
      }}
    >
      <div className="wasd-swap">
        <div>
          <h3>{getString('切换WASD')}</h3>
          <p>{getString('切换WASD提示文本')}</p>
        </div>
        <ToggleSwitch
          value={appStore.getWASDSwap()}
          onChange={() => appStore.setWASDSwap(!appStore.getWASDSwap())}
        />
      </div>
    </DarkDialogFrame>
  );
