/*
 * Drives the display page in a browser and checks what arrives in the memory of a simulated
 * screen. The shared opener plugs in one device, waits until the canvas takes strokes and hands
 * back helpers that turn picture coordinates into window coordinates. The tests then draw, import,
 * save or write through the page's own controls and read the result back from the simulator,
 * mostly as pixels. Writing goes on after a click returns, so the tests wait for a toast, for
 * idleness or for a polled value before they compare results.
 */
import { expect, test } from 'vitest';
import { deviceKinds, type Pluggable } from '#simulator/devices/deviceKinds';
import { modelKeyboard } from '#simulator/devices/models';
import { openWithDevices } from '#tests/support/application';
import { type PageOptions, testBrowser } from '#tests/support/browser';
import { toasts, withStore } from '#tests/support/page';
import { chooseFile, gifOf, patch, pixelsOf, pngOf } from '#tests/support/screens';

const browser = testBrowser();

/**
 * Pixels are compared as 0xRRGGBB numbers. The helper below drops those that are 0, so a pixel of
 * value 1 still shows up in a comparison.
 */
const WHITE = 0xffffff;

/**
 * Ends with a canvas that is ready for strokes. The ready check is handed out as well, because an
 * import brings a new picture and a test has to wait again before it draws.
 */
async function openScreenPage(device: Pluggable | undefined, options?: PageOptions) {
  const live = await openWithDevices(browser, [device!], options);
  const { page, control, navItem } = live;
  await navItem('Display Settings').click();
  const canvas = control('img', 'Canvas');
  await canvas.waitFor();
  /** A canvas that still waits for its picture takes no strokes. */
  const drawable = () =>
    expect.poll(() => withStore(page, ({ drawingBoard }) => Boolean(drawingBoard.readyContext))).toBe(true);
  await drawable();
  const press = (name: string) => control('button', name).click();
  return {
    ...live,
    canvas,
    drawable,
    press,
    /** Presses a button and waits until the device has done what it asks for. */
    async request(name: string) {
      // The click has to come first: an idle check before it could pass at once and say nothing
      // about this request.
      await press(name);
      await live.waitUntilIdle();
    },
    async confirmImport() {
      await press('OK');
      await page.getByRole('dialog').waitFor({ state: 'detached' });
    },
    /** The place in the window of a point of the canvas, given in shares of its sides. */
    async at(x: number, y: number): Promise<[number, number]> {
      // Measured anew at each call, so a share of the sides still leads to the same point of the
      // picture after zoom or pan has moved the canvas.
      const box = (await canvas.boundingBox())!;
      return [box.x + x * box.width, box.y + y * box.height];
    },
  };
}

/** The pixels that aren't black, by "x,y". */
const lit = (pixels: number[] = [], width: number) =>
  Object.fromEntries(
    pixels.flatMap((rgb, n) => (rgb ? [[`${n % width},${Math.floor(n / width)}`, rgb]] : [])),
  );

