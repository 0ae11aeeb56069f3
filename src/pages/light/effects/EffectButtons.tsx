/*
 * Shows a grid of effect buttons for one light zone and marks the effect that the current device's
 * record holds. A click goes to the caller's `onChoose` if there is one, otherwise to
 * `chooseEffect` with the same record and zone. Power saving disables the whole grid, and the
 * caller can disable single effects.
 */
import type { LightTypeName } from '#devices/types';
import { anyText, getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { isSavingPower } from '#store/light/powerSaving';
import { chooseEffect, type LightZoneKind } from '#store/light/zones';
import { OptionButton } from '#ui/kit/buttons/DialogButtons';
import { WorksGrid } from '#ui/kit/layout/grids';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { PowerSavingNotice } from '../controls/PowerSavingNotice';
import styles from './effects.module.css';

/** Effects that have a different name on the side light. */
const sideTexts: Readonly<Partial<Record<LightTypeName, TextKey>>> = {
  LightWave: 'sideLightWave',
  LightSnake: 'sideLightSnake',
  LightOff: 'sideLightOff',
  LightAlwaysOn: 'sideLightAlwaysOn',
  LightBreath: 'sideLightBreath',
  LightNeon: 'sideLightNeon',
};

interface EffectButtonsProps {
  /**
   * Picks the part of the record that is compared and changed. For 'sideLight' it also picks the
   * names: `LightWave` is shown as `sideLightWave`, while an effect without an entry in
   * `sideTexts` keeps its own name.
   */
  readonly zone: LightZoneKind;
  /**
   * Must not contain duplicates, because each effect is also the React key of its button.
   */
  readonly effects: readonly LightTypeName[];
  /**
   * Disables a button but leaves it in the grid. To hide an effect, leave it out of `effects`.
   */
  readonly isUnavailable?: (effect: LightTypeName) => boolean;
  /** Explains why some effects are unavailable. */
  readonly hint?: TextKey;
  /** Called instead of `chooseEffect`. */
  readonly onChoose?: (effect: LightTypeName) => void;
}

export function EffectButtons({ zone, effects, isUnavailable, hint, onChoose }: EffectButtonsProps) {
  const record = appStore.getCurrentDevice();
  return (
    <section aria-label={getString('灯效')} className={styles.section}>
      <h3 className={styles.heading}>
        <TypographyText type="小标题" text={getString('灯效')} />
      </h3>
      <PowerSavingNotice className={styles.effects}>
        <WorksGrid>
          {effects.map((effect) => (
            <OptionButton
              key={effect}
              w={120}
              h={40}
              keepsWidth
              style={{ lineHeight: '1.15' }}
              text={anyText((zone === 'sideLight' && sideTexts[effect]) || effect)}
              isCurrent={effect === record[zone].lightType}
              disabled={isSavingPower(record) || isUnavailable?.(effect)}
              onClick={() => (onChoose ? onChoose(effect) : chooseEffect(record, zone, effect))}
            />
          ))}
        </WorksGrid>
      </PowerSavingNotice>
      {hint && <TypographyText type="提示文本" wrap text={getString(hint)} />}
    </section>
  );
}
