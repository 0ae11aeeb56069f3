/*
 * Checks the artwork templates against a hand-written table of their names, sizes, states,
 * elements and colours. Each row of `designs` is expanded into one case per template name, and
 * each case compares the row with what the inspection helpers read from the markup. Two further
 * tests compare drawings with each other: pictograms in a large sprite must differ, while the
 * states of one icon must share their shapes. Adding, renaming or recolouring a template therefore
 * means editing the table too.
 */
import { describe, expect, it } from 'vitest';
import { artworkFamilies } from '#tests/support/artwork';
import { describeStates, inspectTemplate } from '#tests/support/inspectTemplate';
import type { SvgTemplateRecord } from './templateRecord';

/**
 * State ids separated by spaces, in the order in which the templates list them. The order counts,
 * because the states are compared as arrays.
 */
const pages =
  '键盘设置 Fn层设置 宏编辑 屏幕设置 灯光设置 社区共享 个人中心 更多 耳机设置 高级模式 改键设置 DPI设置 性能设置 本地配置 游戏 配置中心 场景预设 指针设置 灯光协同';
const modes = '舒适模式 灵敏模式 自定义模式 游戏模式';
const functions =
  'fn 上一曲 下一曲 播放暂停 停止 静音 音量加 音量减 播放器 计算器 邮件 我的电脑 搜索 主页 亮度加 亮度减 刷新 放大 缩小 麦克风开关 鼠标右键 鼠标左键 鼠标滚轮点击 鼠标前进 鼠标后退 鼠标滚轮向上 鼠标滚轮向下 选择照片 加帧 减帧 复制上一帧 撤回 恢复 清空当前帧 删除所有帧 画笔 画笔颜色 橡皮擦 按键层切换 枪械切换加 枪械切换减 枪械切换循环 DPI加 DPI减 DPI Profile加 Profile减 右键瞬狙 倒计时';
/**
 * Writes one expected state per id, all with the same colours: `every('a b', 'FFFFFF')` gives `a:
 * FFFFFF` and `b: FFFFFF`.
 */
const every = (ids: string, colours: string) => ids.split(' ').map((id) => `${id}: ${colours}`);

/**
 * The templates that widgets and pages rely on: name (one template for each word in braces), size in pixels, then the
 * states in order, each with its elements and with its colours in drawing order.
 */
