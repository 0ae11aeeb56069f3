/*
 * Composes the SVG pictures of the sliders, one drawing for each state, when the module loads.
 * `horizontal` and `vertical` build the common shapes, and `quantizedState` a track with marks.
 * Values, lengths and positions in them are only a starting picture: the slider hooks find
 * elements by the ids given here, without the `#`, and overwrite their attributes. Renaming an id
 * or moving an element therefore also affects that code.
 */
import { svgTemplate, tag, textLine } from '#ui/artwork/composer';
import { palette } from '#ui/artwork/palette';

const { teal, blue, grey, white, track, deadZone } = palette;

const thumbRadius = { rest: 8.75, drag: 10.75 };

/**
 * The ring is centred on the radius, so the disc reaches 1.25 px further than `r`: 10 px at rest
 * and 12 px in a drag. `id` stays empty where a surrounding group is the thumb.
 */
const disc = (cx: number, cy: number, r: number, ring: string, id?: string) =>
  tag('circle', { id, cx, cy, r, fill: white, stroke: ring, 'stroke-width': 2.5 });
const thumb = (cx: number, cy: number, r: number, ring: string) => disc(cx, cy, r, ring, '#thumb');

/** Covers the light edge of the track underneath. */
const darkEdge = { stroke: deadZone, 'stroke-width': 0.8 };

/**
 * Only a bar in the dead zone colour gets the dark edge. For other colours the spread is of
 * `false`, which adds nothing.
 */
const bar = (id: string, x: number, y: number, width: number, height: number, fill: string) =>
  tag('rect', { id: `#${id}`, x, y, width, height, rx: 6, fill, ...(fill === deadZone && darkEdge) });

function horizontal(trackY: number, colour: string) {
  // The thumb is centred on the 12 px high track, hence `trackY + 6`. Fill and thumb both stand at
  // 180, half of the width, to match the text 0.50.
  const state = (r: number, paint: string) =>
    bar('track', 0, trackY, 360, 12, track) +
    bar('fill', 0, trackY, 180, 12, paint) +
    thumb(180, trackY + 6, r, paint) +
    // Still 10 px in a narrow window, where the slider is scaled down to 70 %.
    textLine({ id: 'thumb_text', text: '0.50', size: 14.3, fill: grey, centre: 180, y: 15 });
  return svgTemplate(360, 60, {
    drag: state(thumbRadius.drag, colour),
    default: state(thumbRadius.rest, colour),
    disable: state(thumbRadius.rest, grey),
  });
}

interface Vertical {
  readonly width: number;
  readonly height: number;
  readonly trackX: number;
  /**
   * Centre of the thumb, and also the height of the pointer mark, the first text line and the free
   * end of the fill. `useVerticalPicture` shifts the pointer by the thumb's distance from here:
   * with 49 in the template and the thumb at 91.5, by 42.5.
   */
  readonly thumbY: number;
  /** The side of the track where texts and pointer mark stand. */
  readonly side: 'left' | 'right';
  /** Position of the texts' end beside the track: longer texts grow away from the track. */
  readonly textX: number;
  /**
   * The end of the track where the fill starts. Without it there is no `#fill` element, and
   * drawing code has to check for that.
   */
  readonly fillFrom?: 'top' | 'bottom';
  /**
   * Ids of the dead zone paths. They start with an empty `d`, so nothing shows until the slider
   * code writes a shape.
   */
  readonly deadZones: readonly string[];
  /** Left edge (`x`) of both buttons, and the top edge of each. */
  readonly buttons?: { readonly x: number; readonly increase: number; readonly decrease: number };
}

interface Paint {
  readonly fill: string;
  readonly ring: string;
  readonly mark: string;
  readonly text: string;
}

const all = (colour: string): Paint => ({ fill: colour, ring: colour, mark: colour, text: colour });
/** For sliders on light cards and on dark panels: the text takes the colour of its surroundings. */
const readable = (colour: string): Paint => ({ ...all(colour), text: 'currentColor' });
const onDark: Paint = { fill: deadZone, ring: deadZone, mark: white, text: white };

