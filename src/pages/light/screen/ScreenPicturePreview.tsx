/*
 * Shows the picture from `source` in a dialog that closes on Escape or a click, with a zoom that
 * starts at 1 each time it opens.
 */
import { useState } from 'react';
import { clamp } from '#base/numbers';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { Dialog } from '#ui/kit/layers/Dialog';
import { Pressable } from '#ui/kit/Pressable';
import styles from './overlays.module.css';

interface ScreenPicturePreviewProps {
  readonly source: string;
  readonly onClose: () => void;
}

/** Shows a frame or the animation enlarged, over the whole window. */
export function ScreenPicturePreview({ source, onClose }: ScreenPicturePreviewProps) {
  // A wheel event changes this by 0.1, up to enlarge, within 0.8 to 3.
  const [zoom, setZoom] = useState(1);
  const { kbH } = appStore.drawingBoard.drawBoardSize;
  // A matrix 7 pixels high is shown at 56, a screen 160 high at 320.
  const factor = kbH < 10 ? 8 : 2;
  return (
    <Dialog aria-label={getString('预览')} onEscape={onClose}>
      <Pressable
        label={getString('关闭')}
        className={styles.preview}
        style={{ backgroundImage: appStore.waterMark && `url(${appStore.waterMark})` }}
        onClick={onClose}
        onWheel={({ deltaY }) => setZoom((now) => clamp(now - 0.1 * Math.sign(deltaY), 0.8, 3))}
      >
        <img src={source} alt="" height={kbH * factor} style={{ scale: zoom }} />
      </Pressable>
    </Dialog>
  );
}
