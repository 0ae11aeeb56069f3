/*
 * Runs the store's actions on works, from saving and loading to writing, sharing and downloading,
 * on a keyboard fixture with a test database and, where needed, a test cloud. `library` builds the
 * keyboard and its stored layers, `community` adds a signed-in user, and `listed` fills the
 * community page on top of that. The tests then compare the messages shown with what the library,
 * the store or the cloud holds. Reading `messages()` empties it, so each call returns what has
 * been shown since the last one.
 */
import { describe, expect, test, vi } from 'vitest';
import { deepClone } from '#base/equality';
import { syncNowBus } from '#devices/buses';
import type { DJ } from '#devices/dj';
import { matrixToConfigs } from '#keys/keyConfigs';
import { loadProfile } from '#profiles/families';
import { CommunityApi } from '#services/cloud/communityApi';
import { companyKey } from '#services/cloud/company';
import { iotManager } from '#services/iot/iotManager';
import { IotDb } from '#services/kv/iotDb';
import type { AppStore } from '#store';
import { signIn, testCloud, testIotDb } from '#tests/support/cloud';
import { gifOf } from '#tests/support/screens';
import { addDevice, keyboardFixture, removeDevice } from '#tests/support/testStore';
import { listenToMessages, png, storeWork } from '#tests/support/works';
import { deflate, inflateAny } from '#works/compression';
import { decodeBuffer, encodeBuffer } from '#works/jsonPayload';
import { Library } from '#works/library';
import { readConfig } from '#works/readers/index';
import { finishChange } from '../keyData/pendingChanges';
import { writeStoredKeyInfo } from '../keyData/storedKeys';
import { blankMacro } from '../macros';
import { HomePageIndex } from '../navigation';
import { actOnRow, isRenamingWork } from './rowActions';
import { deleteWork, loadConfigs, loadPictures, renameWork } from './storedWorks';
import { writeConfig } from './writeConfig';

const disabled = (original: number) => ({ type: 'forbidden', original, index: 0 }) as const;

async function library() {
  const fixture = keyboardFixture(['KeyA'], {}, { reportRate: 8000, version: { usb: 0x500 } });
  // 2348 is the model of the fixture, so these count as its own stored layers. Fn layer `n` holds
  // key `10 + n`, which shows later which layer a save has taken: 11 means layer 1.
  writeStoredKeyInfo(2348, {
    configs: [0, 1, 2, 3].map((sonProfile) => ({ profile: 0, sonProfile, configs: [disabled(4)] })),
    磁轴: [
      { profile: 0, modes: [{ original: 4, index: 0, mode: 'normal', option: 'dks', topDeadZoneTravel: 0 }] },
    ],
    fnConfigs: [0, 1].map((profile) => ({
      profile,
      sonProfile: 0,
      fnSys: 'win',
      configs: [disabled(10 + profile)],
    })),
  });
  const { layerReadRequest } = fixture.record;
  // Replies like the sync engine does when its cache is fresh.
  syncNowBus.subscribe(() => {
    // Answers a request only once it has been started, since the sync engine itself doesn't run
    // here to settle it.
    if (layerReadRequest.事件 !== 'start_开始调用') return;
    Object.assign(layerReadRequest, { isCertain: true, 事件: 'none_调用结束' });
  });
  return { ...fixture, db: await testIotDb(), messages: listenToMessages() };
}

async function community() {
  const fixture = await library();
  const cloud = await testCloud();
  const { password: _, ...user } = await signIn(cloud);
  fixture.store.currentUser = { ...user, company: companyKey };
  return { ...fixture, cloud, user };
}

/**
 * Sorted, so that comparisons don't depend on the order in which the library lists its works.
 */
const titles = async () => (await Library.list('config')).map(({ title }) => title).sort();