const designs: [names: string, size: string, ...states: string[]][] = [
  ['iconButton_ColorPickerPen', '24', 'default: 989898', 'press: 989898', 'hover: 74EBD5'],
  ['iconButton_恢复出厂', '16', 'default: 989898', 'press: 989898', 'hover: 74EBD5'],
  ['iconButton_小问号', '16', 'default: D5D5D5', 'press: D5D5D5', 'hover: 74EBD5'],
  [
    'iconButton_{写入,分享,分享编辑,删除,宏编辑,操作,问号}',
    '24',
    'default: 989898',
    'hover: 74EBD5',
    'press: 989898',
  ],
  ['iconButton_{保存,添加}', '32', 'default: FFFFFF', 'hover: 74EBD5', 'press: FFFFFF'],
  ['iconButton_停止录制', '32', 'default: FF5555', 'hover: 74EBD5', 'press: FF5555'],
  ['iconButton_{开始录制,清空}', '32', 'default: FFFFFF', 'press: FFFFFF', 'hover: 74EBD5'],
  ['iconButton_添加宏', '32', 'hover: 74EBD5 9FACE6', 'press: FFFFFF', 'default: FFFFFF'],
  ['iconButton_热门', '32', 'default: FFFFFF', 'press: FFFFFF', 'hover: 74EBD5 9FACE6'],
  ['iconButton_编辑', '24', 'hover: 74EBD5', 'press: 74EBD5', 'default: 989898'],
  ['iconButton_同步', '24', 'default: 989898', 'hover: 74EBD5', 'press: 74EBD5'],
  ['iconButton_返回', '24', 'default: 3E3E3E', 'hover: 74EBD5', 'press: 74EBD5'],
  ['icon_{键盘,鼠标,耳机}{usb,bt,wifi}', '48', 'off: 989898', 'on: 74EBD5'],
  ['icon_赞', '30', 'off: 989898', 'on: 74EBD5'],
  ['icon_踩', '30', 'off: 989898', 'on: 71A4F1'],
  ['icon_同步', '16', 'default: 989898', 'press: 989898', 'hover: 74EBD5'],
  ['icon_macro_mouse', '32', ...every('鼠标右键 鼠标左键 鼠标滚轮点击 鼠标前进 鼠标后退', 'FFFFFF 3E3E3E')],
  ['wirelessIcon', '32', 'bt: FFFFFF', 'wifi: F9F9F9'],
  [
    'batteryIcon',
    '32',
    'EQ_0: FE4545',
    ...every('EQ_20 EQ_40 EQ_60 EQ_80 EQ_100', 'F9F9F9 74EBD5'),
    ...every('ico_leaf ico_leaf_full_charge', '74EBD5'),
  ],
  [
    'menu_侧边导航栏',
    '265×50',
    'default text icon: F9F9F9 FFFFFF',
    'current text icon: 74EBD5 3E3E3E',
    'hover text icon: 71A4F1 FFFFFF',
    'current_hover text icon: 71A4F1 FFFFFF',
  ],
  ['menu_侧边导航栏_icon_default', '24', ...every(pages, 'FFFFFF')],
  ['menu_侧边导航栏_icon_current', '24', ...every(pages, '3E3E3E')],
  [
    'menu_模式',
    '116×40',
    'current icon text: 74EBD5 3E3E3E',
    'current_hover icon text: 71A4F1 FFFFFF',
    'default icon text: 989898',
    'hover icon text: 989898',
  ],
  ['menu_模式_icon_default', '24', ...every(modes, '989898')],
  ['menu_模式_icon_current', '24', ...every(modes, '3E3E3E')],
  ['menu_模式_icon_current_hover', '24', ...every(modes, 'FFFFFF')],
  ['menu_dropdown_square', '42', 'default title: F9F9F9 3E3E3E', 'hover title: 74EBD5 3E3E3E'],
  ['dropDownButton_layerSelection', '42', 'default title: 74EBD5 3E3E3E'],
  ['dropDownButton_语言切换', '138×24', 'default title: 3E3E3E', 'current title: 74EBD5'],
  ['特殊按键_default', '32', ...every(functions, '989898')],
  ['特殊按键_hover', '32', ...every(functions, '3E3E3E')],
  ['特殊按键_current', '32', ...every(functions, '74EBD5')],
  ['switch', '51×31', 'on: 74EBD5 FFFFFF 000000', 'off: D5D5D5 FFFFFF 000000'],
  ['radioButton', '15', 'selected: 74EBD5 FFFFFF', 'default: F0F0F0', 'disable: D5D5D5'],
  [
    'colorPicker',
    '44',
    'hover fill: D5D5D5 74EBD5',
    'default fill: F9F9F9 74EBD5',
    'press fill: D5D5D5 74EBD5',
  ],
  ['tab_主标签页', '', 'current text underline: FFF 3E3E3E 74EBD5 9FACE6', 'default text underline: 989898'],
  [
    'tab_二级标签页_黑底白字',
    '90×38',
    'current text_cn text_en: 74EBD5 9FACE6 D5D5D5',
    'hover text_cn text_en: 74EBD5 FFFFFF 989898',
    'default text_cn text_en: FFFFFF 989898',
  ],
  [
    'tab_二级标签页_白底黑字',
    '90×38',
    'current text_cn text_en: 74EBD5 9FACE6 D5D5D5',
    'hover text_cn text_en: 74EBD5 3E3E3E 989898',
    'default text_cn text_en: 989898',
  ],
  ['数字标签', '', 'hover: 71A4F1 FFFFFF', 'current: 74EBD5 FFFFFF', 'default: F9F9F9 989898'],
  [
    '普通',
    '',
    'default title: 74EBD5 3E3E3E',
    'hover title: 58BAA8 3E3E3E',
    'current title: 74EBD5 3E3E3E',
    'disable title: D5D5D5 F9F9F9',
  ],
  ['取消', '', 'default title: D5D5D5 FFFFFF', 'press title: D5D5D5 FFFFFF', 'hover title: 989898 FFFFFF'],
  ['取消_蓝', '', 'default title: 71A4F1 FFFFFF', 'press title: 71A4F1 FFFFFF', 'hover title: 5582C7 FFFFFF'],
  [
    '确认',
    '',
    'default title: 74EBD5 3E3E3E',
    'hover title: 58BAA8 3E3E3E',
    'press title: 74EBD5 3E3E3E',
    'disable title: D5D5D5 F9F9F9',
  ],
  [
    '预览动画',
    '',
    'default title: 74EBD5 3E3E3E',
    'press title: 74EBD5 3E3E3E',
    'disable title: D5D5D5 F9F9F9',
    'hover title: 58BAA8 3E3E3E',
  ],
  [
    '{拖选,拖选_宽}',
    '',
    'default title: F9F9F9 989898',
    'hover title: 71A4F1 FFFFFF',
    'current_hover title: 71A4F1 FFFFFF',
    'current title: 74EBD5 3E3E3E',
  ],
  ['{一级标题栏_current,正文内容,辅助内容,小标题}', '', 'default title: 3E3E3E'],
  ['{二级标题栏,左侧菜单栏标题,设备型号,正文内容_黑底白字}', '', 'default title: FFFFFF'],
  ['一级标题栏_default', '', 'default title: 989898'],
  ['一级标题栏_高亮', '', 'default title: 74EBD5'],
  ['提示文本', '', 'default title: FF5555'],
];

