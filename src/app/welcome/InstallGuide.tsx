/*
 * Draws one page of a guide for installing the local services and offers the runtime downloads on
 * its last page. The parent owns the page number: currentPage selects the instruction, the picture
 * and the buttons here, while clicks and keys go back to the parent through callbacks. Going on
 * from the last page calls onStartInstall instead of onNextPage. The store supplies the language
 * for the pictures and the download addresses.
 */
import { getString, type TextKey } from '#i18n/text';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { IotGuideScreenshots, IotGuideScreenshotsEn } from '#ui/artwork/guidePictures';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { useViewportScale } from '#ui/kit/layout/useViewportScale';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import { useWindowKeyListener } from '#ui/kit/runtime/widgetHooks';
import { amberButton } from './amberButton';
import styles from './installGuide.module.css';

/**
 * Page n shows entry n - 1, and the picture lists are read with the same index, so the order must
 * match theirs. WelcomeDialogs passes 7 as totalPages, the length of this list, so a new entry
 * needs a higher number there, too.
 */
const instructions: readonly TextKey[] = [
  '在下载驱动支持弹窗中点击下载对应操作系统的文件',
  '下载完成后可以看到应用程序iot_vXXXexe点击打开文件进行安装',
  '点击Next进行下一步',
  '点击Install进行安装',
  '点击Finish完成安装',
  '完成以后刷新网页即可进入驱动',
  '安装时报错缺失VCRUNTIME140dll',
];

/**
 * Returns a click handler, so nothing opens during rendering. With noopener, the new page gets no
 * reference to this window.
 */
const openDownload = (address: string) => () => window.open(address, '_blank', 'noopener');

const RuntimeDownloads = () => (
  <section className={styles.runtimes}>
    <strong>{getString('下载运行库')}</strong>
    <NormalButton
      w={230}
      h={36}
      text={getString('VC_redistx86exe32位')}
      onClick={openDownload(appStore.vcredistx86DownloadUrl)}
    />
    <NormalButton
      w={230}
      h={36}
      text={getString('VC_redistx64exe64位')}
      onClick={openDownload(appStore.vcredistx64DownloadUrl)}
    />
  </section>
);

interface IotInstallGuideProps {
  /** Counts from 1. */
  readonly currentPage: number;
  readonly totalPages: number;
  readonly onClose: () => void;
  readonly onNextPage: () => void;
  readonly onPrevPage: () => void;
  readonly onStartInstall: () => void;
  readonly onTurnOffIot: () => void;
}

/** Shows how to install the local services on Windows, step by step. */
export function IotInstallGuide(props: IotInstallGuideProps) {
  const { currentPage, totalPages, onClose, onNextPage, onPrevPage, onStartInstall } = props;
  useFrameRateRerender();
  const scale = useViewportScale();
  // A page number beyond the total also counts as the last page, so no Next button appears there.
  const isLast = currentPage >= totalPages;

  useWindowKeyListener({
    preventDefault: false,
    onKeyDown({ key, target }) {
      // The right arrow doesn't start the installation: on page 7 of 7 it does nothing, whereas
      // Enter calls onStartInstall.
      if (key === 'ArrowRight' && !isLast) onNextPage();
      if (key === 'ArrowLeft' && currentPage > 1) onPrevPage();
      // A focused button already handles Enter itself.
      if (key === 'Enter' && !(target instanceof HTMLButtonElement)) (isLast ? onStartInstall : onNextPage)();
    },
  });

  // Beyond the end of the list this is undefined, and the paragraph stays empty.
  const instruction = instructions[currentPage - 1];
  const pictures = appStore.languageCode === 'cn' ? IotGuideScreenshots : IotGuideScreenshotsEn;
  return (
    <DialogFrame
      tone="dark"
      width={950}
      title={<span className={styles.title}>{getString('未检测到IOT_欢迎页')}</span>}
      onClose={onClose}
      isDismissible
      // `zoom` also scales `vh`, so divide by it.
      style={{ zoom: scale, minHeight: 400, maxHeight: `${90 / scale}vh` }}
      actions={
        <>
          <div className={styles.place}>
            {currentPage}/{totalPages}
            {!isLast && (
              <button
                type="button"
                onClick={() => {
                  // Keep this order: in WelcomeDialogs both callbacks set mayGuide, and the later
                  // call wins. onClose sets it to true, onStartInstall to false, which keeps the
                  // guide hidden behind the download prompt.
                  onClose();
                  onStartInstall();
                }}
              >
                {getString('跳过教程')}
              </button>
            )}
          </div>
          <NormalButton
            {...amberButton}
            w={170}
            h={40}
            text={getString('关闭iot驱动')}
            onClick={props.onTurnOffIot}
          />
          {currentPage > 1 && (
            <NormalButton
              w={120}
              h={40}
              text={getString('上一页')}
              defaultBackgroundColor="var(--color-background-disabled)"
              hoverBackgroundColor="var(--color-background-selected)"
              currentBackgroundColor="var(--color-disabled-text)"
              onClick={onPrevPage}
            />
          )}
          {isLast ? (
            <NormalButton w={150} h={40} text={getString('开始安装IOT')} onClick={onStartInstall} />
          ) : (
            <NormalButton w={120} h={40} text={getString('下一页')} onClick={onNextPage} />
          )}
        </>
      }
    >
      <div key={currentPage} className={styles.step}>
        <small>{getString('IOT安装说明')}</small>
        <p>{instruction && getString(instruction)}</p>
        <div className={styles.picture}>
          <img
            src={pictures[currentPage - 1]}
            alt={`${getString('IOT安装指引步骤')}${currentPage}${getString('截图')}`}
            draggable={false}
          />
          {isLast && <RuntimeDownloads />}
        </div>
      </div>
    </DialogFrame>
  );
}
