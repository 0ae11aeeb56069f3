/*
 * Shows the light page of a mouse: its picture next to a card with the effects, the light switch
 * and the colour settings. All of them concern the main light of the current device. Effects and
 * their settings are handled by the components shared with the keyboard pages, while the switch
 * writes to the record here and then signals the change on `syncNowBus`.
 */
import { syncNowBus } from '#devices/buses';
import { getString } from '#i18n/text';
import { ReadConfigButton } from '#pages/shared/ReadConfigButton';
import { appStore } from '#store';
import { effectsOf, needsServices } from '#store/light/zones';
import { useFrameRateRerender } from '#store/redraw';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { UnderlineTab } from '#ui/kit/tabs/UnderlineTab';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { MouseButtonMap } from '#ui/mouse/MouseButtonMap';
import { LightColorModeSelector } from '../controls/LightColorModeSelector';
import { LightParamsPanel } from '../controls/LightParamsPanel';
import { EffectButtons } from './EffectButtons';
import styles from './mouseLight.module.css';

export function MouseLight() {
  useFrameRateRerender();
  // Unlike on the keyboard's main light page, effects that need the services are disabled here
  // instead of opening a prompt. The hint below the buttons gives the reason, so both depend on
  // this flag.
  const { isUseIotSDK } = appStore;
  const record = appStore.getCurrentDevice();

  return (
    <div className={styles.page}>
      <div className={styles.mouse}>
        <div className={styles.picture}>
          <MouseButtonMap layout={record.deviceType.mouseLayout} configs={[]} />
        </div>
        <ReadConfigButton />
      </div>
      <ScrollBox className={styles.card}>
        <div role="tablist">
          <UnderlineTab text={getString('灯光')} isCurrent style={{ margin: 0 }} />
        </div>
        <EffectButtons
          zone="light"
          effects={effectsOf(record, 'light')}
          isUnavailable={(effect) => needsServices(effect) && !isUseIotSDK}
          hint={isUseIotSDK ? undefined : '音乐律动和光影只能在IOT模式下运行'}
        />
        <div className={styles.row}>
          <TypographyText type="小标题" text={getString('灯光开关')} />
          <ToggleSwitch
            label={getString('灯光开关')}
            value={record.light.openLight}
            style={{ marginLeft: 0 }}
            onChange={(isOn) => {
              // Change the record before the signal: a subscriber that reads it during `next()`
              // would otherwise still find the old state.
              record.light.openLight = isOn;
              syncNowBus.next();
            }}
          />
        </div>
        <div className={styles.row}>
          <TypographyText type="小标题" text={getString('颜色')} />
        </div>
        <LightColorModeSelector />
        <LightParamsPanel 二级标题="左右" />
      </ScrollBox>
    </div>
  );
}
