/*
 * Shares, finds, downloads, writes, rates and deletes works through the community page, with a
 * simulated cloud and a simulated keyboard on either side. openCommunity prepares the page and the
 * helpers that address a work by its title. The first test passes works from one user to another
 * and follows them into the device. The others cover the handling of lists and how the page copes
 * with broken data, held replies and a server that does not answer. Checks look at the page, the
 * cloud's lists and the device's memory.
 */
import { expect, test } from 'vitest';
import { demoAccount } from '#simulator/cloud/accounts';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { toasts, withStore } from '#tests/support/page';
import { gifOf, patch, pixelsOf } from '#tests/support/screens';
import { hostilePayloads, png } from '#tests/support/works';
import { deflate } from '#works/compression';
import { addSampleWorks, sampleWorks } from '../../../scripts/sampleWorks';

const browser = testBrowser();
/**
 * The id must belong to the named model, because lights are offered only for the keyboard they
 * were made for.
 */
const [name, deviceId] = ['S75X_A', 4070];

async function openCommunity() {
  const live = await openWithDevices(browser, [await modelKeyboard(name)]);
  const { page, control } = live;
  const row = (title: string) =>
    page.getByRole('row').filter({ has: page.getByTitle(title, { exact: true }) });
  return {
    ...live,
    cloud: live.simulator.cloud,
    row,
    // The buttons have the same names in each row, so the title picks the row first. Titles must
    // therefore be unique in the list shown.
    press: (title: string, button: string) =>
      row(title).getByRole('button', { name: button, exact: true }).click(),
    // Uses the demo password, so it fits accounts that were added without one of their own. It
    // returns once the dialog is gone.
    async signIn(email: string) {
      await control('button', 'Sign In').click();
      await control('textbox', 'Email').fill(email);
      await page.getByLabel('Password', { exact: true }).fill(demoAccount.password);
      await control('button', 'Sign In', 'dialog').click();
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    },
  };
}

