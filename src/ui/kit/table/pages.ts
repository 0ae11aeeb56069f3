import { clamp } from '#base/numbers';
import { plainNumber } from '../typing/numbers';

export type PageItem =
  | { readonly type: 'page'; readonly page: number }
  /** The hidden pages that the ellipsis stands for. */
  | { readonly type: 'ellipsis'; readonly range: readonly [first: number, last: number] };

/** Up to this number of pages, all are listed. */
const mostListed = 9;
/** Number of pages listed in a row when the current page is near the start or end. */
const endRun = 7;

const listPages = (first: number, last: number): PageItem[] =>
  Array.from({ length: last - first + 1 }, (_, index) => ({ type: 'page', page: first + index }));

/** Lists the first and last page, the pages around the current one, and an ellipsis for each gap. */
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

/** The page that a click on an entry opens. For an ellipsis, that is the middle one of the hidden pages. */
export const pageOf = (item: PageItem): number =>
  item.type === 'page' ? item.page : Math.floor((item.range[0] + item.range[1]) / 2);

/** Returns the new text of the "jump to page" input: empty, a number from 1 to `total`, or `before` for other text. */
export function typedPage(text: string, before: string, total: number): string {
  if (text === '') return '';
  const number = Number(plainNumber(text));
  return Number.isNaN(number) ? before : `${clamp(number, 1, total)}`;
}
