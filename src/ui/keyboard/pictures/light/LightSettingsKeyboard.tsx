/*
 * Draws a keyboard as SVG from its layout data and recolours the keys without having React render
 * their faces again. The layout becomes a list of caps, and each cap is drawn in advance in each
 * look. After each render, an effect compares the store's state of each key with what was last
 * written and changes only the DOM attributes that differ. Drawing and lookup are linked by
 * position, so the order of the caps and the nesting of the groups must stay the same in both.
 * Transparent rectangles on top take the pointer and pass it to the brush.
 */
import { memo, useContext, useLayoutEffect, useMemo, useRef } from 'react';
import { numberOr } from '#base/unknownData';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import type { KeyboardViewState } from '#store/selection';
import { palette } from '#ui/artwork/palette';
import { writeAttribute } from '#ui/kit/runtime/write';
import { colorIntToHex, isBright } from '../../colours';
import { applyBrushToKey, hoverPaintedKey, isPaintable } from '../../interaction/brush';
import { followFinger } from '../../interaction/followFinger';
import { baselines, legendSize } from '../../labels/legend';
import { IsolatedKeyboardPreviewContext, type KeyboardPictureProps } from '../viewKind';
import { type KeyLook, keyLook, showsKeyColours } from './keyLook';
import { useRegisteredPicture } from './registeredPicture';

const { ink, grey, white, lilac } = palette;
const hovered = '#575757';

/**
 * The index in this list matters: `findKeys` collects a key's groups in this order, and
 * `refreshKey` uses the same index to pick the group and its default fill.
 */
const looks: readonly (readonly [look: KeyLook, fill: string, outline?: string])[] = [
  ['default', ink],
  ['hover', hovered],
  ['current', ink, white],
  ['current_hover', hovered, white],
  ['disable', grey],
];

interface Cap {
  readonly key: string;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly legend: string;
}

/**
 * Entries of another type than 'key' get no cap. The legend is the first display text; `||` also
 * replaces an empty one with the key's name. An entry `KeyQ` with only `x: 50` thus becomes a 40
 * by 40 cap at (50, 0) with the legend "KeyQ".
 */
const capsOf = (layout: KeyboardPictureProps['layout']): Cap[] =>
  Object.entries(layout)
    .filter(([, { type }]) => type === 'key')
    .map(([key, { x, y, width, height, displayText }]) => ({
      key,
      x: numberOr(x, 0),
      y: numberOr(y, 0),
      width: numberOr(width, 40),
      height: numberOr(height, 40),
      legend: displayText?.[0] || key,
    }));

/**
 * The rectangle must stay the first child and the text the last, because `refreshKey` finds them
 * by these positions.
 */
const KeyFace = ({ cap, fill, outline }: { cap: Cap; fill: string; outline?: string }) => {
  const { key, x, y, width, height, legend } = cap;
  const size = legendSize([legend], width);
  return (
    <g id={`#${key}`} style={{ display: 'none' }}>
      <rect
        {...{ x, y, width, height, fill }}
        rx={6}
        ry={6}
        stroke={outline ?? 'none'}
        strokeWidth={outline ? 1 : 0}
      />
      <text
        x={x + width / 2}
        y={baselines(1, size, cap)[0]}
        fill={white}
        fontFamily="Source Han Sans SC, sans-serif"
        fontSize={size}
        textAnchor="middle"
        pointerEvents="none"
        style={{ whiteSpace: 'pre' }}
      >
        {legend}
      </text>
    </g>
  );
};

/** Draws each key once for each look, all hidden. `refreshKey` then shows one look and sets its colour. */
const Faces = memo(({ caps }: { caps: readonly Cap[] }) => (
  <>
    <defs>
      <filter id="lightSettingsKeyShadow" x="-20%" y="-20%" width="140%" height="140%">
        <feMorphology in="SourceAlpha" operator="dilate" radius="2" result="spread" />
        <feGaussianBlur in="spread" stdDeviation="3" result="blur" />
        <feFlood floodColor={lilac} />
        <feComposite in2="blur" operator="in" result="light" />
        <feMerge>
          <feMergeNode in="light" />
          <feMergeNode in="SourceGraphic" />
        </feMerge>
      </filter>
    </defs>
    {/* One glow for all keys. `willChange` keeps the browser from blurring it again whenever a key changes. */}
    <g style={{ willChange: 'transform' }}>
      <g id="lightSettingsKeyboardGlow" filter="url(#lightSettingsKeyShadow)">
        {caps.map(({ key, x, y, width, height }) => (
          <rect key={key} {...{ x, y, width, height }} rx={6} ry={6} fill={ink} />
        ))}
      </g>
    </g>
    {looks.map(([look, fill, outline]) => (
      <g key={look} id={look}>
        <g>
          {caps.map((cap) => (
            <KeyFace key={cap.key} cap={cap} fill={fill} outline={outline} />
          ))}
        </g>
      </g>
    ))}
  </>
));

interface HitBoxesProps {
  readonly caps: readonly Cap[];
  readonly state: KeyboardViewState;
  readonly isActive: boolean;
  readonly cursor: string;
}

/**
 * Keys without a cell in the store get no rectangle, so they ignore the pointer. Since this is
 * memoized, the filter runs again only when a prop is replaced, such as by a new `state` object,
 * not when a cell inside it changes.
 */
