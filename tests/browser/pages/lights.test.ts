/*
 * Drives the light pages in a real browser against a simulated keyboard or mouse and judges them
 * by what arrives in the device's memory. Input goes through the page's controls, while the
 * simulator plays the device's side: its own light key, failing sends, a pulled cable. The helpers
 * around painting and colour picking take the live page that openLights or openWithDevices
 * returns. Writes are asynchronous, so expectations about the device are mostly polled, and
 * waitUntilIdle separates steps that would otherwise run into a transfer.
 */
import { expect, test } from 'vitest';
import { Ch585Mouse } from '#simulator/devices/mice/ch585';
import { modelKeyboard } from '#simulator/devices/models';
import { type LivePage, openWithDevices } from '#tests/support/application';
import { testBrowser } from '#tests/support/browser';
import { withStore } from '#tests/support/page';

const browser = testBrowser();
const name = 'Cedar80';
/**
 * Red, green and blue of #7184f1, the colour painted keys get as long as no brush colour was
 * picked.
 */
const PEN = [0x71, 0x84, 0xf1];

/**
 * Without a tab the page stays on whatever it opens with. The keyboard in the result is the
 * simulator's side of the device, so its settings show what really arrived.
 */
async function openLights(tab?: string) {
  const live = await openWithDevices(browser, [await modelKeyboard(name)]);
  await live.navItem('Light Settings').click();
  if (tab) await live.control('tab', tab).click();
  return { ...live, keyboard: live.simulator.keyboard(name) };
}

/** The system's colour dialog can't be driven, so this reports a colour as it would. */
async function pickColour({ page, control }: LivePage, button: string, colour: string) {
  await control('button', button).click();
  await page.locator('input[type="color"]').evaluate((input: HTMLInputElement, value) => {
    input.value = value;
    // Assigning a value from script fires no event, so the page would miss the new colour without
    // this one. It doesn't bubble, which means the listener has to sit on the input itself.
    input.dispatchEvent(new Event('input'));
  }, colour);
}

/**
 * One stroke: the button goes down on the first letter's key and comes up on the last one's. With
 * endsBeside the pointer first moves to the window's corner, so the release happens outside the
 * keys.
 */
async function paint({ page }: LivePage, letters: string, endsBeside = false) {
  await page.locator(`rect.Key${letters[0]}`).hover();
  await page.mouse.down();
  for (const letter of letters.slice(1)) await page.locator(`rect.Key${letter}`).hover();
  if (endsBeside) await page.mouse.move(1, 1);
  await page.mouse.up();
}

/** Sends the events of a switch to another window and back. The focused element stays the active one meanwhile. */
const switchWindows = ({ page }: LivePage) =>
  page.locator(':focus').evaluate((element) => {
    // The order matters: leaving comes before returning. Both bubble, as real focus events of
    // these types do, so handlers on ancestors hear them too.
    for (const type of ['focusout', 'focusin'])
      element.dispatchEvent(new FocusEvent(type, { bubbles: true }));
  });

/**
 * The ids in the picture contain a hash sign themselves, hence attribute selectors instead of the
 * usual # notation.
 */
const shownColour = ({ page }: LivePage, letter: string) =>
  page.locator(`[id="default"] [id="#Key${letter}"] > rect`).getAttribute('fill');

/** The colours of the lit keys in a picture of the keyboard's memory. */
const litKeys = (picture: Uint8Array) =>
  Array.from({ length: picture.length / 3 }, (_, slot) => [
    ...picture.subarray(3 * slot, 3 * slot + 3),
  ]).filter((colour) => colour.some(Boolean));

