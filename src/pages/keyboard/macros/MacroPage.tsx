import { useLayoutEffect, useState } from 'react';
import { getString } from '#i18n/text';
import { ListShareDialog } from '#pages/shared/works/ShareDialog';
import { appStore } from '#store';
import { syncWithLibrary } from '#store/macros/libraryCopies';
import { blankMacro, macroToShow } from '#store/macros/list';
import { useFrameRateRerender } from '#store/redraw';
import { classNames } from '#ui/kit/classNames';
import { TypographyText } from '#ui/kit/text/TypographyText';
import { EventGrid } from './EventGrid';
import { MacroList } from './MacroList';
import styles from './macroPage.module.css';
import { PlayModes } from './PlayModes';
import { Toolbar } from './Toolbar';
import { useRecorderInput } from './useRecorderInput';

function MacroEditor() {
  const isIdle = appStore.宏编辑.isRecord === 'stop';
  useFrameRateRerender(!isIdle);
  useRecorderInput();
  // Select the macro before rendering it. A recording keeps its macro, even if the list no longer contains it.
  if (isIdle) appStore.currentSelectMacro = macroToShow(appStore);
  const macro = appStore.currentSelectMacro;
  if (macro.id === '') macro.name = `${getString('新的宏')}1`;

  return (
    <div className={styles.page}>
      <MacroList isIdle={isIdle} />
      <div className={styles.column}>
        <PlayModes macro={macro} isIdle={isIdle} />
        <section className={classNames(styles.panel, styles.eventPanel)}>
          <Toolbar />
          <div className={styles.hint}>
            <TypographyText type="提示文本" text={getString('设置完成之后请点击保存按钮保存宏')} wrap />
          </div>
          <div className={styles.events}>
            <EventGrid key={macro.id} events={macro.event} />
          </div>
        </section>
      </div>
      <ListShareDialog
        type="macro"
        workId={macro.id}
        name={macro.name}
        onShare={({ description = '' }, done) => appStore.handleShareMacro(macro, description, done)}
      />
    </div>
  );
}

/** The macro page: a list of all macros, and an editor that starts with the first one. */
export function Page_宏编辑页() {
  const [isOpen, setIsOpen] = useState(false);
  useLayoutEffect(() => {
    void syncWithLibrary(appStore);
    appStore.currentSelectMacro = appStore.宏列表[0] ?? blankMacro();
    setIsOpen(true);
  }, []);
  return isOpen && <MacroEditor />;
}
