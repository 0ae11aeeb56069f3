import { type RefObject, useLayoutEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { KeyboardPicture } from '#ui/keyboard/pictures/useFeatureKeyboardView';
import type { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { classNames } from '#ui/kit/classNames';
import { KeyboardSkeleton } from '#ui/kit/skeletons/Skeleton';
import styles from './frames.module.css';
import { DimLayer } from './PageFrames';

/** Maximum height of the picture, as a share of the page's height: the panel below needs the rest. */
const MAX_HEIGHT_SHARE = 0.4;
const MARGIN = { x: 12, y: 8 };

/** Returns the zoom, at most 1, at which the picture leaves room for the buttons beside it and the panel below. */
function usePictureScale(stage: RefObject<HTMLElement | null>): number {
  const [scale, setScale] = useState(1);
  useLayoutEffect(() => {
    const place = stage.current?.parentElement;
    const page = place?.closest(`.${styles.keyPage}`);
    if (!stage.current || !place || !page) return;
    const shrink = () => {
      // `offsetWidth` and `offsetHeight` ignore the zoom of the stage around the picture, so they give its full size.
      const picture = stage.current?.firstElementChild;
      if (!(picture instanceof HTMLElement)) return;
      const room = Math.min(
        place.clientWidth / (picture.offsetWidth + 2 * MARGIN.x),
        (page.clientHeight * MAX_HEIGHT_SHARE) / (picture.offsetHeight + 2 * MARGIN.y),
      );
      setScale(Math.min(1, Math.floor(room * 100) / 100));
    };
    // Don't wait for the observer: its change is drawn a frame later, and the tabs below would jump.
    shrink();
    const observer = new ResizeObserver(shrink);
    for (const element of [stage.current, place, page]) observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return scale;
}

/** Shows a skeleton only while a device is being initialised: its shimmer suggests that a picture will follow. */
const NoKeyboard = () =>
  appStore.初始化设备列表.length > 0 ? (
    <KeyboardSkeleton />
  ) : (
    <div className={styles.noKeyboard}>{getString('设备未连接')}</div>
  );

/** Shows the keyboard picture, and dims the rest of the window while a panel needs the user to select a key. */
export function KeyboardStage({ kind }: { readonly kind: KeyboardViewKind }) {
  const stage = useRef<HTMLDivElement>(null);
  const zoom = usePictureScale(stage);
  const isWanted = appStore.isHighlightKeyboard;
  // Undefined while no keyboard is connected.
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