/**
 * Replaces the first pair of braces by each of its words and calls itself for the rest.
 * `icon_{键盘,鼠标,耳机}{usb,bt,wifi}` first becomes three names that still end in `{usb,bt,wifi}`, then
 * nine plain ones. A name without braces doesn't match, so `all` is undefined and the name comes
 * back alone, which ends the recursion.
 */
function expand(names: string): string[] {
  const [all, before, words, after] = /^(.*?)\{(.*?)\}(.*)$/.exec(names) ?? [];
  return all ? words!.split(',').flatMap((word) => expand(`${before}${word}${after}`)) : [names];
}

/**
 * Merges the families into one flat record. A name must be unique across families, since a later
 * family would replace an earlier one's template here.
 */
const records = Object.assign({}, ...Object.values(artworkFamilies)) as Record<string, SvgTemplateRecord>;
/**
 * All names from one row share its size and states, so a template that differs in just the order
 * of its states needs a row of its own.
 */
const cases = designs.flatMap(([names, size, ...states]) =>
  expand(names).map((name) => ({ name, size, states })),
);

describe('templates', () => {
  it('are all designed', () => {
    // Compares in both directions: a template without a row fails, and so does a row without a
    // template or a name that is listed twice. Sorting makes the order of the rows irrelevant.
    expect(cases.map(({ name }) => name).sort()).toEqual(Object.keys(records).sort());
  });

  it.each(cases)('$name', ({ name, size, states }) => {
    const template = records[name]!;
    const reading = inspectTemplate(template);
    // Covers the order of the states as well as their elements and colours.
    expect(describeStates(template)).toEqual(states);
    // A single number means a square, so `24` expects `24×24`, while `90×38` is taken as it is. An
    // empty size, as in the rows for HTML templates, expects that no size is found at all.
    expect(reading.sizes).toEqual(size ? [size.includes('×') ? size : `${size}×${size}`] : []);
    expect(reading.faults).toEqual([]);
    // `record.id`, which the runtime reads, must list the same states and elements as the markup.
    const index = Object.entries(template.id).map(([state, elements]) => [state, Object.keys(elements)]);
    // Both sides become lists of pairs, because comparing objects would ignore the order of their
    // keys.
    expect(index).toEqual(Object.entries(reading.states).map(([state, { elements }]) => [state, elements]));
  });

  it('draw no two pictograms of a sprite alike', () => {
    // More than 15 states marks a sprite: the two sets of page icons, with 19 each, and the three
    // sets of function icons. The next largest template, `batteryIcon`, has 8.
    const sprites = Object.entries(records).filter(([, { id }]) => Object.keys(id).length > 15);
    // Guards the filter: if it matched fewer templates, the loop below would pass without checking
    // them.
    expect(sprites).toHaveLength(5);
    for (const [name, { str }] of sprites) {
      // Cuts the markup at the start of each drawing, and `slice(1)` drops what precedes the first
      // one. The separator swallows the id, which would otherwise make any two drawings differ.
      const drawings = str.split(/<svg id="[^"]*"/).slice(1);
      // A set keeps equal strings once, so it is smaller than the list as soon as two pictograms
      // are the same.
      expect(new Set(drawings).size, name).toBe(drawings.length);
    }
  });

  it('show the same drawing in every state of an icon', () => {
    const icons = { ...artworkFamilies['iconButtons'] };
    for (const [name, { str, id }] of Object.entries(icons)) {
      // Splits as above, then drops everything from `<defs>` to the end of the drawing. Some
      // states are painted with a gradient and others with a plain colour, and such definitions
      // aren't part of the shape.
      const drawings = str
        .split(/<svg id="[^"]*"/)
        .slice(1)
        .map((text) => text.replace(/<defs>.*/s, ''));
      // Keeps only the attributes that make up the shape, so colours may differ. The space before
      // the name stops `d` from matching the end of `id`.
      const shapes = drawings.map((text) => text.match(/ (d|stroke-width|transform)="[^"]*"/g));
      // `String` turns each list of matches into text, because a set would treat two arrays with
      // equal contents as different.
      expect(new Set(shapes.map(String)).size, `${name} in ${Object.keys(id)}`).toBe(1);
    }
  });
});