const HitBoxes = memo(({ caps, state, isActive, cursor }: HitBoxesProps) => (
  <g id="lightSettingsKeyboardHitboxes">
    {caps
      .filter(({ key }) => state.keys[key])
      .map(({ key, x, y, width, height }) => (
        // biome-ignore lint/a11y/noStaticElementInteractions: keys are painted by strokes of the pointer
        <rect
          key={key}
          className={key}
          {...{ x, y, width, height }}
          fill="transparent"
          style={{ cursor }}
          onMouseEnter={({ buttons }) => {
            if (!isActive) return;
            hoverPaintedKey(key, true);
            // `buttons` is a bit mask: 1 means that the left button alone is held, so entering a
            // key then continues a stroke. With no button (0) or left and right together (3), the
            // brush gets false.
            applyBrushToKey(key, buttons === 1);
          }}
          onMouseLeave={() => isActive && hoverPaintedKey(key, false)}
          onMouseDown={({ buttons }) => isActive && applyBrushToKey(key, buttons === 1)}
        />
      ))}
  </g>
));

/**
 * `shown` and `colour` remember what `refreshKey` wrote last, not what the DOM contains now. Both
 * start undefined, so the first refresh always writes.
 */
interface LiveKey {
  readonly groups: readonly SVGGElement[];
  shown?: KeyLook;
  colour?: number;
}

/** Finds the groups of each key, one for each look. */
function findKeys(root: SVGSVGElement, caps: readonly Cap[]): ReadonlyMap<string, LiveKey> {
  // The search is limited to direct children of this picture, because ids such as "default" may
  // occur elsewhere too. The inner `g` holds one group for each cap, in the order of `caps`.
  const layers = looks.map(([look]) => root.querySelector(`:scope > [id="${look}"] > g`)?.children ?? []);
  return new Map(
    caps.map(({ key }, index) => [key, { groups: layers.map((layer) => layer[index] as SVGGElement) }]),
  );
}

/**
 * Writes only what has changed, because the light editor and previews also paint on the picture. Only the visible look
 * gets a colour, because an animation changes all keys at every redraw.
 */
function refreshKey(key: LiveKey, look: KeyLook, colour: number | undefined) {
  if (key.shown === look && key.colour === colour) return;
  const place = looks.findIndex(([name]) => name === look);
  if (key.shown !== look) {
    for (const [index, group] of key.groups.entries()) group.style.display = index === place ? '' : 'none';
  }
  const group = key.groups[place];
  // Without a colour, the look's own fill returns, such as #575757 for 'hover'. The test is for
  // undefined, so colour 0 still counts as a colour. This also runs when only the look changes,
  // since the newly visible group may keep a fill from an earlier time.
  const fill = colour === undefined ? looks[place]?.[1] : colorIntToHex(colour);
  if (fill) group?.firstElementChild?.setAttribute('fill', fill);
  const legend = group?.lastElementChild;
  if (legend) writeAttribute(legend, 'fill', colour !== undefined && isBright(colour) ? ink : white);
  key.shown = look;
  key.colour = colour;
}

/** Keyboard picture of the light pages. In the light editor, the user can paint its keys. */
export function LightSettingsKeyboard({ layout, width, height }: KeyboardPictureProps) {
  useFrameRateRerender();
  const isIsolated = useContext(IsolatedKeyboardPreviewContext);
  const root = useRef<SVGSVGElement>(null);
  const live = useRef<ReadonlyMap<string, LiveKey>>(new Map());
  // A stable list lets the memoized `Faces` skip the frequent redraws. A new list on each render
  // would also make `findKeys` search the DOM each time.
  const caps = useMemo(() => capsOf(layout), [layout]);
  const state = appStore.keyboardState;
  const hasColours = !isIsolated && showsKeyColours();
  const isActive = !isIsolated && isPaintable();

  useRegisteredPicture(() => root.current, isIsolated);
  // Must stay above the effect that refreshes the keys: effects run in order, so new caps are
  // looked up before they are painted. The new map has no remembered looks, which makes that
  // refresh write each key in full.
  useLayoutEffect(() => {
    if (root.current) live.current = findKeys(root.current, caps);
  }, [caps]);
  useLayoutEffect(() => (isActive ? followFinger(root.current) : undefined), [isActive]);
  // Has no dependency list on purpose: it must run after each render to notice changes inside the
  // cells. A key without a cell is shown as 'disable', without a colour.
  useLayoutEffect(() => {
    for (const [name, key] of live.current) {
      const cell = state.keys[name];
      const look = cell ? keyLook(cell, isIsolated) : 'disable';
      refreshKey(key, look, cell && hasColours ? cell.keyColor : undefined);
    }
  });

  return (
    <div style={{ display: 'flex', justifyContent: 'center', flexShrink: 0, width, height }}>
      <svg
        ref={root}
        aria-hidden="true"
        className="lightSettingsKeyboardSvg"
        xmlns="http://www.w3.org/2000/svg"
        width={width}
        height={height}
        viewBox={`0 0 ${width} ${height}`}
        style={{ display: 'block', overflow: 'visible' }}
      >
        <Faces caps={caps} />
        <HitBoxes caps={caps} state={state} isActive={isActive} cursor={hasColours ? 'pointer' : 'default'} />
      </svg>
    </div>
  );
}
