/** What the texts of a page are checked against. */
export interface Vocabulary {
  /** Text keys that must not be visible, because they differ from all texts of the language. */
  readonly rawKeys: ReadonlySet<string>;
  readonly words: ReadonlySet<string>;
  /** Names and unit symbols that are the same in every language. */
  readonly names: ReadonlySet<string>;
  readonly mayHoldHan: boolean;
}

/**
 * Returns the faults of all visible texts as "fault: text"; if a dialog or menu is open, only those of the topmost one.
 * Runs in the page, so the functions that it calls have to be defined inside it.
 */
export function labelFaults({ rawKeys, words, names, mayHoldHan }: Vocabulary): string[] {
  type Box = Pick<DOMRect, 'left' | 'right' | 'top' | 'bottom'>;
  const slack = 1.5;
  const smallest = 9.95;
  const uncheckedElements = [
    // Texts in a keyboard's picture, which shrinks with the window.
    '[data-key], g[id^="#"]:has(> rect)',
    // Texts of users, which are cut off where their column ends.
    '[dir="auto"][title]',
    // Panels that have slid out of sight, and the assistant's ball, which floats over the page.
    '[inert], [data-layer="floating"]',
  ].join();
  const faults: string[] = [];
  const drawn: { readonly node: Text; readonly box: Box }[] = [];

  function rectsOf(node: Text, start = 0, end = node.length): DOMRect[] {
    const range = new Range();
    range.setStart(node, start);
    range.setEnd(node, end);
    return [...range.getClientRects()].filter(({ width }) => width > 0.5);
  }

  /** Returns the part of a line's box that its letters fill. */
  const letters = ({ left, right, top, bottom, height }: DOMRect): Box => ({
    left,
    right,
    top: top + height * 0.28,
    bottom: bottom - height * 0.18,
  });

  const shared = (a: Box, b: Box): Box => ({
    left: Math.max(a.left, b.left),
    right: Math.min(a.right, b.right),
    top: Math.max(a.top, b.top),
    bottom: Math.min(a.bottom, b.bottom),
  });
  const hasArea = ({ left, right, top, bottom }: Box) => right - left > slack && bottom - top > slack;

  function sizeOnScreen(element: Element): number {
    const size = Number.parseFloat(getComputedStyle(element).fontSize);
    if (element instanceof SVGGraphicsElement) return size * (element.getScreenCTM()?.a ?? 1);
    return size * element.currentCSSZoom;
  }

  /**
   * Returns whether a line is cut off by its button, a box with hidden overflow or the side of the window, and its
   * visible part. Text that can be scrolled into view isn't cut off.
   */
  function visibilityOf(line: Box, element: Element): { readonly isCut: boolean; readonly seen: Box } {
    let [seen, scrollsX, scrollsY] = [line, false, false];
    for (let owner: Element | null = element; owner; owner = owner.parentElement) {
      if (owner instanceof SVGElement && owner.ownerSVGElement) continue;
      const { overflowX, overflowY, position } = getComputedStyle(owner);
      const isButton = owner.matches('button, [role="tab"]');
      if (isButton || overflowX !== 'visible' || overflowY !== 'visible') {
        const box = owner.getBoundingClientRect();
        scrollsX ||= /auto|scroll/.test(overflowX) && !/auto|scroll/.test(overflowY);
        scrollsY ||= /auto|scroll/.test(overflowY);
        const outX = line.left < box.left - slack || line.right > box.right + slack;
        const outY = line.top < box.top - slack || line.bottom > box.bottom + slack;
        if (outX && !scrollsX && (isButton || overflowX !== 'visible')) return { isCut: true, seen };
        if (outY && !scrollsY && (isButton || overflowY !== 'visible')) return { isCut: true, seen };
        if (scrollsX || scrollsY) seen = shared(seen, box);
      }
      if (position === 'fixed') break;
    }
    return { isCut: !scrollsX && (line.left < -slack || line.right > innerWidth + slack), seen };
  }

  function hasCutWord(node: Text, element: Element): boolean {
    const spacedWord = /[\p{sc=Latin}\p{sc=Cyrillic}\p{sc=Arabic}]+/gu;
    const found = [...node.data.matchAll(spacedWord)];
    // In drawings, each line is an element of its own: look for a word that continues in the next element.
    if (element instanceof SVGTSpanElement) {
      const last = found.at(-1)?.[0];
      const next = element.nextElementSibling?.textContent?.match(spacedWord)?.[0];
      return !!last && !!next && node.data.endsWith(last) && !words.has(last) && words.has(last + next);
    }
    return found.some(({ 0: word, index }) => {
      // Skip the first letter after a soft hyphen: its box includes the hyphen at the end of the line before.
      const start = node.data[index - 1] === '\u00ad' ? index + 1 : index;
      return new Set(rectsOf(node, start, index + word.length).map(({ top }) => Math.round(top))).size > 1;
    });
  }

  const dialogs = [...document.querySelectorAll('dialog[open], [role="dialog"], [role="menu"]')];
  const walker = document.createTreeWalker(dialogs.at(-1) ?? document.body, NodeFilter.SHOW_TEXT);
  for (let node = walker.nextNode(); node instanceof Text; node = walker.nextNode()) {
    const [text, element] = [node.data.trim(), node.parentElement];
    if (!text || !element?.checkVisibility({ visibilityProperty: true, opacityProperty: true })) continue;
    const lines = rectsOf(node);
    if (lines.length === 0) continue;
    const tell = (fault: string) => faults.push(`${fault}: ${text}`);
    if (!names.has(text) && rawKeys.has(text)) tell('raw key');
    if (!names.has(text) && !mayHoldHan && /\p{sc=Han}/u.test(text)) tell('Chinese');
    if (element.closest(uncheckedElements)) continue;
    if (/[\p{L}\d]/u.test(text) && sizeOnScreen(element) < smallest)
      tell(`${sizeOnScreen(element).toFixed(1)} px`);
    if ((lines.length > 1 || element instanceof SVGElement) && hasCutWord(node, element)) tell('cut word');
    for (const line of lines) {
      const { isCut, seen } = visibilityOf(letters(line), element);
      if (isCut) tell('clipped');
      const other = drawn.find((earlier) => earlier.node !== node && hasArea(shared(earlier.box, seen)));
      if (other) tell(`overlaps "${other.node.data.trim()}"`);
      drawn.push({ node, box: seen });
    }
  }
  return faults;
}
