/*
 * Renders the small widgets of the key pages in many of their states, followed by four key grids
 * with sample data. The address sets the language, the way of selecting and whether travel details
 * show. Callbacks append to `reports`, which is put on the window together with the store, so that
 * a test can click a widget and read what it reported. The language has to be set before the fonts
 * and the language pack load, and both have to be there before the first render.
 */
import '#ui/kit/theme/theme.css';
import './keyCells.css';
import { useState } from 'react';
import { createRoot } from 'react-dom/client';
import type { FrameKeyColor } from '#devices/types';
import { loadLanguagePack } from '#i18n/loader';
import type { KeyConfig } from '#keys/keyConfigs';
import type { MagnetKeySetting } from '#keys/magnetism';
import { layout67, layout87, layout104 } from '#profiles/layouts/genericLayouts';
import { appStore } from '#store';
import { HomePageIndex } from '#store/navigation';
import { useFrameRateRerender } from '#store/redraw';
import type { KeySelectionMethod } from '#store/selection';
import { functionGlyphs } from '#ui/artwork/glyphs';
import { AdvancedKeyCell } from '#ui/keyboard/cells/AdvancedKeyCell';
import { CharacterKeyCell } from '#ui/keyboard/cells/CharacterKeyCell';
import { DksComboCell } from '#ui/keyboard/cells/DksComboCell';
import { FunctionIconButton } from '#ui/keyboard/cells/FunctionIconButton';
import {
  HoldLabelCell,
  LiftCustomValueCell,
  LiftMaxValueCell,
  PressCustomValueCell,
  PressMaxValueCell,
  SnapKeySlot1Icon,
  SnapKeySlot2Icon,
  TapLabelCell,
} from '#ui/keyboard/cells/PictureCells';
import { SwitchTypeCard } from '#ui/keyboard/cells/SwitchTypeCard';
import { ToolIconButton } from '#ui/keyboard/cells/ToolIconButton';
import { KeyboardLayouts } from '#ui/keyboard/matrix';
import { loadFonts } from '#ui/kit/theme/fonts';

/** Shows the key pages' small widgets and key grids. With `?language=en&select=拖选`, dragging selects keys. */
const query = new URLSearchParams(location.search);
// Set before anything loads, because the loading at the end of the module reads the code from the
// store.
appStore.languageCode = query.get('language') ?? 'cn';

/** Log of the widgets' callbacks, for browser tests. */
const reports: unknown[] = [];
/**
 * Makes a callback that logs a fixed name and ignores its arguments: each click on a widget with
 * `report('A')` appends 'A'.
 */
const report = (name: string) => () => reports.push(name);

/**
 * JSX takes a tag for a component unless it starts with a lower-case Latin letter, so these names
 * work as tags.
 */
const { 键盘布局, 键盘校准布局, 虚拟键盘布局, 灯效键盘布局 } = KeyboardLayouts;
/**
 * The order of the glyphs matters below: in each row of icon buttons the second is drawn as
 * current and the third as disabled.
 */
const icons = Object.keys(functionGlyphs) as (keyof typeof functionGlyphs)[];
/**
 * The position counts: the cards number these types from 1, and the matrix receives the same list
 * as its `axisList`.
 */
const switches = ['高特', '磁玉', '磁玉pro', '磁玉gaming', '天王', '万磁王'];

const own = (original: number) => ({ original, index: 0 });
/**
 * Three bindings of different types on three different keys, for one grid to show together. The
 * cast loosens the compiler's check, so a change to `KeyConfig` may go unreported here.
 */
const configs = [
  { type: 'combo', ...own(20), skey: 224, key: 6, key2: 0 },
  { type: 'forbidden', ...own(26) },
  { type: 'ConfigUnknown', ...own(8) },
] as KeyConfig[];
const plain = { type: '行程设置', 行程按下: 2, 行程抬起: 2.8 };
/**
 * KeyA has the plain travel setting, KeyS the same with RT turned on, and KeyD a DKS setting,
 * which carries no press or lift distance. KeyA and KeyS share one `plain` object, so a change to
 * it would affect both.
 */
const modes = [
  { 按键: 'KeyA', 轴体: '高特', 行程设置: plain, RT: false, rt按下: 0, rt抬起: 0 },
  { 按键: 'KeyS', 轴体: '磁玉', 行程设置: plain, RT: true, rt按下: 0.3, rt抬起: 0.4 },
  { 按键: 'KeyD', 轴体: '磁玉', 行程设置: { type: 'DKS' }, RT: false, rt按下: 0, rt抬起: 0 },
] as MagnetKeySetting[];

/**
 * Holds the selection and the painted colours for the grids, which get them as props and hand
 * changes back through callbacks. A single selection is only logged and leaves `selected` as it
 * was.
 */