test('effects, colours and sliders reach the keyboard, and its own light key reaches the page', async () => {
  const live = await openLights();
  const { page, control, simulator, keyboard } = live;
  await control('button', 'Wave').click();
  // The effect before it has no speed, and its sliders stay until the redraw.
  await page.getByRole('button', { name: 'Wave', exact: true, pressed: true }).waitFor();
  await control('slider', 'Light Brightness').press('ArrowLeft');
  await control('slider', 'Effect Speed').press('End');
  await pickColour(live, 'Custom Color', '#102030');
  // The first element is the effect, 4 for Wave, and the last three are the parts of #102030.
  // Comparing the whole array also shows that the slider steps and the colour did not overwrite
  // one another.
  await expect.poll(() => keyboard.settings.light).toEqual([4, 0, 3, 7, 0x10, 0x20, 0x30]);

  await control('tab', 'Side Light').click();
  await control('button', 'Breathing').click();
  await expect.poll(() => keyboard.settings.sideLight.slice(0, 4)).toEqual([2, 2, 4, 8]);

  await live.navItem('Keyboard Settings').click();
  await live.navItem('Light Settings').click();
  // The keyboard itself changes to effect 5 here, with no click in the page, and the page has to
  // follow by marking Ripple.
  simulator.controls.switch(name, 'light', 5);
  // A locator is looked up anew at each use, so this constant names whichever effect is pressed at
  // that moment.
  const chosen = page.getByRole('region', { name: 'Light Effect' }).getByRole('button', { pressed: true });
  await expect.poll(() => chosen.getAttribute('aria-label')).toBe('Ripple');

  // Three failing sends are enough for the page to give up the write. It then has to return the
  // selection from Meteor to Ripple, which the keyboard still shows.
  simulator.controls.failSends(name, 3);
  await control('button', 'Meteor').click();
  await live.waitForToast('Failed to write to the device');
  await expect.poll(() => chosen.getAttribute('aria-label')).toBe('Ripple');

  await withStore(page, (store) => {
    // Without the local service the My Works tab goes away, while Music Follow stays and explains
    // in a dialog what it lacks.
    store.isUseIotSDK = false;
  });
  await control('tab', 'My Works').waitFor({ state: 'detached' });
  await control('button', 'Music Follow').click();
  await control('dialog', 'IOT Service Required').press('Escape');
  await withStore(page, (store) => {
    // Two conditions are set in one go: on a Mac the Music Follow button disappears, and power
    // saving makes the page refuse any choice of effect, which the next click tries.
    store.getPlatform = () => 'mac';
    store.getCurrentDevice().其他设置.省电模式是否开启 = true;
  });
  await control('button', 'Music Follow').waitFor({ state: 'detached' });
  // The force option skips Playwright's checks that the button can be clicked, so the refusal is
  // provoked even if the button is disabled or covered.
  await control('button', 'Meteor').click({ force: true });
  await live.waitForToast('Light effects cannot be set in power saving mode');
  expect([await chosen.getAttribute('aria-label'), keyboard.settings.light[0]]).toEqual(['Ripple', 5]);
});

