/*
 * Lists shared light effects or screen pictures with thumbnails, a search box and buttons that act
 * on a row's payload. A table keyed by shelf supplies the loader, titles and actions, while the
 * component keeps the keyword and the kind of light that go into the request. The list hook turns
 * these into rows, and the common column builder adds facts, votes and buttons according to whose
 * works are shown.
 */
import { useState } from 'react';
import { getString, type TextKey } from '#i18n/text';
import { RowMenuButton, useRowDropdown } from '#pages/shared/works/RowMenu';
import type { PreviewReader } from '#pages/shared/works/usePreview';
import { ShareKind } from '#services/cloud/shareKinds';
import { appStore } from '#store';
import type { RowAction } from '#store/works/rowActions';
import { isRowReady, type ReadyRow } from '#store/works/sharedRows';
import { lightKindOf } from '#works/kinds';
import { readLightPreview, readPicture } from '#works/readers/index';
import { SharedThumbnail } from './cells';
import { type Column, gatedColumn, textColumn, useColumns } from './columns';
import { type ListLoader, loadLightShares, loadPictureShares } from './loaders';
import { SearchBox } from './SearchBox';
import { SharedList } from './SharedList';
import styles from './sharedList.module.css';
import { useSharedList } from './useSharedList';

interface Differences {
  readonly load: ListLoader;
  readonly titles: Readonly<Record<'thumbnail' | 'name' | 'description', TextKey>>;
  readonly menuItems: readonly RowAction[];
  readonly buildSrc: PreviewReader;
  /**
   * Gets a row only after the button has checked that its payload is there, so `data` can be used
   * without another test.
   */
  readonly write: (row: ReadyRow) => Promise<unknown>;
  readonly edit: (md5: string) => Promise<void>;
}

/**
 * Both entries must offer the same set of members, since the component reads them without asking
 * which shelf it has. What one shelf has alone, such as the size column or the light select,
 * depends on `isLight` instead.
 */
const lists: Readonly<Record<'light' | 'screen', Differences>> = {
  light: {
    load: loadLightShares,
    titles: { thumbnail: '灯效', name: '灯效名称', description: '灯光描述' },
    menuItems: ['download'],
    buildSrc: readLightPreview,
    write: ({ image, data }) => appStore.handleWriteLightEffect(lightKindOf(image.bit_image), data),
    edit: (md5) => appStore.handleEditLightWork(md5),
  },
  screen: {
    load: loadPictureShares,
    titles: { thumbnail: '图片', name: '图片名称', description: '屏幕描述' },
    menuItems: ['download', 'report'],
    buildSrc: readPicture,
    write: ({ data }) => appStore.handleWriteScreenWork(data),
    edit: (md5) => appStore.handleEditScreenWork(md5),
  },
};

const LightKindSelect = (props: { isDynamic: boolean; onChange: (isDynamic: boolean) => void }) => (
  <select
    aria-label={getString('灯效')}
    className={styles.kind}
    value={props.isDynamic ? 'dynamic' : 'static'}
    onChange={({ target }) => props.onChange(target.value === 'dynamic')}
  >
    <option value="static">{getString('静态灯光分享')}</option>
    <option value="dynamic">{getString('动态灯光分享')}</option>
  </select>
);

/** Shared light effects or screen pictures, with previews and a search. They can be written directly to the device. */
export function PreviewShareList({ shelf }: { readonly shelf: keyof typeof lists }) {
  const { load, titles, menuItems, buildSrc, write, edit } = lists[shelf];
  const isLight = shelf === 'light';
  const [keyword, setKeyword] = useState<string>();
  // Starts with static effects, and nothing but the select changes it, which appears only where
  // the store reports support for dynamic ones.
  const [isDynamic, setIsDynamic] = useState(false);
  const lightKind = isDynamic ? ShareKind.keyboard_light_gif : ShareKind.keyboard_light_png;
  // Pictures send the literal string 'undefined' as their kind, not a missing value. An undefined
  // `keyword` means that no search is active.
  const view = useSharedList(load, { kind: isLight ? lightKind : 'undefined', keyword });
  const { isOwnShares, facts, ratings, deletion, button } = useColumns(view);
  const menu = useRowDropdown();

  // The gate explains why a row must wait, but the button still needs its own `disabled`. Menu
  // items are tied to the work's md5, while the busy state of the other buttons uses the numeric
  // id.
  const menuColumn = gatedColumn('operation', '操作', (row) => (
    <RowMenuButton
      menu={menu}
      itemId={row.image.bit_image.md5}
      items={menuItems}
      disabled={!isRowReady(row)}
    />
  ));
  // The user's own shares can be edited, written and deleted. Other lists show votes, writing and
  // the menu instead, so nobody is offered a vote on a row of their own list.
  const columns: Column[] = [
    {
      key: 'thumbnail',
      title: getString(titles.thumbnail),
      width: 'clamp(120px, 9vw, 170px)',
      render: (_, row) => <SharedThumbnail row={row} buildSrc={buildSrc} />,
    },
    textColumn('name', titles.name, ({ bit_image }) => bit_image.title, 1.3),
    textColumn('description', titles.description, ({ bit_image }) => bit_image.description, 1.5),
    ...(isLight
      ? []
      : [textColumn('size', '尺寸', ({ bit_image: { width, height } }) => `${width}x${height}`)]),
    ...facts,
    ...(isOwnShares
      ? [button('edit', ({ image }) => edit(image.bit_image.md5)), button('write', write), deletion]
      : [...ratings, button('write', write), menuColumn]),
  ];

  return (
    <SharedList view={view} columns={columns}>
      {isLight && appStore.supportDynamicLightEffects && (
        <LightKindSelect
          isDynamic={isDynamic}
          onChange={(chosen) => {
            // Another kind is another list on the server, whose page count may be smaller, so the
            // view goes back to page 1.
            setIsDynamic(chosen);
            view.goTo(1);
          }}
        />
      )}
      <SearchBox
        onSearch={(typed) => {
          setKeyword(typed);
          // Pressing Enter again on an unchanged keyword while on page 3 leaves the light list on
          // page 3. For pictures, this handler only sets the keyword.
          if (isLight && typed !== keyword) view.goTo(1);
        }}
      />
    </SharedList>
  );
}
