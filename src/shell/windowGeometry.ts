import type { Rectangle, Size } from 'electron';

export const baseSize: Size = { width: 1595, height: 830 };

/**
 * The base size, scaled down to fit the display's width and 75% of its height. Otherwise, the window's buttons could be
 * off-screen.
 */
function scaledSize(display: Size): Size {
  const scale = Math.min(
    1,
    Math.round(0.75 * display.height) / baseSize.height,
    display.width / baseSize.width,
  );
  return { width: baseSize.width * scale, height: baseSize.height * scale };
}

export function defaultSize(display: Size): Size {
  const { width, height } = scaledSize(display);
  return { width: Math.round(width), height: Math.round(height) };
}

export function centred({ width, height }: Size, area: Rectangle): Rectangle {
  return {
    width: Math.round(width),
    height: Math.round(height),
    x: Math.floor(area.x + (area.width - width) / 2),
    y: Math.floor(area.y + (area.height - height) / 2),
  };
}

/** Centres the default size for `display` in `workArea`, which may belong to another display. */
export function defaultBounds(display: Size, workArea: Rectangle): Rectangle {
  return centred(scaledSize(display), workArea);
}

/** Whether a window fills the work area. `isMaximized` may still be false if the window has no frame. */
export function fills(window: Size, workArea: Size): boolean {
  return Math.abs(window.width - workArea.width) <= 2 && Math.abs(window.height - workArea.height) <= 2;
}

/** Whether a window overlaps the work area by more than 20 pixels in both directions, so that the user can reach it. */
export function isWithinReach(window: Rectangle, area: Rectangle): boolean {
  const width = Math.min(window.x + window.width, area.x + area.width) - Math.max(window.x, area.x);
  const height = Math.min(window.y + window.height, area.y + area.height) - Math.max(window.y, area.y);
  return Math.min(width, height) > 20;
}
