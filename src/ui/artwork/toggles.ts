/*
 * Draws the switch, the radio button and the frame of the colour picker as SVG templates. Small
 * functions draw one state each from a colour and, where needed, a position or radius.
 */
import { svgTemplate, tag } from './composer';
import { palette } from './palette';

const { teal, silver, snow, white } = palette;

/** Two shadows of the switch's knob: a narrow one as its outline, a wide one that makes it look raised. */
const knobShadow = tag(
  'defs',
  {},
  tag(
    'filter',
    { id: '__id__knob', x: -0.5, y: -0.5, width: 2, height: 2, 'color-interpolation-filters': 'sRGB' },
    tag('feDropShadow', { dx: 0, dy: 0, stdDeviation: 0.5, 'flood-color': '#000000', 'flood-opacity': 0.06 }),
    tag('feDropShadow', { dx: 0, dy: 0, stdDeviation: 4, 'flood-color': '#000000', 'flood-opacity': 0.15 }),
  ),
);

/**
 * `x` is the centre of the knob. With radius 13.5 it spans 2 to 29 when off (15.5) and 22 to 49
 * when on (35.5), so it stays 2 from the track's edge on either side. `knobShadow` must be part of
 * the drawing, since the circle refers to its filter by id.
 */
const switchState = (track: string, x: number) =>
  tag('rect', { width: 51, height: 31, rx: 15.5, fill: track }) +
  tag('circle', { cx: x, cy: 15.5, r: 13.5, fill: white, filter: 'url(#__id__knob)' }) +
  knobShadow;

/**
 * Radius 7.5 fills the 15-pixel box; the white disc of 4.5 on top leaves a ring 3 wide.
 */
const disc = (r: number, fill: string) => tag('circle', { cx: 7.5, cy: 7.5, r, fill });

/**
 * The stroke is centred on its rectangle, so the inset of 1 keeps its full width of 2 inside the
 * 44-pixel box.
 */
const swatch = (frame: string) =>
  tag('rect', { x: 1, y: 1, width: 42, height: 42, rx: 5, stroke: frame, 'stroke-width': 2 }) +
  tag('g', { id: '#fill' }, tag('rect', { x: 5, y: 5, width: 34, height: 34, rx: 4, fill: teal }));

export const toggleTemplates = {
  switch: svgTemplate(51, 31, { on: switchState(teal, 35.5), off: switchState(silver, 15.5) }),
  radioButton: svgTemplate(15, 15, {
    selected: disc(7.5, teal) + disc(4.5, white),
    default: disc(7.5, '#F0F0F0'),
    disable: disc(7.5, silver),
  }),
  colorPicker: svgTemplate(44, 44, { hover: swatch(silver), default: swatch(snow), press: swatch(silver) }),
};
