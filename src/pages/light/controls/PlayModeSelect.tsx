/*
 * Renders a list of play modes that reports the index of the chosen one, or a disabled list with a
 * single placeholder if there are none.
 */
import { anyText, getString } from '#i18n/text';
import styles from './lightControls.module.css';

interface PlayModeSelectProps {
  /** Index in `options`. */
  readonly value: number;
  /** Empty names aren't listed, but count for the indices. */
  readonly options: readonly string[];
  readonly disabled?: boolean;
  readonly onChange: (value: number) => void;
}

/**
 * With the options "a", "" and "b", the entries have the values 0 and 2. Names also serve as React
 * keys, so they must be unique.
 */
export const PlayModeSelect = ({ value, options, disabled, onChange }: PlayModeSelectProps) => (
  <select
    aria-label={getString('灯光播放模式')}
    className={styles.select}
    value={options.length > 0 ? value : 0}
    disabled={disabled || options.length === 0}
    onChange={({ target }) => onChange(Number(target.value))}
  >
    {options.length === 0 && (
      <option value={0} disabled>
        {getString('无')}
      </option>
    )}
    {options.map(
      (name, position) =>
        name && (
          <option key={name} value={position}>
            {anyText(name)}
          </option>
        ),
    )}
  </select>
);