test('keys are painted, written to layer 3 and read back; an animation follows, until the cable is pulled', async () => {
  const live = await openLights('Light Editing');
  const { page, control, simulator, keyboard, waitUntilIdle } = live;
  // Both actions start out at layer 1, so the menu behind the button labelled with that number is
  // opened first. The layer is chosen separately for writing and for reading.
  const chooseLayer3 = async (action: string) => {
    await control('button', `${action}: 1`).click();
    await control('menuitem', '3').click();
    await control('button', action).click();
  };
  await paint(live, 'A');
  // Keys don't paint while the user works with the mouse.
  await page.keyboard.press('z');
  await switchWindows(live);
  await page.keyboard.press('z');
  // The picture comes right after the tabs, and then takes the keys that are pressed.
  await control('tab', 'Light Editing').press('Tab');
  await switchWindows(live);
  await page.keyboard.press('s');
  await chooseLayer3('Write to Custom Layer');
  await live.waitForToast('Written to the device');
  // Layer 3 of the page is picture 2 of the keyboard, which counts from zero. Two lit keys mean A
  // from the mouse and S from the keyboard; a Z that slipped in would make three.
  expect(litKeys(keyboard.picture(2))).toEqual([PEN, PEN]);
  expect(keyboard.settings.light).toMatchObject({ 0: 13, 3: 0x20 });

  // The editor is emptied first and S is seen to turn black. Otherwise the colour found after
  // reading could be left over from painting instead of coming from the keyboard.
  await control('button', 'Delete All Frames').click();
  await expect.poll(() => shownColour(live, 'S')).toBe('#000000');
  await chooseLayer3('Read from Custom Layer');
  await live.waitForToast('Read from the device');
  await expect.poll(() => shownColour(live, 'S')).toBe('#7184f1');
  await waitUntilIdle();

  // The button is released at the window's corner here, and D still has to count as painted.
  await paint(live, 'D', true);
  // A quick hand is beside the key before and after it.
  const { x, y, width } = (await page.locator('rect.KeyG').boundingBox())!;
  await page.mouse.move(x - 1, y + 9);
  await page.mouse.down();
  // Without steps this is a single jump from one pixel left of G to one pixel right of it. No
  // mouse event falls on the key, so the page has to work out that the stroke crossed it.
  await page.mouse.move(x + width + 1, y + 9);
  await page.mouse.up();
  // The frame has a key as soon as it is painted: the keyboard may leave before the button is up.
  await page.locator('rect.KeyF').hover();
  await page.mouse.down();
  const framed = await withStore(page, ({ state_lightCustomizationPage: editor }) =>
    editor.totalFrames[0]?.allKey.filter(({ rgb }) => rgb).map(({ key }) => key),
  );
  // A and S came back from the keyboard, D and G were painted since, and F is there although the
  // button is still held. Sorting makes the order of the frame's key list irrelevant.
  expect(framed?.sort()).toEqual(['KeyA', 'KeyD', 'KeyF', 'KeyG', 'KeyS']);
  await page.mouse.up();
  // Far more than a delay can be: new frames end up with 255, as the animation written below
  // shows.
  await control('textbox', 'Delay of New Frames').fill('0x300');
  await pickColour(live, 'Brush Color', '#ff0000');
  await control('radio', 'Auto-Generate Frames').click();
  await paint(live, 'QWE');
  for (const [frame, typed, end] of [
    [3, '07', 'Enter'],
    [4, '99', 'Escape'],
  ] as const) {
    await control('button', `Delay ${frame}`).click();
    // The x has to be ignored. In frame 3 Enter turns 07 into 7, and in frame 4 Escape drops the
    // 99, so that frame keeps 255.
    await page.keyboard.type(`${typed}x`);
    await page.keyboard.press(end);
  }
  await control('button', 'Delay 3').click();
  const typed = async (text: string) => {
    await page.keyboard.type(text);
    return page.locator(':focus').inputValue();
  };
  // The letter and the space are refused and leave 7 in the field. The 9 then replaces it instead
  // of making 79, so the refused keys must not have undone the selection of the old value. The two
  // calls are awaited one after the other.
  expect([await typed('x '), await typed('9')]).toEqual(['7', '9']);
  // The field still holds 9 when this is clicked, yet frame 3 has to reach the keyboard with its
  // earlier delay of 7.
  await control('button', 'Undo').click();
  await control('button', 'Write Dynamic Effect').click();
  const frames = () =>
    [...keyboard.settings.animation.values()].map(({ delay, picture }) => [delay, litKeys(picture).length]);
  // Pairs of delay and number of lit keys. The first frame has the five keys from above, and the
  // three others come from the stroke over Q, W and E.
  await expect.poll(frames).toEqual([
    [0, 5],
    [255, 6],
    [7, 1],
    [255, 1],
  ]);
  await waitUntilIdle();

  await withStore(page, ({ state_lightCustomizationPage: editor }) => {
    // Fills the animation up to its limit, so that writing it takes long enough to be interrupted.
    while (editor.totalFrames.length < editor.MAX_FRAMES) editor.addFrame();
  });
  await control('button', 'Write Dynamic Effect').click();
  // The count changes from the four frames written before once the new transfer has begun. Pulling
  // the cable earlier would not test a write that breaks off halfway.
  await expect.poll(() => keyboard.settings.animation.get(0)?.count).toBe(255);
  simulator.controls.unplug(name);
  await live.waitForToast('Failed to write to the device');
});

