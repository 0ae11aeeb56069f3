/*
 * Assigns a macro to the selected key, together with the way it is played. The cells and the play
 * modes work on the same macro in the store, and the header's button makes the assignment.
 */
import { getString } from '#i18n/text';
import type { UiMacroType } from '#keys/macro';
import { MacroCells } from '#pages/shared/pickers/MacroCells';
import { appStore } from '#store';
import { loopRange, notifyLoopLimit } from '#store/macros';
import { HomePageIndex } from '#store/navigation';
import { OptionButton } from '#ui/kit/buttons/DialogButtons';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { AssignHeader, isKeyAssignable } from './assigning';
import styles from './customKeys.module.css';

/**
 * The three modes exclude each other, since each one is a value of the macro's single `type`.
 * Changes go straight into the store's macro object, without waiting for the confirm button.
 */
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
  // The stepper can be used only in the mode 循环次数. Choosing another mode doesn't touch `loopTime`,
  // so the number is still there when the user comes back.
  return (
    <>
      <TypographyText type="小标题" text={getString('播放方式')} />
      {mode('循环', '循环次数')}
      <NumberStepper
        label={getString('循环')}
        value={macro.loopTime}
        range={loopRange}
        disabled={disabled || macro.type !== '循环次数'}
        left={0}
        onOutOfRange={notifyLoopLimit}
        onChange={(loopTime) => {
          macro.loopTime = loopTime;
        }}
      />
      {mode('自动', '使用指派按键切换开/关播放')}
      {mode('按下', '按下播放')}
    </>
  );
}

export function MacroAssignPanel() {
  // Confirming needs a macro in the list as well as a chosen one: a choice that remains while the
  // list is empty isn't enough.
  const { 宏列表: macros, currentSelectedMacro_键盘设置_宏设置: chosen } = appStore;
  return (
    <div className={styles.panel}>
      <AssignHeader kind="宏设置" isChosen={macros.length > 0 && chosen.id !== ''} />
      <div className={styles.playModes}>
        <SvgIconButton
          type="宏编辑"
          text="宏编辑"
          onClick={() => {
            // Leaves this page for the macro editor; it works without a selected key, unlike the
            // controls beside it.
            appStore.currentHomePageIndex = HomePageIndex.宏编辑页;
          }}
        />
        <PlayModes />
      </div>
      <MacroCells disabled={!isKeyAssignable()} />
    </div>
  );
}
