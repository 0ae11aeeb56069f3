/*
 * Draws the settings side of the light sync page: a tab bar and, below it, either the layout
 * settings or the light effect settings. Both the open tab and the mode live in the light sync
 * context, so a click calls a setter there and the panel follows the new value. The mode decides
 * which effect settings appear and whether the layout tab can be chosen.
 */
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { LightSyncTabBar, ModeCard } from '../controls/buttons';
import { useLightSync } from '../LightSyncProvider';
import { LayoutSettings } from './LayoutSettings';
import styles from './panel.module.css';
import { Section } from './parts';
import { RhythmSettings } from './RhythmSettings';
import { ScreenSettings } from './ScreenSettings';

/**
 * `as const` keeps the modes as literal types, so the text keys built from them, such as
 * `lightSync_modeCard_rhythm`, can be checked by the compiler. A new mode here needs a text of
 * that form.
 */
const modeCards = [
  { mode: 'rhythm', icon: 'waveform' },
  { mode: 'screen', icon: 'sun' },
] as const;

/**
 * The switch for Windows dynamic lighting depends on the system only and appears in both modes.
 * Below it, `screen` brings up the screen settings and everything else the rhythm settings.
 */
function LightEffectSettings() {
  const sync = useLightSync();
  const { selectedMode, win11DynamicLightingEnabled } = sync;
  return (
    <>
      <Section title="lightSync_section_mode">
        <div role="radiogroup" aria-label={getString('lightSync_section_mode')} className={styles.modeCards}>
          {modeCards.map(({ mode, icon }) => (
            <ModeCard
              key={mode}
              icon={icon}
              title={getString(`lightSync_modeCard_${mode}`)}
              selected={mode === selectedMode}
              onClick={() => sync.setSelectedMode(mode)}
            />
          ))}
        </div>
      </Section>
      {appStore.isWin11System && (
        <div className={styles.windowsBox}>
          <div>
            {getString('Win11动态灯效')}
            <small>{getString('开启后可识别所有支持Win11动态灯效的设备')}</small>
          </div>
          <ToggleSwitch
            label={getString('Win11动态灯效')}
            value={win11DynamicLightingEnabled}
            onChange={(isOn) => sync.setWin11DynamicLightingEnabled(isOn)}
          />
        </div>
      )}
      {selectedMode === 'screen' ? <ScreenSettings /> : <RhythmSettings />}
    </>
  );
}

export function LightSyncSettingsPanel() {
  const sync = useLightSync();
  // `rightTab` also goes into the text key that names the tab panel, so each tab value needs a
  // text named `lightSync_tab_` plus that value.
  const { rightTab, selectedMode } = sync;
  return (
    <div className={styles.panel}>
      <LightSyncTabBar
        value={rightTab}
        items={[
          { value: 'lightEffect', label: getString('lightSync_tab_lightEffect') },
          { value: 'layout', label: getString('lightSync_tab_layout'), disabled: selectedMode === 'screen' },
        ]}
        onChange={(tab) => sync.setRightTab(tab)}
      />
      <div role="tabpanel" aria-label={getString(`lightSync_tab_${rightTab}`)} className={styles.sections}>
        {rightTab === 'layout' ? <LayoutSettings /> : <LightEffectSettings />}
      </div>
    </div>
  );
}
