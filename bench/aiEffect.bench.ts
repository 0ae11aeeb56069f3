import { chromium } from 'playwright-core';
import { startSimulator } from '#simulator';
import { programFor } from '#simulator/ai/programs';
import { modelKeyboard } from '#simulator/devices/models';
import { aiOf } from '#tests/support/ai';
import serveBuiltSite from '#tests/support/builtSite';
import { settled } from '#tests/support/page';

const RUNS = 3;

/** Both set every pixel of every frame. In the second, the program's own arithmetic takes most of the time. */
const programs = {
  'a colour per column': `for (let frame = 0; frame < 255; frame++) {
    emitFrame(5, ({ setPixel }) => {
      const colours = Array.from({ length: width }, (_, x) => mixColor(0xff80, 0x8000ff, Math.sin(x / 99 - frame) ** 2));
      for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) setPixel(x, y, colours[x]);
    });
  }`,
  'a sine per pixel': programFor('#frames255', 255),
};

/** Runs in the page: from now on it notes the longest time between two drawn frames. */
const watchDrawing = `{
  let last = performance.now();
  window.longestGap = 0;
  requestAnimationFrame(function note() {
    window.longestGap = Math.max(window.longestGap, performance.now() - last);
    last = performance.now();
    requestAnimationFrame(note);
  });
}`;

const listed = (values: number[]) => `${values.map(Math.round).join(', ')} ms`;

/** Programs of 255 frames for a full-size keyboard. The first run also starts the sandbox. */
export async function measure(): Promise<Record<string, string>> {
  let site = '';
  const close = await serveBuiltSite({ provide: (name, value) => name === 'baseUrl' && (site = value) });
  const keyboard = (await modelKeyboard('Fir104'))!;
  const simulator = await startSimulator({ devices: [keyboard] });
  const browser = await chromium.launch({ executablePath: process.env['CHROMIUM'] ?? '/usr/bin/chromium' });
  try {
    const page = await browser.newPage({ viewport: { width: 1699, height: 884 }, locale: 'en-US' });
    await page.addInitScript(`localStorage.IOTSwitch = 'true'`);
    await page.goto(site);
    await settled(page);
    const ai = await aiOf(page);
    await page.evaluate(watchDrawing);
    const results: Record<string, string> = {};
    for (const [name, program] of Object.entries(programs)) {
      const runs = [];
      while (runs.length < RUNS) {
        simulator.ai.nextEffects.push(program);
        const times = await ai.evaluate(async ({ generateAiLightEffect, resampleCanvasFrames }) => {
          Reflect.set(window, 'longestGap', 0);
          let start = 0;
          const { canvasFrames } = await generateAiLightEffect('waves', undefined, () => {
            start = performance.now();
          });
          const end = performance.now();
          if (canvasFrames.length !== 255)
            throw new Error('The program failed or timed out, and was replaced');
          await resampleCanvasFrames(canvasFrames);
          return { run: end - start, again: performance.now() - end, gap: Reflect.get(window, 'longestGap') };
        });
        runs.push(times);
      }
      results[`${name}: run and mapped`] = `${listed(runs.map(({ run }) => run))} (at most 1500)`;
      results[`${name}: mapped again in the page`] = listed(runs.map(({ again }) => again));
      results[`${name}: longest pause in drawing`] = listed(runs.map(({ gap }) => gap));
    }
    return results;
  } finally {
    await browser.close();
    await simulator.stop();
    await close();
  }
}
