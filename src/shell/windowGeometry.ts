import type { Rectangle, Size } from 'electron';

export const baseSize: Size = { width: 1595, height: 830 };

/**
 * The base size, scaled down where it would fill more than three quarters of the display's height. On a display that is
 * narrow for its height, the buttons of the window would still lie outside.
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

/** The default size in the middle of a work area that may belong to another display. */
export function defaultBounds(display: Size, workArea: Rectangle): Rectangle {
  return centred(scaledSize(display), workArea);
}

/** A window without a frame can fill the screen without the system calling it maximised. */
export function fills(window: Size, workArea: Size): boolean {
  return Math.abs(window.width - workArea.width) <= 2 && Math.abs(window.height - workArea.height) <= 2;
}

/** Whether more of a window than a sliver lies in a work area. */
export function isWithinReach(window: Rectangle, area: Rectangle): boolean {
  const width = Math.min(window.x + window.width, area.x + area.width) - Math.max(window.x, area.x);
  const height = Math.min(window.y + window.height, area.y + area.height) - Math.max(window.y, area.y);
  return Math.min(width, height) > 20;
}
