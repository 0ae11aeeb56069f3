/*
 * Checks in the browser how the SVG widgets are built and kept: cloned paint references, component
 * instances per container, and views that are suspended and resumed. The second part of the first
 * test builds a component from a record written by hand, so that the variants, the elements and
 * the starting x of the text are known. Each step there works on the state the step before left.
 */
import { expect, test } from 'vitest';
import { testBrowser } from '#tests/support/browser';
import type { Gallery } from '../../../gallery/widgets';
import { openWidgets } from './gallery';

declare const gallery: Gallery;

const browser = testBrowser();

test('clones keep their paint to themselves, containers their instance', async () => {
  const page = await openWidgets(browser);
  const knobs = await page.evaluate(() =>
    [...document.querySelectorAll('svg[id="on"] circle[filter]')].map((knob) => {
      // A filter is referenced by id, and ids count for the whole document. Two clones with one id
      // would share the first one's filter, so each id must be unique and lie in the knob's own
      // svg.
      const id = /#(__def__\d+)/.exec(knob.getAttribute('filter') ?? '')?.[1];
      return { id, isOwn: document.getElementById(id ?? '')?.closest('svg') === knob.closest('svg') };
    }),
  );
  expect(knobs.length).toBeGreaterThan(1);
  expect(new Set(knobs.map(({ id }) => id)).size).toBe(knobs.length);
  expect(knobs.every(({ isOwn }) => isOwn)).toBe(true);

  const found = await page.evaluate(() => {
    const { getComponent, disposeComponent, SvgToolkit } = gallery;
    const variant = (id: string, content = '') => `<svg id="${id}">${content}</svg>`;
    const text = '<text id="#title"><tspan x="10" y="20">Sample</tspan></text>';
    const record = {
      type: 'svg',
      str: `<svg>${variant('default', text)}${variant('hover')}</svg>`,
      id: { default: { title: 'text' }, hover: { title: 'text' }, press: {} },
    } as const;
    const container = document.body.appendChild(document.createElement('div'));
    const first = getComponent(container, record, 'button');
    const sameForOther = getComponent(container, { ...record, str: '<svg></svg>' }, 'other') === first;
    const displayed = () =>
      first.arr.filter(({ root }) => root && root.style.display !== 'none').map(({ root }) => root?.id);

    // The drawing has no svg for press, so showing it leaves nothing visible, which also proves
    // that hover was hidden.
    const shown = ['hover', 'press', 'default'].map((state) => {
      first.show((ids) => ids[state]);
      return displayed();
    });
    const title = first.status['default']?.id['title'];
    const x = () => Number(title?.firstElementChild?.getAttribute('x'));
    // Text that is not displayed has no measurable width, so centring leaves x at 10 until the
    // variant is shown.
    first.hideAll();
    if (title) SvgToolkit.svg_text_middle(title);
    const hiddenX = x();
    first.show((ids) => ids['default']);
    if (title) SvgToolkit.svg_text_middle(title);
    const centredX = x();

    // Ordinary names share the container's one instance, but these two each add their own: 1 + 2 =
    // 3 children. Disposing the container takes away one of them.
    getComponent(container, record, '特殊按键_default');
    getComponent(container, record, '特殊按键_hover');
    const built = container.childElementCount;
    disposeComponent(container);
    return {
      sameForOther,
      shown,
      hoverElements: Object.keys(first.status['hover']?.id ?? {}),
      hiddenX,
      isCentred: centredX > hiddenX + 10,
      instances: [built, container.childElementCount],
    };
  });
  expect(found).toEqual({
    sameForOther: true,
    shown: [['hover'], [], ['default']],
    hoverElements: [],
    hiddenX: 10,
    isCentred: true,
    instances: [3, 2],
  });
});

test('a view that was suspended comes back as it was, a new type of a family as a new widget', async () => {
  const page = await openWidgets(browser);
  const layer = page.locator('[data-widget="layer"]');
  // Style attributes are dropped because hiding and showing may rewrite them without changing the
  // drawing itself.
  const drawn = () => layer.evaluate((element) => element.innerHTML.replace(/ style="[^"]*"/g, ''));
  const before = await drawn();
  const suspend = page.getByText('Suspend').locator('visible=true').first();
  await suspend.click();
  await layer.waitFor({ state: 'hidden' });
  await suspend.click();
  await layer.waitFor({ state: 'visible' });
  expect(await drawn()).toBe(before);

  const recorder = page.locator('[data-widget="recorder"]');
  const icon = () => recorder.locator('svg svg:visible').innerHTML();
  await recorder.click();
  await page.mouse.move(0, 0);
  await expect.poll(icon).toContain('#FF5555');
});