describe('the library', () => {
  test('takes the chosen layer under a title of its own, and says when it did not', async () => {
    const { store, record, db, messages } = await library();
    // Starts both saves before either has finished. The second must still take the first one's
    // title into account, which gives `Game` and `Game(2)` instead of two works of the same name.
    await Promise.all([store.handleSaveConfig('Game', false), store.handleSaveConfig('Game', false)]);
    store.fnLayerToShare = 1;
    // Over Bluetooth the report rate can't be set, and this firmware has no top dead zones.
    Object.assign(record.deviceType, { connect: 'bt', version: { usb: 0x300 } });
    await store.handleSaveConfig('Fn', true);
    const fn = (await Library.list('config')).find(({ id }) => id === store.localConfigId);
    expect(fn && readConfig(fn.data)).toMatchObject({
      fn: true,
      name: 'Fn',
      value: [disabled(11)],
      reportRate: undefined,
      magnetismModes: [{ original: 4, topDeadZoneTravel: undefined }],
    });
    // Drops the messages of the saves above, so that the next check sees just the two failures.
    messages();

    db.refuseWrite(2);
    await store.handleSaveConfig('Refused', false);
    store.layerToShare = 3;
    record.isSleep = true;
    await store.handleSaveConfig('Never read', false);
    expect(messages()).toEqual(['error: 保存失败', 'error: 保存失败']);
    expect(await titles()).toEqual(['Fn', 'Game', 'Game(2)']);
  });

  test('keeps a work and its row when renaming or deleting fails', async () => {
    const { store, db, messages } = await library();
    const { id } = await storeWork('config', {}, { title: 'Old' });
    await loadConfigs(store);
    db.refuseWrite(1, 3);
    await renameWork(store, 'config', id, 'New');
    await deleteWork(store, 'config', id);
    expect(messages()).toEqual(['error: 保存失败', 'error: 删除当前作品失败']);
    // Checks the library and the list separately, because a row that changed without its work, or
    // the reverse, would be wrong until the next load.
    expect([await titles(), store.allConfigsInDb.map(({ title }) => title)]).toEqual([['Old'], ['Old']]);
  });

  test('keeps its lists while it cannot be read, but not for another type of device', async () => {
    const { store } = await library();
    await storeWork('keyboard_light_gif', {}, { title: 'Tide' });
    await storeWork('config', {}, { title: 'Game' });
    const lists = async () => {
      await Promise.all([loadPictures(store, 'light'), loadConfigs(store)]);
      return [store.allPicsInDb, store.allConfigsInDb].map((works) => works.map(({ title }) => title));
    };
    expect(await lists()).toEqual([['Tide'], ['Game']]);
    // Without a session the library can't be read: `loadPictures` then returns early and
    // `loadConfigs` falls back to the list in the store, so both titles stay.
    iotManager.sessionId = undefined;
    expect(await lists()).toEqual([['Tide'], ['Game']]);
    addDevice(store, { id: 1, type: 'mouse' });
    store.setCurrentDeviceIdAddr(1, 'path');
    // The library is still unreadable, but `loadConfigs` also filters its fallback by device type,
    // so the keyboard's `Game` goes. Pictures aren't filtered by device.
    expect(await lists()).toEqual([['Tide'], []]);
  });

  test('refuses an animation that no list would show', async () => {
    const { store, messages } = await library();
    // A single pixel per frame keeps the data small, so that the number of frames, 2001, is what
    // gets the animation refused.
    const endless = gifOf(
      1,
      1,
      Array(2001).fill(() => 0),
      [10],
    );
    store.drawingBoard.getGif = async () => new Uint8Array(endless);
    await store.saveScreenAnimation('Endless');
    expect([messages(), await Library.list('screen')]).toEqual([['error: 动画过长无法保存'], []]);
  });

  test('an animation that was edited stays in the list of its company', async () => {
    const { store } = await library();
    const gif = new Uint8Array(gifOf(1, 1, [() => 0, () => 0], [10]));
    const { id, company } = await storeWork('GIF', deflate(gif), { company: 'other' });
    store.allPicsInDb = await Library.entries('screen');
    store.drawingBoard.openedWorkId = id;
    store.drawingBoard.getGif = async () => gif;
    await store.saveScreenAnimation('Edited');
    // Expects exactly one work: the edit replaces the opened one under its id and keeps the
    // company `other`.
    expect(await Library.list('screen')).toMatchObject([{ id, company, title: 'Edited' }]);
  });

  test('leaves the record untouched by whatever it cannot apply', async () => {
    const { store, record, base } = await library();
    base().push(disabled(5));
    record.磁轴.snapKeys = [{ key1: 'KeyA', key2: 'KeyD' }];
    record.KB改键设置.所有Fn改键信息 = [];
    const before = deepClone(record);
    const codeOf = async (payload: unknown) =>
      (await writeConfig(store, record, (await storeWork('config', payload)).id)).errCode;

    // The library must still be empty here. `codeOf` stores a work on each call, after which the
    // same unknown id gives 2 instead of 1.
    expect((await writeConfig(store, record, 'none')).errCode).toBe(1);
    const macros = [{ ...blankMacro(), reportRate: 500 }, { value: { macro: [] } }];
    // None of these can be read as a configuration, although one macro has a `reportRate` and the
    // other a `value`, as configurations do. The last is JSON that breaks off.
    for (const payload of [5, [], null, '', {}, ...macros, png, deflate('{"value":[')]) {
      expect(await codeOf(payload)).toBe(4);
    }
    expect((await writeConfig(store, record, 'none')).errCode).toBe(2);
    expect(await codeOf({ fn: true, value: [], reportRate: 500 })).toBe(6);
    addDevice(store, { id: 1 });
    store.setCurrentDeviceIdAddr(1, 'path');
    // The record is no longer the current device, so `writeConfig` doesn't wait for its layer and
    // returns 5.
    expect(await codeOf({ value: [], reportRate: 500 })).toBe(5);
    expect(deepClone(record)).toEqual(before);
  });

  test.each<[string, (store: AppStore, record: DJ) => unknown, boolean]>([
    ['it is there', () => {}, true],
    ['the keyboard is switched on', (_, { KB改键设置 }) => (KB改键设置.当前按键层 = 2), false],
    [
      'another device takes its place',
      (store, record) => [addDevice(store, { id: 1 }), removeDevice(store, record)],
      false,
    ],
  ])('keeps a configuration for a layer that is being read until %s', async (_, interrupt, isPosted) => {
    const { store, record, posted, messages } = await library();
    const { id } = await storeWork('config', { value: [disabled(5)] });
    // Layer 1 is current but not there yet, as during a read. `writeConfig` notes this 1 before it
    // starts to wait.
    Object.assign(record.KB改键设置, { 当前按键层: 1, 所有改键信息: [] });
    record.layerLoading = 'ing_调用中';
    store.currentHomePageIndex = HomePageIndex.本地配置;
    expect(store.isLoading).toBe(false);
    const writing = store.handleWriteConfig(id);
    // Loading shows that `writeConfig` has reached its wait. An earlier interruption might come
    // before it has noted the layer, and the comparison after the wait would go untested.
    await vi.waitUntil(() => store.isLoading);
    interrupt(store, record);
    // Built after the interruption, so it belongs to the layer that is current by then. In the
    // second case this is 2 instead of the noted 1, and the write is refused even though a layer
    // has arrived.
    const layer = { profile: record.KB改键设置.当前按键层, sonProfile: 0, configs: [] };
    record.KB改键设置.所有改键信息 = [layer];
    record.layerLoading = 'none_调用结束';
    await writing;
    expect([posted().length, layer.configs.length, messages()]).toEqual(
      isPosted ? [1, 1, []] : [0, 0, ['error: 写入失败']],
    );
  });

  test.each([
    ['fn', ['fn配置修改', []]],
    ['mac', ['fn键', ['KeyB']]],
  ] as const)(
    'on Windows, lays only changes over from the layer "%s" of the model',
    async (system, change) => {
      const { store, record, posted } = await library();
      const { base, deviceId: id, ...layers } = (await loadProfile('S87_A'))!;
      // Two systems in `fnSysLayer` keep `fnChangesFor` from returning early, so even a
      // configuration of the same model is compared with the factory keys.
      Object.assign(record.deviceType, { id, name: 'vd5088S87_A', fnSysLayer: { win: 1, mac: 1 } });
      // Leaving out key 5, which is `KeyB`, makes it the one difference from the factory layer.
      // Based on `fn`, the configuration replaces the whole layer, and no key is named. Based on
      // `mac`, it changes `KeyB` alone and leaves the other keys of the Windows layer as they are.
      const own = matrixToConfigs(base, layers[system], 'keyboard').filter(({ original }) => original !== 5);
      await store.handleWriteConfig((await storeWork('config', { fn: true, value: own })).id);
      expect(posted()).toEqual([change]);
    },
  );

  test('applies a report rate that the device offers on its own model, once it has taken the keys', async () => {
    const { store, record, posted } = await library();
    // The rate changes only if the write succeeds and the configuration names the device's own
    // model, 2348. The first row fails on the write, the second on model 7, the third on a missing
    // model, and the fourth goes from 125 to 4000. That one has to stay last, because each pass
    // expects to start from 125.
    for (const [isWritten, model, rate] of [
      [false, 2348, 125],
      [true, 7, 125],
      [true, undefined, 125],
      [true, 2348, 4000],
    ] as const) {
      const deviceType = model && { id: model, name: 'model' };
      const { id } = await storeWork('config', { value: [], reportRate: 4000, deviceType });
      await store.handleWriteConfig(id);
      expect([record.其他设置.reportRate, posted()]).toEqual([125, [['配置修改', []]]]);
      // Plays the part of the sync engine: ending the pending change runs the callback that
      // `writeConfig` has queued with it, and the rate is set there, not earlier.
      if (record.按键修改动作) finishChange(record, record.按键修改动作, isWritten);
      expect(record.其他设置.reportRate).toBe(rate);
    }
  });
});

