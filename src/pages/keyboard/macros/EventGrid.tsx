import { type MouseEvent, memo, useEffect, useMemo, useState } from 'react';
import { getCurrentStrings } from '#i18n/text';
import type { UiMacroEvent } from '#keys/macro';
import { appStore } from '#store';
import { changeEvent, changeKey, deleteEvent } from '#store/macros/edits';
import { MacroGrid } from '#ui/kit/layout/grids';
import styles from './cells.module.css';
import { FlyoutMenu } from './FlyoutMenu';
import { MacroDelayCell, MacroPositionCell, type NumberField, type Typed } from './numberCells';
import { MacroKeyCell, MacroMouseCell } from './strokeCells';

interface OpenMenu {
  readonly index: number;
  readonly cell: HTMLElement;
  readonly isFading: boolean;
}

interface OpenField {
  readonly index: number;
  readonly field: NumberField;
}

interface CellActions {
  toggleMenu(index: number, cell: HTMLElement): void;
  edit(index: number, field: NumberField): void;
  endEdit(index: number, typed: Typed | undefined): void;
}

interface EventCellProps {
  readonly event: UiMacroEvent;
  readonly index: number;
  readonly field: NumberField | undefined;
  readonly actions: CellActions;
}

function cellOf({ event, index, field, actions }: EventCellProps) {
  const onMenu = ({ currentTarget }: MouseEvent<HTMLElement>) => actions.toggleMenu(index, currentTarget);
  const numbers = {
    field,
    onMenu,
    onEdit: (name: NumberField) => actions.edit(index, name),
    onEdited: (typed: Typed | undefined) => actions.endEdit(index, typed),
  };
  switch (event.type) {
    case 'delay':
      return <MacroDelayCell event={event} {...numbers} />;
    case 'position':
      return <MacroPositionCell event={event} {...numbers} />;
    case 'mouse':
      return <MacroMouseCell event={event} onMenu={onMenu} />;
    default:
      return <MacroKeyCell event={event} onMenu={onMenu} />;
  }
}

const EventCell = memo((props: EventCellProps) => (
  // biome-ignore lint/a11y/noStaticElementInteractions: the handler only suppresses the browser's context menu
  <div className={styles.cell} onContextMenu={(event) => event.preventDefault()}>
    {cellOf(props)}
  </div>
));

const isIdle = () => appStore.宏编辑.isRecord === 'stop';

const fading = (menu: OpenMenu | undefined) => menu && { ...menu, isFading: true };

/** Returns the X field of a position that was just added, so that the user can type its value at once. */
const newPosition = (): OpenField | undefined =>
  appStore.shouldAutoFocusPositionMacro ? { index: appStore.macroInsertion.index, field: 'x' } : undefined;

export function EventGrid({ events }: { readonly events: readonly UiMacroEvent[] }) {
  const [menu, setMenu] = useState<OpenMenu>();
  const [chosen, setChosen] = useState<OpenField>();
  const open = chosen ?? newPosition();
  const { isRecord } = appStore.宏编辑;

  // Clear the flag when the macro is closed: otherwise it would open a field of the next macro.
  useEffect(
    () => () => {
      appStore.shouldAutoFocusPositionMacro = false;
    },
    [],
  );

  // Create new actions when the language changes: otherwise the memoised cells would keep their old texts.
  const actions = useMemo<CellActions>(
    () => ({
      toggleMenu(index, cell) {
        if (!isIdle()) return;
        setMenu((last) =>
          last?.index === index && !last.isFading ? fading(last) : { index, cell, isFading: false },
        );
      },
      edit(index, field) {
        if (isIdle()) setChosen({ index, field });
      },
      endEdit(index, typed) {
        // Read the event from the store: its other coordinate may have changed since the cell was rendered.
        const event = appStore.currentSelectMacro.event[index];
        if (event && typed) changeEvent(appStore, index, { ...event, ...typed });
        appStore.shouldAutoFocusPositionMacro = false;
        setChosen(undefined);
      },
    }),
    [getCurrentStrings(), appStore.keyboardLanguage],
  );

  // Memoised: the page renders on every frame, and a macro can have 250 cells.
  const cells = useMemo(
    () =>
      events.map((event, index) => (
        <EventCell
          // biome-ignore lint/suspicious/noArrayIndexKey: events have no ID, only their position
          key={index}
          event={event}
          index={index}
          field={open?.index === index ? open.field : undefined}
          actions={actions}
        />
      )),
    [events, open?.index, open?.field, actions],
  );

  const change = (index: number) => {
    const type = events[index]?.type;
    if (type === 'delay' || type === 'position') actions.edit(index, type === 'delay' ? 'delay' : 'x');
    else changeKey(appStore, index);
  };
  // Scroll to the end only if the event being added is there. A placeholder further up has to stay in view.
  const isAtEnd =
    isRecord === 'start' || (isRecord === 'single' && appStore.macroInsertion.index >= events.length - 2);

  return (
    <>
      <MacroGrid autoScroll={isAtEnd}>{cells}</MacroGrid>
      {menu && (
        <FlyoutMenu
          key={menu.index}
          {...menu}
          onChange={() => change(menu.index)}
          onDelete={() => deleteEvent(appStore, menu.index)}
          onDismiss={() => setMenu(fading)}
          onClose={() => setMenu(undefined)}
        />
      )}
    </>
  );
}
