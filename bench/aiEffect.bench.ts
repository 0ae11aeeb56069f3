import { programFor } from '#simulator/ai/programs';
import { modelKeyboard } from '#simulator/devices/models';
import { withApplication } from './liveApplication';

const RUNS = 3;
/** Milliseconds, which don't count. A model takes far longer, and the sandbox starts meanwhile. */
const THINKING = 1000;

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

/** Runs in the page: presses the button, and watches the drawing until the generation has ended. */
async function timeGeneration(button: HTMLElement) {
  const start = performance.now();
  let [last, gap] = [start, 0];
  button.click();
  do {
    await new Promise(requestAnimationFrame);
    gap = Math.max(gap, performance.now() - last);
    last = performance.now();
  } while (button.dataset['status'] === 'loading');
  return { run: last - start, gap, status: button.dataset['status'] };
}

const listed = (values: number[]) => `${values.map(Math.round).join(', ')} ms`;

/** Programs of 255 frames for a full-size keyboard, through the modal. */
export async function measure(): Promise<Record<string, string>> {
  return withApplication([await modelKeyboard('Fir104')], async ({ page, simulator, control }) => {
    await control('button', 'AI Light Effects').click();
    await page.getByRole('textbox', { name: 'Description' }).fill('waves');
    simulator.ai.pauses.effect = THINKING;
    const results: Record<string, string> = {};
    for (const [name, program] of Object.entries(programs)) {
      const runs = [];
      while (runs.length < RUNS) {
        simulator.ai.nextEffects.push(program);
        const times = await control('button', 'Generate Light Effect').evaluate(timeGeneration);
        if (times.status !== 'success' || simulator.ai.effectRequests.splice(0).length !== 1)
          throw new Error('The program failed or timed out');
        runs.push(times);
      }
      results[`${name}: from the answer to the result`] =
        `${listed(runs.map(({ run }) => run - THINKING))} (at most 1500)`;
      results[`${name}: longest pause in drawing`] = listed(runs.map(({ gap }) => gap));
    }
    return results;
  });
}
