import { beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { demoAccount } from '#simulator/cloud/accounts';
import type { CloudFault, CloudStandIn } from '#simulator/cloud/index';
import type { IotManagerStandIn } from '#simulator/services/iotManager';
import { signIn, testCloud, testIotDb } from '#tests/support/cloud';
import { IotDb } from '../kv/iotDb';
import { SessionStore } from '../kv/sessionStore';
import { cloudBases } from '../platform/cloudServices';
import { type HttpStatusEvent, httpStatusBus } from '../streams';
import { AccountApi } from './accountApi';
import { type ApiResult, replyCode } from './apiResult';
import { CommunityApi } from './communityApi';
import { companyKey } from './company';
import type { SharedListPage } from './sharedLists';
import { idToWidthAndHeight, MAX_WORK_BYTES, shareKindFor } from './shareKinds';
import { communityApiBase, downloadBase, downloadBytes, postJson } from './transport';

/**
 * Hoisted because `vi.mock` runs before the imports. `shareKindFor` reads the flag on each call,
 * so a test can switch it, but the transport picks its hosts while loading and doesn't follow a
 * later change.
 */
const edition = vi.hoisted(() => ({ hasOwnCommunity: false, companyKey: 'vandry-web' }));
vi.mock('./company', () => edition);

/**
 * These texts are spelled out rather than taken from `cloudErrors`, so a changed text there fails
 * the tests.
 */
const expired = '登录状态已过期请重新登录';
const offline = '网络连接失败';
const serverError = '服务器内部错误，请稍后重试';
/**
 * With two works per page, the three works of the list test fill one page and start a second.
 */
const query = { company: companyKey, page: 1, per_page: 2, order_by_date: true, screen_type: 'macro' };
/**
 * Bytes that handling as text would damage: 255 never occurs in UTF-8, and 13, 10 is the line
 * break that separates the parts of a form.
 */
const data = Uint8Array.of(0, 255, 13, 10);
/**
 * Width 5 and height 2 are the halves of device ID 0x20005. The first argument is an ignored
 * parameter, and its text must not turn up in a request.
 */
const share = (bytes = data) => CommunityApi.shareBitImage('not sent', '宏', 'about', 5, 2, 'macro', bytes);
const titles = ({ data }: ApiResult<SharedListPage>) => data?.data.map(({ bit_image }) => bit_image.title);

let cloud: CloudStandIn;
let db: IotManagerStandIn;
/** The published statuses. For an error, its text. */
let events: string[];
/**
 * One spy serves all tests and keeps the console quiet, so its calls have to be cleared before
 * each test.
 */
const log = vi.spyOn(console, 'warn').mockReturnValue();

beforeEach(async () => {
  // The table test for share kinds changes this shared object, and the other tests expect the
  // shared edition.
  edition.hasOwnCommunity = false;
  [cloud, db] = await Promise.all([testCloud(), testIotDb()]);
  events = [];
  log.mockClear();
  // `note` writes to whichever array `events` holds at the time. If it stayed subscribed after its
  // test, the next test would see each status twice.
  const note = (event: HttpStatusEvent) =>
    events.push(event.status === 'error' ? event.errorMessage : event.status);
  httpStatusBus.subscribe(note);
  onTestFinished(() => httpStatusBus.unsubscribe(note));
});

it('a release talks HTTPS, and only the shared web edition asks the web host', () => {
  // The lists follow the property order of `cloudBases`, so reordering its properties fails this
  // test too.
  const hosts = (isOwn: boolean) =>
    Object.values(cloudBases(isOwn)).map((base) => base.replace('.vandry.example', ''));
  const versions = ['https://version:3816/api/v2', 'https://version:3816/download'];
  const community = (host: string) => [
    `https://${host}:3816/api/v2`,
    `https://${host}:3816/download/bit_image_file`,
  ];
  expect(hosts(true)).toEqual([...community('community'), ...versions, 'https://account:3814/v1']);
  expect(hosts(false)).toEqual([...community('web'), ...versions, 'https://web:3814/v1']);
});

// In the shared community the company is appended once: "macro:acme" already includes "acme" and
// stays as it is. With an own community the kind is unchanged, except that "undefined" becomes GIF
// for the company "test" and no kind at all for others.
it.each([
  [false, 'macro', 'acme', 'macro:acme'],
  [false, 'macro:acme', 'acme', 'macro:acme'],
  [false, 'macro', '', 'macro'],
  [true, 'macro', 'acme', 'macro'],
  [true, 'undefined', 'acme', undefined],
  [true, 'undefined', 'test', 'GIF'],
])('own community: %s, the kind %s of "%s" is sent as %s', (isOwn, kind, company, word) => {
  edition.hasOwnCommunity = isOwn;
  expect(shareKindFor(kind, company)).toBe(word);
});

it('splits a device ID into two unsigned halves', () => {
  // 0x20005 has 5 in its low 16 bits and 2 above them. -2 has the bits 0xFFFFFFFE, which give
  // 65534 and 65535; a signed shift would make the height -1.
  expect([0x20005, -2].map(idToWidthAndHeight)).toEqual([
    { width: 5, height: 2 },
    { width: 65534, height: 65535 },
  ]);
});

describe('the transport', () => {
  const answering = (status: number, body: unknown): CloudFault => ({ reply: { status, body } });

  // Each row has the fault, the error text of the result and the middle event. A body that isn't
  // an envelope gives the general error even with status 200. The word "session" means an expired
  // session only outside HTML, hence the different results for 500 and 502. For a plain 500, the
  // event and the result differ in their comma.
  it.each<[CloudFault, string | undefined, string]>([
    [answering(200, { code: 0 }), undefined, 'settled'],
    [answering(200, { code: 3, err_message: 'no' }), 'no', 'no'],
    [answering(200, '<html>'), serverError, serverError],
    [answering(500, 'bad session'), expired, expired],
    [answering(500, 'crash'), serverError, '服务器内部错误, 请稍后重试'],
    [answering(502, '<html>Your session: 4711'), serverError, serverError],
    [answering(404, { code: 3, err_message: 'gone' }), 'gone', 'gone'],
    [{ dead: true }, offline, offline],
  ])('posts JSON: %j', async (fault, errMsg, event) => {
    cloud.hinder(fault);
    const result = await CommunityApi.addBitImageDownloadTime(1);
    // `errCode` tells only success from failure here: the service's own code 3 also becomes -1.
    expect([result.errCode, result.errMsg]).toEqual([errMsg ? -1 : 0, errMsg]);
    // `postJson` publishes the outer two. A success therefore settles twice, once for the envelope
    // and once for the call.
    expect(events).toEqual(['pending', event, 'settled']);
  });

  it('gives a slow server up', async () => {
    // The held request gets no answer, so only the timeout can end it.
    cloud.hold('/list');
    // Calls `postJson` directly because `postCommunity` has a fixed timeout of 8000 ms. A timeout
    // gives the same text as a dead connection; only the log tells them apart.
    const result = await postJson(`${communityApiBase}/list`, {}, { timeout: 20 });
    expect(result).toEqual({ errCode: -1, errMsg: offline });
  });

  // Uploads publish neither "pending" nor a closing "settled". If the HTTP exchange itself fails,
  // `postCommunityForm` publishes an error first and `resultOf` a second one, so 413 gives two
  // texts. A refusal in a reply with status 200 gives one.
  it.each<[CloudFault, string | undefined, string[]]>([
    [answering(200, { code: 0 }), undefined, ['settled']],
    [answering(200, { code: 2, err_message: 'twice' }), 'twice', ['twice']],
    [answering(413, '<html>'), serverError, ['HTTP 413', serverError]],
    [{ dead: true }, offline, [offline, offline]],
  ])('posts a form: %j', async (fault, errMsg, expected) => {
    // Without a stored session and user, `share` would be refused before it sends anything, and
    // the fault would never be met.
    await signIn(cloud);
    cloud.hinder(fault);
    const result = await share();
    expect([result.errCode, result.errMsg, events]).toEqual([errMsg ? -1 : 0, errMsg, expected]);
  });

  it('downloads without events, with progress when the length is known', async () => {
    const download = async () => {
      const progress: number[] = [];
      const result = await downloadBytes(`${downloadBase}/file`, (fraction) => progress.push(fraction));
      // The outcome is the number of bytes on success and the error text otherwise.
      return { outcome: result.data?.length ?? result.errMsg, progress };
    };
    // One mebibyte is meant to arrive in several chunks, as the first progress value has to be
    // below 1.
    cloud.releases.files.set('file', new Uint8Array(1 << 20));
    const { outcome, progress } = await download();
    expect([outcome, progress[0]! < 1, progress.at(-1)]).toEqual([1 << 20, true, 1]);
    // "chunked" is 7 bytes long and comes without a known length, so there is no fraction to
    // report. A session text counts as expiry whatever the error status is.
    for (const [fault, outcome] of [
      [answering(200, 'chunked'), 7],
      [answering(401, 'no session'), expired],
      [answering(500, 'crash'), serverError],
      [{ dead: true }, offline],
    ] as const) {
      cloud.hinder(fault);
      expect(await download()).toEqual({ outcome, progress: [] });
    }
    // Holds for the failed downloads too: their callers learn of a failure only from the result.
    expect(events).toEqual([]);
  });
});

describe('the community', () => {
  it('takes a work once, hands it out, and keeps its likes and reports until it is deleted', async () => {
    const me = await signIn(cloud);
    const [session] = await SessionStore.getUserSessionPath();
    // Stores the cookie with attributes, as a server would send it. The upload below must contain
    // only the part before "; Path".
    await SessionStore.setUserSessionPath([`${session}; Path=/; HttpOnly`]);
    expect(await share()).toMatchObject({ errCode: 0, code: 0 });
    // Compares entries because `toEqual` ignores the key order of objects, while the service
    // depends on the order of the fields. Numbers are expected as text, since a form has no other
    // type for them.
    expect(Object.entries(cloud.requests[0]!.body)).toEqual(
      Object.entries({
        title: '宏',
        description: 'about',
        width: '5',
        height: '2',
        screen_type: 'macro',
        user_id: `${me.id}`,
        session,
        company: 'vandry-web',
        image: data,
      }),
    );
    // The same work again is refused with code 2, which `replyCode` takes from the reply.
    expect(replyCode(await share())).toBe(2);

    const { id, md5 } = cloud.community.works[0]!;
    expect(await CommunityApi.downloadImageBymd5(md5)).toEqual({ md5, data });
    // Downloading the file doesn't count as a download; this separate call does. That is why
    // `download_times` is 1 below, after one of each.
    await CommunityApi.addBitImageDownloadTime(id);
    await CommunityApi.evaluateImage('not sent', id, 1);
    await CommunityApi.reportBitImage('not sent', id, '其他', 'why');
    expect((await CommunityApi.getUserLikes(query)).data?.data).toMatchObject([
      { user_name: me.name, my_score: 1, like_count: 1, bit_image: { id, download_times: 1 } },
    ]);
    expect(cloud.community.reports).toEqual([
      { user_id: me.id, company: 'vandry-web', bit_image_id: id, description: 'why', report_type: '其他' },
    ]);
    expect(titles(await CommunityApi.getUserBitImageList(query))).toEqual(['宏']);
    // Unlike the other calls here, deletion sends the company it is given, so "acme" appears in
    // the request instead of `companyKey`.
    await CommunityApi.deleteBitImage('acme', id);
    expect(cloud.requests.at(-1)?.body.session).toEqual({ session, company: 'acme' });
    expect(await CommunityApi.downloadImageBymd5(md5)).toBeUndefined();

    // Ends the sessions on the server only. The stored cookie remains, so both calls below still
    // go out and are refused there.
    cloud.accounts.expireSessions();
    // The upload's refusal has a code, which is kept with the reply. The list call gets the
    // general expiry text instead.
    expect(replyCode(await share())).toBe(1);
    expect((await CommunityApi.getUserLikes(query)).errMsg).toBe(expired);
  });

  it('lists by page, device and keyword without a session', async () => {
    // Added in this order, the works are listed as blue, green, red when the newest come first.
    // Green has height 0 and so belongs to device 5, not to 0x20005.
    for (const [title, height] of Object.entries({ red: 2, green: 0, blue: 2 })) {
      cloud.community.add({ title, screen_type: 'macro', width: 5, height, data });
    }
    const second = await CommunityApi.getList({ ...query, page: 2 });
    // `totle_count` counts pages: three works at two per page make 2.
    expect([titles(second), second.data?.totle_count]).toEqual([['red'], 2]);
    // The session is undefined here, and `JSON.stringify` drops such a property.
    expect(cloud.requests[0]?.body).not.toHaveProperty('session');
    expect(titles(await CommunityApi.searchList(query, 'EE'))).toEqual(['green']);
    expect(titles(await CommunityApi.getListByID(query, [0x20005]))).toEqual(['blue', 'red']);
    // Without a kind the property must be missing, not a list with an undefined element, which
    // JSON would turn into `[null]`.
    await CommunityApi.getListByID({ ...query, screen_type: undefined }, []);
    expect(cloud.requests.slice(-2).map(({ body }) => body.screen_type)).toEqual([['macro'], undefined]);
  });

  it('asks nothing that needs a session or a user without one', async () => {
    const report = () => CommunityApi.reportBitImage('', 1, '其他', '');
    // The calls start before any session is stored, and each must be refused locally.
    const refused = [
      share(),
      report(),
      CommunityApi.evaluateImage('', 1, 1),
      CommunityApi.deleteBitImage('', 1),
    ];
    const results = await Promise.all(refused);
    // Now there is a session but no user. Only sharing and reporting also need the user's ID, so
    // only these two are repeated.
    await SessionStore.setUserSessionPath(['vdsessionTest=1']);
    results.push(await share(), await report());
    expect(results).toEqual(Array(6).fill({ errCode: -1, errMsg: 'session错误' }));
    // The refusal comes before the transport is reached, so not even "pending" is published.
    expect([cloud.requests, events]).toEqual([[], []]);
  });

  it('reads an odd list, and makes a hostile one harmless', async () => {
    const listOf = (data: unknown) => {
      cloud.hinder({ reply: { body: { code: 0, data } } });
      return CommunityApi.getList(query);
    };
    const description = 'W'.repeat(1e6);
    // The ID "1" is read as the number 1, while the unusable score, count and texts fall back to 0
    // and empty text. One bad field doesn't cost the whole entry.
    const odd = {
      my_score: 9,
      like_count: -1,
      user_name: [],
      bit_image: { id: '1', md5: 'm', title: {}, description },
    };
    // The first three entries are dropped: two have no work, and the work with ID 2 has no `md5`.
    const { data } = await listOf({ data: [null, {}, { bit_image: { id: 2 } }, odd], totle_count: 'many' });
    const bit_image = { id: 1, title: '', screen_type: '', create_at: { secs_since_epoch: 0 } };
    expect(data).toMatchObject({
      data: [{ my_score: 0, like_count: 0, user_name: '', bit_image }],
      totle_count: 0,
    });
    expect(data?.data[0]?.bit_image.description).toHaveLength(5000);
    // Null is an empty list, but 5 is no list at all and fails the call.
    expect(await listOf({ data: null })).toMatchObject({ data: { data: [] } });
    expect(await listOf({ data: 5 })).toMatchObject({ errCode: -1, errMsg: serverError });
  });

  it('takes no file that is longer than any work', async () => {
    // One byte over the limit, so an accidental `>=` elsewhere wouldn't show here, but a missing
    // check would.
    const endless = new Uint8Array(MAX_WORK_BYTES + 1);
    const { md5 } = cloud.community.add({ title: '', screen_type: 'GIF', data: endless });
    // The content length alone exceeds the limit, so the body is cancelled unread.
    expect(await CommunityApi.downloadImageBymd5(md5)).toBeUndefined();
    // Again, but without a content length.
    cloud.hinder({ reply: { body: ' '.repeat(endless.length) } });
    // This time the limit applies to the bytes counted while reading.
    expect(await CommunityApi.downloadImageBymd5(md5)).toBeUndefined();
  });

  it('gives up a file that never comes', async () => {
    const { md5 } = cloud.community.add({ title: '', screen_type: 'GIF', data });
    const file = cloud.hold(md5);
    // Fakes only the two functions that the silence timer uses, and does so before the download
    // starts that timer. Other timers stay real.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    onTestFinished(() => void vi.useRealTimers());
    const download = CommunityApi.downloadImageBymd5(md5);
    // Waits until the server has the request, so that the time runs out during the exchange and
    // not before it.
    await file.reached;
    vi.advanceTimersByTime(30_000);
    expect(await download).toBeUndefined();
  });

  it('lets no md5 lead to another path', async () => {
    // "%2e%2e" is in the list because URL parsers treat it like "..", so its percent signs must be
    // encoded as well.
    for (const md5 of ['', '.', '..', '../x', '\ud800', '%2e%2e', 'a?b#c\\..']) {
      expect(await CommunityApi.downloadImageBymd5(md5)).toBeUndefined();
    }
    // Four of the seven names cause no request. The other three arrive as a single path segment,
    // with slash, question mark and hash encoded.
    expect(cloud.requests.map(({ path }) => path.replace('/download/bit_image_file/', ''))).toEqual([
      '..%2Fx',
      '%252e%252e',
      'a%3Fb%23c%5C..',
    ]);
  });
});

describe('an account', () => {
  const { name, email, password } = demoAccount;
  const login = (secret = password) => AccountApi.userLogin(companyKey, email, secret);
  // Reads both stored parts, the user and the cookie, since signing in and out must change them
  // together.
  const stored = async () => [await SessionStore.getSessionUser(), await SessionStore.getUserSessionPath()];
  const user = { id: 1, name, gender: 'male', email, company: companyKey };

  it('is registered, signed in, given new passwords and signed out', async () => {
    const register = () => AccountApi.userRegister(companyKey, name, 'male', email, password);
    expect((await register()).errCode).toBe(0);
    // Account calls settle once, unlike successful community calls.
    expect(events).toEqual(['pending', 'settled']);
    // A refused registration has an object with a text per field as its `errMsg`, whereas a
    // refused login has a plain string.
    expect(await register()).toMatchObject({ errCode: 3, errMsg: { email: expect.any(String) } });
    expect(await login('wrong')).toMatchObject({ errCode: 3, errMsg: expect.any(String) });
    expect(await stored()).toEqual([[], []]);

    expect(await login()).toEqual({ errCode: 0, data: user });
    expect(await IotDb.getItemFromDb('user', 'session_user')).toEqual([user]);
    // Sharing needs both the stored session and the stored user, so this shows that the login
    // saved what the community calls read.
    expect((await share()).errCode).toBe(0);
    expect((await AccountApi.userChangePassword(companyKey, password, 'second')).errCode).toBe(0);

    // Only the first logout fails. User and cookie must survive it, so that the second attempt
    // still has a session to end.
    cloud.hinder({ path: '/logout', times: 1, reply: { status: 502, body: 'Bad gateway' } });
    expect((await AccountApi.userLogout(companyKey)).errCode).toBeUndefined();
    expect((await stored()).flat()).toHaveLength(2);
    await AccountApi.userLogout(companyKey);
    expect(await stored()).toEqual([[], []]);

    await AccountApi.reqFindPassVerifyCode(companyKey, email);
    const reset = async (code = '') =>
      (await AccountApi.findPassword(companyKey, email, code, 'third')).errCode;
    // The elements are evaluated in order, so the wrong code is tried first and must not use up
    // the right one.
    expect([await reset('0'), await reset(cloud.accounts.verifyCodes.get(email))]).toEqual([1, 0]);
    expect((await login('third')).errCode).toBe(0);
  });

  // The cookie named `vdsessionTest` is picked even if another comes first; without it, the first
  // pair is taken. Attributes are never stored.
  it.each([
    ['other=1; vdsessionTest=2; Path=/; HttpOnly', 'vdsessionTest=2'],
    ['vdsessionTest=2', 'vdsessionTest=2'],
    ['other=1; Path=/', 'other=1'],
    ['', 'earlier'],
  ])('stores the web session "%s" as "%s"', async (sess, expected) => {
    cloud.accounts.add();
    await SessionStore.setUserSessionPath(['earlier']);
    cloud.hinder({ path: '/get_web_sess', reply: { body: { errCode: 0, data: { sess } } } });
    await login();
    expect(await stored()).toEqual([[user], [expected]]);
  });

  // Signing in writes twice, and the store refuses the first or the second write. In the second
  // case the part already written has to be removed again.
  it.each([1, 2])("isn't signed in when write %i to the store is refused", async (nth) => {
    cloud.accounts.add();
    db.refuseWrite(nth);
    expect(await login()).toEqual({ errCode: -1, errMsg: '本地DB错误' });
    expect(await stored()).toEqual([[], []]);
  });

  it('loses its stored user, but not the session text, when the session has expired', async () => {
    await signIn(cloud);
    cloud.accounts.expireSessions();
    expect(await AccountApi.userChangePassword(companyKey, 'a', 'b')).toMatchObject({
      errCode: -1,
      errMsg: expired,
    });
    expect(events).toEqual(['pending', expired, 'settled']);
    // With the user gone, sharing and reporting are refused locally, while calls that need only a
    // session still send the old text.
    expect(await stored()).toEqual([[], [expect.any(String)]]);
  });

  it('keeps codes and addresses for the log when no reply comes, and logs no secret', async () => {
    cloud.hinder({ dead: true });
    expect(await login()).toEqual({ errCode: -1, errMsg: offline });
    // The reply repeats the password, so logging the body would reveal it.
    cloud.hinder({ reply: { status: 400, body: `refused ${password}` } });
    await login();
    // Comparing the complete list of calls also shows that nothing else was logged. The host is
    // cut off the address.
    expect(log.mock.calls).toEqual([['[Cloud] ERR_NETWORK /v1/login'], ['[Cloud] 400 /v1/login']]);
  });
});
