/*
 * Builds the catalogue entries of receivers with a screen from two text tables, one for each chip.
 * The chip decides the screen's size and whether its menu can be switched, and a trait at the end
 * of a row adjusts the rest. Rows may repeat a display name and so get the same `name`; their IDs
 * differ.
 */
import type { DeviceCatalogueEntry } from '../types';

// Columns: device ID, USB vendor and product, display name, and for some screens `noClock` or `smallMemory`.
const pan1080Rows = `
  1759 3151:5007 Acorn noClock
  1843 3151:5007 Acorn
  1926 3151:5007 Bramble
  2047 3151:5007 Bramble
  2118 3151:5007 Clover
  2231 3151:5007 Clover
  2309 3151:5007 Dahlia
  2394 3151:5007 Dahlia
  2476 3151:5007 Fern
  2558 3151:5007 Ginger
  2641 3151:5007 Iris
  2873 3151:5007 Jasmine
  2957 3151:5007 Lotus
  3071 3151:5007 Mallow smallMemory
  3164 3151:5020 Nettle
  3252 3151:5020 Orchid
  3347 3151:5020 Poppy
  3438 374A:A329 Reed`;

const ch585Rows = `
  3529 3151:5040 Sorrel
  3617 3151:5040 Thistle
  3742 3151:504B Violet
  3861 3151:504B Yarrow`;

function load(chip: 'Pan1080' | 'Ch585', rows: string): DeviceCatalogueEntry[] {
  const isWide = chip === 'Ch585';
  return rows
    .trim()
    .split('\n')
    .map((row) => {
      const [id, usb = '', displayName = '', trait] = row.trim().split(' ');
      // The base has to be given: read as a decimal number, `374A` would end at 374. `3151:5007`
      // gives 12625 and 20487.
      const [vid = 0, pid = 0] = usb.split(':').map((hex) => Number.parseInt(hex, 16));
      const size = isWide ? { w: 160, h: 80 } : { w: 128, h: 128 };
      return {
        id: Number(id),
        vid,
        pid,
        name: `dg${chip}${displayName}`,
        displayName,
        type: 'dongle',
        company: 'vandry',
        other: {
          screen: {
            mode: '16',
            size: trait === 'smallMemory' ? { ...size, memorySize: 5 } : size,
            date: trait !== 'noClock',
            canSwitchMenu: isWide,
          },
        },
      };
    });
}

/** Receivers with a screen. Their class depends on the chip in `name`. */
export const DongleDevices = [...load('Pan1080', pan1080Rows), ...load('Ch585', ch585Rows)];