test('what one user shares, another finds in the keyboard and the macro editor', async () => {
  const live = await openCommunity();
  const { page, cloud, simulator, control, navItem, row, press, waitForToast, signIn, waitUntilIdle } = live;
  const keyboard = simulator.keyboard(name);
  // These accounts exist in the cloud from the start, so no registration is needed.
  const [robin, kim] = ['Robin', 'Kim'].map((user) =>
    cloud.accounts.add({ name: user, email: `${user}@a.de` }),
  );
  const choose = async (action: string) => {
    await control('button', 'Actions').click();
    await control('menuitem', action).click();
  };
  // Waits for the newest work in the cloud, since the upload is still running when the click
  // returns. Checking the owner shows that it was stored under Robin.
  const share = async (title: string) => {
    await control('button', 'Confirm', 'dialog').click();
    await expect.poll(() => cloud.community.works.at(-1)).toMatchObject({ title, owner: robin });
  };
  await signIn(robin!.email);

  // Robin's library is filled from the community, which then forgets these works.
  const frames = [patch(10, 10, 20, 10), patch(40, 30, 20, 10)];
  const data = deflate(gifOf(160, 80, frames, [80]));
  cloud.community.add({ title: 'Patches', screen_type: 'GIF', width: 160, height: 80, data });
  for (const work of await sampleWorks(deviceId)) {
    // For lights, width carries the device id, so only those for this keyboard are added.
    if (['Scanner', 'Good game'].includes(work.title) && work.width === deviceId) cloud.community.add(work);
  }
  // A list that is left takes along the rows that are still to be downloaded.
  const download = async (title: string, works: number) => {
    await control('img', title).waitFor();
    await choose('Download');
    // The number is the total in the library, so it goes up by one with each download.
    await expect.poll(() => withStore(page, ({ allPicsInDb }) => allPicsInDb.length)).toBe(works);
  };
  await navItem('Community Share').click();
  await control('combobox', 'Light Effect').selectOption('dynamic');
  await download('Scanner', 1);
  await control('tab', 'Animation Sharing').click();
  await download('Patches', 2);
  await control('tab', 'Macro Sharing').click();
  await press('Good game', 'Download');
  await waitForToast('Downloaded. You can find it on the Macro Editing page');
  // Empties the cloud's own array in place. What is found there later can only come from Robin's
  // sharing.
  cloud.community.works.length = 0;

  await navItem('Macro Editing').click();
  const macro = control('listitem', 'Good game');
  await macro.getByRole('button', { name: 'Share' }).click();
  await share('Good game');
  // With the local macro gone, the one that appears after Kim's download must come from the
  // community.
  await macro.getByRole('button', { name: 'Delete' }).click();
  await macro.waitFor({ state: 'detached' });
  for (const [place, title] of [
    ['Display Settings', 'Patches'],
    ['Light Settings', 'Scanner'],
  ] as const) {
    // The tab My Works lists the local library, which still has both works after the community was
    // emptied.
    await navItem(place).click();
    await control('tab', 'My Works').click();
    await control('img', title).waitFor();
    await choose('Share');
    await share(title);
  }

  await navItem('Keyboard Settings').click();
  await live.key('KeyA').click();
  // The method gets no argument, so the key has to be selected on the picture first.
  await withStore(page, (store) => store.禁用按键());
  await waitUntilIdle();
  // A copy of the layer with the change to A. Kim's keyboard has to match it at the end.
  const sharedLayer = [...keyboard.layer(0)];
  await control('button', 'Profile 1').click();
  await control('menuitem', 'Actions Profile 1').click();
  await control('menuitem', 'Save').click();
  await control('textbox', 'Configuration Name').fill('No A');
  await control('button', 'OK').click();
  await waitForToast('Configuration saved');
  // Undoes the change to A, so that writing the downloaded configuration later has something to
  // do.
  await withStore(page, (store) => {
    store.恢复按键_键盘设置页();
    store.reset_键盘状态_UI层();
  });
  await waitUntilIdle();
  // Without this difference the last comparison of the test would pass even if nothing were
  // written.
  expect([...keyboard.layer(0)]).not.toEqual(sharedLayer);
  await navItem('Local Configurations').click();
  await choose('Share');
  await share('No A');
  // Removes the local configuration as well, so that Kim's must be downloaded.
  await control('button', 'Delete').click();
  await waitForToast('Work deleted');
  await navItem('User Center').click();
  // Writing works to the device is then tried without being signed in.
  await control('button', 'Sign Out').click();

  await navItem('Community Share').click();
  await control('tab', 'Light Effect Sharing').click();
  await control('combobox', 'Light Effect').selectOption('dynamic');
  await control('img', 'Scanner').waitFor();
  await press('Scanner', 'Write');
  await waitForToast('Written to the device');
  // The light has 12 frames, each with a delay of 100, and all must have arrived.
  expect([...keyboard.settings.animation.values()].map(({ delay }) => delay)).toEqual(Array(12).fill(100));
  await waitUntilIdle();

  await control('tab', 'Animation Sharing').click();
  await press('Patches', 'Write');
  const screen = simulator.screen(name);
  // 80 is the delay given to gifOf above. Its arrival shows that the transfer has begun, and
  // waiting for idle lets it finish.
  await expect.poll(() => screen.announced?.delay).toBe(80);
  await waitUntilIdle();
  expect([0, 1].map((n) => screen.pixels(160, 80, n))).toEqual(
    frames.map((paint) => pixelsOf(160, 80, paint)),
  );

  await signIn(kim!.email);
  await control('tab', 'Macro Sharing').click();
  await row('Good game').getByText('Robin').waitFor();
  await press('Good game', 'Download');
  await waitForToast('Downloaded. You can find it on the Macro Editing page');
  await control('tab', 'Configuration Sharing').click();
  await press('No A', 'Download');
  // Must be exact, because the message for the macro also begins with "Downloaded".
  await toasts(page).getByText('Downloaded', { exact: true }).waitFor();
  await navItem('Macro Editing').click();
  await control('listitem', 'Good game').waitFor();
  await navItem('Local Configurations').click();
  await control('button', 'Write').click();
  // The layer was reset before, so equality means that the configuration made the whole way from
  // Robin's keyboard to Kim's.
  await expect.poll(() => [...keyboard.layer(0)]).toEqual(sharedLayer);
});