test('what is drawn, erased and undone on 7 × 7 reaches the screen frame by frame', async () => {
  const { page, simulator, canvas, control, drawable, press, request, waitForToast, at, waitUntilIdle } =
    await openScreenPage(await modelKeyboard('S75X_C'));
  // Half a cell is added to aim at its middle: cell 4, 2 lies at 4.5/7 and 2.5/7 of the sides.
  const cell = (x: number, y: number) => at((x + 0.5) / 7, (y + 0.5) / 7);

  await page.mouse.move(...(await cell(0, 0)));
  await page.mouse.down();
  // One jump of the pointer must still give a closed line. Rows rise by half a pixel per column,
  // which gives 0,0, 1,1, 2,1, 3,2 and 4,2.
  await page.mouse.move(...(await cell(4, 2)));
  await page.mouse.up();
  // With 15 units to a column, 14.6 is close to the right edge of the first one. The expected
  // picture has nothing in row 6, so this click must leave no pixel.
  await page.mouse.click(...(await at(14.6 / 105, 6.5 / 7)));
  await press('Eraser');
  // The erased pixel reaches the screen as 1 and not as 0, which is why it is still listed in the
  // expected picture.
  await page.mouse.click(...(await cell(1, 1)));

  await press('Add Frame');
  await press('Brush Color');
  await press('#ff8000');
  await page.keyboard.press('Escape');
  await page.mouse.move(...(await cell(5, 5)));
  await page.mouse.down();
  // Column 9 lies beyond the last one, 6. The stroke has to run to the edge, lighting 5,5 and 6,5,
  // and to end although the button is released outside.
  await page.mouse.move(...(await cell(9, 5)));
  await page.mouse.up();
  // The second step on this frame. The keys below take back this click and then the drag, the
  // third undo finds nothing, and the redo returns the drag alone, so 2,5 stays dark.
  await page.mouse.click(...(await cell(2, 5)));
  // More steps than this frame has: the other frame's strokes stay.
  for (const key of ['z', 'z', 'z', 'y']) await page.keyboard.press(`Control+${key}`);
  // The stray letter must not spoil the number: the announced values fit an interval of 1000.
  await control('textbox', 'Frame Interval').fill('1x000');
  await request('Write Animation');

  const screen = simulator.screen('S75X_C');
  // Two drawn frames of 1000 go out as 8 frames of 250, four for each drawn one. The second drawn
  // frame therefore starts at index 4, which is read below.
  expect(screen.announced).toMatchObject({ colours: '24', frames: 8, delay: 250 });
  expect([0, 4].map((frame) => lit(screen.pixels(7, 7, frame), 7))).toEqual([
    { '0,0': WHITE, '1,1': 1, '2,1': WHITE, '3,2': WHITE, '4,2': WHITE },
    { '5,5': 0xff8000, '6,5': 0xff8000 },
  ]);

  // The screen's memory holds 16 frames.
  await chooseFile(page, 'gif', gifOf(7, 7, Array(17).fill(patch(0, 0, 7, 7)), [50]));
  await press('OK');
  await waitForToast('Too many frames for an animation (16)');
  // The warning doesn't stop the import: the 17 frames are on the canvas all the same.
  await page.getByText('1/17').waitFor();
  await drawable();

  const drawn = () => withStore(page, ({ drawingBoard }) => drawingBoard.currentFrame);
  let before = await drawn();
  // Waits until the lock of the import is gone.
  await canvas.hover();
  await page.mouse.down();
  simulator.controls.unplug('S75X_C');
  // The page must have noticed the unplugging before the device returns, or the stroke would not
  // be interrupted at all.
  await page.locator('.screen-lock').waitFor();
  simulator.controls.plug('S75X_C');
  await waitUntilIdle();
  await page.mouse.up();
  expect(await drawn()).not.toBe(before);

  before = await drawn();
  await page.mouse.move(...(await cell(1, 1)));
  await page.mouse.down();
  simulator.controls.unplug('S75X_C');
  // Here the device stays away and the canvas goes while the button is still down. The half-made
  // stroke must be kept in the frame even so.
  await control('img', 'Canvas').waitFor({ state: 'detached' });
  expect(await drawn()).not.toBe(before);
});

test('a press hits its pixel of 320 × 240 under display scale, zoom and pan', async () => {
  const { page, simulator, canvas, control, press, waitForToast, at } = await openScreenPage(
    await modelKeyboard('S75X_B'),
  );
  const pixel = (x: number, y: number) => at((x + 0.5) / 320, (y + 0.5) / 240);
  const width = async () => (await canvas.boundingBox())?.width;

  const pointer = await pixel(200, 100);
  await page.mouse.click(...pointer);
  // Wheel events know only whole pixels.
  const [left, top] = [Math.floor(pointer[0]), Math.floor(pointer[1])];
  const before = (await canvas.boundingBox())!;
  // The point of the picture under the pointer, as shares of the sides. Zooming with the wheel
  // must keep it there, which is checked after the last step.
  const under = [(left - before.x) / before.width, (top - before.y) / before.height] as const;
  await page.mouse.move(left, top);
  // Each step is awaited before the next turn of the wheel, so the widths 512, 768, 1024 and 1280
  // prove that no turn is lost or counted twice.
  for (const scale of [2, 3, 4, 5]) {
    await page.mouse.wheel(0, -100);
    await expect.poll(width).toBe(256 * scale);
  }
  expect((await at(...under)).map(Math.round)).toEqual([left, top]);

  // The box keeps the focus.
  await control('textbox', 'Frame Interval').press('Enter');
  await page.keyboard.down('Space');
  // Pressing before the page is in this state would draw. The list of lit pixels at the end also
  // shows that the drag left no stroke.
  await page.locator('[data-panning="true"]').waitFor();
  await page.mouse.down();
  await page.mouse.move(left - 40, top);
  await page.mouse.up();
  await page.keyboard.up('Space');
  // A precision of 0 digits allows a difference of less than half a pixel.
  await expect.poll(async () => (await at(...under))[0]).toBeCloseTo(left - 40, 0);
  // At five times the size a pixel of the picture is 1280 / 320 = 4 window pixels wide, and the
  // canvas is shifted by 40. The press must still hit 205,103.
  await page.mouse.click(...(await pixel(205, 103)));
  await press('Reset Canvas');
  await expect.poll(width).toBe(256);

  await press('Save Image');
  await press('OK');
  await waitForToast('Image saved');
  await control('tab', 'My Works').click();
  await press('Write');
  await waitForToast('Written to the device');
  expect(Object.keys(lit(simulator.screen('S75X_B').pixels(320, 240), 320))).toEqual(['200,100', '205,103']);
});