describe('sharing', () => {
  test('uploads a configuration with the model that it was made on, without the address of its author', async () => {
    const { store, cloud, user, messages } = await community();
    const deviceType = { id: 7, name: 'another' };
    const { id } = await storeWork('config', { name: 'Old', value: [disabled(7)], user, deviceType });
    let isDone = false;
    await store.handleShareConfig('Game', 'For racing', id, () => {
      isDone = true;
    });
    expect([messages(), isDone]).toEqual([['success: 分享成功'], true]);
    const [work] = cloud.community.works;
    // `width` carries the connected model, 2348, whereas the payload keeps model 7, on which the
    // configuration was made.
    expect(work).toMatchObject({
      title: 'Game',
      description: 'For racing',
      width: 2348,
      screen_type: `config:${store.getCurrentCompany()}`,
    });
    const uploaded = work && decodeBuffer(work.data);
    expect(uploaded).toMatchObject({
      name: 'Game',
      deviceType,
      value: [disabled(7)],
      magnetismModes: [],
      isShared: true,
      user: { name: user.name },
    });
    // The configuration is from another model, so this device's report rate must not be added.
    expect(uploaded).not.toHaveProperty('reportRate');
    // `toMatchObject` lets extra fields pass, so the address is searched for in the whole payload.
    expect(JSON.stringify(uploaded)).not.toContain(user.email);
  });

  test('tells of each refusal in the words of its kind', async () => {
    const { store, record, cloud, messages } = await community();
    const picture = await storeWork('PNG', deflate(png), { width: 2, height: 1 });
    store.allPicsInDb = [picture, await storeWork('GIF', deflate('no picture'), { id: 'broken' })];
    const shareAll = async () => {
      await store.handleShareConfig('Game', '', '');
      await store.handleShareMacro({ ...blankMacro(), name: 'Jump' }, '');
      await store.handleShareLocalImageLikeItem(picture.id, { title: 'Flag' });
      return messages();
    };
    expect(await shareAll()).toEqual(Array(3).fill('success: 分享成功'));
    const shared = cloud.community.works[2];
    expect(shared).toMatchObject({ title: 'Flag', width: 2, height: 1 });
    expect(shared && inflateAny(shared.data, 100)).toEqual(png);
    // The second round shares the same content again, and each kind has its own words for that
    // refusal.
    expect(await shareAll()).toEqual([
      'error: 配置已存在',
      'error: 宏已被分享过',
      'error: Error: 内容已存在',
    ]);
    record.isOnline = false;
    expect((await shareAll()).slice(0, 2)).toEqual(Array(2).fill('error: 设备未连接'));
    record.isOnline = true;

    // The order matters. The broken picture fails for its content even though the session has
    // expired, the macro is the first to be told of the expiry, and the configuration after it is
    // asked to sign in.
    cloud.accounts.expireSessions();
    await store.handleShareLocalImageLikeItem('broken');
    await store.handleShareMacro(blankMacro(), '');
    await store.handleShareConfig('Game', '', '');
    expect(messages()).toEqual(['error: 分享失败', 'error: 登录状态已过期，请重新登录', 'error: 请先登录']);
  });
});

