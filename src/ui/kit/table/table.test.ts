/*
 * Checks the pager's helpers and the validation of table data by calling the functions directly,
 * without drawing a table.
 */
import { describe, expect, it } from 'vitest';
import { buildPageItems, type PageItem, pageOf, typedPage } from './pages';
import { validateTableData } from './validate';

/**
 * Writes a page as its number and an ellipsis as the first and last page it hides, so `8-19` hides
 * 12 pages.
 */
const shown = (item: PageItem) => (item.type === 'page' ? `${item.page}` : `${item.range.join('-')}`);

describe('the pager', () => {
  it.each([
    [1, 0, ''],
    [9, 9, '1 2 3 4 5 6 7 8 9'],
    [1, 10, '1 2 3 4 5 6 7 8-9 10'],
    [6, 10, '1 2-3 4 5 6 7 8 9 10'],
    [5, 20, '1 2 3 4 5 6 7 8-19 20'],
    [10, 20, '1 2-7 8 9 10 11 12 13-19 20'],
    [16, 20, '1 2-13 14 15 16 17 18 19 20'],
  ])('on page %i of %i lists %s', (current, total, expected) => {
    expect(buildPageItems(current, total).map(shown).join(' ')).toBe(expected);
  });

  it('goes to the middle of the pages that an ellipsis hides', () => {
    // (8 + 19) / 2 is 13.5: the middle is rounded down.
    expect(pageOf({ type: 'ellipsis', range: [8, 19] })).toBe(13);
  });

  // There are 12 pages, so 0 becomes 1 and 99 becomes 12. An empty box stays empty, and text that
  // is no number gives the second argument, 5.
  it.each([
    ['', ''],
    ['7', '7'],
    ['0', '1'],
    ['99', '12'],
    ['abc', '5'],
  ])('reads "%s" in the jump box as "%s"', (typed, expected) => {
    expect(typedPage(typed, '5', 12)).toBe(expected);
  });
});

describe('data that a table refuses', () => {
  const columns = [{ key: 'title', width: '1fr' }];
  // Columns are checked before rows, so the cases with a bad column can do with an empty list of
  // rows.
  it.each([
    ['no list', {}, columns, 'dataSource 必须是数组，当前类型为: object'],
    ['a column without a key', [], [...columns, { key: ' ' }], 'column[1] 必须有有效的 key 属性'],
    ['a title that is no text', [], [{ key: 'a', title: 1 }], 'column[0].title 必须是字符串类型'],
    ['a render that is no function', [], [{ key: 'a', render: '' }], 'column[0].render 必须是函数类型'],
    ['a missing row', [{}, null], columns, 'dataSource[1] 不能为 null 或 undefined'],
    ['a row that is no record', ['a'], columns, 'dataSource[0] 必须是对象，当前类型为: string'],
  ])('%s', (_, rows, ofColumns, message) => {
    // Given a string, `toThrow` only requires that the message contains it.
    expect(() => validateTableData(rows, ofColumns)).toThrow(`DataTable: ${message}`);
  });
});
