import type { Rectangle, Size } from 'electron';

export const baseSize: Size = { width: 1595, height: 830 };

/** The base size, scaled down where it would fill more than three quarters of the display's height. */
function scaledSize(displayHeight: number): Size {
  const scale = Math.min(1, Math.round(0.75 * displayHeight) / baseSize.height);
  return { width: baseSize.width * scale, height: baseSize.height * scale };
}

export function defaultSize(displayHeight: number): Size {
  const { width, height } = scaledSize(displayHeight);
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

/** The default size in the middle of a work area that may belong to another display than the height. */
export function defaultBounds(displayHeight: number, workArea: Rectangle): Rectangle {
  return centred(scaledSize(displayHeight), workArea);
}

/** A window without a frame can fill the screen without the system calling it maximised. */
export function fills(window: Size, workArea: Size): boolean {
  return Math.abs(window.width - workArea.width) <= 2 && Math.abs(window.height - workArea.height) <= 2;
}
