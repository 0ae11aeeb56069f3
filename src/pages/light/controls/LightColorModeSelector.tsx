/*
 * Offers the two colour choices for the effect of one light zone and passes the user's choice on
 * with `changeEffect`. What the buttons show is derived from the device record on each render; no
 * colour is kept here. The custom button first switches the effect to a single colour and then
 * opens the picker, whose callback stores the picked colour.
 */
import { getString } from '#i18n/text';
import { numToRgb } from '#keys/colour';
import { useColourPicker } from '#pages/shared/pickers/useColourPicker';
import { appStore } from '#store';
import { isSavingPower } from '#store/light/powerSaving';
import { changeEffect, currentEffect, type LightZoneKind } from '#store/light/zones';
import { colorIntToHex } from '#ui/keyboard/colours';
import { OptionButton } from '#ui/kit/buttons/DialogButtons';
import styles from './lightControls.module.css';
import { PowerSavingNotice } from './PowerSavingNotice';

const size = { w: 130, h: 44, keepsWidth: true };

/** Styles a button filled with the colour: readable text, and an outline if the colour is nearly white. */
function filledWith(colour: number) {
  const { r, g, b } = numToRgb(colour);
  // Weighted brightness from 0 to 255, in which green counts most. Yellow (255, 255, 0) gives
  // about 226: black text, no outline. Blue (0, 0, 255) gives about 29 and keeps the default text
  // colour. White gives 255 and gets the outline too.
  const luminance = 0.299 * r + 0.587 * g + 0.114 * b;
  const edge = 'inset 0 0 0 1px rgb(from var(--color-black) r g b / 20%)';
  const ring = '0 0 0 1px rgb(from var(--color-black) r g b / 10%)';
  return {
    customizedCurrentBackgroundColor: colorIntToHex(colour),
    customizedCurrentTextColor: luminance > 128 ? 'var(--color-black)' : 'var(--color-text-default)',
    style: luminance > 240 ? { boxShadow: `${edge}, ${ring}` } : undefined,
  };
}

interface LightColorModeSelectorProps {
  readonly type?: LightZoneKind;
  readonly disabled?: boolean;
}

/** Switches between the effect's own changing colours (炫彩) and one colour that the user picks (单色). */
export function LightColorModeSelector({ type = 'light', disabled = false }: LightColorModeSelectorProps) {
  const record = appStore.getCurrentDevice();
  const effect = currentEffect(record, type);
  // In the `light` zone, a user picture rules out a chosen colour even if the effect has one.
  // Without an effect this is falsy, which disables both buttons.
  const hasColour = effect?.has_color && !(type === 'light' && record.light.lightType === 'LightUserPicture');
  const isOff = disabled || !hasColour || isSavingPower(record);
  const isCustom = effect?.color_type === '单色';

  const picker = useColourPicker((color_value) => {
    // While the picker was open, the effect may have changed to one that can't show a chosen colour.
    if (isOff) return;
    changeEffect(record, type, { color_value });
    for (const cell of Object.values(appStore.keyboardState.keys)) {
      if (cell.isSelected) cell.keyColor = color_value;
    }
  });

  return (
    <PowerSavingNotice className={styles.colourModes}>
      <OptionButton
        {...size}
        text={getString('炫彩')}
        isCurrent={effect?.color_type === '炫彩'}
        disabled={isOff}
        onClick={() => changeEffect(record, type, { color_type: '炫彩' })}
      />
      <div className={styles.customColour}>
        <OptionButton
          {...size}
          {...(isCustom && hasColour && filledWith(effect.color_value))}
          text={getString('自定义色彩')}
          isCurrent={isCustom}
          disabled={isOff}
          onClick={() => {
            // Nothing here reverts this if the picker is closed without a choice: the effect then
            // stays at 单色 with its previous colour.
            changeEffect(record, type, { color_type: '单色' });
            if (effect) picker.open(effect.color_value);
          }}
        />
        {picker.place}
      </div>
    </PowerSavingNotice>
  );
}