test('an imported animation is written, saved, edited and written from the library', async () => {
  const live = await openScreenPage(await modelKeyboard('S75X_A'));
  const { page, simulator, control, press, request, waitForToast, confirmImport } = live;
  const screen = simulator.screen('S75X_A');
  const frames = [patch(10, 5, 20, 12), patch(22, 9, 18, 15), patch(12, 7, 5, 5)];
  const shown = () => frames.map((_, frame) => screen.pixels(160, 80, frame));
  const gif = gifOf(160, 80, frames, [100, 200, 300]);
  // The name is typed without a click into the box, so the box must have the focus and the typing
  // must replace the proposed text. The last wait lasts until the store drops its mask, so that
  // the next step doesn't meet a locked page.
  const save = async (name: string, proposed = 'New Animation') => {
    await press('Save Animation');
    expect(await control('textbox', 'Animation Name').inputValue()).toBe(proposed);
    await page.keyboard.type(name);
    await page.keyboard.press('Enter');
    await page.waitForFunction(() => !Reflect.get(window, 'appStore').screenSettingsDemo.maskNoProgress);
  };

  // Without its last 40 bytes the file still gets as far as the import dialog. The error is told
  // only after the import is confirmed.
  await chooseFile(page, 'gif', gif.subarray(0, -40));
  await confirmImport();
  await waitForToast('The GIF cannot be read. Please choose another one');
  await live.waitUntilIdle();
  // On a canvas of 4096 × 4096 these would take minutes.
  const dots = gifOf(1, 1, Array(2000).fill(patch(0, 0, 1, 1)), [50]);
  // Bytes 6 to 9 of a GIF hold its width and height, low byte first: 0, 16 means 16 × 256 = 4096.
  dots.set([0, 16, 0, 16], 6);
  await chooseFile(page, 'gif', dots);
  await confirmImport();
  await live.waitUntilIdle();

  // This one is refused when it is chosen, so there is no dialog to confirm.
  await chooseFile(page, 'gif', Buffer.from('junk'));
  await waitForToast('The picture cannot be read. Please choose another one');
  // Its name is wrong, and it doesn't start at the file's start.
  await chooseFile(page, 'png', Buffer.concat([Buffer.from('Gjunk'), gif]));
  await confirmImport();
  await request('Write Animation');
  await waitForToast('Written to the device');
  // The box encloses the three patches, with right and bottom exclusive: they span 10 to 22 + 18 =
  // 40 across and 5 to 9 + 15 = 24 down. The three different frame times become one delay.
  expect(screen.announced).toMatchObject({ frames: 3, delay: 185, box: [10, 5, 40, 24] });
  expect(shown()).toEqual(frames.map((paint) => pixelsOf(160, 80, paint)));

  await save('First one');
  // The same canvas saved again is proposed as a new animation, not as a change of the first one.
  await save('Second one');
  await control('tab', 'My Works').click();
  const row = (name: string) => page.getByRole('row').filter({ hasText: name });
  const titles = () => withStore(page, (store) => store.screenPicsInDb.map(({ title }) => title).sort());
  const edit = async (name: string) => {
    await control('tab', 'My Works').click();
    await row(name).getByRole('button', { name: 'Actions' }).click();
    await control('menuitem', 'Edit').click();
    await page.getByText('/3').waitFor();
  };
  await edit('First one');
  await control('textbox', 'Frame Interval').fill('70');
  // What is being edited has to survive the reconnection. The later save still proposes the old
  // name, and the delay of 70 is found in the written work.
  simulator.controls.unplug('S75X_A');
  await page.waitForFunction(() => !Reflect.get(window, 'appStore').isDeviceConnected);
  simulator.controls.plug('S75X_A');
  await live.waitUntilIdle();
  await live.navItem('Display Settings').click();
  // Another row's menu has no say in which work is replaced.
  await control('tab', 'My Works').click();
  await row('Second one').getByRole('button', { name: 'Actions' }).click();
  await control('menuitem', 'Rename').click();
  await page.keyboard.press('Escape');
  await control('tab', 'Canvas').click();
  await save('Edited', 'First one');

  await control('tab', 'My Works').click();
  await row('Edited').getByText('160*80').waitFor();
  expect(await titles()).toEqual(['Edited', 'Second one']);
  // Emptied so that the pixels compared below can only come from the write that follows.
  screen.frames.clear();
  await row('Edited').getByRole('button', { name: 'Write' }).click();
  await expect.poll(() => screen.announced?.delay).toBe(70);
  await live.waitUntilIdle();
  expect(shown()).toEqual(frames.map((paint) => pixelsOf(160, 80, paint)));

  await edit('Second one');
  // Deleting the frames cuts the tie to the opened work: the next save proposes the default name
  // and leaves "Second one" in the list.
  await press('Delete All Frames');
  await press('Add Frame');
  await save('Third one');
  await control('tab', 'My Works').click();
  await row('Third one').waitFor();
  expect(await titles()).toEqual(['Edited', 'Second one', 'Third one']);
});

