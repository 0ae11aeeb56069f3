/*
 * Checks how community lists are loaded, rated and downloaded, and which tabs a device is offered.
 * `community` prepares a test cloud, a signed-in user and a store, and returns helpers that read
 * the current list state. The tests then hold, replace or fail chosen replies to catch states that
 * otherwise pass too quickly to see. Loads run through `loadRows` with a real loader, so
 * filtering, paging, caching and payload fetching are tested together.
 */
import { describe, expect, test } from 'vitest';
import type { DeviceRecord } from '#devices/types';
import { companyKey } from '#services/cloud/company';
import { ShareImageCache } from '#services/kv/shareImageCache';
import type { NewWork } from '#simulator/cloud/community';
import { CommunitySubpage } from '#store/navigation';
import { downloadSharedConfig, downloadSharedMacro } from '#store/works/download';
import { signIn, testCloud, testIotDb } from '#tests/support/cloud';
import { keyboardFixture } from '#tests/support/testStore';
import { listenToMessages } from '#tests/support/works';
import { encodeBuffer } from '#works/jsonPayload';
import { Library } from '#works/library';
import { type ListLoader, type ListRequest, loadFileShares, loadLightShares } from './loaders';
import { loadRows } from './loadRows';
import { rate } from './ratings';
import { communityTabs, firstTab } from './tabs';

/** Fills the community with these works. Missing fields make them macros titled "0", "1" and so on. */
async function community(works: Partial<NewWork>[]) {
  const [cloud, db] = await Promise.all([testCloud(), testIotDb()]);
  const { store } = keyboardFixture();
  const owner = await signIn(cloud);
  store.isUseIotSDK = true;
  store.currentUser = { ...owner, company: companyKey };
  // The test's own fields come last and win over the defaults. Each default payload encodes its
  // own index, because `loadRows` fetches works with the same md5 only once.
  const added = works.map((fields, n) =>
    cloud.community.add({ title: `${n}`, screen_type: 'macro', data: encodeBuffer(n), owner, ...fields }),
  );
  // This is the object that `rate` also takes from the store, so loads and votes act on the same
  // list.
  const list = store.state_communitySharingPage;
  // Starts a load without waiting for it, so that a test can abort it or inspect the list halfway.
  // Unless overridden, it asks for page 1 of the newest macros, six to a page.
  const load = (request: Partial<ListRequest> = {}, loader: ListLoader = loadFileShares) => {
    const loading = new AbortController();
    const whole = { kind: 'macro', company: 'acme', sort: 'new', page: 1, pageSize: 6, ...request } as const;
    const done = loadRows({ list, signal: loading.signal, onChange: () => {} }, loader, whole);
    return { done, abort: () => loading.abort() };
  };
  return {
    ...{ cloud, db, store, list, added, load, messages: listenToMessages() },
    // Must look at the list on every call: loads and votes replace the array instead of changing
    // it.
    titles: () => list.sharedDataList.map(({ image }) => image.bit_image.title).join(' '),
    // Counts requests, not successes, so a download that was answered with an error is included.
    downloads: () => cloud.requests.filter(({ path }) => path.includes('bit_image_file')).length,
    row: () => list.sharedDataList[0]!,
  };
}

const times = (count: number, fields: Partial<NewWork> = {}) => Array.from({ length: count }, () => fields);

