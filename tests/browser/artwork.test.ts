/*
 * Opens the gallery with six families of drawings and measures in the browser whether any shape
 * leaves the frame of its `svg`. The names of the offenders come back, so a failure says which
 * drawing to mend.
 */
import { expect, inject, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';

const browser = testBrowser();

test('icons and cells draw inside their frames', async () => {
  const families = 'iconButtons,statusIcons,functionKeys,modeMenu,keyCells,macroCells';
  const page = await browser.open(`${inject('baseUrl')}gallery/artwork.html?family=${families}`);
  // The last family asked for; its first figure is taken as the sign that the gallery is drawn.
  await page.waitForSelector('#macroCells figure');
  const [frames, outside] = await page.evaluate(() => {
    const drawings = [...document.querySelectorAll('.drawing > svg')];
    const leaves = drawings.filter((drawing) => {
      const frame = drawing.getBoundingClientRect();
      return [...drawing.querySelectorAll<SVGGraphicsElement>('path, rect, circle')].some((shape) => {
        const screen = shape.getScreenCTM();
        // What a gap cuts away reaches further than what shows.
        if (!screen || shape.closest('defs, [clip-path]')) return false;
        const { x, y, width, height } = shape.getBBox();
        // `getBBox` leaves out the stroke, half of which lies outside the shape. A width of 2 adds
        // 1 on each side; a stroke without a width counts as 1 and adds 0.5.
        const half = shape.hasAttribute('stroke') ? Number(shape.getAttribute('stroke-width') ?? 1) / 2 : 0;
        const corners = [
          new DOMPoint(x - half, y - half).matrixTransform(screen),
          new DOMPoint(x + width + half, y + height + half).matrixTransform(screen),
        ];
        const slack = 0.3;
        return corners.some(
          (corner) =>
            corner.x < frame.left - slack ||
            corner.x > frame.right + slack ||
            corner.y < frame.top - slack ||
            corner.y > frame.bottom + slack,
        );
      });
    });
    const name = (drawing: Element) =>
      `${drawing.closest('article')?.querySelector('h3')?.textContent} ${drawing.id}`;
    return [drawings.length, leaves.map(name)] as const;
  });
  // Without this, a gallery that drew nothing would pass.
  expect(frames).toBeGreaterThan(250);
  expect(outside).toEqual([]);
});
