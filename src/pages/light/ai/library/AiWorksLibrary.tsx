/*
 * Shows the saved works one page at a time, with page controls once there is more than one page.
 * The library owns the page number and corrects it when the list shrinks, while the controls only
 * propose a new one through `onChange`. Enabling and deleting pass straight through to the cards.
 */
import { useState } from 'react';
import { clamp } from '#base/numbers';
import { getString } from '#i18n/text';
import { EmptyBox, LayeredFolder } from '#ui/artwork/Illustrations';
import { Pictogram } from '#ui/artwork/Pictogram';
import { Pressable } from '#ui/kit/Pressable';
import { buildPageItems, pageOf } from '#ui/kit/table/pages';
import { readWhole } from '#ui/kit/typing/numbers';
import { aiWorksPageSize, type ListedWork } from '../works/worksList';
import { AiWorkCard, type WorkActions } from './AiWorkCard';
import styles from './library.module.css';

interface PagesProps {
  readonly page: number;
  readonly pageCount: number;
  readonly onChange: (page: number) => void;
}

/**
 * The gaps shown as "..." are buttons too: `pageOf` gives a page for them as well, which serves as
 * key and as target.
 */
function Pages({ page, pageCount, onChange }: PagesProps) {
  const [typed, setTyped] = useState('');
  // Each way of changing the page ends here, so a number below 1 or above `pageCount` is dropped
  // without a message.
  const go = (next: number) => next >= 1 && next <= pageCount && onChange(next);
  return (
    <div className={styles.pages}>
      <Pressable label={getString('上一页')} disabled={page === 1} onClick={() => go(page - 1)}>
        <Pictogram name="chevronLeft" size={16} />
      </Pressable>
      {buildPageItems(page, pageCount).map((item) => (
        <Pressable
          key={pageOf(item)}
          aria-current={pageOf(item) === page ? 'page' : undefined}
          onClick={() => go(pageOf(item))}
        >
          {item.type === 'page' ? item.page : '...'}
        </Pressable>
      ))}
      <Pressable label={getString('下一页')} disabled={page === pageCount} onClick={() => go(page + 1)}>
        <Pictogram name="chevronRight" size={16} />
      </Pressable>
      {getString('跳至')}
      <input
        aria-label={getString('跳转页码')}
        inputMode="numeric"
        value={typed}
        onChange={({ target }) => setTyped(target.value)}
        onKeyDown={({ key }) => {
          if (key !== 'Enter') return;
          // Text that can't be read as a number becomes 0, which `go` refuses.
          go(readWhole(typed) ?? 0);
          // The field is emptied even if the jump was refused.
          setTyped('');
        }}
      />
      {getString('页')}
    </div>
  );
}

export function AiWorksLibrary({
  works,
  ...actions
}: WorkActions & { readonly works: readonly ListedWork[] }) {
  const [chosenPage, setPage] = useState(1);
  const pageCount = Math.ceil(works.length / aiWorksPageSize);
  // Deleting the only work on page 3 leaves two pages, so page 2 is shown at once instead of an
  // empty list.
  const page = clamp(chosenPage, 1, pageCount);
  // Setting state while rendering makes React render again straight away, and the condition ends
  // the repetition. Without this line the old choice would linger, and the view would jump back to
  // page 3 once the list grew again.
  if (page !== chosenPage) setPage(page);

  return (
    <section aria-label={getString('个人作品库')} className={styles.library}>
      <h3>
        <LayeredFolder />
        {getString('个人作品库')}
      </h3>
      {works.length === 0 ? (
        <div className={styles.empty}>
          <EmptyBox width={110} />
          {getString('暂无作品')}
        </div>
      ) : (
        <ul>
          {works.slice((page - 1) * aiWorksPageSize, page * aiWorksPageSize).map((work) => (
            <AiWorkCard key={work.id} work={work} {...actions} />
          ))}
        </ul>
      )}
      {pageCount > 1 && <Pages page={page} pageCount={pageCount} onChange={setPage} />}
    </section>
  );
}
