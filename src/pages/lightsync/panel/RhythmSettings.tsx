/*
 * Offers the settings of rhythm mode: the effect, its background and the sliders for the sound
 * analysis. All values come from the light sync context and go back through its setters. The two
 * sections are reset separately, and the background scale slider sits with the effect, not with
 * the parameters.
 */
import { getString } from '#i18n/text';
import { SliderRow } from '../controls/numberFields';
import { analysisSliders, lightSyncParams, type SliderName } from '../engine/sliders';
import { useLightSync } from '../LightSyncProvider';
import { ColourButton } from './ColourButton';
import { DropdownRow, Section } from './parts';

/**
 * Pairs of effect value and text key. The two are spelt independently, as `tri-cicle` and
 * `rhythmPlayMode_tricicle` show, so neither can be derived from the other.
 */
const effects = [
  ['spectrum', 'rhythmPlayMode_spectrum'],
  ['circle', 'rhythmPlayMode_circle'],
  ['tri-cicle', 'rhythmPlayMode_tricicle'],
  ['matrix', 'rhythmPlayMode_matrix'],
  ['triangle', 'rhythmPlayMode_triangle'],
] as const;

export function RhythmSettings() {
  const sync = useLightSync();
  const { rhythmEffect, backgroundColorType, backgroundColor, sliders } = sync;
  // Builds the row for one slider from its name, which selects the parameters, the label, the
  // current value and the setting to change. The `key` is needed where `analysisSliders` is mapped
  // to a list.
  const slider = (name: SliderName, valueSuffix?: string) => (
    <SliderRow
      key={name}
      {...lightSyncParams[name]}
      label={getString(`lightSync_slider_${name}`)}
      value={sliders[name]}
      valueSuffix={valueSuffix}
      onChange={(value) => sync.setSlider(name, value)}
    />
  );
  // The colour button has the background type as its `key`, so a change of type creates a new
  // button with its picker closed. Without it, a picker left open could reappear on the return to
  // a single colour.
  return (
    <>
      <Section
        title="lightSync_section_effect"
        reset={{ text: 'lightSync_action_resetEffect', action: () => sync.resetEffect() }}
      >
        <DropdownRow
          label={getString('lightSync_label_rhythmEffect')}
          value={rhythmEffect}
          options={effects.map(([value, text]) => ({ value, label: getString(text) }))}
          onChange={(effect) => sync.setRhythmEffect(effect)}
        />
        <DropdownRow
          label={getString('lightSync_label_backgroundColor')}
          width={158}
          value={backgroundColorType}
          options={[
            { value: '炫彩', label: getString('lightSync_backgroundType_gradient') },
            { value: '单色', label: getString('lightSync_backgroundType_solid') },
          ]}
          onChange={(type) => sync.setBackgroundColorType(type)}
        >
          <ColourButton
            key={backgroundColorType}
            colour={backgroundColorType === '单色' ? backgroundColor : undefined}
            onChange={(colour) => sync.setBackgroundColor(colour)}
          />
        </DropdownRow>
        {slider('backgroundScale', '%')}
      </Section>
      <Section
        title="lightSync_section_parameters"
        reset={{ text: 'lightSync_action_resetParams', action: () => sync.resetParams() }}
      >
        {analysisSliders.map((name) => slider(name))}
      </Section>
    </>
  );
}
