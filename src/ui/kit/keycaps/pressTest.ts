/*
 * Draws the two press test pictures once, when the module loads. The switch is made of isometric
 * boxes and flat rhombuses, all reduced to filled polygons, and its two states differ only in how
 * far the cap is shifted. The gauge stacks a fill and a dead zone on a track and puts numbered
 * ticks beside it. Later shapes cover earlier ones, so the order of joining matters.
 */
import { svgTemplate, tag, textLine } from '#ui/artwork/composer';
import { palette } from '#ui/artwork/palette';
import type { TemplateMap } from '#ui/artwork/templateRecord';

const { teal, grey } = palette;

/** A box in isometric view; `half` is half the width of its base. */
interface Block {
  readonly x: number;
  /** Centre of the top face. */
  readonly y: number;
  readonly half: number;
  /**
   * Vertical distance from the side corners of the top to those of the base. In the cap they are
   * at 47 and 47 + 28 = 75.
   */
  readonly depth: number;
  /** How much narrower the top is than the base, on each side. */
  readonly taper?: number;
  readonly top: string;
  readonly left: string;
  readonly right: string;
}

/**
 * The tangent of 30°: edges in this view rise or fall by 0.577 px for each pixel across.
 */
const slope = 0.577;
const points = (...pairs: [number, number][]) =>
  pairs.map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`).join(' ');
/**
 * The stroke has the colour of the fill, so it rounds the corners and makes the shape 1.5 px
 * larger all round.
 */
const face = (fill: string, ...pairs: [number, number][]) =>
  tag('polygon', {
    points: points(...pairs),
    fill,
    stroke: fill,
    'stroke-width': 3,
    'stroke-linejoin': 'round',
  });

/**
 * The top comes last so that its stroke covers the upper edges of the sides. For the cap, t = 62 -
 * 12 = 50, so the front edge runs from 47 + 28.9 = 75.9 down to 47 + 35.8 + 28 = 110.8.
 */
function block({ x, y, half, depth, taper = 0, top, left, right }: Block): string {
  const t = half - taper;
  const [up, down] = [t * slope, half * slope];
  return (
    face(left, [x - t, y], [x, y + up], [x, y + down + depth], [x - half, y + depth]) +
    face(right, [x + t, y], [x, y + up], [x, y + down + depth], [x + half, y + depth]) +
    face(top, [x - t, y], [x, y - up], [x + t, y], [x, y + up])
  );
}

const housing = {
  top: '#73EAD4',
  left: '#3D3D3D',
  right: '#525555',
};
/**
 * The middle of the 187 px wide picture, shared by all parts of the switch.
 */
const x = 93.5;
const rhombus = (y: number, half: number, fill: string) =>
  face(fill, [x - half, y], [x, y - half * slope], [x + half, y], [x, y + half * slope]);

const back =
  block({ x, y: 100, half: 74, depth: 32, ...housing }) +
  rhombus(100, 60, '#57B9A7') +
  rhombus(100, 46, '#3D3D3D');

/** When pressed, the cap moves down by 14 px, until it rests on the housing. */
const cap =
  block({ x, y: 47, half: 62, taper: 12, depth: 28, top: '#F4F6F6', left: '#B9BDBD', right: '#D5D8D8' }) +
  rhombus(47, 38, '#FFFFFF');

const picture = (offset: number) =>
  tag('g', { id: 'back' }, back) +
  tag('g', { id: '#switch' }, offset ? tag('g', { transform: `translate(0 ${offset})` }, cap) : cap);

const ticks = Array.from({ length: 35 }, (_, index) => index);
const number = (index: number) => `${index}`.padStart(2, '0');
/**
 * Every fifth tick is 10 px long, the others 5. Left ticks end at x = 31 and right ones start at
 * 69, so both keep 4 px from the track.
 */
const tick = (side: 'left' | 'right', index: number) => {
  const length = index % 5 === 0 ? 10 : 5;
  return tag('path', {
    id: `#scale_line_${side}_${number(index)}`,
    d: `M${side === 'left' ? 31 - length : 69} ${6 + 5 * index}h${length}`,
    stroke: grey,
  });
};
const track = { x: 35, y: 5, width: 30, rx: 6 };

/**
 * The dead zone ends at 160 + 11 + 6 = 177, exactly where the track does, with the same corner
 * radius. Tick 5 is at y = 31 and its label reads 0.50, with the baseline 3 px lower.
 */
const gauge =
  tag('rect', { id: '#track', ...track, height: 172, fill: palette.track }) +
  tag('rect', { id: '#fill', ...track, height: 60, fill: teal }) +
  tag('path', {
    id: '#deadzone',
    d: 'M35 160h30v11a6 6 0 0 1 -6 6h-18a6 6 0 0 1 -6 -6z',
    fill: palette.deadZone,
  }) +
  ticks.map((index) => tick('left', index) + tick('right', index)).join('') +
  ticks
    .filter((index) => index % 5 === 0)
    .map((index) =>
      tag(
        'g',
        { id: `#scale_text_${number(index)}` },
        textLine({
          id: index === 0 ? 'scale_text_00_2' : undefined,
          text: (index / 10).toFixed(2),
          size: 8,
          font: 'medium',
          fill: grey,
          x: 0,
          y: 9 + 5 * index,
        }),
      ),
    )
    .join('');

/** Pictures for the press test (按压测试) of magnetic switches: the switch, and a gauge with 5 px for each 0.1 mm. */
export const pressTestTemplates = {
  按压测试图2: svgTemplate(187, 178, { default: picture(0), press: picture(14) }),
  按压测试图_带刻度: svgTemplate(79, 177, { default: gauge }),
} satisfies TemplateMap;
