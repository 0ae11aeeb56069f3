import { escapeText, round, svgTemplate, tag } from '#ui/artwork/composer';
import { palette } from '#ui/artwork/palette';

export interface KeyCap {
  readonly code: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly legend: string;
  /** Letter spacing in em; negative to fit long legends. */
  readonly spacing?: number;
  readonly legendSize?: number;
}

interface Look {
  readonly face: string;
  readonly outlined?: true;
}

const { ink, inkLight, white, grey, lilac } = palette;

const looks = {
  default: { face: ink },
  hover: { face: inkLight },
  current: { face: ink, outlined: true },
  current_hover: { face: inkLight, outlined: true },
  disable: { face: grey },
} as const satisfies Record<string, Look>;

/** A glow around a shape, but not over it. It reaches at most 5 px beyond the given box. */
function glow(name: string, x: number, y: number, width: number, height: number): string {
  return tag(
    'filter',
    {
      id: `__id__${name}`,
      x: x - 5,
      y: y - 5,
      width: width + 10,
      height: height + 10,
      filterUnits: 'userSpaceOnUse',
      'color-interpolation-filters': 'sRGB',
    },
    tag('feMorphology', { in: 'SourceAlpha', operator: 'dilate', radius: 2 }),
    tag('feGaussianBlur', { stdDeviation: 1.5 }),
    tag('feComposite', { in2: 'SourceAlpha', operator: 'out', result: 'light' }),
    tag('feFlood', { 'flood-color': lilac }),
    tag('feComposite', { in2: 'light', operator: 'in' }),
    tag('feBlend', { in: 'SourceGraphic' }),
  );
}

function keyGroup(key: KeyCap, index: number, { face, outlined }: Look): string {
  const { code, x, y, width, height, legend, legendSize = 12, spacing = 0 } = key;
  const outline = { x: x + 0.5, y: y + 0.5, width: width - 1, height: height - 1, rx: 5.5, stroke: white };
  return tag(
    'g',
    { id: `#${code}`, filter: `url(#__id__${code})` },
    // An x of 0 can be left out: code that reads the picture takes a missing x as 0.
    tag('rect', { x: x || undefined, y, width, height, rx: 6, fill: face }),
    outlined ? tag('rect', outline) : '',
    tag(
      'text',
      {
        id: `__text__${index}__`,
        fill: white,
        'font-family': 'Source Han Sans SC-Regular',
        'font-size': legendSize,
        'font-weight': 400,
        'letter-spacing': `${spacing}em`,
        'text-anchor': 'middle',
        style: 'white-space: pre',
      },
      tag('tspan', { x: x + width / 2, y: round(y + height / 2 + legendSize * 0.436) }, escapeText(legend)),
    ),
  );
}

function knob(centre: number, { face, outlined }: Look): string {
  const circle = { cx: centre, cy: 26 };
  return tag(
    'g',
    { id: 'Knob' },
    tag(
      'g',
      { id: 'Ellipse 1', filter: 'url(#__id__Knob)' },
      tag('circle', { ...circle, r: 26, fill: face }),
      outlined ? tag('circle', { ...circle, r: 25.5, stroke: white }) : '',
    ),
  );
}

/**
 * A whole keyboard with a knob in the upper right corner, in all states. The light editor relies on the structure: each
 * state has one group, which contains a group for each key, whose first rectangle has the key's colour.
 */
export function lightKeyboard(width: number, height: number, keys: readonly KeyCap[]) {
  const glows =
    keys.map((key) => glow(key.code, key.x, key.y, key.width, key.height)).join('') +
    glow('Knob', width - 52, 0, 52, 52);
  const layer = (state: keyof typeof looks) =>
    tag(
      'g',
      { id: `Property 1=${state}` },
      ...keys.map((key, index) => keyGroup(key, index, looks[state])),
      knob(width - 26, looks[state]),
    ) + tag('defs', {}, glows);
  return svgTemplate(width, height, {
    default: layer('default'),
    hover: layer('hover'),
    current: layer('current'),
    current_hover: layer('current_hover'),
    disable: layer('disable'),
  });
}
