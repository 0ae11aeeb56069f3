/*
 * Drives the macro store from its public methods and compares the outcome with what local storage,
 * the message bus and the library hold. `parse` turns a short notation into events, so that a test
 * can state a macro before and after as two strings. `editor` opens a store with given macros and
 * collects the messages shown, `play` feeds it inputs with time stamps, and `withLibrary` adds the
 * local services to it. Expected delays follow from those time stamps: none precedes the first
 * input of a recording, and stopping adds a closing delay of 50.
 */
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { LocalStore } from '#base/localStore';
import { isWorkRunning } from '#base/unfinishedWork';
import { pollUntil } from '#base/waiting';
import { loadLanguagePack } from '#i18n/loader';
import { followLanguage } from '#i18n/text';
import { MouseKey } from '#keys/actionCodes';
import type { UiMacro, UiMacroEvent } from '#keys/macro';
import { companyKey } from '#services/cloud/company';
import { iotManager } from '#services/iot/iotManager';
import { messageBus, type ToastMessage } from '#services/streams';
import { testIotDb } from '#tests/support/cloud';
import { fillStorage } from '#tests/support/fullStorage';
import { keyboardFixture } from '#tests/support/testStore';
import { storeWork } from '#tests/support/works';
import { Library } from '#works/library';
import { MacroLibrary } from '#works/macroLibrary';
import { readMacro } from '#works/readers/index';
import { storedMacros } from '#works/storedMacros';
import type { AppStore } from '../index';
import { finishChange, pendingChanges } from '../keyData/pendingChanges';
import { pickedConfig } from '../keyRemap';
import { addKey, addPosition, changeEvent, changeKey, deleteEvent, finishCapture } from './edits';
import { delayOf } from './events';
import { deleteMacro, syncWithLibrary } from './libraryCopies';
import { blankMacro, renameMacro, storeMacros } from './list';

/** "+A" and "-A" press and release a key, "+left" a button. "5" is a delay, "?" a placeholder and "@" a position. */
const parse = (text: string) =>
  (text.match(/\S+/g) ?? []).map((word): UiMacroEvent => {
    // A placeholder and a position are whole words without a sign, so they are matched before the
    // first character is taken off as a sign.
    if (word === '?') return { type: 'editing', action: 'keyboard' };
    if (word === '@') return { type: 'position', x: 0, y: 0 };
    if (/^\d/.test(word)) return delayOf(Number(word));
    const [isDown, name] = [word.startsWith('+'), word.slice(1)];
    if (name === 'left') return { type: 'mouse', keyCode: 'mouse_left', isDown };
    // A single letter is short for a key code, as "A" for "KeyA". Longer names such as "MetaLeft"
    // are taken as they are.
    return { type: 'keyboard', keyCode: name.length === 1 ? `Key${name}` : name, isDown };
  });

const macro = (id: string, events = ''): UiMacro => ({ ...blankMacro(), id, name: id, event: parse(events) });

/** Creates a store with these macros, and opens the first one in the editor. */
function editor(...macros: UiMacro[]) {
  const { store } = keyboardFixture();
  // Without the local services, `keepCopy` reports success at once, so "保存成功" depends on local
  // storage alone in these tests.
  store.isUseIotSDK = false;
  // The list takes over this very array, so `macros[0]` below is the listed element itself and not
  // a copy. Edits of the open macro therefore show up in `宏列表`.
  storeMacros(store, macros);
  store.currentSelectMacro = macros[0] ?? blankMacro();
  const told: string[] = [];
  // A message is either one text or a list of parts, as `checkReleases` sends it. Both end up as
  // one string here.
  const hear = ({ message }: ToastMessage) => told.push([message].flat().join(''));
  messageBus.subscribe(hear);
  onTestFinished(() => messageBus.unsubscribe(hear));
  return { store, told };
}

