/*
 * Checks how works are titled, matched to a device, and kept in the database and the editor's
 * list. The first tests call pure functions; the last two run against a test database from
 * `testIotDb`, where the order of the writes decides the result.
 */
import { expect, test, vi } from 'vitest';
import { LocalStore } from '#base/localStore';
import type { UiMacro } from '#keys/macro';
import { iotManager } from '#services/iot/iotManager';
import { DBPATH, IotDb } from '#services/kv/iotDb';
import { testIotDb } from '#tests/support/cloud';
import { storeWork } from '#tests/support/works';
import { ConfigShare } from './community';
import { isConfigFor } from './kinds';
import { Library } from './library';
import { MacroLibrary } from './macroLibrary';
import { newSharedConfig } from './sharedConfig';
import { shortTitle, uniqueTitle } from './titles';

// A suffix counts only if it is a number in brackets, and the highest one decides: beside 5 and 3
// comes 6, although plain "Game" is free. Titles with "." or "(" must match literally, not as a
// pattern.
test.each([
  ['Game', ['Game 2', 'Game(x)'], 'Game'],
  ['Game', ['Game'], 'Game(2)'],
  ['Game', ['Game(5)', 'Game(3)'], 'Game(6)'],
  ['a.c', ['abc', 'abc(4)'], 'a.c'],
  ['C++ (', ['C++ (', 'C++ ((2)'], 'C++ ((3)'],
])('%s beside %j is saved as %s', (title, taken, saved) => expect(uniqueTitle(title, taken)).toBe(saved));

test('a title is never cut in the middle of an emoji', () => {
  // An emoji takes two UTF-16 units, so 19 letters and an emoji make 21, one over the limit of 20.
  // The whole emoji has to go, which leaves 19.
  const titles = ['x'.repeat(25), `${'x'.repeat(19)}😀`, `${'x'.repeat(18)}😀😀`, '😀'];
  expect(titles.map(shortTitle)).toEqual(['x'.repeat(20), 'x'.repeat(19), `${'x'.repeat(18)}😀`, '😀']);
});

test('a configuration is listed for its kind of device, whatever company follows the kind', () => {
  const kinds = ['config', 'config:acme', 'config_mouse', 'CONFIG_MOUSE:acme', 'macro:config'];
  const listed = (device: 'mouse' | 'keyboard') =>
    kinds.filter((screen_type) => isConfigFor(device, { screen_type }));
  expect(listed('keyboard')).toEqual(['config', 'config:acme']);
  expect(listed('mouse')).toEqual(['config_mouse', 'CONFIG_MOUSE:acme']);
});

test('a read that fails once leaves the list of shared configurations as it is', async () => {
  await testIotDb();
  const add = (name: string) =>
    ConfigShare.downloadSharedConfig_web({ ...newSharedConfig(), name }, undefined);
  await add('first');
  // Only the next read fails, which is the one in `add('lost')`. Saving after it as if the list
  // were empty would erase "first".
  vi.spyOn(iotManager, 'getItemFromDb').mockResolvedValueOnce(undefined);
  expect(await add('lost')).toBe(false);
  await add('second');
  const list = await IotDb.getItemFromDb(DBPATH.CONFIG_NEW, 'config');
  expect(list).toMatchObject([{ name: 'first' }, { name: 'second' }]);
});

test('a macro of the older form and its copy are one macro, and are deleted as one', async () => {
  await testIotDb();
  const macro = (id: string, name: string): UiMacro => ({
    id,
    name,
    delay: 1,
    loopTime: 1,
    type: '循环次数',
    event: [],
  });
  const owner = { 宏列表: [macro('mine', 'Edited')], getCurrentDeviceId: () => 7 };
  // This older form is stored under "0", but its `localId` makes it macro "12".
  await storeWork('macro', { localId: 12, name: 'Old', value: { macro: [] } }, { id: '0' });
  await storeWork('macro', {});
  for (const copy of [macro('12', 'Renamed'), macro('mine', 'Stale'), macro('', 'Blank')]) {
    expect(await MacroLibrary.saveLocalStorageMacroToIotDb(owner, copy)).toBe(copy.id !== '');
  }

  await MacroLibrary.syncIotDbMacrosToLocalStorage(owner);
  // "mine" keeps the editor's version. For "12", the copy stored under the macro's own ID wins
  // over the older form, in whichever order they are listed.
  expect(owner.宏列表).toEqual([macro('mine', 'Edited'), macro('12', 'Renamed')]);
  expect(LocalStore.getLocalStorage('ALL_MACROS')).toEqual(owner.宏列表);

  // Removes both works, "12" and "0". If "0" stayed, the next sync would bring the macro back as
  // "Old".
  expect(await MacroLibrary.deleteMacro('12')).toBe(true);
  expect((await Library.list('macro')).map(({ title }) => title).sort()).toEqual(['Stale', 'Work']);
});
