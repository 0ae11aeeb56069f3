/*
 * Lets the user choose a macro and its play mode for the selected button. The macro cells and the
 * mode buttons share one macro object in the store, which `applyMouseRemap` checks when the user
 * confirms. That object is replaced by a blank macro when the panel opens and when it closes.
 */
import { useEffect } from 'react';
import { getString } from '#i18n/text';
import type { UiMacro, UiMacroType } from '#keys/macro';
import { MacroCells } from '#pages/shared/pickers/MacroCells';
import { appStore } from '#store';
import { blankMacro, loopRange } from '#store/macros';
import { MouseHomePageIndex } from '#store/navigation';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { refusesPlayMode } from './applyMouseRemap';
import { Panel } from './panelParts';
import styles from './panels.module.css';
import { selectedButton } from './selection';

function PlayModes({ macro }: { readonly macro: UiMacro }) {
  // Gives a radio button its state and its click handler, to be spread into its props.
  const mode = (type: UiMacroType) => ({
    isSelected: macro.type === type,
    onClick() {
      // A refused mode leaves the old one in place, and `refusesPlayMode` shows the message.
      // `applyMouseRemap` checks again, because the mode can be chosen first, with no button
      // selected, and the wheel afterwards.
      if (!refusesPlayMode(selectedButton(), type)) macro.type = type;
    },
  });
  return (
    <div role="radiogroup" aria-label={getString('播放方式')} className={styles.modes}>
      <div className={styles.field}>
        <RadioButton text="循环" {...mode('循环次数')} />
        <NumberStepper
          label={getString('循环')}
          value={macro.loopTime || 1}
          range={loopRange}
          disabled={macro.type !== '循环次数'}
          width={100}
          left={0}
          onChange={(loopTime) => {
            // Stored only when the user changes the number: a `loopTime` of 0 is shown as 1 but
            // stays 0 until then.
            macro.loopTime = loopTime;
          }}
        />
      </div>
      <RadioButton text="自动" {...mode('使用指派按键切换开/关播放')} />
      <RadioButton text="按下" {...mode('按下播放')} />
    </div>
  );
}

const forgetMacro = () => {
  // Assigns a new object instead of resetting fields, so the macro that was chosen before isn't
  // altered.
  appStore.currentSelectedMacro_键盘设置_宏设置 = blankMacro();
};

/** Chooses a macro for the selected button, and how the macro plays. */
export function MouseMacroAssignPanel() {
  useEffect(() => {
    // Clear the keyboard page's choice: otherwise the first click on that macro would unselect it.
    forgetMacro();
    return forgetMacro;
  }, []);
  return (
    <Panel>
      <div className={styles.toolbar}>
        <SvgIconButton
          type="编辑"
          text="添加编辑"
          textSize={16}
          hideTextBelowWidth={0}
          onClick={() => {
            appStore.currentHomePageIndex = MouseHomePageIndex.宏编辑页;
          }}
        />
        <PlayModes macro={appStore.currentSelectedMacro_键盘设置_宏设置} />
      </div>
      <MacroCells disabled={selectedButton() === null} canUnchoose />
    </Panel>
  );
}