/** Sends inputs: "+A:100" presses A at 100 ms, "*A" is an auto-repeat, and "+5" the sixth mouse button. */
function play(store: AppStore, inputs: string): void {
  for (const [, sign, name = '', time] of inputs.matchAll(/([-+*])(\w+):([\d.]+)/g)) {
    // "left" isn't a number, so `Number` gives NaN and the button becomes 0. "5" stays 5, a button
    // for which macros have no name.
    const source =
      name === 'left' || name === '5'
        ? { button: Number(name) || 0 }
        : { code: name.length === 1 ? `Key${name}` : name, repeat: sign === '*' };
    // An auto-repeat is a "down" too. Only its `repeat` property tells it from a real press.
    store.recordInput({ ...source, timeStamp: Number(time) }, sign === '-' ? 'up' : 'down');
  }
}

/**
 * Reads the storage anew at each call, so it shows what was saved and not what the open macro
 * holds.
 */
const storedEvents = () => storedMacros()[0]?.event;

describe('a live recording', () => {
  // In the first case, 130.6 - 100 gives 31, the release at 131 follows after 0 ms and gets the
  // minimum of 1, and 70000 - 131 is cut to 65535. In the second, skipped inputs don't move the
  // time of the last event, so A lasts 30 - 10 = 20. In the last, the placeholder goes together
  // with its delay of 9, and the old delay of 7 already separates the first press from the
  // position.
  it.each([
    [
      'measures whole milliseconds',
      '',
      '+A:100.4 +left:130.6 -A:131 -left:70000',
      '+A 31 +left 1 -A 65535 -left 50',
    ],
    [
      'skips repeats, what was down before, and what no macro can press',
      '',
      '*B:1 -B:2 +A:10 *A:20 +A:25 +5:26 +AudioVolumeUp:27 -AudioVolumeUp:28 -A:30',
      '+A 20 -A 50',
    ],
    [
      'names a key as the key table does',
      '',
      '+IntlRo:1 -IntlRo:3',
      '+R_IntlBackslash 2 -R_IntlBackslash 50',
    ],
    ['goes on after the old events, less placeholders', '@ 7 ? 9', '+A:500 -A:505', '@ 7 +A 5 -A 50'],
  ])('%s', async (_, before, inputs, expected) => {
    const { store, told } = editor(macro('m', before));
    store.startRecording();
    play(store, inputs);
    await store.stopRecording();
    expect([storedEvents(), told]).toEqual([parse(expected), ['保存成功']]);
  });

  // On a Mac, releasing Command at 9 first ends C, the only key pressed after it: 9 - 5 = 4.
  // Command follows with the minimum of 1, the real release of C at 11 is ignored because C is no
  // longer held, and B ends at 12 - 9 = 3. Elsewhere the inputs are recorded as they come.
  it.each([
    ['mac', '+B 2 +MetaLeft 2 +C 4 -C 1 -MetaLeft 3 -B 50'],
    ['win64', '+B 2 +MetaLeft 2 +C 4 -MetaLeft 2 -C 1 -B 50'],
  ])('ends what Command hides, on %s', async (platform, expected) => {
    const { store } = editor(macro('m'));
    // This must come before the start, because a recording is told the platform when it is
    // constructed.
    store.getPlatform = () => platform;
    store.startRecording();
    play(store, '+B:1 +MetaLeft:3 +C:5 -MetaLeft:9 -C:11 -B:12');
    await store.stopRecording();
    expect(storedEvents()).toEqual(parse(expected));
  });

  // The position goes into the blank macro, which isn't in the list. The recording then opens a
  // new macro, so the position doesn't appear in the result. The fixed 8 ms replace both the
  // measured 899 and the closing delay.
  it('makes a macro when there is none, and uses the fixed interval', async () => {
    const { store } = editor();
    Object.assign(store.宏编辑, { isFixed: true, fixedTime: 8 });
    addPosition(store);
    store.startRecording();
    play(store, '+A:1 -A:900');
    await store.stopRecording();
    expect(storedMacros()).toMatchObject([{ name: '新的宏1', event: parse('+A 8 -A 8') }]);
  });

  // The first input after the switch starts a new recording, which holds no keys. The release of A
  // is dropped for that reason, and B counts as a first event without a delay.
  it('starts afresh in another macro', () => {
    const other = macro('other');
    const { store } = editor(macro('m'), other);
    store.startRecording();
    play(store, '+A:1');
    store.currentSelectMacro = other;
    play(store, '-A:5 +B:9');
    expect(other.event).toEqual(parse('+B'));
  });

  // `before` has 240 bytes, and a macro may have 248. A key event takes 1 byte, and 2 or 4 bytes with its delay.
  it.each([
    ['247 units fit', '+A:1 -A:2 +B:3 -B:4 +C:5 -C:6', '+A 1 -A 1 +B 1 -B 50'],
    ['249 do not, and the press goes back', '+A:1 -A:2 +B:3 -B:203', '+A 1 -A 1'],
    ['only presses without a release go back', '+A:1 +B:3 -B:6 +C:10 -A:11 -C:12', '+B 3 -B 4'],
  ])('on a full list: %s', async (_, inputs, expected) => {
    // In the last case, the releases of A and C both fail to fit, so their presses are taken out
    // at the end. B keeps its 3 ms, and the 4 ms that led up to C remain as the closing delay.
    const before = '@ 1 '.repeat(60);
    const { store, told } = editor(macro('m', before));
    store.startRecording();
    play(store, inputs);
    await store.stopRecording();
    expect([storedEvents(), told]).toEqual([parse(before + expected), ['保存成功']]);
  });

  // Held keys are released in reverse order at 8: Alt after 8 - 3 = 5 ms, then A with the minimum
  // of 1. The late release of Alt at 90 finds it no longer held and leaves the clock alone, so B
  // comes 100 - 8 = 92 ms after A.
  it('keeps what was held when the window lost the keyboard', async () => {
    const { store, told } = editor(macro('m'));
    store.startRecording();
    play(store, '+A:1 +AltLeft:3');
    store.releaseRecordedKeys(8);
    play(store, '-AltLeft:90 +B:100 -B:103');
    await store.stopRecording();
    expect([storedEvents(), told]).toEqual([
      parse('+A 2 +AltLeft 5 -AltLeft 1 -A 92 +B 3 -B 50'),
      ['保存成功'],
    ]);
  });

  // The message names keys before mouse buttons, even though the button was pressed first.
  // Restoring copies the stored macro into the open object, so the listed macro is back at its old
  // events too.
  it('is given up when it ends with keys held', async () => {
    const { store, told } = editor(macro('m', '@ 5'));
    store.startRecording();
    play(store, '+left:1 +B:2 +A:3');
    await store.stopRecording();
    expect(told).toEqual(['[KeyB] [KeyA] [mouse_left] 没有对应的抬起事件,保存宏失败']);
    expect(store.宏列表[0]?.event).toEqual(parse('@ 5'));
  });
});

