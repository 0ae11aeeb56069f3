import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { KeyboardPicture } from '#ui/keyboard/pictures/useFeatureKeyboardView';
import type { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { classNames } from '#ui/kit/classNames';
import { KeyboardSkeleton } from '#ui/kit/skeletons/Skeleton';
import styles from './frames.module.css';
import { DimLayer } from './PageFrames';

/** Of the page's height: the panel below needs the rest. */
const MOST_HEIGHT = 0.4;
const MARGIN = { x: 12, y: 8 };

/** How much the picture has to shrink to leave room beside and below it. */
function usePictureScale(stage: RefObject<HTMLElement | null>): number {
  const [scale, setScale] = useState(1);
  useLayoutEffect(() => {
    const place = stage.current?.parentElement;
    const page = place?.closest(`.${styles.keyPage}`);
    if (!stage.current || !place || !page) return;
    const shrink = () => {
      // Sizes inside a zoomed element are those that it has without its zoom.
      const picture = stage.current?.firstElementChild;
      if (!(picture instanceof HTMLElement)) return;
      const room = Math.min(
        place.clientWidth / (picture.offsetWidth + 2 * MARGIN.x),
        (page.clientHeight * MOST_HEIGHT) / (picture.offsetHeight + 2 * MARGIN.y),
      );
      setScale(Math.min(1, Math.floor(room * 100) / 100));
    };
    // What the observer asks for is drawn a frame later: until then the tabs below would be out of place.
    shrink();
    const observer = new ResizeObserver(shrink);
    for (const element of [stage.current, place, page]) observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return scale;
}

/** The skeleton's shimmer promises a picture, so it shows only while a device is being read. */
const NoKeyboard = () =>
  appStore.初始化设备列表.length > 0 ? (
    <KeyboardSkeleton />
  ) : (
    <div className={styles.noKeyboard}>{getString('设备未连接')}</div>
  );

/** Shows the keyboard, and keeps it in the light while a panel waits for one of its keys. */
export function KeyboardStage({ kind }: { readonly kind: KeyboardViewKind }) {
  const stage = useRef<HTMLDivElement>(null);
  const zoom = usePictureScale(stage);
  const isWanted = appStore.isHighlightKeyboard;
  // The page is there before the first keyboard is.
  const deviceId = appStore.getCurrentDeviceId();
  return (
    <div className={styles.keyboardPlace}>
      {isWanted && <DimLayer onClick={() => appStore.reset_键盘状态_UI层()} />}
      <div
        ref={stage}
        className={classNames(styles.keyboardStage, isWanted && styles.raised)}
        style={{ padding: `${MARGIN.y}px ${MARGIN.x}px`, zoom }}
      >
        {deviceId ? <KeyboardPicture kind={kind} deviceId={deviceId} /> : <NoKeyboard />}
      </div>
    </div>
  );
}
