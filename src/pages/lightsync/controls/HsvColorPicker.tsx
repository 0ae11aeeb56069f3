import { useState } from 'react';
import { HsvColorPicker as Surface } from 'react-colorful';
import { getString, type TextKey } from '#i18n/text';
import { type Hsv, hsvToRgb, numToHex, numToRgb, numToUiColor, rgbNumToHsv, rgbToNum } from '#keys/colour';
import { Pressable } from '#ui/kit/Pressable';
import { translatePicker } from '#ui/kit/translatePicker';
import { digitsOf, plainNumber } from '#ui/kit/typing/numbers';
import styles from './colourPicker.module.css';
import { DraftInput } from './DraftInput';

const colorPresets = [
  0xec4343, 0xffad0f, 0xffea29, 0x78493a, 0x83de59, 0x4c855c, 0xd63ec6, 0xa80ece, 0x4484ff, 0x6ff8c7,
  0xbaffa1, 0x000000, 0x505050, 0xababab, 0xffffff,
];

const channels = ['r', 'g', 'b'] as const;

function colourOf({ h, s, v }: Hsv): number {
  const { r, g, b } = hsvToRgb(h, s, v);
  return rgbToNum(r, g, b);
}

/** Returns the positions of the picker's markers for a colour. Greys have no hue, so they don't move the hue marker. */
function markersFor(colour: number, before: Hsv): Hsv {
  if (colourOf(before) === colour) return before;
  const hsv = rgbNumToHsv(colour);
  return hsv.s > 0 ? hsv : { ...hsv, h: before.h };
}

interface HsvColorPickerProps {
  /** 0xRRGGBB. */
  readonly value: number;
  readonly onChange: (value: number) => void;
  readonly disabled?: boolean;
}

export function HsvColorPicker({ value, onChange, disabled = false }: HsvColorPickerProps) {
  const [picked, setPicked] = useState(() => rgbNumToHsv(value));
  const markers = markersFor(value, picked);
  if (markers !== picked) setPicked(markers);

  const commitHex = (text: string) => {
    if (!text) return undefined;
    const hex = text.padEnd(6, '0');
    onChange(Number.parseInt(hex, 16));
    return hex;
  };
  const commitChannel = (channel: (typeof channels)[number], text: string) => {
    if (!text) return undefined;
    const rgb = numToRgb(value);
    rgb[channel] = Math.min(255, Number(text));
    onChange(rgbToNum(rgb.r, rgb.g, rgb.b));
    return rgb[channel];
  };
  const caption = (key: TextKey) => <span aria-hidden>{getString(key)}</span>;

  return (
    <div ref={translatePicker} className={styles.picker} inert={disabled}>
      <Surface
        color={{ h: markers.h, s: 100 * markers.s, v: 100 * markers.v }}
        onChange={({ h, s, v }) => {
          const hsv = { h, s: s / 100, v: v / 100 };
          setPicked(hsv);
          onChange(colourOf(hsv));
        }}
      />
      <div className={styles.swatch} style={{ background: numToUiColor(value) }} />
      <div className={styles.fields}>
        <DraftInput
          aria-label={getString('lightSync_color_hexLabel')}
          placeholder="FFFFFF"
          value={numToHex(value)}
          accept={(typed) =>
            plainNumber(typed)
              .toUpperCase()
              .replace(/[^\dA-F]/g, '')
              .slice(0, 6)
          }
          onCommit={commitHex}
        />
        {channels.map((channel) => (
          <DraftInput
            key={channel}
            aria-label={getString(`lightSync_color_${channel}Label`)}
            inputMode="numeric"
            placeholder="0"
            value={numToRgb(value)[channel]}
            accept={(typed) => digitsOf(typed).slice(0, 3)}
            onCommit={(text) => commitChannel(channel, text)}
          />
        ))}
        {caption('lightSync_color_hexLabel')}
        {caption('lightSync_color_rLabel')}
        {caption('lightSync_color_gLabel')}
        {caption('lightSync_color_bLabel')}
      </div>
      <div className={styles.presets}>
        {colorPresets.map((colour) => (
          <Pressable
            key={colour}
            label={`#${numToHex(colour)}`}
            style={{ background: numToUiColor(colour) }}
            onClick={() => onChange(colour)}
          />
        ))}
      </div>
    </div>
  );
}
