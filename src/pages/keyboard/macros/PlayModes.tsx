import { getString, type TextKey } from '#i18n/text';
import type { UiMacro, UiMacroType } from '#keys/macro';
import { loopRange } from '#store/macros';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { classNames } from '#ui/kit/classNames';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import styles from './macroPage.module.css';

export function PlayModes({ macro, isIdle }: { readonly macro: UiMacro; readonly isIdle: boolean }) {
  const mode = (type: UiMacroType, text: TextKey) => (
    <RadioButton
      text={text}
      isSelected={macro.type === type}
      disabled={!isIdle}
      onClick={() => {
        macro.type = type;
      }}
    />
  );
  return (
    <div
      role="radiogroup"
      aria-label={getString('播放方式')}
      className={classNames(styles.panel, styles.playModes)}
    >
      <div className={styles.group}>
        {mode('循环次数', '循环次数')}
        <NumberStepper
          key={macro.id}
          label={getString('循环次数')}
          value={macro.loopTime}
          range={loopRange}
          disabled={!isIdle || macro.type !== '循环次数'}
          onChange={(loopTime) => {
            macro.loopTime = loopTime;
          }}
        />
      </div>
      {mode('使用指派按键切换开/关播放', '使用指派按键切换开关播放')}
      {mode('按下播放', '按下播放')}
    </div>
  );
}