describe('an edit', () => {
  type Edit = (store: AppStore) => unknown;
  // Splits an edit into its two steps: `start` asks for a key or button, and `finishCapture`
  // delivers it. No duration is measured, so the new events get the standard delay of 50.
  const captured =
    (start: Edit, source: { code: string } | { button: number }): Edit =>
    (store) => {
      start(store);
      return finishCapture(store, { ...source, timeStamp: 1 });
    };
  const [keyB, left] = [{ code: 'KeyB' }, { button: 0 }];
  const tap = '+A 1 -A 2';

  // Numbers passed to an edit are event indexes, and delays count: in `tap`, 0 is the press, 1 its
  // delay, 2 the release and 3 the last delay. A new pair takes over the delay of the event it
  // replaces, as in 50 + 1 = 51. Delays that become neighbours are added up, 3 + 9 = 12, with
  // 65535 as the limit for 65000 + 600. The delay of a deleted first placeholder goes with it.
  it.each<[string, string, Edit, string, boolean?]>([
    ['a button at the end', '@', captured((s) => addKey(s), left), '@ 50 +left 50 -left 50'],
    ['a key behind a pair', tap, captured((s) => addKey(s, 0), keyB), '+A 1 +B 50 -B 50 -A 2'],
    [
      'a button behind a delay',
      tap,
      captured((s) => addKey(s, 1), left),
      '+A 1 +left 50 -left 50 -A 2',
      true,
    ],
    ['a changed press', tap, captured((s) => changeKey(s, 0), keyB), '+B 50 -B 51 -A 2'],
    ['a changed release', tap, captured((s) => changeKey(s, 2), left), '+A 1 +left 50 -left 52'],
    ['a button without a name', tap, captured((s) => addKey(s), { button: 5 }), `${tap} ? 50`],
    ['a position behind a placeholder', `? ${tap}`, (s) => addPosition(s, 0), `? @ 50 ${tap}`],
    ['a deleted press', tap, (s) => deleteEvent(s, 0), '-A 2'],
    ['a deleted delay', tap, (s) => deleteEvent(s, 3), '+A 1'],
    ['a deleted placeholder', '@ 65000 ? 600', (s) => deleteEvent(s, 2), '@ 65535'],
    ['a deleted first placeholder', '? 3 @ 4', (s) => deleteEvent(s, 0), '@ 4'],
    ['a changed delay', '@ 3 4', (s) => changeEvent(s, 2, delayOf(9)), '@ 12'],
  ])('keeps the pairs: %s', async (_, before, edit, expected, isSaved = false) => {
    const { store, told } = editor(macro('m', before));
    await edit(store);
    expect([store.currentSelectMacro.event, store.宏编辑.isRecord]).toEqual([parse(expected), 'stop']);
    // Only the button inserted behind a delay saves the macro by itself. After the other edits the
    // storage still has the old events, and no message appears.
    expect([storedEvents(), told]).toEqual(isSaved ? [parse(expected), ['保存成功']] : [parse(before), []]);
  });
});

