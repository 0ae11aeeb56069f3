import { expect, it } from 'vitest';
import { delayRule, positionRule } from './typing';

const rules = { delay: delayRule, position: positionRule };

it.each([
  ['delay', '', '', 1],
  ['delay', '0', '1', 1],
  ['delay', '-1a2', '12', 12],
  ['delay', '65536', '65535', 65535],
  ['position', '-', '-', 0],
  ['position', 'x', '', 0],
  ['position', '200', '127', 127],
  ['position', '-200', '-127', -127],
  ['position', '1-2', '12', 12],
  ['position', '-1-2', '-1', -1],
] as const)('a %s typed as "%s" shows "%s" and is %i', (kind, text, shown, value) => {
  const rule = rules[kind];
  expect([rule.typed(text), rule.value(rule.typed(text))]).toEqual([shown, value]);
});
