/*
 * Works through the AI light effects modal with its visible controls. The first test follows one
 * effect from its description through preview, saving and a reload to its deletion, with the modal
 * closed while the answer arrives. The second goes through failures, a time-out, a ready-made
 * description and the pages of a library filled beforehand. What the modal shows is compared with
 * what the simulated keyboard holds and with the editor's frames in the store.
 */
import { expect, test } from 'vitest';
import { BUSY } from '#simulator/ai/index';
import { programFor } from '#simulator/ai/programs';
import { modelKeyboard } from '#simulator/devices/models';
import { aiOf } from '#tests/support/ai';
import { openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { toasts, withStore } from '#tests/support/page';
import { pngBase64 } from '#tests/support/works';
import { deflate } from '#works/compression';
import { packLightWorkPayload } from '#works/lightPayload';

const browser = testBrowser();
const MODEL = 'Fir104';

test("an effect made behind the closed modal is written, saved and deleted, and the editor's frames return", async () => {
  const { page, simulator, control, waitUntilIdle } = await openWithDevices(browser, [
    await modelKeyboard(MODEL),
  ]);
  const press = (name: string) => control('button', name).click();
  const editorFrames = () => withStore(page, (store) => store.state_lightCustomizationPage.totalFrames);
  // The editor gets a frame that is easy to recognise, so that its return after the modal closes
  // can be told from the frames of the effect.
  await withStore(page, (store) => {
    store.state_lightCustomizationPage.totalFrames = [{ allKey: [{ key: 'KeyA', rgb: 5 }], delay: 50 }];
  });
  const ownFrames = await editorFrames();

  await press('AI Light Effects');
  await control('textbox', 'Effect Name').fill('A name of far more than twenty');
  await toasts(page).getByText('20').waitFor();
  await page.getByRole('textbox', { name: 'Description' }).fill('fire');
  let answer = (_program: string) => {};
  // A promise runs its executor at once, so `answer` is already the resolver when the button is
  // clicked. The service then stays silent until the test calls it.
  simulator.ai.nextEffects.push(new Promise((resolve) => (answer = resolve)));
  await press('Generate Light Effect');
  await page.getByRole('application').waitFor();
  await page.keyboard.press('Space');
  // The number in the game has to rise while the answer is still held back, which shows that the
  // game runs during the wait.
  await expect.poll(async () => Number(await page.getByRole('application').textContent())).toBeGreaterThan(0);
  await press('Close');
  // The answer is given only now, so the effect has to be finished without an open modal.
  answer(programFor('fire #frames3', 255));
  await press('Open AI Light Effects');

  const face = page.getByRole('dialog').locator('[id="default"] [id="#Escape"] rect');
  await face.waitFor();
  await press('Preview');
  await toasts(page).getByText('Written to the device').waitFor();
  await waitUntilIdle();
  // This copy outlives the clearing of the map below and is what the saved work must bring back
  // after the reload.
  const held = [...simulator.keyboard(MODEL).settings.animation.values()];
  expect(held.map(({ delay }) => delay)).toEqual([50, 50, 50]);
  // Escape has the first slot.
  expect(await face.getAttribute('fill')).toBe(`#${Buffer.from(held[0]!.picture).toString('hex', 0, 3)}`);

  await press('Save');
  // The name was cut to 20 characters, so the card ends in the first letter of "than".
  const card = control('listitem', 'A name of far more t');
  await card.locator('img[src^="data:image/gif"]').waitFor();
  await waitUntilIdle();
  await press('Close');
  // The frames may return a moment after the click, so the store is asked repeatedly.
  await expect.poll(editorFrames).toEqual(ownFrames);

  // A reload drops the state of the page, so the card that is used next can only come from the
  // saved work.
  await page.reload();
  await waitUntilIdle();
  // With the old frames still in the keyboard, the comparison below would pass even if Enable
  // wrote nothing.
  simulator.keyboard(MODEL).settings.animation.clear();
  await press('AI Light Effects');
  await card.getByRole('button', { name: 'Enable' }).click();
  await expect.poll(() => [...simulator.keyboard(MODEL).settings.animation.values()]).toEqual(held);
  await waitUntilIdle();
  await card.getByRole('button', { name: 'Delete' }).click();
  await page.getByText('No Works Yet').waitFor();
});

test('a failure is told, a result waits behind the game, and the library turns its pages', async () => {
  const { page, control } = await openWithDevices(browser, ['magneticKeyboard']);
  const framesJson = JSON.stringify([{ allKey: [{ key: 'KeyA', rgb: 0xff00 }], delay: 10 }]);
  // The bytes cross into the page as plain number arrays and are made into a Uint8Array there. The
  // first of the five works differs from the others in its picture.
  const payloads = ['', ...Array(4).fill(pngBase64)].map((imageBase64) => [
    ...deflate(packLightWorkPayload({ framesJson, imageBase64 })),
  ]);
  await (await aiOf(page)).evaluate(async ({ Library }, all) => {
    const fields = { screen_type: 'keyboard_light_png', company: '', width: 9999, height: 0 };
    // The index serves as the time of creation, so Work 0 is the oldest and Work 4 the newest.
    for (const [create_at, bytes] of all.entries()) {
      const id = `Work ${create_at}`;
      await Library.save('light', { ...fields, id, title: id, create_at, data: Uint8Array.from(bytes) });
    }
  }, payloads);

  await control('button', 'AI Light Effects').click();
  const description = page.getByRole('textbox', { name: 'Description' });
  await description.fill('#error');
  await control('button', 'Generate Light Effect').click();
  await toasts(page).getByText(BUSY).waitFor();
  // The service stays silent for longer than the page waits.
  await page.evaluate(() => {
    // The replacement puts the original back on its first call and then asks it for 300 ms. Only
    // the next time-out is shortened, and the generation after it gets its full time.
    const { timeout } = AbortSignal;
    AbortSignal.timeout = () => Object.assign(AbortSignal, { timeout }).timeout(300);
  });
  await description.fill('#silence');
  await control('button', 'Generate Light Effect').click();
  await toasts(page).getByText('The request timed out').waitFor();
  // Choosing an entry fills in the description, which can still be edited before it is sent.
  await page.getByRole('combobox').selectOption('Northern Lights');
  const prompt = await description.inputValue();
  expect(prompt).toContain('northern lights');
  // All 60 frames may take a busy machine longer than the page lets a program run.
  await description.fill(`${prompt} #frames12`);
  await control('button', 'Generate Light Effect').click();
  // The finished result doesn't push the game aside. It is shown only when the user asks for it.
  await control('button', 'View Light Effect').click();
  const face = page.getByRole('dialog').locator('[id="default"] [id="#KeyA"] rect');
  // A set keeps each colour once, so more than two entries prove that the preview is moving.
  const fills = new Set<string | null>();
  await expect.poll(async () => fills.add(await face.getAttribute('fill')).size).toBeGreaterThan(2);
  // Escape must leave the modal open, as the steps below go on working in it.
  await page.keyboard.press('Escape');
  await face.waitFor();

  // Newest first and four to a page, the five works leave Work 0 alone on page 2.
  await control('textbox', 'Page number').fill('2');
  await page.keyboard.press('Enter');
  const card = control('listitem', 'Work 0');
  // The colour 0xff00 in the frames of the work appears as #00ff00, so this card draws the keys
  // from the frames.
  await card.locator('rect[fill="#00ff00"]').waitFor();
  await expect.poll(() => card.locator('rect').count()).toBe(67);
  // The second click of the pair must not delete another work. Page 2 is empty afterwards, so the
  // list returns to page 1 with its four works.
  await card.getByRole('button', { name: 'Delete' }).dblclick();
  await control('listitem', 'Work 4').waitFor();
  await expect.poll(() => page.getByRole('dialog').getByRole('listitem').count()).toBe(4);
});
