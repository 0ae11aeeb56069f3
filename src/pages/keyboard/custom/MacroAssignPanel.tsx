import { useState } from 'react';
import { getString } from '#i18n/text';
import type { UiMacro, UiMacroType } from '#keys/macro';
import { tell } from '#services/tell';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import { OptionButton } from '#ui/kit/buttons/DialogButtons';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { withinRange } from '#ui/kit/page/wholeNumbers';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { AssignHeader, isKeyAssignable } from './assigning';
import styles from './customKeys.module.css';
import { MacroCells } from './MacroCells';

const loopRange = { min: 1, max: 65535 };

interface LoopTimeProps {
  readonly macro: UiMacro;
  readonly disabled: boolean;
}

function LoopTime({ macro, disabled }: LoopTimeProps) {
  // The box would go on showing a number that was refused while the one before it stays.
  const [refusals, setRefusals] = useState(0);
  const change = (value: number) => {
    macro.loopTime = withinRange(value, loopRange);
    if (macro.loopTime === value) return;
    setRefusals(refusals + 1);
    tell('error', '宏循环次数超过最大限值65535');
  };
  return (
    <NumberStepper
      key={refusals}
      label={getString('循环')}
      value={macro.loopTime}
      disabled={disabled}
      left={0}
      onChange={change}
    />
  );
}

function PlayModes() {
  const macro = appStore.currentSelectedMacro_键盘设置_宏设置;
  const disabled = !isKeyAssignable();
  const mode = (label: '循环' | '自动' | '按下', type: UiMacroType) => (
    <OptionButton
      text={getString(label)}
      w={76}
      h={32}
      isCurrent={macro.type === type}
      disabled={disabled}
      onClick={() => {
        macro.type = type;
      }}
    />
  );
  return (
    <>
      <TypographyText type="小标题" text={getString('播放方式')} />
      {mode('循环', '循环次数')}
      <LoopTime macro={macro} disabled={disabled || macro.type !== '循环次数'} />
      {mode('自动', '使用指派按键切换开/关播放')}
      {mode('按下', '按下播放')}
    </>
  );
}

/** Plays one of the user's macros when the selected key is pressed. */
export function MacroAssignPanel() {
  const { 宏列表: macros, currentSelectedMacro_键盘设置_宏设置: chosen } = appStore;
  return (
    <div className={styles.panel}>
      <AssignHeader kind="宏设置" isChosen={macros.length > 0 && chosen.id !== ''} />
      <div className={styles.playModes}>
        <SvgIconButton
          type="宏编辑"
          text="宏编辑"
          onClick={() => {
            appStore.currentHomePageIndex = HomePageIndex.宏编辑页;
          }}
        />
        <PlayModes />
      </div>
      <MacroCells disabled={!isKeyAssignable()} />
    </div>
  );
}