describe('a row', () => {
  async function listed(...payloads: [kind: string, data: Uint8Array][]) {
    const fixture = await community();
    const { store, cloud, user } = fixture;
    // The signed-in user owns each work, which the test of deletion relies on.
    const owner = cloud.accounts.all.find(({ id }) => id === user.id);
    const works = payloads.map(([screen_type, data]) =>
      cloud.community.add({ title: '删除', screen_type, data, owner }),
    );
    const query = { company: companyKey, page: 1, per_page: 9, order_by_date: true };
    const lists = await Promise.all(
      payloads.map(([screen_type]) => CommunityApi.getList({ ...query, screen_type })),
    );
    store.currentHomePageIndex = HomePageIndex.社区分享;
    store.state_communitySharingPage.sharedDataList = lists
      .flatMap(({ data }) => data?.data ?? [])
      .map((image) => ({
        image,
        data: cloud.community.file(image.bit_image.md5),
        payloadStatus: 'ready',
      }));
    return { ...fixture, works, page: store.state_communitySharingPage };
  }

  test('is downloaded once unless the user has edited it, and counted only when it is what it claims to be', async () => {
    const hostile: [string, Uint8Array][] = [
      ['GIF', deflate('<svg/>')],
      ['keyboard_light_png', deflate('[]')],
      ['config', encodeBuffer(5)],
      ['macro', encodeBuffer({})],
      ['audio', encodeBuffer([])],
    ];
    const { store, works, page, messages } = await listed(['PNG:acme', deflate(png)], ...hostile);
    // Seven downloads: the six works in order, then the first again. They give one success, five
    // failures and the note that the picture exists, and the repeat doesn't raise the count.
    for (const { md5 } of [...works, ...works.slice(0, 1)]) await actOnRow(store, md5, 'download');
    expect(messages()).toEqual([
      'success: 下载成功，请返回我的作品查看',
      ...hostile.map(() => 'error: 下载失败'),
      'info: 图片已存在',
    ]);
    expect(works.map((work) => work.download_times)).toEqual([1, 0, 0, 0, 0, 0]);
    expect(page.sharedDataList.filter(({ image }) => image.bit_image.download_times === 1)).toHaveLength(1);
    expect(store.allPicsInDb).toEqual(await Library.entries('screen'));
    expect(store.allPicsInDb).toMatchObject([{ id: works[0]?.md5, title: '删除', screen_type: 'PNG:acme' }]);
    for (const shelf of ['light', 'config', 'macro'] as const) expect(await Library.list(shelf)).toEqual([]);

    const [own] = store.allPicsInDb;
    // Saved under the same id but with other data, so the download below must not put the original
    // in its place. It has to become a second work.
    await Library.save('screen', { ...own!, title: 'Mine', data: deflate('edited') });
    // Simulates a short failure of the local services.
    vi.spyOn(IotDb, 'getAllValuesFromDb').mockResolvedValueOnce(undefined);
    await actOnRow(store, own!.id, 'download');
    expect((await Library.list('screen')).map(({ title }) => title).sort()).toEqual(['Mine', '删除']);
  });

  test('of the community waits for its payload, can be reported, and deleted by its owner', async () => {
    const { store, works, page, cloud, messages } = await listed(['PNG', deflate(png)]);
    const { id = 0, md5 } = works[0] ?? {};
    page.sharedDataList = page.sharedDataList.map((row) => ({ ...row, payloadStatus: 'pending' }));
    await actOnRow(store, md5, 'download');
    await actOnRow(store, md5, 'report');
    expect([page.reportItemId, page.isReportModalOpen]).toEqual([id, true]);
    // Starts from page 2, so that the return to page 1 after the last row has gone can be seen.
    page.currentPage = 2;
    // Hinders just the first deletion, with a reason of 5000 characters, of which the message
    // shows 200 and an ellipsis. The second passes the id as a string and succeeds; the third
    // finds the work gone.
    cloud.hinder({ times: 1, reply: { body: { code: 9, err_message: 'x'.repeat(5000) } } });
    await page.handleDeleteMyShareItem(id);
    await page.handleDeleteMyShareItem(`${id}`);
    await page.handleDeleteMyShareItem(id);
    expect([page.sharedDataList, page.currentPage, cloud.community.works]).toEqual([[], 1, []]);
    expect(messages()).toEqual([
      'info: 请稍候',
      `error: ${'x'.repeat(200)}…`,
      'success: 删除成功',
      'error: 删除失败',
    ]);
  });

  // The flags stand for the screen page, the light page and the local configurations, in this
  // order, and exactly one may be set. The page alone doesn't decide: on the screen settings page,
  // a keyboard renames a picture but a mouse renames a configuration.
  test.each([
    ['keyboard', HomePageIndex.屏幕设置页, [true, false, false]],
    ['dongle', 0, [true, false, false]],
    ['keyboard', HomePageIndex.灯光设置页, [false, true, false]],
    ['keyboard', HomePageIndex.本地配置, [false, false, true]],
    ['mouse', HomePageIndex.屏幕设置页, [false, false, true]],
  ] as const)('is renamed by the page on show: a %s on page %i', async (type, index, flags) => {
    const { store } = keyboardFixture([], {}, { type });
    store.currentHomePageIndex = index;
    await actOnRow(store, 'a', 'rename');
    const { state_screenSettingsPage: screen, state_lightCustomizationPage: light } = store;
    expect([screen.isRenamingTitle, light.isRenaming, store.state_localConfigPage.isRenaming]).toEqual(flags);
    expect([isRenamingWork(store, 'a'), isRenamingWork(store, 'b')]).toEqual([true, false]);
  });
});
