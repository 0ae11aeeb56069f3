/*
 * Lists the macros, with buttons to create, select, rename, share and delete them. The store holds
 * the list and the current macro, while each row keeps only its own renaming state. A row's
 * buttons first make its macro the current one and then act, so that the rest of the page follows.
 * `isIdle` is passed in by the parent: while it is false, the buttons are disabled and a click on
 * a name only shows a notice.
 */
import { useEffect, useRef, useState } from 'react';
import { getString } from '#i18n/text';
import { useNameLimit } from '#pages/shared/works/useNameLimit';
import { notify } from '#services/notify';
import { appStore } from '#store';
import { deleteMacro } from '#store/macros/libraryCopies';
import { renameMacro } from '#store/macros/list';
import { CommunitySubpage, HomePageIndex, PageKindFlags } from '#store/navigation';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { classNames } from '#ui/kit/classNames';
import { useFocusAfterEdit } from '#ui/kit/focus/useFocusAfterEdit';
import { ScrollBox } from '#ui/kit/layout/ScrollBox';
import { useScrollbarHovered } from '#ui/kit/layout/useScrollbarHovered';
import { Pressable } from '#ui/kit/Pressable';
import { memoWidget } from '#ui/kit/runtime/memoWidget';
import { useBusyRows } from '#ui/kit/table/useBusyRows';
import { BarButton } from './BarButton';
import { InlineField } from './InlineField';
import styles from './macroPage.module.css';

interface NameFieldProps {
  readonly name: string;
  readonly onRename: (name: string) => void;
  readonly onClose: (isByKey: boolean) => void;
}

function NameField({ name, onRename, onClose }: NameFieldProps) {
  // Limits the name at each keystroke, so `onRename` receives text that has already passed through
  // the limit.
  const typed = useNameLimit('宏名称最多20个字符');
  return (
    <span className={styles.nameField}>
      <InlineField
        label={getString('宏名称')}
        initial={name}
        typed={typed}
        onCommit={onRename}
        onClose={onClose}
      />
    </span>
  );
}

interface MacroListRowProps {
  readonly id: string;
  readonly name: string;
  readonly isCurrent: boolean;
  readonly isIdle: boolean;
  readonly canShare: boolean;
  readonly onSelect: () => void;
  readonly onRename: (name: string) => void;
}

const MacroListRow = memoWidget((props: MacroListRowProps) => {
  const { id, name, isCurrent, isIdle, canShare, onSelect, onRename } = props;
  const [isRenaming, setIsRenaming] = useState(false);
  // `button` is the name's button, which is unmounted during the edit. `hasClosed` is told how the
  // edit ended, for the focus afterwards.
  const { button, hasClosed } = useFocusAfterEdit(isRenaming);
  const { isBusy, run } = useBusyRows();
  // `run` gets the same ID when the macro is deleted, which ties the row's buttons to its own
  // deletion and leaves other rows usable.
  const disabled = !isIdle || isBusy(id);

  // The name isn't disabled during a recording, so the click arrives here and is answered with a
  // notice. Switching macros would change `currentSelectMacro` in the middle of the recording.
  const select = () => {
    if (isIdle) onSelect();
    else notify('error', '请先停止录制');
  };
  // The modal's flag carries no macro ID. The row's macro has become the current one by then,
  // because `action` selects before it acts.
  const share = () => {
    if (appStore.currentUser) appStore.showShareModal = true;
    else notify('info', '请登陆后再尝试');
  };
  const action = (type: '宏编辑' | '分享' | '删除', label: string, act: () => void) => (
    <SvgIconButton
      type={type}
      label={label}
      disabled={disabled}
      style={{ position: 'relative', opacity: disabled ? 0.5 : 1 }}
      onClick={({ detail }) => {
        // Ignore the second click of a double click: it would delete the macro that has moved up.
        if (detail > 1 && type === '删除') return;
        // Keep this order: `act` may open something that works on the current macro, or remove
        // this one.
        select();
        act();
      }}
    />
  );

  return (
    <li aria-label={name} className={classNames(styles.row, isCurrent && styles.isCurrent)}>
      {isRenaming ? (
        <NameField
          name={name}
          onRename={onRename}
          onClose={(isByKey) => {
            hasClosed(isByKey);
            setIsRenaming(false);
          }}
        />
      ) : (
        <Pressable ref={button} className={styles.name} title={name} isOn={isCurrent} onClick={select}>
          <span>{name}</span>
        </Pressable>
      )}
      {action('宏编辑', getString('rename'), () => setIsRenaming(true))}
      {canShare && action('分享', getString('分享'), share)}
      {action('删除', getString('删除'), () => run(id, () => deleteMacro(appStore, id)))}
    </li>
  );
});

/**
 * Sets the target subpage and the redirect flag before the home page index, which leads away from
 * this page.
 */
function openHotMacros(): void {
  appStore.state_communitySharingPage.redirectedFromMacroEditPage = true;
  appStore.current社区分享SubpageIndex = CommunitySubpage.宏分享;
  appStore.currentHomePageIndex = HomePageIndex.社区分享;
}

export function MacroList({ isIdle }: { readonly isIdle: boolean }) {
  const list = useRef<HTMLDivElement>(null);
  // A count rather than a flag: every creation changes it, so the effect below runs again each
  // time. Zero means that nothing was created yet, and the list isn't scrolled when it first
  // appears.
  const [created, setCreated] = useState(0);
  const canShare = appStore.isUseIotSDK && !appStore.companyConfig.newSingleDriver;

  useEffect(() => {
    if (created > 0) list.current?.scrollTo({ top: list.current.scrollHeight });
  }, [created]);
  // Counts only after the store has finished. If `createMacro` rejects, the list keeps its scroll
  // position.
  const create = async () => {
    await appStore.createMacro();
    setCreated((count) => count + 1);
  };

  return (
    <section className={classNames(styles.panel, styles.listPanel)}>
      <div className={classNames(styles.bar, styles.listBar)}>
        <BarButton type="添加宏" text="新建宏" disabled={!isIdle} onClick={create} />
        {canShare && !PageKindFlags.isMousePage && (
          <BarButton type="热门" text="热门" disabled={!isIdle} onClick={openHotMacros} />
        )}
      </div>
      <ScrollBox ref={list} $isScrollbarHovered={useScrollbarHovered(list)}>
        <ul className={styles.rows}>
          {appStore.宏列表.map((macro) => (
            <MacroListRow
              key={macro.id}
              id={macro.id}
              name={macro.name}
              isCurrent={macro.id === appStore.currentSelectMacro.id}
              isIdle={isIdle}
              canShare={canShare}
              onSelect={() => {
                // Stores the list's own object, not a copy. The highlight compares IDs, so it
                // doesn't depend on object identity.
                appStore.currentSelectMacro = macro;
              }}
              onRename={(name) => renameMacro(appStore, macro, name)}
            />
          ))}
        </ul>
      </ScrollBox>
    </section>
  );
}
