/*
 * Lays out the remapping page: a picture of the mouse to select a button, and a card with tabs to
 * choose its action. The picture, the header and the panels share the selected button through the
 * store. A tab only prepares a choice; the confirm button in the header passes the store to
 * `applyMouseRemap`, which checks that choice and assigns it.
 */
import { anyText, getString } from '#i18n/text';
import { type MouseKey, MouseKeyNames } from '#keys/actionCodes';
import { ReadConfigButton } from '#pages/shared/ReadConfigButton';
import { appStore } from '#store';
import { baseLayer } from '#store/keyData/layers';
import { useEffectOn } from '#store/useEffectOn';
import { useRerender } from '#store/useRerender';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { GradientTitle } from '#ui/kit/tabs/GradientTitle';
import { MouseButtonMap } from '#ui/mouse/MouseButtonMap';
import { type MouseProps, mousePage } from '../mousePage';
import { applyMouseRemap } from './applyMouseRemap';
import { MouseCustomKeysPanel } from './MouseCustomKeysPanel';
import { MouseProfileDropDown } from './MouseProfileDropDown';
import styles from './remapPage.module.css';
import { selectedButton } from './selection';

/**
 * Null means that no button is selected, which disables the reset and confirm buttons.
 */
function select(button: MouseKey | null) {
  appStore.state_鼠标改键.当前选择的鼠标按键 = button;
}

/**
 * Clicking the selected button again unselects it. Until the base layer is available, the map gets
 * an empty list of configs.
 */
const Picture = ({ mouse }: MouseProps) => (
  <div className={styles.pictureColumn}>
    <ul className={styles.legend}>
      <li className={styles.modified}>{getString('已修改')}</li>
      <li className={styles.disabled}>{getString('已禁用')}</li>
    </ul>
    <div className={styles.picture}>
      <MouseButtonMap
        isLight
        layout={mouse.deviceType.mouseLayout}
        configs={baseLayer(mouse)?.configs ?? []}
        value={selectedButton()}
        onClick={({ value }) => select(value === selectedButton() ? null : value)}
      />
    </div>
    <ReadConfigButton />
  </div>
);

function Header({ mouse }: MouseProps) {
  // Redraw right after a reset: the mouse may carry it out within a frame, and the effect below would miss it.
  const rerender = useRerender();
  // Unselects the button once no change is pending any more. The key is a boolean, so replacing
  // one pending action with another doesn't count as the end of the write.
  useEffectOn(mouse.按键修改动作 === undefined, (isWritten) => isWritten && select(null));
  const reset = () => {
    appStore.state_鼠标改键.恢复改键();
    rerender();
  };

  const button = selectedButton();
  const name = button === null ? getString('未选择按键') : anyText(MouseKeyNames[button]);
  // Shared by the reset and confirm buttons. The comparison is with null, not a test for truth, so
  // a button whose code is 0 would still count as selected.
  const size = { w: 110, h: 35, disabled: button === null };
  return (
    <header className={styles.header}>
      <div className={styles.selected}>
        <GradientTitle
          text={getString('已选择按键')}
          style={{ margin: 0 }}
          textStyle={{ fontSize: 'inherit' }}
        />
        <output title={name}>{name}</output>
      </div>
      <div className={styles.actions}>
        <MouseProfileDropDown mouse={mouse} />
        <SecondaryButton text={getString('重置')} {...size} onClick={reset} />
        <NormalButton text={getString('确定')} {...size} onClick={() => applyMouseRemap(appStore)} />
      </div>
    </header>
  );
}

/** Remaps the buttons of the mouse. */
export const Mouse_改键设置 = mousePage(({ mouse }) => (
  <div className={styles.page}>
    <Picture mouse={mouse} />
    <section className={styles.card}>
      <Header mouse={mouse} />
      <MouseCustomKeysPanel mouse={mouse} />
    </section>
  </div>
));
