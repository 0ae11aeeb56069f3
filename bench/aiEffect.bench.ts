import { programFor } from '#simulator/ai/programs';
import { modelKeyboard } from '#simulator/devices/models';
import { withApplication } from './liveApplication';

const RUNS = 3;
/** The AI model's simulated response time in milliseconds, not part of the results. The sandbox starts meanwhile. */
const THINKING = 1000;

/** Both programs set every pixel of every frame. The second one spends most of its time on its own arithmetic. */
const programs = {
  'a colour per column': `for (let frame = 0; frame < 255; frame++) {
    emitFrame(5, ({ setPixel }) => {
      const colours = Array.from({ length: width }, (_, x) => mixColor(0xff80, 0x8000ff, Math.sin(x / 99 - frame) ** 2));
      for (let y = 0; y < height; y++) for (let x = 0; x < width; x++) setPixel(x, y, colours[x]);
    });
  }`,
  'a sine per pixel': programFor('#frames255', 255),
};

/** Runs in the page. Returns a generation's duration and longest gap between animation frames, in milliseconds. */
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

/** Measures how long the AI dialog takes to run programs of 255 frames for a full-size keyboard. */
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
