/*
 * Tests the text lookup together with the loader, whose table cache it shares. Both modules keep
 * state between calls, such as the loaded tables and the language last requested, so each test
 * starts with `startPage`, which imports them afresh and hands back their exports plus `select`. A
 * test then fills the cache, by hand or through `loadLanguagePack`, and checks what a lookup
 * shows.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

// Without this, the imports in `startPage` would return the same modules again, with the tables
// that an earlier test loaded.
beforeEach(() => vi.resetModules());
// Resetting the modules doesn't remove a mock, so the broken English table of the last test has to
// be unregistered separately.
afterEach(() => vi.doUnmock('./JSON/strings_json_en'));

/** Imports the modules anew, as a page does at its start. The language is Chinese until `select` is called. */
async function startPage() {
  const loader = await import('./loader');
  const text = await import('./text');
  let language = 'cn';
  text.followLanguage(() => language);
  // Only changes what the language function returns; loading starts with the next lookup.
  return { ...loader, ...text, select: (code: string) => void (language = code) };
}

describe('looking up', () => {
  it('shows the entry, else the fallback, else the key', async () => {
    const { getString, anyText, languagePackCache } = await startPage();
    expect(getString('播放暂停')).toBe('播放暂停');
    expect(getString('播放暂停', 'Play')).toBe('Play');
    // Put in by hand, with no `await` since the first lookup, so the load which that lookup
    // started can't interfere.
    languagePackCache.set('cn', { 播放暂停: '播放/暂停', 主页: '' });
    expect(getString('播放暂停', 'Play')).toBe('播放/暂停');
    // An empty entry and an empty fallback both count as missing, which leaves the key.
    expect(getString('主页', '')).toBe('主页');
    // @ts-expect-error: a misspelt key does not compile.
    expect(getString('播放暂亭')).toBe('播放暂亭');
    // Every plain object inherits the first two names, yet they must come back as ordinary text.
    expect(['constructor', 'toString', '<b>x</b>'].map(anyText)).toEqual([
      'constructor',
      'toString',
      '<b>x</b>',
    ]);
  });

  it('joins the parts of a toast without separators', async () => {
    const { toastText, wirelessWriteNotice, loadLanguagePack } = await startPage();
    await loadLanguagePack('cn');
    expect(toastText('请稍候')).toBe('请稍候...');
    // Parts without an entry, here the colon and the number, pass through unchanged.
    expect(toastText(['fn', ':', '3', '(推荐)'])).toBe('Fn:3（推荐）');
    expect(wirelessWriteNotice()).toBe(' 无线模式已关闭上传，支持有线模式写入 GIF 动画和图片。');
  });
});

describe('changing the language', () => {
  it('keeps the shown texts until the new ones are there, and loads them once', async () => {
    const { getString, loadLanguagePack, languagePackCache, select } = await startPage();
    await loadLanguagePack('cn');
    expect(getString('取消')).toBe('取消');
    select('en');
    const imports = vi.spyOn(languagePackCache, 'set');
    // The first redraw requests English; the others find it already requested. Nothing is awaited
    // in the loop, so Chinese must stay.
    for (let redraw = 0; redraw < 3; redraw++) expect(getString('取消')).toBe('取消');
    await vi.waitFor(() => expect(getString('取消')).toBe('Cancel'));
    expect(imports).toHaveBeenCalledOnce();
  });

  it('does not switch to a language that is only loaded', async () => {
    const { getString, loadLanguagePack } = await startPage();
    await loadLanguagePack('cn');
    await loadLanguagePack('en');
    // Lookups go by the language function, which still returns "cn", and not by the latest table
    // in the cache.
    expect(getString('取消')).toBe('取消');
  });
});

describe('loading a table', () => {
  it('answers the same table every time, also to requests that overlap', async () => {
    const { loadLanguagePack, languagePackCache } = await startPage();
    const [first, second] = await Promise.all([loadLanguagePack('en'), loadLanguagePack('en')]);
    expect(second).toBe(first);
    expect(await loadLanguagePack('en')).toBe(first);
    expect([...languagePackCache.keys()]).toEqual(['en']);
  });

  it('stands in with Chinese, once that is loaded, and tries again at the next request', async () => {
    // `doMock` isn't hoisted and affects only later imports, so it comes before `startPage`.
    vi.doMock('./JSON/strings_json_en', () => ({ strings_json_en: undefined }));
    const { loadLanguagePack, languagePackCache } = await startPage();
    expect(await loadLanguagePack('auto')).toEqual({});
    const chinese = await loadLanguagePack('cn');
    for (const code of ['en', 'auto', '', '../../secret']) expect(await loadLanguagePack(code)).toBe(chinese);
    expect([...languagePackCache.keys()]).toEqual(['cn']);
  });
});