/**
 * Equals 1.25 times the font size of 12, the ratio `useVerticalPicture` uses when it places the
 * lines again.
 */
const lineHeight = 15;

function pointerMark({ trackX, thumbY, side }: Vertical, fill: string): string {
  // The tip faces the track, 8 px from its nearer edge, and the base is 4 px further out. On the
  // right, the track's own width of 12 comes on top: with `trackX` 12 the edge is at 24, the tip
  // at 32 and the base at 36.
  const [base, tip] = side === 'left' ? [trackX - 12, trackX - 8] : [trackX + 24, trackX + 20];
  return tag('path', {
    id: '#pointer',
    d: `M${base} ${thumbY - 3.5}L${tip} ${thumbY}L${base} ${thumbY + 3.5}Z`,
    fill,
    stroke: fill,
    'stroke-width': 1.5,
    'stroke-linejoin': 'round',
  });
}

/** A disc with its sign cut out. It has to be a single path, because code colours the whole button by its `fill`. */
function stepButton(id: 'increase' | 'decrease', x: number, y: number): string {
  // Two half circles, from the leftmost point and back. The signs are 6 px wide and centred at 6,
  // 6 in this 12 px disc; as they lie wholly inside it, the `evenodd` rule turns them into holes.
  const disc = `M${x} ${y + 6}a6 6 0 1 0 12 0a6 6 0 1 0 -12 0Z`;
  const minus = `M${x + 3} ${y + 5.25}h6v1.5h-6Z`;
  const plus = `M${x + 3} ${y + 5.25}h2.25v-2.25h1.5v2.25h2.25v1.5h-2.25v2.25h-1.5v-2.25h-2.25Z`;
  return tag('path', {
    id: `#button_${id}`,
    d: disc + (id === 'increase' ? plus : minus),
    fill: grey,
    'fill-rule': 'evenodd',
  });
}

function drawVertical(look: Vertical, r: number, paint: Paint): string {
  const { height, trackX, thumbY, side, textX, fillFrom, buttons } = look;
  // Each line has its own `x`, or the second would continue where the first ends. `readPicture`
  // takes the `x` of the first as the template's text position.
  const line = (text: string, y: number) => tag('tspan', { x: textX, y }, text);
  // The order is the painting order: dead zones cover the fill, and the thumb covers both. Parts
  // that a slider lacks are `false` or undefined and are filtered out before joining.
  return [
    bar('track', trackX, 0, 12, height, track),
    fillFrom === 'top' && bar('fill', trackX, 0, 12, thumbY, paint.fill),
    fillFrom === 'bottom' && bar('fill', trackX, thumbY, 12, height - thumbY, paint.fill),
    ...look.deadZones.map((id) => tag('path', { id: `#${id}`, d: '', fill: deadZone, ...darkEdge })),
    tag(
      'text',
      {
        id: '#text',
        fill: paint.text,
        'font-family': 'Source Han Sans SC-Medium',
        'font-size': 12,
        'font-weight': 500,
        'text-anchor': side === 'left' ? 'end' : 'start',
      },
      line('0.50', thumbY),
      line('mm', thumbY + lineHeight),
    ),
    pointerMark(look, paint.mark),
    thumb(trackX + 6, thumbY, r, paint.ring),
    buttons &&
      stepButton('increase', buttons.x, buttons.increase) +
        stepButton('decrease', buttons.x, buttons.decrease),
  ]
    .filter(Boolean)
    .join('');
}

function vertical(
  look: Vertical,
  paint: Paint,
  states: readonly ('default' | 'drag' | 'disable' | 'disabled')[],
) {
  const drawn = states.map((state) => {
    const r = state === 'drag' ? thumbRadius.drag : thumbRadius.rest;
    // Matches both `disable` and `disabled`, since templates differ in the name. Either state is
    // drawn wholly in grey, whatever `paint` says.
    return [state, drawVertical(look, r, state.startsWith('disable') ? all(grey) : paint)];
  });
  return svgTemplate(look.width, look.height, Object.fromEntries(drawn) as Record<string, string>);
}