test('an animation is saved with a moving thumbnail, renamed, shared, written, edited and deleted', async () => {
  const live = await openLights('Light Editing');
  const { page, control, simulator, keyboard, waitUntilIdle } = live;
  await control('radio', 'Auto-Fill Frames').click();
  await pickColour(live, 'Brush Color', '#ff0000');
  // So quickly that no event tells of the S between them.
  await paint(live, 'AD');
  await control('button', 'Save Dynamic Light Effect').click();
  // The second click must not save the work again; the list compared after sharing has a single
  // entry.
  await control('button', 'OK').dblclick();
  await live.waitForToast('Dynamic light effect saved');
  await control('button', 'Delete All Frames').click();
  await control('tab', 'My Works').click();

  const thumbnail = await page
    .getByRole('img', { name: 'New Light Effect' })
    .evaluate(async ({ src }: HTMLImageElement) => {
      // An image element gives no access to single frames, so the file behind it is fetched and
      // decoded frame by frame.
      const decoder = new ImageDecoder({ data: await (await fetch(src)).arrayBuffer(), type: 'image/gif' });
      const context = new OffscreenCanvas(100, 33).getContext('2d');
      const frames = [];
      for (const frameIndex of [0, 3]) {
        const { image } = await decoder.decode({ frameIndex });
        context?.drawImage(image, 0, 0);
        // Pixels are four bytes each, red first, so every fourth byte is looked at. One bright red
        // part is enough.
        const hasRed = context
          ?.getImageData(0, 0, 100, 33)
          .data.some((part, at) => at % 4 === 0 && part > 240);
        frames.push([image.displayWidth, image.displayHeight, image.duration, hasRed]);
      }
      return frames;
    });
  // Durations are in microseconds, so 50,000 is 50 ms. The first frame shows no red yet and the
  // fourth does, which makes the thumbnail a moving one.
  expect(thumbnail).toEqual([
    [100, 33, 50_000, false],
    [100, 33, 50_000, true],
  ]);

  await control('button', 'New Light Effect').click();
  // The field opens empty, so leaving it at once amounts to giving an empty name.
  await control('textbox', 'Rename').blur();
  await live.waitForToast('The name cannot be empty');
  await control('button', 'New Light Effect').click();
  await control('textbox', 'Rename').fill('A trail of three red keys');
  await page.keyboard.press('Enter');
  // The 25 characters typed are cut to the first 20, which drops the last word.
  const title = control('button', 'A trail of three red');
  await title.waitFor();

  // The local services restart while the thumbnail is read again.
  const reads = '**/GetItemFromDb';
  const interrupted = new Promise<void>((resolve) => {
    void page.route(reads, async (route) => {
      // Reads of anything else go through. The promise resolves after a thumbnail read has really
      // been aborted, so the test can't run ahead of the failure.
      if (!route.request().postDataBuffer()?.includes('light_image_buffer')) return route.continue();
      await route.abort();
      resolve();
    });
  });
  await control('tab', 'Light Editing').click();
  await control('tab', 'My Works').click();
  await interrupted;
  // Reads have to work again before the streams are cut, because the thumbnail is expected to
  // appear after that.
  await page.unroute(reads);
  simulator.controls.killStreams('iot');
  await page.getByRole('img', { name: 'A trail of three red' }).waitFor();

  const choose = async (action: string) => {
    await control('button', 'Actions').click();
    await control('menuitem', action).click();
  };
  simulator.cloud.accounts.add({ name: 'Robin', email: 'robin@example.com', password: 'first' });
  await page.evaluate(async () => {
    // Logs in through the page's own cloud module and puts the user into the store, so no login
    // form has to be filled in.
    const { AccountApi, companyKey } = await Reflect.get(window, 'loadCloud')();
    const { data } = await AccountApi.userLogin(companyKey, 'robin@example.com', 'first');
    const store = Reflect.get(window, 'appStore');
    Object.assign(store, {
      currentUser: data,
      companyConfig: { ...store.companyConfig, newSingleDriver: false },
    });
  });
  await choose('Share');
  await control('textbox', 'Light Effect Name').fill(' ');
  await control('button', 'Confirm').click();
  await live.waitForToast('The name cannot be empty');
  // The second title has 30 characters and is refused as a whole: Trail is what gets shared.
  // Renaming behaves differently and cuts a long name.
  for (const title of ['Trail', 'A name of far too many letters']) {
    await control('textbox', 'Light Effect Name').fill(title);
  }
  await control('textbox', 'Light Effect Description').fill('Red');
  await control('button', 'Confirm').click();
  await live.waitForToast('Shared');
  expect(simulator.cloud.community.works).toMatchObject([{ title: 'Trail', description: 'Red' }]);
  // Sharing stores the description with the local work too, but the local title stays and does not
  // become Trail.
  await expect
    .poll(() =>
      withStore(page, ({ allPicsInDb }) => allPicsInDb.map(({ title, describe }) => [title, describe])),
    )
    .toEqual([['A trail of three red', 'Red']]);

  await control('button', 'Write').click();
  await live.waitForToast('Written to the device');
  const lit = [...keyboard.settings.animation.values()].map(({ picture }) => litKeys(picture).length);
  // The trail grows by a key per frame: none, then A, S and D. S is among them although the
  // pointer jumped over it.
  expect(lit).toEqual([0, 1, 2, 3]);
  await waitUntilIdle();

  await choose('Edit');
  await control('radio', '4').click();
  await expect.poll(() => shownColour(live, 'D')).toBe('#ff0000');

  await control('tab', 'My Works').click();
  await title.waitFor();
  await withStore(page, (store) => {
    // Each work gets a twin with another id and a width that doesn't fit this keyboard. After the
    // deletion no Write button may remain, so the twin must not be offered here.
    store.allPicsInDb = store.allPicsInDb.flatMap((work) => [work, { ...work, id: 'other model', width: 1 }]);
  });
  await control('button', 'Delete').click();
  await live.waitForToast('Work deleted');
  await control('button', 'Write').waitFor({ state: 'detached' });
});

