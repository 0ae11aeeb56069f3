/*
 * Checks the templates through the markup they produce, not through the functions that draw them.
 * The templates are merged into one lookup by name, which both groups of tests read. The first
 * group compares sizes, element ids and colours with a table, then looks for differences between
 * the states of each template. The second group takes the key rectangles out of the keyboard
 * pictures with regular expressions, so it depends on the order of tags and attributes in that
 * markup.
 */
import { describe, expect, it } from 'vitest';
import { keyboard83Templates } from '#tests/support/artwork';
import { describeStates, inspectTemplate } from '#tests/support/inspectTemplate';
import type { SvgTemplateRecord } from '#ui/artwork/templateRecord';
import { keyCellTemplates } from './cells';
import { keyBoxTemplates } from './keyBoxes';
import { macroCellTemplates } from './macroCells';
import { pressTestTemplates } from './pressTest';

const records: Readonly<Record<string, SvgTemplateRecord>> = {
  ...keyCellTemplates,
  ...macroCellTemplates,
  ...keyBoxTemplates,
  ...pressTestTemplates,
  ...keyboard83Templates,
};

/** After name and size: states with the ids of their elements and the colours that the widgets rely on. */
const designs: [name: string, size: string, ...states: string[]][] = [
  ['cell_磁轴_下压_自定义值', '80×80', 'default text: 3E3E3E 74EBD5', 'hover text: 3E3E3E 74EBD5'],
  ['cell_磁轴_抬起_自定义值', '80×80', 'press text: 3E3E3E 74EBD5'],
  ['cell_磁轴_下压_最大值', '80×80', 'default text: 3E3E3E 71A4F1'],
  ['cell_磁轴_抬起_最大值', '80×80', 'default text: 3E3E3E 71A4F1'],
  ['cell_高级键', '118×122', 'default text: FFFFFF D5D5D5 3E3E3E', 'hover text: D5D5D5 989898 3E3E3E'],
  ['cell_动态键程功能按键', '120×38', 'unselected title: FFFFFF D5D5D5', 'selected title: FFFFFF 74EBD5'],
  ['cell_基本字符', '', 'press text: 74EBD5 3E3E3E', 'hover text: 74EBD5 FFFFFF'],
  [
    'cell_磁轴轴体',
    '81×110',
    'press fill number name: CFCFCF 58BAA8 3E3E3E',
    'hover fill number name: CFCFCF 3E3E3E 74EBD5',
  ],
  ['cell_高级键_按住', '80×80', 'default title: 3E3E3E 74EBD5'],
  ['cell_高级键_SnapKey_按键2', '80×80', 'default title: 3E3E3E 71A4F1'],
  [
    'cell_macro_按键',
    '70×70',
    'default title dn up: 74EBD5 3E3E3E',
    'hover title dn up: 74EBD5 3E3E3E FFFFFF',
  ],
  ['cell_macro_按键_鼠标', '70×70', 'default icon_macro_mouse dn up: 74EBD5 FFFFFF 3E3E3E'],
  ['cell_macro_延迟', '70×70', 'default title: F9F9F9 3E3E3E D5D5D5'],
  ['cell_macro_坐标', '70×70', 'default text_x text_y: 74EBD5 3E3E3E 58BAA8'],
  ['KnobRectLeft_KeyMappings_RT', '17×52', 'selected knobRect: 3E3E3E FFFFFF FE4545'],
  ['KnobRectMiddle_KeyMappings_RT', '18×52', 'changed knobRect: 575757 FFFFFF 74EBD5'],
  ['KnobRectRight_KeyMappings_RT', '17×52', 'invalid knobRect: 989898 FFFFFF FE4545'],
  ['按压测试图_带刻度', '79×177'],
  ['按压测试图2', '187×178'],
];

