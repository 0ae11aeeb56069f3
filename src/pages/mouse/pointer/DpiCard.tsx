/*
 * Draws one row per DPI stage, with a switch, a radio button and, while the stage is on, editors
 * for value and colour. `DpiCard` gets the rules and actions from `useStages`, fits the stored
 * list to the model's number of stages, and passes each row its index. Rows keep no state: they
 * report to the actions by index, and the changed record then supplies the new props.
 */
import { memo } from 'react';
import type { DpiStage } from '#devices/types';
import { getString } from '#i18n/text';
import { ColorSwatch } from '#pages/shared/pickers/ColorSwatch';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { Card } from '../cards';
import type { MouseProps } from '../mousePage';
import { DpiValue } from './DpiValue';
import styles from './pointer.module.css';
import { fitted, isOn } from './stages';
import { type StageActions, stageName, useStages } from './useStages';

interface StageRowProps {
  readonly index: number;
  readonly stage: DpiStage;
  readonly isActive: boolean;
  /** Translated word for "colour". Passed in, so that the memoised row redraws when the language changes. */
  readonly colourText: string;
  /**
   * Must keep its identity between renders, or the memoised rows would all redraw; `useStages`
   * makes a new one only for another mouse.
   */
  readonly actions: StageActions;
}

/**
 * Has one editor for both axes: it shows X and writes the value to X and Y together. Picking a
 * colour goes through `edit` as a change that isn't final.
 */
const StageRow = memo(function StageRow({ index, stage, isActive, colourText, actions }: StageRowProps) {
  const { rules, edit, select, turn } = actions;
  const name = stageName(index);
  return (
    <div className={styles.stageRow}>
      <ToggleSwitch label={name} value={isOn(stage)} onChange={(on) => turn(index, on)} />
      <RadioButton
        value={name}
        isSelected={isActive}
        Scale={1.5}
        textColor={isOn(stage) ? undefined : 'var(--color-text-muted)'}
        style={{ gap: 4 }}
        onClick={() => select(index)}
      />
      {isOn(stage) && (
        <>
          <DpiValue
            label={name}
            value={stage.x}
            rules={rules}
            onChange={(value, isFinal) => edit(index, { x: value, y: value }, isFinal)}
          />
          <ColorSwatch
            label={`${name} ${colourText}`}
            color={stage.rgb}
            size={32}
            onChange={(rgb) => edit(index, { rgb }, false)}
          />
        </>
      )}
    </div>
  );
});

export function DpiCard({ mouse }: MouseProps) {
  const actions = useStages(mouse);
  // The list can be shorter than the model's count. With a count of 5 and two stored stages,
  // `fitted` adds three rows that are off, for display only. An empty list gives no rows, and the
  // reset button is hidden as well.
  const { dpiList, currentDpiIndex } = mouse.鼠标设置;
  return (
    <Card
      title="DPI调节"
      help="指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远"
      h="full"
      titleRightBtn={dpiList.length > 0}
      titleRightBtnText={getString('重置')}
      titleRightBtnClick={actions.reset}
    >
      <ScrollBox className={styles.stageRows}>
        {[...fitted(dpiList, actions.rules).entries()].map(([index, stage]) => (
          <StageRow
            key={index}
            index={index}
            stage={stage}
            isActive={index === currentDpiIndex}
            colourText={getString('颜色')}
            actions={actions}
          />
        ))}
      </ScrollBox>
      <p className={styles.footnote}>*{getString('可通过输入框编辑或拖动滑块改变DPI值')}</p>
    </Card>
  );
}