describe('a load', () => {
  test('fetches three payloads at a time, and later only those that failed', async () => {
    const { cloud, list, load, downloads } = await community(times(5));
    // Sorted, because it doesn't matter which of the works failed.
    const states = () => list.sharedDataList.map(({ payloadStatus }) => payloadStatus).sort();
    // While the replies are held, the three lanes stay busy and no fourth request can start.
    const files = cloud.hold('bit_image_file');
    cloud.hinder({ path: 'bit_image_file', times: 1, reply: { status: 404 } });
    const { done } = load();
    await expect.poll(downloads).toBe(3);
    expect(states()).toEqual(Array(5).fill('pending'));
    files.release();
    await done;
    expect(states()).toEqual(['error', ...Array(4).fill('ready')]);
    await load().done;
    // Five requests in the first load and one in the second make 6: the four intact files come
    // from the cache.
    expect([states(), downloads()]).toEqual([Array(5).fill('ready'), 6]);
  });

  test('fetches a file again that a proxy had answered with a page of its own', async () => {
    const { cloud, added, load, row } = await community([{}]);
    const body = '<p>Sign in to use this network</p>';
    cloud.hinder({ path: 'bit_image_file', times: 1, reply: { body } });
    await load().done;
    // The wrong body still reaches the row, since the integrity check decides only whether a
    // download is cached.
    expect(row().data).toHaveLength(body.length);
    // Another program may have cached the wrong file.
    await ShareImageCache.addShareImageToDB({ md5: row().image.bit_image.md5, data: row().data! });
    // The cached entry now fails the integrity check, so the load has to download the file again.
    await load().done;
    expect(row().data).toEqual(added[0]?.data);
  });

  test.each(['/list', 'bit_image_file'])('that has ended leaves no trace of a late %s', async (path) => {
    const { cloud, list, load } = await community(times(4));
    const reply = cloud.hold(path);
    const { done, abort } = load();
    // Aborting before the request has arrived would test nothing about a late reply.
    await reply.reached;
    abort();
    const before = list.sharedDataList;
    // Release only the reply to `/list`: an aborted download has to end without its reply.
    if (path === '/list') reply.release();
    // For the download, this must settle while the reply is still held, or the test hangs here.
    await done;
    reply.release();
    // Compares the array itself: every change to the rows assigns a new one, even if its contents
    // are equal.
    expect(list.sharedDataList).toBe(before);
    expect(await ShareImageCache.getAllShareImageList()).toEqual([]);
  });

  test('pages a search for lights itself, and leads back from behind the last page', async () => {
    const light = { screen_type: 'keyboard_light_png', width: 7 };
    const { list, load, titles } = await community([...times(25, light), { ...light, width: 8 }]);
    const search = (page: number) =>
      load({ kind: 'keyboard_light_png', keyword: '', deviceId: 7, page }, loadLightShares).done;
    await search(4);
    // The search fetches the 20 newest of 26 works, titled 25 down to 6. Work 25 has the wrong
    // width, which leaves 19, or 4 pages of 6. Page 4 holds just the last of them, work 6.
    expect([titles(), list.totalPages]).toEqual(['6', 4]);
    await search(5);
    expect(list.currentPage).toBe(4);
  });

  test('orders hot macros by their downloads', async () => {
    // Work 0 has a score but no downloads, work 1 has downloads but no score, so the expected
    // order can't come from the scores.
    const { load, titles } = await community([{ scores: new Map([[9, 1]]) }, { download_times: 5 }]);
    await load({ sort: 'hot' }).done;
    expect(titles()).toBe('1 0');
  });
});

// Each case gives the score before, the vote, and the score, likes and dislikes after it.
// Repeating a vote withdraws it, so 1 and 1 give 0, 0, 0. The opposite vote moves the count: 1 and
// -1 take the likes from 1 to 0 and the dislikes from 0 to 1.
describe('a rating', () => {
  test.each([
    [1, 1, [0, 0, 0]],
    [0, 1, [1, 1, 0]],
    [-1, 1, [1, 1, 0]],
    [-1, -1, [0, 0, 0]],
    [0, -1, [-1, 0, 1]],
    [1, -1, [-1, 0, 1]],
  ] as const)('of %i and a vote of %i give score, likes and dislikes %j', async (score, vote, expected) => {
    const { store, added, load, row } = await community([{ scores: new Map([[1, score]]) }]);
    await load().done;
    await rate(store, row(), vote, false);
    const { my_score, like_count, dislike_count } = row().image;
    expect([my_score, like_count, dislike_count]).toEqual(expected);
    // The cloud must hold the same score that the row shows, because `rate` computes the row's
    // counts itself.
    expect(added[0]?.scores.get(1)).toBe(expected[0]);
  });

  test('is taken back by a quick second press, stays when it fails, and leaves the own likes', async () => {
    const { cloud, store, load, row, titles, messages } = await community([{}]);
    await load().done;
    // The queue runs the three presses in turn, so the score goes 0, 1, 0, 1 and one like remains.
    // Without it, each press would see the score 0, and none would withdraw the like.
    await Promise.all([1, 2, 3].map(() => rate(store, row(), 1, false)));
    cloud.hinder({ dead: true, times: 1 });
    await rate(store, row(), -1, false);
    expect([row().image.like_count, messages()]).toEqual([1, ['error: 网络连接失败']]);
    await load({ sort: 'myLike' }).done;
    // In the list of own likes, a vote of 1 withdraws the like, and the row leaves the list.
    await rate(store, row(), 1, true);
    expect(titles()).toBe('');
  });
});

