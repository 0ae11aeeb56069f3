import type { SvgTemplateRecord } from '#ui/artwork/templateRecord';
import { bindTemplates } from '#ui/kit/runtime/templateComponent';

const keys = ['KeyA', 'KeyS', 'AudioVolumeDown', 'AudioVolumeMute', 'AudioVolumeUp'];
const ids = Object.fromEntries(keys.map((key) => [key, 'g']));

const faces = keys
  .map(
    (key, index) => `<g id="#${key}"><rect id="fill" x="${index * 46}" y="60" width="40" height="40"/></g>`,
  )
  .join('');
/** The knob's three zones, not from left to right: the application has to sort them by position. */
const zones = [17, 0, 35].map((x) => `<rect width="17" height="52" transform="translate(${x} 0)"/>`).join('');

const state = (id: string) => `<svg id="${id}" width="230" height="100"><g>${faces}</g></svg>`;

/** A drawing of two keys and a knob, in the format for keyboard models with a drawing of their own. */
export const smallBoard = bindTemplates({
  KeyboardSmall: {
    type: 'svg',
    str: `<svg width="230" height="100" xmlns="http://www.w3.org/2000/svg"><defs>${zones}</defs>${state('default')}${state('calibration')}</svg>`,
    id: { default: ids, calibration: ids },
  } satisfies SvgTemplateRecord,
}).KeyboardSmall;
