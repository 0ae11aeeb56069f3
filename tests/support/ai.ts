/*
 * Builds small inputs for tests of AI light effects and gives access to the page's own functions
 * for them.
 */
import type { JSHandle, Page } from 'playwright-core';
import type { CanvasRequest, KeyBox } from '#pages/light/ai/sandbox/types';
import type * as Ai from './inPage/ai';

/**
 * Nothing is derived: a box given only `x: 40` keeps `centerX` 0.
 */
export const keyBox = (key: string, fields: Partial<KeyBox>): KeyBox => ({
  ...{ key, x: 0, y: 0, width: 34, height: 34, centerX: 0, centerY: 0, nx: 0, ny: 0 },
  ...fields,
});

/**
 * Fields replace defaults whole, so another `layout` needs matching `rows` and `columns` passed
 * along.
 */
export const canvasRequest = (javascript: string, fields: Partial<CanvasRequest> = {}): CanvasRequest => ({
  javascript,
  requestedMode: 'dynamic',
  defaultColor: 0,
  maxFrames: 255,
  rows: 1,
  columns: 2,
  renderWidth: 4,
  renderHeight: 2,
  downsampleAlgorithm: 'area_gamma',
  layout: [keyBox('KeyA', { nx: 0 }), keyBox('KeyS', { nx: 1 })],
  ...fields,
});

/** Returns the page's functions for the sandbox, effect generation and saved AI works. */
export const aiOf = (page: Page): Promise<JSHandle<typeof Ai>> =>
  page.evaluateHandle((): Promise<typeof Ai> => Reflect.get(window, 'loadAi')());
