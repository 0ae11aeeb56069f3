/*
 * Shows sliders for the levels of a zone's current effect and a list of its play modes. Values and
 * limits are read from the device record on each render, and each change goes back through
 * `changeEffect`, so the panel holds no state of its own. Saving power locks all the controls.
 */
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { isSavingPower } from '#store/light/powerSaving';
import { changeEffect, currentEffect, type LightZoneKind } from '#store/light/zones';
import { Slider } from '#ui/kit/sliders';
import { TypographyText } from '#ui/kit/text/TypographyText';
import styles from './lightControls.module.css';
import { PlayModeSelect } from './PlayModeSelect';

/**
 * `field` and `limit` name the effect's properties for the value and its maximum. The same `field`
 * is used to read and to write, so a further level needs only a row here.
 */
const levels = [
  { title: '灯光亮度', low: '暗', high: '亮', field: '亮度_value', limit: '亮度_max' },
  { title: '灯光速度', low: '慢', high: '快', field: '速度_value', limit: '速度_max' },
] as const;

interface LightParamsPanelProps {
  readonly type?: LightZoneKind;
  /** Whether the words at a slider's ends are above their numbers (上下) or beside them (左右). */
  readonly 二级标题?: '上下' | '左右';
}

/** Brightness, speed and play mode of the effect that a light zone shows. */
export function LightParamsPanel({ type = 'light', 二级标题 = '上下' }: LightParamsPanelProps) {
  const record = appStore.getCurrentDevice();
  const effect = currentEffect(record, type);
  const isLocked = isSavingPower(record);
  const end = (word: string, number: number) => (
    <div className={styles.end} data-direction={二级标题} aria-hidden="true">
      <span>{word}</span>
      <span>{number}</span>
    </div>
  );

  return (
    <div className={styles.params}>
      {levels.map(({ title, low, high, field, limit }) => {
        // A missing effect or limit counts as 0, which disables the slider. A reported speed of 3
        // with a maximum of 0 is therefore shown as 0.
        const max = effect?.[limit] ?? 0;
        // Limit the value: devices also report a speed for effects that have none.
        const value = Math.min(effect?.[field] ?? 0, max);
        return (
          <div key={title} className={styles.level}>
            <TypographyText type="小标题" text={getString(title)} />
            {end(getString(low), 0)}
            <Slider
              label={getString(title)}
              {...{ value, max }}
              min={0}
              step={1}
              str={`${value}`}
              disabled={max === 0 || isLocked}
              onChange={(next) => {
                // Compares with the stored value at the time of the call, not with the limited one
                // on screen. With 5 stored and a maximum of 4, the slider shows 4, and a change to
                // 4 is still passed on.
                if (next !== currentEffect(record, type)?.[field])
                  changeEffect(record, type, { [field]: next });
              }}
            />
            {end(getString(high), max)}
          </div>
        );
      })}
      <div className={styles.playMode}>
        <TypographyText type="小标题" wrap text={getString('灯光播放模式')} />
        <PlayModeSelect
          value={effect?.option_value ?? 0}
          options={effect?.option_arr ?? []}
          disabled={isLocked}
          onChange={(option_value) => changeEffect(record, type, { option_value })}
        />
      </div>
    </div>
  );
}
