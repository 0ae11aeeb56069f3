/*
 * Lists the DPI stages for selection and switching, and edits the active one below the list.
 * `useStages` supplies the rules and actions that both parts share, while the mouse's record holds
 * the stages and the active index. Selecting a stage changes that index, which replaces the
 * editors with new ones for the other stage. The only local state is whether the user wants
 * separate axes.
 */
import { useState } from 'react';
import { isUniversalMouse } from '#devices/catalogue/generic';
import type { DpiStage } from '#devices/types';
import { getString } from '#i18n/text';
import { ColorSwatch } from '#pages/shared/pickers/ColorSwatch';
import { notify } from '#services/notify';
import { SecondaryButton } from '#ui/kit/buttons/DialogButtons';
import { RadioButton } from '#ui/kit/buttons/RadioButton';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { classNames } from '#ui/kit/classNames';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { Pressable } from '#ui/kit/Pressable';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { SwitchRow } from '../cards';
import { change, mousePage, useRepair } from '../mousePage';
import { DpiValue } from './DpiValue';
import styles from './dpiPage.module.css';
import { fitted, isOn } from './stages';
import { type StageActions, stageName, useStages } from './useStages';

interface StageProps {
  readonly index: number;
  readonly stage: DpiStage;
  /** Whether X and Y can have different values. */
  readonly hasAxes: boolean;
  readonly actions: StageActions;
}

/**
 * The radio button, values and swatch are `inert`, so they are just a picture of the stage. The
 * `Pressable` beside them takes the click and carries the radio role and the label. Pressing a
 * stage that is off leads to an error message, since `select` refuses it.
 */
function ListedStage({
  index,
  stage,
  hasAxes,
  actions,
  isActive,
}: StageProps & { readonly isActive: boolean }) {
  const name = stageName(index);
  return (
    <div className={styles.listedStage}>
      <div className={styles.choice}>
        <div inert>
          <RadioButton isSelected={isActive} disabled={!isOn(stage)} Scale={1.5} />
          <output className={classNames(styles.values, !isOn(stage) && styles.isOff)}>
            <span>{`${hasAxes ? 'x' : 'dpi'}:${stage.x}`}</span>
            {hasAxes && <span>y:{stage.y}</span>}
          </output>
          <ColorSwatch color={stage.rgb} size={32} onChange={() => undefined} />
        </div>
        <Pressable role="radio" label={name} isOn={isActive} onClick={() => actions.select(index)} />
      </div>
      <ToggleSwitch label={name} value={isOn(stage)} onChange={(on) => actions.turn(index, on)} />
    </div>
  );
}

/**
 * Depends on the `key` that the page sets: without it, `isSplitByUser` would carry over from one
 * stage to the next.
 */
function StageEditors({ index, stage, hasAxes, actions: { rules, edit } }: StageProps) {
  const disabled = !isOn(stage);
  // The comparison counts only on mounting. A stage with X 800 and Y 1600 starts split, one with
  // 800 and 800 starts with a single editor.
  const [isSplitByUser, setIsSplitByUser] = useState(stage.x !== stage.y);
  // Show both axes as long as they differ, even if the user wants them equal: the mouse may have rejected that.
  const isSplit = hasAxes && (isSplitByUser || stage.x !== stage.y);

  // Turning sync on copies X over Y, so 800 and 1600 become 800 and 800. Turning it off writes
  // nothing and just shows the second editor. For a stage that is off, neither the record nor the
  // local state changes.
  const syncAxes = (isSynced: boolean) => {
    if (disabled) return notify('error', '请开启DPI后设置');
    if (isSynced) edit(index, { y: stage.x }, true);
    setIsSplitByUser(!isSynced);
  };
  // A split editor writes its own axis; the single one writes its value to both, which keeps them
  // equal. If the mouse has no separate axes, this also evens out a stored Y that differs from X.
  // The label still names the input when `showsLabel` hides its text.
  const editor = (label: string, axis: 'x' | 'y', showsLabel = true) => (
    <div className={styles.editor}>
      <span>{showsLabel && label}</span>
      <DpiValue
        label={label}
        value={stage[axis]}
        rules={rules}
        disabled={disabled}
        onChange={(value, isFinal) =>
          edit(index, isSplit ? { [axis]: value } : { x: value, y: value }, isFinal)
        }
      />
    </div>
  );

  return (
    <div className={classNames(styles.editors, disabled && styles.isOff)}>
      <p>{getString('指鼠标移动每英寸点数DPI值鼠标滑动距离相同时DPI越高指针在屏幕移动距离越远')}</p>
      <p>{getString('可通过拖动下方滑块改变DPI值也可以在输入框直接输入想要设置的DPI值')}</p>
      {hasAxes && <SwitchRow text="轴同步" value={!isSplit} onChange={syncAxes} />}
      {isSplit && editor(getString('X轴'), 'x')}
      {isSplit ? editor(getString('Y轴'), 'y') : editor('DPI', 'x', !hasAxes)}
      <ColorSwatch
        color={stage.rgb}
        onClick={() => disabled && notify('error', '请开启DPI后设置')}
        onChange={(rgb) => edit(index, { rgb }, false)}
      />
    </div>
  );
}

/** All DPI stages, and the editors of the active one. Only the gallery shows this page, the application never does. */
export const Mouse_DPI设置 = mousePage(({ mouse }) => {
  const actions = useStages(mouse);
  // Writes the fitted list back just when its length differs. For a count of 5, six stages are cut
  // to five, and three are padded with two that are off. An empty list stays empty and so causes
  // no write.
  useRepair(() => {
    const dpiList = fitted(mouse.鼠标设置.dpiList, actions.rules);
    if (dpiList.length !== mouse.鼠标设置.dpiList.length) change(mouse.鼠标设置, { dpiList });
  });
  const { dpiList, currentDpiIndex: current } = mouse.鼠标设置;
  // Cuts but doesn't pad, so a short list shows only its own stages until the repair has stored
  // the padded one.
  const stages = dpiList.slice(0, actions.rules.count);
  // Undefined while the list is empty or the index lies beyond it; the editors are then left out.
  const active = stages[current];
  const shared = { actions, hasAxes: isUniversalMouse(mouse.deviceType) };
  return (
    <div className={styles.page}>
      <header>
        <TypographyText
          type="一级标题栏_高亮"
          text={getString('DPI设置')}
          style={{ color: 'var(--color-background-page)' }}
        />
        <SecondaryButton text={getString('重置所有DPI')} onClick={actions.reset} />
      </header>
      <ScrollBox className={styles.list}>
        <div role="radiogroup" aria-label="DPI">
          {[...stages.entries()].map(([index, stage]) => (
            <ListedStage key={index} index={index} stage={stage} isActive={index === current} {...shared} />
          ))}
        </div>
      </ScrollBox>
      {active && <StageEditors key={current} index={current} stage={active} {...shared} />}
    </div>
  );
});
