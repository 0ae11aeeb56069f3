import { expect, it } from 'vitest';
import type { KeyConfig } from '#keys/keyConfigs';
import type { SharedConfig } from './sharedConfig';
import { appliedLayer } from './switchSettings';

it('the tap of a hold/tap key is not lost to its hold on a keyboard that has no such keys', () => {
  const combo = (original: number, skey: number, key: number): KeyConfig => ({
    type: 'combo',
    index: 0,
    original,
    skey,
    key,
    key2: 0,
  });
  const [holdShift, remapped] = [combo(22, 225, 0), combo(4, 0, 5)];
  const limits = {
    travel: [0.1, 4],
    deadZone: [0, 1],
    rapidTrigger: [0.1, 2],
    plain: { type: '行程设置', 行程按下: 2, 行程抬起: 2, 死区: 0, 顶部死区: 0 },
  } as const;
  const config: SharedConfig = {
    name: '',
    fn: false,
    isShared: false,
    hasUpload: false,
    needDelete: false,
    value: [holdShift, remapped],
    magnetismModes: [{ original: 22, index: 0, mode: 'normal', option: 'mt' }],
  };
  expect(appliedLayer(config, [], limits).configs).toEqual([remapped]);
});
