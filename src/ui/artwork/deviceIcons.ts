/*
 * Combines three devices with three connections into nine templates, each with a grey `off` and a
 * teal `on` state. `devices` says where the mark goes, `marks` draws it there along with the area
 * to cut out, and `icon` joins both into one glyph.
 */
import { svgTemplate } from './composer';
import { box, disc, drawGlyph, type Glyph } from './glyph';
import { palette } from './palette';
import type { SvgTemplateRecord } from './templateRecord';

/*
 * Icons of a device with a mark for its connection: cable, Bluetooth or 2.4 GHz receiver ("wifi"). The device's outline
 * is cut out around the mark.
 */

const keys = [
  ...[12, 16, 20, 24, 28, 32, 36].map((x) => [x, 19] as const),
  ...[13, 17, 21, 25, 29, 33].map((x) => [x, 23.5] as const),
];
/**
 * Drawn on 48 × 48 units, not the usual 24: `icon` passes no size to `drawGlyph`, so one unit
 * stays one pixel. `mark` is the centre of the connection mark.
 */
const devices = {
  键盘: {
    line: `${box(7, 14, 34, 20, 3)}M17 29h12`,
    fill: keys.map(([x, y]) => disc(x, y, 1.1)).join(''),
    mark: [38, 33],
  },
  鼠标: { line: `${box(14, 10, 20, 27, 10)}M24 16v4.5`, mark: [33, 33] },
  耳机: {
    line: `M8 31v-4a10 10 0 0 1 20 0v4${box(8, 29.5, 5, 9, 2)}${box(23, 29.5, 5, 9, 2)}`,
    mark: [36, 13],
  },
} as const;

type Device = keyof typeof devices;
type Connection = 'usb' | 'bt' | 'wifi';

/** Each mark fits into about 14 × 14 px, centred on (x, y). `room` is the area cut out of the device. */
const marks: Record<Connection, (x: number, y: number) => { glyph: Glyph; room: string }> = {
  // The room is 3 units larger than the outline on each side: 14 × 7 becomes 20 × 13.
  usb: (x, y) => ({
    glyph: { line: `${box(x - 7, y - 3.5, 14, 7, 3.5)}M${x - 3} ${y}h6` },
    room: box(x - 10, y - 6.5, 20, 13, 6.5),
  }),
  bt: (x, y) => ({
    glyph: { line: `M${x - 3.75} ${y - 3}l7.5 6l-3.75 3.5v-13l3.75 3.5l-7.5 6` },
    room: box(x - 7, y - 9, 14, 18, 5),
  }),
  wifi: (x, y) => ({
    glyph: {
      line: `M${x - 2.6} ${y + 1.9}a3.7 3.7 0 0 1 5.2 0M${x - 5} ${y - 0.9}a7.2 7.2 0 0 1 10 0M${x - 7.4} ${y - 3.7}a10.7 10.7 0 0 1 14.8 0`,
      fill: disc(x, y + 5, 1.25),
    },
    room: `M${x - 11} ${y - 4}q11-10 22 0l-9 13h-4z`,
  }),
};

function icon(device: Device, connection: Connection) {
  const { mark, ...drawing } = devices[device];
  const { glyph, room } = marks[connection](mark[0], mark[1]);
  const picture: Glyph = { ...drawing, gap: room, top: glyph };
  return svgTemplate(48, 48, {
    off: drawGlyph(picture, { ink: palette.grey, stroke: 1.75 }),
    on: drawGlyph(picture, { ink: palette.teal, stroke: 1.75 }),
  });
}

const pairs = (['键盘', '鼠标', '耳机'] as const).flatMap((device) =>
  (['usb', 'bt', 'wifi'] as const).map((connection) => [device, connection] as const),
);

/**
 * `Object.fromEntries` forgets the key names, so the cast restores them. It holds only while
 * `pairs` covers each device and connection.
 */
export const deviceIconTemplates = Object.fromEntries(
  pairs.map(([device, connection]) => [`icon_${device}${connection}`, icon(device, connection)]),
) as Record<`icon_${Device}${Connection}`, SvgTemplateRecord>;
