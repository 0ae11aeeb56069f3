/*
 * Puts the board, its frames and its tools beside a column with two tabs. The frames come from the
 * shared drawing board, while the open tab and the file to import are local state. A file picked
 * in the toolbar opens the import dialog, and closing the dialog clears the file.
 */
import { useState } from 'react';
import { getString } from '#i18n/text';
import { appStore } from '#store';
import { MainTab } from '#ui/kit/tabs/MainTab';
import { FrameStrip } from '../controls/FrameStrip';
import { DrawingToolbar } from './DrawingToolbar';
import { ImageImportDialog } from './ImageImportDialog';
import { OptionsTab } from './OptionsTab';
import { PixelDrawingBoard } from './PixelDrawingBoard';
import styles from './panel.module.css';
import { WriteTab } from './WriteTab';

/**
 * Each name serves as text key, React key and tab value; `as const` lets the state's type accept
 * just these two.
 */
const tabs = ['写入设备', '其他设置'] as const;

function SideColumn() {
  // Only the open tab is mounted, so switching discards the other tab's local state.
  const [tab, setTab] = useState<(typeof tabs)[number]>('写入设备');
  return (
    <div className={styles.side}>
      <div role="tablist" className={styles.tabs}>
        {tabs.map((name) => (
          <MainTab
            key={name}
            text={getString(name)}
            isCurrent={name === tab}
            hideShadow
            onClick={() => setTab(name)}
          />
        ))}
      </div>
      <div role="tabpanel" aria-label={getString(tab)} className={styles.column}>
        {tab === '写入设备' ? <WriteTab /> : <OptionsTab />}
      </div>
    </div>
  );
}

export function ScreenWritePanel() {
  const [chosenFile, setChosenFile] = useState<File>();
  // `currentIndex` counts from 0: index 0 of 3 frames reads 1/3.
  const { currentIndex, totalFrames } = appStore.drawingBoard;
  return (
    <div className={styles.panel}>
      <div className={styles.editor}>
        <div className={styles.stage}>
          <PixelDrawingBoard />
        </div>
        <FrameStrip frameObjectType="drawingBoard" />
        <output className={styles.counter}>
          {getString('帧数')} {currentIndex + 1}/{totalFrames.length}
        </output>
        <DrawingToolbar onImageFileSelected={setChosenFile} />
      </div>
      <SideColumn />
      {chosenFile && <ImageImportDialog file={chosenFile} onClose={() => setChosenFile(undefined)} />}
    </div>
  );
}
