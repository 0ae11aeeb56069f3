/*
 * Provides the cell contents of the shared lists: text, relative time, a thumbnail and a wrapper
 * for controls that need the row's payload. A thumbnail passes through two waits, first for the
 * payload to be read into an image address and then for the browser to decode it, with a
 * placeholder until both are over.
 */
import { memo, type ReactNode, useMemo, useState } from 'react';
import { getString } from '#i18n/text';
import { timeAgo } from '#i18n/timeAgo';
import { type PreviewReader, usePreview } from '#pages/shared/works/usePreview';
import { appStore } from '#store';
import type { SharedListRow } from '#store/works/index';
import { isRowReady, rowWaitText } from '#store/works/sharedRows';
import { classNames } from '#ui/kit/classNames';
import { SkeletonImage } from '#ui/kit/skeletons/Skeleton';
import styles from './cells.module.css';

/** Shows a single line, cut off at the column's end. */
export const TextCell = memo(({ text }: { readonly text: string }) => (
  <span className={styles.text} title={text} dir="auto">
    {text}
  </span>
));

/** Formats the time only once a minute: formatting is too slow for every redraw. */
export function TimeCell({ seconds }: { readonly seconds: number }) {
  const { languageCode } = appStore;
  const minute = Math.floor(Date.now() / 60_000);
  // `minute` isn't used in the calculation; it is a dependency so that the text ages. It steps
  // from 1 to 2 at 120,000 ms, and redraws in between reuse the text. A time of 0 gives an empty
  // cell.
  const text = useMemo(
    () => (seconds ? timeAgo(seconds * 1000, languageCode) : ''),
    [seconds, languageCode, minute],
  );
  return <span className={styles.time}>{text}</span>;
}

interface SharedThumbnailProps {
  readonly row: SharedListRow;
  readonly buildSrc: PreviewReader;
}

export function SharedThumbnail({ row: { image, data, payloadStatus }, buildSrc }: SharedThumbnailProps) {
  const preview = usePreview(data, buildSrc);
  const source = preview?.source;
  // Keeps the result together with the address it belongs to. When the row gets another picture,
  // the addresses differ and the placeholder returns without any reset.
  const [decoded, setDecoded] = useState<{ source?: string; isBroken?: boolean }>({});
  const isDecoded = source !== undefined && decoded.source === source;
  // Three failures look the same here: the payload didn't arrive, reading it gave no address, or
  // the browser couldn't decode the image. An undefined `preview` is none of them, as it only
  // means that reading isn't finished.
  if (payloadStatus === 'error' || (preview && !source) || (isDecoded && decoded.isBroken)) {
    return <div className={classNames(styles.thumbnail, styles.isBroken)}>{getString('加载失败')}</div>;
  }
  return (
    <div className={styles.thumbnail}>
      {!isDecoded && <SkeletonImage width={120} height={57} />}
      {source && (
        <img
          src={source}
          alt={image.bit_image.title}
          hidden={!isDecoded}
          // Without `async`, the page would freeze while a large picture is decoded.
          decoding="async"
          draggable={false}
          onLoad={() => setDecoded({ source })}
          onError={() => setDecoded({ source, isBroken: true })}
        />
      )}
    </div>
  );
}

/** Dims a control until its row's payload has arrived. A tooltip shows the reason. */
export function RowActionGate({
  row,
  children,
}: {
  readonly row: SharedListRow;
  readonly children: ReactNode;
}) {
  // Undefined stands for an open gate, so the class and the tooltip can't disagree.
  const reason = isRowReady(row) ? undefined : getString(rowWaitText(row)) + getString('，暂不可操作');
  return (
    <div className={classNames(styles.gate, reason !== undefined && styles.isClosed)} title={reason}>
      {children}
    </div>
  );
}