function Layouts() {
  const [selected, setSelected] = useState<readonly string[]>([]);
  const [colours, setColours] = useState<FrameKeyColor[]>([{ key: 'KeyQ', rgb: 0xff8800 }]);
  return (
    <section className="layouts">
      <div className="layout matrix">
        <键盘布局
          layouts={layout104}
          selectMethod={(query.get('select') ?? '单选') as KeySelectionMethod}
          currentSelectedKey={selected}
          onSingleSelect={(code) => reports.push(code)}
          onMultiSelect={(codes) => {
            // A multiple selection is logged and also passed back to the grid, which would
            // otherwise keep showing the old one.
            reports.push(codes);
            setSelected(codes);
          }}
          configs={configs}
          magnetismModes={modes}
          needDisableKeys={['Fn']}
          needShowMagnetismInfo={query.has('travel')}
          axisList={switches}
          axisColorList={appStore.轴体颜色字典}
        />
      </div>
      <div className="layout paint">
        <灯效键盘布局
          layouts={layout87}
          colorKeys={colours}
          setColorKeys={setColours}
          setColorKeysFinish={report('finish')}
          isRandomColor={false}
          penColor={0x7184f1}
        />
      </div>
      <div className="layout">
        <键盘校准布局
          layouts={layout67}
          calibrationValueList={[
            { code: 'KeyA', 行程值: 150 },
            { code: 'KeyS', 行程值: 450 },
          ]}
          finishList={['KeyD']}
        />
      </div>
      <div className="layout">
        <虚拟键盘布局 layouts={layout67} onSelect={(code) => reports.push(code)} />
      </div>
    </section>
  );
}

/**
 * This component has no state of its own. The hook is there for the store, which tests can change
 * from outside React through `gallery.appStore`.
 */
function Cells() {
  useFrameRateRerender();
  return (
    <main className="cells">
      <section>
        <CharacterKeyCell keyCode="KeyA" onClick={report('A')} />
        <CharacterKeyCell keyCode="Backspace" />
        <CharacterKeyCell keyCode="KeyB" text={'Caps\nLock'} wrap />
        <CharacterKeyCell keyCode="KeyC" press />
        <CharacterKeyCell keyCode="KeyD" disabled press onClick={report('disabled')} />
        <CharacterKeyCell text="连续射击" notSqure textLength={6} />
        <CharacterKeyCell text="Macro 1" notSqure textLength={6} />
        <CharacterKeyCell
          text="A macro with quite a long name"
          notSqure
          textLength={20}
          textOverflow="ellipsis"
        />
      </section>
      <section>
        <AdvancedKeyCell keyCode="KeyA" />
        <AdvancedKeyCell keyCode="CapsLock" />
        <AdvancedKeyCell keyCode="NumpadMultiply" />
        <AdvancedKeyCell />
        <DksComboCell onClick={report('combo')} />
        <DksComboCell text="A" isSelected />
        <DksComboCell text={'Ctrl\n+ Shift\n+ BackSpace'} isSelected />
        <DksComboCell text="B" isSelected disabled />
        {switches.map((type, index) => (
          <SwitchTypeCard
            key={type}
            type={type}
            displayText={type}
            number={index + 1}
            press={index === 1}
            onClick={report(type)}
          />
        ))}
      </section>
      <section>
        <PressCustomValueCell text="0.70mm" />
        <LiftCustomValueCell text="0.7mm" />
        <PressMaxValueCell text="3.50mm" />
        <LiftMaxValueCell text="3.5mm" />
        <HoldLabelCell />
        <TapLabelCell />
        <SnapKeySlot1Icon />
        <SnapKeySlot2Icon />
      </section>
      <section className="grey">
        {icons.map((type, index) => (
          <FunctionIconButton
            key={type}
            type={type}
            page={HomePageIndex.键盘设置页}
            isCurrent={index === 1}
            disabled={index === 2}
            onClick={report(type)}
          />
        ))}
      </section>
      <section>
        {icons.slice(-16).map((type, index) => (
          <ToolIconButton
            key={type}
            type={type}
            page={HomePageIndex.屏幕设置页}
            alwaysShowText
            isCurrent={index === 1}
            disabled={index === 2}
          />
        ))}
      </section>
      <Layouts />
    </main>
  );
}

// Both are loaded before the first render, so the widgets start with their final fonts and texts.
await Promise.all([loadFonts(appStore.languageCode), loadLanguagePack(appStore.languageCode)]);
createRoot(document.getElementById('root')!).render(<Cells />);

/** Browser tests use this object to operate the page. */
const gallery = { appStore, reports };
/**
 * Derived from the object, so tests that use the type follow each change to it.
 */
export type CellGallery = typeof gallery;
// `render` only schedules the first drawing, so the object is on the window before a test can find
// a widget.
Object.assign(window, { gallery });
