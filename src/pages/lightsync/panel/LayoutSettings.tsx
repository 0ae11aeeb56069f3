import { getString, type TextKey } from '#i18n/text';
import { Dropdown } from '../controls/Dropdown';
import { NumberField } from '../controls/numberFields';
import type { RegionSampler } from '../engine/regionSampler';
import { useLightSync } from '../LightSyncProvider';
import { useChanges } from '../useChanges';
import { Section } from './parts';

/** The fields keep nothing themselves, so they show a drag as it goes and a value as the sampler has limited it. */
function RegionFields({ painter }: { painter: RegionSampler }) {
  useChanges(painter.changes);
  const { x, y, width, height, rotation } = painter.region;
  const pixels = (label: TextKey, value: number, onChange: (value: number) => void) => (
    <NumberField label={getString(label)} unit="px" value={Math.round(value)} onChange={onChange} />
  );
  return (
    <>
      <Section
        title="lightSync_section_position"
        reset={{ text: 'lightSync_action_resetPosition', action: () => painter.moveToCenter() }}
      >
        {pixels('lightSync_label_positionX', x, (value) => painter.setPos(value, y))}
        {pixels('lightSync_label_positionY', y, (value) => painter.setPos(x, value))}
      </Section>
      <Section
        title="lightSync_section_size"
        reset={{ text: 'lightSync_action_resetSize', action: () => painter.resetSize() }}
      >
        {pixels('lightSync_label_width', width, (value) => painter.setSize(value, height))}
        {pixels('lightSync_label_height', height, (value) => painter.setSize(width, value))}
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
          options={sync.devices.map(({ key, facts }) => ({
            value: key,
            label: facts.name || getString('lightSync_unknown_device'),
          }))}
          onChange={(key) => sync.setSelectedDeviceId(key)}
        />
      </Section>
      {painter && <RegionFields painter={painter} />}
    </>
  );
}
