import { clamp } from '#base/numbers';
import { plainNumber } from '../typing/numbers';

export type PageItem =
  | { readonly type: 'page'; readonly page: number }
  /** The pages between, which the entry stands for. */
  | { readonly type: 'ellipsis'; readonly range: readonly [first: number, last: number] };

/** So many pages are listed in full. */
const mostListed = 9;
/** Length of the run at either end, up to where a window around the current page would touch it. */
const endRun = 7;

const listPages = (first: number, last: number): PageItem[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({ type: 'page', page: first + index }));

/** The entries of a pager: the pages around the current one, the first and the last. */
export function buildPageItems(current: number, total: number): PageItem[] {
  if (total <= mostListed) return listPages(1, total);
  let [first, last] = [current - 2, current + 2];
  if (current <= 5) [first, last] = [1, endRun];
  else if (current >= total - 4) [first, last] = [total - endRun + 1, total];

  const items = listPages(first, last);
  if (first > 2) items.unshift({ type: 'ellipsis', range: [2, first - 1] });
  if (first > 1) items.unshift({ type: 'page', page: 1 });
  if (last < total - 1) items.push({ type: 'ellipsis', range: [last + 1, total - 1] });
  if (last < total) items.push({ type: 'page', page: total });
  return items;
}

/** The page behind an entry; an ellipsis leads to the middle of what it hides. */
export const pageOf = (item: PageItem): number =>
  item.type === 'page' ? item.page : Math.floor((item.range[0] + item.range[1]) / 2);

/** What the jump box shows after typing: a number of a page, or what it showed before. */
export function typedPage(text: string, before: string, total: number): string {
  if (text === '') return '';
  const number = Number(plainNumber(text));
  return Number.isNaN(number) ? before : `${clamp(number, 1, total)}`;
}
