/*
 * Lets the user change pages by arrows, by a shortened list of page numbers, or by typing a
 * number. It holds just the typed text: the current page comes from the parent, and a new one is
 * reported through `onChange`. All three ways go through one function, which turns away requests
 * while the table is busy or the page doesn't exist. The list and the limits for typed numbers are
 * worked out in the pages module.
 */
import { type ReactNode, useState } from 'react';
import { getString } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { FlexBox } from '../FlexBox';
import { Pressable } from '../Pressable';
import { TypographyText } from '../text/TypographyText';
import { useFilteredInput } from '../typing/useFilteredInput';
import styles from './pager.module.css';
import { buildPageItems, pageOf, typedPage } from './pages';

interface BoxProps {
  readonly label?: string;
  readonly isCurrent?: boolean;
  readonly disabled?: boolean;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/** Acts as soon as the mouse button is pressed. Clicks with `detail` 0 come from the keyboard. */
const Box = ({ label, isCurrent = false, disabled, onPress, children }: BoxProps) => (
  <Pressable
    className={styles.box}
    label={label}
    aria-current={isCurrent ? 'page' : undefined}
    disabled={disabled}
    onMouseDown={({ button }) => button === 0 && onPress()}
    onClick={({ detail }) => detail === 0 && onPress()}
  >
    {children}
  </Pressable>
);

interface PagerProps {
  readonly page: number;
  readonly totalPages: number;
  /** Whether input is blocked. */
  readonly isBusy: boolean;
  /** Hides the pager, but keeps its space. */
  readonly isHidden: boolean;
  readonly isDimmed: boolean;
  readonly onChange: (page: number) => void;
}

export function Pager({ page, totalPages, isBusy, isHidden, isDimmed, onChange }: PagerProps) {
  const [jumpText, setJumpText] = useState('');

  const go = (next: number) => {
    // The range check is negated as a whole so that it also stops NaN, for which both comparisons
    // are false.
    if (isBusy || !(next >= 1 && next <= totalPages)) return;
    // Clear the input after every change of page: a number left in it would change the page again on blur.
    setJumpText('');
    onChange(next);
  };
  // Limits the number while it is typed: with 12 pages, 40 becomes 12 and 0 becomes 1.
  const typing = useFilteredInput(
    jumpText,
    (typed, before) => typedPage(typed, before, totalPages),
    setJumpText,
  );
  // Runs on Enter and on blur. After a successful Enter the text is empty, so the blur that
  // follows parses to NaN, and `go` ignores it.
  const confirmJump = () => go(Number.parseInt(jumpText, 10));

  return (
    <FlexBox
      className={styles.pager}
      style={{
        visibility: isHidden ? 'hidden' : undefined,
        opacity: isDimmed ? 0.8 : undefined,
        pointerEvents: isBusy ? 'none' : undefined,
      }}
    >
      <Box label={getString('上一页')} disabled={isBusy || page <= 1} onPress={() => go(page - 1)}>
        <Pictogram name="chevronLeft" size={20} />
      </Box>
      {buildPageItems(page, totalPages).map((item) => {
        const isCurrent = item.type === 'page' && item.page === page;
        // On page 10 of 20, the list is 1, ..., 8 to 12, ..., 20. The first ellipsis hides 2 to 7
        // and opens page 4; the second hides 13 to 19 and opens 16. These targets also keep the
        // React keys of the two apart.
        const target = pageOf(item);
        return (
          <Box key={`${item.type} ${target}`} isCurrent={isCurrent} onPress={() => !isCurrent && go(target)}>
            <TypographyText type="正文内容" text={item.type === 'page' ? target : '...'} />
          </Box>
        );
      })}
      <Box label={getString('下一页')} disabled={isBusy || page >= totalPages} onPress={() => go(page + 1)}>
        <Pictogram name="chevronRight" size={20} />
      </Box>
      <FlexBox className={styles.jump}>
        <TypographyText type="正文内容" text={getString('跳至')} />
        <input
          aria-label={getString('跳至')}
          inputMode="numeric"
          value={jumpText}
          {...typing}
          onKeyDown={({ key }) => (key === 'Escape' ? setJumpText('') : key === 'Enter' && confirmJump())}
          onBlur={confirmJump}
        />
        <TypographyText type="正文内容" text={getString('页')} />
      </FlexBox>
    </FlexBox>
  );
}
