/*
 * Opens a picture file, lets the user move and scale it over a preview of the device's screen, and
 * imports it into the drawing board. The outer component owns the opened picture and closes it
 * again, while the inner one holds the placement. Wheel, pointer and keys all change this one
 * placement, from which both the preview and the import take their rectangle.
 */
import { type KeyboardEvent, type PointerEvent, useEffect, useId, useRef, useState } from 'react';
import { tryAwait } from '#base/waiting';
import { getString } from '#i18n/text';
import { fitInto } from '#keys/image';
import { appStore } from '#store';
import { importPicture, notifyUnreadable, type OpenedPicture, openPicture } from '#store/screen/pictureFiles';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { Dialog } from '#ui/kit/layers/Dialog';
import { useWheel } from '#ui/kit/runtime/useWheel';
import { useWidgetRef } from '#ui/kit/runtime/widgetHooks';
import { afterKey, afterWheel, dialogSize, fitted, placeOf, previewSize } from './importPlacement';
import styles from './overlays.module.css';
import type { Point } from './strokes';

interface ImageImportDialogProps {
  readonly file: File;
  readonly onClose: () => void;
}

function PlacementDialog({ file, opened, onClose }: ImageImportDialogProps & { opened: OpenedPicture }) {
  const board = appStore.drawingBoard;
  // The placement is measured in pixels of the device's screen, not of the window.
  const screen = { w: board.drawBoardSize.kbW, h: board.drawBoardSize.kbH };
  const fit = fitInto(opened.picture, screen.w, screen.h);
  const [placement, setPlacement] = useState(fitted(fit));
  // The rectangle that the picture covers on the screen. The import uses it as it is, the preview
  // multiplies it by the scales below.
  const place = placeOf(placement, fit);
  const previewRef = useWidgetRef();
  // The last pointer position of a drag, undefined when nothing is dragged. It is a ref because a
  // change to it alone needs no redraw.
  const grip = useRef<Point>(undefined);
  const titleId = useId();

  const windowSize = { w: window.innerWidth, h: window.innerHeight };
  const preview = previewSize(screen, windowSize);
  const dialog = dialogSize(preview, windowSize);
  // Window pixels per screen pixel. If a screen 100 wide is previewed 300 wide, `scaleX` is 3: a
  // picture at x = 10 is drawn at 30, and dragging it by 6 window pixels moves it by 2.
  const [scaleX, scaleY] = [preview.w / screen.w, preview.h / screen.h];

  // Update from the latest placement, since several wheel events can arrive before the next
  // render.
  useWheel(previewRef, ({ deltaY }) => setPlacement((now) => afterWheel(now, deltaY, fit, screen)));

  const drag = ({ clientX, clientY }: PointerEvent) => {
    if (!grip.current) return;
    const [dx, dy] = [(clientX - grip.current.x) / scaleX, (clientY - grip.current.y) / scaleY];
    // Move the grip along, because each event adds only the distance since the previous one.
    grip.current = { x: clientX, y: clientY };
    setPlacement((now) => ({ ...now, x: now.x + dx, y: now.y + dy }));
  };
  const drop = () => {
    grip.current = undefined;
  };
  const pressKey = (event: KeyboardEvent) => {
    const next = afterKey(placement, event.key, fit, screen);
    // Keys that don't change the placement keep their default action, such as Tab moving the
    // focus.
    if (!next) return;
    event.preventDefault();
    setPlacement(next);
  };
  const importFile = async () => {
    const [, failure] = await tryAwait(importPicture(board, opened, { place }));
    // Retry with `file2Canvas`: it reads only as many frames as the screen takes, so it may stop before the damage.
    return !failure || board.file2Canvas(file);
  };
  const apply = async () => {
    // Ignore the click while this flag is set. The dialog then stays open.
    if (appStore.screenSettingsDemo.maskNoProgress) return;
    const [isImported] = await tryAwait(appStore.withScreenSpinner(importFile));
    // The dialog closes after a failure as well, so this notice is what tells the user about it.
    if (!isImported) notifyUnreadable(opened.gif !== undefined);
    onClose();
  };

  return (
    <Dialog
      aria-labelledby={titleId}
      className={styles.importDialog}
      style={{ width: dialog.w, minHeight: dialog.h }}
      onEscape={onClose}
      onKeyDown={pressKey}
    >
      <h2 id={titleId}>{getString('滚动滚轮调整图片大小')}</h2>
      <div className={styles.importFrame}>
        <div
          ref={previewRef}
          style={{ width: preview.w, height: preview.h }}
          onPointerDown={({ clientX, clientY }) => {
            grip.current = { x: clientX, y: clientY };
          }}
          onPointerMove={drag}
          onPointerUp={drop}
          onPointerLeave={drop}
        >
          <img
            src={opened.picture.src}
            alt={getString('预览')}
            draggable={false}
            style={{
              left: place.x * scaleX,
              top: place.y * scaleY,
              width: place.w * scaleX,
              height: place.h * scaleY,
            }}
          />
        </div>
      </div>
      <footer>
        <CancelButton text={getString('取消')} onClick={onClose} />
        <ConfirmButton text={getString('确定')} onClick={apply} />
      </footer>
    </Dialog>
  );
}

/** Lets the user place and scale a chosen picture, then puts it on the drawing board. */
export function ImageImportDialog({ file, onClose }: ImageImportDialogProps) {
  const [opened, setOpened] = useState<OpenedPicture>();
  useEffect(() => {
    const opening = openPicture(file);
    // If the file can't be opened, there is nothing to place, so the dialog closes at once.
    void opening.then((picture) => (picture ? setOpened(picture) : onClose()));
    // Wait for the opening even here: the file may change or the dialog may close before the
    // picture is there, and it must still be closed.
    return () => void opening.then((picture) => picture?.close());
  }, [file]);
  // The key makes a new picture start with a fresh placement instead of inheriting the previous
  // one.
  return opened && <PlacementDialog key={opened.picture.src} file={file} opened={opened} onClose={onClose} />;
}
