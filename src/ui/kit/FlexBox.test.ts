/*
 * Checks the style that `flexBoxStyle` computes from sizes, type and given style, without
 * rendering a component.
 */
import { expect, test } from 'vitest';
import { type FlexBoxProps, flexBoxStyle } from './FlexBox';

// Each row holds a title, the props and the expected styles. In the first, 32 / 16 gives 2rem.
test.each<[string, FlexBoxProps, object]>([
  ['a number grows with the page but not below itself', { w: 32 }, { width: '2rem', minWidth: 32 }],
  ['"full" has no minimum', { w: 'full', style: { minWidth: 9 } }, { width: '100%', minWidth: undefined }],
  [
    'size and display never come from the style',
    { style: { width: 130, display: 'grid' } },
    { width: undefined, display: 'flex' },
  ],
  ['a row centres its items', { type: '左右' }, { alignItems: 'center' }],
  ['a row may align them otherwise', { style: { alignItems: 'flex-end' } }, { alignItems: 'flex-end' }],
  [
    'a column at the left stays there',
    { type: '上下___交叉轴居左', style: { alignItems: 'center' } },
    { alignItems: 'flex-start', flexDirection: 'column' },
  ],
])('%s', (_, props, style) => {
  // Compares only the listed properties; others in the result don't matter.
  expect(flexBoxStyle(props)).toMatchObject(style);
});