test('works are paged, searched, rated, reported, edited and deleted', async () => {
  const { page, cloud, control, navItem, row, press, waitForToast, signIn } = await openCommunity();
  const owner = cloud.accounts.add();
  await addSampleWorks(cloud, owner, deviceId);
  // The row is found by its exact title, so the page has to show these characters unchanged
  // although its own texts are in English.
  cloud.community.add({ title: '删除', screen_type: 'PNG', data: deflate(png) });
  await navItem('Community Share').click();
  await control('tab', 'My Likes').click();
  // A visitor who is not signed in has no likes to list and is asked to sign in.
  await waitForToast('Please sign in and try again');
  await signIn(demoAccount.email);

  // Lights for another keyboard fill the service's first page, and none of them is shown.
  const foreign = { title: 'Other', screen_type: 'keyboard_light_png', owner, data: png };
  for (let n = 0; n < 6; n++) cloud.community.add(foreign);
  await control('tab', 'My Shares').click();
  await page.getByText('No Data').waitFor();
  // The page buttons must stay usable although the first page shows nothing, or the works behind
  // it could not be reached.
  await control('button', '2').click();
  await control('img', 'Rainbow').waitFor();

  await control('tab', 'Animation Sharing').click();
  await control('img', 'Sunset').waitFor();
  await control('button', '2').click();
  await press('删除', 'Like');
  await row('删除').getByRole('button', { name: 'Like', pressed: true }).waitFor();
  await press('删除', 'Actions');
  await control('menuitem', 'Report').click();
  await control('radio', 'Sexual or Vulgar').click();
  await control('textbox', 'Please describe the problem').fill('Too red');
  await control('button', 'OK').click();
  await waitForToast('Report sent');
  // The choice is labelled in English, but the service receives its own Chinese term.
  expect(cloud.community.reports).toMatchObject([{ report_type: '色情低俗', description: 'Too red' }]);

  // The search ignores case: "sun" finds Sunset and drops the other work.
  await control('textbox', 'Search').fill('sun');
  await row('删除').waitFor({ state: 'detached' });
  await control('img', 'Sunset').waitFor();
  await control('textbox', 'Search').press('Escape');

  // Holds the reply to My Likes until My Shares is shown. The late reply must not replace the list
  // that is open by then.
  const lateLikes = cloud.hold('/user_likes');
  await control('tab', 'My Likes').click();
  await lateLikes.reached;
  await control('tab', 'My Shares').click();
  await control('button', 'Delete').first().waitFor();
  lateLikes.release();
  // The works are taken in the cloud's order, and their titles then address the rows on the page.
  const [first, second] = cloud.community.works.filter(
    ({ owner, width }) => owner?.id === 1 && width === 160,
  );
  await press(first!.title, 'Delete');
  await row(first!.title).waitFor({ state: 'detached' });
  // The count does not wait, so it is taken only after the deleted row has gone.
  expect(await page.getByRole('row').count()).toBe(2);
  // Editing leads from the community to the editor, which the Canvas tab shows.
  await press(second!.title, 'Edit');
  await control('tab', 'Canvas').waitFor();
});

test('hostile works, a slow server and a dead one leave the page usable and say what is wrong', async () => {
  const { page, cloud, control, navItem, row, press, waitForToast, signIn } = await openCommunity();
  // If this were parsed as HTML, the failed image would change the document's title. It serves as
  // a user name and as a description.
  const markup = '<img src=x onerror="document.title=1">';
  const owner = cloud.accounts.add({ name: markup });
  const payloads = hostilePayloads().slice(-4);
  for (const [n, data] of payloads.entries()) {
    cloud.community.add({ title: `Bad ${n}`, description: markup, screen_type: 'GIF', owner, data });
  }
  // The first 30 bytes of an image, compressed correctly, so the failure comes only when the image
  // itself is read.
  cloud.community.add({ title: 'Cut', screen_type: 'PNG', data: deflate(png.subarray(0, 30)) });
  // The image is intact here, and only the md5 is not a checksum.
  cloud.community.add({ title: 'Path', md5: '..', screen_type: 'PNG', data: deflate(png) });
  await signIn(owner.email);

  // Keeps the files back while the list itself arrives, so the rows have to show that their
  // pictures are still on the way.
  const files = cloud.hold('bit_image_file');
  await navItem('Community Share').click();
  await page.getByText('No Data').waitFor();
  await control('tab', 'Animation Sharing').click();
  await row('Cut').getByTitle('Please wait... (not available yet)').first().waitFor();
  files.release();
  // Four payloads, Cut and Path make six. The longer timeout leaves room for works that fail late.
  await expect.poll(() => page.getByText('Failed to load').count(), { timeout: 30_000 }).toBe(6);
  await row('Path').getByRole('button', { name: 'Write', disabled: true }).waitFor();
  // Once as the owner's name and once as the description, both shown as plain text.
  expect(await row('Bad 3').getByText(markup).count()).toBe(2);
  // This work still offers Write, so the failure has to be reported when it is tried.
  await press('Bad 3', 'Write');
  await waitForToast('Failed to write to the device');
  await press('Bad 0', 'Actions');
  await control('menuitem', 'Download').click();
  await waitForToast('Failed to download');

  // Stays in force until mend is called, as no number of times is given.
  cloud.hinder({ dead: true });
  await control('tab', 'Newest').click();
  await waitForToast('Failed to load: Network connection failed');
  cloud.mend();
  // Choosing the tab again loads the list anew after the failure, without a reload of the page.
  await control('tab', 'Newest').click();
  await row('Cut').waitFor();

  cloud.hinder({ dead: true });
  await navItem('Macro Editing').click();
  await control('button', 'Create Macro').click();
  await control('button', 'Share').click();
  const description = control('textbox', 'Macro Description');
  await description.fill('Typed once');
  await control('button', 'Confirm').click();
  await toasts(page).getByText('Network connection failed', { exact: true }).waitFor();
  // A failed upload must not cost the user the text.
  expect(await description.inputValue()).toBe('Typed once');
  // To sign in again, for example.
  await control('button', 'Close', 'dialog').click();
  cloud.mend();
  // Nothing is typed this time, so the description that reaches the cloud is the one kept while
  // the dialog was closed.
  await control('button', 'Share').click();
  await control('button', 'Confirm').click();
  await description.waitFor({ state: 'detached' });
  expect(cloud.community.works.at(-1)?.description).toBe('Typed once');
});
