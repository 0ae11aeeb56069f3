import { svgTemplate, tag, textLine } from '#ui/artwork/composer';
import { palette } from '#ui/artwork/palette';
import type { TemplateMap } from '#ui/artwork/templateRecord';

const { teal, grey, white, ink, inkLight, rim, yellow, red } = palette;

/** Translucent colours over a key's face that show the key's state. */
const overlays = { changed: teal, disabled: yellow, systemKey: red } as const;
const overlayOf = (state: string): string | undefined => overlays[state as keyof typeof overlays];
const faceOf = (state: string) => (state === 'invalid' ? grey : overlayOf(state) ? inkLight : ink);

const faceBox = { x: 1, y: 1, width: 40, height: 40, rx: 5 };

function keyBox(state: string): string {
  const overlay = overlayOf(state);
  const hovered = state === 'hovered' || state === 'selected_hovered';
  const ring = hovered ? [red, 0.5] : state === 'selected' ? [red, undefined] : [white, 0.01];
  const travel = (id: string, fill: string, x: number, y: number) =>
    textLine({ id, text: '0.00', size: 8, fill, x, y });
  return [
    tag(
      'g',
      { id: '#g_baseRect_and_keyCodeText' },
      tag('rect', { ...faceBox, fill: faceOf(state) }),
      overlay ? tag('rect', { ...faceBox, fill: overlay, 'fill-opacity': 0.6 }) : '',
      tag('rect', { ...faceBox, stroke: rim, 'stroke-width': 2 }),
      textLine({ id: 'text_keyCode', text: 'Esc', size: 12, fill: white, centre: 21, y: 25 }),
    ),
    tag('rect', {
      id: '#rect_border',
      x: -0.85,
      y: -0.85,
      width: 43.7,
      height: 43.7,
      rx: 6.85,
      stroke: ring[0],
      'stroke-opacity': ring[1],
      'stroke-width': 1.7,
    }),
    tag(
      'g',
      { id: '#g_switchPath_and_switchNumberText' },
      tag('path', { d: 'M0 6a6 6 0 0 1 6 -6h9v10a5 5 0 0 1 -5 5h-10z', fill: rim }),
      // Centres a single digit in the badge; a second digit extends to the right.
      textLine({ id: 'text_switchNumber', text: '1', size: 12, fill: ink, x: 4.17, y: 12 }),
    ),
    travel('text_travelPress', red, 3, 39.5),
    travel('text_travelLift', '#0066FF', 22, 39.5),
    travel('text_rtPress', yellow, 22, 39.5),
    travel('text_rtLift', yellow, 22, 10.5),
  ].join('');
}

/** Opacity of the white veil, and colour and opacity of the outline, over a zone of the knob. */
function veilOf(state: string, faint: number): [veil: number, outline: string, opacity: number | undefined] {
  if (state === 'default') return [faint, red, faint];
  if (state === 'invalid') return [0.01, red, 0.01];
  if (state === 'selected') return [0.5, red, undefined];
  const overlay = overlayOf(state);
  return overlay ? [0.5, overlay, 0.6] : [0.5, red, 0.5];
}

/**
 * One of the three vertical slices of a round knob. The clipping rectangle is also read as the slice's hit area, so it
 * has to be the first rectangle in `defs`.
 */
function knobZone(state: string, left: number, width: number, faint: number): string {
  const [veil, outline, opacity] = veilOf(state, faint);
  return (
    tag(
      'g',
      { 'clip-path': 'url(#__id__zone)' },
      tag('circle', { cx: 26 - left, cy: 26, r: 26, fill: faceOf(state) }),
    ) +
    tag(
      'g',
      { id: '#knobRect' },
      tag('rect', { width, height: 52, rx: 2, fill: white, 'fill-opacity': veil }),
      tag('rect', {
        x: 0.5,
        y: 0.5,
        width: width - 1,
        height: 51,
        rx: 1.5,
        stroke: outline,
        'stroke-opacity': opacity,
      }),
    ) +
    tag('defs', {}, tag('clipPath', { id: '__id__zone' }, tag('rect', { width, height: 52 })))
  );
}

const states = [
  'selected_hovered',
  'default',
  'invalid',
  'systemKey',
  'hovered',
  'disabled',
  'selected',
  'changed',
] as const;
type KeyBoxState = (typeof states)[number];
const eachState = (draw: (state: KeyBoxState) => string) =>
  Object.fromEntries(states.map((state) => [state, draw(state)])) as Record<KeyBoxState, string>;

const knob = (left: number, width: number, faint: number) =>
  svgTemplate(
    width,
    52,
    eachState((state) => knobZone(state, left, width, faint)),
  );

/** The keys and the knob of the key-mapping picture. */
export const keyBoxTemplates = {
  KeyBox_KeyMappings_RT: svgTemplate(42, 42, eachState(keyBox)),
  KnobRectLeft_KeyMappings_RT: knob(0, 17, 0.01),
  KnobRectMiddle_KeyMappings_RT: knob(17, 18, 0.02),
  KnobRectRight_KeyMappings_RT: knob(35, 17, 0.02),
} satisfies TemplateMap;
