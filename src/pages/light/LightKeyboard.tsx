import { type ComponentProps, useLayoutEffect, useRef, useState } from 'react';
import { appStore } from '#store';
import { KeyboardPicture } from '#ui/keyboard/pictures/useFeatureKeyboardView';
import type { KeyboardViewKind } from '#ui/keyboard/pictures/viewKind';
import { classNames } from '#ui/kit/classNames';
import { KeyboardSkeleton } from '#ui/kit/skeletons/Skeleton';
import styles from './lightKeyboard.module.css';

interface LightKeyboardProps extends ComponentProps<'div'> {
  readonly kind: KeyboardViewKind;
}

/** Shows the current keyboard. The picture shrinks to fit into its box, but is never enlarged. */
export function LightKeyboard({ kind, className, ...box }: LightKeyboardProps) {
  const stage = useRef<HTMLDivElement>(null);
  const [zoom, setZoom] = useState(1);
  const deviceId = appStore.getCurrentDeviceId();

  useLayoutEffect(() => {
    const [picture, room] = [stage.current, stage.current?.parentElement];
    if (!picture || !room) return;
    // `offsetWidth` and `offsetHeight` of a zoomed element are its size without the zoom.
    const shrink = () => {
      const fit = Math.min(room.clientWidth / picture.offsetWidth, room.clientHeight / picture.offsetHeight);
      if (fit > 0) setZoom(Math.min(1, Math.floor(fit * 100) / 100));
    };
    // Don't wait for the observer: its change is drawn a frame later, so the picture would visibly shrink.
    shrink();
    const observer = new ResizeObserver(shrink);
    observer.observe(picture);
    observer.observe(room);
    return () => observer.disconnect();
  }, []);

  return (
    <div {...box} className={classNames(styles.keyboard, className)}>
      <div ref={stage} style={{ zoom }}>
        {deviceId ? <KeyboardPicture kind={kind} deviceId={deviceId} /> : <KeyboardSkeleton />}
      </div>
    </div>
  );
}
