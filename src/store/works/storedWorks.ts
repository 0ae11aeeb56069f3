/*
 * Keeps the store's two lists of works in step with the library. The loaders take over what the
 * library holds, while renaming, describing and deleting write to the library first and change the
 * row in memory only after that has succeeded, so a refused write leaves the row as it was.
 */
import type { WorkEntry } from '#services/kv/items';
import { notify } from '#services/notify';
import { isConfigFor, type Shelf, shelfOf } from '#works/kinds';
import { Library } from '#works/library';
import type { AppStore } from '../index';

/**
 * Pictures of different shelves share one list, so `change` also sees rows of other shelves and
 * has to pick its row by id.
 */
function changeList(store: AppStore, shelf: Shelf, change: (works: WorkEntry[]) => WorkEntry[]): void {
  if (shelf === 'config') store.allConfigsInDb = change(store.allConfigsInDb);
  else store.allPicsInDb = change(store.allPicsInDb);
}

export async function loadConfigs(store: AppStore): Promise<void> {
  // If the library can't be read, keep the listed configurations that suit the current device.
  const works = (await Library.entriesIfReadable('config')) ?? store.allConfigsInDb;
  const { type } = store.getCurrentDevice().deviceType;
  // Newest first. `filter` makes a new array, so `sort` doesn't reorder the list that the store
  // still holds.
  store.allConfigsInDb = works
    .filter((work) => isConfigFor(type, work))
    .sort((a, b) => b.create_at - a.create_at);
}

export async function loadPictures(store: AppStore, shelf: 'light' | 'screen'): Promise<void> {
  const works = await Library.entriesIfReadable(shelf);
  if (!works) return;
  // Reads the list only after the await, so that overlapping loads of `light` and `screen` don't
  // undo each other's result.
  store.allPicsInDb = [...store.allPicsInDb.filter((work) => shelfOf(work) !== shelf), ...works];
}

export async function renameWork(store: AppStore, shelf: Shelf, id: string, title: string): Promise<void> {
  if (!(await Library.rename(shelf, { id }, title))) return notify('error', '保存失败');
  changeList(store, shelf, (works) => works.map((work) => (work.id === id ? { ...work, title } : work)));
  notify('success', '重命名成功');
}

/** Saves the description of a share as the default for the next one. Shows no message, since sharing has shown one. */
export async function describeWork(
  store: AppStore,
  shelf: Shelf,
  id: string,
  describe: string,
): Promise<void> {
  if (!(await Library.describe(shelf, { id }, describe))) return;
  changeList(store, shelf, (works) => works.map((work) => (work.id === id ? { ...work, describe } : work)));
}

export async function deleteWork(store: AppStore, shelf: Shelf, id: string): Promise<void> {
  if (!(await Library.remove(shelf, { id }))) return notify('error', '删除当前作品失败');
  changeList(store, shelf, (works) => works.filter((work) => work.id !== id));
  notify('success', '删除当前作品成功');
}
