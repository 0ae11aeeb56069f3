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

/** One line, cut where the column ends. */
export const TextCell = memo(({ text }: { readonly text: string }) => (
  <span className={styles.text} title={text} dir="auto">
    {text}
  </span>
));

/** Wording a time is too slow for every redraw, so that is done once a minute. */
export function TimeCell({ seconds }: { readonly seconds: number }) {
  const { languageCode } = appStore;
  const minute = Math.floor(Date.now() / 60_000);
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
  const [decoded, setDecoded] = useState<{ source?: string; isBroken?: boolean }>({});
  const isDecoded = source !== undefined && decoded.source === source;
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
          // Or the page would wait for a large one.
          decoding="async"
          draggable={false}
          onLoad={() => setDecoded({ source })}
          onError={() => setDecoded({ source, isBroken: true })}
        />
      )}
    </div>
  );
}

/** Dims a control, and says why, until the payload of its row has arrived. */
export function RowActionGate({
  row,
  children,
}: {
  readonly row: SharedListRow;
  readonly children: ReactNode;
}) {
  const reason = isRowReady(row) ? undefined : getString(rowWaitText(row)) + getString('，暂不可操作');
  return (
    <div className={classNames(styles.gate, reason !== undefined && styles.isClosed)} title={reason}>
      {children}
    </div>
  );
}
