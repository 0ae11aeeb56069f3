import { Subject } from '#base/subject';
import { sleep, tryAwait } from '#base/waiting';
import type { LightFrame } from '#devices/types';
import { getString } from '#i18n/text';
import { idToWidthAndHeight } from '#services/cloud/shareKinds';
import type { ImageLikeItem, WorkEntry } from '#services/kv/items';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { Library } from '#works/library';
import { type AiWork, recordToAiWork } from './aiWork';
import { deleteLocalAiEffect, listLocalAiEffects } from './localWorks';

export const aiWorksPageSize = 4;

/** The data shown on a card. The frames aren't kept: those of a long animation take megabytes. */
export type ListedWork = Omit<AiWork, 'frames' | 'isDynamic'>;

interface Entry {
  readonly item: ImageLikeItem;
  readonly work: ListedWork;
  readonly isInLibrary: boolean;
  readonly isInBrowser: boolean;
}

function readCard(item: ImageLikeItem): ListedWork | undefined {
  const work = recordToAiWork(item);
  if (!work?.frames.length) return undefined;
  const { id, name, colorMap, thumbnailDataUrl } = work;
  return { id, name, colorMap, thumbnailDataUrl };
}

const holds = (items: readonly WorkEntry[], id: string) => items.some((item) => item.id === id);

/** The light works of the current device, from the local services' library and from the browser's database. */
export class WorksList {
  /** Newest first, after the placeholder for a work that is being saved. Every change creates a new array. */
  works: readonly ListedWork[] = [];
  readonly changes = new Subject<void>();
  #entries: readonly Entry[] = [];
  #placeholder: ListedWork | undefined;
  #loading: AbortController | undefined;
  readonly #deleting = new Set<string>();

  stopLoading(): void {
    this.#loading?.abort();
    this.#loading = undefined;
  }

  async load(): Promise<void> {
    this.stopLoading();
    this.#loading = new AbortController();
    const { signal } = this.#loading;
    const deviceId = appStore.getCurrentDeviceId();
    const isOwn = ({ width }: WorkEntry) =>
      deviceId !== undefined && width === idToWidthAndHeight(deviceId).width;
    this.#set(this.#entries.filter(({ item }) => isOwn(item)));

    const listed = (place: 'isInLibrary' | 'isInBrowser') =>
      this.#entries.filter((entry) => entry[place]).map(({ item }) => item);
    // If the library or the database can't be read, keep its listed works.
    const [library = listed('isInLibrary'), [browser = listed('isInBrowser')]] = await Promise.all([
      appStore.isUseIotSDK ? Library.entriesIfReadable('light') : [],
      tryAwait(listLocalAiEffects()),
    ]);
    const items: (WorkEntry & Partial<ImageLikeItem>)[] = [
      ...library,
      ...browser.filter(({ id }) => !holds(library, id)),
    ];
    const entries: Entry[] = [];
    for (const found of items.filter(isOwn).sort((a, b) => b.create_at - a.create_at)) {
      // Let the page redraw first: reading a long animation takes as long as a redraw.
      await sleep(0);
      // Don't read the data of listed works again: it never changes, and the services may disconnect meanwhile.
      const data = found.data ?? this.#find(found.id)?.item.data ?? (await Library.dataOf('light', found));
      if (signal.aborted) return;
      const item = { ...found, data };
      const work = readCard(item);
      if (!work) continue;
      entries.push({
        item,
        work,
        isInLibrary: holds(library, item.id),
        isInBrowser: holds(browser, item.id),
      });
      if (entries.length === aiWorksPageSize && this.#entries.length === 0) this.#set([...entries]);
    }
    if (signal.aborted) return;
    this.#loading = undefined;
    this.#set(entries);
  }

  framesOf(id: string): LightFrame[] {
    const entry = this.#find(id);
    return (entry && recordToAiWork(entry.item)?.frames) ?? [];
  }

  /** Shows a placeholder until the work is saved. Returns false if it wasn't saved. */
  async add(saving: Promise<ImageLikeItem | undefined>): Promise<boolean> {
    const [isInLibrary, deviceId] = [appStore.isUseIotSDK, appStore.getCurrentDeviceId()];
    this.#placeholder = {
      id: 'ai-saving',
      name: getString('保存中'),
      colorMap: {},
      isSavingPlaceholder: true,
    };
    this.#set(this.#entries);
    const [item] = await tryAwait(saving);
    const work = item && appStore.getCurrentDeviceId() === deviceId && readCard(item);
    this.#placeholder = undefined;
    const others = this.#entries.filter((entry) => entry.item.id !== item?.id);
    this.#change(work ? [{ item, work, isInLibrary, isInBrowser: !isInLibrary }, ...others] : others);
    return item !== undefined;
  }

  /** Shows a success message only if the work was deleted from every store that had it. */
  async delete(id: string): Promise<void> {
    const entry = this.#find(id);
    if (!entry || this.#deleting.has(id)) return;
    this.#deleting.add(id);
    // Read the library again: the migration may have moved the work there since the list was loaded.
    const isInLibrary =
      entry.isInLibrary || (appStore.isUseIotSDK && holds(await Library.entries('light'), id));
    const hasLeftLibrary = !isInLibrary || (await Library.remove('light', { id }));
    const [, refusal] = await tryAwait(deleteLocalAiEffect(id));
    this.#deleting.delete(id);
    if (hasLeftLibrary) appStore.allPicsInDb = appStore.allPicsInDb.filter((item) => item.id !== id);
    if (!hasLeftLibrary || (entry.isInBrowser && refusal)) return notify('error', '删除当前作品失败');
    this.#change(this.#entries.filter(({ item }) => item.id !== id));
    notify('success', '删除当前作品成功');
  }

  #find(id: string): Entry | undefined {
    return this.#entries.find(({ item }) => item.id === id);
  }

  /** Restarts a running `load`: its outdated result would undo the change. */
  #change(entries: readonly Entry[]): void {
    this.#set(entries);
    if (this.#loading) void this.load();
  }

  #set(entries: readonly Entry[]): void {
    this.#entries = entries;
    this.works = [this.#placeholder ?? [], entries.map(({ work }) => work)].flat();
    this.changes.next();
  }
}
