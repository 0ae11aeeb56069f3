import { CommunityApi } from '#services/cloud/communityApi';
import type { BitImage } from '#services/cloud/sharedLists';
import { ShareImageCache } from '#services/kv/shareImageCache';
import { notifyFailure } from '#services/notify';
import type { CommunitySharingPageState, SharedListRow } from '#store/works/index';
import { isWhole } from '#works/readers/index';
import { type ListLoader, type ListRequest, queryOf } from './loaders';

const PAYLOAD_LANES = 3;

export interface Load {
  readonly list: CommunitySharingPageState;
  /** After an abort, this load no longer changes the list. */
  readonly signal: AbortSignal;
  /** Called when the rows have arrived, and again for each payload. */
  readonly onChange: () => void;
}

async function runWithConcurrency<T>(items: readonly T[], lanes: number, work: (item: T) => Promise<void>) {
  const waiting = items.values();
  const runLane = async () => {
    for (const item of waiting) await work(item);
  };
  await Promise.all(Array.from({ length: lanes }, runLane));
}

/** Changes the list's current rows: ratings and other payloads may have replaced them since the list was loaded. */
function patchSharedRow({ list, signal, onChange }: Load, md5: string, fields: Partial<SharedListRow>) {
  if (signal.aborted) return;
  list.sharedDataList = list.sharedDataList.map((row) =>
    row.image.bit_image.md5 === md5 ? { ...row, ...fields } : row,
  );
  onChange();
}

/** Skips damaged files: other programs can write to the cache, and its entries are never deleted. */
async function cached(work: BitImage): Promise<Uint8Array | undefined> {
  const data = await ShareImageCache.getShareImage(work.md5);
  return data && (await isWhole(work, data)) ? data : undefined;
}

/** Stops when its load is aborted: browsers open only six connections to a server, and the next list needs one. */
async function download(
  work: BitImage,
  signal: AbortSignal,
  writes: Promise<unknown>[],
): Promise<Uint8Array | undefined> {
  const payload = await CommunityApi.downloadImageBymd5(work.md5, signal);
  if (signal.aborted || !payload?.data.length) return undefined;
  // Cache only intact files: entries are never deleted, and a proxy may have sent its own page instead of the file.
  writes.push(
    isWhole(work, payload.data).then((whole) => whole && ShareImageCache.addShareImageToDB(payload)),
  );
  return payload.data;
}

async function fetchSharedPayloads(load: Load): Promise<void> {
  const works = load.list.sharedDataList.map(({ image }) => image.bit_image);
  const wanted = new Map(works.map((work) => [work.md5, work]));
  const writes: Promise<unknown>[] = [];
  await runWithConcurrency([...wanted.values()], PAYLOAD_LANES, async (work) => {
    if (load.signal.aborted) return;
    const data = (await cached(work)) ?? (await download(work, load.signal, writes));
    patchSharedRow(load, work.md5, { data, payloadStatus: data ? 'ready' : 'error' });
  });
  // Wait for the writes only now: they would delay the next downloads.
  await Promise.all(writes);
}

/** Loads a page of works into the list, then their payloads. The old rows stay until the server replies. */
export async function loadRows(load: Load, loadList: ListLoader, request: ListRequest): Promise<void> {
  const { list, signal, onChange } = load;
  list.getListData = queryOf(request);
  const { items, totalPages, failure } = await loadList(request);
  if (signal.aborted) return;
  if (failure !== undefined) notifyFailure('加载失败', failure);
  // Each row causes a download, so drop rows beyond the requested number.
  list.imageShareList = items.slice(0, request.pageSize);
  list.sharedDataList = list.imageShareList.map((image) => ({ image, payloadStatus: 'pending' }));
  list.totalPages = totalPages;
  // A search or deleted works may have left fewer pages: go to the last one.
  if (totalPages > 0 && request.page > totalPages) list.currentPage = totalPages;
  onChange();
  await fetchSharedPayloads(load);
}
