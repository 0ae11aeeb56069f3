/*
 * Draws a dialog with one switch and one strength slider that keeps no state of its own.
 * Visibility, the on/off flag and the level are read from the store on each render, and the
 * controls write back to it, so closing just clears the flag that the component tests first.
 */
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { ToggleSwitch } from '#ui/kit/buttons/ToggleSwitch';
import { MagneticSliders } from '#ui/kit/sliders';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { HelpTip } from '#ui/kit/tooltip/HelpTip';
import { DarkDialogFrame } from './frames/DarkDialogFrame';

/** Switches RT stabilisation, which steadies rapid trigger at the bottom of the travel, and sets its strength. */
export function RtStabDialog() {
  if (!appStore.isShowRTStabSettingsDialogWindow) return null;
  const { isRTStab启用: isOn } = appStore.state_行程设置;
  // While the switch is off, the slider is hidden with `visibility` and not removed, so its row
  // keeps its space and the dialog doesn't change size.
  return (
    <DarkDialogFrame
      label={getString('RTStab')}
      onClose={() => {
        appStore.isShowRTStabSettingsDialogWindow = false;
      }}
    >
      <div style={{ display: 'flex', alignItems: 'center', gap: 8, minWidth: 360, paddingRight: 12 }}>
        <TypographyText type="正文内容_黑底白字" text={getString('RTStab_RT增稳算法')} />
        <HelpTip text="弹窗_RTStab提示文本" position="top" />
        <ToggleSwitch label={getString('RTStab')} value={isOn} onChange={() => appStore.toggleRTStab()} />
      </div>
      <div style={{ visibility: isOn ? undefined : 'hidden' }}>
        <MagneticSliders.RT_Stab
          label={getString('RTStab')}
          min={25}
          max={100}
          step={25}
          value={appStore.getRTStabValue()}
          onChange={(level) => appStore.设置RTStab(level)}
        />
      </div>
    </DarkDialogFrame>
  );
}