test('a save whose code does not arrive is told as failed, and the page goes on: readings reach the screen', async () => {
  const { page, simulator, control, press, waitForToast } = await openScreenPage(
    await modelKeyboard('S75X_E'),
    {
      missing: '**/screenWorks*.js',
    },
  );
  await press('Save Image');
  await page.getByRole('dialog').waitFor();
  await page.keyboard.press('Enter');
  await waitForToast('Failed to save the image');
  await press('Add Frame');
  await page.locator('output', { hasText: '2/2' }).waitFor();
  await control('tab', 'Other Settings').click();
  await press('Sync');
  const screen = simulator.screen('S75X_E');
  // Entries 4 to 9 alone are compared, and polled, since they arrive some time after the click.
  await expect.poll(() => screen.readings.slice(4, 10), { timeout: 20_000 }).toEqual([8, 0, 16, 0, 23, 55]);
});

test('a receiver gets a picture as it was dragged, and refusal and unplugging are told', async () => {
  const receiver = deviceKinds.ch585Receiver({ keyboard: undefined, mouse: undefined });
  const { page, simulator, control, press, request, waitForToast, confirmImport, waitUntilIdle } =
    await openScreenPage(receiver);
  const screen = simulator.screen('ch585Receiver');
  const paint = patch(20, 10, 30, 20);

  await chooseFile(page, 'png', await pngOf(page, 160, 80, paint));
  const picture = control('img', 'Preview');
  const { x, y } = (await picture.boundingBox())!;
  await page.mouse.move(x + 100, y + 100);
  const width = async () => (await picture.boundingBox())?.width;
  await page.mouse.wheel(0, -100);
  await expect.poll(width).toBe(480);
  await page.keyboard.press('-');
  await expect.poll(width).toBe(400);
  // The preview is two and a half times the screen's size.
  await page.mouse.down();
  // The drag of 25 and -10 window pixels is 10 and -4 screen pixels at 2.5 to 1. The arrow key
  // adds one to the right, hence the shift by 11 and -4 in the comparison below.
  await page.mouse.move(x + 125, y + 90);
  await page.mouse.up();
  await page.keyboard.press('ArrowRight');
  await confirmImport();

  simulator.controls.hinderScreen('ch585Receiver', 20);
  await request('Write Image');
  await waitForToast('Failed to write to the device');
  // A refused write must leave nothing behind; the second attempt then succeeds without a new
  // import.
  expect(screen.frames.size).toBe(0);
  await request('Write Image');
  await waitForToast('Written to the device');
  expect(screen.pixels(160, 80)).toEqual(pixelsOf(160, 80, (x, y) => paint(x - 11, y + 4)));

  await control('tab', 'Other Settings').click();
  await control('radio', 'Play in a Loop').click();
  await expect.poll(() => screen.menu).toEqual([1, 1]);
  // The page asks for no other time before this request has ended.
  await waitUntilIdle();
  await control('textbox', 'Loop Time').fill('75');
  await page.keyboard.press('Enter');
  // The typed 75 is brought down to 60 before it reaches the receiver.
  await expect.poll(() => screen.menu).toEqual([1, 60]);

  simulator.controls.plug('keyboard', 'magneticKeyboard');
  await control('tab', 'Write to Device').click();
  await chooseFile(page, 'gif', gifOf(160, 80, Array(20).fill(patch(0, 0, 160, 80)), [50]));
  await confirmImport();
  // An earlier toast has the same text as the one expected after the unplugging and would satisfy
  // that wait too early.
  await toasts(page).first().waitFor({ state: 'detached' });
  await press('Write Animation');
  // Some frames must have arrived, but not all 20, so that the unplugging falls into the middle of
  // the write. That is also why the button is pressed without waiting for idleness.
  await expect.poll(() => screen.frames.size, { timeout: 30_000 }).toBeGreaterThan(1);
  await page.getByRole('progressbar').waitFor();
  simulator.controls.unplug('ch585Receiver');
  await waitForToast('Failed to write to the device');
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
});