describe('key cap templates', () => {
  // An empty size in the table means that no size at all may be reported, as for `cell_基本字符`. The
  // listed states only have to be among those found: a template may have more, and a row without
  // states checks the size alone.
  it.each(designs)('%s', (name, size, ...states) => {
    const template = records[name]!;
    expect(inspectTemplate(template).sizes).toEqual(size ? [size] : []);
    expect(describeStates(template)).toEqual(expect.arrayContaining(states));
  });

  // Joins each state's element list into one string; a single distinct string means that all
  // states agree. The name is passed as a message because one test loops over all templates and a
  // failure wouldn't tell which one it was.
  it('hold every element in every state', () => {
    for (const [name, template] of Object.entries(records)) {
      const { states, faults } = inspectTemplate(template);
      expect(faults, name).toEqual([]);
      const sets = Object.values(states).map(({ elements }) => elements.join(' '));
      expect(new Set(sets).size, name).toBe(1);
    }
  });

  // The lazy match ends at the first rectangle after `<defs>`. It must have the full 18×52 size of
  // the zone and no other attribute, so an added x or y fails too.
  it('begin a knob zone’s definitions with its hit area', () => {
    const { str } = keyBoxTemplates.KnobRectMiddle_KeyMappings_RT;
    expect(str.match(/<defs>.*?<rect [^>]*>/)?.[0]).toMatch(/<rect width="18" height="52">$/);
  });
});

describe('pictures of whole keyboards', () => {
  /** Position and size of each key's face, which is the first rectangle in the key's group. */
  function faces(template: SvgTemplateRecord, state: string) {
    // The lookahead splits before each state's opening tag and keeps the tag in the part. The
    // closing quote in the search keeps `current` from also finding `current_hover`. An unknown
    // state gives an empty string and thus no faces.
    const layer =
      template.str.split(/(?=<svg id=")/).find((text) => text.startsWith(`<svg id="${state}"`)) ?? '';
    // The rectangle has to follow the group's tag directly, so the outline of the `current` states
    // isn't taken for a face. The knob's group is skipped because its id has no `#`.
    const groups = layer.matchAll(/<g id="#(\w+)"[^>]*><rect([^>]*)>/g);
    return Object.fromEntries(
      [...groups].map(([, code, attributes = '']) => {
        // The space before the name keeps `x` from matching inside `rx`. A missing attribute reads
        // as `-`, which is what `Escape` gets, since an x of 0 isn't written.
        const read = (name: string) => new RegExp(` ${name}="([^"]*)"`).exec(attributes)?.[1] ?? '-';
        return [code!, ['x', 'y', 'width', 'height'].map(read).join(' ')];
      }),
    );
  }

  // These are the enlarged faces: a key 40 px wide in the layout is 42 here. `Enter` spans two
  // rows, 46 + 42 = 88.
  it.each([
    [
      'Keyboard_83_TurkishQ_LightSettings',
      '773×299',
      {
        Escape: '- 10 42 42',
        F12: '593 10 42 42',
        Backspace: '598 65 96 42',
        Enter: '630 111 64 88',
        PageDown: '726 157 42 42',
        ShiftRight: '560 203 100 42',
        ArrowUp: '672 211 42 42',
        Space: '162 249 314 42',
        ControlRight: '572 249 42 42',
        ArrowRight: '718 257 42 42',
      },
    ],
    [
      'Keyboard_83_tovenQX518_LightSettings',
      '753×294',
      {
        F5: '252 5 42 42',
        Delete: '644 5 42 42',
        Enter: '630 106 56 88',
        PageUp: '706 152 42 42',
        IntlRo: '584 152 42 42',
        ShiftLeft: '- 198 50 42',
        ShiftRight: '560 198 80 42',
        AltRight: '460 244 42 42',
        ArrowLeft: '606 252 42 42',
      },
    ],
  ] as const)('%s', (name, size, expected) => {
    const template = records[name]!;
    expect(inspectTemplate(template).sizes).toEqual([size]);
    expect(Object.keys(template.id)).toEqual(['default', 'hover', 'current', 'current_hover', 'disable']);
    const layer = faces(template, 'default');
    expect(layer).toMatchObject(expected);
    // Object keys keep the order of the markup, so this also checks the sorting from last to
    // first. `ArrowRight` is 8 px lower than `ControlRight` but counts as the same row.
    const codes = Object.keys(layer);
    expect([codes.length, codes[0], codes.at(-1)]).toEqual([83, 'ArrowRight', 'Escape']);
    for (const state of Object.keys(template.id)) expect(faces(template, state)).toEqual(layer);
  });
});
