/*
 * Lists the light sync devices in a table where each can be shown or hidden, selected, and given a
 * mode. The rows keep no state: they read their device entry and the selected id from the context,
 * and call its setters with the device key. The selection is the same one that the layout settings
 * use.
 */
import { getString } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '#ui/kit/classNames';
import { Pressable } from '#ui/kit/Pressable';
import { type Choice, IconButton } from '../controls/buttons';
import type { LightSyncDeviceEntry } from '../engine/deviceEntry';
import type { LightSyncMode } from '../engine/storedSettings';
import { useLightSync } from '../LightSyncProvider';
import styles from './deviceTable.module.css';

interface ModeOptionGroupProps {
  /**
   * The device's present mode. With `not-selected` it matches neither of the options that the
   * table passes, so no button is on.
   */
  readonly value: LightSyncMode;
  readonly options: readonly Choice<LightSyncMode>[];
  readonly disabled: boolean;
  /**
   * Gets the mode to set, not the button that was clicked. If `rhythm` is on, a click on it passes
   * `not-selected`, while a click on `screen` passes `screen`.
   */
  readonly onChange: (mode: LightSyncMode) => void;
}

/** A click on the active mode turns it off. */
const ModeOptionGroup = ({ value, options, disabled, onChange }: ModeOptionGroupProps) => (
  <div className={styles.modes}>
    {options.map(({ value: mode, label }) => (
      <Pressable
        key={mode}
        isOn={mode === value}
        disabled={disabled}
        onClick={() => onChange(mode === value ? 'not-selected' : mode)}
      >
        {label}
      </Pressable>
    ))}
  </div>
);

function DeviceRow({ device }: { device: LightSyncDeviceEntry }) {
  const sync = useLightSync();
  // A hidden device keeps its row and only gets another style and icon; otherwise there would be
  // no button left to show it again.
  const { key, visible } = device;
  const isSelected = key === sync.selectedDeviceId;
  return (
    <tr className={classNames(isSelected && styles.selected, !visible && styles.hidden)}>
      <td>
        <IconButton
          size="sm"
          label={getString('lightSync_deviceTable_visibility')}
          isOn={visible}
          className={styles.eye}
          onClick={() => sync.toggleDeviceVisible(key)}
        >
          <Pictogram name={visible ? 'eye' : 'eyeOff'} />
        </IconButton>
      </td>
      <td>
        <Pressable isOn={isSelected} className={styles.name} onClick={() => sync.setSelectedDeviceId(key)}>
          {device.name}
        </Pressable>
      </td>
      <td>
        <ModeOptionGroup
          value={device.mode}
          options={[
            { value: 'rhythm', label: getString('lightSync_modeOption_rhythm') },
            { value: 'screen', label: getString('lightSync_modeOption_screen') },
          ]}
          disabled={!device.supportSendSyncColor}
          onChange={(mode) => {
            // A click on a mode also selects the device, even if it turns the mode off. The mode
            // buttons are disabled for devices that don't support sync colours, but these can
            // still be selected by name.
            sync.setDeviceMode(key, mode);
            sync.setSelectedDeviceId(key);
          }}
        />
      </td>
    </tr>
  );
}

export function LightSyncDeviceTable() {
  const { devices } = useLightSync();
  return (
    <table className={styles.table}>
      <thead>
        <tr>
          <th>{getString('lightSync_deviceTable_visibility')}</th>
          <th>{getString('lightSync_deviceTable_name')}</th>
          <th>{getString('lightSync_deviceTable_mode')}</th>
        </tr>
      </thead>
      <tbody>
        {devices.map((device) => (
          <DeviceRow key={device.key} device={device} />
        ))}
      </tbody>
    </table>
  );
}
