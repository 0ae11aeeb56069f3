/*
 * Lets the user choose a device and edit the position, size and rotation of its region. The device
 * comes from the light sync context, and its painter holds the region. Edits go straight to the
 * painter's setters, and the fields then show what the painter holds, so nothing is stored twice.
 * Each section has its own reset, while the one beside the device choice resets the whole layout.
 */
import { getString, type TextKey } from '#i18n/text';
import { useSubscription } from '#pages/shared/useSubscription';
import { Dropdown } from '../controls/Dropdown';
import { NumberField } from '../controls/numberFields';
import type { RegionSampler } from '../engine/regionSampler';
import { useLightSync } from '../LightSyncProvider';
import { Section } from './parts';

/** The inputs follow drags, and show typed values as limited by the sampler. */
function RegionFields({ painter }: { painter: RegionSampler }) {
  useSubscription(painter.changes);
  // These values are read afresh at each render and not kept in state, so a value that the sampler
  // has limited replaces what was typed.
  const { sx, sy, sw, sh, rotation } = painter;
  // Rounds for display only. With `sx` at 12.6 the field shows 13, but an edit of the Y position
  // passes 12.6 on unchanged, so editing one value doesn't shift its partner.
  const pixels = (label: TextKey, value: number, onChange: (value: number) => void) => (
    <NumberField label={getString(label)} unit="px" value={Math.round(value)} onChange={onChange} />
  );
  return (
    <>
      <Section
        title="lightSync_section_position"
        reset={{ text: 'lightSync_action_resetPosition', action: () => painter.resetPos() }}
      >
        {pixels('lightSync_label_positionX', sx, (value) => painter.setPos(value, sy))}
        {pixels('lightSync_label_positionY', sy, (value) => painter.setPos(sx, value))}
      </Section>
      <Section
        title="lightSync_section_size"
        reset={{ text: 'lightSync_action_resetSize', action: () => painter.resetSize() }}
      >
        {pixels('lightSync_label_width', sw, (value) => painter.setSize(value, sh))}
        {pixels('lightSync_label_height', sh, (value) => painter.setSize(sw, value))}
      </Section>
      <Section
        title="lightSync_section_rotation"
        reset={{ text: 'lightSync_action_resetRotation', action: () => painter.resetRotation() }}
      >
        <NumberField
          label={getString('lightSync_label_rotation')}
          unit="°"
          min={-180}
          max={180}
          value={rotation}
          onChange={(degrees) => painter.setRotation(degrees)}
        />
      </Section>
    </>
  );
}

export function LayoutSettings() {
  const sync = useLightSync();
  // Undefined while no device is selected. The reset button and the region fields are then left
  // out, and only the dropdown remains to choose a device.
  const painter = sync.selectedDevice?.painter;
  return (
    <>
      <Section
        title="lightSync_section_deviceSelection"
        reset={painter && { text: '重置所有布局', action: () => painter.resetLayout() }}
      >
        <Dropdown
          label={getString('lightSync_section_deviceSelection')}
          width={210}
          value={sync.selectedDeviceId}
          options={sync.devices.map(({ key, name }) => ({
            value: key,
            label: name || getString('lightSync_unknown_device'),
          }))}
          onChange={(key) => sync.setSelectedDeviceId(key)}
        />
      </Section>
      {painter && <RegionFields painter={painter} />}
    </>
  );
}
