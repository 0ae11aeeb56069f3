/*
 * Applies small configurations to a keyboard and checks the three parts that `appliedLayer` keeps
 * consistent: ordinary key changes, switch settings and the actions of advanced keys. Most cases
 * leave something out, since the rules differ for what is missing: it may keep the current value,
 * become the key's own action, or make the whole setting stay as it is.
 */
import { expect, it } from 'vitest';
import { type KeyConfig, noAction, ownAction } from '#keys/keyConfigs';
import type { MagnetismOption } from '#keys/magnetism';
import type { SharedConfig } from './sharedConfig';
import { appliedLayer } from './switchSettings';

const plain = { type: '行程设置', 行程按下: 2, 行程抬起: 2, 死区: 0, 顶部死区: 0 } as const;
const limits = {
  travel: [0.1, 3.3],
  deadZone: [0, 1],
  rapidTrigger: [0.1, 2],
  defaultRapidTrigger: 0.3,
  step: 0.01,
  plain,
} as const;
const configOf = (parts: Partial<SharedConfig>): SharedConfig => ({
  name: '',
  fn: false,
  isShared: false,
  hasUpload: false,
  needDelete: false,
  ...parts,
});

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
  // `value` also lists the first action of an advanced key, here Shift for holding key 22. Taken
  // as an ordinary change, it would replace what the key types when tapped.
  const config = configOf({
    value: [holdShift, remapped],
    magnetismModes: [{ original: 22, index: 0, mode: 'normal', option: 'mt' }],
  });
  // No current settings means no magnetic keys, so only the configuration's own modes can tell
  // that key 22 has to be left out.
  expect(appliedLayer(config, [], limits).configs).toEqual([remapped]);
});

// The advanced key is key 4. In the first case only key 5 has an entry, and a single sub-layer is
// not filled up. In the last, own actions are added to the other three sub-layers, but "tgl_dots"
// uses only the first, where the action is "none".
it.each<[string, KeyConfig[][], MagnetismOption?]>([
  ['one sub-layer', [[noAction({ original: 5, index: 0 })]]],
  ['four empty ones', [[], [], [], []]],
  ['none that is known here', [[noAction({ original: 4, index: 0 })], [], [], []], 'tgl_dots'],
])(
  'an advanced key that comes without its actions leaves the key alone: %s',
  (_, subLayers, option = 'dks') => {
    // Rapid trigger is on here but not in the mode, so applying the mode would turn it off and set
    // both travels to 0.
    const setting = {
      按键: 'KeyA',
      轴体: '高特',
      行程设置: plain,
      RT: true,
      rt按下: 0.5,
      rt抬起: 0.5,
    } as const;
    const config = configOf({
      configValuesForAllSonProfiles: subLayers,
      magnetismModes: [{ original: 4, index: 0, mode: 'normal', option }],
    });
    expect(appliedLayer(config, [setting], limits).settings).toEqual([setting]);
  },
);

it('where four sub-layers list their changes, an advanced key keeps its own action on those that leave it out', () => {
  const key = (original: number) => ({ original, index: 0, mode: 'normal' }) as const;
  const [a, b, c] = [key(4), key(5), key(6)];
  const hold = { ...ownAction(a), key: 224 };
  const config = configOf({
    configValuesForAllSonProfiles: [[hold], [noAction(c)], [], []],
    magnetismModes: [
      { ...a, option: 'mt' },
      { ...b, option: 'tgl_dots' },
      { ...c, option: 'dks', triggerModes: [1, 2, 3, 0] },
    ],
  });
  const current = ['KeyA', 'KeyB', 'KeyC'].map((按键) => ({
    按键,
    轴体: '高特',
    行程设置: plain,
    RT: false,
    rt按下: 0,
    rt抬起: 0,
  }));
  // Key 4 lists only its hold, so its tap becomes its own action. Key 5 is listed nowhere and gets
  // its own action too. Key 6 keeps the explicit "no action" of the second sub-layer.
  expect(appliedLayer(config, current, limits).settings.map(({ 行程设置 }) => 行程设置)).toMatchObject([
    { 按住_改键: hold, 单击_改键: ownAction(a) },
    { 改键: ownAction(b) },
    {
      修改按键: [
        { 改键: ownAction(c), 动态行程: [1, 0, 0, 0] },
        { 改键: noAction(c) },
        { 改键: ownAction(c), 动态行程: [3, 0, 0, 0] },
        { 改键: ownAction(c) },
      ],
    },
  ]);
});

it('a key of a deeper keyboard still triggers above its dead zone, and one without a top dead zone brings none', () => {
  const mode = {
    original: 4,
    index: 0,
    mode: 'normal',
    option: 'normal',
    travel: 3.8,
    deadZoneTravel: 0.301,
  } as const;
  const current = { 按键: 'KeyA', 轴体: '高特', 行程设置: plain, RT: false, rt按下: 0, rt抬起: 0 } as const;
  const { settings } = appliedLayer(configOf({ magnetismModes: [mode] }), [current], limits);
  // The dead zone is rounded to 0.3, which leaves 3.3 - 0.3 = 3 of the travel, so 3.8 becomes 3.
  // The missing lift travel stays at 2, and the top dead zone at 0 instead of the default 0.3.
  expect(settings[0]?.行程设置).toEqual({ ...plain, 行程按下: 3, 行程抬起: 2, 死区: 0.3 });
});
