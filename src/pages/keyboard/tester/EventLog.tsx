/*
 * Shows the recorded key events as a scrolling list that jumps to the newest entry whenever the
 * number of events changes. The measured height of the box and the row at its top select a slice
 * of the log. The list still gets the height of all rows, and each row is placed by its index, so
 * the scrollbar behaves as if everything were rendered.
 */
import { memo, useLayoutEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { Pictogram } from '#ui/artwork/Pictogram';
import { classNames } from '#ui/kit/classNames';
import { useResizeRerender, useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { Fitted } from '#ui/kit/text/Fitted';
import styles from './eventLog.module.css';
import type { KeyTestEvent } from './keyTest';

/** In pixels, including the interval shown below the event. */
const ROW_HEIGHT = 76;

/** Extra rows rendered above and below the visible ones, so that scrolling shows no gaps. */
const SPARE_ROWS = 6;

const clock = new Intl.DateTimeFormat('en-GB', {
  hour: '2-digit',
  minute: '2-digit',
  second: '2-digit',
  fractionalSecondDigits: 3,
});

interface LogRowProps {
  readonly event: KeyTestEvent;
  /**
   * Undefined for the newest event, whose interval appears once another event follows.
   */
  readonly next: KeyTestEvent | undefined;
  readonly index: number;
}

/**
 * Memoized so that scrolling doesn't render unchanged rows again. This works as long as the log
 * keeps its event objects instead of copying them.
 */
const LogRow = memo(({ event: { type, key, time }, next, index }: LogRowProps) => {
  const isDown = type === 'keydown';
  return (
    <li className={styles.row} style={{ top: index * ROW_HEIGHT }}>
      <div className={styles.event}>
        <time>{clock.format(time)}</time>
        <kbd>{key}</kbd>
        <span className={classNames(styles.type, isDown && styles.isDown)}>
          <Pictogram name={isDown ? 'chevronDown' : 'chevronUp'} size={18} />
          <Fitted text={getString(isDown ? '按键按下' : '按键抬起')} max={15} min={11} lineHeight={1.2} />
        </span>
      </div>
      {next && (
        <div className={styles.interval}>
          <Pictogram name="clock" size={14} />
          {Math.max(0, next.time - time)} {getString('毫秒')}
        </div>
      )}
    </li>
  );
});

/** Renders only the visible rows, because the log has no length limit. */
export function EventLog({ log }: { readonly log: readonly KeyTestEvent[] }) {
  const box = useWidgetRef();
  const height = useResizeRerender(box)?.height ?? 0;
  const [topRow, setTopRow] = useState(0);
  // Keeps the row number rather than the offset in pixels, so scrolling within a row leaves the
  // state unchanged: an offset of 200 gives row 2.
  const followScroll = () => setTopRow(Math.floor((box.current?.scrollTop ?? 0) / ROW_HEIGHT));

  // Runs after the list has its new height but before the browser paints, so the new row doesn't
  // first appear out of view.
  useLayoutEffect(() => {
    box.current?.scrollTo({ top: box.current.scrollHeight });
    followScroll();
  }, [log.length]);

  const first = Math.max(0, topRow - SPARE_ROWS);
  // With row 20 at the top and a height of 400, this takes rows 14 to 31. `slice` stops at the end
  // of the log by itself. While the height is still 0, the spare rows are rendered anyway.
  const shown = log.slice(first, topRow + Math.ceil(height / ROW_HEIGHT) + SPARE_ROWS);
  return (
    <section className={styles.panel}>
      <h2>
        <Pictogram name="waveform" size={20} />
        <Fitted text={getString('实时事件流')} max={16} min={10} />
      </h2>
      <div ref={box} role="log" className={styles.log} onScroll={followScroll}>
        {log.length === 0 ? (
          <div className={styles.empty}>
            <Pictogram name="keyboard" size={72} stroke={3} style={{ opacity: 0.4 }} />
            <Fitted text={getString('按下任意键开始测试')} max={16} min={10} wraps />
          </div>
        ) : (
          <ol style={{ height: log.length * ROW_HEIGHT }}>
            {shown.map((event, at) => (
              <LogRow key={event.id} event={event} next={log[first + at + 1]} index={first + at} />
            ))}
          </ol>
        )}
      </div>
    </section>
  );
}
