import { getString } from '#i18n/text';
import { LayerDropDown } from '#pages/shared/LayerDropDown';
import { appStore } from '#store';
import styles from './frames/actionColumn.module.css';

interface OnboardLayerSelectorProps {
  readonly type: 'keyboardSettings' | 'fnSettings';
  /** Called to save a layer, counted from 0, in the user's library. */
  readonly onSave: (layer: number, isFn: boolean) => void;
}

/** Selects the onboard layer to edit. Except on the Fn page, the keyboard switches to this layer, too. */
export function OnboardLayerSelector({ type, onSave }: OnboardLayerSelectorProps) {
  const isFn = type === 'fnSettings';
  return (
    <div className={styles.actionRow}>
      <LayerDropDown
        label={isFn ? getString('fn板载', 'FN板载') : getString('板载')}
        current={isFn ? appStore.板载_fn层 : appStore.板载}
        count={isFn ? appStore.totalFnLayers : appStore.totalLayers}
        disabled={appStore.getCurrentDevice().deviceType.other?.isLayerSelectionDisabledOnDriver}
        onChoose={(layer) => {
          if (isFn) appStore.板载_fn层 = layer;
          else appStore.板载 = layer;
        }}
        onSave={(layer) => onSave(layer, isFn)}
      />
    </div>
  );
}