describe('a download', () => {
  const legacy = { localId: 1, name: 'Old', value: { macro: [], macroType: 'touch_repeat', repeatCount: 0 } };

  test.each([
    ['config', downloadSharedConfig, { value: [] }, '下载成功'],
    ['macro', downloadSharedMacro, legacy, '下载成功，请返回宏编辑页查看'],
  ] as const)(
    'of a %s is read, counted, and stored anew each time',
    async (kind, download, payload, success) => {
      // The payload 5 is no valid work. The newest work comes first, so `row()` is the valid one
      // and index 1 the invalid one.
      const { db, store, list, added, load, row, messages } = await community(
        [5, payload].map((value) => ({ screen_type: kind, data: encodeBuffer(value) })),
      );
      await load({ kind }).done;
      await download(store, list.sharedDataList[1]!);
      await download(store, row());
      await download(store, row());
      db.refuseWrite();
      await download(store, row());
      store.currentUser = undefined;
      await download(store, row());
      // The user is still signed out here, yet no second sign-in message follows: the prompt takes
      // precedence.
      store.isUseIotSDK = false;
      await download(store, row());
      expect(store.showIotRequiredPrompt).toBe(true);
      expect(messages()).toEqual([
        'error: 下载失败',
        ...Array(2).fill(`success: ${success}`),
        'error: 下载失败',
        'error: 请登陆后再尝试',
      ]);
      // The unreadable work isn't counted. The valid one counts 3: two stored downloads and the
      // one whose write was refused.
      expect([...added, row().image.bit_image].map((work) => work.download_times)).toEqual([0, 3, 3]);
      expect(await Library.list(kind)).toHaveLength(2);
      expect(store.宏列表).toMatchObject(
        kind === 'macro' ? Array(2).fill({ type: '按下播放', loopTime: 1 }) : [],
      );
    },
  );
});

const screen = { size: { w: 1, h: 1 }, mode: '16' } as const;

// The columns are device type, screen, last sub-page, opening tab and offered tabs. Only a stored
// 宏分享 decides the opening tab, and only where macros are offered, so the dongle with a screen
// opens on 动画分享 instead.
test.each<[DeviceRecord['type'], boolean, keyof typeof CommunitySubpage, string, string]>([
  ['keyboard', true, '配置分享', '动画分享', '动画分享 配置分享 宏分享'],
  ['keyboard', true, '宏分享', '宏分享', '动画分享 配置分享 宏分享'],
  ['mouse', false, '灯效分享', '宏分享', '配置分享 宏分享'],
  ['dongle', true, '宏分享', '动画分享', '动画分享'],
  ['dongle', false, '灯效分享', '配置分享', ''],
])('a %s (screen: %s) that comes from %s opens on %s', (type, hasScreen, last, first, tabs) => {
  const { store } = keyboardFixture([], hasScreen ? { screen } : {}, { type });
  store.current社区分享SubpageIndex = CommunitySubpage[last];
  expect([firstTab(store), communityTabs(store).join(' ')]).toEqual([first, tabs]);
});

test('a keyboard that keeps no configurations is offered none to download', () => {
  const { store } = keyboardFixture([], {}, { company: 'tovenQX518' });
  expect([firstTab(store), communityTabs(store)]).toEqual(['宏分享', ['宏分享']]);
});
