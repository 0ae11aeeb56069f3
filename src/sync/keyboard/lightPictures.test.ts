/*
 * Sends the light editor's requests to a simulated keyboard, disturbs them in various ways, and
 * checks that the user gets exactly one message and can use the editor again. An editor method
 * only files a request; a pass then carries it out. The functions in `mishaps` run the passes
 * themselves, because they decide whether trouble comes before, during or instead of one.
 */
import { expect, it } from 'vitest';
import { controls, fastForwardUntil, simulatedPage, simulator } from '#tests/support/simulatedPage';
import { addDevice } from '#tests/support/testStore';

const page = simulatedPage();
const name = 'keyboard';

const requests = {
  read: 'readSeletedCustomizationLayer',
  picture: 'writeSelectedCustomizationLayer',
  animation: 'writeDynamicLightEffects',
} as const;

const inTheMiddle = (happen: () => void) => async () => {
  // Remove the frames of earlier cases, which the simulated keyboard has kept.
  const frames = () => simulator.keyboard(name).settings.animation;
  frames().clear();
  // The pass is started but not awaited, so that the event can happen between two frames. Without
  // the clearing above, old frames would end the wait before this pass had sent any.
  const pass = page.runPass();
  await fastForwardUntil(() => frames().size > 0);
  happen();
  await pass;
};

/** What happens after the request, including any passes that follow. */
const mishaps = {
  nothing: () => page.runPass(2),
  'a lost reply': () => {
    // The number is far higher than the passes need, so that no retry gets through either.
    controls.dropReplies(name, 1000);
    return page.runPass(2);
  },
  'a refusal': () => {
    controls.failSends(name, 1000);
    return page.runPass();
  },
  'an unplug before the pass': async () => {
    // No pass is requested here: the waiting request has to end through the disconnect.
    controls.unplug(name);
    await fastForwardUntil(() => !page.store.isDeviceConnected);
  },
  'an unplug in the middle': inTheMiddle(() => controls.unplug(name)),
  'a reset in the middle': inTheMiddle(() => controls.reset(name)),
  sleep: () => {
    page.store.getCurrentDevice().isSleep = true;
    return page.runPass(2);
  },
  'a switch of device': async () => {
    addDevice(page.store, { id: 7 });
    await page.store.handleSwitchDevice('7_path');
    await page.runPass(2);
  },
};

it.each([
  ['read', 'nothing', '读取成功'],
  ['read', 'a lost reply', '加载失败'],
  ['picture', 'nothing', '写入成功'],
  ['picture', 'a refusal', '写入失败'],
  ['picture', 'an unplug before the pass', '写入失败'],
  ['picture', 'sleep', '写入失败'],
  ['picture', 'a switch of device', '写入失败'],
  ['animation', 'nothing', '写入成功'],
  ['animation', 'an unplug in the middle', '写入失败'],
  ['animation', 'a reset in the middle', '写入失败'],
] as const)(
  '%s, then %s: the one message is %s, and the editor is free again',
  async (request, mishap, told) => {
    const { 灯效编辑 } = await page.plug(name);
    const { store } = page;
    const editor = store.state_lightCustomizationPage;
    // Makes the animation long enough to be still under way when a mishap strikes after its first
    // frame.
    for (let frame = 0; frame < 20; frame++) editor.addFrame();
    editor[requests[request]]();
    await mishaps[mishap]();
    // Comparing the whole list also catches a second message, for example from a request that is
    // ended twice.
    expect(page.toasts.map(({ message }) => message)).toEqual([told]);
    expect([store.eventStarted, store.currentLightWriteOp]).toEqual([false, null]);
    // The editor's record also holds frames and layer numbers, so values are turned into text
    // before looking for a request still marked as started or running.
    expect(Object.values(灯效编辑).filter((state) => /^(start|ing)_/.test(`${state}`))).toEqual([]);
  },
);

it('an animation in which a Bluetooth keyboard dozes off is told of as failed', async () => {
  await page.plug('bluetoothKeyboard');
  const device = simulator.keyboard('bluetoothKeyboard');
  const editor = page.store.state_lightCustomizationPage;
  for (let frame = 0; frame < 5; frame++) editor.addFrame();
  editor.writeDynamicLightEffects();
  const pass = page.runPass();
  await fastForwardUntil(() => device.settings.animation.size > 1);
  // The keyboard only reports that it's asleep when it's polled.
  device.asleep = true;
  await pass;
  expect(page.toasts.map(({ message }) => message)).toEqual(['写入失败']);
});

it.each(['keyboard', 'yc500Keyboard'])(
  'every custom layer that a %s offers keeps its own picture',
  async (kind) => {
    await page.plug(kind);
    const { store } = page;
    store.keyboardState = store.createKeyboardState();
    const editor = store.state_lightCustomizationPage;
    store.getCurrentDevice().light.lightType = 'LightUserPicture';
    const layers = Array.from({ length: editor.getMaxCustomizationLayer() }, (_, index) => index + 1);
    // Looks the key up anew on each call, as a read may replace the object.
    const colour = () => store.keyboardState.keys['KeyA']!;
    for (const layer of layers) {
      // Uses the layer's number as its colour, so layer 2 has to return 2 and a mix-up can't go
      // unnoticed.
      colour().keyColor = layer;
      editor.selectedCustomizationLayerToWrite = layer;
      editor.writeSelectedCustomizationLayer();
      await page.runPass();
    }
    // Reading starts only after all layers are written; reading each one straight after its write
    // would succeed even if they shared one place.
    for (const layer of layers) {
      editor.selectedCustomizationLayerToRead = layer;
      editor.readSeletedCustomizationLayer();
      await page.runPass();
      expect(colour().keyColor).toBe(layer);
    }
  },
);
