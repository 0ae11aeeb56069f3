import { type Region, radians, type Size, UI_PADDING_RIGHT, UI_PADDING_TOP } from '../engine/region';

export interface Point {
  x: number;
  y: number;
}

export interface Footprint {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const edges = ['nw', 'ne', 'sw', 'se', 'n', 's', 'w', 'e'] as const;
export type Edge = (typeof edges)[number];

/** How far outside and inside of a region's bounds its edges can be grabbed, in pixels. */
export const FRAME_MARGIN = 8;

const centreOf = ({ x, y, width, height }: Region): Point => ({ x: x + width / 2, y: y + height / 2 });

/** Returns the bounds of a turned region together with its name tab and buttons. */
export function regionFootprint(region: Region): Footprint {
  const centre = centreOf(region);
  const [cos, sin] = [Math.cos(radians(region.rotation)), Math.sin(radians(region.rotation))];
  const corners = [-region.width / 2, region.width / 2 + UI_PADDING_RIGHT].flatMap((dx) =>
    [-region.height / 2 - UI_PADDING_TOP, region.height / 2 + 1].map((dy) => ({ dx, dy })),
  );
  const xs = corners.map(({ dx, dy }) => centre.x + dx * cos - dy * sin);
  const ys = corners.map(({ dx, dy }) => centre.y + dx * sin + dy * cos);
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}

/** Returns the factor that shrinks the region's footprint to the container; 1 if the footprint fits. */
export function footprintFit(region: Region, container: Size): number {
  const { left, top, right, bottom } = regionFootprint(region);
  return Math.min(container.width / (right - left), container.height / (bottom - top), 1);
}

export const regionFitsContainer = (region: Region, container: Size) => footprintFit(region, container) === 1;

export function clampRegionIntoContainer(region: Region, container: Size): Point {
  const { left, top, right, bottom } = regionFootprint(region);
  const shift = (start: number, end: number, room: number) => (start < 0 ? -start : Math.min(0, room - end));
  return {
    x: region.x + shift(left, right, container.width),
    y: region.y + shift(top, bottom, container.height),
  };
}

/** Returns what a press at this point of the frame drags: an edge, a corner or the whole region. */
export function gripAt({ x, y }: Point, frame: Size): Edge | 'move' | undefined {
  if (x < 0 || y < 0 || x > frame.width || y > frame.height) return undefined;
  const zone = 2 * FRAME_MARGIN;
  const isIn = { n: y <= zone, s: y >= frame.height - zone, w: x <= zone, e: x >= frame.width - zone };
  const sides = (['n', 's', 'w', 'e'] as const).filter((side) => isIn[side]).join('');
  return edges.find((edge) => edge === sides) ?? 'move';
}

/** Returns whole degrees from -180 to 180. */
export function wrapAngle(degrees: number): number {
  const rest = Math.round(degrees) % 360;
  return Math.abs(rest) > 180 ? rest - 360 * Math.sign(rest) : rest;
}

/** Returns the region's rotation after a drag around its centre. */
export function draggedRotation(start: Region, from: Point, to: Point): number {
  const centre = centreOf(start);
  const angleOf = ({ x, y }: Point) => (Math.atan2(y - centre.y, x - centre.x) * 180) / Math.PI;
  return wrapAngle(start.rotation + angleOf(to) - angleOf(from));
}

export type MenuSide = 'right' | 'bottom' | 'left' | 'top';

/** Distance of the menu from its region, and of the submenu from the menu, in pixels. */
export const MENU_GAP = 8;

/** Returns the first side of the region with room for the menu, otherwise the side with the most room. */
export function menuSide(box: Footprint, menu: Size, container: Size): MenuSide {
  const sides = [
    { side: 'right', room: container.width - box.right, need: menu.width },
    { side: 'bottom', room: container.height - box.bottom, need: menu.height },
    { side: 'left', room: box.left, need: menu.width },
    { side: 'top', room: box.top, need: menu.height },
  ] as const;
  const roomiest = sides.reduce((best, next) => (next.room >= best.room ? next : best));
  return (sides.find(({ room, need }) => room - MENU_GAP >= need) ?? roomiest).side;
}
