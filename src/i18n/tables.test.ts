import { describe, expect, it } from 'vitest';
import settledTexts from '#tests/support/settledTexts.json';
import { languageCodes } from './codes';
import { strings_json_cn as source } from './JSON/strings_json_cn';
import { loadLanguagePack } from './loader';
import { sessionLanguageStrings } from './sessionStrings';

const settled: Readonly<Record<string, Readonly<Record<string, string>>>> = settledTexts;
const shownInRows = [
  '弹窗_行程校准提示文本',
  '弹窗_读取设备配置提示文本',
  '移动修正提示文本',
  '设备搜索中',
] as const;

describe.each(languageCodes)('table %s', async (code) => {
  const pack = await loadLanguagePack(code);

  it('has a text for every key, in the common order', () => {
    expect(Object.keys(pack)).toEqual(Object.keys(source));
    expect(Object.keys(pack).filter((key) => !pack[key]?.trim())).toEqual([]);
  });

  it('is written in its own language and keeps settled wording', () => {
    const mayHoldHan = ['cn', 'tw', 'jp'].includes(code);
    expect(Object.values(pack).filter((text) => !mayHoldHan && /\p{Script=Han}/u.test(text))).toEqual([]);
    expect(pack).toMatchObject(settled[code] ?? {});
    expect(pack).toMatchObject(sessionLanguageStrings(code));
  });

  it('keeps the form that views rely on', () => {
    expect(pack['50']).toMatch(/^ (50|۵۰|٥٠) $/);
    // `wirelessWriteNotice` shows the fourth line without its number.
    expect(pack['弹窗_屏幕设置画板提示文本']?.split('\n')[3]).toMatch(/^4\. ?\S/);
    for (const key of shownInRows) {
      expect(pack[key]?.split('\n'), key).toHaveLength(source[key].split('\n').length);
    }
    // These are tabs of one page, which uses their texts as React keys.
    expect(new Set([pack.行程设置, pack.轴体设置, pack.模拟测试]).size).toBe(3);
    // New macros are named after this text, such as "New Macro1": keep it free of special characters.
    expect(pack.新的宏).not.toMatch(/[\\^$.*+?()[\]{}|]/);
  });
});