describe('saving', () => {
  it('and binding leave out what no device takes', async () => {
    // The delay at the start, both placeholders and the 7 behind the first one go, and 2 + 3
    // become one delay of 5. The binding is checked before the save, so it has to leave these out
    // on its own.
    const { store, told } = editor(macro('m', '9 +A 1 ? 7 -A 2 3 +B -B ?'));
    store.currentSelectedMacro_键盘设置_宏设置 = store.currentSelectMacro;
    expect(pickedConfig(store, '宏设置', { original: 4, index: 0 })).toMatchObject({
      macro: [4, 1, 4, 5, 5, 1, 5, 1].map((value) => ({ value })),
    });
    await store.saveMacro();
    expect(storedEvents()).toEqual(parse('+A 1 -A 5 +B -B'));
    store.currentSelectedMacro_键盘设置_宏设置 = macro('held', '+A 1');
    expect(pickedConfig(store, '宏设置', { original: 4, index: 0 })).toBeUndefined();
    expect(told).toEqual(['保存成功', '宏事件没有对应的抬起事件: KeyA']);
  });

  // A repeat count out of range is corrected in the open macro only, and the stored one stays as
  // it was. A missing release, here two presses of A against one release, restores the whole
  // macro, so the repeat count of 3 is undone as well.
  it.each<[string, Partial<UiMacro>, Partial<UiMacro>]>([
    ['宏循环次数超过最大限值65535', { loopTime: 65536 }, { loopTime: 65535 }],
    ['宏循环次数不能小于1', { loopTime: 0 }, { loopTime: 1 }],
    ['[KeyA] 没有对应的抬起事件,保存宏失败', { loopTime: 3, event: parse('+A 1 +A 1 -A 1') }, macro('m')],
  ])('is refused with %s', async (message, edits, after) => {
    const { store, told } = editor(macro('m'));
    Object.assign(store.currentSelectMacro, edits);
    await store.saveMacro();
    expect([told, storedMacros()]).toEqual([[message], [macro('m')]]);
    expect(store.currentSelectMacro).toMatchObject(after);
  });

  it('happens when a macro is assigned to a key or button, without changes of other macros', () => {
    const { store, told } = editor(macro('key'), macro('button'), macro('tried'));
    const record = store.getCurrentDevice();
    const assign = (index: number, target: string | MouseKey) => {
      store.currentSelectedMacro_键盘设置_宏设置 = store.宏列表[index] ?? blankMacro();
      if (typeof target === 'string') store.当前选中按键_单键 = target;
      else store.state_鼠标改键.当前选择的鼠标按键 = target;
      (typeof target === 'string' ? store : store.state_鼠标改键).设置改键('宏设置');
      for (const change of pendingChanges(record)) finishChange(record, change, true);
    };
    const changes = { type: '按下播放', event: parse('+A 1 -A 1') } as const;
    const unfinished = parse('+A 1 -A 1 ?');
    // Changes the listed objects in place without storing them. Storage still has the empty
    // macros, which shows later which of them an assignment has written.
    for (const listed of store.宏列表) Object.assign(listed, changes, { event: unfinished });
    assign(0, 'KeyA');
    assign(1, MouseKey.Back);
    assign(2, 'Fn');
    // `splice` empties the list while returning it, so the next check sees only messages sent
    // after this point.
    expect(told.splice(0)).toEqual(['保存成功', 'Fn按键无法修改']);
    fillStorage();
    assign(2, MouseKey.Forward);
    expect(told).toEqual(['保存失败: tried']);
    expect(storedMacros()).toEqual([
      { ...macro('key'), ...changes },
      { ...macro('button'), ...changes },
      macro('tried'),
    ]);
  });

  it('gives the blank macro an id, and reports storage that is full', async () => {
    const { store, told } = editor();
    // The open macro keeps its empty id, because the list receives a copy with a new one. The
    // second save below would therefore add another macro, but the full storage refuses it, as it
    // does the new name and the new macro.
    await store.saveMacro();
    const [saved = blankMacro()] = store.宏列表;
    expect(saved.id).toHaveLength(36);
    fillStorage();
    await store.saveMacro();
    renameMacro(store, saved, 'Other');
    expect(await store.createMacro()).toBe(false);
    expect([told, store.宏列表]).toEqual([['保存成功', '保存失败', '保存失败', '保存失败'], storedMacros()]);
  });
});