test('the editor reads back a stored picture that was written, but not over an effect chosen since', async () => {
  const live = await openLights('Light Editing');
  const { control, keyboard, waitUntilIdle } = live;
  await paint(live, 'A');
  await control('button', 'Save Static Light Effect').click();
  await control('button', 'OK').click();
  await live.waitForToast('Static light effect saved');
  // Waits at the end because the next step changes the tab, which should not happen during the
  // write.
  const writeStored = async () => {
    await control('tab', 'My Works').click();
    await control('button', 'Write').click();
    await waitUntilIdle();
  };
  await writeStored();
  await control('tab', 'Light Editing').click();
  await live.waitForToast('Read from the device');

  await writeStored();
  await control('tab', 'Lights').click();
  await control('button', 'Wave').click();
  // Wave has to be on the keyboard before the editor opens; otherwise the editor would still find
  // the written picture as the current effect.
  await expect.poll(() => keyboard.settings.light[0]).toBe(4);
  await control('tab', 'Light Editing').click();
  // Gives a mistaken read or write the time to happen. Checked at once, the effect would be 4 in
  // any case.
  await waitUntilIdle();
  expect(keyboard.settings.light[0]).toBe(4);
});

test('the light of a mouse is chosen, dimmed and switched off', async () => {
  const live = await openWithDevices(browser, []);
  const { control, simulator, navItem, waitUntilIdle } = live;
  simulator.controls.plug('mouse', 'modelMouse', { model: 'MC01' });
  await waitUntilIdle();
  const mouse = simulator.mouse('mouse');
  // Gives an empty list for another kind of mouse, which makes the polls fail with a readable
  // difference. The copy keeps later changes out of a value already taken.
  const light = () => (mouse instanceof Ch585Mouse ? [...mouse.light] : []);
  await navItem('Light Settings').click();
  await control('button', 'Dynamic Breathing').click();
  await control('slider', 'Light Brightness').press('ArrowLeft');
  await pickColour(live, 'Custom Color', '#102030');
  await expect.poll(light).toEqual([0, 2, 2, 3, 7, 0x10, 0x20, 0x30]);
  await control('switch', 'Lights On/Off').click();
  // The first element was 0 while the light was on and becomes 1 when it is switched off.
  await expect.poll(() => light()[0]).toBe(1);
});
