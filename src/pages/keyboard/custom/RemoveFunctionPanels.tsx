/*
 * Takes a key's function away: by disabling the key on a base layer, or by clearing its function
 * on an Fn layer. Both panels share the layout `Guide` and act at once on the key selected in the
 * store, without the confirm button of the other panels. The disabling panel also lists the keys
 * that are disabled now, and clicking one selects it on the keyboard.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { getString, type TextKey } from '#i18n/text';
import pickerStyles from '#pages/shared/pickers/keyPickers.module.css';
import { appStore } from '#store';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { useKeyDisplayText } from '#ui/keyboard/labels/useKeyDisplayText';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { classNames } from '#ui/kit/classNames';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { useScrollbarHovered } from '#ui/kit/layout/useScrollbarHovered';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { isKeyAssignable, SelectKeyHint } from './assigning';
import styles from './customKeys.module.css';

interface GuideProps {
  /**
   * Both the heading and the label of the button.
   */
  readonly title: TextKey;
  /**
   * The texts' keys also serve as React keys, so they must differ from each other.
   */
  readonly steps: readonly TextKey[];
  readonly disabled: boolean;
  readonly onClick: () => void;
  /**
   * Without children, the second column is still drawn, but empty.
   */
  readonly children?: ReactNode;
}

/** Instructions with a button below, and `children` beside both. */
const Guide = ({ title, steps, disabled, onClick, children }: GuideProps) => (
  <div className={styles.panel}>
    <header className={styles.panelHeader}>
      <SelectKeyHint />
    </header>
    <div className={styles.removeCard}>
      <section>
        <TypographyText type="小标题" text={getString(title)} />
        {steps.map((step) => (
          <TypographyText key={step} type="正文内容" text={getString(step)} wrap />
        ))}
        <NormalButton text={getString(title)} disabled={disabled} onClick={onClick} />
      </section>
      <section>{children}</section>
    </div>
  </div>
);

/**
 * Selects a disabled key as if it had been picked on the keyboard. Turning 改键_显示高亮 off keeps the
 * page from dimming around the panel, which it does for a selected key that awaits its assignment.
 */
function findKey(code: string) {
  appStore.当前选中按键_单键 = code;
  appStore.更新键盘_选中状态(code);
  appStore.改键_显示高亮 = false;
}

/**
 * A click here only selects the key and doesn't enable it again. The selected key's cell is drawn
 * pressed.
 */
function DisabledKeys() {
  const ref = useRef<HTMLDivElement>(null);
  const legends = useKeyDisplayText().multilingualKeyCodeToDisplayText_wrap;
  return (
    <>
      <TypographyText type="小标题" text={getString('当前禁用项')} />
      <ScrollBox
        ref={ref}
        className={classNames(pickerStyles.keyCells, styles.disabledKeys)}
        $isScrollbarHovered={useScrollbarHovered(ref)}
      >
        {appStore.禁用按键列表.map((code) => (
          <CharacterKeyCell
            key={code}
            keyCode={code}
            text={legends[code]}
            wrap
            press={code === appStore.当前选中按键_单键}
            onClick={() => findKey(code)}
          />
        ))}
      </ScrollBox>
    </>
  );
}

/** For base layers: disables the selected key. */
export const DisableKeyPanel = () => (
  <Guide
    title="禁用按键"
    steps={['禁用按键说明文本_1', '禁用按键说明文本_2', '禁用按键说明文本_3']}
    disabled={appStore.当前选中按键_单键 === null}
    onClick={() => {
      // This call gets no key as an argument and relies on the store's state, so the reset has to
      // come after it.
      appStore.禁用按键();
      appStore.reset_键盘状态_UI层();
    }}
  >
    <DisabledKeys />
  </Guide>
);

/** For Fn layers: removes the selected key's function on the layer. */
export function ClearFunctionPanel() {
  // Drops a selection made before the panel opened, so that its function can't be cleared by a
  // hasty click. The user has to select a key here first.
  useEffect(() => {
    appStore.reset_键盘_选中状态();
    appStore.reset_当前选中按键_单键();
  }, []);
  // System keys leave the button disabled even when they are selected, because `isKeyAssignable`
  // refuses them on Fn layers.
  return (
    <Guide
      title="清空功能"
      steps={['清空功能说明文本_1', '清空功能说明文本_2', '清空功能说明文本_3']}
      disabled={!isKeyAssignable()}
      onClick={() => appStore.Fn层设置_清空功能()}
    />
  );
}