/**
 * For values that grow downwards: the fill covers the track from 0 to the thumb at 49.
 */
const pressSide = { side: 'left', thumbY: 49, fillFrom: 'top' } as const;
/**
 * The mirrored case: at a height of 182, the fill starts at the thumb at 140 and is 42 px high.
 */
const liftSide = { side: 'right', thumbY: 140, fillFrom: 'bottom' } as const;
const bothDeadZones = ['deadzone', 'top_deadzone'];

/**
 * `index.tsx` picks templates by these keys, so a key has to be changed in both places.
 */
export const sliderTemplates = {
  slider: horizontal(23, teal),
  slider2: horizontal(24, blue),
  Slider_上下: vertical(
    { ...pressSide, width: 90, height: 183, trackX: 67, textX: 52, deadZones: ['deadzone'] },
    all(teal),
    ['default', 'disable', 'drag'],
  ),
  Slider_下上: vertical(
    { ...liftSide, width: 90, height: 183, trackX: 12, textX: 37, deadZones: ['deadzone'] },
    all(blue),
    ['default', 'disable', 'drag'],
  ),
  Slider_死区: vertical(
    { side: 'right', thumbY: 140.71, width: 90, height: 184, trackX: 12, textX: 40, deadZones: ['deadzone'] },
    onDark,
    ['default', 'drag'],
  ),
  Slider_TopDeadzone: vertical(
    { ...pressSide, width: 90, height: 183, trackX: 67, textX: 61, deadZones: [] },
    onDark,
    ['default', 'drag'],
  ),
  Slider_TopDown_WithIncreaseDecreaseButtons_TopDeadzone: vertical(
    {
      ...pressSide,
      width: 93,
      height: 182,
      trackX: 75,
      textX: 62,
      deadZones: bothDeadZones,
      buttons: { x: 0, increase: 43, decrease: 59 },
    },
    readable(teal),
    ['disabled', 'drag', 'default'],
  ),
  Slider_BottomUp_WithIncreaseDecreaseButtos_TopDeadzone: vertical(
    {
      ...liftSide,
      width: 92,
      height: 182,
      trackX: 6,
      textX: 31,
      deadZones: bothDeadZones,
      buttons: { x: 80, increase: 134, decrease: 150 },
    },
    readable(blue),
    ['default', 'disabled', 'drag'],
  ),
};

/** The thumb is a group, which `QuantizedSlider` moves by a `transform`; other sliders set the circle's position. */
const quantizedState = (r: number, paint: string) => {
  // The group around these marks is shifted by half a mark, so that each has its centre on its value.
  const marks = Array.from({ length: 8 }, (_, index) =>
    tag('rect', { x: (index + 1) * 40, y: 19, width: 6, height: 20, rx: 2, fill: track }),
  );
  // The marks come first, so the track hides their middle: they reach from 19 to 39 and the track
  // from 23 to 35, which leaves 4 px visible above and below. The first mark, drawn from 40 to 46,
  // is shifted to 37 to 43 and so centred on 40.
  return (
    tag('g', { id: '#ticks', transform: 'translate(-3, 0)' }, ...marks) +
    bar('track', 0, 23, 360, 12, track) +
    bar('fill', 0, 23, 180, 12, paint) +
    tag('g', { id: '#thumb' }, disc(180, 29, r, paint))
  );
};

/**
 * Kept apart from `sliderTemplates` because the thumb here is a group to be moved by `transform`;
 * code that sets `cy` or `cx` on `#thumb` wouldn't move it.
 */
export const quantizedSliderTemplates = {
  quantized_slider: svgTemplate(360, 60, {
    default: quantizedState(thumbRadius.rest, teal),
    drag: quantizedState(thumbRadius.drag, teal),
    disable: quantizedState(thumbRadius.rest, grey),
  }),
};
