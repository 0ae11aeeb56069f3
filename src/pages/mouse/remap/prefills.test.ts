/*
 * Checks how saved button actions turn into the choices that the remapping tabs start with, and
 * which functions a model offers. Two small builders make configurations for one button, so that
 * table rows differ only in its action.
 */
import { expect, it } from 'vitest';
import { FunctionKeyCodes, type KeyActionCode, MouseKey } from '#keys/actionCodes';
import type { KeyConfig } from '#keys/keyConfigs';
import { offeredFunctions } from './offeredFunctions';
import { fireChoiceOf, functionChoiceOf } from './prefills';

const button = { original: MouseKey.Back, index: 0 };
const named = (key: string, value?: KeyActionCode): KeyConfig => ({
  type: 'ConfigFunction',
  ...button,
  key,
  value,
});
const clicking = (key: MouseKey): KeyConfig => ({ type: 'ConfigMouse', ...button, key });

// The expected order is that of the returned fields: key, mouse button, 间隔, 次数. [11, 4, 20, 3]
// holds code 4, which gives KeyA, then 20 and 3.
it.each([
  ['a key', named('火力', [11, 4, 20, 3]), ['KeyA', null, 20, 3]],
  ['a mouse button', named('火力', [11, 241, 1, 255]), [null, MouseKey.Right, 1, 255]],
  ['nothing known', named('火力', [11, 0, 9, 9]), [null, null, 9, 9]],
  ['a recoil toggle', named('开关压枪(持续)', [22, 6, 255, 0]), [null, null, 50, 50]],
  ['no action', undefined, [null, null, 50, 50]],
])('the fire key starts from %s', (_, config, expected) => {
  expect(Object.values(fireChoiceOf(config))).toEqual(expected);
});

/**
 * Without options, the model has neither guns nor countdown, which is why 枪械切换加 gives null below.
 */
const names = (options = {}) => offeredFunctions(options).map(({ name }) => name);

it.each([
  [named('静音'), ['静音', null]],
  [named('枪械切换加'), [null, null]],
  [clicking(MouseKey.SCROLLUP), [null, MouseKey.SCROLLUP]],
  [clicking(MouseKey.DPI_INC), ['dpi+', null]],
  [clicking(MouseKey.PAIR), [null, null]],
])('the function tab starts from %j', (config, expected) => {
  expect(functionChoiceOf(config, names())).toEqual(expected);
});

it('guns and countdown are offered by model, and every function has an action', () => {
  const all = names({ isCountDown: true, hasRecoilControl: true });
  expect(all.filter((name) => !names().includes(name))).toEqual([
    '倒计时',
    '枪械切换加',
    '枪械切换减',
    '枪械切换(循环)',
  ]);
  // A name without an entry is caught too, as undefined is not 4.
  expect(all.filter((name) => FunctionKeyCodes[name]?.length !== 4)).toEqual([]);
});
