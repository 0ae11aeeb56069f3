import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { IotManagerStandIn } from '#simulator/services/iotManager';
import { testIotDb } from '#tests/support/cloud';
import { BuildCompany } from '../build/buildCompany';
import { iotManager } from '../iot/iotManager';
import { DBPATH, IotDb } from './iotDb';
import { type ImageLikeItem, IotDbItems } from './items';
import { SessionStore } from './sessionStore';
import { ShareImageCache } from './shareImageCache';

const edition = vi.hoisted(() => ({ isDesktop: false }));
vi.mock('../build/buildCompany', async (original) => ({
  ...(await original()),
  get isDesktopBuild() {
    return edition.isDesktop;
  },
}));

const pair = [DBPATH.CONFIG_NEW, DBPATH.CONFIG_NEW_BUFFER] as const;
const bytes = (text: string) => new TextEncoder().encode(text);
const work = (id: string, fields: Partial<ImageLikeItem> = {}): ImageLikeItem => ({
  id,
  title: id,
  screen_type: 'config',
  create_at: 5,
  company: BuildCompany.currentCompany,
  data: bytes(`data of ${id}`),
  width: 7,
  height: 0,
  ...fields,
});
const save = (item: ImageLikeItem) => IotDbItems.saveItemToDb(item, ...pair);
const list = () => IotDbItems.getAllItems(...pair);

let service: IotManagerStandIn;
beforeEach(async () => {
  edition.isDesktop = false;
  service = await testIotDb();
});

it('stores a work as other programs expect it: quoted keys, and the metadata without the payload', async () => {
  const { data, ...metadata } = work('abc');
  expect(await save(work('abc'))).toBe(true);
  const stored = (store: string) => iotManager.getItemFromDb(`web_driver/iot_db/${store}`, bytes('"abc"'));
  expect(JSON.parse(new TextDecoder().decode(await stored('config_new')))).toEqual(metadata);
  expect(await stored('config_buffer_new')).toEqual(data);
});

it('answers neutrally without a session', async () => {
  await save(work('a'));
  iotManager.sessionId = undefined;
  const reads = [list(), SessionStore.getSessionUser(), ShareImageCache.getAllShareImageList()];
  expect(await Promise.all(reads)).toEqual([[], [], []]);
  expect([await save(work('b')), await IotDbItems.deleteItem({ id: 'a' }, ...pair)]).toEqual([false, false]);
});

describe('the list of works', () => {
  it('has complete works only, whatever else lies in the stores', async () => {
    await IotDb.insertBufferToDB(pair[1], 'b', bytes('paired by key, not by place'));
    await IotDb.insertDataToDB(pair[0], 'config', [{ name: 'a shared configuration' }]);
    await IotDb.insertBufferToDB(pair[0], 'damaged', bytes('{"id'));
    await IotDb.insertBufferToDB(pair[1], 'only data', bytes('x'));
    await IotDb.insertDb(pair[0], 'only metadata', { id: 'only metadata' });
    await save(work('a'));
    await save(work('b'));
    await IotDb.insertDb(pair[0], 'double', { id: 'a' });
    await save(work('odd'));
    await IotDb.insertDb(pair[0], 'odd', { id: 'odd', title: {}, screen_type: 5, width: '7' });
    const odd = work('odd', { title: '', screen_type: '', create_at: 0, company: '', width: 0 });
    await save(work('endless', { title: 'W'.repeat(1000) }));
    const cut = work('endless', { title: 'W'.repeat(256) });
    const complete = [work('a'), work('b'), odd, cut];
    expect(await list()).toEqual(complete);
    expect(await IotDbItems.getAllEntries(...pair)).toEqual(complete.map(({ data: _, ...entry }) => entry));
  });

  it('is empty when keys and payloads differ in number', async () => {
    await save(work('a'));
    vi.spyOn(iotManager, 'getAllKeysFromDb').mockResolvedValueOnce([bytes('"a"'), bytes('"b"')]);
    expect(await list()).toEqual([]);
  });

  it.each([
    [false, ['own', 'web', 'other']],
    [true, ['own']],
  ])('desktop: %s, has the works %j', async (isDesktop, ids) => {
    edition.isDesktop = isDesktop;
    await save(work('own'));
    await save(work('web', { company: 'vandry-web' }));
    await save(work('other', { company: 'arqen' }));
    expect((await list()).map(({ id }) => id)).toEqual(ids);
  });

  it('sees the writes that were asked before it whole, and none of the later ones', async () => {
    await save(work('a'));
    const [, , listed] = await Promise.all([
      save(work('b')),
      IotDbItems.deleteItem({ id: 'a' }, ...pair),
      list(),
      save(work('c')),
    ]);
    expect(listed).toEqual([work('b')]);
  });
});

describe('a refused write', () => {
  it.each([
    ['the metadata of a stored work', 1, work('old', { title: 'changed', data: bytes('changed') })],
    ['the payload of a stored work', 2, work('old', { title: 'changed', data: bytes('changed') })],
    ['the metadata of a new work', 1, work('new')],
    ['the payload of a new work', 2, work('new')],
  ])('of %s is reported and leaves the list as it was', async (_, nth, item) => {
    await save(work('old'));
    service.refuseWrite(nth);
    expect(await save(item)).toBe(false);
    expect(await list()).toEqual([work('old')]);
  });

  it('keeps the old title of a rename, which otherwise takes one write', async () => {
    await save(work('a'));
    service.refuseWrite(2);
    const rename = (id: string, title: string) => IotDbItems.renameItem({ id }, title, pair[0]);
    const results = [await rename('a', 'first'), await rename('a', 'second'), await rename('gone', 'third')];
    expect(results).toEqual([true, false, false]);
    expect(await list()).toEqual([work('a', { title: 'first' })]);
  });

  it("doesn't stop the other half of a deletion", async () => {
    await save(work('a'));
    service.refuseWrite(1);
    expect(await IotDbItems.deleteItem({ id: 'a' }, ...pair)).toBe(false);
    expect(await IotDb.getAllKeysFromDb(pair[1])).toEqual([]);
  });
});

it('keeps downloaded files by their md5', async () => {
  const files = ['one', 'two'].map((md5) => ({ md5, data: bytes(md5) }));
  await Promise.all(files.map(ShareImageCache.addShareImageToDB));
  expect(await ShareImageCache.getAllShareImageList()).toEqual(files);
});

it.each([[null], ['text'], [[null, 5, { name: 'no id' }]]])(
  'reads %j as no user and no session',
  async (value) => {
    for (const key of ['session_user', 'user_session_path']) await IotDb.insertDb(DBPATH.USER, key, value);
    expect([await SessionStore.getSessionUser(), await SessionStore.getUserSessionPath()]).toEqual([[], []]);
  },
);
