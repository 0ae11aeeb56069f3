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

/** The picture of the current keyboard, shrunk as far as its box asks. */
export function LightKeyboard({ kind, className, ...box }: LightKeyboardProps) {
  const stage = useRef<HTMLDivElement>(null);
  const [zoom, setZoom] = useState(1);
  const deviceId = appStore.getCurrentDeviceId();

  useLayoutEffect(() => {
    const [picture, room] = [stage.current, stage.current?.parentElement];
    if (!picture || !room) return;
    // A zoomed element reports the size that it has without its zoom.
    const shrink = () => {
      const fit = Math.min(room.clientWidth / picture.offsetWidth, room.clientHeight / picture.offsetHeight);
      if (fit > 0) setZoom(Math.min(1, Math.floor(fit * 100) / 100));
    };
    // What the observer asks for is drawn a frame later, and the picture would be seen to shrink.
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
