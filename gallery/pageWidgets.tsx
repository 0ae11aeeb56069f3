/*
 * Puts the building blocks of pages into a `PageLayout` with seven tabs: a data table in six
 * situations, and a sheet of single widgets. `Window` keeps the current tab and renders that entry
 * of `pages`. The tables share one set of columns and one kind of row menu, and their callbacks
 * change local state or append to `reports`, which tests read from the window. The language is
 * read before anything else, because titles, sample rows and tabs are worked out while the module
 * loads.
 */
import '#ui/kit/theme/theme.css';
import './pageWidgets.css';
import { Fragment, type ReactNode, useRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { loadLanguagePack } from '#i18n/loader';
import { appStore } from '#store';
import { useFrameRateRerender } from '#store/redraw';
import { Pictogram } from '#ui/artwork/Pictogram';
import { CancelButton, ConfirmButton } from '#ui/kit/buttons/DialogButtons';
import { SvgIconButton } from '#ui/kit/buttons/IconButton';
import { NormalButton } from '#ui/kit/buttons/StateButton';
import { CompactCellGrid, KeyCellGrid, MacroGrid, WorksGrid } from '#ui/kit/layout/grids';
import { PageLayout } from '#ui/kit/layout/PageLayout';
import { TitledCard } from '#ui/kit/layout/TitledCard';
import { useAutoFitFontSize } from '#ui/kit/layout/useAutoFitFontSize';
import { DialogFrame } from '#ui/kit/page/DialogFrame';
import { NumberStepper } from '#ui/kit/page/NumberStepper';
import { CheckMarkIcon, SquareCheckBox } from '#ui/kit/page/SquareCheckBox';
import { ListItemSkeleton, Skeleton } from '#ui/kit/skeletons/Skeleton';
import { DataTable, type DataTableColumn } from '#ui/kit/table/DataTable';
import { RowDropdownMenu } from '#ui/kit/table/RowDropdownMenu';
import { PlainLabel } from '#ui/kit/tabs/PlainLabel';
import { SecondaryTab } from '#ui/kit/tabs/SecondaryTab';
import { UnderlineTab } from '#ui/kit/tabs/UnderlineTab';
import { loadFonts } from '#ui/kit/theme/fonts';
import { Tooltip } from '#ui/kit/tooltip/Tooltip';

/** Shows the widgets that pages are built of, in the frame of a page. `?language=en&tab=1` opens the second tab. */
const query = new URLSearchParams(location.search);
appStore.languageCode = query.get('language') ?? 'cn';
const isChinese = appStore.languageCode === 'cn';
/**
 * Picks by the language that was set at load. Constants such as `titles` and `pages` keep their
 * texts, so another language needs a reload.
 */
const text = (chinese: string, english: string) => (isChinese ? chinese : english);

/** Log of the widgets' callbacks, for browser tests. */
export type Reports = unknown[];
const reports: Reports = [];
// The window holds the same array that the callbacks append to, so it must not be replaced by a
// new one.
Object.assign(window, { reports });

interface Work {
  readonly id: number;
  readonly title: string;
  readonly kind: string;
  readonly created: string;
}

/**
 * Each list has one long title, which shows what a column does with text that doesn't fit.
 */
const titles = isChinese
  ? ['极光流动', '雨夜霓虹', '呼吸', '波纹扩散', '赛博朋克 2077 风格的城市夜景灯效', '彩虹', '星空']
  : [
      'Aurora',
      'Neon rain',
      'Breathing',
      'Ripple',
      'City lights at night with a very long name',
      'Rainbow',
      'Stars',
    ];
/**
 * The titles repeat after seven rows, and the number at the end tells them apart. Rows 1, 4, 7 and
 * so on are static. The remainders keep the month within 01 to 09, and the day and hour within 10
 * to 19, so no padding is needed.
 */
const works = Array.from(
  { length: 25 },
  (_, index): Work => ({
    id: index + 1,
    title: `${titles[index % titles.length]} ${index + 1}`,
    kind: index % 3 ? text('动态', 'Dynamic') : text('静态', 'Static'),
    created: `2026-0${(index % 9) + 1}-1${index % 10} 1${index % 10}:30`,
  }),
);

/**
 * Gives a table one menu for all its rows. The state is the menu's position, and undefined means
 * closed. The caller passes the first result to the columns and renders the second once, beside
 * the table.
 */
function useRowMenu() {
  const [menu, setMenu] = useState<{ x: number; y: number }>();
  // Closes an open menu whichever icon was clicked. Otherwise the menu opens just beneath the icon
  // and 45 pixels further left: an icon with its left edge at 900 and its bottom at 300 puts it at
  // 855, 302.
  const toggle = (icon: HTMLElement) => {
    const { left, bottom } = icon.getBoundingClientRect();
    setMenu(menu ? undefined : { x: left - 45, y: bottom + 2 });
  };
  const view = (
    <RowDropdownMenu
      isOpen={menu !== undefined}
      position={menu ?? { x: 0, y: 0 }}
      menuItems={['rename', 'edit', 'share']}
      onClose={() => setMenu(undefined)}
      onSelect={(item) => reports.push(item)}
    />
  );
  // Without `as const` this would be an array of mixed values, and the caller couldn't tell the
  // function from the element.
  return [toggle, view] as const;
}

/**
 * Builds the columns around the callbacks of the calling table. `Works` calls it in each render,
 * so `remove` filters the rows as they are at that time.
 */
const columnsWith = (
  openMenu: (icon: HTMLElement) => void,
  remove: (work: Work) => void,
): DataTableColumn<Work>[] => [
  {
    key: 'thumbnail',
    title: text('缩略图', 'Preview'),
    width: '170px',
    // A work has no thumbnail field, so the first argument is left unused and the colours come
    // from the ID. Hues wrap at 360: work 1 runs from 47 to 137, and work 8 starts at 376, which
    // is the same as 16.
    render: (_, { id }) => (
      <div
        className="thumbnail"
        style={{
          background: `linear-gradient(90deg, hsl(${id * 47} 75% 70%), hsl(${id * 47 + 90} 75% 65%))`,
        }}
      />
    ),
  },
  { key: 'title', title: text('名称', 'Name'), width: '1.6fr' },
  { key: 'kind', title: text('类型', 'Type'), width: '1fr' },
  { key: 'created', title: text('创建时间', 'Created'), width: '1.2fr' },
  { key: 'write', title: text('写入', 'Write'), width: '80px', render: () => <SvgIconButton type="写入" /> },
  {
    key: 'delete',
    title: text('删除', 'Delete'),
    width: '80px',
    // The row itself is passed on, not its ID, because `Works` compares objects to find the one to
    // leave out.
    render: (_, work) => <SvgIconButton type="删除" onClick={() => remove(work)} />,
  },
  {
    key: 'operation',
    title: text('操作', 'Actions'),
    width: '80px',
    // `currentTarget` is the element that has the handler, whereas `target` could be a shape
    // inside the icon, and the menu would be placed by that.
    render: () => (
      <SvgIconButton type="操作" onClick={({ currentTarget }) => openMenu(currentTarget as HTMLElement)} />
    ),
  },
];

/**
 * The two loading flags are collected in `loading` and handed on as they came. A flag that the
 * caller leaves out is not passed at all, so the table's own default holds.
 */
function Works({
  rows,
  ...loading
}: {
  rows: readonly Work[];
  initialLoading?: boolean;
  overlayLoading?: boolean;
}) {
  const [openMenu, menu] = useRowMenu();
  // `rows` counts only when the component mounts. `Window` mounts each tab afresh, so deleted rows
  // are back after a change of tab.
  const [kept, setKept] = useState(rows);
  return (
    <div style={{ width: '100%', height: '100%', boxSizing: 'border-box', padding: '16px 20px 0' }}>
      <DataTable
        columns={columnsWith(openMenu, (work) => setKept(kept.filter((one) => one !== work)))}
        dataSource={kept}
        onPageChange={(page) => reports.push(page)}
        {...loading}
      />
      {menu}
    </div>
  );
}

/**
 * The null row makes the thumbnail column throw, as it reads the ID from the row. That brings up
 * the table's error view, and its retry button swaps in the real rows.
 */
function Broken() {
  const [isMended, mend] = useState(false);
  return (
    <DataTable
      columns={columnsWith(
        () => undefined,
        () => undefined,
      )}
      dataSource={isMended ? works : [null as unknown as Work]}
      onRetry={() => mend(true)}
    />
  );
}

const Row = ({ children }: { children: ReactNode }) => <div className="row">{children}</div>;

/**
 * The hook needs the text as well as the element. The width is fixed, so a short text may use up
 * to 24 pixels, while a long one has to shrink to stay on its single line.
 */
function FittedText({ children }: { children: string }) {
  const { ref, inlineStyle } = useAutoFitFontSize(children, { maxSizePx: 24, mode: 'single-line' });
  return (
    <div ref={ref} style={{ ...inlineStyle, width: 190, overflow: 'hidden', whiteSpace: 'nowrap' }}>
      {children}
    </div>
  );
}

/**
 * One value decides both whether the tooltip is open and on which side it appears; undefined
 * closes it. The four buttons only choose the side, and the tooltip stays attached to the icon
 * next to them.
 */
function Tooltips() {
  const trigger = useRef<HTMLDivElement>(null);
  const [side, setSide] = useState<'top' | 'bottom' | 'left' | 'right'>();
  return (
    <Row>
      {(['top', 'bottom', 'left', 'right'] as const).map((position) => (
        <NormalButton key={position} w={76} h={32} text={position} onClick={() => setSide(position)} />
      ))}
      <div ref={trigger} data-trigger style={{ margin: '0 auto' }}>
        <Pictogram name="info" />
      </div>
      <Tooltip
        visible={side !== undefined}
        triggerRef={trigger}
        position={side}
        text={text(
          '开启后，识别到未加入此版本驱动的设备时会提醒您。',
          'When this is on, you are told about devices that this version does not know.',
        )}
        onClickOutside={() => {
          reports.push('outside');
          setSide(undefined);
        }}
      />
    </Row>
  );
}

/**
 * `tone` is also the sign that a dialog is open: undefined removes the frame from the page. The
 * close control and both buttons end in the same `close`, so they leave the same state behind.
 */
function Dialogs() {
  const [tone, setTone] = useState<'light' | 'dark'>();
  const close = () => setTone(undefined);
  return (
    <Row>
      <NormalButton w={120} h={35} text={text('浅色弹窗', 'Light dialog')} onClick={() => setTone('light')} />
      <NormalButton w={120} h={35} text={text('深色弹窗', 'Dark dialog')} onClick={() => setTone('dark')} />
      {tone && (
        <DialogFrame
          tone={tone}
          width={500}
          title={text('关闭设备兼容性提示', 'Turn off compatibility hints')}
          icon={<Pictogram name="warning" color="#FA9600" />}
          onClose={close}
          isDismissible
          actions={
            <>
              <CancelButton text={text('取消', 'Cancel')} onClick={close} />
              <ConfirmButton text={text('确认关闭', 'Turn off')} onClick={close} />
            </>
          }
        >
          {text(
            '关闭后识别到未加入此版本驱动的设备将不作跳转提醒，确定关闭设备兼容性提示？',
            'You will no longer be told about devices that this version does not know. Turn the hints off?',
          )}
        </DialogFrame>
      )}
    </Row>
  );
}

/**
 * `keys()` also walks over the holes of an empty array, which `map` on the array itself would
 * skip. `cells(3)` gives tiles 1, 2 and 3.
 */
const cells = (count: number) =>
  [...Array(count).keys()].map((index) => (
    <div key={index} className="tile">
      {index + 1}
    </div>
  ));

function Widgets() {
  // Shared by the underlined tabs and the secondary tabs further down, so a click in one row also
  // moves the mark in the other. It also picks the count that the stepper shows.
  const [tab, setTab] = useState(0);
  // One number for each of the two underlined tabs, in the same order.
  const [counts, setCounts] = useState([100, 100]);
  const [isChecked, setChecked] = useState(true);
  const tabs = [text('常规设置', 'General'), text('高级设置', 'Advanced')];
  return (
    <div className="sheet">
      <TitledCard
        title={text('性能设置', 'Performance')}
        h={250}
        showQ
        titletooltip={[
          text('回报率越高，指针越跟手。', 'A higher report rate follows your hand more closely.'),
          text('无线模式下会更耗电。', 'It drains the battery faster.'),
        ]}
        titleRightBtn
        titleRightBtnText={text('恢复默认', 'Restore defaults')}
        titleRightBtnClick={() => reports.push('card')}
      >
        <Row>
          <PlainLabel text={text('睡眠时间', 'Sleep after')} />
          <NumberStepper
            value={counts[tab] ?? 0}
            range={{ min: 50, max: 52000 }}
            step={100}
            onChange={(value) => {
              reports.push(value);
              setCounts((last) => last.with(tab, value));
            }}
          />
          <NumberStepper value={1} onChange={() => undefined} disabled />
        </Row>
        <Row>
          {tabs.map((title, index) => (
            <UnderlineTab key={title} text={title} isCurrent={tab === index} onClick={() => setTab(index)} />
          ))}
        </Row>
      </TitledCard>
      <TitledCard title={text('提示与弹窗', 'Hints and dialogs')} h={250} styleContent={{ gap: 16 }}>
        <Tooltips />
        <Dialogs />
        <Row>
          <button
            type="button"
            style={{
              display: 'flex',
              gap: 8,
              alignItems: 'center',
              border: 0,
              background: 'none',
              color: 'inherit',
            }}
            onClick={() => setChecked(!isChecked)}
          >
            <SquareCheckBox checked={isChecked}>{isChecked && <CheckMarkIcon />}</SquareCheckBox>
            {text('不再提示', 'Do not show again')}
          </button>
        </Row>
      </TitledCard>
      <TitledCard title={text('占位', 'Placeholders')} h={250} styleContent={{ gap: 16 }}>
        <ListItemSkeleton />
        <Row>
          <Skeleton width={180} height={40} variant="button" animation="wave" />
          <Skeleton variant="circular" width={40} height={40} />
        </Row>
        <Skeleton variant="text" lines={3} lastLineWidth={60} />
      </TitledCard>
      <div
        className="row"
        style={{ alignItems: 'flex-start', padding: 12, background: '#3e3e3e', borderRadius: 8 }}
      >
        {[
          [text('自定义按键', 'Custom keys'), ''],
          [text('动态键程', 'Dynamic keystroke'), 'DKS'],
          [text('切换键', 'Toggle key'), 'TGL'],
        ].map(([name = '', short], index) => (
          <SecondaryTab
            key={name}
            text={name}
            abbreviation={short}
            isCurrent={tab === index}
            onClick={() => setTab(index)}
          />
        ))}
      </div>
      <div>
        <FittedText>MK 87</FittedText>
        <FittedText>Wireless Mechanical Keyboard 87</FittedText>
      </div>
      <KeyCellGrid>{cells(8)}</KeyCellGrid>
      <CompactCellGrid>{cells(8)}</CompactCellGrid>
      <div style={{ height: 130 }}>
        <WorksGrid>{cells(8)}</WorksGrid>
      </div>
      <div style={{ height: 130 }}>
        <MacroGrid autoScroll>{cells(30)}</MacroGrid>
      </div>
    </div>
  );
}

/**
 * The position in this list is the tab's number in the address, so `?tab=5` opens the broken
 * table. The elements are created here once, but their components mount only when `Window` shows
 * them.
 */
const pages = [
  { title: text('我的作品', 'My works'), view: <Works rows={works} /> },
  { title: text('首次加载', 'First load'), view: <Works rows={[]} initialLoading /> },
  { title: text('再次加载', 'Reload'), view: <Works rows={works} overlayLoading /> },
  { title: text('搜索', 'Search'), view: <Works rows={[]} overlayLoading /> },
  { title: text('空', 'Empty'), view: <Works rows={[]} /> },
  { title: text('出错', 'Broken'), view: <Broken /> },
  { title: text('组件', 'Widgets'), view: <Widgets /> },
];

function Window() {
  useFrameRateRerender();
  // Also the key of the `Fragment` below. Several tabs show the same component, and without a new
  // key React would carry the rows and the open menu of one over to the next.
  const [tab, setTab] = useState(Number(query.get('tab') ?? 0));
  // Text from the address, or null for no mask. `?progress=40` starts with the mask at 40, and the
  // first change of tab removes it.
  const [progress, setProgress] = useState(query.get('progress'));
  return (
    <div className="window">
      <nav className="navigation" />
      <main className="main">
        <PageLayout
          tabs={pages.map(({ title }, key) => ({ key, title }))}
          currentTab={tab}
          onTabChange={(key) => {
            setTab(key);
            setProgress(null);
          }}
          showMask={progress !== null}
          maskProgress={Number(progress)}
        >
          <Fragment key={tab}>{pages[tab]?.view}</Fragment>
        </PageLayout>
      </main>
    </div>
  );
}

// The fonts have to be there before the first render, so that `FittedText` gets its size from the
// real letters.
await Promise.all([loadFonts(appStore.languageCode), loadLanguagePack(appStore.languageCode)]);
createRoot(document.getElementById('root')!).render(<Window />);