describe('the list', () => {
  it('numbers a new macro in the language on show', async () => {
    await loadLanguagePack('en');
    followLanguage(() => 'en');
    // The language is shared by the whole module, and other tests expect Chinese names, so it is
    // set back even if this test fails.
    onTestFinished(() => followLanguage(() => 'cn'));
    // 1 and 3 are taken, the name without a number takes none, and the 2 belongs to a name in
    // another language. That leaves 2 as the lowest free number.
    const { store } = editor(
      ...['New Macro1', 'New Macro3', 'New Macro', '新的宏2'].map((name) => macro(name)),
    );
    await store.createMacro();
    expect(store.currentSelectMacro.name).toBe('New Macro2');
  });

  async function withLibrary(...macros: UiMacro[]) {
    const library = await testIotDb();
    const { store, told } = editor(...macros);
    // `editor` switches the local services off, so this has to come after it.
    store.isUseIotSDK = true;
    const copies = async () =>
      (await MacroLibrary.getAllImageLikeMacroItemsFromIotDb()).map(({ data }) => readMacro(data));
    return { store, told, library, copies };
  }

  it('takes only what can be read from local storage, and leaves the rest there', async () => {
    // None of these is accepted as a macro: null, one with an invalid event, and one with an empty
    // id. They must survive each rewrite of the list, behind the readable macros. Of the two equal
    // entries "m" below, just one is listed.
    const rest = [null, { id: 'm', event: [7] }, macro('')];
    LocalStore.setLocalStorage('ALL_MACROS', [...rest, macro('m'), macro('m')]);
    expect(storedMacros()).toEqual([macro('m')]);
    const { store } = await withLibrary(...storedMacros());
    await MacroLibrary.saveLocalStorageMacroToIotDb(store, macro('a'));
    await syncWithLibrary(store);
    await deleteMacro(store, 'm');
    expect(LocalStore.getLocalStorage('ALL_MACROS')).toEqual([macro('a'), ...rest]);
  });

  it('comes back whole after a restart, however far the editor was taken', async () => {
    const events = `+A 65535 +left 1 -A 50 -left 50 @ 50 ? 50 ${'+B 50 -B 50 '.repeat(300)}`;
    const longest: UiMacro = {
      ...macro('m', events),
      name: '🎮'.repeat(10),
      loopTime: 65535,
      type: '按下播放',
    };
    // Adds what the notation can't express: a position other than 0, 0 and a placeholder for a
    // mouse button. Syncing copies the stored macro without normalising it, so placeholders have
    // to come back too.
    longest.event.push({ type: 'position', x: -127, y: 127 }, { type: 'editing', action: 'mouse' });
    const { store, copies } = await withLibrary(longest);
    await syncWithLibrary(store);
    expect([storedMacros(), await copies()]).toEqual([[longest], [longest]]);
  });

  it('gives the library only what is new, and leaves the copies of another edition to it', async () => {
    const { store } = await withLibrary(macro('same'), macro('edited', '@ 1'), macro('new'));
    const company = 'other';
    // These copies have no events. "same" therefore equals its local macro and is skipped, whereas
    // "edited" lacks the position and is written again, which changes its company.
    for (const id of ['same', 'edited']) await storeWork('macro', macro(id), { id, company });
    await syncWithLibrary(store);
    // The spy is set after the first sync, which has to write. The second one finds equal copies
    // and must write nothing.
    const writes = vi.spyOn(iotManager, 'inserDb');
    await syncWithLibrary(store);
    expect(writes).not.toHaveBeenCalled();
    const copies = (await Library.list('macro')).map(({ id, ...work }) => [
      id,
      work.company,
      readMacro(work.data),
    ]);
    expect(copies).toEqual([
      ['same', company, macro('same')],
      ['edited', companyKey, macro('edited', '@ 1')],
      ['new', companyKey, macro('new')],
    ]);
  });

  it('keeps a macro that the library refuses or lacks', async () => {
    const { store, told, library } = await withLibrary(macro('m'));
    // The new macro stays in the list although its copy fails. The library is still empty at the
    // first deletion, hence the first message. The second new macro does get a copy, so the next
    // deletion fails for another reason: "m" itself has none.
    library.refuseWrite();
    expect(await store.createMacro()).toBe(false);
    await deleteMacro(store, 'm');
    await store.createMacro();
    await deleteMacro(store, 'm');
    expect([told, storedMacros().length]).toEqual([['宏不存在于IOT DB中', '删除当前作品失败'], 3]);
  });

  it('copies a saved macro to the library before the application quits', async () => {
    const { store, copies } = await withLibrary(macro('m'));
    // Not awaited on purpose: the save runs up to the registration of its unfinished work before
    // it returns, so the poll below waits for the copy.
    void store.saveMacro();
    await pollUntil(() => !isWorkRunning(), 5000);
    expect(await copies()).toEqual([macro('m')]);
  });

  it('brings back neither a deleted macro nor an old state during the sync', async () => {
    const { store, copies } = await withLibrary(macro('a'), macro('b'), macro('c'));
    await syncWithLibrary(store);
    await MacroLibrary.saveLocalStorageMacroToIotDb(store, macro('d'));
    store.currentSelectedMacro_键盘设置_宏设置 = macro('c');
    // The sync is left running while a macro is saved and another deleted. The shared queue puts
    // the copies and the deletion in a row, and each step reads the current list. So "d" still
    // arrives from the library, "c" stays away and "b" keeps its new position event.
    const sync = syncWithLibrary(store);
    store.currentSelectMacro = macro('b', '@ 1');
    await Promise.all([sync, deleteMacro(store, 'c'), store.saveMacro()]);
    const expected = [macro('a'), macro('b', '@ 1'), macro('d')];
    expect([storedMacros(), await copies()]).toEqual([expected, expected]);
    expect(store.currentSelectedMacro_键盘设置_宏设置.id).toBe('');
  });
});
