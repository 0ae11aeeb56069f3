/*
 * Checks which tabs `lightTabs` returns for different lights, device types and services.
 */
import { expect, it } from 'vitest';
import {
  keyboardLight as lightLayout,
  keyboardSideLight as sideLightLayout,
} from '#devices/catalogue/lightCapabilities';
import { lightTabs } from './lightTabs';

// Each row holds the title, the device, whether the services run, and the expected tabs. They are
// joined with spaces, so their order counts too.
it.each([
  ['both lights', { lightLayout, sideLightLayout }, true, '灯光 灯光编辑 灯带 我的作品'],
  ['a main light, without the services', { lightLayout }, false, '灯光 灯光编辑'],
  ['a side light alone', { sideLightLayout }, true, '灯带'],
  ['no light', {}, true, '我的作品'],
  ['the light of a mouse', { type: 'mouse', lightLayout }, true, '灯光'],
] as const)('has the tabs for %s', (_, device, hasServices, tabs) => {
  expect(lightTabs(device, hasServices).join(' ')).toBe(tabs);
});
