/*
 * Drives the web and desktop editions against a simulated cloud, from signing in and sharing to a
 * restart, a lost connection and an update. Each test holds both ends: `withCloud` runs client
 * calls inside the page, while the simulator's `cloud` object seeds accounts and releases, hinders
 * replies and logs requests. Steps within a test build on each other, because the account, the
 * saved work and the request log carry over from one to the next.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { strToU8, zipSync } from 'fflate';
import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { cloudBases } from '#services/platform/cloudServices';
import { openWithDevices, testSimulator } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { openDesktop } from '#tests/support/desktop/desktop';
import type * as Cloud from '#tests/support/inPage/cloud';
import { waitUntilIdle } from '#tests/support/page';

const browser = testBrowser();

/** Runs a function of the page with its cloud client. */
async function withCloud<Result>(page: Page, action: (cloud: typeof Cloud) => Promise<Result>) {
  // The client stays in the page and only a handle comes back. `action` is sent there as source
  // text, so it can use its parameter and the page's globals but no variable of the test, and its
  // result has to be serializable.
  const cloud = await page.evaluateHandle((): Promise<typeof Cloud> => Reflect.get(window, 'loadCloud')());
  return cloud.evaluate(action);
}

/** `restart` ends with a page that has lost all it had in memory. */
const editions = {
  async web() {
    const { page, simulator } = await openWithDevices(browser, ['magneticKeyboard']);
    return { page, simulator, restart: () => page.reload().then(() => page) };
  },
  async desktop() {
    const { page, simulator } = await openDesktop(browser, ['magneticKeyboard']);
    // Reopening with the same simulator keeps its accounts and its request log. The page returned
    // is a new one, and the old one is closed, so the test must go on with the result of
    // `restart`.
    const restart = async () => {
      await page.context().close();
      return (await openDesktop(browser, simulator)).page;
    };
    return { page, simulator, restart };
  },
};

test.each(['web', 'desktop'] as const)(
  'the %s edition signs in, shares and downloads, and has its session and works after a restart',
  async (edition) => {
    const { page, simulator, restart } = await editions[edition]();
    const { cloud } = simulator;
    cloud.accounts.add({ name: 'Robin', email: 'robin@example.com', password: 'first' });
    await waitUntilIdle(page);
    const isSaved = await withCloud(
      page,
      async ({ AccountApi, CommunityApi, IotDbItems, companyKey: company }) => {
        await AccountApi.userLogin(company, 'robin@example.com', 'first');
        // 0 and 255 are the ends of a byte's range, so a transfer that mangles binary data would
        // show when the bytes are compared after the restart.
        await CommunityApi.shareBitImage(company, '删除', '', 1, 0, 'macro', Uint8Array.of(0, 255, 13));
        const query = { company, page: 1, per_page: 6, order_by_date: true, screen_type: 'macro' };
        const work = (await CommunityApi.getUserBitImageList(query)).data!.data[0]!.bit_image;
        const { data, md5: id } = (await CommunityApi.downloadImageBymd5(work.md5))!;
        // `id` and `data` come after the spread so that the downloaded values win over any of the
        // same name in the listed work.
        return IotDbItems.saveItemToDb({ ...work, id, data, create_at: 0 }, 'macro', 'macro_buffer');
      },
    );
    expect(isSaved).toBe(true);

    const again = await restart();
    await waitUntilIdle(again);
    await again.getByText('Robin', { exact: true }).waitFor();
    // `data` is spread into plain numbers behind the title, which gives one flat row per work that
    // can be compared after it has left the page.
    const after = await withCloud(again, async ({ AccountApi, IotDbItems, companyKey }) => ({
      works: (await IotDbItems.getAllItems('macro', 'macro_buffer')).map(({ title, data }) => [
        title,
        ...data,
      ]),
      errCode: (await AccountApi.userChangePassword(companyKey, 'first', 'second')).errCode,
    }));
    expect(after).toEqual({ works: [['删除', 0, 255, 13]], errCode: 0 });
    // The log covers the time before the restart too. The exact list therefore also shows that no
    // other logged request carried a cookie.
    const withCookie = cloud.requests.filter(({ cookie }) => cookie).map(({ path }) => path);
    expect(withCookie).toEqual(['/v1/get_web_sess', '/v1/change_password']);

    cloud.hinder({ dead: true });
    // The client must resolve with an error code here. If it rejected, `withCloud` would throw
    // before the comparison.
    const dead = await withCloud(again, ({ UpgradeApi }) => UpgradeApi.getFwVersion(1));
    expect(dead).toEqual({ errCode: -1, errMsg: '网络连接失败' });
  },
);

test("the page's content policy lets it reach the services of a release", async () => {
  const page = await browser.open(inject('baseUrl'));
  // Requests are answered here, so no real service is contacted, while the browser still applies
  // the page's policy. Without the header, `fetch` would reject an answer from another origin.
  await page.route(/^https:/, (route) => route.fulfill({ headers: { 'access-control-allow-origin': '*' } }));
  const bases = [true, false].flatMap((isOwn) => Object.values(cloudBases(isOwn)));
  // A base that the policy blocks makes `fetch` reject, which fails the whole evaluation; `false`
  // would stand for an answer with an error status.
  const answered = await page.evaluate(
    (all) => Promise.all(all.map(async (base) => (await fetch(base)).ok)),
    bases,
  );
  expect(answered).not.toContain(false);
});

test('the desktop edition runs no download as a script, and installs a signed update', async () => {
  const simulator = await testSimulator({ devices: [] });
  const { cloud } = simulator;
  const { page, desktop } = await openDesktop(browser, simulator, {
    updatePublicKey: cloud.releases.publicKey,
  });
  // The reply is valid JavaScript with a script's content type, so the refusal can't come from the
  // file itself. It's used once, which leaves the later download of the update unhindered.
  cloud.hinder({
    times: 1,
    reply: { body: 'window.ran = true', headers: { 'content-type': 'text/javascript' } },
  });
  await expect(page.addScriptTag({ url: '/cloud/communityFiles/x' })).rejects.toThrow();
  // One logged request shows that the script was asked for and refused on its return, not stopped
  // before it was sent.
  expect(cloud.requests).toHaveLength(1);

  const versions = '{"APPVersion":"9.0.0"}';
  const files = [
    'company/company_x/CONFIG.json',
    'dist/index.html',
    'shell/main.cjs',
    'shell/preload.cjs',
    'package.json',
  ];
  const application = Object.fromEntries(files.map((file) => [file, strToU8('new')]));
  cloud.releases.addSigned(
    'app.zip',
    zipSync({ ...application, 'APPVersion.json': strToU8(versions) }),
    '9.0.0',
  );
  // The callback runs in the page, so it leaves the latest progress on `window`, where the test
  // reads it afterwards.
  const isInstalled = await withCloud(page, ({ UpgradeApi }) =>
    UpgradeApi.upgradeSoftware('win64', 'app.zip', undefined, (progress) =>
      Object.assign(window, { progress }),
    ),
  );
  expect(isInstalled).toBe(true);
  expect(await readFile(join(desktop.applicationPath, 'APPVersion.json'), 'utf8')).toBe(versions);
  expect(await page.evaluate(() => Reflect.get(window, 'progress'))).toBeGreaterThan(0);
});
