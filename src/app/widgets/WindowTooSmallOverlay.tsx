/*
 * Covers the web edition with a dialog while the browser window is too small. The component
 * measures the window when it mounts and after resizing, and passes each size to checkWindow,
 * which decides from the previous state whether to warn. The first warning can be dismissed; a
 * later one, after further shrinking, has no button and goes away only when the window grows
 * again.
 */
import { useEffect, useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { isDesktopBuild } from '#services/platform/desktop';
import { appStore } from '#store';
import { isUpgrading } from '#store/firmware/index';
import { Pictogram } from '#ui/artwork/Pictogram';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { Dialog } from '#ui/kit/layers/Dialog';
import { useViewportScale } from '#ui/kit/layout/useViewportScale';
import styles from './windowTooSmallOverlay.module.css';
import { checkWindow, dismissWarning, noWarning, type WindowSize } from './windowWarning';

const windowSize = (): WindowSize => ({ width: window.innerWidth, height: window.innerHeight });

/** Milliseconds to wait after a resize event: dragging the window's edge causes many of them. */
const resizeDelay = 300;

const Tip = ({ text, otherwise }: { text: TextKey; otherwise: string }) => (
  <li>
    <Pictogram name="success" size={20} color="var(--color-highlight-2-hover)" />
    {getString(text, otherwise)}
  </li>
);

function Warning() {
  // Checking in the initializer warns about a window that is too small from the start, without
  // waiting for a resize event.
  const [warning, setWarning] = useState(() => checkWindow(noWarning, windowSize()));
  const scale = useViewportScale();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // The effect runs only at mounting, so the last state must come from the updater's argument; a
    // captured `warning` would stay the first one.
    const check = () => setWarning((last) => checkWindow(last, windowSize()));
    const resized = () => {
      // Each event restarts the wait: events at 0, 100 and 200 ms lead to a single check at about
      // 500 ms.
      clearTimeout(timer);
      timer = setTimeout(check, resizeDelay);
    };
    window.addEventListener('resize', resized);
    return () => {
      // A pending check must not run after unmounting.
      clearTimeout(timer);
      window.removeEventListener('resize', resized);
    };
  }, []);

  // Only the display is held back: the resize listener goes on updating the warning during
  // recovery or a firmware upgrade.
  const isHeldBack = appStore.isShowDeviceRecoveryPage || isUpgrading(appStore.firmwareUpgradeDevice);
  if (!warning.shown || isHeldBack) return null;
  // Measured for display only. The dismiss button measures again, so the user accepts the size at
  // the moment of the click.
  const { width, height } = windowSize();
  return (
    <Dialog
      role="alertdialog"
      aria-label={getString('窗口尺寸过小')}
      dim={1}
      className={styles.warning}
      style={{ zoom: scale }}
    >
      <Pictogram name="warning" size={48} color="var(--color-danger)" />
      <h1>{getString('窗口尺寸过小')}</h1>
      <p>
        {warning.firstWarning
          ? getString(
              '当前窗口尺寸过小提示',
              '当前窗口尺寸过小（最小要求：1280x720）\n\n请使用以下方式调整：',
            )
          : getString('窗口尺寸继续缩小提示', '窗口尺寸继续缩小，可能影响使用体验\n\n请调整窗口大小：')}
      </p>
      <ul>
        <Tip text="使用快捷键缩放提示" otherwise={'按 Ctrl + "-" 缩小页面缩放比例'} />
        <Tip text="切换到更大屏幕提示" otherwise="切换到更大的显示器或调整窗口大小" />
      </ul>
      <small>
        {getString('当前尺寸')}：{width} × {height} px
      </small>
      {warning.firstWarning ? (
        <NormalButton
          text={getString('仍然继续')}
          w={200}
          h={44}
          onClick={() => setWarning(dismissWarning(warning, windowSize()))}
        />
      ) : (
        <strong>
          {getString(
            '窗口过小警告',
            '⚠️ 窗口尺寸过小可能导致部分功能无法正常显示，建议调整窗口大小以获得最佳体验',
          )}
        </strong>
      )}
    </Dialog>
  );
}

/** The desktop window is never too small. */
export const WindowTooSmallOverlay = () => (isDesktopBuild ? null : <Warning />);
