/*
 * Builds the pages for a keyboard's main light and side light from one shared panel, which puts
 * the keyboard picture above the effect buttons and the colour settings. The two pages differ in
 * how they treat effects that can't run without the local services. The main light answers a click
 * with a prompt, while the side light disables the button and may explain why.
 */
import { type ReactNode, useEffect } from 'react';
import { getString } from '#i18n/text';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import {
  chooseEffect,
  effectsOf,
  type LightZoneKind,
  leaveServiceEffect,
  needsServices,
} from '#store/light/zones';
import { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { LightColorModeSelector } from '../controls/LightColorModeSelector';
import { LightParamsPanel } from '../controls/LightParamsPanel';
import { LightKeyboard } from '../LightKeyboard';
import { EffectButtons } from './EffectButtons';
import styles from './effects.module.css';

/**
 * Both settings controls get this `zone`, so the buttons passed as `children` must use the same
 * one. Otherwise the user would choose an effect for one light and adjust the other.
 */
const ZonePanel = ({ zone, children }: { zone: LightZoneKind; children: ReactNode }) => (
  <div className={styles.panel}>
    <LightKeyboard kind={KeyboardViewKind.LightEffects} className={styles.picture} />
    {children}
    <section aria-label={getString('灯光编辑')} className={styles.section}>
      <h3 className={styles.heading}>
        <TypographyText type="小标题" text={getString('灯光编辑')} />
      </h3>
      <ScrollBox className={styles.settings}>
        <TypographyText type="小标题" text={getString('颜色')} />
        <LightColorModeSelector type={zone} />
        <LightParamsPanel type={zone} />
      </ScrollBox>
    </section>
  </div>
);

export function LightEffectPanel() {
  const { isUseIotSDK } = appStore;
  const record = appStore.getCurrentDevice();
  // On macOS, the local services can't capture music or the screen.
  const isMac = appStore.getPlatform() === 'mac';

  // Runs on mount and again when the flag changes, so losing the services while the page is open
  // is handled too.
  useEffect(() => {
    if (!isUseIotSDK) leaveServiceEffect(record);
  }, [isUseIotSDK]);

  return (
    <ZonePanel zone="light">
      <EffectButtons
        zone="light"
        effects={effectsOf(record, 'light').filter((effect) => !(isMac && needsServices(effect)))}
        onChoose={(effect) => {
          // Without the services, only the flag of the prompt is set and the chosen effect stays
          // as it was. On macOS this branch isn't reached, since the filter above has removed
          // these effects.
          if (needsServices(effect) && !isUseIotSDK) appStore.showIotRequiredPrompt = true;
          else chooseEffect(record, 'light', effect);
        }}
      />
    </ZonePanel>
  );
}

export function SideLightPanel() {
  const { isUseIotSDK } = appStore;
  return (
    <ZonePanel zone="sideLight">
      <EffectButtons
        zone="sideLight"
        effects={effectsOf(appStore.getCurrentDevice(), 'sideLight')}
        isUnavailable={(effect) => effect === 'LightMusicFollow2' && !isUseIotSDK}
        hint={isDesktopBuild || isUseIotSDK ? undefined : '音乐律动只能在IOT模式下运行'}
      />
    </ZonePanel>
  );
}
